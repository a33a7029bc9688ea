import { beforeEach, expect, test } from 'vitest';
import { openAlerts } from '@/platform/alert';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
import { RealAccountDetailsStore } from '../accounts/RealAccountDetailsStore';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import type { AccountCreation } from '../api/types';
import { essenceOf } from '../orders/Orders';
import { sentOrders } from '../orders/sentOrders';
import { appState } from '../session/appState';
import { currentUserStore } from '../session/currentUserStore';
import { followUpAccounts, openAccount } from './openAccount';

const order: AccountCreation = {
  accountType: 'PAAT_REAL',
  accountPlatform: 'PAAP_MT5',
  tariffName: 'pro',
  currency: 'USD',
  leverage: '500',
  isSwapFree: false,
  password: 'Trader#2026',
};

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
  await sandbox.script({ path: '/account/v1/account', method: 'POST', drop: 'after', times: 1 });
});

test('an account that was there before never passes for the new one', async () => {
  await sandbox.script({ path: '/account/v1/accounts', status: 500, times: 1 });
  await accountsWalletsStore.fetchAccounts();
  await pressAlert('cancel');
  const account = await openAccount(order);
  expect(account?.balance).toBe('0.00');
});

test.each([
  { isTold: false, opened: 1 },
  { isTold: true, opened: 2 },
])(
  'one that takes its time to appear is the next one, too, until that is told: $isTold',
  async ({ isTold, opened }) => {
    await accountsWalletsStore.fetchAccounts();
    const before = accountsWalletsStore.accounts;
    await sandbox.script({
      path: '/account/v1/accounts',
      status: 200,
      body: { items: before },
      times: 3,
    });
    const first = openAccount(order);
    await pressAlert('cancel');
    expect(await first).toBe(undefined);

    if (isTold) await followUpAccounts();
    expect(await openAccount(order)).toBeDefined();
    await accountsWalletsStore.fetchAccounts();
    expect(accountsWalletsStore.accounts).toHaveLength(before.length + opened);
  },
);

test('one that nobody heard of before it was archived makes room for another', async () => {
  await sandbox.clearScripts();
  const key = crypto.randomUUID();
  const answer = await api.createAccount(order, { 'Idempotency-Key': key });
  if (isResponseError(answer)) throw answer;
  const { accountType, accountPlatform, tariffName, currency } = order;
  const kind = { accountType, accountPlatform, tariffName, currency };
  sentOrders.set(`account${essenceOf(kind)}`, { key, at: Date.now() });
  await accountsWalletsStore.fetchAccounts();
  const { accountInfo } = answer.data;
  expect(await new RealAccountDetailsStore(accountInfo).archiveAccount()).toBe(true);
  expect((await openAccount(order))?.accountID).not.toBe(accountInfo.accountID);
});

test('who has signed out leaves no message of a lost order to the next customer', async () => {
  await accountsWalletsStore.fetchAccounts();
  const path = '/account/v1/accounts';
  const { length } = await sandbox.requests(path);
  await sandbox.script({ path, held: 'accounts', times: 1 });
  const opening = openAccount(order);
  await expect.poll(() => sandbox.requests(path)).toHaveLength(length + 1);
  appState.logout();
  await sandbox.release('accounts');
  expect(await opening).toBeUndefined();
  expect(openAlerts.list).toEqual([]);
});

test('a customer whom the sign-in could not load is loaded before the order', async () => {
  currentUserStore.clear();
  expect(await openAccount(order)).toBeDefined();
});
