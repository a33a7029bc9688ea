/*
 * Wraps the panel in a pan gesture that decides by hand whether a finger pulls the sheet or is
 * left to its content. Touching down notes the start and has the content inspected on the React
 * Native thread, which answers through canPull. The moves then fail or activate the gesture, and
 * the motion object receives the distance and finally the speed.
 */
import { useMemo } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SheetDragProps } from './useSheetMotion';

// Less than a scroll view needs to begin scrolling.
const slop = 4;

/** Whether the finger lies on something that is scrolled down. */
function isScrolledAt(y: number, element: Element): boolean {
  // Other nodes are searched through their children; a scroll view answers for itself, and nothing
  // inside it is visited.
  if (!element.nodeName.endsWith('ScrollView')) {
    return Array.from(element.children).some((child) => isScrolledAt(y, child));
  }
  const { top, bottom } = element.getBoundingClientRect();
  return element.scrollTop > 0 && y >= top && y <= bottom;
}

/** Lets the finger pull the panel down, unless its content can scroll that way. */
export function SheetDrag({ panel, isEnabled, motion, children }: SheetDragProps) {
  const start = useSharedValue({ x: 0, y: 0 });
  // Absent until the content was looked at.
  const canPull = useSharedValue<boolean | undefined>(undefined);

  const gesture = useMemo(() => {
    const look = (y: number) => {
      const element = panel.current as unknown as Element | null;
      canPull.value = element !== null && !isScrolledAt(y, element);
    };
    return Gesture.Pan()
      .enabled(isEnabled)
      .manualActivation(true)
      .onTouchesDown(({ allTouches: [touch] }) => {
        start.value = { x: touch?.absoluteX ?? 0, y: touch?.absoluteY ?? 0 };
        canPull.value = undefined;
        scheduleOnRN(look, start.value.y);
      })
      .onTouchesMove(({ allTouches: [touch] }, manager) => {
        if (!touch) return;
        const aside = Math.abs(touch.absoluteX - start.value.x);
        const down = touch.absoluteY - start.value.y;
        // Moving 6 aside and 2 down fails, as does 5 straight up. Moving 6 both ways does not,
        // since aside must exceed down.
        const isOtherWay = Math.max(aside, -down) > slop && aside > down;
        // While canPull is undefined neither branch is taken, and a later move decides.
        if (isOtherWay || canPull.value === false) manager.fail();
        else if (canPull.value && down > slop) manager.activate();
      })
      .onUpdate((event) => motion.drag(event.translationY))
      .onFinalize((event) => motion.release(event.velocityY));
  }, [panel, isEnabled, motion, start, canPull]);

  return <GestureDetector gesture={gesture}>{children}</GestureDetector>;
}
