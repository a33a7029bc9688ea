import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { bonusApi } from '@/core/bonuses/bonusApi';
import { emitter } from '@/core/navigation/emitter';
import { rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { pressAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { render } from '@/testing/render';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { BonusWidgetStore } from './BonusWidgetStore';
import { HomeBonusWidgetView } from './HomeBonusWidgetView';

const transferPath = '/bonus111/v1/transfer';

beforeEach(async () => {
  appState.logout();
  await signInDemo();
  await currentUserStore.fetchUser();
});

async function openWithdrawal(walletID?: string) {
  await sandbox.setBonus111('CLOSED_HAS_PROFIT');
  await renderApp('authorized');
  await openForm(walletID);
}

async function openForm(walletID = '7001201') {
  rootNavigation.navigate('BonusWithdrawScreen', {
    account: { id: walletID, type: 'wallet', currency: 'USD', hasDepositBonus: false },
    maxAmount: 68.92,
  });
  await expect.element(page.getByRole('form', { name: 'Withdraw' })).toBeVisible();
}

const amount = () => page.getByRole('textbox', { name: 'Amount' });
const walletBalance = () => accountsWalletsStore.findWalletByCurrency('USD')?.balance;

test('takes out an amount up to the cap', async () => {
  await openWithdrawal();
  const tooMuch = text('Insufficient funds in the account');
  for (const [typed, isTooMuch, isTaken] of [
    ['68.93', true, false],
    ['-', false, false],
    ['0', false, true],
    ['68,92', false, true],
    ['68.929', false, true],
    ['.5', false, true],
  ] as const) {
    await amount().fill(typed);
    await expect.poll(() => tooMuch.query() !== null).toBe(isTooMuch);
    if (isTaken) await expect.element(button('Confirm')).toBeEnabled();
    else await expect.element(button('Confirm')).toBeDisabled();
  }
  await amount().fill('');
  await button('Max').click();
  await expect.element(amount()).toHaveValue('68.92');
  await button('Confirm').click();
  await expect.poll(routeName).toBe('HomeTab');
  expect(walletBalance()).toBe('2218.92');
  const [sent] = await sandbox.requests(transferPath);
  expect(sent?.body).toEqual({
    amount: '68.92',
    destinationID: '7001201',
    destinationType: 'WALLET',
  });
});

test('the money goes where the customer has chosen', async () => {
  await openWithdrawal();
  await button(/^To/).click();
  await button(/^Main \$/).click();
  await amount().fill('20');
  await button('Confirm').click();
  await expect.poll(routeName).toBe('HomeTab');
  expect(accountsWalletsStore.accounts[0]).toMatchObject({ name: 'Main', balance: '12500.55' });
});

test('a transfer whose answer got lost is known to be done', async () => {
  await openWithdrawal();
  await sandbox.script({ path: transferPath, drop: 'after', times: 1 });
  await amount().fill('20.');
  await button('Confirm').dblClick();
  await expect.poll(routeName).toBe('HomeTab');
  await expect.poll(walletBalance).toBe('2170.00');
  expect((await sandbox.requests(transferPath))[0]?.body).toMatchObject({ amount: '20' });
});

test('a transfer that never arrived is sent again at the next press', async () => {
  await openWithdrawal();
  const elsewhere = { amount: '5', destinationID: '7001201', destinationType: 'WALLET' } as const;
  await bonusApi.makeTransfer(elsewhere, { 'Idempotency-Key': 'another tab' });
  await sandbox.script({ path: transferPath, drop: 'before', times: 1 });
  await amount().fill('20');
  await button('Confirm').click();
  await expect.element(text("We don't know yet whether this went through")).toBeVisible();
  await pressAlert('cancel');
  await expect.element(amount()).toHaveValue('20');
  await button('Confirm').click();
  await expect.poll(routeName).toBe('HomeTab');
  await expect.poll(walletBalance).toBe('2175.00');
});

test('a payout given again while it is on its way is asked about once that is done', async () => {
  await openWithdrawal();
  await sandbox.script({ path: transferPath, held: 'transfer' });
  await amount().fill('20');
  await button('Confirm').click();
  await expect.poll(() => sandbox.requests(transferPath)).toHaveLength(1);
  rootNavigation.goBack();
  await expect.element(amount()).not.toBeInTheDocument();
  await openForm();
  await amount().fill('20');
  await button('Confirm').click();
  await sandbox.release('transfer');
  await pressAlert('leave');
  await expect.poll(walletBalance).toBe('2170.00');
});

test('a payout that was left without an answer is asked about before the next one', async () => {
  await openWithdrawal();
  await sandbox.script({ path: transferPath, drop: 'after', times: 1, held: 'transfer' });
  await amount().fill('20');
  await button('Confirm').click();
  await expect.poll(() => sandbox.requests(transferPath)).toHaveLength(1);
  await sandbox.script({ path: '/bonus111/v1/info', status: 500, times: 2 });
  await sandbox.release('transfer');
  await expect.element(text("We don't know yet whether this went through")).toBeVisible();
  await pressAlert('cancel');
  await button('Confirm').click();
  await pressAlert('again');
  await expect.poll(walletBalance).toBe('2190.00');
});

test('a refusal stands at the amount, a place that is not offered gives way', async () => {
  await openWithdrawal('1');
  await expect.element(text('Wallet USD')).toBeVisible();
  await amount().fill('0');
  await button('Confirm').click();
  await expect.element(text('Enter an amount from $0.01')).toBeVisible();
});

test('each place in the programme has its card, and some have none', async () => {
  const store = new BonusWidgetStore();
  render(<HomeBonusWidgetView store={store} />);
  const closes = button('Close: Bonus $111');
  for (const [status, shown, isClosable] of [
    ['ACTIVE', 'Trade now', false],
    ['CLOSING_IN_PROGRESS', 'Trade now', true],
    ['SOMETHING_NEW', 'Trade now', false],
    ['CLOSED_NO_PROFIT', 'Take the course', true],
    ['CLOSED_RECENTLY_WITH_PROFIT', 'Next month withdrawal', true],
    ['CLOSED_ALL_PROFIT_WITHDRAWN', 'Congratulations', true],
    ['INVALID', undefined, false],
  ] as const) {
    const body = { participantInfo: { status } };
    await sandbox.script({ path: '/bonus111/v1/info', status: 200, body, times: 1 });
    await store.fetchBonusInfo();
    await expect.poll(() => closes.query() !== null).toBe(isClosable);
    if (shown) await expect.element(text(shown)).toBeVisible();
    else expect(text(/Bonus|Trade/).query()).toBeNull();
  }
});

test.each([0, 1])('opens the bonus once, with its login; lost answers: %i', async (times) => {
  const store = new BonusWidgetStore();
  if (times) await sandbox.script({ path: '/bonus111/v1/open-account', drop: 'after', times });
  await store.fetchBonusInfo();
  await Promise.all([store.openBonusAccount(), store.openBonusAccount()]);
  expect(store.info?.status).toBe('ACTIVE');
  expect(store.account?.login).toMatch(/^\d+$/);
  expect(store.isFetching).toBe(false);
  expect(await sandbox.requests('/bonus111/v1/open-account')).toHaveLength(1);
  expect(accountsWalletsStore.accounts.at(-1)?.tariffName).toBe('bonus111');
});

test('closing tells the other bonus, and a refusal keeps the card', async () => {
  await sandbox.setBonus111('CLOSING_IN_PROGRESS');
  const store = new BonusWidgetStore();
  const closed = vi.fn();
  const end = emitter.on('bonus111Closed', closed);
  await store.fetchBonusInfo();
  await sandbox.script({ path: '/bonus111/v1/close', status: 500, times: 1 });
  await renderApp('authorized');
  expect(await store.closeBonus()).toBe(false);
  await pressAlert('cancel');
  expect(closed).not.toHaveBeenCalled();
  expect(await Promise.all([store.closeBonus(), store.closeBonus()])).toEqual([true, false]);
  expect(closed).toHaveBeenCalledExactlyOnceWith({ source: 'bonus111' });
  expect(store.info?.widgetCloseInfo?.isClosed).toBe(true);
  end();
});

test('a new MetaTrader password shows in the card and in the accounts', async () => {
  await sandbox.setBonus111('ACTIVE');
  await renderApp('authorized');
  await expect.element(text('••••••••')).toBeInTheDocument();
  await button('Edit: Password').click();
  await page.getByRole('textbox', { name: 'Your password' }).fill('QuietRiver#7');
  await sandbox.script({ path: '/account/v1/account/password', status: 500, times: 1 });
  await button('Save').click();
  await expect.element(text('Error generate MT password')).toBeVisible();
  await button('Save').click();
  await expect.element(button('Save')).not.toBeInTheDocument();
  expect(text('QuietRiver#7').query()).toBeNull();
  await button('Password').click();
  await expect.element(text('QuietRiver#7')).toBeVisible();
  expect(accountsWalletsStore.accounts.at(-1)?.password).toBe('QuietRiver#7');
});
