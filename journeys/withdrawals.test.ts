import { expect, test } from 'vitest';
import type { RecordedRequest } from '../sandbox/world.ts';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';
import { waitForBalance } from './waitForBalance.ts';

/** From the home tab to the first screen of a money operation. */
async function start(action: 'Withdraw' | 'Transfer', email?: string) {
  const app = await openApp();
  await signIn(app, { email });
  const { page } = app;
  await page.getByRole('tab', { name: 'Payments' }).click();
  await page.getByRole('button', { name: action, exact: true }).last().click();
  return {
    ...app,
    provider: page.frameLocator('iframe'),
    async giveCode() {
      await page.getByRole('textbox', { name: 'Enter code' }).fill('123456');
      await app.press('Confirm');
    },
    async count(path: string) {
      const answer = await page.request.get('/api/sandbox/requests');
      const requests: RecordedRequest[] = await answer.json();
      return requests.filter((request) => request.path === path && request.method === 'POST')
        .length;
    },
  };
}

test('to a bank card, with the code of an e-mail', async () => {
  const { page, press, giveCode } = await start('Withdraw');
  await page.getByRole('radio', { name: /^Bank card/ }).click();
  await press('Continue');
  await press('To');
  await page.getByRole('radio', { name: /4821/ }).click();
  await page.getByRole('textbox', { name: 'Withdrawal amount' }).fill('120');
  await press('Confirm');
  await giveCode();
  await page.getByText('Payment is in process').waitFor();
  await page.getByText('$120', { exact: true }).waitFor();
  await press('Check transaction');
  await waitForBalance(page, '$2,030');
});

test('on the page of a provider', async () => {
  const { page, press, provider, giveCode } = await start('Withdraw');
  await page.getByRole('radio', { name: /^Online wallet/ }).click();
  await press('Continue');
  await giveCode();
  await provider.getByRole('button', { name: 'Decline' }).click();
  await page.getByText('Payment failed').waitFor();
  await press('Try again');
  await giveCode();
  await provider.getByLabel('Amount, USD').fill('75.50');
  await provider.getByRole('button', { name: 'Withdraw' }).click();
  await page.getByText('Payment is in process').waitFor();
  await page.getByText('$75.5', { exact: true }).waitFor();
  await press('Check transaction');
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  await page.getByText('$2,074.5', { exact: true }).waitFor();
});

test('by a form, with a second factor and a code, and a reload makes no second one', async () => {
  const { page, press, giveCode, count } = await start('Withdraw', 'secured@velmora.test');
  await page.getByRole('radio', { name: /^Phone wallet/ }).click();
  await press('Continue');
  await page.getByRole('textbox', { name: 'Amount' }).fill('50000');
  await page.getByRole('textbox', { name: 'Phone number' }).fill('+6281234567');
  await press('Withdrawal');
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').fill('123456');
  await sheet.getByRole('button', { name: 'Confirm' }).click();
  await sheet.waitFor({ state: 'hidden' });
  await giveCode();
  await page.getByText('Payment is in process').waitFor();
  const path = '/payments/v3/create-withdrawal';
  const before = await count(path);
  await page.reload();
  for (const digit of '2580') await press(digit);
  await waitForBalance(page, 'NGN 300,000');
  expect(await count(path)).toBe(before);
});

test('a transfer, and the same once more', async () => {
  const { page, press, count } = await start('Transfer');
  await page.getByRole('textbox', { name: 'Amount' }).fill('100');
  for (const button of ['Continue', 'Repeat']) {
    await press(button);
    await press('Submit');
    await page.getByText('Success', { exact: true }).waitFor();
  }
  await press('Okay');
  await waitForBalance(page, '$1,950');
  expect(await count('/internal-transfers/v1/internal-transfer')).toBe(2);
});
