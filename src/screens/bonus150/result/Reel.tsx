import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { AppLocalImage } from '@/icons/AppLocalImage';
import { AppText, appTheme, ms, toRgba, unmirrored } from '@/theme';
import {
  buildReelColumnConfigs,
  type ReelColumnConfig,
  reelValue,
  stepsBetween,
} from './reelColumns';

/** From one value of a column to the next. */
const rowHeight = ms(41);
/** Values of one pass, and the least that go by before a column stops. */
const passes = [120, 36, 42];
const leastSteps = [18, 24, 30];

interface ReelColumnProps {
  index: number;
  from: ReelColumnConfig;
  /** Where to stop, once that is known. */
  to?: ReelColumnConfig;
  isRolling: boolean;
  onStopped: () => void;
}

/** Turns until it is told where to stop, and then slows down onto that value. */
function ReelColumn({ index, from, to, isRolling, onStopped }: ReelColumnProps) {
  const turned = useSharedValue(0);
  const target = useRef(to);
  const length = passes[index] ?? 0;

  useEffect(() => {
    target.current = to;
  }, [to]);

  const stop = useEffectEvent(() => onStopped());
  const roll = useEffectEvent(() => {
    const finish = () => stop();
    const again = () => pass();
    function pass() {
      turned.value = 0;
      const end = target.current;
      if (end) {
        const steps = stepsBetween(from, end, leastSteps[index] ?? 0);
        const slowing = {
          duration: 1400 + 180 * index,
          easing: Easing.out(Easing.cubic),
          reduceMotion: ReduceMotion.Never,
        };
        turned.value = withTiming(steps, slowing, (isDone) => {
          if (isDone) scheduleOnRN(finish);
        });
        return;
      }
      const rolling = {
        duration: 900 + 120 * index,
        easing: Easing.linear,
        reduceMotion: ReduceMotion.Never,
      };
      turned.value = withTiming(length, rolling, (isDone) => {
        if (isDone) scheduleOnRN(again);
      });
    }
    pass();
  });
  useEffect(() => {
    if (!isRolling) return;
    roll();
    return () => cancelAnimation(turned);
  }, [isRolling, turned]);

  const movement = useAnimatedStyle(
    () => ({ transform: [{ translateY: -turned.value * rowHeight }] }),
    [turned],
  );
  // One value above the middle, and what comes after the longest pass.
  const rows = useMemo(
    () => Array.from({ length: length + 3 }, (_, place) => reelValue(from, place - 1)),
    [from, length],
  );
  return (
    <View style={[styles.column, index === 0 && styles.wide]}>
      <Animated.View style={movement}>
        {rows.map((value, place) => (
          <AppText
            fontFamily="f28w500"
            // biome-ignore lint/suspicious/noArrayIndexKey: a value is its place
            key={place}
            lineHeight={rowHeight}
            textAlign="center"
          >
            {value}
          </AppText>
        ))}
      </Animated.View>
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
      style={[styles.machine, unmirrored]}
    >
      <View aria-hidden style={styles.window}>
        <View style={styles.stripe} />
        {from.map((config, index) => [
          index === 1 && <View key="point" style={styles.point} />,
          <ReelColumn
            from={config}
            index={index}
            isRolling={isRolling}
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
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
    flexDirection: 'row',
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
