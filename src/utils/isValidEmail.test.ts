import { expect, test } from 'vitest';
import { isValidEmail } from './isValidEmail';

const label = (length: number) => 'a'.repeat(length);

test.each([
  ['demo@velmora.test', true],
  ["o'hara+news/2026=x@mail.co.uk", true],
  ['a@1-a--b.io', true],
  [`${label(64)}@${label(63)}.test`, true],
  ['', false],
  ['demo', false],
  ['demo@velmora', false],
  ['demo@velmora.t', false],
  ['demo@velmora.1st', false],
  ['demo@velmora..test', false],
  ['de..mo@velmora.test', false],
  ['.demo@velmora.test', false],
  ['demo.@velmora.test', false],
  ['de mo@velmora.test', false],
  ['demo@@velmora.test', false],
  ['`demo@velmora.test', false],
  ['démo@velmora.test', false],
  [`${label(65)}@velmora.test`, false],
  [`demo@${label(64)}.test`, false],
  [`demo@${`${label(60)}.`.repeat(4)}tests`, true],
  [`demo@${`${label(60)}.`.repeat(4)}${label(6)}`, false],
])('%s: %s', (email, isValid) => {
  expect(isValidEmail(email)).toBe(isValid);
});
