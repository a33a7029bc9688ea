import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { button } from '@/testing/finders';
import { openProfile } from '@/testing/openProfile';
import { routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import './SettingsEmailNotificationsScreen';

const path = '/user/v1/subscriptions';
const letters = (name: string) => page.getByRole('switch', { name });
const reason = (name: string) => page.getByRole('checkbox', { name });
const save = button('Save');
const unsubscribe = button('Unsubscribe');

beforeEach(() => () => appState.logout());

async function open() {
  await openProfile();
  await button('Email').click();
}

async function sent() {
  const all = await sandbox.requests(path);
  return all.filter(({ method }) => method === 'PUT').map(({ body }) => body);
}

test('who wants fewer letters is asked why', async () => {
  await open();
  await letters('Account and security').click({ force: true });
  await expect.element(letters('Account and security')).toBeChecked();
  await letters('Market news').click();
  await save.click();
  await reason('Other').click();
  await expect.element(unsubscribe).toBeDisabled();
  await page.getByPlaceholder('Tell us more').fill('I read the papers');
  await sandbox.script({ method: 'PUT', path, status: 500, body: {}, times: 1 });
  await unsubscribe.click();
  await pressAlert('cancel');

  await save.click();
  await unsubscribe.click();
  await vi.waitFor(() => expect(routeName()).toBe('_ProfileTabScreen'));
  expect((await sent())[1]).toMatchObject({
    subscriptions: [
      { category: 'ACCOUNT', isActive: true, canBeSwitched: false },
      { category: 'MARKET', isActive: false },
      { category: 'EDUCATION', isActive: true },
      { category: 'PROMOTIONS', isActive: true },
    ],
    reasons: ['other'],
    reasonOther: 'I read the papers',
  });

  // More letters want no reason.
  await button('Email').click();
  await letters('Market news').click();
  await save.click();
  await vi.waitFor(() => expect(routeName()).toBe('_ProfileTabScreen'));
});

test('nothing can be saved before the letters are known', async () => {
  await sandbox.script({ method: 'GET', path, status: 500, body: {}, times: 1 });
  await open();
  await pressAlert('cancel');
  await expect.element(save).toBeDisabled();
  await button('Try again').click();
  await expect.element(save).toBeEnabled();
});

test('where the backend offers no reasons, none is needed', async () => {
  await sandbox.script({ path: '/user/v1/unsubscribe-reasons', status: 200, body: { items: [] } });
  await open();
  await letters('Market news').click();
  await save.click();
  await unsubscribe.click();
  await vi.waitFor(() => expect(routeName()).toBe('_ProfileTabScreen'));
  expect(await sent()).toMatchObject([{ reasons: [] }]);
});
