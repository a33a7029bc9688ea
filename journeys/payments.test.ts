import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import type { RecordedRequest } from '../sandbox/world.ts';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

async function openSignedIn() {
  const app = await openApp();
  await signIn(app);
  const { page, press } = app;
  const { request } = page.context();
  return {
    ...app,
    request,
    row: (name: RegExp) => page.getByRole('button', { name }).first(),
    requests: async (path: string) => {
      const answer = await request.get('/api/sandbox/requests');
      return ((await answer.json()) as RecordedRequest[]).filter((item) => item.path === path);
    },
    async cancelWithdrawal() {
      await page.getByRole('button', { name: /^Withdrawal.*Pending/ }).click();
      await press('Cancel operation');
      await press('Confirm');
    },
    /** Waits until the wallet on the home tab holds so much. */
    async seeUsdWallet(balance: string) {
      await page.getByRole('tab', { name: 'Home' }).click();
      await page.getByRole('tab', { name: 'Wallets' }).click();
      await page.getByText(balance, { exact: true }).filter({ visible: true }).waitFor();
    },
  };
}

test('the customer finds a withdrawal, cancels it, and has the money back', async () => {
  const { page, press, row, requests, cancelWithdrawal, seeUsdWallet } = await openSignedIn();
  await seeUsdWallet('$2,150');
  await page.getByRole('tab', { name: 'Payments' }).click();
  await press('Filters');
  await page.getByRole('button', { name: /^To / }).click();
  await page.getByText('15', { exact: true }).click();
  await press('Confirm');
  await page.getByRole('button', { name: /^Transaction type/ }).click();
  await page.getByRole('option', { name: 'Withdraw' }).click();
  await page.getByRole('button', { name: 'Account / Wallet' }).click();
  await page.getByRole('checkbox', { name: /^Wallet USD/ }).click();
  await press('Set');
  await press('Submit');
  await row(/^Deposit.*Completed/).waitFor({ state: 'detached' });
  const { body } = (await requests('/money-history/v1/transactions')).at(-1) ?? {};
  expect(body).toMatchObject({
    filter: {
      transactionTypes: ['out'],
      walletIDs: ['7001201'],
      timeframe: { to: `15/01/${new Date().getFullYear() + 1}` },
    },
  });

  await Promise.all([page.getByText('Withdrawal cancelled').waitFor(), cancelWithdrawal()]);
  await row(/^Withdrawal.*Cancelled.*-\$250/).waitFor();
  await seeUsdWallet('$2,400');
});

test('a cancel whose answer is lost is not sent again, and the app tells what became of it', async () => {
  const { page, row, request, requests, cancelWithdrawal, seeUsdWallet } = await openSignedIn();
  const path = '/money-history/v1/cancel-transaction';
  await request.post('/api/sandbox/script', { data: { path, drop: 'after' } });
  await page.getByRole('tab', { name: 'Payments' }).click();
  await cancelWithdrawal();
  await page.getByText('Withdrawal cancelled').waitFor();
  await row(/^Withdrawal.*Cancelled/).waitFor();
  await seeUsdWallet('$2,400');
  expect(await requests(path)).toHaveLength(1);
});

test('the same transfer in two tabs at the same moment is one', async () => {
  const { openTab, ...first } = await openSignedIn();
  const second = await openTab();
  for (const digit of '2580') await second.press(digit);
  const tabs = [first, second];
  for (const { page, press } of tabs) {
    await page.getByRole('tab', { name: 'Payments' }).click();
    await press('Transfer');
    await page.getByRole('textbox', { name: 'Amount' }).fill('100');
    await press('Continue');
    await page.getByRole('button', { name: 'Submit' }).and(page.locator(':enabled')).waitFor();
  }
  const moment = Date.now() + 500;
  const pressAt = (button: HTMLElement | SVGElement, at: number) =>
    setTimeout(() => (button as HTMLElement).click(), at - Date.now());
  await Promise.all(
    tabs.map(({ page }) => page.getByRole('button', { name: 'Submit' }).evaluate(pressAt, moment)),
  );
  const success = (page: Page) => page.getByRole('heading', { name: 'Success' });
  // The second tab asks.
  await Promise.any(tabs.map(({ press }) => press('Leave it at that')));
  for (const { page } of tabs) await success(page).waitFor();
  await first.press('Back');
  await first.page.getByText('$2,050').waitFor();
});

test('who closes the app during a transfer, and makes it again, is asked whether it is another one', async () => {
  const { page, press, request, requests, seeUsdWallet } = await openSignedIn();
  const path = '/internal-transfers/v1/internal-transfer';
  const data = { path, method: 'POST', held: 'transfer' };
  const transfer = async () => {
    await page.getByRole('tab', { name: 'Payments' }).click();
    await press('Transfer');
    await page.getByRole('textbox', { name: 'Amount' }).fill('100');
    await press('Continue');
    await press('Submit');
  };
  await request.post('/api/sandbox/script', { data });
  await transfer();
  await expect.poll(() => requests(path)).toHaveLength(1);
  await page.reload();
  await request.post('/api/sandbox/release/transfer');
  for (const digit of '2580') await press(digit);
  await seeUsdWallet('$2,050');
  await transfer();
  await page.getByText('This has gone through once').waitFor();
  await press('Leave it at that');
  await page.getByRole('heading', { name: 'Success' }).waitFor();
  expect(await requests(path)).toHaveLength(1);
});
