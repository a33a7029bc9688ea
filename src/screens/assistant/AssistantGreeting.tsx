/*
 * Draws two pulsing rings behind an icon that bobs and tilts, as decoration hidden from screen
 * readers. One shared value, `breath`, drives the three animated styles, so they stay in step, and
 * it changes without rendering the component again.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { appTheme, toRgba } from '@/theme';

/**
 * Half of it, 120, is the rings' corner radius. That is more than half of 220 or of 160, so both
 * come out as circles.
 */
const side = 240;

/** The assistant breathes while it waits for a question. */
export function AssistantGreeting() {
  const breath = useSharedValue(0);
  useEffect(() => {
    const easing = Easing.inOut(Easing.quad);
    // Runs to 1 in 1.8 seconds and back to 0, endlessly. Without the reversal it would jump back
    // to 0 after each breath.
    breath.value = withRepeat(withTiming(1, { duration: 1800, easing }), -1, true);
  }, [breath]);

  const outer = useAnimatedStyle(
    () => ({
      opacity: 0.35 + breath.value * 0.4,
      transform: [{ scale: 0.86 + breath.value * 0.14 }],
    }),
    [breath],
  );
  const inner = useAnimatedStyle(
    () => ({ transform: [{ scale: 1 + breath.value * 0.06 }] }),
    [breath],
  );
  // As `breath` goes from 0 to 1 the icon rises by 6 and turns from -4 to 4 degrees, upright at
  // 0.5.
  const face = useAnimatedStyle(
    () => ({
      transform: [{ translateY: -6 * breath.value }, { rotate: `${(breath.value - 0.5) * 8}deg` }],
    }),
    [breath],
  );

  const { primary500 } = appTheme.colors;
  return (
    <View aria-hidden style={styles.area}>
      <Animated.View
        style={[styles.ring, styles.outer, { backgroundColor: toRgba(primary500, 0.14) }, outer]}
      />
      <Animated.View
        style={[styles.ring, styles.inner, { backgroundColor: toRgba(primary500, 0.22) }, inner]}
      />
      <Animated.View style={face}>
        <AppLocalImage icon="ai_tab_icon" scale={1.5} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: side, height: side, alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', borderRadius: side / 2 },
  outer: { width: 220, height: 220 },
  inner: { width: 160, height: 160 },
});
