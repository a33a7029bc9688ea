import { type RefObject, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { onBackPress } from '@/platform/backButton';

/** While active, the view is the only one that answers: `onBack` gets the phone's back button. */
export function useModal(_view: RefObject<View | null>, isActive: boolean, onBack: () => void) {
  const back = useRef(onBack);
  useEffect(() => {
    back.current = onBack;
  });
  useEffect(() => {
    if (!isActive) return;
    return onBackPress(() => {
      back.current();
      return true;
    });
  }, [isActive]);
}
