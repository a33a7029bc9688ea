import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

const enterPin = async (page: Page, pin: string) => {
  await page.getByText('Enter your PIN code').waitFor();
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
};

test('a second tab signs another customer in: the first shows and stores nothing more of the last', async () => {
  const maya = await openApp();
  await signIn(maya, { pin: '2580' });
  await maya.page.getByText('$12,480.55').waitFor();

  const amira = await maya.openTab();
  await amira.press('Forget PIN');
  await amira.press('Log Out');
  await maya.page.getByText('Hello, Maya').waitFor({ state: 'detached' });
  await signIn(amira, { email: 'amira@velmora.test', pin: '1111' });
  await amira.page.getByText('$731.48').waitFor();

  // The first tab would renew its token now.
  await amira.page.request.post('/api/sandbox/expire-tokens');
  await maya.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await enterPin(maya.page, '1111');
  await maya.page.getByText('$731.48').waitFor();

  const third = await maya.openTab();
  await enterPin(third.page, '1111');
  await third.page.getByText('$731.48').waitFor();
  for (const { page } of [maya, amira, third]) {
    expect(await page.getByText('Hello, Amira').count()).toBe(1);
    expect(await page.getByText(/Maya/).count()).toBe(0);
  }
});

test('Crowns are spent once, and the tab that comes too late shows what is left', async () => {
  const first = await openApp();
  await signIn(first, { pin: '2580' });
  const second = await first.openTab();
  await enterPin(second.page, '2580');
  for (const { page, press } of [first, second]) {
    await press('Smart watch');
    await press('Crowns for cash');
    await press('Details');
    await page.getByRole('textbox').first().fill('24');
  }
  const order = async ({ page, press }: typeof first) => {
    await page.getByRole('button', { name: 'Order now', exact: true }).last().click();
    await press('Yes');
    await page.getByText('0.50', { exact: true }).last().waitFor();
  };
  await order(first);
  await first.page.getByText('Done!').waitFor();
  // What the first tab has spent is no trace of an order that never arrived.
  const lostLine = { path: '/gift-shop/v1/order-gift', drop: 'before', times: 1 };
  await second.page.request.post('/api/sandbox/script', { data: lostLine });
  await order(second);
  await second.page.getByText("We don't know yet whether this went through").waitFor();
  await second.press('Okay');
  // What is left is worth no money: there is nothing more to order.
  await second.page.getByRole('textbox').waitFor({ state: 'detached' });
});

test('a link of the sign-up opens in a tab of its own, and one PIN serves both', async () => {
  const first = await openApp();
  await first.press('Skip');
  await first.press('Sign up with Email');
  await first.field('Email').fill('nina@mail.test');
  await first.field('First name').fill('Nina');
  await first.field('Last name').fill('Berg');
  await first.press('Continue');
  await first.field('Password').fill('Nordlicht7');
  await first.press('Continue');
  await first.page.getByRole('form', { name: 'Confirm your email' }).waitFor();

  const { link = '' } = await first.lastMail();
  const second = await first.openTab(new URL(link).pathname + new URL(link).search);
  for (const title of ['Create a PIN', 'Confirm the PIN']) {
    await second.page.getByRole('heading', { name: title }).waitFor();
    await second.page.getByRole('textbox', { name: title }).pressSequentially('2580');
  }
  await second.press('Not now');
  await second.page.getByText('Hello, Nina').waitFor();
  await enterPin(first.page, '2580');
  await first.page.getByText('Hello, Nina').waitFor();
});

test('a sign-in that stopped before the PIN ends with the reload of its only tab', async () => {
  const { page, press, field } = await openApp();
  await press('Skip');
  await page.getByRole('link', { name: 'Log in' }).click();
  await field('Email').fill('demo@velmora.test');
  await field('Password').fill('Velmora2026');
  await press('Continue');
  await page.getByText('Create a PIN').waitFor();
  await page.reload();
  await page.getByRole('link', { name: 'Log in' }).waitFor();
});
