/*
 * Runs the store against a sandbox backend and checks both what it asks for and what it then
 * holds. Before each test the session is built afresh. The tests then drive a store through its
 * public methods and read the sent requests back from the sandbox, in the order they were made.
 * Several store methods start a load without handing back its promise, so the tests poll for the
 * request or for the loading flag. An answer that has to be special or late is scripted before the
 * call that will receive it.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { TransactionsQuery } from '@/core/api/types';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { TransactionsStore } from './TransactionsStore';
import { getDefaultTransactionsFilter } from './transactionsFilter';

/**
 * Used both to count requests and to script answers, so the two always concern the same list
 * request.
 */
const path = '/money-history/v1/transactions';

/**
 * Has no type, so each test adds one. The same id then serves as wallet and as account, which
 * shows that the type alone decides where the store puts it.
 */
const usdWallet = { id: '7001201', currency: 'USD', hasDepositBonus: false };

// Each step needs the one before it: a logout after the sign-in would undo it, and the user can be
// fetched only for a session that exists.
beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
});

/**
 * Reads the sandbox anew at each call, so it can be handed to expect.poll as it is. The order of
 * the bodies is the order of the requests, which the tests rely on when they compare or index
 * them.
 */
const queries = async () =>
  (await sandbox.requests(path)).map(({ body }) => body as TransactionsQuery);

// Four loads in a row: a store for everything, one for a wallet, one for an account, and that last
// one again with a filter of the customer's.
test('asks for this year of its wallet or account, and for what the customer chose', async () => {
  const year = new Date().getFullYear();
  // The default filter in the backend's form. Its end is the first of January of the next year,
  // and empty lists stand for no restriction. The expected queries below spread it and override
  // only what differs.
  const everything = {
    transactionTypes: ['in', 'out', 'transfer'],
    timeframe: { from: `01/01/${year}`, to: `01/01/${year + 1}` },
    accountIDs: [],
    walletIDs: [],
    exchangerWalletIDs: [],
    statuses: [],
  };
  await new TransactionsStore().fetchInitial();
  // The constructor pushes the id into walletIDs here and into accountIDs for the account below.
  await new TransactionsStore({ ...usdWallet, type: 'wallet' }).fetchInitial();
  const store = new TransactionsStore({ ...usdWallet, type: 'account' });
  await store.fetchInitial();
  // The new filter replaces the old one whole, so the account's id is gone from the fourth query.
  // isChanged keeps the store from resetting the dates to this year. OS_ANY has no backend code
  // and drops out, which leaves 'failed' alone. Months count from 0, so (2026, 1, 3) is
  // 03/02/2026, and 23:59 must not push it to the next day.
  store.setFilter({
    ...getDefaultTransactionsFilter(),
    isChanged: true,
    includeDeposits: false,
    includeInternalTransfers: false,
    statuses: ['OS_REJECTED', 'OS_ANY'],
    timeframe: { from: new Date(2026, 1, 3, 23, 59), to: new Date(2026, 10, 4) },
  });
  // setFilter returns nothing to await, so the fourth request has to be polled for before the
  // whole list is compared.
  await expect.poll(queries).toHaveLength(4);
  expect(await queries()).toEqual([
    { page: 1, perPage: 100, filter: everything },
    { page: 1, perPage: 100, filter: { ...everything, walletIDs: ['7001201'] } },
    { page: 1, perPage: 100, filter: { ...everything, accountIDs: ['7001201'] } },
    {
      page: 1,
      perPage: 100,
      filter: {
        ...everything,
        transactionTypes: ['out'],
        timeframe: { from: '03/02/2026', to: '04/11/2026' },
        statuses: ['failed'],
      },
    },
  ]);
});

test('a list that lives on into the next year asks for that one', async () => {
  // Fakes the date alone. With the timers faked too, the polling and the requests would stand
  // still.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31) });
  // Registered at once, so the real clock comes back even when an expectation below fails.
  onTestFinished(() => void vi.useRealTimers());
  const store = new TransactionsStore({ ...usdWallet, type: 'wallet' });
  // Moves the clock after the constructor has made its filter for 2026. The load of page 1 must
  // then renew the dates and still keep the wallet's id.
  vi.setSystemTime(new Date(2027, 0, 2));
  await store.fetchInitial();
  expect((await queries())[0]?.filter).toMatchObject({
    timeframe: { from: '01/01/2027', to: '01/01/2028' },
    walletIDs: ['7001201'],
  });
});

// A positive number of pages decides alone, also when it comes as text: page 1 of '1' is the end
// although the page is full, and page 1 of 2 is not although it holds one entry. With 0 or
// undefined the store's isLast gives no verdict, and the count decides against the 100 asked for:
// 100 entries may have more behind them, 99 are the end.
test.each([
  { totalPages: '1', count: 100, isEnd: true },
  { totalPages: 2, count: 1, isEnd: false },
  { totalPages: 0, count: 100, isEnd: false },
  { totalPages: undefined, count: 99, isEnd: true },
])('$totalPages pages in all, $count in the first: the end is $isEnd', async (answer) => {
  // An empty entry fills the page, too.
  const items = Array.from({ length: answer.count }, (_, id) => (id ? { id } : null));
  // Scripted before the store loads, since the answer has to be waiting when the request comes.
  await sandbox.script({ path, status: 200, body: { items, totalPages: answer.totalPages } });
  const store = new TransactionsStore();
  await store.fetchInitial();
  expect(store.isEndReached).toBe(answer.isEnd);
});

// The first call starts a load and the second finds it running. setFilter starts the second load
// and leaves a mark that the next focus uses up without loading, which makes two requests. The
// focus after that finds no mark and makes the third.
test('loads when it comes on screen, but not twice after the filters', async () => {
  const store = new TransactionsStore();
  store.fetchTransactionsOnFocus();
  store.fetchTransactionsOnFocus();
  await expect.poll(() => store.isFetching).toBe(false);
  store.setFilter(getDefaultTransactionsFilter());
  store.fetchTransactionsOnFocus();
  await expect.poll(() => store.isFetching).toBe(false);
  // Needs no polling: both loads have ended, so a request too many would already be in the list.
  expect(await queries()).toHaveLength(2);
  store.fetchTransactionsOnFocus();
  await expect.poll(queries).toHaveLength(3);
});

// Forces an old answer to arrive after a newer one and checks that the newer one stays.
test('a list that was on its way when a withdrawal was cancelled does not count', async () => {
  const store = new TransactionsStore();
  await store.fetchInitial();
  const pending = store.items.find(({ actions }) => actions.includes('ACTION_CANCEL'));
  if (!pending) throw new Error('There is nothing to cancel');
  // The next list request gets the entry as it was before the cancel, and its answer is held back
  // under the name 'old'. With times 1, the reload that follows the cancel is answered in the
  // usual way.
  await sandbox.script({ path, held: 'old', times: 1, status: 200, body: { items: [pending] } });
  store.refresh();
  // The held request must be on its way before the cancel. Otherwise the reload after the cancel
  // could use up the script.
  await expect.poll(queries).toHaveLength(2);
  // A confirmed cancel returns true without waiting for the reload it has started, hence the wait
  // for isRefreshing on the next line.
  expect(await store.cancelTransaction(pending.id)).toBe(true);
  await expect.poll(() => store.isRefreshing).toBe(false);
  // Let go only after the newer list is in, so that it comes last.
  await sandbox.release('old');
  // A request without a status has no answer yet. Waiting for all of them makes sure that the old
  // answer has come in before the entry is looked at, or the test would pass too early.
  await expect
    .poll(() => sandbox.requests(path))
    .toSatisfy((requests: { status?: number }[]) => requests.every(({ status }) => status));
  expect(store.find(pending.id)?.status.name).toBe('Cancelled');
});

// The refused cancel still reloads the history, and that is how this store learns of a change made
// through another one.
test('a withdrawal that was cancelled elsewhere shows so once a second cancel is refused', async () => {
  // Each store keeps its own items, so a cancel in one leaves the list of the other as it was.
  const [here, elsewhere] = [new TransactionsStore(), new TransactionsStore()];
  await here.fetchInitial();
  // The empty object lets the destructuring pass when nothing is found, and the next line then
  // fails with a clear message.
  const { id } = here.items.find(({ actions }) => actions.includes('ACTION_CANCEL')) ?? {};
  if (!id) throw new Error('There is nothing to cancel');
  expect(await elsewhere.cancelTransaction(id)).toBe(true);
  // Not awaited here, because the alert about the refusal has to be answered before the result is
  // read.
  const refused = here.cancelTransaction(id);
  await pressAlert('cancel');
  // False even though the withdrawal is cancelled: the backend did answer, so this does not count
  // as a cancel whose answer got lost.
  expect(await refused).toBe(false);
  // The store waits for the reload, up to its limit of patience, before it reports the error, so
  // the new status is there by now.
  expect(here.find(id)?.status.name).toBe('Cancelled');
});
