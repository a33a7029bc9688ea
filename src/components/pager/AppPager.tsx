import { Children, type ReactNode, useEffect, useMemo, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isRtlLayout } from '@/localization/direction';
import { sizes } from '@/theme';
import { PagerDrag } from './PagerDrag';
import type { PagerMotion } from './PagerDrag.types';

interface Props {
  index: number;
  onIndexChange: (index: number) => void;
  /** A page that is moved itself keeps the finger. */
  isHeld?: boolean;
  children: ReactNode;
}

const settle = { damping: 30, stiffness: 260, mass: 0.8, overshootClamping: true };

/** Whole pages side by side, turned by a swipe or by `index`, in the layout's direction. */
export function AppPager({ index, onIndexChange, isHeld = false, children }: Props) {
  const pages = Children.toArray(children);
  const last = pages.length - 1;
  const [width, setWidth] = useState(sizes.screenWidth);
  // The neighbours are drawn once the first page stands, so that it need not share the line.
  const [areNeighboursDrawn, setNeighboursDrawn] = useState(false);
  // How many pages the row is moved on; fractions while a finger drags.
  const position = useSharedValue(index);
  const startedAt = useSharedValue(index);
  const target = useSharedValue(index);
  const direction = isRtlLayout() ? 1 : -1;

  useEffect(() => {
    // A swipe is already on its way there, with the finger's speed.
    if (target.value === index) return;
    target.value = index;
    position.value = withTiming(index, { duration: 280 });
  }, [index, position, target]);

  useEffect(() => {
    const timer = setTimeout(() => setNeighboursDrawn(true), 500);
    return () => clearTimeout(timer);
  }, []);

  const motion = useMemo<PagerMotion>(
    () => ({
      hold() {
        'worklet';
        startedAt.value = position.value;
      },
      drag(distance) {
        'worklet';
        if (isHeld) return;
        const moved = startedAt.value + (direction * distance) / width;
        // Past the ends the row follows at a third of the way.
        const over = moved < 0 ? moved : Math.max(moved - last, 0);
        position.value = moved - over * 0.67;
      },
      release(speed) {
        'worklet';
        if (isHeld) return;
        const velocity = (direction * speed) / width;
        const from = Math.round(startedAt.value);
        // A swipe turns one page at most, however fast it is.
        const nearest = Math.round(position.value + velocity * 0.15);
        target.value = Math.max(0, from - 1, Math.min(last, from + 1, nearest));
        position.value = withSpring(target.value, { ...settle, velocity });
        scheduleOnRN(onIndexChange, target.value);
      },
    }),
    [direction, isHeld, last, onIndexChange, position, startedAt, target, width],
  );

  const row = useAnimatedStyle(
    () => ({ transform: [{ translateX: direction * position.value * width }] }),
    [direction, position, width],
  );

  return (
    <PagerDrag motion={motion} isHeld={isHeld}>
      <View
        style={styles.window}
        onLayout={(event: LayoutChangeEvent) => setWidth(event.nativeEvent.layout.width)}
      >
        <Animated.View style={[styles.row, row]}>
          {pages.map((page, place) => (
            <View
              key={place}
              style={{ width }}
              accessibilityElementsHidden={place !== index}
              importantForAccessibility={place === index ? 'auto' : 'no-hide-descendants'}
              aria-hidden={place !== index}
            >
              {(areNeighboursDrawn || place === index) && page}
            </View>
          ))}
        </Animated.View>
      </View>
    </PagerDrag>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  row: { flex: 1, flexDirection: 'row' },
});
