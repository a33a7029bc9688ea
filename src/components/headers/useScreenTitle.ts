import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useRef } from 'react';
import type { HostInstance, Text } from 'react-native';
import { BelowLock } from '@/components/system/BelowLock';
import { screenReader } from '@/platform/screenReader';

/**
 * Tells everybody where they are, by eye or ear. The answer belongs to the screen's heading, where reading
 * begins unless a `start` is given.
 */
export function useScreenTitle(title?: string, start?: RefObject<Text | null>) {
  const isFocused = useIsFocused();
  const isLocked = useContext(BelowLock);
  const heading = useRef<Text>(null);
  const left = useRef<HostInstance>(undefined);

  useEffect(() => {
    if (!isFocused || isLocked) return;
    screenReader.enterScreen((start ?? heading).current, left.current);
    return () => {
      left.current = screenReader.leaveScreen();
    };
  }, [isFocused, isLocked, start]);

  useEffect(() => {
    // It may name the customer.
    if (!isFocused || isLocked) return;
    screenReader.nameScreen(title);
    return () => screenReader.nameScreen();
  }, [isFocused, isLocked, title]);

  return heading;
}
