import { useMemo } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import type { SheetDragProps } from './useSheetMotion';

// Less than a scroll view needs to begin scrolling.
const slop = 4;

function isScrolled(element: Element): boolean {
  if (element.nodeName.endsWith('ScrollView')) return element.scrollTop > 0;
  return Array.from(element.children).some(isScrolled);
}

/** Lets the finger pull the panel down, unless its content can scroll that way. */
export function SheetDrag({ panel, isEnabled, motion, children }: SheetDragProps) {
  const start = useSharedValue(0);
  const isContentScrolled = useSharedValue(false);

  const gesture = useMemo(() => {
    const look = () => {
      const element = panel.current as unknown as Element | null;
      isContentScrolled.value = element !== null && isScrolled(element);
    };
    return Gesture.Pan()
      .enabled(isEnabled)
      .manualActivation(true)
      .onTouchesDown((event) => {
        start.value = event.allTouches[0]?.absoluteY ?? 0;
        isContentScrolled.value = true;
        scheduleOnRN(look);
      })
      .onTouchesMove((event, manager) => {
        const distance = (event.allTouches[0]?.absoluteY ?? 0) - start.value;
        if (distance < -slop || (distance > slop && isContentScrolled.value)) manager.fail();
        else if (distance > slop) manager.activate();
      })
      .onUpdate((event) => motion.drag(event.translationY))
      .onFinalize((event) => motion.release(event.velocityY));
  }, [panel, isEnabled, motion, start, isContentScrolled]);

  return <GestureDetector gesture={gesture}>{children}</GestureDetector>;
}
