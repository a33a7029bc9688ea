import { type RefObject, useEffectEvent, useMemo } from 'react';
import { PanResponder, type PanResponderGestureState, type View } from 'react-native';
import { viewHelpers } from '@/components/system/viewHelpers';

interface Touches {
  /** Both receive a place within the plot. */
  onTap: (x: number, y: number) => void;
  onDrag: (x: number, y: number) => void;
}

const slop = 6;

const isSideways = (_: unknown, { dx, dy }: PanResponderGestureState) =>
  Math.abs(dx) > slop && Math.abs(dx) > Math.abs(dy);

const yes = () => true;
const no = () => false;

/**
 * Tells taps from drags to the side; any other movement is left to the page, which scrolls. The drag
 * goes to a view around the one with the tap: only a new holder of the touch can keep the page still.
 */
export function usePlotTouch(plot: RefObject<View | null>, touches: Touches) {
  const tap = useEffectEvent((x: number, y: number) => {
    const frame = viewHelpers.measureView(plot);
    touches.onTap(x - frame.x, y - frame.y);
  });
  const drag = useEffectEvent((x: number, y: number) => {
    const frame = viewHelpers.measureView(plot);
    touches.onDrag(x - frame.x, y - frame.y);
  });

  return useMemo(() => {
    const follow = (_: unknown, { moveX, moveY }: PanResponderGestureState) => drag(moveX, moveY);
    return {
      tapHandlers: PanResponder.create({
        onStartShouldSetPanResponder: yes,
        onShouldBlockNativeResponder: no,
        onPanResponderRelease: (_, { x0, y0, dx, dy }) => {
          if (Math.hypot(dx, dy) <= slop) tap(x0, y0);
        },
      }).panHandlers,
      dragHandlers: PanResponder.create({
        onMoveShouldSetPanResponderCapture: isSideways,
        onPanResponderTerminationRequest: no,
        onPanResponderGrant: follow,
        onPanResponderMove: follow,
      }).panHandlers,
    };
  }, []);
}
