import { expect, test } from 'vitest';
import type { RecordedRequest } from '../sandbox/world.ts';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';
import { waitForBalance } from './waitForBalance.ts';

/** From the home tab to the gateway's next step. */
async function startDeposit(gateway: RegExp) {
  const app = await openApp();
  await signIn(app);
  const { page, press } = app;
  await page.getByText('$12,480.55').waitFor();
  await page.getByRole('button', { name: 'Deposit', exact: true }).last().click();
  await page.getByRole('radio', { name: gateway }).click();
  await press('Continue');
  return {
    ...app,
    amount: page.getByRole('textbox', { name: 'Amount' }),
    provider: page.frameLocator('iframe'),
    async countDeposits() {
      const answer = await page.request.get('/api/sandbox/requests');
      const requests: RecordedRequest[] = await answer.json();
      return requests.filter(({ path }) => path === '/payments/v3/create-deposit').length;
    },
  };
}

test('a card is charged on the page of its provider', async () => {
  const { page, press, amount, provider, countDeposits } = await startDeposit(/^Bank card/);
  await provider.getByLabel('Amount, USD').fill('120.50');
  await provider.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByText('Success', { exact: true }).waitFor();
  await page.getByText('$120.5', { exact: true }).waitFor();
  await press('Check transaction');
  await waitForBalance(page, '$2,270.5');
  expect(await countDeposits()).toBe(1);

  // The provider's pages have left entries in the browser's history.
  await page.getByRole('tab', { name: 'Payments' }).click();
  await press('Transfer');
  await amount.waitFor();
  await page.goBack();
  await page.getByRole('heading', { name: 'Transactions' }).waitFor();
});

test('a form leads to a bank, and a reload there makes no second deposit', async () => {
  const { page, press, amount, provider, countDeposits } = await startDeposit(/^Local bank/);
  await amount.fill('200');
  await press('Deposit');
  await provider.getByText('3,250,000 IDR').waitFor();
  await page.reload();
  for (const digit of '2580') await press(digit);
  await page.getByText('$12,480.55').waitFor();
  expect(await countDeposits()).toBe(1);

  await page.getByRole('button', { name: 'Deposit', exact: true }).last().click();
  await page.getByRole('radio', { name: /^Local bank/ }).click();
  await press('Continue');
  await amount.fill('40');
  await press('Deposit');
  await provider.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByText('$40', { exact: true }).waitFor();
  await press('Check transaction');
  await waitForBalance(page, '$2,190');
});

test('the back button leads from a form to the home tab and out, without a touch in between', async () => {
  const { page, amount } = await startDeposit(/^Local bank/);
  const readEntry = () => page.evaluate(() => navigation.currentEntry?.index ?? 0);
  await amount.fill('200');
  const entry = await readEntry();
  await page.goBack();
  await page.getByRole('radio', { name: /^Local bank/ }).waitFor();
  await page.goBack();
  await page.getByText('$12,480.55').waitFor();
  // An entry that was added meanwhile would take the next press out of the app.
  expect(await readEntry()).toBe(entry - 2);
  await page.goForward();
  expect(await readEntry()).toBe(entry - 1);
  await page.goBack();
  await page.waitForURL('about:blank');
});

test('coins arrive after a while', async () => {
  const { page, press, amount } = await startDeposit(/^Bitcoin/);
  await amount.fill('150');
  await page.getByText('BTC 0.00234', { exact: true }).waitFor();
  await press('Deposit');
  await press('I made the payment');
  await page.getByText('Payment is in process').waitFor();
  await press('Check transaction');
  await page.request.post('/api/sandbox/clock', { data: { ms: 60_000 } });
  await waitForBalance(page, '$2,300');
});

test('an exchanger takes the money outside the app', async () => {
  const { page, press } = await startDeposit(/^Trusted exchanger/);
  const [exchanger] = await Promise.all([page.waitForEvent('popup'), press('Go to the exchanger')]);
  await exchanger.getByLabel('Amount, USD').fill('75');
  await exchanger.getByRole('button', { name: 'Pay' }).click();
  await exchanger.getByText('75 USD are in your wallet.').waitFor();
  await exchanger.close();
  await press('Back');
  await press('Back');
  await waitForBalance(page, '$2,225');
});
