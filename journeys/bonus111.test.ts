import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('the first bonus is opened, traded, ended, and its profit taken out', async () => {
  const app = await openApp();
  const { page, press } = app;
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const clipboard = () => page.evaluate(() => navigator.clipboard.readText());
  const comeBack = async () => {
    await page.getByRole('tab', { name: 'Payments' }).click();
    await page.getByRole('tab', { name: 'Home' }).click();
  };
  await signIn(app);

  await press('Get $111');
  await press('Trade now');
  await page.getByRole('dialog').getByText('Download MetaTrader 5 app').waitFor();
  await page.keyboard.press('Escape');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await comeBack();
  await press('Copy text: Login');
  await expect.poll(clipboard).toMatch(/^\d{8}$/);
  await press('Copy text: Password');
  await expect.poll(clipboard).toMatch(/^\S{12}$/);

  const status = 'CLOSED_HAS_PROFIT';
  const data = { email: 'demo@velmora.test', status };
  await page.context().request.post('/api/sandbox/bonus111', { data });
  await comeBack();
  await page.getByText('Bonus Ended').waitFor();
  await press('Withdraw');
  await press('Max');
  await press('Confirm');
  await page.getByText('$88.92', { exact: true }).waitFor();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  await page.getByText('$2,218.92').waitFor();
});
