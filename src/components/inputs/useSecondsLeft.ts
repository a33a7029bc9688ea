import { useEffect, useEffectEvent, useState } from 'react';

const secondsUntil = (end: number) => Math.max(0, Math.round((end - Date.now()) / 1000));

/** Whole seconds until a time, by the clock: timers stand still while the app is in the background. */
export function useSecondsLeft(end: number, onFinished?: () => void) {
  const [last, setLast] = useState(() => ({ end, seconds: secondsUntil(end) }));
  const finish = useEffectEvent(() => onFinished?.());

  useEffect(() => {
    const timer = setInterval(() => {
      const seconds = secondsUntil(end);
      setLast({ end, seconds });
      if (seconds > 0) return;
      clearInterval(timer);
      finish();
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  return last.end === end ? last.seconds : secondsUntil(end);
}
