import { beforeEach, expect, test, vi } from 'vitest';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { device } from '@/platform/device';
import { sandbox } from '@/testing/sandbox';
import { countryStore, isMuslim } from './countryStore';

const names = () => countryStore.countries.map(({ name }) => name);

beforeEach(() => {
  appState.logout();
  vi.spyOn(device, 'country').mockReturnValue('ca');
});

test('forbidden countries are hidden, but a customer’s own is named', async () => {
  await countryStore.fetchCountries();
  expect(names()).not.toContain('Canada');
  expect(countryStore.findById('CAN')).toBeUndefined();
  expect(countryStore.rawUserCountry).toMatchObject({ A3: 'CAN', isForbidden: true });
  countryStore.select(countryStore.findById('IDN'));
  expect(countryStore.rawUserCountry?.A3).toBe('IDN');
});

test('a search looks at the beginning of the names', async () => {
  await countryStore.fetchCountries();
  countryStore.searchByQuery('IND');
  expect(names()).toEqual(['India', 'Indonesia']);
  await countryStore.fetchCountries();
  expect(names()).toEqual(['India', 'Indonesia']);
  countryStore.searchByQuery(' ind ');
  expect(names()).toEqual(['India', 'Indonesia']);
  countryStore.searchByQuery('');
  expect(names().length).toBe(countryStore.allowedCountries.length);
});

test('a failed load keeps the dictionary', async () => {
  await countryStore.fetchCountries();
  await sandbox.script({ method: 'GET', path: '/dictionary/v1/countries', status: 500 });
  await countryStore.fetchCountries();
  expect(countryStore.findById('IDN')?.name).toBe('Indonesia');
});

test('a customer who comes in after a start without the backend gets the dictionary', async () => {
  countryStore.load.clear();
  localAuthStore.setLoginState('authorized');
  await expect.poll(() => countryStore.findById('IDN')?.name).toBe('Indonesia');
});

test.each([
  [{ country: 'IDN' }, 'Indonesia', true],
  [{ country: 'IDN', alpha3: 'VNM' }, 'Vietnam', true],
  [{ country: 'VNM' }, 'Vietnam', false],
  [{ country: 'CAN' }, undefined, false],
])('a customer with %o lives in %s', async (record, name, muslim) => {
  await countryStore.fetchCountries();
  currentUserStore.setUser(record as never);
  expect(countryStore.userCountry?.name).toBe(name);
  expect(isMuslim()).toBe(muslim);
});
