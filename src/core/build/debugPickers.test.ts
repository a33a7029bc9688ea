import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { appEndpoints, currentEndpointKey, setEndpoint } from '@/core/api/endpoints';
import { authStore } from '@/core/auth/authStore';
import { countryStore } from '@/core/countries/countryStore';
import { openAlerts } from '@/platform/alert';
import { toastHost } from '@/platform/toast';
import { environment, settings } from '@/settings';
import { openChooseEndpoint, openChooseTestAccount } from './debugPickers';

vi.mock('@/core/auth/authStore', () => ({
  authStore: { setEmail: vi.fn(), setPassword: vi.fn() },
}));
vi.mock('@/core/countries/countryStore', () => ({ countryStore: { fetchCountries: vi.fn() } }));

function shownSheet() {
  const sheet = openAlerts.list.at(-1);
  if (sheet?.kind !== 'sheet') throw new Error('No sheet is open');
  return sheet;
}

const { testAccounts } = settings;

beforeEach(() => {
  environment.environment = 'development';
  vi.clearAllMocks();
});

afterEach(() => {
  setEndpoint('dev');
  environment.environment = 'production';
  settings.testAccounts = testAccounts;
});

it('switches the environment and loads its countries', async () => {
  const picker = openChooseEndpoint();
  const { options, close } = shownSheet();
  expect(options.buttons.map(({ id }) => id)).toEqual([...Object.keys(appEndpoints), undefined]);
  expect(options.buttons[0]?.text).toBe(`+| ${appEndpoints.dev.api}`);
  close(7);
  await picker;
  expect(currentEndpointKey()).toBe('bill2');
  expect(toastHost.shown?.props.title).toBe('Endpoint changed');
  expect(countryStore.fetchCountries).toHaveBeenCalledOnce();
});

it.each([
  ['the active one', 0],
  ['Cancel', 9],
  ['nothing', -1],
])('changes nothing after a choice of %s', async (_, index) => {
  const picker = openChooseEndpoint();
  shownSheet().close(index);
  await picker;
  expect(currentEndpointKey()).toBe('dev');
  expect(countryStore.fetchCountries).not.toHaveBeenCalled();
});

it('fills the sign-in form from a test account', async () => {
  settings.testAccounts = ['a@velmora.test|One', 'b@velmora.test|Two|Second'];
  const picker = openChooseTestAccount();
  const { options, close } = shownSheet();
  expect(options.message?.text).toBe('build 3.36.0(1866)');
  expect(options.buttons.map(({ text }) => text)).toEqual(['a@velmora.test', 'Second', 'Cancel']);
  close(1);
  await picker;
  expect(authStore.setEmail).toHaveBeenCalledWith('b@velmora.test');
  expect(authStore.setPassword).toHaveBeenCalledWith('Two');
});
