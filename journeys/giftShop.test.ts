import { test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('a shirt is saved for, ordered in a size, and found in the history; Crowns become dollars', async () => {
  const app = await openApp();
  await signIn(app);
  const { page, press } = app;
  await press('Smart watch');
  await press('Velmora T-shirt');
  await press('Target');
  await press('Yes');
  await page.getByText('24.50').last().waitFor();
  await press('Velmora T-shirt');
  await press('Details');

  await press('Size');
  await page.getByRole('option', { name: 'M', exact: true }).click();
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await field('Postal code').fill('10115');
  await field('Address').fill('Long Street 5');
  await page.getByRole('button', { name: 'Order now', exact: true }).first().click();
  await press('Confirm');
  await press('Order history');
  await page.getByText('-15.00').waitFor();

  await page.getByRole('tab', { name: 'Gift lists' }).click();
  await press('Crowns for cash');
  await press('Details');
  await field('52 crowns').fill('6');
  const exchange = async () => {
    await page.getByRole('button', { name: 'Order now', exact: true }).last().click();
    await press('Yes');
  };
  const lostLine = { path: '/gift-shop/v1/order-gift', drop: 'before', times: 1 };
  await page.request.post('/api/sandbox/script', { data: lostLine });
  await exchange();
  await page.getByText("We don't know yet whether this went through").waitFor();
  await press('Okay');
  await exchange();
  await press('Order history');
  await page.getByText('-6.00').waitFor();
});
