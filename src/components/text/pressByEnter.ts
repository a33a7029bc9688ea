import type { KeyboardEvent } from 'react';
import { Platform } from 'react-native';
import { taps } from '@/platform/taps';

/** The browser's toolkit leaves this key to real links, and gives a run of text no focus either. */
export function pressByEnter(press: () => void): object | undefined {
  if (Platform.OS !== 'web') return undefined;
  return {
    tabIndex: 0,
    onKeyDownCapture(event: KeyboardEvent) {
      if (event.key === 'Enter' && !event.repeat) press();
    },
  };
}

/** What makes a run of text a link or button. */
export const textPress = (press: () => void) => ({
  onPress: taps.meant(press, textPress),
  ...pressByEnter(press),
});
