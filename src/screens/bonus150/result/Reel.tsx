import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { AppText, appTheme, leftToRight, ms, toRgba } from '@/theme';
import {
  buildReelColumnConfigs,
  type ReelColumnConfig,
  reelValue,
  stepsBetween,
} from './reelColumns';

/** From one value of a column to the next. */
const rowHeight = ms(41);
/** Values of one pass: as many as bring each column back to where it began. */
const passes = [121, 40, 40];
/** The least that go by before a column stops. */
const leastSteps = [18, 24, 30];

/** A column after so many values. */
const at = (steps: number) => [{ translateY: -steps * rowHeight }];

interface ReelColumnProps {
  index: number;
  from: ReelColumnConfig;
  /** Where to stop, once that is known. */
  to?: ReelColumnConfig;
  isRolling: boolean;
  onStopped: () => void;
}

/**
 * Turns until it is told where to stop, and then slows down onto that value. Its movements run beside
 * the app's own work, however busy that is.
 */
function ReelColumn({ index, from, to, isRolling, onStopped }: ReelColumnProps) {
  const [steps, setSteps] = useState<number>();
  const begunAt = useRef(0);
  const length = passes[index] ?? 0;
  const passMs = 900 + 120 * index;
  const slowingMs = 1400 + 180 * index;

  useEffect(() => {
    if (isRolling) begunAt.current = performance.now();
  }, [isRolling]);

  const slowDown = useEffectEvent(() => {
    if (to) setSteps(stepsBetween(from, to, leastSteps[index] ?? 0));
  });
  const stop = useEffectEvent(() => onStopped());
  const isLanding = isRolling && to !== undefined;
  useEffect(() => {
    if (!isLanding) return;
    // The present pass comes to its end first.
    const rest = passMs - ((performance.now() - begunAt.current) % passMs);
    const timers = [setTimeout(slowDown, rest), setTimeout(stop, rest + slowingMs)];
    return () => timers.forEach(clearTimeout);
  }, [isLanding, passMs, slowingMs]);

  // Each must stay the same object for as long as it runs: another one would begin anew.
  const rolling = useMemo(
    () => ({
      animationName: { from: { transform: at(0) }, to: { transform: at(length) } },
      animationDuration: passMs,
      animationTimingFunction: 'linear' as const,
      animationIterationCount: 'infinite' as const,
    }),
    [length, passMs],
  );
  const landing = useMemo(
    () =>
      steps !== undefined && {
        transform: at(steps),
        animationName: { from: { transform: at(0) }, to: { transform: at(steps) } },
        animationDuration: slowingMs,
        // Expo's types know only named courses.
        animationTimingFunction: cubicBezier(0.215, 0.61, 0.355, 1) as never,
        animationIterationCount: 1,
      },
    [steps, slowingMs],
  );

  // One value above the middle, and one below the last.
  const rows = useMemo(
    () =>
      Array.from({ length: length + 3 }, (_, place) => (
        <AppText fontFamily="f28w500" key={place} lineHeight={rowHeight} textAlign="center">
          {reelValue(from, place - 1)}
        </AppText>
      )),
    [from, length],
  );
  return (
    <View style={[styles.column, index === 0 && styles.wide]}>
      <Animated.View style={landing || (isRolling && rolling)}>{rows}</Animated.View>
    </View>
  );
}

interface ReelProps {
  /** What it shows before it turns. */
  start: string;
  /** What it stops on, once that is known. */
  target?: string;
  isRolling: boolean;
  onStopped: () => void;
}

/** Three columns that turn and stop on a number. */
export function Reel({ start, target, isRolling, onStopped }: ReelProps) {
  const stopped = useRef(0);
  const from = useMemo(() => buildReelColumnConfigs(start), [start]);
  const to = useMemo(() => target && buildReelColumnConfigs(target), [target]);
  const white = appTheme.colors.backgroundPrimary;
  const veil = toRgba(white, 0.75);

  useEffect(() => {
    if (isRolling) stopped.current = 0;
  }, [isRolling]);

  function countStopped() {
    stopped.current += 1;
    if (stopped.current === from.length) onStopped();
  }

  return (
    <View
      accessibilityRole="image"
      accessibilityLabel={isRolling ? undefined : (target ?? start)}
      style={styles.machine}
    >
      <View aria-hidden style={[styles.window, leftToRight()]}>
        <View style={styles.stripe} />
        {from.map((config, index) => [
          index === 1 && <View key="point" style={styles.point} />,
          <ReelColumn
            from={config}
            index={index}
            isRolling={isRolling}
            key={index}
            onStopped={countStopped}
            to={to ? to[index] : undefined}
          />,
        ])}
        <LinearGradient
          colors={[veil, veil, toRgba(white, 0), toRgba(white, 0), veil, veil]}
          locations={[0, 0.28, 0.36, 0.64, 0.72, 1]}
          style={styles.shade}
        />
      </View>
      <AppLocalImage height={ms(174)} icon="counter_frame" style={styles.frame} width={ms(353)} />
    </View>
  );
}

const styles = StyleSheet.create({
  machine: { width: ms(353), height: ms(174), alignSelf: 'center' },
  frame: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  window: {
    position: 'absolute',
    top: ms(25.5),
    left: ms(61),
    width: ms(231),
    height: rowHeight * 3,
    justifyContent: 'center',
    gap: ms(12),
    overflow: 'hidden',
    backgroundColor: appTheme.colors.backgroundPrimary,
  },
  stripe: {
    position: 'absolute',
    top: rowHeight,
    left: 0,
    right: 0,
    height: rowHeight,
    backgroundColor: toRgba(appTheme.colors.textPrimary, 0.05),
  },
  column: { width: ms(38) },
  wide: { width: ms(56) },
  point: {
    alignSelf: 'center',
    width: ms(6),
    height: ms(6),
    marginTop: ms(16),
    borderRadius: ms(3),
    backgroundColor: appTheme.colors.textPrimary,
  },
  shade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
