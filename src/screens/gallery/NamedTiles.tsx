import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { AppText, appTheme, commonStyles, ms, sizes } from '@/theme';

interface NamedTilesProps<Name extends string> {
  names: Name[];
  columns: number;
  height: number;
  renderTile: (name: Name, width: number) => ReactElement;
}

const gap = ms(8);

/** A long grid of things with their names below; only what is on screen is drawn. */
export function NamedTiles<Name extends string>({
  names,
  columns,
  height,
  renderTile,
}: NamedTilesProps<Name>) {
  const width = (sizes.screenWidth - ms(32) - gap * (columns - 1)) / columns;
  return (
    <FlatList
      data={names}
      numColumns={columns}
      keyExtractor={(name) => name}
      columnWrapperStyle={{ gap }}
      contentContainerStyle={[commonStyles.baseListContentContainer, { gap }]}
      renderItem={({ item }) => (
        <View style={{ width }}>
          <View style={[styles.tile, { height }]}>{renderTile(item, width)}</View>
          <AppText fontFamily="f10w400" color="textSecondary" textAlign="center">
            {item}
          </AppText>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(8),
    borderWidth: 1,
    borderColor: appTheme.colors.gray300,
    overflow: 'hidden',
  },
});
