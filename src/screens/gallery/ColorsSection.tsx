import { StyleSheet, View } from 'react-native';
import { AppText, appTheme, type ColorName, light, ms } from '@/theme';
import { NamedTiles } from './NamedTiles';

const names = Object.keys(light) as ColorName[];

export function ColorsSection() {
  return (
    <NamedTiles
      names={names}
      columns={3}
      height={ms(72)}
      renderTile={(name) => (
        <View style={[styles.swatch, { backgroundColor: appTheme.color(name) }]}>
          <AppText fontFamily="f10w500" style={styles.value}>
            {appTheme.color(name)}
          </AppText>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  swatch: {
    alignSelf: 'stretch',
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: ms(6),
  },
  value: {
    paddingHorizontal: ms(6),
    borderRadius: ms(6),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.white,
  },
});
