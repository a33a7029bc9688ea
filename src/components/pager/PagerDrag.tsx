import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { PagerDragProps } from './PagerDrag.types';

/** Lets the finger turn the pages. */
export function PagerDrag({ motion, isHeld, children }: PagerDragProps) {
  const pan = Gesture.Pan()
    .enabled(!isHeld)
    .maxPointers(1)
    .activeOffsetX([-12, 12])
    .failOffsetY([-12, 12])
    .onStart(() => motion.hold())
    .onUpdate((event) => motion.drag(event.translationX))
    .onEnd((event) => motion.release(event.velocityX));
  return <GestureDetector gesture={pan}>{children}</GestureDetector>;
}
