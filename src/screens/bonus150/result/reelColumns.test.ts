/*
 * Checks the arithmetic behind the reel without rendering it.
 */
import { expect, it } from 'vitest';
import { buildReelColumnConfigs, reelValue, stepsBetween } from './reelColumns';

// Whole parts are held between 0 and 10, so 12 shows as 10 and -1 as 00; missing decimals become
// 0.
it.each([
  ['1.57', '01 5 7'],
  ['10.00', '10 0 0'],
  ['12.34', '10 3 4'],
  ['-1.20', '00 2 0'],
  ['.75', '00 7 5'],
  ['2', '02 0 0'],
  ['3.5', '03 5 0'],
])('%s stands as %s', (coefficient, shown) => {
  const columns = buildReelColumnConfigs(coefficient);
  expect(columns.map((column) => reelValue(column)).join(' ')).toBe(shown);
});

it('a column shows its neighbours, and turns far enough before it stops', () => {
  const [whole, tenths] = buildReelColumnConfigs('0.00');
  const [seven, three] = buildReelColumnConfigs('7.30');
  if (!whole || !tenths || !seven || !three) throw new Error('A column is missing');
  expect([reelValue(whole, -1), reelValue(whole), reelValue(whole, 1)]).toEqual(['10', '00', '01']);
  expect(stepsBetween(whole, seven, 18)).toBe(18);
  // 3 - 0 - 24 is -21, which wraps to 9 within ten values, and 24 + 9 is 33.
  expect(stepsBetween(tenths, three, 24)).toBe(33);
});
