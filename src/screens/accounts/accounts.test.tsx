import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { api } from '@/core/api/Api';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { button, tab, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { CreateWalletStore } from './CreateWalletStore';

beforeEach(() => appState.logout());

async function open(email = 'demo@velmora.test') {
  await signIn(email);
  await currentUserStore.fetchUser();
  await renderApp('authorized');
}

test('lists the accounts by kind, and opens another of the kind on show', async () => {
  await open();
  rootNavigation.navigate('AccountsScreen', { initialTab: 'demo' });
  await expect.element(button('More: Practice').last()).toBeVisible();
  expect(button('More: Main').query()).toBeNull();
  await button('Add').click();
  await expect.poll(routeName).toBe('CreateAccountScreen');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ type: 'PAAT_DEMO' });
  navigationRef.goBack();
  await tab('All').click();
  await button('More: Main').last().click();
  await expect.poll(routeName).toBe('AccountDetailsScreen');
});

test('an archived account comes back, while there is room', async () => {
  await open();
  rootNavigation.navigate('AccountsScreen');
  await tab('Archived').click();
  await expect.element(text(/^The account can be restored until/)).toBeVisible();
  expect(button(/^Restore/).elements()).toHaveLength(1);

  const tariffs = vi.spyOn(api, 'fetchCreateAccountData');
  await sandbox.set({ accountLimit: 1 });
  await tab('Archived').click();
  await vi.waitFor(() => expect(tariffs).toHaveResolvedTimes(1));
  const restore = button('Restore: Euro savings');
  await restore.click();
  await expect.element(text('Account limit reached')).toBeVisible();
  await button('Got it').click();
  expect(await sandbox.requests('/account/v1/account/restore')).toEqual([]);

  await sandbox.set({ accountLimit: 10 });
  await tab('Real').click();
  await tab('Archived').click();
  await vi.waitFor(() => expect(tariffs).toHaveResolvedTimes(2));
  await sandbox.script({ path: '/account/v1/account/restore', drop: 'after', times: 1 });
  await restore.click();
  await expect.element(text('Account 80187402 restored')).toBeVisible();
  await expect.element(restore).not.toBeInTheDocument();
  await tab('Real').click();
  await expect.element(button('More: Euro savings').last()).toBeInTheDocument();
});

test('a wallet is opened in a currency that the customer has none in', async () => {
  await open();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  rootNavigation.navigate('WalletsScreen');
  await button('Add').click();
  await button('Choose currency').click();
  const options = page.getByRole('option');
  await expect.element(options.first()).toHaveTextContent('GBP');
  await page.getByRole('option', { name: 'MYR' }).click();
  await sandbox.script({ path: '/wallet/v1/wallet', drop: 'after', times: 1 });
  await button('Create wallet').click();
  await expect.poll(routeName).toBe('WalletDetailScreen');
  await expect.element(page.getByRole('heading', { name: 'Wallet MYR' })).toBeVisible();
  expect(await sandbox.requests('/wallet/v1/wallet')).toHaveLength(1);
  await button('Back').last().click();
  await expect.poll(routeName).toBe('WalletsScreen');
  await expect.element(button('More: MYR').last()).toBeInTheDocument();
});

test('a wallet of which nothing is known is there once the customer asks again', async () => {
  await signIn('demo@velmora.test');
  const store = new CreateWalletStore();
  store.setCurrency('MYR');
  await sandbox.script({ path: '/wallet/v1/wallet', drop: 'after', times: 1 });
  await sandbox.script({ path: '/wallet/v1/wallets', status: 500, times: 1 });
  expect(await store.createWallet()).toBeUndefined();
  await pressAlert('cancel');
  expect(await store.createWallet()).toMatchObject({ currency: 'MYR' });
});

test('currencies that could not be loaded are asked for again, and may be used up', async () => {
  const path = '/wallet/v1/list-available-currencies';
  await sandbox.script({ path, status: 500, times: 1 });
  await open();
  await accountsWalletsStore.fetchWallets();
  rootNavigation.navigate('CreateWalletScreen');
  await pressAlert('cancel');
  await sandbox.script({ path, status: 200, body: { items: ['usd', 'IB', 'EUR'] } });
  await button('Choose currency').click();
  await expect.element(text('You can create only one wallet per currency.')).toBeVisible();
});

test('"Try again" first loads a customer whom the sign-in could not', async () => {
  await sandbox.script({ path: '/user/v1/user', status: 500 });
  await signIn('demo@velmora.test');
  await renderApp('authorized');
  const retry = button('Try again');
  await expect.element(retry.first()).toBeVisible();
  rootNavigation.navigate('AccountsScreen');
  await expect.poll(routeName).toBe('AccountsScreen');
  await retry.last().click();
  await expect.element(page.getByRole('status').getByText('Something went wrong')).toBeVisible();
  await sandbox.clearScripts();
  await retry.last().click();
  await expect.element(button('More: Main').last()).toBeVisible();
});

test('what was done on another phone is refused here, and then shown', async () => {
  await open();
  rootNavigation.navigate('WalletsScreen');
  await button('Add').click();
  await button('Choose currency').click();
  await page.getByRole('option', { name: 'MYR' }).click();
  await api.createWallet('MYR');
  await sandbox.script({ path: '/wallet/v1/wallets', times: 1, held: 'wallets' });
  await button('Create wallet').click();
  (await shownAlert()).close('cancel');
  await sandbox.release('wallets');
  await button('Back').last().click();
  await expect.element(button('More: MYR').last()).toBeInTheDocument();

  rootNavigation.navigate('AccountsScreen', { initialTab: 'archived' });
  const restore = button('Restore: Euro savings');
  await expect.element(restore).toBeVisible();
  await api.restoreAccount('580187402');
  await restore.click();
  await pressAlert('cancel');
  await expect.element(restore).not.toBeInTheDocument();
});
