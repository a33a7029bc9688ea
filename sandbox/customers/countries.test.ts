/*
 * Checks countryName in English, Arabic and the Portuguese of Portugal, and that English serves
 * when no language is given.
 */
import { expect, test } from 'vitest';
import { countryName } from './countries.ts';

test.each([
  ['JOR', 'en', 'Jordan'],
  ['ARE', 'ar', 'الإمارات العربية المتحدة'],
  ['HKG', undefined, 'Hong Kong'],
  ['KEN', 'pt', 'Quénia'],
  ['', 'en', ''],
])('the country "%s" in %s is "%s"', (code, language, name) => {
  expect(countryName(code, language)).toBe(name);
});
