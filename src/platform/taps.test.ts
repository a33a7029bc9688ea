import { expect, test } from 'vitest';
import { taps } from './taps';

let start = 0;

/**
 * What counts of "A0 B120": a finger on A and 120 ms later one on B at the same place, which have both
 * come down before a busy app presses anything. The small b lies apart.
 */
function press(fingers: string) {
  start += 10_000;
  const counted: string[] = [];
  const controls: Record<string, object | string> = { A: {}, B: {}, b: {}, Link: {}, Back: 'back' };
  const presses = fingers.split(' ').map((finger) => {
    const [, on = '', at] = /(\D+)(\d+)/.exec(finger) ?? [];
    const touch = { pageX: on === 'b' ? 80 : 0, pageY: 700, timeStamp: start + Number(at) };
    taps.touch(touch, touch.timeStamp);
    const count = () => {
      counted.push(on);
      if (on === 'Link' || on === 'Back') taps.turn();
    };
    return () => taps.meant(count, controls[on] ?? {})({ nativeEvent: touch });
  });
  for (const pressOne of presses) pressOne();
  return counted.join(' ');
}

test.each([
  ['a double tap on what changes under it', 'A0 B120', 'A'],
  ['five taps in a row on it', 'A0 B375 B750 B1125 B1500', 'A'],
  ['a look before the next tap', 'A0 B120 B620', 'A B'],
  ['quick taps on what stays', 'A0 A80 A160', 'A A A'],
  ['quick taps on what leads elsewhere', 'Link0 Link350 Link700', 'Link'],
  ['two fingers on two controls', 'A0 b20', 'A b'],
  [
    'Back again and again, where it goes no further',
    'Back0 Back250 Back500 A750',
    'Back Back Back',
  ],
  ['a double tap on Back', 'Back0 Back120', 'Back'],
])('%s', (_, fingers, counted) => {
  expect(press(fingers)).toBe(counted);
});

test('whoever presses without a finger is never ignored', () => {
  expect(press('A0')).toBe('A');
  expect(taps.quietMs()).toBeLessThan(1000);
  let count = 0;
  const pressOther = taps.meant(() => {
    count += 1;
  }, {});
  pressOther({ nativeEvent: {} });
  pressOther({});
  expect([count, taps.quietMs()]).toEqual([2, Infinity]);
});
