import { expect, test } from 'vitest';
import { setDefaultLanguage } from '@/localization/i18n';
import { defaultStore } from '@/platform/keyValueStore';
import { accountKind } from './accountKind';

test.each([
  ['en', 'MT4 Standard, Rate 1:10,000'],
  ['ja', 'MT4 Standard、レート 1:10,000'],
  ['ar', 'MT4 Standard، سعر الصرف 1:10,000'],
])('an account with a fixed rate in %s', async (language, line) => {
  defaultStore.set('language', language);
  await setDefaultLanguage();
  const account = { platform: 'PAAP_MT4', tariffName: 'standard', isFixRate: true };
  const kind = accountKind({ ...account, fixRateValue: 10000 });
  expect(kind.replace(/[\u200e\u200f\u2066\u2069]/g, '')).toBe(line);
});
