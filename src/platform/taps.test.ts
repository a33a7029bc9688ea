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
  { what: 'A tap after a wait', at: [0, 2100], newAt: 2000, isBlind: false },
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
