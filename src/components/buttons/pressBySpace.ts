import type { KeyboardEvent } from 'react';
import { Platform } from 'react-native';

/** The browser's toolkit presses only buttons by the space bar; checkboxes, options and tabs need it too. */
export function pressBySpace(press?: () => void): object | undefined {
  if (Platform.OS !== 'web' || !press) return undefined;
  return {
    onKeyDownCapture(event: KeyboardEvent) {
      if (event.key !== ' ' || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) press();
    },
  };
}
