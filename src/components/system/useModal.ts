import { type RefObject, useContext, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { onBackPress } from '@/platform/backButton';
import { BelowLock } from './BelowLock';

/** While active, the view is the only one that answers: `onBack` gets the phone's back button. */
export function useModal(_view: RefObject<View | null>, isActive: boolean, onBack: () => void) {
  const isInFront = !useContext(BelowLock) && isActive;
  const back = useRef(onBack);
  useEffect(() => {
    back.current = onBack;
  });
  useEffect(() => {
    if (!isInFront) return;
    return onBackPress(() => {
      back.current();
      return true;
    });
  }, [isInFront]);
}
