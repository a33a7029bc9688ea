import { expect, test } from 'vitest';
import { isGreater } from './decimals';

test.each([
  ['100.50', '100.5', false],
  ['100.51', '100.5', true],
  ['0100', '100', false],
  ['.5', '0.49', true],
  ['1.', '0.999', true],
  ['9007199254740993.01', '9007199254740993', true],
  ['-5', '0', false],
  ['0', '-1', true],
  ['-0.0', '0', false],
  ['1e3', '0', false],
  ['12,5', '0', false],
  ['', '0', false],
  ['5', undefined, false],
])('%s is greater than %s: %s', (a, b, expected) => {
  expect(isGreater(a, b)).toBe(expected);
});
