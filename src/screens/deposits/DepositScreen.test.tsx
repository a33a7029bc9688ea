import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { rootNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { pressAlert } from '@/testing/alerts';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
// Fetched before the clock of a test runs.
import './DepositScreen';

const gateway = (name: RegExp) => page.getByRole('radio', { name });
const proceed = page.getByRole('button', { name: 'Continue' });
const destination = page.getByRole('button', { name: /^Deposit to/ });

beforeEach(() => appState.logout());

async function open(account?: object, email = 'demo@velmora.test') {
  await signIn(email);
  await renderApp('authorized');
  rootNavigation.navigate('DepositScreen', { account } as never);
}

test('the first wallet is offered, and the gateways of one kind', async () => {
  await open();
  await expect.element(destination).toHaveAccessibleName('Deposit to Wallet USD');
  await expect.element(proceed).toBeDisabled();
  await gateway(/^Bank card/).click();
  await page.getByRole('tab', { name: 'Crypto' }).click();
  await expect.element(gateway(/^Bitcoin/)).toHaveTextContent(/BTC 0\.0002 - BTC 2/);
  expect(gateway(/^Bank card/).query()).toBeNull();
  await expect.element(proceed).toBeEnabled();
  await page.getByRole('tab', { name: 'All', exact: true }).click();
  await expect.element(gateway(/^Bank card/)).toBeChecked();
});

test('an account is shown as the backend has it now; one that is gone closes the screen', async () => {
  const account = { id: '580214467', type: 'account', currency: 'EUR', hasDepositBonus: false };
  await open(account);
  await expect.element(destination).toHaveAccessibleName('Deposit to Main MT5 Pro');
  rootNavigation.goBack();
  rootNavigation.navigate('DepositScreen', { account: { ...account, id: '1' } } as never);
  await expect
    .poll(() => sandbox.requests('/payments/v2/deposit-destinations-list'))
    .toHaveLength(2);
  await expect.poll(routeName).toBe('HomeTab');
});

test('some gateways are for verified customers only', async () => {
  await open(undefined, 'new@velmora.test');
  const wire = gateway(/^Wire transfer/);
  await expect.element(wire).toHaveTextContent('Verification required');
  await wire.click();
  await pressAlert('cancel');
  await expect.element(wire).not.toBeChecked();
  await wire.click();
  await pressAlert('verify');
  await expect.poll(routeName).toMatch(/Profile/);
});

test('without its form a gateway leads nowhere, and the next press tries again', async () => {
  await sandbox.script({
    path: '/ps-forms/v2/deposit/payment-form',
    times: 1,
    status: 200,
    body: { gatewayName: 'Phone wallet' },
  });
  await open();
  await gateway(/^Phone wallet/).click();
  await proceed.click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  expect(routeName()).toBe('DepositScreen');
  await proceed.click();
  await expect.poll(routeName).toBe('DepositFormScreen');
});

test('a payment page whose answer got lost is asked for once more, not anew', async () => {
  const path = '/payments/v3/create-deposit';
  const body = { message: 'Endpoint request timed out' };
  await sandbox.script({ path, times: 1, drop: 'after', status: 504, body });
  await open();
  await gateway(/^Bank card/).click();
  await proceed.click();
  // No doubt about money that nobody has paid yet.
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await proceed.click();
  await expect.poll(routeName).toBe('DepositWebViewScreen');
  const keys = (await sandbox.requests(path)).map(({ headers }) => headers['idempotency-key']);
  expect(keys).toEqual([keys[0], keys[0]]);
});

test('what a form is asked for stays chosen until it is there', async () => {
  await sandbox.script({ path: '/ps-forms/v2/deposit/payment-form', times: 1, held: 'form' });
  await open();
  await gateway(/^Phone wallet/).click();
  await proceed.click();
  await gateway(/^QR payment/).click();
  await expect.element(gateway(/^Phone wallet/)).toBeChecked();
  await destination.click();
  expect(page.getByRole('dialog').query()).toBeNull();
  await expect.element(destination).toHaveAccessibleName('Deposit to Wallet USD');
  await sandbox.release('form');
  await expect.poll(routeName).toBe('DepositFormScreen');
});

test('a gateway with many decimals and of no kind closes no other', async () => {
  const coins = {
    gatewayID: '1',
    name: 'Coins',
    limits: { minLimit: '0.003128571428571428', maxLimit: '2', currency: 'BTC' },
    processingProvider: 'PPP_UNKNOWN',
  };
  const other = { ...coins, gatewayID: '2', name: 'Others', paymentMethodType: 'PMT_CRYPTO' };
  const body = { gateways: [coins, other] };
  await sandbox.script({ path: '/ps-list/v3/deposit/gateways', status: 200, body });
  await open();
  await expect.element(gateway(/^Coins/)).toHaveTextContent(/BTC 0\.00312857 - BTC 2/);
  await page.getByRole('tab', { name: 'Crypto' }).click();
  await expect.element(gateway(/^Others/)).toBeVisible();
  expect(gateway(/^Coins/).query()).toBeNull();
});

test('a list of gateways that failed can be asked for again', async () => {
  const path = '/ps-list/v3/deposit/gateways';
  await sandbox.script({ path, times: 1, status: 500, held: 'gateways' });
  await open();
  await expect.element(destination).toHaveAccessibleName('Deposit to Wallet USD');
  await sandbox.release('gateways');
  await pressAlert('cancel');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect.element(gateway(/^Bank card/)).toBeVisible();
});
