/*
 * Runs the payments screens in a browser against a scripted sandbox server and checks both what
 * the customer sees and which requests went out. Each test signs in through `openApp` or
 * `openPayments`, after `beforeEach` has ended the session of the test before. Server answers that
 * should fail, wait or get lost are scripted before the press that sends the request. The names,
 * ids and amounts expected here belong to the sandbox's demo customers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import type { TransactionsQuery } from '@/core/api/types';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { clipboard } from '@/platform/clipboard';
import { toastHost } from '@/platform/toast';
import { pressAlert } from '@/testing/alerts';
import { button, field, tab, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { delay } from '@/utils/delay';

const historyPath = '/money-history/v1/transactions';
const cancelPath = '/money-history/v1/cancel-transaction';

/**
 * Several transactions can match a pattern; the first row in the list is taken.
 */
const row = (name: RegExp) => page.getByRole('button', { name }).first();

// The session and the toast live outside the rendered app, so they would carry over into the next
// test. An old "Withdrawal cancelled" toast could pass for a new one.
beforeEach(() => {
  appState.logout();
  if (toastHost.shown) toastHost.hide(toastHost.shown.key);
});

async function openApp(email = 'demo@velmora.test') {
  await signIn(email);
  await currentUserStore.fetchUser();
  await renderApp('authorized');
  // Tests go on to use wallet names and balances, so the app counts as open only when the wallets
  // are no longer loading.
  await expect.poll(() => accountsWalletsStore.isLoadingWallets).toBe(false);
}

async function openPayments(email?: string) {
  await openApp(email);
  await tab('Payments').click();
  await expect
    .element(page.getByRole('heading', { name: 'Transactions', exact: true }))
    .toBeVisible();
}

/**
 * Gives the body of the newest history request. If none was sent the result is undefined in spite
 * of its type, and reading `.filter` from it fails the test.
 */
const lastQuery = async () => {
  const { body } = (await sandbox.requests(historyPath)).at(-1) ?? {};
  return body as TransactionsQuery;
};

/**
 * Returns right after the confirming press, without waiting for the answer, so that callers can
 * look at the state in between.
 */
async function confirmCancel() {
  await row(/^Withdrawal.*Pending/).click();
  await button('Cancel operation').click();
  await expect.element(text('Cancel withdrawal?')).toBeVisible();
  await button('Confirm').click();
}

test('a pending withdrawal is cancelled once, and its wallet has the money back', async () => {
  await openApp();
  await tab('Wallets').click();
  await button('More: USD').click();
  await expect.element(text('$2,150').last()).toBeVisible();
  // The answer is held back until `release`, which leaves time to see the button disabled while
  // the cancel is under way.
  await sandbox.script({ path: cancelPath, held: 'cancel', times: 1 });
  await confirmCancel();
  await expect.element(button('Cancel operation')).toBeDisabled();
  await sandbox.release('cancel');
  await expect.element(text('Withdrawal cancelled')).toBeVisible();
  await expect.element(row(/^Withdrawal.*Cancelled/)).toBeVisible();
  // The wallet goes from $2,150 to $2,400: the $250 of the withdrawal are back, without the test
  // refreshing anything itself.
  await expect.element(text('$2,400').last()).toBeVisible();
  // The sheet of the cancelled transaction has closed by itself.
  await expect.element(text('Transaction ID')).not.toBeInTheDocument();
  expect(await sandbox.requests(cancelPath)).toHaveLength(1);
});

test('with the answer lost a cancel is not sent again, and the history tells what became of it', async () => {
  await openPayments();
  // The request arrives but its answer is lost, so the app can't learn the result from the cancel
  // itself. The count of one below shows that it did not ask a second time.
  await sandbox.script({ path: cancelPath, drop: 'after' });
  await confirmCancel();
  await expect.element(text('Withdrawal cancelled')).toBeVisible();
  await expect.element(row(/^Withdrawal.*Cancelled/)).toBeInTheDocument();
  expect(await sandbox.requests(cancelPath)).toHaveLength(1);
});

test('a cancel goes on while the customer reads of another transaction', async () => {
  await openPayments();
  await sandbox.script({ path: cancelPath, held: 'cancel', times: 1 });
  await confirmCancel();
  await expect.element(button('Cancel operation')).toBeDisabled();
  await userEvent.keyboard('{Escape}');
  // The sheet was closed and is opened again for the same row. The button must still be disabled,
  // so the running cancel has to be remembered outside the sheet.
  await row(/^Withdrawal.*Pending/).click();
  await expect.element(button('Cancel operation')).toBeDisabled();
  await userEvent.keyboard('{Escape}');
  await row(/^Transfer.*Completed/).click();
  await expect.element(text('Transaction ID')).toBeVisible();
  await sandbox.release('cancel');
  await expect.element(text('Withdrawal cancelled')).toBeVisible();
  await expect.element(row(/^Withdrawal.*Cancelled/)).toBeInTheDocument();
  // The finished cancel closes only the sheet of its own transaction; the one open now belongs to
  // the transfer and stays.
  await expect.element(text('Transaction ID')).toBeVisible();
  expect(await sandbox.requests(cancelPath)).toHaveLength(1);
});

test('a refused cancel leaves the sheet open for another try', async () => {
  await openPayments();
  await sandbox.script({ path: cancelPath, status: 400, body: { code: 1, msg: 'Too late' } });
  await confirmCancel();
  await pressAlert('cancel');
  // An enabled button shows that the refusal has ended the running state; otherwise the customer
  // could not try again.
  await expect.element(button('Cancel operation')).toBeEnabled();
});

test('the details of a transaction can be read and copied', async () => {
  // Replaces the real clipboard, which a browser may refuse to a test, and records the text that
  // was to be copied.
  const copy = vi.spyOn(clipboard, 'set').mockResolvedValue();
  await openPayments();
  await row(/^Transfer.*Wallet USD.*Main/).click();
  await expect.element(text('-$500').last()).toBeVisible();
  await expect.element(button('Copy details')).toBeVisible();
  // Whoever reads the sheet leaves a moment after the tap that opened it.
  await delay(500);
  // Within the page: it says so for a second only.
  (button('Copy details').element() as HTMLElement).click();
  await expect.element(button('Data copied')).toBeVisible();
  // The sheet shows the amount as -$500, while the copied text spells it out with its currency
  // code.
  expect(copy.mock.lastCall?.[0]).toContain('500.00 USD');
  await expect.element(button('Copy details')).toBeVisible();
});

test('filters count from "Submit" on, and not when the customer goes back', async () => {
  await openPayments();
  await button('Filters').click();
  await button(/^Transaction type/).click();
  await page.getByRole('option', { name: 'Withdraw' }).click();
  await expect.element(button('Transaction type Withdraw')).toBeVisible();
  await button('Back').click();
  await expect.element(button('Filters')).toBeVisible();
  // Three types mean an unfiltered query. Had going back applied the edit, the newest query would
  // name withdrawals alone.
  expect((await lastQuery()).filter.transactionTypes).toHaveLength(3);

  await button('Filters').click();
  // The abandoned edit is gone as well: the screen starts again from the filter in force.
  await expect.element(button('Transaction type All types')).toBeVisible();
  await button(/^Status/).click();
  await page.getByRole('option', { name: 'Approved' }).click();
  await button('Account / Wallet').click();
  const box = (name: RegExp) => page.getByRole('checkbox', { name });
  // Ticking the wallets one by one must tick "All Wallets" too, as that box is worked out from the
  // selection. Unticking USD afterwards clears it and leaves EUR and IDR.
  for (const name of [/^Wallet USD/, /^Wallet EUR/, /^Wallet IDR/]) await box(name).click();
  await expect.element(box(/^All Wallets/)).toBeChecked();
  await box(/^Wallet USD/).click();
  await expect.element(box(/^All Wallets/)).not.toBeChecked();
  await box(/^Main/).click();
  await button('Set').click();
  await expect.element(button('Account / Wallet Wallet EUR, Wallet IDR, Main')).toBeVisible();
  await button('Submit').click();
  await expect.element(row(/Pending/)).not.toBeInTheDocument();
  await expect.element(row(/^Transfer/)).toBeVisible();
  // The two ids are the wallets left ticked, in the order they were pressed, and the "Approved"
  // choice reaches the server as `success`.
  expect((await lastQuery()).filter).toMatchObject({
    walletIDs: ['7001202', '7001203'],
    accountIDs: ['580214467'],
    statuses: ['success'],
  });
});

test('rows of the last filter never pass for those of one that failed', async () => {
  await openPayments();
  await expect.element(row(/^Deposit/)).toBeVisible();
  await button('Filters').click();
  await button(/^Transaction type/).click();
  await page.getByRole('option', { name: 'Withdraw' }).click();
  // Only one request fails, so "Try again" further down gets a real answer. It is scripted after
  // the first list has loaded, or that load would use it up.
  await sandbox.script({ path: historyPath, status: 500, times: 1 });
  await button('Submit').click();
  await pressAlert('cancel');
  await expect.element(text('Something went wrong')).toBeVisible();
  // `query()` looks once and does not wait, which is sound here because the error text has already
  // appeared.
  expect(row(/^Deposit.*Completed/).query()).toBeNull();
  await button('Try again').click();
  await expect.element(row(/^Withdrawal/)).toBeVisible();
});

// The filter for withdrawals first hides the transfers, as the missing row proves. After a new
// transfer of 13 is confirmed, its row must show all the same; the unusual amount tells it from
// the older ones.
test('no filter hides a payment that its customer goes on to check', async () => {
  await openPayments();
  await button('Filters').click();
  await button(/^Transaction type/).click();
  await page.getByRole('option', { name: 'Withdraw' }).click();
  await button('Submit').click();
  await expect.element(row(/^Withdrawal/)).toBeVisible();
  await expect.element(row(/^Transfer.*Wallet USD/)).not.toBeInTheDocument();
  await button('Transfer').click();
  await field('Amount').fill('13');
  await button('Continue').click();
  await button('Submit').click();
  await button('Okay').click();
  await expect.element(row(/^Transfer.*-\$13/)).toBeVisible();
});

test('a search without results offers to drop the filters', async () => {
  await openApp();
  // Opened directly with an account, which the filters screen must then show as already chosen.
  rootNavigation.navigate('TransactionsScreen', {
    account: { id: '7001202', type: 'wallet', currency: 'EUR', hasDepositBonus: false },
  });
  await button('Filters').click();
  await expect.element(button('Account / Wallet Wallet EUR')).toBeVisible();
  await button(/^Status/).click();
  await page.getByRole('option', { name: 'Rejected' }).click();
  await button('Submit').click();
  await expect.element(text('No results found')).toBeVisible();
  await button('Reset filters').click();
  await expect.element(row(/^Withdrawal/)).toBeVisible();
  // Resetting also drops the wallet that the screen was opened with, so the history now covers all
  // wallets.
  expect((await lastQuery()).filter.walletIDs).toEqual([]);
});

test('money moves from the first wallet; who has none begins without', async () => {
  await openPayments();
  const openWithdraw = async () => {
    await button('Withdraw').click();
    await expect.poll(routeName).toBe('WithdrawScreen');
    // The params are read before going back, since afterwards the current route is another one.
    // Going back also leaves the tab ready for the second call.
    const { params } = navigationRef.getCurrentRoute() ?? {};
    rootNavigation.goBack();
    return params;
  };
  expect(await openWithdraw()).toMatchObject({ account: { id: '7001201', type: 'wallet' } });
  // An empty answer leaves the customer without wallets, but only once the store has fetched
  // again; until then it keeps the earlier ones.
  await sandbox.script({ path: '/wallet/v1/wallets', status: 200, body: {} });
  await accountsWalletsStore.fetchWallets();
  expect(await openWithdraw()).toEqual({ account: undefined });
});

// Uses a second customer, whose AED wallet has no transactions. `last()` picks the offer in the
// empty list, since the action buttons above it have a "Deposit" too. The id in the params shows
// that the deposit goes into this wallet.
test('an empty wallet offers a deposit into it', async () => {
  await openApp('amira@velmora.test');
  await tab('Wallets').click();
  await button('More: AED').click();
  await expect.element(text('No transactions this year')).toBeVisible();
  await button('Deposit').last().click();
  await expect.poll(routeName).toBe('DepositScreen');
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ account: { id: '7002101' } });
});
