import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { leaveForMinutes } from './leaveForMinutes.ts';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

async function openSignedIn() {
  const app = await openApp();
  await signIn(app);
  return app;
}

/** Turns a row of cards from one to the next, and reads each. */
async function readCards(page: Page, first: string, count: number) {
  const texts = [first];
  const card = page.getByText(first, { exact: true });
  await card.waitFor();
  const { y = 0 } = (await card.boundingBox()) ?? {};
  for (const _ of Array.from({ length: count - 1 })) {
    await page.mouse.move(320, y);
    await page.mouse.down();
    await page.mouse.move(60, y, { steps: 5 });
    await page.mouse.up();
    // The row snaps again once it has arrived.
    await page.locator('[style*="scroll-snap-type: none"]').waitFor({ state: 'detached' });
    const text = await page.evaluate(
      (top) => document.elementFromPoint(40, top)?.textContent ?? '',
      y + 12,
    );
    texts.push(text);
  }
  return texts;
}

test('the customer sees accounts and wallets to the cent, and tops a demo account up', async () => {
  const { page, press } = await openSignedIn();
  expect(await readCards(page, '$12,480.55', 5)).toEqual([
    '$12,480.55',
    '€3,265.1',
    'IDR\u00a018,450,000',
    '$0',
    'Open new account',
  ]);
  expect(await readCards(page, '$10,000', 2)).toEqual(['$10,000', '€4,873.26']);

  await page.getByRole('button', { name: 'Add balance' }).last().click();
  await page.getByRole('textbox', { name: 'Amount' }).fill('126');
  await press('Confirm');
  await page.getByText('€4,999.26', { exact: true }).waitFor();

  await page.getByRole('tab', { name: 'Wallets' }).click();
  expect(await readCards(page, '$2,150', 3)).toEqual(['$2,150', '€640.75', 'IDR\u00a05,250,000']);
});

test('the next customer never sees a trace of the last', async () => {
  const app = await openSignedIn();
  const { page, press } = app;
  await page.getByText('$12,480.55').waitFor();

  await leaveForMinutes(page, 6);
  await press('Forget PIN');
  await press('Log Out');
  await page.getByText('Hello, Maya').waitFor({ state: 'detached' });
  await page.evaluate(() => {
    const seen: string[] = [];
    const look = () => {
      const text = document.body.textContent;
      if (text !== seen.at(-1)) seen.push(text);
      requestAnimationFrame(look);
    };
    look();
    Object.assign(window, { seen });
  });
  await signIn(app, { email: 'amira@velmora.test' });
  await page.getByText('$731.48').waitFor();
  await page.getByRole('tab', { name: 'Wallets' }).click();
  await page.getByText('AED\u00a01,200').waitFor();
  const seen = await page.evaluate(() => (window as unknown as { seen: string[] }).seen.join());
  expect(seen).toContain('Hello, Amira');
  expect(seen).not.toMatch(/Maya|demo@|12,480|Practice|2,150/);
});

test('a page zoomed to twice its size scrolls, and shows its texts whole', async () => {
  const app = await openApp();
  const { page } = app;
  await signIn(app);
  const deposit = page.getByRole('button', { name: 'Deposit', exact: true }).first();
  await deposit.waitFor();
  const widthOf = async () => (await deposit.boundingBox())?.width;
  const width = await widthOf();
  await page.setViewportSize({ width: 195, height: 422 });
  await expect.poll(() => page.evaluate('innerWidth')).toBe(195);
  // The button is drawn anew, if it is.
  await page.waitForTimeout(300);
  expect(await widthOf()).toBeCloseTo(width ?? 0, 0);
});
