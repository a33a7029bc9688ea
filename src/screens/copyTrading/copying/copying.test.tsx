/*
 * Walks through the steps of starting a copy in the rendered app, with a scripted sandbox as the
 * backend. A table first checks termsOf and commissionDescription as plain functions. Each later
 * test starts signed in on the first step, scripts lost, held or changed answers, and then looks
 * at both the screen and the requests that were sent. The order of calls matters: a script has to
 * be in place before the press or navigation that sends its request.
 */
import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { setDefaultLanguage } from '@/localization/i18n';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { button, field } from '@/testing/finders';
import { testCalls } from '@/testing/functions';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import type { SubscriptionDraft } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';
import { termsOf } from './copyingTypes';
import { commissionDescription } from './ReplenishmentCommission';
// Fetched before the clock of a test runs.
import './StartCopyingChosenAccountReplenishmentScreen';
import './StartCopyingChosenAccountScreen';
import './StartCopyingStepOneScreen';

/**
 * The exact match keeps a short name from matching a longer one that contains it.
 */
const radio = (name: string) => page.getByRole('radio', { name, exact: true });
const agree = page.getByRole('checkbox', { name: 'I agree to the terms and conditions.' });

/**
 * Drafts go to a path beneath this one, yet requests for this path count the orders alone.
 */
const copyPath = '/vuzeduvoz/v1/strategy/subscription';
const paymentPath = '/vuzeduvoz/v2/strategy/check-availability-subscription-payment';
const accountPath = '/account/v1/account';
const strategyID = '3121';

/**
 * The cast lets a test give only the fields that it is about.
 */
const draft = (terms: object) => ({ draftID: '1', ...terms }) as SubscriptionDraft;
/**
 * What termsOf gives when a draft holds no usable term; the cases below override single fields.
 */
const nothing = { proportion: undefined, isCopyOpenedPos: undefined, commissionType: undefined };
/**
 * The destination currency is the dollar, so the first description shows $12.5 alone. The amount
 * of 15 appears in brackets only once dstIsFixRate is set or the currency differs.
 */
const fixed = {
  isAvailable: true,
  commission: '30',
  srcAmount: '12.5',
  dstAmount: '15',
  dstCurrency: 'USD',
};
/**
 * Ends before the comma because the text goes on with "it," or just "," depending on the second
 * argument of commissionDescription.
 */
const perMonth = 'The strategy has a monthly commission of $30. To start copying';

beforeAll(setDefaultLanguage);

// The proportions mark the accepted range: 0.1 and 1000 pass, 0.05 and 1000.1 don't, a decimal
// comma is allowed and a second decimal is not. An empty string is dropped before validation,
// while '0' is a non-empty string and is refused by it. 'percent' is translated to the draft's own
// constant, but 'PACT_FIX', a name used in orders, is not a key of that table and becomes
// undefined.
testCalls([
  [termsOf, [draft({})], nothing],
  ...['1,5', '0.1', '1000'].map((proportion): [typeof termsOf, [SubscriptionDraft], object] => [
    termsOf,
    [draft({ proportion })],
    { ...nothing, proportion },
  ]),
  ...['', '0', '0.05', '1.25', '1000.1'].map(
    (proportion): [typeof termsOf, [SubscriptionDraft], object] => [
      termsOf,
      [draft({ proportion })],
      nothing,
    ],
  ),
  [
    termsOf,
    [draft({ commissionType: 'percent', isCopyOpenedPos: true })],
    { ...nothing, commissionType: 'COMMISSION_TYPE_PERCENT', isCopyOpenedPos: true },
  ],
  [termsOf, [draft({ commissionType: 'PACT_FIX' })], nothing],

  [commissionDescription, [{}, false], ''],
  [
    commissionDescription,
    [{ fixedCommission: fixed }, true],
    `${perMonth} it, you need to pay $12.5 for the remaining days of this month.`,
  ],
  [
    commissionDescription,
    [{ fixedCommission: { ...fixed, dstIsFixRate: true } }, false],
    `${perMonth}, you need to pay $12.5 ($15 USD Fix Rate) for the remaining days of this month.`,
  ],
  [
    commissionDescription,
    [{ fixedCommission: { ...fixed, dstCurrency: 'EUR' } }, false],
    `${perMonth}, you need to pay $12.5 (€15) for the remaining days of this month.`,
  ],
]);

/**
 * One path can serve several methods, so the count is narrowed to one of them. The order of the
 * requests is kept, which lets tests speak of the first or the last.
 */
const sent = async (path: string, method: string) =>
  (await sandbox.requests(path)).filter((request) => request.method === method);

/**
 * Expects the first step on screen. The pattern is tied only to the start of the button's name, so
 * whatever follows "Main" there doesn't matter. It returns right after the press, without waiting
 * for the next step.
 */
async function chooseMain() {
  await button('Select an account').click();
  await page.getByRole('dialog').getByRole('button', { name: /^Main/ }).click();
  await button('Set details').click();
}

/**
 * Waits until the last step is visible, not until its button is enabled, so it also serves tests
 * in which the copy can't be paid for yet.
 */
async function passDetails() {
  await agree.click();
  await button('Deposit').click();
  await expect.element(button('Start copying')).toBeVisible();
}

describe('copying a strategy', () => {
  // Logging out first drops the session of the test before. The user is fetched before the app is
  // rendered as authorized, and only then is there a navigator to open the first step.
  beforeEach(async () => {
    appState.logout();
    await signInDemo();
    await currentUserStore.fetchUser();
    await renderApp('authorized');
    rootNavigation.navigate('StartCopyingStepOneScreen', { item: { strategyID } });
  });

  // The account is made but the answer is lost, and the button is pressed twice at once and again
  // after coming back. All this has to end in a single account.
  test('opens one account like the strategy’s, however often it is pressed for', async () => {
    await sandbox.script({ path: accountPath, method: 'POST', times: 1, drop: 'after' });
    await radio('Duplicate strategy account').click();
    await button('Set details').dblClick();
    await expect.element(page.getByText('Your duplicated account')).toBeVisible();
    await button('Change account').click();
    await button('Set details').click();
    await expect.element(page.getByText('Your duplicated account')).toBeVisible();
    expect(await sent(accountPath, 'POST')).toHaveLength(1);
    // Each pass through the first step saves a draft, so there are two. No terms were chosen yet,
    // so the body has only the two IDs, and equal bodies show that the second pass used the same
    // account.
    const drafts = (await sent(`${copyPath}/draft`, 'POST')).map(({ body }) => body);
    const [first] = drafts;
    expect(Object.keys(first ?? {})).toEqual(['strategyID', 'investorAccountID']);
    expect(drafts).toEqual([first, first]);
  });

  test('asks for the terms, and starts once although the answer is lost', async () => {
    await chooseMain();
    await expect.element(button('Deposit')).toBeDisabled();
    // Presses the words instead of the box, near their left edge: they have to tick it too.
    await page.getByText('I agree to the').click({ position: { x: 5, y: 5 } });
    await expect.element(agree).toBeChecked();
    await radio('Copy all orders including open positions').click();
    await radio('0.5').click();
    // Holding the draft's answer keeps the screen busy while other options are pressed. Those
    // clicks are forced because a normal click would wait for the controls to be enabled. The
    // order below still has 0.5 and open positions, so the late presses changed nothing.
    await sandbox.script({ path: `${copyPath}/draft`, times: 1, held: 'draft' });
    await button('Deposit').dblClick();
    await radio('2.0').click({ force: true });
    await radio('Copy new orders only').click({ force: true });
    await sandbox.release('draft');
    await radio('% of profit').click();
    // The order arrives but its answer doesn't. The app must still find out that the copy began
    // and must not order it again.
    await sandbox.script({ path: copyPath, method: 'POST', times: 1, drop: 'after' });
    await button('Start copying').dblClick();
    await expect.poll(routeName).not.toMatch(/^StartCopying/);
    // A single route is left, so the way back can't lead into the finished steps.
    expect(navigationRef.getState()?.routes).toHaveLength(1);
    await expect.element(page.getByText('Copying started successfully!')).toBeVisible();
    // The proportion chosen as text is ordered as the number 0.5, and the commission has the
    // order's name for it, PACT_PERCENT, not the draft's.
    const orders = await sent(copyPath, 'POST');
    expect(orders.map(({ body }) => body)).toEqual([
      {
        investorAccountID: '580214467',
        strategyID,
        proportion: 0.5,
        isCopyOpenedPos: true,
        commissionType: 'PACT_PERCENT',
      },
    ]);
  });

  test('says when a copy did not begin, and begins it at the next press', async () => {
    // What the form orders when nothing but the agreement is touched: proportion 1, new orders
    // only and the fixed commission.
    const order = {
      investorAccountID: '580214467',
      strategyID,
      proportion: 1,
      isCopyOpenedPos: false,
      commissionType: 'PACT_FIX',
    } as const;
    await chooseMain();
    await passDetails();
    await expect.element(radio('Fixed commission')).toBeChecked();
    // This order is lost before it arrives. That raises an alert to cancel, and the text about a
    // failed copy must not appear, for no answer was heard.
    await sandbox.script({ path: copyPath, method: 'POST', times: 1, drop: 'before' });
    await button('Start copying').click();
    await pressAlert('cancel');
    await expect.element(button('Start copying')).toBeEnabled();
    expect(page.getByText(/^Failed to copy/).query()).toBeNull();
    // An answer of 200 without a subscriptionID counts as a copy that did not begin.
    await sandbox.script({ path: copyPath, method: 'POST', times: 1, status: 200, body: {} });
    await button('Start copying').click();
    await expect.element(page.getByText(/^Failed to copy/)).toBeVisible();
    await sandbox.script({ path: copyPath, method: 'POST', times: 1, drop: 'before' });
    await button('Start copying').click();
    await pressAlert('cancel');
    // Meanwhile another account of the customer begins to copy the strategy.
    const elsewhere = { ...order, investorAccountID: '520457718' };
    // The order of the other account has its own idempotency key and succeeds. A copy of the same
    // strategy by another account must not pass for this one.
    const answer = await vuzeduvozApi.strategySubscription(elsewhere, { 'Idempotency-Key': '1' });
    expect(answer).toMatchObject({ data: { subscriptionID: expect.any(String) } });
    await button('Start copying').click();
    await expect.poll(routeName).not.toMatch(/^StartCopying/);
    // The last request is the customer's own order, so the final press really sent it and didn't
    // take the other copy for its success.
    expect((await sent(copyPath, 'POST')).at(-1)).toMatchObject({ status: 200, body: order });
  });

  // The copy begins with a proportion of 2, but the app hears neither the answer nor the state of
  // the strategy. Ordering again with 0.5 must show the terms that went through, not start a
  // second copy.
  test('a copy that began unheard tells its terms when it is ordered with others', async () => {
    await chooseMain();
    await radio('2.0').click();
    await passDetails();
    // The answer is held so that the strategy's path can be made to fail before the app looks
    // there for the copy.
    await sandbox.script({ path: copyPath, method: 'POST', times: 1, drop: 'after', held: 'copy' });
    await button('Start copying').click();
    await expect.poll(() => sent(copyPath, 'POST')).toHaveLength(1);
    await sandbox.script({ path: '/vuzeduvoz/v1/strategy', method: 'GET', drop: 'before' });
    await sandbox.release('copy');
    await pressAlert('cancel');
    await sandbox.clearScripts();
    await button('Change details').click();
    await radio('0.5').click();
    await button('Deposit').click();
    await button('Start copying').click();
    // The pattern allows one character between the space and the 2.
    expect(await shownAlert()).toMatchObject({
      title: 'This has gone through once',
      message: expect.stringMatching(/Proportion: .?2/),
    });
    expect(await sent(copyPath, 'POST')).toHaveLength(1);
  });

  // When the commission can't be paid, the last step explains why, keeps its button disabled and
  // offers no other commission.
  test('a commission that can’t be paid keeps the copy from starting', async () => {
    await sandbox.script({
      path: paymentPath,
      status: 200,
      body: { fixedCommission: { ...fixed, isAvailable: false } },
    });
    await chooseMain();
    await passDetails();
    await expect.element(page.getByText(/^Insufficient funds/)).toBeVisible();
    await expect.element(button('Start copying')).toBeDisabled();
    await expect.element(radio('% of profit')).not.toBeInTheDocument();
    // A bare dollar sign would mean the end of the text in a pattern, so it is escaped first.
    await expect
      .element(page.getByText(new RegExp(`^${perMonth.replace('$', '\\$')}`)))
      .toBeVisible();
  });

  // The new account can't start the copy until 50 has been moved to it. Both ways of returning
  // must show the money and enable the button.
  test.each(['the button', 'the way back'])(
    'money that is moved to the account on the way is there on return by %s',
    async (way) => {
      await radio('Duplicate strategy account').click();
      await button('Set details').click();
      await passDetails();
      await expect.element(button('Start copying')).toBeDisabled();
      await expect.element(radio('% of profit')).toBeChecked();
      await button('Internal transfer').click();
      await field('Amount').fill('50');
      await button('Continue').click();
      await button('Submit').click();
      await expect.element(button('Okay')).toBeVisible();
      if (way === 'the button') {
        await button('Okay').click();
      } else {
        // Going back passes the transfer form first. The wait between the two calls makes sure
        // that the first has finished before the second.
        rootNavigation.goBack();
        await expect.poll(routeName).toBe('InternalTransferScreen');
        rootNavigation.goBack();
      }
      await expect.element(page.getByText(/\$50/)).toBeVisible();
      await expect.element(button('Start copying')).toBeEnabled();
      await expect.element(radio('% of profit')).toBeChecked();
      expect(routeName()).toBe('StartCopyingChosenAccountReplenishmentScreen');
      // One check on arrival and one on return: the second is what lets the button become enabled.
      expect(await sent(paymentPath, 'GET')).toHaveLength(2);
    },
  );

  // Goes back to the first step and forward again, so the choices must outlive the screens they
  // were made on. The agreement is not among them, as passDetails has to tick it again.
  test('what was chosen stays chosen, however far back the customer goes', async () => {
    await chooseMain();
    await radio('2.0').click();
    await radio('Copy all orders including open positions').click();
    await passDetails();
    await radio('% of profit').click();
    await button('Change details').click();
    await button('Change account').click();
    await button('Set details').click();
    await expect.element(radio('2.0')).toBeChecked();
    await expect.element(radio('Copy all orders including open positions')).toBeChecked();
    await passDetails();
    await expect.element(radio('% of profit')).toBeChecked();
  });

  // No account is chosen here: the draft names it, so the first step can be passed at once. Its
  // 'percent' has to arrive as the chosen commission.
  test('a draft goes on with the commission that it tells', async () => {
    // The first step is already open without a draft and makes its store only once, so it is left
    // and opened anew.
    rootNavigation.goBack();
    const copyingAccount = { accountID: '580214467' };
    rootNavigation.navigate('StartCopyingStepOneScreen', {
      item: { strategyID },
      draft: draft({ copyingAccount, commissionType: 'percent' }),
    });
    await button('Set details').click();
    await passDetails();
    await expect.element(radio('% of profit')).toBeChecked();
  });

  test('the accounts show what they hold by the time the customer comes back to them', async () => {
    await chooseMain();
    await expect.element(agree).toBeVisible();
    const account = { name: 'Main', platform: 'PAAP_MT5', tariffName: 'pro', currency: 'USD' };
    // Scripted after the first step has been passed, so the new balance can only come from the
    // refresh on return.
    await sandbox.script({
      path: '/vuzeduvoz/v1/strategy/available-copying-accounts',
      status: 200,
      body: { items: [{ ...account, accountID: '580214467', balance: '77.7' }] },
    });
    await button('Change account').click();
    await expect.element(page.getByText(/\$77\.7/)).toBeVisible();
  });

  // The refreshed list is empty, so the earlier choice has to be dropped and the button disabled
  // until another is made.
  test('an account that began to copy elsewhere is no longer chosen', async () => {
    await chooseMain();
    await expect.element(agree).toBeVisible();
    await sandbox.script({
      path: '/vuzeduvoz/v1/strategy/available-copying-accounts',
      status: 200,
      body: { items: [] },
    });
    await button('Change account').click();
    await expect.element(button('Set details')).toBeDisabled();
  });

  test('a step without its data leads back', async () => {
    rootNavigation.goBack();
    await sandbox.script({ path: '/account/v1/tariffs-limits', status: 500, body: {} });
    // Read after going back, so it names the screen beneath the first step, where a failed fetch
    // must lead.
    const before = routeName();
    rootNavigation.navigate('StartCopyingStepOneScreen', { item: { strategyID } });
    await pressAlert('cancel');
    await expect.poll(routeName).toBe(before);
  });
});
