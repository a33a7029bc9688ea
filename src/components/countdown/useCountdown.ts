import { useSecondsLeft } from '@/components/inputs/useSecondsLeft';
import { getTimeLeft } from '@/utils/countdown';

/** What is left until a time in Unix seconds, drawn anew each second. */
export function useCountdown(target: number | string, onFinished?: () => void) {
  // A second later everybody's clock says so.
  useSecondsLeft((Number(target) + 1) * 1000, onFinished);
  return getTimeLeft(target);
}
