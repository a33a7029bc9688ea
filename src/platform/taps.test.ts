import { afterEach, expect, test, vi } from 'vitest';
import { taps } from './taps';

afterEach(() => void vi.restoreAllMocks());

let start = 0;

test.each([
  { what: 'A second tap', at: [0, 120], isBlind: true },
  { what: 'The last of five taps', at: [0, 375, 750, 1125, 1500], isBlind: true },
  { what: 'A tap half a second later', at: [0, 500], isBlind: false },
  { what: 'A tap after a series and a look', at: [0, 120, 620], isBlind: false },
  { what: 'A slow tap that something new forestalls', at: [0, 600], newAt: 550, isBlind: true },
  { what: 'A tap on a spinner that has just gone', at: [0, 2100], newAt: 2000, isBlind: true },
  { what: 'A tap after a wait and a look', at: [0, 2300], newAt: 2000, isBlind: false },
  { what: 'A quick tap on what has stayed', at: [100, 220], isBlind: false },
  { what: 'A quick tap elsewhere', at: [0, 120], by: 80, isBlind: false },
])('$what is blind: $isBlind', ({ at, newAt = 50, by = 0, isBlind }) => {
  start += 10_000;
  const clock = vi.spyOn(Date, 'now');
  at.forEach((ms, index) => {
    clock.mockReturnValue(start + newAt);
    if (newAt < ms && newAt >= (at[index - 1] ?? 0)) taps.turn();
    clock.mockReturnValue(start + ms);
    taps.touch({ pageX: 200, pageY: 700 - index * by }, start + ms);
  });
  const press = vi.fn();
  taps.meant(press)();
  expect(press).toHaveBeenCalledTimes(isBlind ? 0 : 1);
});

test.each([
  { what: 'A few taps', since: 1200, isSeen: true },
  { what: 'Tapping on and on', since: 3000, isSeen: false },
])('$what leave time to see what costs money: $isSeen', ({ since, isSeen }) => {
  start += 10_000;
  const clock = vi.spyOn(Date, 'now');
  for (let ms = 0; ms <= since + 1000; ms += 600) {
    clock.mockReturnValue(start + ms);
    taps.touch({ pageX: 200, pageY: 700 }, start + ms);
  }
  clock.mockReturnValue(start + since + 1000);
  expect(taps.untilSeen(start + since) <= 0).toBe(isSeen);
});
