import { expect, test } from 'vitest';
import { isValidatesValid, passwordRules } from '@/utils/validators';
import { generatePass } from './generatePass';

test('every generated password meets the rules, in all lengths from 8 to 32', () => {
  const passwords = Array.from({ length: 2000 }, generatePass);
  const lengths = new Set(passwords.map(({ length }) => length));
  expect([lengths.size, Math.min(...lengths), Math.max(...lengths)]).toEqual([25, 8, 32]);
  for (const password of passwords) {
    expect(password).toMatch(/^[a-z][A-Z][0-9]/);
    expect(isValidatesValid(passwordRules(password))).toBe(true);
  }
});
