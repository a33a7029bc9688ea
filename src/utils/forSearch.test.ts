import { expect, test } from 'vitest';
import { forSearch } from './forSearch';

test.each([
  ['الامارات ', 'الإمارات العربية المتحدة'],
  ['المانيا', 'ألمانيا'],
  ['الاردن', 'الأُردن'],
  ['mexico', 'México'],
])('"%s" finds %s', (typed, name) => {
  expect(forSearch(name)).toContain(forSearch(typed));
});
