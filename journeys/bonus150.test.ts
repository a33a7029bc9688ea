import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('the challenge leads from its banner to the money', async () => {
  const app = await openApp();
  const { page, press } = app;
  const moveTo = (stage: string) =>
    page.context().request.post('/api/sandbox/bonus150', {
      data: { email: 'demo@velmora.test', stage },
    });
  await signIn(app);

  await press('Learn more');
  // It stands there for seconds only.
  await Promise.all([
    page.getByText('Preparing your account').waitFor({ state: 'attached' }),
    press('Start the challenge'),
  ]);
  await page.getByText('The challenge has started!').waitFor();
  await press("Let's go");
  await page.getByText('Velmora-Real').waitFor();

  await page.getByRole('button', { name: 'Sign in to MetaTrader 5' }).click();
  await press('Follow guide');
  await press('Next');
  await press('Next lesson');
  await page.getByRole('heading', { name: 'Day 1: Lesson 2' }).waitFor();
  await press('Back');

  await moveTo('Day 2');
  await press('Back');
  await page.getByText('Bonus $150').first().click();
  await page.getByRole('tab', { name: 'Day 1', exact: true }).click();
  await page.getByText('You reached this day’s goal').waitFor();

  await moveTo('Day 5');
  await press('Back');
  await press('Boosters');
  await press('Claim');
  await page.getByText('The money is ready!').waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Trade now' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await moveTo('Ended with profit');
  await press('Back');
  await page.getByRole('button', { name: 'Spin the reel' }).dblclick();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
  await press('Spin now');
  await press('Choose how to withdraw');
  await press('Withdraw now');
  const amount = await page.getByRole('textbox', { name: 'Amount' }).inputValue();
  await press('Confirm');
  await page.getByText('You have withdrawn all your profit from Bonus $150.').waitFor();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  const balance = 2150 + Number(amount.slice(1));
  const shown = balance.toLocaleString('en-US', { maximumFractionDigits: 2 });
  await expect.poll(() => page.getByText(`$${shown}`, { exact: true }).isVisible()).toBe(true);
});
