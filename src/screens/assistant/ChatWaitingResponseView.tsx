/*
 * Draws three dots that jump one after another while an answer is awaited. One shared clock runs
 * from 0 to 1, and each dot derives its height and opacity from it.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme } from '@/theme';

const cycleMs = 1830;
const places = [0, 1, 2];

function Dot({ place, time }: { place: number; time: SharedValue<number> }) {
  const style = useAnimatedStyle(() => {
    // Each dot jumps in its own part of the cycle.
    const own = (time.value - place * 0.16) / 0.4;
    // Half a sine wave, flat outside the dot's part. Place 1 moves from 0.16 to 0.56; at 0.36 it
    // is 5 up and fully opaque.
    const height = own > 0 && own < 1 ? Math.sin(own * Math.PI) : 0;
    return { opacity: 0.4 + height * 0.6, transform: [{ translateY: -height * 5 }] };
  }, [place, time]);
  return <Animated.View style={[styles.dot, style]} />;
}

/** The assistant is thinking. */
export function ChatWaitingResponseView() {
  const t = useAppTranslation();
  const time = useSharedValue(0);
  useEffect(() => {
    // Repeats without end, from 0 each time. The jump back is not seen: the last dot rests from
    // 0.72 on.
    time.value = withRepeat(withTiming(1, { duration: cycleMs, easing: Easing.linear }), -1);
  }, [time]);
  return (
    <View role="status" aria-label={t('ai_assistant')} aria-busy style={styles.box}>
      {places.map((place) => (
        <Dot key={place} place={place} time={time} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 3,
    paddingBottom: 6,
  },
  dot: { width: 4.7, height: 4.7, borderRadius: 3, backgroundColor: appTheme.colors.gray700 },
});
