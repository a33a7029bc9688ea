/*
 * Fills the plain store directly, then reads through `appState` to check that secrets move to the
 * protected store and that a logout spares device entries.
 */
import { expect, it } from 'vitest';
import { defaultStore } from '@/platform/keyValueStore';
import { appState } from './appState';

it('reads what an older version stored, and no longer in the clear', () => {
  const customer = { token: 'a', refreshToken: 'b', password: 'c', appPin: '2580', email: 'd' };
  for (const [key, value] of Object.entries(customer)) defaultStore.set(key, value);
  defaultStore.set('loggedInViaSocial', 2);
  defaultStore.set('language', 'ar');

  const keys = ['token', 'refreshToken', 'password', 'appPin', 'email'] as const;
  expect(keys.map((key) => appState.getString(key))).toEqual(Object.values(customer));
  expect(appState.getNumber('loggedInViaSocial')).toBe(2);
  // The reads above moved the four secrets out of the plain store as a side effect; `email` is a
  // customer entry and stays there.
  expect(keys.filter(defaultStore.has)).toEqual(['email']);

  appState.logout();
  expect(keys.filter((key) => appState.getString(key) !== undefined)).toEqual([]);
  expect(appState.getNumber('loggedInViaSocial')).toBeUndefined();
  // `language` is a device entry, so the logout passes over it.
  expect(appState.getLanguage()).toBe('ar');
});

it('knows no other names: a mistyped secret would lie in the clear', () => {
  // @ts-expect-error
  appState.delete('pasword');
});
