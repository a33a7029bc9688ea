/*
 * Drives the internal transfer form in a real browser against a sandbox backend, from typing an
 * amount to the status screen, the account history and the notices shown after leaving. `open`
 * signs in the demo customer, mounts the app and goes to the form; "Continue" then brings up the
 * confirmation sheet, and `submit` sends the order from there. Sandbox scripts hold, drop or
 * replace single answers, so a script meant for a request must be set before the step that
 * triggers it. Balances are traced from the demo customer's $2,150.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import type { TransferModel } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
// Fetched before the clock of a test runs.
import './InternalTransferScreen';
import './InternalTransferTransactionStatusScreen';

/**
 * Also the stem of `/sources`, `/destinations` and `/calculate`. Requests are counted by the exact
 * path, so those calls do not show up in `transfers`.
 */
const path = '/internal-transfers/v1/internal-transfer';
const history = '/money-history/v1/transactions';
const amount = page.getByRole('textbox', { name: 'Amount' });
const sheet = page.getByRole('dialog');
/**
 * Bodies of the orders posted so far, oldest first. The cast checks nothing; the tests compare the
 * fields themselves.
 */
const transfers = async () =>
  (await sandbox.requests(path)).map(({ body }) => body as { amount: string });

/**
 * The flag says there is no bonus, yet the first test expects the bonus notice with this very
 * object, so the notice cannot depend on what the caller passes in.
 */
const main: TransferModel = {
  id: '580214467',
  type: 'account',
  currency: 'USD',
  hasDepositBonus: false,
};

beforeEach(() => appState.logout());

/**
 * Navigation comes last because the container must be mounted first. Whatever the form loads on
 * opening is requested from here on, so scripts for those loads go before this call.
 */
async function open(params?: object) {
  await signInDemo();
  await renderApp('authorized');
  rootNavigation.navigate('InternalTransferScreen', params);
}

/**
 * Looked up inside the dialog, so nothing on the form beneath can match. No order is posted before
 * this click.
 */
async function submit() {
  await sheet.getByRole('button', { name: 'Submit' }).click();
}

test('a transfer is made as it was confirmed, and repeated as often as wanted', async () => {
  const onSuccess = vi.fn();
  await open({ account: main, onSuccess });
  await expect.element(text(/^The bonus on this account/)).toBeVisible();
  await button(/^To /).click();
  await sheet.getByText('EUR').first().click();
  // Letters and the space are ignored and the comma counts as the decimal sign: "USD 100,509"
  // becomes 100.509, as the sheet and the posted body confirm below.
  await userEvent.type(amount, 'USD 100,509');
  await expect.element(text('€92.61')).toBeVisible();
  // Round 1 starts from the form, rounds 2 and 3 from the status screen, and each passes through
  // the sheet again.
  for (const round of [1, 2, 3]) {
    if (round === 1) await button('Continue').click();
    else await button('Repeat').click();
    await expect.element(sheet).toHaveTextContent(/FromMain.*Wallet EUR.*\$100\.509/);
    await submit();
    await expect.element(text('Success')).toBeVisible();
    // The form stays mounted under the status screen, so the amount can be found more than once;
    // the last match is the one on top.
    await expect.element(text('€92.61').last()).toBeVisible();
    // The total must equal the round, so a click that posted twice would fail here.
    await expect.poll(transfers).toHaveLength(round);
  }
  // The third order, at index 2, still carries what was confirmed in the first round, with a
  // decimal point and the kind of each side spelled out.
  expect((await transfers())[2]).toEqual({
    amount: '100.509',
    srcID: '580214467',
    srcIDType: 'PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_ACCOUNT',
    dstID: '7001202',
    dstIDType: 'PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_WALLET',
  });
  // Repeating leaves a single status screen on the stack, not one for each round.
  const names = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(names).toEqual([
    'AppTabs',
    'InternalTransferScreen',
    'InternalTransferTransactionStatusScreen',
  ]);
  await button('Okay').click();
  // Three transfers succeeded, but the caller is told once.
  expect(onSuccess).toHaveBeenCalledOnce();
});

test('an amount is read for the currency of its source', async () => {
  await open();
  // Typed while the source is still in a currency with cents; the switch to IDR then cuts "10.50"
  // down to "10".
  await userEvent.type(amount, '10.50');
  await button(/^From /).click();
  await sheet.getByText('IDR').first().click();
  await expect.element(amount).toHaveValue('10');
  await userEvent.fill(amount, '');
  // Without decimals in IDR the dot can only group thousands, so "150.000" is read as 150000 and
  // shown as 150,000.
  await userEvent.type(amount, '150.000');
  await button('Continue').click();
  await expect.element(sheet).toHaveTextContent(/Wallet IDR.*150,000/);
});

test.each([
  { silence: 'no answer', answer: {} },
  {
    silence: 'the answer of a gateway',
    answer: { status: 504, body: { message: 'Endpoint request timed out' } },
  },
])('a transfer that was made in spite of $silence is found', async ({ answer }) => {
  await open();
  await amount.fill('2000');
  // `drop: 'after'` lets the backend book the transfer and loses only the answer. The spread adds
  // the gateway's 504 in the second case and nothing in the first.
  await sandbox.script({ method: 'POST', path, times: 1, drop: 'after', ...answer });
  await button('Continue').click();
  await submit();
  await expect.element(text('Success')).toBeVisible();
  await button('Back').click();
  // 2,150 - 2,000 = 150, so the money did move. The form still holds 2000, which is now more than
  // the balance and brings up the error below.
  await expect.element(text('$150').last()).toBeVisible();
  await expect.element(text('Insufficient funds in the account')).toBeVisible();
  // Success was learned by looking the transfer up, not by posting it again.
  expect(await transfers()).toHaveLength(1);
});

test('a transfer of which nothing is known is not made again, wherever it is ordered', async () => {
  await open();
  // Without `times` the history keeps failing, so a lost answer cannot be cleared up by looking
  // there.
  await sandbox.script({ path: history, status: 500 });
  await sandbox.script({ method: 'POST', path, times: 1, drop: 'after' });
  await amount.fill('100');
  await button('Continue').click();
  await submit();
  await expect.element(text("We don't know yet whether this went through")).toBeVisible();
  await pressAlert('cancel');
  await button('Back').click();

  // A fresh form with the same order; the doubt about the first one has to outlive the screen that
  // sent it.
  rootNavigation.navigate('InternalTransferScreen');
  await amount.fill('100');
  await button('Continue').click();
  await submit();
  await pressAlert('leave');
  await expect.element(text('Success')).toBeVisible();
  await button('Back').click();
  // 2,150 - 100 = 2,050: the money left once. A second posting would have gone through, since the
  // script covered one, and left 1,950.
  await expect.element(text('$2,050').last()).toBeVisible();
});

test('a transfer that was refused for want of a session was not made', async () => {
  await open();
  await amount.fill('100');
  await button('Continue').click();
  // Expired only after the form has loaded, so the order itself is the request that meets the dead
  // session.
  await sandbox.expireTokens();
  // `drop: 'before'` loses the refresh before the backend handles it, so no new session is had and
  // the refusal of the order stands.
  await sandbox.script({ path: '/auth/v1/login/refresh', drop: 'before' });
  await submit();
  await expect.element(text('Something went wrong').first()).toBeVisible();
  // `query` looks once without waiting, so it has to follow the wait for the error above.
  expect(text("We don't know yet whether this went through").query()).toBeNull();
});

test('money goes nowhere until its destination is known', async () => {
  await open();
  await amount.fill('50');
  // Waits until the first destinations have arrived; otherwise the script below would hold that
  // load instead of the one caused by the new source.
  await expect.element(button('Continue')).toBeEnabled();
  await sandbox.script({ path: `${path}/destinations`, times: 1, held: 'destinations' });
  await button(/^From /).click();
  await sheet.getByText('Main', { exact: true }).click();
  // The amount of 50 is still fine; the button is off solely because the destinations for the new
  // source are pending.
  await expect.element(button('Continue')).toBeDisabled();
  await sandbox.release('destinations');
  await expect.element(button('Continue')).toBeEnabled();
});

test('who has nowhere to send money is offered an account', async () => {
  await sandbox.script({ path: `${path}/destinations`, times: 1, status: 200, body: {} });
  await open();
  await button('To').click();
  await button('Open account').click();
  await expect.poll(routeName).toBe('CreateAccountScreen');
  await expect.element(sheet).not.toBeInTheDocument();
});

test('only the newest amount is converted', async () => {
  await open();
  await button(/^To /).click();
  await sheet.getByText('EUR').first().click();
  // The choice counts from then on.
  await expect.element(sheet).not.toBeInTheDocument();
  await sandbox.script({ path: `${path}/calculate`, times: 1, held: 'first' });
  await amount.fill('10');
  // The request for 10 must be on its way before 20 is typed, or the single hold could catch the
  // request for 20.
  await expect.poll(() => sandbox.requests(`${path}/calculate`)).toHaveLength(1);
  await amount.fill('20');
  // The answer for 20 arrives while the one for 10 is still held, so requests do not queue behind
  // each other.
  await expect.element(text('€18.43')).toBeVisible();
  await sandbox.release('first');
  await amount.fill('2000000');
  await expect.element(text('Insufficient funds in the account')).toBeVisible();
  await expect.element(button('Continue')).toBeDisabled();
});

// No destination is picked here: the euros show that the form chose one itself once the list came,
// and then converted the 100 already typed.
test('an amount that was typed before the destinations were there is converted', async () => {
  await sandbox.script({ path: `${path}/destinations`, times: 1, held: 'destinations' });
  await open();
  await amount.fill('100');
  await sandbox.release('destinations');
  await expect.element(text('€92.15')).toBeVisible();
});

test('who comes back to the form sees what the money makes by then', async () => {
  await open();
  await button(/^To /).click();
  await sheet.getByText('EUR').first().click();
  await expect.element(sheet).not.toBeInTheDocument();
  // Good for one answer: 100 first makes 99.99, and the next calculation gets the sandbox's own
  // 92.15.
  const body = { calculatedAmount: '99.99' };
  await sandbox.script({ path: `${path}/calculate`, times: 1, status: 200, body });
  await amount.fill('100');
  await expect.element(text('€99.99')).toBeVisible();
  // Stands in for returning to the app, which must make the form calculate again without any
  // typing.
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(text('€92.15')).toBeVisible();
});

test('what the backend refuses stands at the amount', async () => {
  await open();
  // The form lets a zero through, so the message below comes from the backend's refusal and goes
  // away with the next edit.
  await amount.fill('0');
  await button('Continue').click();
  await submit();
  await expect.element(text('Please enter an amount')).toBeVisible();
  await amount.fill('1');
  await expect.element(text('Please enter an amount')).not.toBeInTheDocument();
});

test('a refusal for money that went elsewhere comes with the balance that is left', async () => {
  await open();
  await amount.fill('2000');
  // The balance must be on screen before money is moved behind the form's back, or the form would
  // load the lower one at once.
  await expect.element(text('$2,150')).toBeVisible();
  const wallet = 'PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_WALLET';
  const parties = { srcID: '7001201', srcIDType: wallet, dstID: '7001202', dstIDType: wallet };
  // Bypasses the form, which goes on believing in 2,150 and lets 2000 pass. After the refusal it
  // shows 2,150 - 1,000 = 1,150.
  await api.makeInternalTransfer({ amount: '1000', ...parties });
  await button('Continue').click();
  await submit();
  await expect.element(text('$1,150')).toBeVisible();
  await expect.element(text('Insufficient funds in the account')).toBeVisible();
});

test('a transfer may wait for an approval', async () => {
  await sandbox.set({ transferApproval: true });
  await open();
  await amount.fill('5');
  await button('Continue').click();
  await submit();
  await expect.element(text(/^Your transaction is in process. For more details/)).toBeVisible();
  await button('Okay').click();
  await expect.poll(routeName).toBe('PaymentsTab');
});

test('an account that is gone closes the screen', async () => {
  await open({ account: { ...main, id: '1' } });
  // Proves that the form opened and asked for its sources, so that finding the home tab afterwards
  // means it was closed.
  await expect.poll(() => sandbox.requests(`${path}/sources`)).toHaveLength(1);
  await expect.poll(routeName).toBe('HomeTab');
});

test('who leaves while a transfer is made is told that it was, and finds it in the history', async () => {
  await open();
  await amount.fill('50');
  await sandbox.script({ method: 'POST', path, times: 1, held: 'transfer' });
  await button('Continue').click();
  await submit();
  // The order has reached the backend although its answer is held, so leaving now cannot stop it.
  await expect.poll(transfers).toHaveLength(1);
  await button('Back').click();
  await page.getByRole('tab', { name: 'Payments' }).click();
  const row = (name: RegExp) => page.getByRole('button', { name });
  // An older row shows that the history has loaded; only then does the missing row below mean
  // anything. `\D` keeps "-$50" from matching "-$500".
  await expect.element(row(/^Transfer.*-\$500/)).toBeVisible();
  expect(row(/^Transfer.*-\$50\D/).query()).toBeNull();
  await sandbox.release('transfer');
  await expect.element(text('Internal transfer: Success')).toBeVisible();
  await expect.element(row(/^Transfer.*-\$50\D/)).toBeVisible();
  // The news comes as a notice; the customer is not pulled back to the status screen.
  expect(routeName()).not.toBe('InternalTransferTransactionStatusScreen');
});

test('who has left a transfer whose answer got lost is told that it was rejected', async () => {
  await open();
  await amount.fill('50');
  // Held first and lost on release, so the app has to ask the history after the form is gone.
  await sandbox.script({ method: 'POST', path, times: 1, held: 'transfer', drop: 'after' });
  await button('Continue').click();
  await submit();
  await expect.poll(transfers).toHaveLength(1);
  // Matches the order by amount, currency and direction, so the lookup takes it for the lost
  // transfer.
  const rejected = {
    id: '1',
    transactionID: '1',
    status: { name: 'Rejected', level: 'LEVEL_ERROR' },
    srcAmount: { value: '50', currency: 'USD', isNegative: true },
  };
  await sandbox.script({ path: history, status: 200, body: { items: [rejected] } });
  await button('Back').click();
  await sandbox.release('transfer');
  await expect.element(text('Internal transfer: Payment failed')).toBeVisible();
});

test('who leaves before a transfer is refused is told why', async () => {
  await open();
  await amount.fill('0');
  await sandbox.script({ method: 'POST', path, times: 1, held: 'transfer' });
  await button('Continue').click();
  await submit();
  await expect.poll(transfers).toHaveLength(1);
  await button('Back').click();
  // The form has to be gone before the refusal arrives, or the message could simply stand at its
  // amount.
  await expect.poll(routeName).toBe('HomeTab');
  await sandbox.release('transfer');
  await expect.element(text('Please enter an amount')).toBeVisible();
});
