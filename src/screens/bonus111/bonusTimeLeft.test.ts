/*
 * Checks the wording against a fixed local time, 10 May 2026 at 10:00 (months count from 0), so
 * that 30 hours later is surely the next day.
 */
import { expect, it } from 'vitest';
import { bonusTimeLeft } from './bonusTimeLeft';

const hour = 3600;

it.each([
  ['three days and four hours', 76 * hour, '3 days 4 hours'],
  ['whole months', (45 * 24 + 2) * hour, '45 days 2 hours'],
  ['the day after', 30 * hour, '30 hours'],
  ['today', 5 * hour + 12 * 60, '5 hours 12 minutes'],
  ['over', -1, undefined],
])('%s', (_, seconds, text) => {
  const now = new Date(2026, 4, 10, 10).getTime();
  expect(bonusTimeLeft(now / 1000 + seconds, now)).toBe(text);
});
