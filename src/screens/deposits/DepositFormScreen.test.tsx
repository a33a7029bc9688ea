/*
 * Drives the deposit form in a browser, from signing in to the request that reaches the sandbox
 * backend. Most tests go through open(), which picks a gateway and, if asked, a destination. They
 * then fill fields by their labels and compare what the screen says with what deposits() recorded.
 * Scripts hold, refuse or lose single answers, which lets a test act in the middle of an order:
 * press twice, leave, or change the amount. A held answer has to be released before the order can
 * go on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { bannerStore } from '@/core/banners/bannerStore';
import { rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { button, field, text } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import type { FormDeposit } from './depositApi';
// Fetched before the clock of a test runs.
import './DepositFormScreen';
import './DepositScreen';

const createPath = '/payments/v3/create-deposit';
const calculatePath = '/payments/v2/calculate-deposit';

/**
 * A request is listed as soon as it arrives, even while its answer is held, so a test can wait for
 * it and then act before the release.
 */
const deposits = () => sandbox.requests(createPath);
/**
 * Asks the api and not the screen, so the balance is the one that the backend holds; undefined
 * when the request fails.
 */
const dollars = async () => {
  const answer = await api.fetchWallets();
  return isResponseError(answer) ? undefined : answer.data.items[0]?.balance;
};

// Each test begins signed out, and open() then signs in to the demo and draws the app.
beforeEach(() => appState.logout());

/** From the start of a deposit to the form of a gateway. */
async function open(gateway: RegExp, to?: RegExp) {
  await signInDemo();
  await renderApp('authorized');
  rootNavigation.navigate('DepositScreen');
  // A locator looks its element up when it is used, so the card is found anew after the
  // destination has changed.
  const card = page.getByRole('radio', { name: gateway });
  if (to) {
    await button(/^Deposit to/).click();
    await page.getByRole('dialog').getByText(to).click();
    // The button has to name the destination before the gateway is pressed, or the form might open
    // for the previous one.
    await expect.element(button(/^Deposit to/)).toHaveAccessibleName(to);
  }
  await card.click();
  await button('Continue').click();
  await expect.element(field('Amount')).toBeVisible();
}

test('a deposit is made as it was confirmed, once for a double press', async () => {
  await open(/^Phone wallet/);
  // The comma is the decimal mark, and the third decimal is cut off, not rounded: 25,509 becomes
  // 25.50. At 16,250 rupiah to the dollar that makes IDR 414,375.
  await field('Amount').fill('25,509');
  await field('Phone number').fill('+6281234567');
  await expect.element(text('IDR 414,375')).toBeVisible();
  // Two native clicks follow each other without a pause, so the second comes before the button can
  // be drawn as busy. It is isCreating in the store that turns it away.
  const press = button('Deposit').element() as HTMLElement;
  press.click();
  press.click();
  await expect.element(text('Success')).toBeVisible();
  await expect.element(text('$25.5')).toBeVisible();
  const [request, ...more] = await deposits();
  expect(more).toEqual([]);
  expect(request?.body).toEqual({
    amount: '25.50',
    currency: 'USD',
    destinationID: '7001201',
    destinationType: 'OT_WALLET',
    gatewayId: '105',
    formData: { amount: '25.50', phone: '+6281234567', withDepositBonus: 'false' },
    prefillDataConsent: true,
  });
});

test('who leaves before the money goes keeps it; who leaves later is told that it went', async () => {
  const fill = async () => {
    await field('Amount').fill('25');
    await field('Phone number').fill('+6281234567');
    await expect.element(text('IDR 406,250')).toBeVisible();
  };
  await open(/^Phone wallet/);
  await fill();
  // Typing has caused calculations already, so the one that Deposit makes is recognised by the
  // count growing by one.
  const calculated = (await sandbox.requests(calculatePath)).length;
  await sandbox.script({ path: calculatePath, times: 1, held: 'calculation' });
  await button('Deposit').click();
  await expect.poll(() => sandbox.requests(calculatePath)).toHaveLength(calculated + 1);
  // Leaving during the calculation stops the order: create() asks isAwaited() once more before it
  // sends anything.
  await button('Back').click();
  await sandbox.release('calculation');
  await button('Continue').click();
  await fill();
  expect(await deposits()).toEqual([]);

  await sandbox.script({ path: createPath, times: 1, held: 'deposit' });
  await button('Deposit').click();
  await expect.poll(deposits).toHaveLength(1);
  // Here the order is already out, so leaving no longer stops it; the customer learns the result
  // on the screen behind.
  await button('Back').click();
  await sandbox.release('deposit');
  await expect.element(text('Deposit: Success')).toBeVisible();
  await expect.element(text('$2,175').last()).toBeVisible();
});

test('who has left a deposit whose answer got lost is told that it went', async () => {
  await open(/^Phone wallet/);
  await field('Amount').fill('25');
  await field('Phone number').fill('+6281234567');
  // With drop: 'after' the backend carries out the order, but its answer is lost, so success has
  // to be found out in another way.
  await sandbox.script({ path: createPath, times: 1, held: 'deposit', drop: 'after' });
  await button('Deposit').click();
  await expect.poll(deposits).toHaveLength(1);
  await button('Back').click();
  await sandbox.release('deposit');
  await expect.element(text('Deposit: Success')).toBeVisible();
  expect(routeName()).toBe('DepositScreen');
});

test('a higher bonus that runs out while the form is open is promised no longer', async () => {
  await sandbox.set({ campaigns: { registrationBonus: 'active' } });
  await open(/^Phone wallet/);
  await bannerStore.fetchBanners();
  await expect.element(text(/^Trade more with/)).toBeVisible();
  await sandbox.set({ campaigns: { registrationBonus: 'off' } });
  // Moves the clock 73 hours ahead. Just Date is faked, so real timers go on and the expectation
  // can still retry.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 73 * 3_600_000 });
  await expect.element(text(/^Trade more with/)).not.toBeInTheDocument();
});

test('who comes back to the form sees what the money makes by then', async () => {
  await open(/^Phone wallet/);
  await sandbox.script({ path: calculatePath, status: 200, body: { convertedAmount: '999999' } });
  await field('Amount').fill('25');
  await expect.element(text('IDR 999,999')).toBeVisible();
  await sandbox.clearScripts();
  // Signals a return to the page. The amount has not changed, yet the form calculates again: 25 ×
  // 16,250 = 406,250.
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(text('IDR 406,250')).toBeVisible();
});

test('a deposit whose answer was lost is found, or else not made again in a new form', async () => {
  const order = async () => {
    await field('Amount').fill('25');
    await field('Phone number').fill('+6281234567');
    await sandbox.script({ path: createPath, times: 1, drop: 'after' });
    await button('Deposit').click();
  };
  await open(/^Phone wallet/);
  await order();
  await expect.element(text('Success')).toBeVisible();
  expect(await dollars()).toBe('2175.00');

  await button('Back').click();
  // With the money history failing too, the lost order cannot be looked up, and the app has to say
  // that it does not know.
  await sandbox.script({ path: '/money-history/v1/transactions', status: 500 });
  await order();
  await expect.element(text("We don't know yet whether this went through")).toBeVisible();
  await pressAlert('cancel');
  await expect.element(text('$2,200').last()).toBeVisible();
  await sandbox.clearScripts();
  await button('Back').click();
  await button('Continue').click();
  // The same gateway, amount and phone number again, in a form built anew. The app still asks
  // before it sends them, and leaving it at that shows the order already made.
  await page.getByRole('tab', { name: 'New' }).click();
  await field('Amount').fill('25');
  await field('Phone number').fill('+6281234567');
  await page.getByRole('checkbox', { name: 'Save data' }).click();
  await button('Deposit').click();
  await pressAlert('leave');
  await expect.element(text('Success')).toBeVisible();
  // The second order took 2175.00 to 2200.00; a third one would have made it 2225.00.
  expect(await dollars()).toBe('2200.00');
});

test('what is wrong is said at its field, or in passing', async () => {
  await open(/^Local bank/);
  await button('Deposit').click();
  // Being in the viewport matters here: after a failed order the form scrolls to the field at
  // fault.
  await expect.element(text('Please enter an amount')).toBeInViewport();
  await field('Amount').fill('5');
  await expect.element(text('Enter an amount from 9.24 to 9,230.76 USD')).toBeVisible();
  await field('Amount').fill('50');
  await page.getByRole('tab', { name: 'New' }).click();
  await field('Account holder').fill('Nobody');
  await field('Account number').fill('12');
  await button('Deposit').click();
  await expect.element(text('An account number has 8 to 16 digits')).toBeInViewport();
  await field('Account number').fill('12345678');
  await button('Deposit').click();
  await expect.element(text('Your bank does not answer. Please try again later.')).toBeVisible();
  // After a refusal the button is free again and the form stays open, so the same order can be
  // tried once more.
  await button('Deposit').click();
  await expect.poll(deposits).toHaveLength(2);
  expect(routeName()).toBe('DepositFormScreen');
});

test('limits that only the app has checked are named', async () => {
  // The calculation is scripted to succeed, so it is the app's own check that stops an amount of
  // 1, below the minimum of 3.08.
  await sandbox.script({ path: calculatePath, status: 200, body: { convertedAmount: '1' } });
  await open(/^QR payment/);
  await field('Amount').fill('1');
  await button('Deposit').click();
  await expect.element(text(/^Limits: \u2066?3.08 - 1,230.76\u2069? USD$/)).toBeVisible();
});

test('an order that is being sent can be changed neither by finger nor by keyboard', async () => {
  await open(/^QR payment/);
  await field('Amount').fill('50');
  await expect.element(text('IDR 812,500')).toBeVisible();
  const calculated = (await sandbox.requests(calculatePath)).length;
  await sandbox.script({ path: calculatePath, times: 1, held: 'calculation' });
  await button('Deposit').click();
  await expect.poll(() => sandbox.requests(calculatePath)).toHaveLength(calculated + 1);
  // force skips the wait for the button to be clickable. Focus and Enter then try the keyboard,
  // which blocking touches alone would not stop.
  await button('500 USD').click({ force: true });
  (button('500 USD').element() as HTMLElement).focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(field('Amount')).toHaveAttribute('readonly');
  await expect.element(field('Amount')).toHaveValue('50');
  await sandbox.release('calculation');
  await expect.poll(deposits).toHaveLength(1);
  expect((await deposits())[0]?.body).toMatchObject({ formData: { amount: '50' } });
});

test('every field of a form is filled in its own way', async () => {
  await open(/^Local bank/);
  await field('Amount').fill('50');
  await page.getByRole('tab', { name: 'New' }).click();
  await button(/^Your bank/).click();
  // The search ignores case, and the order below carries the option's key, island, not its title.
  await page.getByRole('searchbox').fill('TRUST');
  await expect.poll(() => page.getByRole('option').elements()).toHaveLength(1);
  await page.getByRole('option', { name: 'Island Trust' }).click();
  await button(/^Date of birth/).click();
  await page.getByRole('dialog').getByText('17', { exact: true }).click();
  await button('Confirm').click();
  // Saving is on to begin with, so one press withdraws the consent.
  await page.getByRole('checkbox', { name: 'Save data' }).click();
  await button('Deposit').click();
  await expect.poll(deposits).toHaveLength(1);
  const body = (await deposits())[0]?.body as FormDeposit;
  expect(body.prefillDataConsent).toBe(false);
  expect(body.formData).toMatchObject({ bank: 'island', holder: 'Maya Santoso' });
  // The date travels in seconds, while Date takes milliseconds. getDate() reads the day in local
  // time, as it was picked.
  expect(new Date(Number(body.formData.birth_date) * 1000).getDate()).toBe(17);
});

test('the bonus is for accounts that earn it, and for whoever wants it', async () => {
  await open(/^Saved bank card/, /Main/);
  const bonus = page.getByRole('switch', { name: 'Get bonus' });
  await expect.element(bonus).toBeChecked();
  await expect.element(page.getByText('+30% bonus').last()).toBeVisible();
  await button('500 USD').click();
  await expect.element(text('$250').first()).toBeVisible();

  await text('I have a promo code').click();
  await field('Promo code').fill('nothing');
  await button('Activate').click();
  await expect.element(text('This promo code does not exist.')).toBeVisible();
  await field('Promo code').fill('WELCOME');
  // Enter in the field activates the code just as the button does.
  await userEvent.keyboard('{Enter}');
  await button('Deposit now').click();
  const higher = page.getByRole('switch', { name: 'Get +60% bonus' });
  await expect.element(higher).toBeChecked();
  await button('Deposit').click();
  await expect.poll(deposits).toHaveLength(1);
  expect((await deposits())[0]?.body).toMatchObject({ formData: { withDepositBonus: 'true' } });
});

test('who is quicker than the offer gets the bonus that is on by itself', async () => {
  // The first offer is held back, so Deposit is pressed before the store knows whether the bonus
  // is on. readBonus() waits for that offer, and the order goes out with 'true'.
  await sandbox.script({ path: '/deposit-bonus/v1/widget', held: 'offer' });
  await open(/^Saved bank card/, /Main/);
  await button('Deposit').click();
  await expect.element(button('Deposit')).toHaveAttribute('aria-busy', 'true');
  await sandbox.release('offer');
  await expect.poll(deposits).toHaveLength(1);
  expect((await deposits())[0]?.body).toMatchObject({ formData: { withDepositBonus: 'true' } });
});

test('a bonus that is on by itself is still so when its offer comes after a refusal', async () => {
  await sandbox.script({ path: '/deposit-bonus/v1/widget', status: 500 });
  await open(/^Phone wallet/, /Gold & oil/);
  await field('Amount').fill('25');
  await field('Phone number').fill('+6281230000');
  await button('Deposit').click();
  await expect.poll(deposits).toHaveLength(1);
  await expect.element(button('Deposit')).toHaveAttribute('aria-busy', 'false');
  await sandbox.clearScripts();
  // The failed offers left isInitialFetchBonus set. The new amount leads to another calculation
  // and so to another request for the offer, and the first one to succeed still turns the switch
  // on.
  await field('Amount').fill('30');
  await expect.element(page.getByRole('switch', { name: 'Get bonus' })).toBeChecked();
  await expect.element(page.getByText(/^Add \u2066€430.75\u2069/)).toBeVisible();
});

test('another destination has another currency, and maybe no bonus', async () => {
  await open(/^QR payment/, /Main/);
  await field('Amount').fill('50');
  await expect.element(page.getByRole('switch', { name: 'Get bonus' })).toBeVisible();
  await button(/^Deposit to/).click();
  await page.getByRole('dialog').getByText('EUR').first().click();
  await expect.element(text('50 EUR').last()).toBeVisible();
  // query() does not wait, so the new currency is awaited first as the sign that the destination
  // has changed.
  expect(page.getByRole('switch').query()).toBeNull();
  rootNavigation.goBack();
  // The choice also went into the flow's store, which is why the screen behind names the new
  // wallet.
  await expect.element(button('Deposit to Wallet EUR')).toBeVisible();
});
