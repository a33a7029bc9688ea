import type { KeyboardEvent } from 'react';
import { Platform } from 'react-native';
import { toLatinDigits } from '@/utils/numbers';

/** For a view that holds a keypad: a real keyboard presses its keys, and takes a digit back. */
export function pressDigits(press: (digit: number) => void, erase: () => void): object | undefined {
  if (Platform.OS !== 'web') return undefined;
  return {
    tabIndex: -1,
    onKeyDown({ key, repeat, ctrlKey, metaKey, altKey }: KeyboardEvent) {
      if (key === 'Backspace') erase();
      const digit = toLatinDigits(key);
      if (/^\d$/.test(digit) && !repeat && !ctrlKey && !metaKey && !altKey) press(Number(digit));
    },
  };
}
