import { Dimensions, Keyboard } from 'react-native';
import type { KeyboardHandlers } from './keyboard.types';

/** Tells when the on-screen keyboard has opened and closed. Returns the end of the subscription. */
export function onKeyboard({ shown, hidden }: KeyboardHandlers) {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      if (!endCoordinates) return;
      shown({ top: endCoordinates.screenY, screenHeight: Dimensions.get('screen').height });
    }),
    Keyboard.addListener('keyboardDidHide', hidden),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}
