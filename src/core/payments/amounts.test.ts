import { expect, test } from 'vitest';
import { normalizeAmountInput, readReturnedAmount, sanitizeAmountInput } from './amounts';

test.each([
  ['1,234.567', 2, '1.23', '1.23'],
  ['12,5', 2, '12.5', '12.5'],
  ['12.', 2, '12', '12'],
  ['.5', 2, '0.5', '0.5'],
  ['.5.5', 2, '0.55', '0.55'],
  ['-1e3 $', 2, '13', '13'],
  ['١٢5', 2, '5', '5'],
  ['12.34.56', undefined, '12.3456', '12.3456'],
  ['12.9', 0, '12', '12'],
  ['12345.67', -2, '12345.67', '12300'],
  ['150', -2, '150', '100'],
  ['99', -2, '99', '0'],
  ['100.9', -1, '100.9', '100'],
  ['', -2, '', ''],
])('"%s" with a precision of %s', (typed, precision, sanitized, normalized) => {
  expect(sanitizeAmountInput(typed, precision)).toBe(sanitized);
  expect(normalizeAmountInput(typed, precision)).toBe(normalized);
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
