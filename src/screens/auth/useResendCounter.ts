import { useEffect, useState } from 'react';
import { authStore } from '@/core/auth/authStore';

/** The countdown until the confirmation may be mailed again, and the call that mails it. */
export function useResendCounter() {
  const [counter, setCounter] = useState({ counter: 0 });
  const restart = (seconds: number) => setCounter({ counter: seconds });

  useEffect(() => {
    authStore.getEmailConfirmationRequest().then((seconds) => setCounter({ counter: seconds }));
  }, []);

  async function resend() {
    restart((await authStore.resendEmailConfirmationRequest()).timer);
  }

  return { counter, restart, resend };
}
