import { StyleSheet, View } from 'react-native';
import { ICON_META, type IconName } from '@/icons/ICON_META';
import { IconView } from '@/icons/IconView';
import { appTheme, ms } from '@/theme';
import { NamedTiles } from './NamedTiles';

const names = (Object.keys(ICON_META) as IconName[]).filter(
  (name) => ICON_META[name].kind === 'svg',
);

const whiteOnes = new Set<IconName>(['ic_x_mark', 'icver_check']);

/** Each icon in its own colours, and in one that the caller gives. */
export function IconsSection() {
  return (
    <NamedTiles
      names={names}
      columns={3}
      height={ms(72)}
      renderTile={(name, width) => {
        const size = ICON_META[name].width > width / 2 ? { width: width / 2 - ms(8) } : undefined;
        return (
          <View style={styles.pair}>
            <View style={[styles.half, whiteOnes.has(name) && styles.dark]}>
              <IconView icon={name} {...size} />
            </View>
            <View style={styles.half}>
              <IconView icon={name} {...size} color={appTheme.colors.azure500} />
            </View>
          </View>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', alignSelf: 'stretch', flex: 1 },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  dark: { backgroundColor: appTheme.colors.gray700 },
});
