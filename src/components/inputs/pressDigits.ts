import type { KeyboardEvent } from 'react';
import { Platform } from 'react-native';
import { toLatinDigits } from '@/utils/numbers';

/** For a view that holds a keypad: a real keyboard presses its keys, and takes a digit back. */
export function pressDigits(press: (digit: number) => void, erase: () => void): object | undefined {
  if (Platform.OS !== 'web') return undefined;
  return {
    tabIndex: -1,
    onKeyDown(event: KeyboardEvent) {
      const { key, repeat, ctrlKey, metaKey, altKey } = event;
      if (key === 'Backspace') erase();
      const digit = toLatinDigits(key);
      if (!/^\d$/.test(digit) || ctrlKey || metaKey || altKey) return;
      // The last digit may give a field the focus, which must not take it as typed there.
      event.preventDefault();
      if (!repeat) press(Number(digit));
    },
  };
}
