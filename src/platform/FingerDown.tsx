import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import type { FingerDownProps } from './FingerDown.types';

/**
 * Hears each finger that comes down on its child. React Native gives every touch to the view under
 * the first finger, for as long as that one rests.
 */
export function FingerDown({ onDown, onUp, children }: FingerDownProps) {
  const touch = Gesture.Tap()
    .runOnJS(true)
    .onBegin(({ absoluteX: pageX, absoluteY: pageY }) => onDown({ nativeEvent: { pageX, pageY } }))
    .onFinalize(onUp);
  return <GestureDetector gesture={touch}>{children}</GestureDetector>;
}
