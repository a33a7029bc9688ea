import { Dimensions, Keyboard, type KeyboardMetrics } from 'react-native';
import type { KeyboardHandlers } from './keyboard.types';

/**
 * Tells when the on-screen keyboard has opened and closed, and at once when it is open already.
 * Returns the end of the subscription.
 */
export function onKeyboard({ shown, hidden }: KeyboardHandlers) {
  const show = (keyboard?: KeyboardMetrics) => {
    if (keyboard) shown({ top: keyboard.screenY, screenHeight: Dimensions.get('screen').height });
  };
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => show(endCoordinates)),
    Keyboard.addListener('keyboardDidHide', hidden),
  ];
  // A field that takes the focus from another one keeps it open, and no event follows.
  show(Keyboard.metrics());
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
