/*
 * Drives the rendered app through its investor board and checks both what is on the screen and
 * what reached the sandbox server. Each test signs in anew, then may script the next answers on a
 * path: refused, held until released, or lost before or after the server has acted. Most of the
 * tests are about such timing, so the order of script, press, wait and release matters. Locators
 * are looked up afresh at each use, which is why one constant can serve before and after a change.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { isResponseError } from '@/core/api/apiErrors';
import type { OrderHeaders } from '@/core/api/OrderKey';
import { navigateToTab, navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { essenceOf } from '@/core/orders/Orders';
import { sentOrders } from '@/core/orders/sentOrders';
import { appState } from '@/core/session/appState';
import { openAlerts } from '@/platform/alert';
import { pressAlert } from '@/testing/alerts';
import { button, heading } from '@/testing/finders';
import { testCalls } from '@/testing/functions';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { demo, signIn } from '@/testing/session';
import { copyOrders } from '../copyOrders';
import { commissionType } from '../views/copyTexts';
import { readProportion, validateProportion } from '../views/proportion';
import { investorBoardApi, vuzeduvozApi } from '../vuzeduvozApi';

/**
 * Narrows a search to one bottom sheet. Needed where a button in the sheet has a name that buttons
 * on the board behind it contain as well, such as "Stop copying".
 */
const sheet = (name: string) => page.getByRole('dialog', { name });

/**
 * Changing and stopping a copy share this path and differ by method, so the scripts below name
 * PATCH or DELETE.
 */
const copyPath = '/vuzeduvoz/v1/strategy/subscription';

/**
 * Logs out first, so that no session of the test before is left, and signs in before the app is
 * rendered as authorized.
 */
async function openBoard(email = demo.email) {
  appState.logout();
  await signIn(email);
  await renderApp('authorized');
  navigateToTab(rootNavigation, 'VuzeduvozTab');
}

/** From another tab. */
async function comeBack() {
  // The wait for the other tab's heading proves that the board was really left. Without it the two
  // switches could run together and the board might not be read again.
  navigateToTab(rootNavigation, 'HomeTab');
  await expect.element(heading('Real account')).toBeVisible();
  navigateToTab(rootNavigation, 'VuzeduvozTab');
}

/**
 * The terms of one copy, used both for the request and for the essence under which a sent order is
 * remembered. The two must agree, or the remembered order would belong to another copy.
 */
const copying = {
  strategyID: '3121',
  accountID: '580214467',
  accountName: 'Main',
  platform: 'PAAP_MT5',
  tariffName: 'pro',
};

/**
 * Takes its headers from the caller, so it can be sent by hand with a known key or given to
 * copyOrders.send, which supplies its own.
 */
const begin = (headers: OrderHeaders) =>
  vuzeduvozApi.strategySubscription(
    {
      investorAccountID: copying.accountID,
      strategyID: copying.strategyID,
      proportion: 1,
      isCopyOpenedPos: false,
      commissionType: 'PACT_PERCENT',
    },
    headers,
  );

/** The app was closed before the answer came. */
async function beginUnheard() {
  // One key goes both to the server and into the remembered order. With two different keys the
  // remembered order would have nothing to do with the copy that the server began.
  const key = crypto.randomUUID();
  await begin({ 'Idempotency-Key': key });
  sentOrders.set(`copy${essenceOf(copying)}`, { key, at: Date.now(), shown: '' });
}

/**
 * The same text is expected from the validator and in the sheet, so a change of the wording is
 * made once.
 */
const wrong = 'Add value from 0.1 to 1000';

// Each row is a function, its arguments and the expected result. For validateProportion undefined
// means accepted: 0.1 and 1000 are still within the range, and a comma counts as a decimal point.
// 1.25 is refused for its second decimal although it lies in the range, 1000.1 for being too
// large. The written return types keep the mapped rows tuples; without them they would widen to
// plain arrays.
testCalls([
  [commissionType, [{ commissionType: 'fix', commissionValue: '0' }], '–'],
  [commissionType, [{ commissionType: 'percent', commissionValue: '15' }], '15%'],
  [commissionType, [{ commissionType: 'fix', commissionValue: '25' }], '$25'],
  ...['0.1', '1000', '12.5', '0,5', '7'].map(
    (text): [typeof validateProportion, [string], undefined] => [
      validateProportion,
      [text],
      undefined,
    ],
  ),
  ...['', '.', 'abc', '0.05', '1.25', '1.2.3', '1000.1', '-1'].map(
    (text): [typeof validateProportion, [string], string] => [validateProportion, [text], wrong],
  ),
  [readProportion, ['1,5'], 1.5],
]);

describe('an investor', () => {
  // Waiting for the heading means that each test starts with a loaded board, so scripts set up
  // later meet the requests of the test and not those of the first load.
  beforeEach(async () => {
    await openBoard();
    await expect.element(heading('My copies')).toBeVisible();
  });

  test('changes the proportion of a copy', async () => {
    const edit = button('Edit proportion: Silk Road Gold');
    await edit.click();
    await expect.element(page.getByRole('radio', { name: '1.0' })).toBeChecked();
    const field = page.getByRole('textbox', { name: 'or Add custom value' });
    // The field turns the comma into a point and cuts the second decimal without rounding: 0,75
    // becomes 0.7, not 0.8.
    await field.fill('0,75');
    await expect.element(field).toHaveValue('0.7');
    // Too small with or without its second decimal, so the message appears and Confirm is locked.
    await field.fill('0,09');
    await expect.element(page.getByText(wrong)).toBeVisible();
    await expect.element(button('Confirm')).toBeDisabled();
    await field.fill('1,5');

    // Refuses one request only. The first Confirm therefore ends in an alert, and the second, with
    // the same input, goes through.
    await sandbox.script({ path: copyPath, method: 'PATCH', times: 1, status: 400, body: {} });
    await button('Confirm').click();
    await pressAlert('cancel');
    // A refusal must leave the sheet open with the typed number, so that the customer can try
    // again.
    await expect.element(field).toHaveValue('1.5');
    await button('Confirm').click();
    await expect.element(page.getByText('Proportion was changed successfully')).toBeVisible();
    await expect.element(sheet('Edit proportion')).not.toBeInTheDocument();
    // Skips the refused request and looks at the repeated one. The number travels as text, with a
    // point even though a comma was typed.
    const [, request] = await sandbox.requests(copyPath);
    expect(request?.body).toMatchObject({ proportion: '1.5' });
    // Takes the last match, because a plain lookup fails if the same number stands in more than
    // one place.
    await expect.element(page.getByText('1.5', { exact: true }).last()).toBeVisible();
  });

  // The answer to the second question decides the flag in the query, where it arrives as text and
  // not as a boolean.
  test.each([
    { choice: 'Close automatically', isCloseOpenedPos: 'true' },
    { choice: 'Leave open', isCloseOpenedPos: 'false' },
  ])('stops a copy: $choice', async ({ choice, isCloseOpenedPos }) => {
    const stop = button('Stop copying: Steady Harbour');
    await stop.click();
    // The first press merely opened the question. This one confirms it, and a further sheet then
    // asks about the open orders.
    await sheet('Stop copying').getByRole('button', { name: 'Stop copying' }).click();
    await button(choice).click();
    await expect.element(page.getByText('Copying is stopped successfully.')).toBeVisible();
    await expect.element(stop).not.toBeInTheDocument();
    const requests = await sandbox.requests(copyPath);
    // Comparing the whole list also proves that a single request was sent, not just that one of
    // them had the right flag.
    expect(requests.map(({ query }) => query.isCloseOpenedPos)).toEqual([isCloseOpenedPos]);
    // The chart of all copies is without it, too.
    await button('Select an account Accounts 1').click();
    await expect.element(sheet('Accounts').getByText('Closed')).toBeVisible();
  });

  test('hears that a copy is stopped although the answer is lost', async () => {
    // The server stops the copy, but its answer is lost. The customer should still read of
    // success, and no alert may be left open.
    await sandbox.script({ path: copyPath, method: 'DELETE', times: 1, drop: 'after' });
    const stop = button('Stop copying: Steady Harbour');
    await stop.click();
    await sheet('Stop copying').getByRole('button', { name: 'Stop copying' }).click();
    await button('Leave open').click();
    await expect.element(page.getByText('Copying is stopped successfully.')).toBeVisible();
    await expect.element(stop).not.toBeInTheDocument();
    expect(openAlerts.list).toEqual([]);
  });

  // Guards against a stopped copy being mistaken for one still on its way. If the new order went
  // out under the old key, the server could take it for a repeat of the first and begin nothing.
  test('begins a copy anew that nobody heard of before it was stopped', async () => {
    await beginUnheard();
    // The copy was begun behind the screen's back, so the board has to be read again before it
    // shows a button to stop it.
    await comeBack();
    const stop = button('Stop copying: Index Rider');
    await stop.click();
    await sheet('Stop copying').getByRole('button', { name: 'Stop copying' }).click();
    await button('Leave open').click();
    await expect.element(stop).not.toBeInTheDocument();
    // Has the same terms as the unheard order. The button must come back, which shows that a new
    // copy was begun.
    await copyOrders.send(copying, begin);
    await comeBack();
    await expect.element(stop).toBeVisible();
  });

  test('learns from a refusal that a copy has ended in another tab', async () => {
    const stop = button('Stop copying: Steady Harbour');
    // The row has to be on the screen before the copies are ended below. Otherwise the board might
    // be read afterwards and have nothing left to press.
    await expect.element(stop).toBeVisible();
    const board = await investorBoardApi.fetchInfo();
    const copies = isResponseError(board) ? [] : board.data.activeSubscriptions;
    // Ends the copies directly through the API, so the screen goes on showing them until its own
    // attempt is refused.
    for (const { subscriptionID } of copies ?? []) {
      await vuzeduvozApi.stopCopying(subscriptionID, false);
    }
    await stop.click();
    await sheet('Stop copying').getByRole('button', { name: 'Stop copying' }).click();
    await button('Leave open').click();
    await pressAlert('cancel');
    // The refusal alone has to remove the row; the test does not leave the tab to have the board
    // read again.
    await expect.element(stop).not.toBeInTheDocument();
  });

  test('reads the proportion that a copy has when the answer to a change is lost', async () => {
    // Covers two requests, so that a repeat of the change would get no answer either. The server
    // has saved 7.5 all the same, and the board must show it after the alert.
    await sandbox.script({ path: copyPath, method: 'PATCH', times: 2, drop: 'after' });
    await button('Edit proportion: Silk Road Gold').click();
    await page.getByRole('textbox', { name: 'or Add custom value' }).fill('7.5');
    await button('Confirm').click();
    await pressAlert('cancel');
    await button('Cancel').click();
    await expect.element(page.getByText('7.5', { exact: true })).toBeVisible();
  });

  test('keeps the newest proportion when an older change gets lost', async () => {
    const change = async (proportion: string) => {
      await button('Edit proportion: Silk Road Gold').click();
      await page.getByRole('textbox', { name: 'or Add custom value' }).fill(proportion);
      await button('Confirm').click();
    };
    // Holds the first change and loses it, once released, before the server acts. The second
    // change is not covered by the script and is saved meanwhile.
    await sandbox.script({
      path: copyPath,
      method: 'PATCH',
      times: 1,
      held: 'old',
      drop: 'before',
    });
    await change('7.5');
    // The first request must have arrived before the second is made, or the script could catch the
    // newer change instead.
    await expect.poll(() => sandbox.requests(copyPath)).toHaveLength(1);
    await userEvent.keyboard('{Escape}');
    await expect.element(sheet('Edit proportion')).not.toBeInTheDocument();
    await change('3.5');
    await expect.element(page.getByText('Proportion was changed successfully')).toBeVisible();
    // The failure of 7.5 is reported only now, after 3.5 was saved. It must not put an older
    // number back on the board.
    await sandbox.release('old');
    await pressAlert('cancel');
    await expect.element(page.getByText('3.5', { exact: true })).toBeVisible();
    // One request for each change. A repeat of the older one would overwrite 3.5 with 7.5 on the
    // server.
    expect(await sandbox.requests(copyPath)).toHaveLength(2);
  });

  test('shows the new proportion although the board was read before it was saved', async () => {
    // While the save is held, the server still has the old number. The board first shows 3.5 at
    // once, loses it when the tabs are switched and the board is read again, and must show it once
    // more after the release.
    await sandbox.script({ path: copyPath, method: 'PATCH', times: 1, held: 'save' });
    const proportion = page.getByText('3.5', { exact: true });
    await button('Edit proportion: Silk Road Gold').click();
    await page.getByRole('textbox', { name: 'or Add custom value' }).fill('3.5');
    await button('Confirm').click();
    await userEvent.keyboard('{Escape}');
    await expect.element(proportion).toBeVisible();
    await page.getByRole('tab', { name: 'Trader Area' }).click();
    await page.getByRole('tab', { name: 'Investor Area' }).click();
    // Proves that the old number was really read in between. Without this wait the last check
    // could pass on the number shown at the start.
    await expect.element(proportion).not.toBeInTheDocument();
    await sandbox.release('save');
    await expect.element(proportion).toBeVisible();
  });

  test('keeps what is typed for a copy while another is still being saved', async () => {
    await sandbox.script({ path: copyPath, method: 'PATCH', times: 1, held: 'save' });
    // Finds the field of whichever sheet is open, so it stands for the first copy's field and
    // later for the second's.
    const field = page.getByRole('textbox', { name: 'or Add custom value' });
    await button('Edit proportion: Silk Road Gold').click();
    await field.fill('1.5');
    await button('Confirm').click();
    await userEvent.keyboard('{Escape}');
    // The first sheet has to be gone, or the next number could be typed into it while it closes.
    await expect.element(field).not.toBeInTheDocument();
    await button('Edit proportion: Steady Harbour').click();
    await field.fill('3.5');
    await sandbox.release('save');
    await expect.element(page.getByText('Proportion was changed successfully')).toBeVisible();
    // The success of the first save comes while the second sheet is open. It may neither close
    // that sheet nor reset its field.
    await expect.element(field).toHaveValue('3.5');
    await button('Cancel').click();
    await expect.element(field).not.toBeInTheDocument();
  });

  test('goes on with a draft, or deletes it', async () => {
    await button('Finish draft: Kestrel Scalper').click();
    await expect.poll(routeName).toBe('StartCopyingStepOneScreen');
    // The draft travels in the route's parameters, so the first step can start with its proportion
    // and account.
    expect(navigationRef.getCurrentRoute()?.params).toMatchObject({
      draft: { proportion: '1.5', copyingAccount: { accountName: 'Main' } },
    });
    rootNavigation.goBack();
    const remove = button('Delete draft: Kestrel Scalper');
    await remove.click();
    await button('Delete').click();
    await expect.element(remove).not.toBeInTheDocument();
    // The row may vanish before the server has answered, so the status of the last request is
    // polled.
    await expect
      .poll(async () => (await sandbox.requests(`${copyPath}/draft`)).at(-1)?.status)
      .toBe(200);
  });

  test('who has gone on reading elsewhere is not taken to a draft', async () => {
    const finish = button('Finish draft: Kestrel Scalper');
    // Keeps the draft's strategy from arriving, which leaves time to switch to the other area and
    // back while the button is busy.
    await sandbox.script({ path: '/vuzeduvoz/v1/strategy', times: 1, held: 'strategy' });
    await finish.click();
    await page.getByRole('tab', { name: 'Trader Area' }).click();
    await expect.element(finish).not.toBeInTheDocument();
    await page.getByRole('tab', { name: 'Investor Area' }).click();
    await expect.element(finish).toHaveAttribute('aria-busy', 'true');
    await sandbox.release('strategy');
    // The route is checked only after the work has ended. Checked earlier, it would be right even
    // if the app moved on a moment later.
    await expect.element(finish).not.toHaveAttribute('aria-busy', 'true');
    expect(routeName()).toBe('VuzeduvozTab');
  });

  test('is told when the strategy of a draft takes nobody any more', async () => {
    const path = '/vuzeduvoz/v1/strategy';
    // With this balance in the answer the draft cannot be continued: a sheet says so, and the
    // route stays the same.
    await sandbox.script({ path, status: 200, body: { balance: '0.1' } });
    await button('Finish draft: Kestrel Scalper').click();
    await expect.element(sheet('Copying is currently unavailable')).toBeVisible();
    await button('Got it').click();
    expect(routeName()).toBe('VuzeduvozTab');
  });

  test('chooses whose profit the chart shows', async () => {
    const path = '/vuzeduvoz/v1/investor/performance';
    // Gives undefined as long as nothing was requested, and is polled because the request follows
    // the press with a delay.
    const lastUrl = async () => (await sandbox.requests(path)).at(-1)?.query;
    const chart = page.getByRole('slider');
    // The lines of the chart cannot be read from the page, but its accessible name lists them, so
    // the checks go by that name.
    await expect.element(chart).toHaveAccessibleName(/Main: .*Rupiah: .*Total profit: /);
    await page.getByRole('tab', { name: '6M' }).click();
    await expect.poll(lastUrl).toMatchObject({ chartTimeRange: 'TIME_RANGE_SIX_MONTH' });

    // The number in the name is the count of chosen accounts. It falls from 2 to 1 once Rupiah is
    // taken out, as the later press shows.
    await button('Select an account Accounts 2').click();
    await page.getByRole('checkbox', { name: 'Rupiah' }).click();
    await button('Apply').click();
    await expect.element(chart).not.toHaveAccessibleName(/Rupiah/);
    await page.getByRole('checkbox', { name: 'Show total profit' }).click();
    await expect.element(chart).not.toHaveAccessibleName(/Total/);

    await button('Select an account Accounts 1').click();
    await page.getByRole('checkbox', { name: 'Main' }).click();
    // The total was switched off above, yet it comes back as soon as the last account is unticked,
    // even before Apply. Its checkbox is then locked, so the chart cannot become empty.
    await expect.element(chart).toHaveAccessibleName(/^Total profit: /);
    await button('Apply').click();
    const total = page.getByRole('checkbox', { name: 'Show total profit' });
    await expect.element(total).toBeChecked();
    await expect.element(total).toBeDisabled();
  });

  test('sees all closed copies on demand', async () => {
    await expect.element(heading('Closed copies')).toBeVisible();
    const opened = heading('Closed copies').element().parentElement;
    // Counts anew at each call, and takes in whatever has the button role beside the heading, not
    // just rows of copies.
    const rows = () => opened?.querySelectorAll('[role=button]').length;
    expect(rows()).toBe(11);
    await button('Load more').click();
    await expect.poll(rows).toBe(12);
  });

  test('closes the introduction for good', async () => {
    await button('Close: Profit from the best traders').click();
    await expect.element(heading('Profit from the best traders')).not.toBeInTheDocument();
    await page.getByRole('tab', { name: 'Trader Area' }).click();
    await expect.element(heading('Earn more from trading')).toBeVisible();
    await page.getByRole('tab', { name: 'Investor Area' }).click();
    // Waits until the board is back. Before that the introduction would be missing in any case and
    // the next check would prove nothing.
    await expect.element(heading('My copies')).toBeVisible();
    await expect.element(heading('Profit from the best traders')).not.toBeInTheDocument();
  });
});

// This account has copied nothing, so it gets the top strategies instead of its own copies. The
// link inside an answer must lead to a real screen, and going back must return to the list.
test('a newcomer meets the best traders, and finds answers that lead on', async () => {
  await openBoard('amira@velmora.test');
  await expect.element(heading('Copy the best traders')).toBeVisible();
  await button('1. How do I start copying?').click();
  await page.getByRole('link', { name: 'profile' }).click();
  await expect.poll(routeName).toBe('_ProfileTabScreen');
  navigationRef.goBack();
  await button('Choose your strategy').click();
  await expect.element(heading('Strategies')).toBeVisible();
});

test('a star that a newcomer takes back at once is not kept', async () => {
  const path = '/vuzeduvoz/v1/strategy/favorites';
  await openBoard('amira@velmora.test');
  const star = page.getByRole('checkbox', { name: /^Favorites: / }).first();
  // Holds the first request, so the second press falls into the time when the first is still
  // unanswered.
  await sandbox.script({ path, times: 1, held: 'star' });
  await star.click();
  await star.click();
  await sandbox.release('star');
  // Both presses must reach the server. If the second were dropped while the first was pending,
  // the star would stay set.
  await expect.poll(() => sandbox.requests(path)).toMatchObject([{ status: 200 }, { status: 200 }]);
  const board = await investorBoardApi.fetchInfo();
  // Asks the server and not the screen. The first star belongs to the first of these strategies,
  // because the list keeps their order; a failed read gives undefined and fails the check.
  const [strategy] = (!isResponseError(board) && board.data.topStrategies) || [];
  expect(strategy?.isFavorites).toBe(false);
});
