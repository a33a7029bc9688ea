import { type ReactElement, type RefObject, useMemo } from 'react';
import type { View } from 'react-native';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const settling = { duration: 320, dampingRatio: 1 };
export const settlingTime = 500;
const longestClosing = 240;
const shortestClosing = 120;

// Points a second that throw a sheet down, and the share of its height that lets it fall.
const throwSpeed = 600;
const fallingShare = 0.4;

/** How the sheet follows the finger; all distances in points. */
export interface SheetMotion {
  /** Takes the content's new height. */
  resize: (height: number) => void;
  drag: (distance: number) => void;
  release: (speed: number) => void;
  leave: (speed?: number) => void;
}

export interface SheetDragProps {
  panel: RefObject<View | null>;
  isEnabled: boolean;
  motion: SheetMotion;
  /** The panel. */
  children: ReactElement;
}

/**
 * Moves a panel that is laid out just below the screen. Its content may change its height at any
 * time: what shows changes only by this movement.
 */
export function useSheetMotion(onLeaving: () => void, onGone: () => void) {
  const height = useSharedValue(0);
  const shown = useSharedValue(0);
  const isHeld = useSharedValue(false);
  const isLeaving = useSharedValue(false);

  const motion = useMemo<SheetMotion>(() => {
    const leave = (speed = 0) => {
      'worklet';
      if (isLeaving.value) return;
      isLeaving.value = true;
      scheduleOnRN(onLeaving);
      const time = speed > 0 ? (shown.value / speed) * 1000 : longestClosing;
      const duration = Math.min(Math.max(time, shortestClosing), longestClosing);
      shown.value = withTiming(0, { duration, easing: Easing.out(Easing.quad) }, (isDone) => {
        if (isDone) scheduleOnRN(onGone);
      });
    };
    return {
      leave,
      resize(next) {
        height.value = next;
        if (!isHeld.value && !isLeaving.value) shown.value = withSpring(next, settling);
      },
      drag(distance) {
        'worklet';
        if (isLeaving.value) return;
        isHeld.value = true;
        // Pulled up, it gives way a little.
        shown.value = height.value - (distance < 0 ? distance / 10 : distance);
      },
      release(speed) {
        'worklet';
        if (!isHeld.value) return;
        isHeld.value = false;
        // Another movement would end the closing.
        if (isLeaving.value) return;
        const isLow = shown.value < height.value * (1 - fallingShare);
        if (speed > throwSpeed || (isLow && speed > -throwSpeed)) leave(speed);
        else shown.value = withSpring(height.value, { ...settling, velocity: -speed });
      },
    };
  }, [height, shown, isHeld, isLeaving, onLeaving, onGone]);

  const panelStyle = useAnimatedStyle(
    () => ({ transform: [{ translateY: -shown.value }] }),
    [shown],
  );
  const backdropStyle = useAnimatedStyle(
    () => ({ opacity: height.value > 0 ? Math.min(shown.value / height.value, 1) : 0 }),
    [shown, height],
  );
  return { motion, panelStyle, backdropStyle };
}
