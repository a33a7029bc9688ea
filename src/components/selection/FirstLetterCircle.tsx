/*
 * Draws a round badge with at most two characters in capitals, so '€uro' becomes '€U'. It lies
 * over its row, takes no presses and is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

interface FirstLetterCircleProps {
  letter: string;
  background?: ColorName;
  tint?: ColorName;
}

/** Stands at the start of a row, which leaves it room. */
export function FirstLetterCircle({
  letter,
  background = 'primary200',
  tint = 'primary400',
}: FirstLetterCircleProps) {
  return (
    <View aria-hidden pointerEvents="none" style={styles.place}>
      <View style={[styles.circle, { backgroundColor: appTheme.color(background) }]}>
        <AppText color={tint} ellipsizeMode="middle" fontFamily="f16w500" numberOfLines={1}>
          {letter.slice(0, 2).toUpperCase()}
        </AppText>
      </View>
    </View>
  );
}

/**
 * The circle ends at 16 + 32 = 48 from the row's start, so a text has to begin beyond that.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 0, bottom: 0, start: ms(16), justifyContent: 'center' },
  circle: {
    width: ms(32),
    height: ms(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(16),
  },
});
