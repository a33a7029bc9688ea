import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { setDefaultLanguage } from '@/localization/i18n';
import { toastHost } from '@/platform/toast';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { api } from '../api/Api';
import { emitter } from '../navigation/emitter';
import { appState } from '../session/appState';
import { currentUserStore } from '../session/currentUserStore';
import { accountsWalletsStore } from './accountsWalletsStore';
import { RealAccountDetailsStore } from './RealAccountDetailsStore';

const toast = () => toastHost.shown?.props;

async function open(name: string) {
  const account = accountsWalletsStore.accounts.find((item) => item.name === name);
  if (!account) throw new Error(`There is no account ${name}`);
  const store = new RealAccountDetailsStore(account);
  await store.fetchAccountDetails();
  return store;
}

const listed = (name: string) => accountsWalletsStore.accounts.find((item) => item.name === name);

beforeAll(setDefaultLanguage);

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
  await accountsWalletsStore.fetchAccounts();
});

test('loads the details, and keeps what is known when a later load fails', async () => {
  const store = await open('Main');
  expect(store.isInitialLoading).toBe(false);
  expect(store.fullAccountModel?.mtServerInfo?.name).toBe('Velmora-Real');
  await sandbox.script({ path: '/account/v1/account', status: 500 });
  const failed = store.fetchAccountDetails();
  await pressAlert('cancel');
  await failed;
  expect(store.fullAccountModel?.name).toBe('Main');
});

test('changes the leverage, or says why not and keeps the old one', async () => {
  const store = await open('Main');
  expect(await store.updateLeverage('200')).toBe(true);
  expect(store.fullAccountModel?.leverage).toBe('200');
  expect(toast()?.title).toBe('leverage change request was successfully created');
  expect(await store.updateLeverage('none')).toBe(false);
  expect(store.fullAccountModel?.leverage).toBe('200');
  expect(toast()).toMatchObject({ title: 'This leverage is not available.', type: 'error' });
});

test('a new MetaTrader password reaches the lists, not the record of the opener', async () => {
  const store = await open('Main');
  const given = store.shortModel;
  expect(await store.updateMtPassword('Trader#2026')).toBe(true);
  expect(store.shortModel).not.toBe(given);
  expect(listed('Main')?.password).toBe('Trader#2026');
});

test('swap-free turns over and back; allowed actions stay, a new archive limit counts', async () => {
  const store = await open('Main');
  expect(store.isSwapFreeAvailable).toBe(true);
  const answer = { ...store.fullAccountModel, isSwapFree: true, availableActions: [] };
  const archivationLimit = { isLimitReached: true, maxAmount: 5 };
  await sandbox.script({
    path: '/account/v1/account/swap-free',
    times: 1,
    status: 200,
    body: { accountInfo: { ...answer, archivationLimit } },
  });
  expect(await store.updateSwapFree(true)).toBeUndefined();
  expect(store.fullAccountModel?.availableActions).toEqual(['ACTION_CHANGE_SWAP_FREE']);
  expect([store.isArchiveLimitReached, store.archiveLimitAmount]).toEqual([true, 5]);

  expect(await store.updateSwapFree(false)).toBeUndefined();
  const bodies = await sandbox.requests('/account/v1/account/swap-free');
  expect(bodies.map(({ body }) => (body as { isSwapFree: boolean }).isSwapFree)).toEqual([
    true,
    false,
  ]);
  const demo = await open('Practice');
  expect(await demo.updateSwapFree(true)).toBe('Swap free is not available on demo accounts.');
});

/** What the alert sheet was asked to show; pressing a button runs its action. */
function watchSheet() {
  const show = vi.fn();
  const end = emitter.on('showBottomSheetAlertData', show);
  return () => {
    end();
    return show.mock.lastCall?.[0] as { title: string; buttons: { onPress?: () => void }[] };
  };
}

test.each(['Main', 'Practice'])('%s can not be archived, and the sheet says so', async (name) => {
  const store = await open(name);
  const sheet = watchSheet();
  store.requestArchive(() => {});
  expect(sheet().title).toBe('This account still has funds and open positions.');
});

test('an empty account is archived after a question, and leaves the list', async () => {
  const store = await open('First steps');
  const sheet = watchSheet();
  const onArchived = vi.fn();
  store.requestArchive(onArchived);
  const { title, buttons } = sheet();
  expect(title).toBe('Are you sure?');
  buttons.at(-1)?.onPress?.();
  await vi.waitFor(() => expect(onArchived).toHaveBeenCalledOnce());
  expect(listed('First steps')).toBeUndefined();
  expect(toast()?.title).toBe('Account 20460352 archived successfully');
});

test('after a lost answer the list tells that an account was archived', async () => {
  const store = await open('First steps');
  await sandbox.script({ path: '/account/v1/account/archive', drop: 'after', times: 1 });
  // Of an archived account the backend may tell nothing more.
  await sandbox.script({ path: '/account/v1/account', status: 404 });
  expect(await store.archiveAccount()).toBe(true);
});

test('the daily limit of archives is named, and the account stays', async () => {
  const store = await open('First steps');
  await sandbox.script({ path: '/account/v1/account/archive', status: 400, body: { code: 7 } });
  expect(await store.archiveAccount()).toBe(false);
  expect(toast()).toMatchObject({ title: 'Limit reached: 3 archivals per day', type: 'error' });
  expect(listed('First steps')).toBeDefined();
});

test('an account that was archived elsewhere is refused, and shown as it is', async () => {
  const store = await open('First steps');
  await api.archiveAccount(store.shortModel.accountID);
  expect(await store.archiveAccount()).toBe(false);
  await pressAlert('cancel');
  expect(listed('First steps')).toBeUndefined();
  expect(store.isArchiveAvailable).toBe(false);
});

test('the next customer hears nothing of what the last one asked for', async () => {
  const path = '/account/v1/account/archive';
  const store = await open('First steps');
  await sandbox.script({ path, held: 'archive' });
  const late = store.archiveAccount();
  await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
  appState.logout();
  toastHost.shown = undefined;
  await sandbox.release('archive');
  expect(await late).toBe(false);
  expect(toast()).toBeUndefined();
});

test('a top-up shows wherever the account shows', async () => {
  const opener = { accountID: '590033120', login: '90033120', balance: '1', currency: 'USD' };
  const store = new RealAccountDetailsStore(opener);
  await store.demoDeposit('0250');
  expect(store.error).toBeUndefined();
  expect(opener.balance).toBe('10250.00');
  expect(listed('Practice')?.balance).toBe('10250.00');
});

test('after a lost answer the balance tells whether a top-up has arrived; it is not sent again', async () => {
  const path = '/account/v1/account/demo-deposit';
  const store = await open('Practice');
  await sandbox.script({ path, drop: 'before', times: 1 });
  await store.demoDeposit('250');
  expect((await shownAlert()).message).toBe("We don't know yet whether this went through");
  await pressAlert('cancel');
  store.clearError();
  await sandbox.script({ path, drop: 'after' });
  await store.demoDeposit('250');
  expect(store.error).toBeUndefined();
  expect(listed('Practice')?.balance).toBe('10250.00');
  expect(await sandbox.requests(path)).toHaveLength(2);
});

test('a top-up of which nothing is known is made once, however often it is confirmed', async () => {
  const store = await open('Practice');
  await sandbox.script({
    path: '/account/v1/account/demo-deposit',
    drop: 'after',
    times: 1,
  });
  await sandbox.script({ path: '/account/v1/account', status: 500, times: 2 });
  await store.demoDeposit('250');
  expect((await shownAlert()).message).toBe("We don't know yet whether this went through");
  await pressAlert('cancel');
  await store.demoDeposit('250');
  expect(listed('Practice')?.balance).toBe('10250.00');
  await store.demoDeposit('250');
  expect(listed('Practice')?.balance).toBe('10500.00');
});
