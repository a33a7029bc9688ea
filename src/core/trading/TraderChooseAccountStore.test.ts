import { beforeEach, expect, test } from 'vitest';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { appState } from '../session/appState';
import { TraderChooseAccountStore } from './TraderChooseAccountStore';
import type { TradeAccount } from './types';

const path = '/account/v1/active-accounts';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
});

const answerWith = (...accounts: Partial<TradeAccount>[]) =>
  sandbox.script({ path, status: 200, body: { items: accounts } });

const real = { accountID: '1', type: 'ACCOUNT_TYPE_REAL', state: 'ACCOUNT_STATE_ACTIVE' } as const;
const demo = { accountID: 2, type: 'ACCOUNT_TYPE_DEMO', state: 'ACCOUNT_STATE_READ_ONLY' } as const;
const closed = { ...real, accountID: '3', state: 'ACCOUNT_STATE_DISABLED' } as const;

test('has a tab for each type, and lets go on only with an account that it shows', async () => {
  await answerWith(real, demo, closed);
  const store = new TraderChooseAccountStore();
  await store.fetchAccounts();
  expect(store.tabs.map(({ title }) => title)).toEqual([
    'all',
    'ACCOUNT_TYPE_REAL',
    'ACCOUNT_TYPE_DEMO',
  ]);
  const canContinue = (id: string, tab = 0) => {
    store.selectAccount(id);
    store.setActiveTab(tab);
    return !store.isContinueButtonDisabled;
  };
  expect([canContinue('1'), canContinue('2'), canContinue('3')]).toEqual([true, true, false]);
  expect(canContinue('1', 2)).toBe(false);
});

test('the tab of an account that another screen picked comes up with the list', async () => {
  await answerWith(real, demo);
  const store = new TraderChooseAccountStore();
  store.selectAccount('2', { syncActiveTab: true });
  await store.fetchAccounts();
  expect(store.activeTab).toBe(2);
  store.selectAccount('1');
  await store.fetchAccounts();
  expect(store.activeTab).toBe(2);

  await answerWith(real);
  await store.fetchAccounts();
  expect([store.activeTab, store.accounts.length]).toEqual([0, 1]);
  await answerWith(real, demo);
  await store.fetchAccounts();
  expect(store.activeTab).toBe(0);
});

test('a new password reaches the record, whichever tab is open by then', async () => {
  const store = new TraderChooseAccountStore();
  await store.fetchAccounts();
  const account = store.tradeAccounts.find(({ name }) => name === 'Main');
  store.setActiveTab(2);
  expect(await store.generateAccountPassword('580214467', 'Trader#2026')).toBe(true);
  expect(account?.password).toBe('Trader#2026');

  const refused = store.generateAccountPassword('580214467', 'short');
  await pressAlert('cancel');
  expect(await refused).toBe(false);
  expect(account?.password).toBe('Trader#2026');
});

test('a password whose answer got lost counts when the account has it', async () => {
  const store = new TraderChooseAccountStore();
  await store.fetchAccounts();
  await sandbox.script({ path: '/account/v1/account/password', drop: 'after', times: 1 });
  expect(await store.generateAccountPassword('580214467', 'Trader#2026')).toBe(true);
});

test('a failed load keeps the list that was there', async () => {
  await sandbox.script({ path, status: 500, times: 1 });
  const store = new TraderChooseAccountStore();
  expect(await store.fetchAccounts()).toBe(false);
  await pressAlert('cancel');
  expect([store.isInitialLoading, store.hasFailed]).toEqual([false, true]);
  await store.fetchAccounts();
  await sandbox.script({ path, status: 500 });
  await store.fetchAccounts();
  expect([store.hasFailed, store.accounts.length]).toEqual([false, 6]);
});
