import { type RefObject, useContext, useEffect, useLayoutEffect, useRef } from 'react';
import { Keyboard, type View } from 'react-native';
import { onBackPress } from '@/platform/backButton';
import { BelowLock } from './BelowLock';

/** While active, the view is the only one that answers: `onBack` gets the phone's back button. */
export function useModal(_view: RefObject<View | null>, isActive: boolean, onBack: () => void) {
  const isInFront = !useContext(BelowLock) && isActive;
  // The keyboard belongs to a field behind it. Later, a field of its own may have taken the focus.
  useLayoutEffect(() => {
    if (isInFront) Keyboard.dismiss();
  }, [isInFront]);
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
