import type { KeyboardEvent } from 'react';
import { Platform } from 'react-native';

/** A run of text takes no focus in the browser unless told to. */
export function pressByEnter(press: () => void): object | undefined {
  if (Platform.OS !== 'web') return undefined;
  return {
    tabIndex: 0,
    onKeyDown(event: KeyboardEvent) {
      if (event.key === 'Enter') press();
    },
  };
}
