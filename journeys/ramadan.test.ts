import { test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('a stranger joins the Ramadan campaign by a deposit and comes back as a participant', async () => {
  const app = await openApp();
  const { page, press } = app;
  const standing = { email: 'demo@velmora.test', stage: 'Trading day', participant: 'Stranger' };
  await page.request.post('/api/sandbox/ramadan', { data: standing });
  await signIn(app);
  await press('Ramadan Kareem:\nWin $300 daily');
  await page.getByRole('button', { name: 'Join now', exact: true }).last().click();
  await page.getByRole('heading', { name: 'Welcome to Ramadan Kareem 2026!' }).waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await press('Deposit to join');
  await page.getByRole('radio', { name: /^Bank card/ }).click();
  await press('Continue');
  const provider = page.frameLocator('iframe');
  await provider.getByLabel('Amount, USD').fill('10');
  await provider.getByRole('button', { name: 'Pay', exact: true }).click();
  await page.getByText('Success', { exact: true }).waitFor();
  await press('Check transaction');
  await press("Let's go!");
  await page.getByRole('heading', { name: 'Ramadan Challenge' }).waitFor();
});
