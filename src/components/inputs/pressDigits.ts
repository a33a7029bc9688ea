import type { KeyboardEvent } from 'react';
import { Platform } from 'react-native';
import { toLatinDigits } from '@/utils/numbers';

/** For a view that holds a keypad: the digits of a real keyboard press its keys. */
export function pressDigits(press: (digit: number) => void): object | undefined {
  if (Platform.OS !== 'web') return undefined;
  return {
    tabIndex: -1,
    onKeyDown({ key, repeat, ctrlKey, metaKey, altKey }: KeyboardEvent) {
      const digit = toLatinDigits(key);
      if (/^\d$/.test(digit) && !repeat && !ctrlKey && !metaKey && !altKey) press(Number(digit));
    },
  };
}
