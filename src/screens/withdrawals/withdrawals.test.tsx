/*
 * Drives the withdrawal screens in a browser through the whole app, with a sandbox as the backend.
 * Each test signs in, opens WithdrawScreen and goes on by labels and roles as a customer would,
 * then checks what is shown, which screens are on the stack or which requests arrived. Scripts
 * change what the sandbox answers: a status or body of their own, an answer held until it is
 * released, or one dropped on its way back. A script has to be set before the press that sends its
 * request.
 */
import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { api } from '@/core/api/Api';
import { navigateToTab, navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { pressAlert } from '@/testing/alerts';
import { chooseFile, picture } from '@/testing/chooseFile';
import { button, field, tab, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
// Fetched before the clock of a test runs.
import './WithdrawCartScreen';
import './WithdrawFormScreen';
import './WithdrawFormTransactionStatusScreen';
import './WithdrawOtpScreen';
import './WithdrawScreen';
import './WithdrawTransactionStatusScreen';

/**
 * Forms and cards are ordered at different paths, so their requests are counted apart.
 */
const createPath = '/payments/v3/create-withdrawal';
const cardPath = '/payments/v2/create-card-withdrawal';

const gateway = (name: RegExp) => page.getByRole('radio', { name });
/**
 * The whole stack from the bottom up, where routeName tells the current screen.
 */
const routes = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

// The session lives in a module that the tests share, so one left over from the test before has to
// end first.
beforeEach(() => appState.logout());

/**
 * Signing in comes before rendering, as the app is rendered for somebody who is already
 * authorized.
 */
async function start(email = 'demo@velmora.test') {
  await signIn(email);
  await renderApp('authorized');
  rootNavigation.navigate('WithdrawScreen');
}

/**
 * Ends on the screen behind the gateway, with nothing filled in yet.
 */
async function open(name: RegExp, email?: string) {
  await start(email);
  await gateway(name).click();
  await button('Continue').click();
}

async function fillPhoneWallet() {
  await field('Amount').fill('50');
  // The spaces around the number don't reach the order: the first test expects +6281234567 in the
  // request.
  await field('Phone number').fill(' +6281234567 ');
}

async function chooseCard(name: RegExp) {
  // The field is labelled To alone while no card is chosen, and To with a comma, mask and status
  // afterwards. The pattern fits both, so a card can also be changed.
  await button(/^To(,|$)/).click();
  await page.getByRole('radio', { name }).click();
}

/**
 * Needs a card and an amount that are already accepted, since Confirm has to become enabled by the
 * photos alone.
 */
async function addPhotos() {
  for (const side of ['Upload a Front', 'Upload a Back']) {
    // Checked before either photo, so one side by itself is shown not to be enough.
    await expect.element(button('Confirm')).toBeDisabled();
    await button(side).click();
    await button('Photo gallery').click();
    // The side goes into the file name, by which the photos are recognised in the order later.
    await chooseFile(await picture(`${side}.jpg`));
  }
  await expect.element(button('Confirm')).toBeEnabled();
}

/**
 * The sandbox takes the default code; the first test shows that 999999 is refused.
 */
async function confirmCode(code = '123456') {
  await field('Enter code').fill(code);
  await button('Confirm').click();
}

test('a form goes out as it was confirmed, once for a double press, and again with its code', async () => {
  await open(/^Phone wallet/);
  await fillPhoneWallet();
  // 50 dollars at 16,250 rupiah each. Seeing the sum also means that the calculation has arrived.
  await expect.element(text('812,500 IDR')).toBeVisible();
  // Two clicks on the element itself follow each other with no waiting between them, so the second
  // comes before the first can have been answered.
  const press = button('Withdrawal').element() as HTMLElement;
  press.click();
  press.click();
  await confirmCode('999999');
  await expect.element(text("code isn't valid")).toBeVisible();
  await confirmCode();
  await expect.element(text('Payment is in process')).toBeVisible();
  // The code screen is no longer among them, so back from the result leads to the form.
  expect(routes()).toEqual([
    'AppTabs',
    'WithdrawScreen',
    'WithdrawFormScreen',
    'WithdrawFormTransactionStatusScreen',
  ]);
  const order = {
    currency: 'USD',
    sourceID: '7001201',
    sourceType: 'OT_WALLET',
    gatewayId: '204',
    formData: { amount: '50', phone: '+6281234567' },
    prefillDataConsent: true,
  };
  const bodies = (await sandbox.requests(createPath)).map(({ body }) => body);
  // Three requests and no fourth: one from the double press, one with the wrong code and one with
  // the right code, all with the same order.
  expect(bodies).toEqual([order, { ...order, otp: '999999' }, { ...order, otp: '123456' }]);
  await button('Back').click();
  // 2,150 less the 50 that went out.
  await expect.element(text('$2,100').last()).toBeVisible();
});

test('a withdrawal shows on the home tab before the customer is back there', async () => {
  await signIn('demo@velmora.test');
  await renderApp('authorized');
  await tab('Wallets').click();
  // The tab has to have loaded the old balance first, or its disappearance below would prove
  // nothing.
  await expect.element(text('$2,150')).toBeVisible();
  rootNavigation.navigate('WithdrawScreen');
  await gateway(/^Phone wallet/).click();
  await button('Continue').click();
  await fillPhoneWallet();
  await button('Withdrawal').click();
  await confirmCode();
  await expect.element(text('Payment is in process')).toBeVisible();
  // The result is still on top here, so the tab beneath has taken the new balance without being
  // opened.
  await expect.element(text('$2,150')).not.toBeInTheDocument();
});

test('saved data are chosen no more once they were changed, and nothing goes out unseen', async () => {
  await open(/^Local bank/);
  const saved = page.getByRole('radio', { name: /Harbour Savings Bank/ });
  // The saved entry is chosen from the start, before anything is pressed.
  await expect.element(saved).toBeChecked();
  await expect.element(button('Delete: Harbour Savings Bank')).toBeVisible();
  await field('Amount').fill('50');
  await page.getByRole('tab', { name: 'New' }).click();
  // Typing into the new form takes the choice away from the saved entry, as the return to its tab
  // shows.
  await field('Account number').fill('12345678');
  await page.getByRole('tab', { name: 'Saved data' }).click();
  await expect.element(saved).not.toBeChecked();
  // Pressed on the tab of saved data with none chosen: instead of sending the typed number, the
  // screen brings it back into view.
  await button('Withdrawal').click();
  await expect.element(field('Account number')).toHaveValue('12345678');
  expect(await sandbox.requests(createPath)).toEqual([]);
});

// Both outcomes reach somebody who has gone back: a wanted code is told as a cancelled withdrawal,
// a refusal in its own words.
test.each([
  ['wants a code', '+6281234567', 'Withdrawal cancelled'],
  ['is refused', '+6281230000', 'There is no wallet with this number.'],
])('who has left a withdrawal that %s is told that it was not made', async (_, phone, told) => {
  await open(/^Phone wallet/);
  await field('Amount').fill('50');
  await field('Phone number').fill(phone);
  // Holds the answer back, so that Back is pressed while the request is still on its way.
  await sandbox.script({ path: createPath, times: 1, held: 'withdrawal' });
  await button('Withdrawal').click();
  // Waits for the request to arrive; leaving sooner could come before it was sent.
  await expect.poll(() => sandbox.requests(createPath)).toHaveLength(1);
  await button('Back').click();
  await sandbox.release('withdrawal');
  await expect.element(text(told)).toBeVisible();
  expect(routeName()).toBe('WithdrawScreen');
});

test('who has left the code of a withdrawal is told of its result, and stays', async () => {
  await open(/^Phone wallet/);
  await fillPhoneWallet();
  await button('Withdrawal').click();
  await expect.element(field('Enter code')).toBeVisible();
  // Set after the first request was answered, so that its single use falls to the one with the
  // code.
  await sandbox.script({ path: createPath, times: 1, held: 'code' });
  await confirmCode();
  // The one that asked for the code, and the one that carries it.
  await expect.poll(() => sandbox.requests(createPath)).toHaveLength(2);
  await button('Back').click();
  await expect.poll(routeName).toBe('WithdrawFormScreen');
  await sandbox.release('code');
  await expect.element(text('Withdrawal: Payment is in process')).toBeVisible();
  // The result comes as a message over the form, and doesn't pull the customer to another screen.
  expect(routeName()).toBe('WithdrawFormScreen');
});

test('a withdrawal whose answer got lost after its code is asked for once more, and made once', async () => {
  await open(/^Phone wallet/);
  await fillPhoneWallet();
  await button('Withdrawal').click();
  await expect.element(field('Enter code')).toBeVisible();
  // The answer is dropped after the sandbox has made the withdrawal, so the money is gone though
  // the app hears nothing.
  await sandbox.script({ path: createPath, times: 1, drop: 'after' });
  await confirmCode();
  await expect.element(text("We don't know yet whether this went through")).toBeVisible();
  await pressAlert('cancel');
  // Cancelling the alert leaves the code screen open, and the same code can be sent again.
  await button('Confirm').click();
  await pressAlert('leave');
  await expect.element(text('Payment is in process')).toBeVisible();
  await button('Back').click();
  // 2,150 less 50 just once; a second payout would have left $2,050.
  await expect.element(text('$2,100').last()).toBeVisible();
});

test('a form whose answer got lost goes out again as it was, whatever is to be kept of it', async () => {
  // Without a code the first request already makes the withdrawal.
  await sandbox.set({ withdrawalCode: false });
  await open(/^Phone wallet/);
  await fillPhoneWallet();
  await sandbox.script({ path: createPath, times: 1, drop: 'after' });
  // With no count given the history fails until the scripts are cleared, so the app cannot look
  // there for the lost withdrawal.
  await sandbox.script({ path: '/money-history/v1/transactions', status: 500 });
  await button('Withdrawal').click();
  await expect.element(text("We don't know yet whether this went through")).toBeVisible();
  await pressAlert('cancel');
  await sandbox.clearScripts();
  await button('Back').click();
  await button('Continue').click();
  await page.getByRole('tab', { name: 'New' }).click();
  await fillPhoneWallet();
  // Changes the consent to keep the data, and with it the order, which must still count as the
  // withdrawal that was asked for before.
  await page.getByRole('checkbox', { name: 'Save data' }).click();
  await button('Withdrawal').click();
  await pressAlert('leave');
  await expect.element(text('Payment is in process')).toBeVisible();
  await button('Back').click();
  // One payout of 50 has left the wallet, although the form was opened and filled in twice.
  await expect.element(text('$2,100').last()).toBeVisible();
});

test('a payout that nobody could look for is ordered anew once it was cancelled', async () => {
  const history = '/money-history/v1/transactions';
  await sandbox.set({ withdrawalCode: false });
  await open(/^Phone wallet/);
  await fillPhoneWallet();
  // A failing history keeps the app from finding out by itself that the payout was made.
  await sandbox.script({ path: history, status: 500 });
  await sandbox.script({ path: createPath, times: 1, drop: 'after' });
  await button('Withdrawal').click();
  await expect.element(text("We don't know yet whether this went through")).toBeVisible();
  await pressAlert('cancel');
  await sandbox.clearScripts();
  // Cancels the payout past the withdrawal screens, through a store of the test's own, so the open
  // form isn't told of it.
  const store = new TransactionsStore();
  await store.fetchInitial();
  // The first item is taken for the payout just made. An empty list would give an empty id.
  expect(await store.cancelTransaction(store.items[0]?.id ?? '')).toBe(true);

  // No alert is answered this time: the same form leads straight to a result, as a withdrawal of
  // its own.
  await button('Withdrawal').click();
  await expect.element(text('Payment is in process')).toBeVisible();
});

test('the second factor comes first, and a closed sheet leaves the way on', async () => {
  await open(/^Phone wallet/, 'secured@velmora.test');
  await field('Amount').fill('100000');
  await field('Phone number').fill('+6281234567');
  await button('Withdrawal').click();
  const sheet = page.getByRole('dialog');
  await expect.element(sheet).toBeVisible();
  // Closing the sheet gives up that attempt, but the button has to work for the next one.
  await userEvent.keyboard('{Escape}');
  await expect.element(sheet).not.toBeInTheDocument();
  await button('Withdrawal').click();
  await sheet.getByRole('textbox').fill('123456');
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(sheet).not.toBeInTheDocument();
  // The e-mailed code is asked for after the second factor, and doesn't replace it.
  await confirmCode();
  await expect.element(text('Payment is in process')).toBeVisible();
});

test('money below the limits, or that is not there, is refused at the amount', async () => {
  await open(/^Local bank/);
  await expect.element(field('Amount')).toHaveAttribute('placeholder', 'Minimum amount 9.24 $');
  // More than the 2,150 in the wallet, which disables the button.
  await field('Amount').fill('3000');
  await expect
    .element(text(/^Including pending requests, you can withdraw up to 2150.00 USD/))
    .toBeVisible();
  await expect.element(button('Withdrawal')).toBeDisabled();
  // Below the minimum of 9.24. The button isn't expected to be disabled here, so it is pressed to
  // show that nothing is sent.
  await field('Amount').fill('5');
  await expect.element(text(/^Enter an amount from 9.24/)).toBeVisible();
  await button('Withdrawal').click();
  expect(await sandbox.requests(createPath)).toEqual([]);
});

test('a refusal for money that went elsewhere comes with the balance that is left', async () => {
  await sandbox.set({ withdrawalCode: false });
  await open(/^Phone wallet/);
  await fillPhoneWallet();
  // The old balance has to be on the screen before the money moves, or the form would stop the 50
  // by itself and no refusal would come.
  await expect.element(text('$2,150').last()).toBeVisible();
  const wallet = 'PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_WALLET';
  const parties = { srcID: '7001201', srcIDType: wallet, dstID: '7001202', dstIDType: wallet };
  // Sent past the screens, so they still show 2,150 while 30 is left, too little for the 50 that
  // was typed.
  await api.makeInternalTransfer({ amount: '2120', ...parties });
  await button('Withdrawal').click();
  await expect.element(text('$30').last()).toBeVisible();
});

test('a balance that nobody could tell can be asked for again', async () => {
  const path = '/payments/v1/get-available-withdrawal-balance';
  // Fails for every try until the scripts are cleared, so the error is still there when the button
  // is checked.
  await sandbox.script({ path, status: 500 });
  await open(/^Phone wallet/);
  await expect.element(button('Try again')).toBeVisible();
  await expect.element(button('Withdrawal')).toBeDisabled();
  await sandbox.clearScripts();
  await button('Try again').click();
  // No amount has been typed in this test; what the button waited for was the balance.
  await expect.element(button('Withdrawal')).toBeEnabled();
});

test('who comes back with more money can withdraw it', async () => {
  await open(/^Bank card/);
  await chooseCard(/4821/);
  // 50 more than the wallet holds, and enough once 100 has come in.
  await field('Withdrawal amount').fill('2200');
  await expect.element(text(/^Including pending requests/)).toBeVisible();
  await api.makeInternalTransfer({
    amount: '100',
    srcID: '580214467',
    srcIDType: 'PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_ACCOUNT',
    dstID: '7001201',
    dstIDType: 'PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_WALLET',
  });
  // The event alone makes the screens ask again, as on a return to the app; the page is never
  // really hidden.
  document.dispatchEvent(new Event('visibilitychange'));
  // 2,150 and the 100 from the account, so 2,200 now fits and the warning goes without the amount
  // being touched.
  await expect.element(text('$2,250').last()).toBeVisible();
  await expect.element(text(/^Including pending requests/)).not.toBeInTheDocument();
});

test('who comes back to a form sees what the money makes by then', async () => {
  await open(/^Phone wallet/);
  // A sum that 50 dollars don't make in the sandbox, so the scripted answer and the real one
  // cannot be taken for each other.
  const body = { convertedAmount: '999999' };
  await sandbox.script({ path: '/payments/v2/calculate-withdrawal', status: 200, body });
  await fillPhoneWallet();
  await expect.element(text('999,999 IDR')).toBeVisible();
  // Cleared before the event, so that the next calculation gets the real answer.
  await sandbox.clearScripts();
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(text('812,500 IDR')).toBeVisible();
});

test('who comes back to a payout to a card sees what arrives by then', async () => {
  await open(/^Bank card/);
  await chooseCard(/4821/);
  const body = { srcAmount: '100', dstAmount: '77.77', exchangeRate: 0.7777 };
  await sandbox.script({ path: '/payments/v1/withdrawal-calculate', status: 200, body });
  await field('Withdrawal amount').fill('100');
  // The received amount is the last text box on the screen.
  const received = page.getByRole('textbox').last();
  await expect.element(received).toHaveValue('77.77');
  await sandbox.clearScripts();
  document.dispatchEvent(new Event('visibilitychange'));
  // The typed 100 stays as it is; the new answer changes the other side from 77.77.
  await expect.element(received).toHaveValue('100.00');
});

test('a card that the broker does not know goes with its photos, which are sent once', async () => {
  await open(/^Bank card/);
  await chooseCard(/0075/);
  // Typed with a comma, and sent as 100.5 further down.
  await field('Amount').or(field('Withdrawal amount')).fill('100,5');
  await expect.element(text('Exchange rate: USD1 = EUR 0.9215')).toBeVisible();
  // 100.5 times 0.9215 is 92.61075, shown with two decimals.
  await expect.element(field('Recipient amount')).toHaveValue('92.61');
  await addPhotos();
  const upload = '/payments-files/v1/card-verification';
  // Fails one upload and lets the following ones through, so the second press has to finish what
  // the first began.
  await sandbox.script({ path: upload, times: 1, status: 500 });
  await button('Confirm').click();
  await expect.element(text('Error upload documents')).toBeVisible();
  await button('Confirm').click();
  await confirmCode();
  await expect.element(text('$100.5')).toBeVisible();
  // One that failed and one that went through for each of the two photos. The order that carries
  // the code uploads nothing again.
  expect(await sandbox.requests(upload)).toHaveLength(3);
  // The second order is the one with the code; the first went out without it.
  expect((await sandbox.requests(cardPath))[1]?.body).toMatchObject({
    amount: '100.5',
    destinationID: 'card-0075',
    destinationCurrency: 'EUR',
    fileNames: [expect.stringMatching(/Front/), expect.stringMatching(/Back/)],
    otp: '123456',
    sourceID: '7001201',
    sourceType: 'wallet',
  });
  // The next one begins anew, from the same wallet.
  await button('Repeat').click();
  await expect.element(button('From Wallet USD')).toBeVisible();
  // The card and result screens are gone from the stack, so the repeated withdrawal starts at the
  // choice of gateway.
  expect(routes()).toEqual(['AppTabs', 'WithdrawScreen']);
});

test('the photos of one card prove no other', async () => {
  // Both cards are unverified and hold enough for the 50, so nothing but the photos can decide
  // about Confirm.
  const card = (digits: string) => ({
    destinationID: digits,
    mask: `•• ${digits}`,
    balance: '500',
    currency: 'USD',
    isVerified: false,
  });
  const body = { destinationInfo: [card('1111'), card('2222')] };
  await sandbox.script({ path: '/payments/v1/withdrawal-cards-list', status: 200, body });
  await open(/^Bank card/);
  await chooseCard(/1111/);
  await field('Withdrawal amount').fill('50');
  await addPhotos();
  await chooseCard(/2222/);
  // The second card asks for its own photos, although the first has both.
  await expect.element(button('Upload a Front')).toBeVisible();
  await expect.element(button('Confirm')).toBeDisabled();
  // The photos were kept with their card: going back to it needs no new ones.
  await chooseCard(/1111/);
  await expect.element(button('Confirm')).toBeEnabled();
});

test('a payout whose answer got lost can be asked for again, whatever is left since', async () => {
  await sandbox.set({ withdrawalCode: false });
  await open(/^Bank card/);
  await chooseCard(/4821/);
  await field('Withdrawal amount').fill('1200');
  // Keeps the app from finding the payout in the history, so it has to ask the customer.
  await sandbox.script({ path: '/money-history/v1/transactions', status: 500 });
  await sandbox.script({ path: cardPath, times: 1, drop: 'after' });
  // Waits until the field's calculation is done, so that the press isn't made while the button is
  // busy.
  await expect.element(button('Confirm')).toHaveAttribute('aria-busy', 'false');
  await button('Confirm').click();
  await expect.element(text("We don't know yet whether this went through")).toBeVisible();
  await pressAlert('cancel');
  // 2,150 less 1,200: the payout was made, although its answer got lost.
  await expect.element(text('$950').last()).toBeVisible();
  // What the card still takes after the 1,200.
  await expect.element(text('$300')).toBeVisible();
  // 1,200 is now more than the wallet holds and more than the card takes. It may go out all the
  // same, because it asks again for the payout already made.
  await button('Confirm').click();
  await pressAlert('leave');
  await expect.element(text('Payment is in process')).toBeVisible();
  await button('Back').click();
  await expect.element(text('$950').last()).toBeVisible();
  // Once that payout is settled the same amount counts as a new one, and 950 is too little for it.
  await expect.element(button('Confirm')).toBeDisabled();
});

test('a payout to a new card is found though the card has become known by it', async () => {
  await sandbox.set({ withdrawalCode: false });
  await open(/^Bank card/);
  await chooseCard(/0075/);
  await field('Withdrawal amount').fill('100');
  await addPhotos();
  // The history answers here, unlike in the test before, so the payout is found and no alert has
  // to be pressed.
  await sandbox.script({ path: cardPath, times: 1, drop: 'after' });
  await button('Confirm').click();
  await expect.element(text('Payment is in process')).toBeVisible();
  await button('Back').click();
  // 2,150 less 100, taken once.
  await expect.element(text('$2,050').last()).toBeVisible();
});

test('more than the card takes is not sent', async () => {
  await open(/^Bank card/);
  await chooseCard(/4821/);
  // Less than the 2,150 in the wallet, so it is the card's own limit that stops it.
  await field('Withdrawal amount').fill('1600');
  await expect.element(text('Limit exceeded. Please enter the maximum amount.')).toBeVisible();
  await expect.element(button('Confirm')).toBeDisabled();
});

test('a card gets no amount below one, nor another than was typed', async () => {
  await open(/^Bank card/);
  await chooseCard(/4821/);
  const amount = field('Withdrawal amount');
  await amount.fill('');
  // Typed key by key, so a correction along the way would show: the field has to keep 0.5 and not
  // raise it to 1.
  await userEvent.type(amount, '0.5');
  await expect.element(amount).toHaveValue('0.5');
  await expect.element(text('Minimum amount $1')).toBeVisible();
  await expect.element(button('Confirm')).toBeDisabled();
  // Three steps back clear the 0.5 before 10.5 is typed.
  await userEvent.type(amount, '{Backspace}{Backspace}{Backspace}10.5');
  await expect.element(button('Confirm')).toHaveAttribute('aria-busy', 'false');
  await button('Confirm').click();
  await expect.poll(() => sandbox.requests(cardPath)).toHaveLength(1);
  expect((await sandbox.requests(cardPath))[0]?.body).toMatchObject({ amount: '10.5' });
});

test('who is not verified, or has nothing, is told so', async () => {
  await start('new@velmora.test');
  await expect.element(gateway(/^Bank card/)).toBeDisabled();
  const name = text('Local bank transfer').element();
  // A text wider than its box would have a greater scrollWidth, which is how a cut name shows.
  expect(name.scrollWidth, 'a name is cut').toBeLessThanOrEqual(name.clientWidth);
  await sandbox.script({
    path: '/payments/v2/withdrawal-sources-list',
    status: 200,
    body: { targets: [] },
  });
  // Leaves the screen and opens it again, so that it asks for the sources once more and gets the
  // empty list.
  rootNavigation.goBack();
  rootNavigation.navigate('WithdrawScreen');
  await page.getByRole('link', { name: 'Please make a deposit' }).click();
  await expect.poll(routeName).toBe('DepositScreen');
  // The deposit has taken the place of WithdrawScreen, so back leads to the tabs.
  expect(routes()).toEqual(['AppTabs', 'DepositScreen']);
  navigateToTab(rootNavigation, 'PaymentsTab');
});
