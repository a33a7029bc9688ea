import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { subscribeOnAppLifecycle } from '@/platform/lifecycle';
import { afterNextFrame } from '@/utils/afterNextFrame';

/**
 * Runs whenever the customer arrives at the screen: from another one, or from outside the app, where
 * another tab, another phone or a new day may have changed what it shows.
 */
export function useArrival(look: () => void) {
  useFocusEffect(
    useCallback(() => {
      const callOff = afterNextFrame(look);
      const subscription = subscribeOnAppLifecycle(['active'], () => look());
      return () => {
        callOff();
        subscription.remove();
      };
    }, [look]),
  );
}
