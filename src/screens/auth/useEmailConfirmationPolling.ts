import { useEffect, useEffectEvent, useRef } from 'react';
import { authStore } from '@/core/auth/authStore';
import { currentUserStore } from '@/core/session/currentUserStore';
import { subscribeOnAppLifecycle } from '@/platform/lifecycle';

const intervalMs = 3000;

/** Notices an address that was confirmed elsewhere. `onConfirmed` runs once at most. */
export function useEmailConfirmationPolling(onConfirmed: () => void) {
  const isDone = useRef(false);

  function confirm() {
    if (isDone.current) return;
    isDone.current = true;
    onConfirmed();
  }
  const confirmOnce = useEffectEvent(confirm);

  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;

    async function runCheck() {
      if (isDone.current || !(await authStore.checkEmailConfirmationStatus())) return;
      if (isDone.current) return;
      clearInterval(timer);
      await currentUserStore.fetchUser();
      confirmOnce();
    }

    function start() {
      clearInterval(timer);
      runCheck();
      timer = setInterval(runCheck, intervalMs);
    }

    start();
    const subscription = subscribeOnAppLifecycle(['active', 'background'], (state) => {
      if (state === 'active') start();
      else clearInterval(timer);
    });
    return () => {
      // An answer that comes later finds the customer somewhere else.
      isDone.current = true;
      clearInterval(timer);
      subscription.remove();
    };
  }, []);

  return { confirm };
}
