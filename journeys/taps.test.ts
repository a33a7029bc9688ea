import { expect, test } from 'vitest';
import type { RecordedRequest } from '../sandbox/world.ts';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('five impatient taps order one gift, and leave the thanks to be read', async () => {
  const app = await openApp();
  await signIn(app);
  const { page, press } = app;
  await press('Smart watch');
  await press('Velmora T-shirt');
  await press('Details');
  await press('Size');
  await page.getByRole('option', { name: 'M', exact: true }).click();
  for (const [name, value] of Object.entries({
    'Postal code': '10115',
    Address: 'Long Street 5',
  })) {
    await page.getByRole('textbox', { name, exact: true }).fill(value);
  }
  await page.getByRole('button', { name: 'Order now', exact: true }).first().click();
  const confirm = page.getByRole('button', { name: 'Confirm', exact: true });
  await confirm.click({ trial: true });
  const { x = 0, y = 0 } = (await confirm.boundingBox()) ?? {};
  for (let left = 5; left > 0; left--) {
    await page.touchscreen.tap(x + 30, y + 20);
    await page.waitForTimeout(300);
  }
  await page.getByRole('button', { name: 'Order history' }).waitFor();
  const requests: RecordedRequest[] = await (
    await page.request.get('/api/sandbox/requests')
  ).json();
  expect(requests.filter(({ path }) => path === '/gift-shop/v1/order-gift')).toHaveLength(1);
});

test('the finger that holds a failed question chooses nothing of what comes up under it', async () => {
  const app = await openApp();
  await signIn(app);
  const { page, press } = app;
  await press('AI assistant');
  await page.getByRole('textbox').fill('Please fail');
  await press('Send');
  await page.getByRole('button', { name: 'Resend' }).waitFor();
  const { x = 0, y = 0 } = (await page.getByText('Please fail').boundingBox()) ?? {};
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: { x: number; y: number }[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', [{ x: x + 10, y: y + 10 }]);
  await page.waitForTimeout(1000);
  await touch('touchEnd', []);
  await page.waitForTimeout(500);
  await page.getByRole('button', { name: 'Delete', exact: true }).waitFor();
});
