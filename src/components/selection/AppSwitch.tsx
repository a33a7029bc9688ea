/*
 * Draws a switch whose thumb slides when `value` changes. A shared value runs from 0 for off to 1
 * for on; the effect animates it, and the animated style turns it into a shift in pixels. The
 * colours follow `value` at once, while the thumb takes 160 ms.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { isRtlLayout } from '@/localization/direction';
import { appTheme, type ColorName, ms } from '@/theme';

/**
 * The room left for the thumb: 40 wide less twice 3 of padding less 18 of thumb is 16. Change it
 * along with any of these.
 */
const travel = ms(16);

interface AppSwitchProps {
  value: boolean;
  /** While it is on. */
  thumbColor?: ColorName;
}

/** Only shows a state: the row around it takes the press and tells screen readers the state. */
export function AppSwitch({ value, thumbColor = 'primary500' }: AppSwitchProps) {
  // Starts at the end that fits the first value, so a switch that appears switched on does not
  // slide there.
  const position = useSharedValue(value ? 1 : 0);
  useEffect(() => {
    position.value = withTiming(value ? 1 : 0, { duration: 160 });
  }, [position, value]);

  // A right-to-left layout puts the resting thumb at the right edge but does not turn transforms
  // over, so the shift has to be negative there.
  const distance = isRtlLayout() ? -travel : travel;
  const moved = useAnimatedStyle(
    () => ({ transform: [{ translateX: position.value * distance }] }),
    [position, distance],
  );

  return (
    <View aria-hidden style={[styles.track, value && styles.trackOn]}>
      <Animated.View
        style={[styles.thumb, value && { backgroundColor: appTheme.color(thumbColor) }, moved]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    width: ms(40),
    height: ms(24),
    padding: ms(3),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.gray400,
  },
  trackOn: { backgroundColor: appTheme.colors.primary200 },
  thumb: {
    width: ms(18),
    height: ms(18),
    borderRadius: ms(9),
    backgroundColor: appTheme.colors.white,
    boxShadow: '0 1px 2px rgba(38, 33, 25, 0.25)',
  },
});
