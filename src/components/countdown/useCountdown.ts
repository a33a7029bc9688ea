import { useState } from 'react';
import { useSecondsLeft } from '@/components/inputs/useSecondsLeft';
import { getTimeLeft } from '@/utils/countdown';

/**
 * What is left until a time in Unix seconds, drawn anew each second. Then `look` asks for what comes
 * next, and does so again after twice as long while nothing does: neither all clocks nor all parts of
 * a backend turn at once. One that brings false has failed, and was the last.
 */
export function useCountdown(target: number | string, look?: () => Promise<boolean>) {
  const end = Number(target) * 1000;
  const [last, setLast] = useState({ end, lateMs: 0 });
  const lateMs = last.end === end ? last.lateMs : 0;
  const finish = async () => {
    const late = Date.now() - end;
    if (await look?.()) setLast({ end, lateMs: late });
  };
  // A second later everybody's clock says so.
  useSecondsLeft(end + Math.max(2 * lateMs, 1000), finish);
  return getTimeLeft(target);
}
