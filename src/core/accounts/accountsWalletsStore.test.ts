import { beforeEach, expect, test } from 'vitest';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signIn, signInDemo } from '@/testing/session';
import { appState } from '../session/appState';
import { currentUserStore } from '../session/currentUserStore';
import {
  getFirstRealAccountDepositTransferModel,
  accountsWalletsStore as store,
} from './accountsWalletsStore';

const accountsPath = '/account/v1/accounts';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
});

const fetchBoth = () => Promise.all([store.fetchAccounts(), store.fetchWallets()]);

test('holds the active accounts and the wallets, and finds them', async () => {
  expect(store.isLoadingAccounts).toBe(true);
  await fetchBoth();
  expect(store.isLoadingAccounts).toBe(false);
  expect(store.realAccounts.map(({ name }) => name)).toEqual([
    'Main',
    'Gold & oil',
    'Rupiah',
    'First steps',
  ]);
  expect(store.demoAccounts.map(({ balance }) => balance)).toEqual(['10000.00', '4873.26']);
  expect(store.excludedWalletCurrencies).toEqual(['usd', 'eur', 'idr', 'ib']);
  expect(store.findWalletByCurrency('eur')?.walletID).toBe('7001202');
  expect(store.findWalletById('7001203')?.currency).toBe('IDR');
  expect(store.findAccountById(580214467)?.name).toBe('Main');
  expect(getFirstRealAccountDepositTransferModel()).toEqual({
    id: '580214467',
    type: 'account',
    currency: 'USD',
    isFixRate: false,
    hasDepositBonus: false,
  });
});

test('leaves out what is not active, and offers no account where there is none', async () => {
  const closed = { accountID: 1, type: 'PAAT_REAL', status: 'PAAS_ARCHIVED' };
  const demo = { accountID: 2, type: 'PAAT_DEMO', status: 'PAAS_ACTIVE' };
  await sandbox.script({ path: accountsPath, status: 200, body: { items: [closed, demo] } });
  await store.fetchAccounts();
  expect(store.accounts.map(({ accountID }) => accountID)).toEqual([2]);
  expect(getFirstRealAccountDepositTransferModel()).toBeUndefined();
});

test('an answer that names no wallets is one without wallets', async () => {
  await sandbox.script({ path: '/wallet/v1/wallets', status: 200, body: {} });
  await store.fetchWallets();
  expect(store.wallets).toEqual([]);
  expect(store.hasWalletsFailed).toBe(false);
});

test('a refusal is shown and keeps the lists', async () => {
  await fetchBoth();
  await sandbox.script({ path: accountsPath, status: 500 });
  const refused = store.fetchAccounts();
  await pressAlert('cancel');
  expect(await refused).toBe(false);
  expect(store.accounts).toHaveLength(6);
  expect(store.hasAccountsFailed).toBe(true);
});

test('nothing of a customer is left after the sign-out, nor arrives after it', async () => {
  await fetchBoth();
  await sandbox.script({ path: accountsPath, held: 'accounts', times: 1 });
  await sandbox.script({ path: '/wallet/v1/wallets', held: 'wallets', times: 1 });
  const late = fetchBoth();
  await expect.poll(() => sandbox.requests('/wallet/v1/wallets')).toHaveLength(2);
  appState.logout();
  await signIn('amira@velmora.test');
  await currentUserStore.fetchUser();
  await sandbox.release('accounts');
  await sandbox.release('wallets');
  await late;
  expect(store.accounts).toEqual([]);
  expect(store.wallets).toEqual([]);
  expect(store.isLoadingAccounts).toBe(true);

  await fetchBoth();
  expect(store.accounts.map(({ name }) => name)).toEqual(['Savings']);
});

test('an overtaken fetch changes nothing and has the outcome of the newest', async () => {
  await sandbox.script({ path: accountsPath, held: 'first', times: 1, status: 500 });
  const first = store.fetchAccounts();
  await expect.poll(() => sandbox.requests(accountsPath)).toHaveLength(1);
  const second = store.fetchAccounts();
  await sandbox.release('first');
  expect(await Promise.all([first, second])).toEqual([true, true]);
  expect(store.accounts).toHaveLength(6);
});

test('asks for no accounts while no customer is known', async () => {
  currentUserStore.clear();
  expect(await store.fetchAccounts()).toBeUndefined();
  expect(store.isLoadingAccounts).toBe(false);
  expect(await sandbox.requests(accountsPath)).toHaveLength(0);
});
