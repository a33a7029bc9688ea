import { beforeEach, expect, test } from 'vitest';
import { openAlerts } from '@/platform/alert';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
import { RealAccountDetailsStore } from '../accounts/RealAccountDetailsStore';
import type { AccountCreation } from '../api/types';
import { appState } from '../session/appState';
import { currentUserStore } from '../session/currentUserStore';
import { openAccount } from './openAccount';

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

/** The answer gets lost, and the account takes its time to appear. */
async function openUnheard() {
  const [path, method] = ['/account/v1/accounts', 'GET'];
  await accountsWalletsStore.fetchAccounts();
  const before = accountsWalletsStore.accounts;
  await sandbox.script({ path, method, status: 200, body: { items: before }, times: 3 });
  const opening = openAccount(order);
  await pressAlert('cancel');
  expect(await opening).toBe(undefined);
  return before.length;
}

test.each([
  { choice: 'leave', opened: 1 },
  { choice: 'again', opened: 2 },
])('one that appears later is asked about before the next one: $choice', async (expected) => {
  const count = await openUnheard();
  const opening = openAccount(order);
  await pressAlert(expected.choice);
  expect(await opening).toBeDefined();
  await accountsWalletsStore.fetchAccounts();
  expect(accountsWalletsStore.accounts).toHaveLength(count + expected.opened);
});

test('one that was archived before anybody heard of it makes room for another', async () => {
  await openUnheard();
  await accountsWalletsStore.fetchAccounts();
  const account = accountsWalletsStore.accounts.at(-1);
  if (!account) throw new Error('No account was opened');
  expect(await new RealAccountDetailsStore(account).archiveAccount()).toBe(true);
  const opened = await openAccount(order);
  expect(opened?.accountID).not.toBe(account.accountID);
  expect(openAlerts.list).toEqual([]);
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
