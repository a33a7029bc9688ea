import { processResendAfter } from './dates';

/** What is left until a time in Unix seconds. The hours count the whole days too. */
export function getTimeLeft(target: number | string) {
  const left = Math.max(processResendAfter(target), 0);
  return {
    days: Math.floor(left / 86_400),
    hours: Math.floor(left / 3600),
    minutes: Math.floor(left / 60) % 60,
    seconds: left % 60,
  };
}

/** A part of a clock: "05". */
export const twoDigits = (part: number) => String(part).padStart(2, '0');
