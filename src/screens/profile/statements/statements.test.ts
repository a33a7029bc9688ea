import { beforeEach, describe, expect, test } from 'vitest';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { loadAccountsAndWallets } from '@/core/accounts/loadAccountsAndWallets';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { signInDemo } from '@/testing/session';
import { StatementsStore } from './StatementsStore';

beforeEach(() => () => appState.logout());

test('without accounts there is nothing to choose', () => {
  const store = new StatementsStore();
  expect(store.tabs.map(({ isDisabled }) => isDisabled)).toEqual([undefined, true, true]);
  store.onNotificationChangeAllPress('daily');
  expect(store.isChosenForAll('daily')).toBe(true);
});

describe('with accounts', () => {
  beforeEach(async () => {
    await signInDemo();
    await currentUserStore.fetchUser();
    await loadAccountsAndWallets();
    expect(accountsWalletsStore.accounts).toHaveLength(6);
  });

  test('a choice for all follows the single ones, and a second press takes it back', () => {
    const store = new StatementsStore();
    for (const entry of store.accounts) store.onNotificationChangePress(entry, 'monthly');
    expect(store.isChosenForAll('monthly')).toBe(true);
    store.setActiveTab(1);
    expect(store.shown).toHaveLength(3);
    for (const entry of store.shown) store.onNotificationChangePress(entry, 'weekly');
    expect(store.isChosenForAll('monthly')).toBe(false);
    store.onNotificationChangeAllPress('weekly');
    expect(store.isChosenForAll('weekly')).toBe(true);
    store.onNotificationChangeAllPress('weekly');
    expect(store.accounts.every(({ notificationType }) => !notificationType)).toBe(true);
  });

  test('an account that is closed meanwhile goes, and the choices for the others stay', () => {
    const store = new StatementsStore();
    const [first, second] = store.accounts;
    if (!first || !second) throw new Error('There are no accounts.');
    store.onNotificationChangePress(second, 'daily');
    accountsWalletsStore.removeAccount(first.item.accountID);
    expect(store.accounts).toHaveLength(5);
    expect(store.accounts[0]?.notificationType).toBe('daily');
  });
});
