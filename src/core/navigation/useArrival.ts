import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { subscribeOnAppLifecycle } from '@/platform/lifecycle';
import { afterNextFrame } from '@/utils/afterNextFrame';
import { emitter } from './emitter';

/**
 * Runs whenever the customer arrives at the screen: from another one, from outside the app, where another
 * tab, another phone or a new day may have changed what it shows, or from the notice that the outcome of
 * something isn't known.
 */
export function useArrival(look: () => void) {
  useFocusEffect(
    useCallback(() => {
      const callOff = afterNextFrame(look);
      const subscription = subscribeOnAppLifecycle(['active'], () => look());
      const stopListening = emitter.on('unknownOutcomeRead', look);
      return () => {
        callOff();
        subscription.remove();
        stopListening();
      };
    }, [look]),
  );
}
