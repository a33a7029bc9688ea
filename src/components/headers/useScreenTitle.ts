import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { screenReader } from '@/platform/screenReader';

/** Tells everybody where they are, by eye or ear. The answer belongs to the screen's heading. */
export function useScreenTitle(title?: string) {
  const isFocused = useIsFocused();
  const heading = useRef<Text>(null);

  useEffect(() => {
    if (isFocused) screenReader.enterScreen(heading.current);
  }, [isFocused]);

  useEffect(() => {
    if (!isFocused) return;
    screenReader.nameScreen(title);
    return () => screenReader.nameScreen();
  }, [isFocused, title]);

  return heading;
}
