/*
 * Draws one team's picture with a shade and the caller's words over it, and frames it when chosen.
 * The parent keeps the choice: the tile only shows isChosen and reports a press. Whether onPress
 * is given also decides if the tile presents itself to assistive technology as a radio button.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { appTheme, ms, sizes, toRgba } from '@/theme';
import { ContestPicture } from '../ContestPicture';
import type { ContestTeamRecord } from '../contestsApi';

interface TeamTileProps extends PropsWithChildren {
  team: ContestTeamRecord;
  isChosen?: boolean;
  /** Without it the tile takes no press. */
  onPress?: () => void;
}

/**
 * Used for the padding and again in the outer radius, so the frame's curve runs parallel to the
 * picture's.
 */
const frame = ms(4);
/**
 * Both ends are the same grey and only the opacity changes, which avoids a tint in between. The
 * const assertion keeps the type a pair instead of an array of unknown length.
 */
const shade = [toRgba(appTheme.colors.gray700, 0), toRgba(appTheme.colors.gray700, 0.75)] as const;

/** One of two teams side by side, with its words over the lower part of its picture. */
export function TeamTile({ team, isChosen, onPress, children }: TeamTileProps) {
  // If ms leaves numbers as they are, a screen 390 wide gives (390 - 88) / 2 = 151, and a height
  // of 226.5.
  const width = (sizes.screenWidth - ms(88)) / 2;
  // An unchosen tile keeps its padding and merely has a clear ground, so choosing it does not
  // shift the layout.
  const ground = appTheme.color(isChosen ? 'orange400' : 'clear');
  return (
    <AppTouchable
      accessibilityLabel={onPress && team.name}
      accessibilityRole={onPress && 'radio'}
      aria-checked={onPress && !!isChosen}
      onPress={onPress}
      style={[styles.tile, { backgroundColor: ground }]}
    >
      <View style={styles.picture}>
        <ContestPicture picture={team.image} style={{ width, height: width * 1.5 }} />
        {/* Words are white, whatever the picture. */}
        <LinearGradient colors={shade} style={styles.shade} />
        <View style={styles.words}>{children}</View>
      </View>
    </AppTouchable>
  );
}

/**
 * The picture clips its children, so the shade and the words keep within the rounded corners.
 */
const styles = StyleSheet.create({
  tile: { padding: frame, borderRadius: ms(8) + frame },
  picture: { borderRadius: ms(8), overflow: 'hidden', backgroundColor: appTheme.colors.gray600 },
  shade: { position: 'absolute', bottom: 0, start: 0, end: 0, height: '60%' },
  words: { position: 'absolute', bottom: ms(8), start: ms(8), end: ms(8) },
});
