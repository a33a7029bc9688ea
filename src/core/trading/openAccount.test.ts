import { expect, test } from 'vitest';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
import { appState } from '../session/appState';
import { currentUserStore } from '../session/currentUserStore';
import { openAccount } from './openAccount';

test('an account that was there before never passes for the new one', async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
  await sandbox.script({ path: '/account/v1/accounts', status: 500, times: 1 });
  await accountsWalletsStore.fetchAccounts();
  await pressAlert('cancel');

  await sandbox.script({ path: '/account/v1/account', method: 'POST', drop: 'after', times: 1 });
  const account = await openAccount({
    accountType: 'PAAT_REAL',
    accountPlatform: 'PAAP_MT5',
    tariffName: 'pro',
    currency: 'USD',
    leverage: '500',
    isSwapFree: false,
    password: 'Trader#2026',
  });
  expect(account?.balance).toBe('0.00');
});
