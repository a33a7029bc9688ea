/*
 * Turns an end in seconds into words, counting whole minutes first.
 */
import { differenceInCalendarDays, formatDuration } from 'date-fns';

const minuteMs = 60_000;

/** "3 days 4 hours", "30 hours 5 minutes"; nothing once the time is over. */
export function bonusTimeLeft(endSeconds: number, now = Date.now()) {
  const end = endSeconds * 1000;
  const minutes = Math.floor((end - now) / minuteMs);
  if (minutes < 1) return undefined;
  const hours = Math.floor(minutes / 60);
  // Calendar days decide, not spans of 24 hours: from 10:00, 30 hours ahead is tomorrow and stays
  // in hours.
  return differenceInCalendarDays(end, now) > 1
    ? formatDuration({ days: Math.floor(hours / 24), hours: hours % 24 })
    : formatDuration({ hours, minutes: minutes % 60 });
}
