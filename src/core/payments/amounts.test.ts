import { expect, test } from 'vitest';
import { normalizeAmountInput, readReturnedAmount } from './amounts';

test.each([
  ['12.345', 2, '12.34'],
  ['12.', 2, '12'],
  ['12.3456', undefined, '12.3456'],
  ['12.9', 0, '12'],
  ['2999.912', 0, '2999'],
  ['12345.67', -2, '12300'],
  ['150', -2, '100'],
  ['99', -2, '0'],
  ['100.9', -1, '100'],
  ['', -2, ''],
])('"%s" with a precision of %s', (amount, precision, normalized) => {
  expect(normalizeAmountInput(amount, precision)).toBe(normalized);
});

test.each([
  ['150', 'USD', '1.5'],
  ['5000', 'JPY', '5000'],
  ['5000', undefined, '50'],
  [undefined, 'USD', ''],
  ['much', 'EUR', ''],
])('a returned amount of "%s" in %s', (amount, currency, read) => {
  expect(readReturnedAmount(amount, currency)).toBe(read);
});
