import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { AccountCreation } from '@/core/api/types';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { button } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';

const path = '/account/v1/account';

const option = (name: string) => page.getByRole('radio', { name, exact: true });
const toggle = (name: string) => page.getByRole('switch', { name, exact: true });
const create = button('Create an account');

beforeEach(() => appState.logout());

async function open(
  params: Parameters<typeof rootNavigation.navigate<'CreateAccountScreen'>>[1],
  email = 'demo@velmora.test',
) {
  await signIn(email);
  await currentUserStore.fetchUser();
  await renderApp('authorized');
  rootNavigation.navigate('CreateAccountScreen', params);
}

const orders = async () =>
  (await sandbox.requests(path))
    .filter(({ method }) => method === 'POST')
    .map(({ body }) => body as AccountCreation);

const typePassword = () => page.getByRole('textbox', { name: 'Your password' }).fill('Trader#2026');

test('a real account is opened as it was put together, once', async () => {
  await open({ type: 'PAAT_REAL' });
  await option('MT4').click();
  await option('IDR').click();
  await button(/Choose leverage/).click();
  await option('1:1000').click();
  await button('Select').click();
  await toggle('Fix Rate').click();
  await option('1:15,000').click();
  await expect.element(toggle('Swap free')).toBeChecked();
  await toggle('Swap free').click();
  await expect.element(create).toBeDisabled();
  await typePassword();

  await sandbox.script({ path, method: 'POST', held: 'order', times: 1 });
  await create.click();
  await create.click();
  await sandbox.release('order');
  await expect.poll(routeName).toBe('AccountDetailsScreen');
  expect(await orders()).toEqual([
    {
      accountType: 'PAAT_REAL',
      accountPlatform: 'PAAP_MT4',
      tariffName: 'standard',
      leverage: '1000',
      currency: 'IDR',
      isFixRate: true,
      fixRateValue: 15000,
      isSwapFree: false,
      password: 'Trader#2026',
    },
  ]);
  navigationRef.goBack();
  await expect.poll(routeName).toBe('HomeTab');
});

test('an order whose answer got lost opened the account, and is not given again', async () => {
  const onNewAccountCreated = vi.fn();
  await open({ type: 'PAAT_REAL', isKindLocked: true, onNewAccountCreated });
  await typePassword();
  await expect.poll(() => accountsWalletsStore.accounts.length).toBeGreaterThan(0);
  const before = accountsWalletsStore.accounts.length;
  await sandbox.script({ path, method: 'POST', drop: 'after', times: 1 });
  await create.click();
  await expect.poll(routeName).toBe('HomeTab');
  expect(onNewAccountCreated).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ tariffName: 'standard', balance: '0.00' }),
  );
  expect(accountsWalletsStore.accounts).toHaveLength(before + 1);
  expect(await orders()).toHaveLength(1);
});

test('a refused order leaves every choice', async () => {
  await open({ type: 'PAAT_DEMO' });
  await option('Pro').click();
  const funds = page.getByRole('textbox', { name: 'Enter amount' });
  await typePassword();
  await expect.element(create).toBeEnabled();
  await funds.fill('');
  await expect.element(create).toBeDisabled();
  await funds.fill('9999999');
  await create.click();
  await pressAlert('cancel');
  await expect.element(option('Pro')).toBeChecked();
  await expect.element(funds).toHaveValue('9999999');
  await expect.element(create).toBeEnabled();
});

test('what can not be opened says why, and leads on', async () => {
  await sandbox.set({ accountLimit: 1 });
  await open({ type: 'PAAT_REAL' });
  const warning = page.getByText(/^You have reached the limit for some account types/);
  await expect.element(warning).toBeVisible();
  await button('Close').click();
  await expect.element(warning).not.toBeInTheDocument();
  await expect.element(option('MT4')).toBeChecked();
  await option('MT5').click();
  await expect.element(page.getByText('Use open accounts. Or contact support')).toBeVisible();
  await button('Cancel').click();
  await page.getByRole('tab', { name: 'Demo' }).click();
  await expect.element(warning).toBeVisible();
});

test('a customer at the limit of a kind is told so and sent back', async () => {
  await sandbox.set({ accountLimit: 0 });
  await open({ type: 'PAAT_REAL' }, 'new@velmora.test');
  await expect.element(page.getByText('Accounts limit reached')).toBeVisible();
  await expect.poll(routeName).toBe('HomeTab');

  rootNavigation.navigate('CreateAccountScreen', { type: 'PAAT_REAL', isKindLocked: true });
  await option('Cent').click();
  await button('Deposit now').click();
  await expect.poll(routeName).toBe('DepositScreen');
});

test('offers that could not be loaded are asked for again', async () => {
  await sandbox.script({ path: '/account/v1/tariffs', status: 500, times: 2 });
  await open({ type: 'PAAT_REAL' });
  await expect.element(page.getByText('Try again')).toBeVisible();
  await pressAlert('cancel');
  await button('Try again').click();
  await expect.element(option('Standard')).toBeChecked();
});
