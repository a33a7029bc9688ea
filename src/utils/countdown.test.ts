import { expect, test, vi } from 'vitest';
import { getTimeLeft } from './countdown';

test.each([
  [90_061, { days: 1, hours: 25, minutes: 1, seconds: 1 }],
  [59, { days: 0, hours: 0, minutes: 0, seconds: 59 }],
  [-5, { days: 0, hours: 0, minutes: 0, seconds: 0 }],
])('%s seconds before a time', (left, parts) => {
  vi.useFakeTimers({ now: 1_800_000_000_000 });
  expect(getTimeLeft(String(1_800_000_000 + left))).toEqual(parts);
});
