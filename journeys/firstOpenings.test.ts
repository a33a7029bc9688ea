import type { Page } from 'playwright';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

/** By tab: what is pressed there, and on the screens behind it, with the title that comes. */
const ways: Record<string, Record<string, string>[]> = {
  Payments: [
    { Deposit: 'Deposit' },
    { Withdraw: 'Withdraw' },
    { Transfer: 'Internal transfer' },
    { Filters: 'Filters' },
  ],
  Trade: [],
  Vuzeduvoz: [
    { 'Strategy details: Silk Road Gold': 'Preview' },
    { 'Finish draft: Kestrel Scalper': 'Start copying' },
  ],
  Home: [
    { 'See all': 'Accounts', Add: 'Open account' },
    { 'More: Main': 'Main' },
    { 'See more: Demo contests are here!': 'Contests', 'Spring Cup': 'Contest' },
    { 'Open Zuziziro': 'Zuziziro' },
    { 'Learn more': 'Bonus $150' },
    { Profile: 'Profile', 'PIN code': 'Change PIN' },
    { Profile: 'Profile', Password: 'Change password' },
    { Profile: 'Profile', 'Login history': 'Login history' },
    { Profile: 'Profile', Email: 'Email' },
    { Profile: 'Profile', 'Delete account': 'Delete account' },
  ],
};

/** Collects what the browser shows from now on. */
async function film(page: Page) {
  const session = await page.context().newCDPSession(page);
  const frames: Buffer[] = [];
  session.on('Page.screencastFrame', ({ data, sessionId }) => {
    frames.push(Buffer.from(data, 'base64'));
    session.send('Page.screencastFrameAck', { sessionId }).catch(() => {});
  });
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await session.send('Page.startScreencast', { format: 'jpeg', quality: 50 });
  return frames;
}

/** Where each screen has its header there is but one colour. */
async function isEmpty(frame: Buffer) {
  const header = sharp(frame).extract({ left: 0, top: 0, width: 390, height: 70 });
  const { channels } = await header.stats();
  return channels.every(({ min, max }) => max - min < 30);
}

test.each([
  { when: 'ten seconds after the sign-in', saveData: false, restMs: 10_000 },
  { when: 'with nothing fetched ahead', saveData: true, restMs: 0 },
])('no first opening shows an empty page: $when', { timeout: 180_000 }, async (phone) => {
  const app = await openApp();
  const { page } = app;
  await page.addInitScript((value) => {
    Object.defineProperty(Reflect.get(navigator, 'connection'), 'saveData', { value });
  }, phone.saveData);
  await page.reload();
  await signIn(app);
  await page.getByText('Velmora Partner Contest').waitFor();
  await page.waitForTimeout(phone.restMs);
  const frames = await film(page);
  const title = (name: string) => page.getByRole('heading', { name, exact: true }).first();
  for (const [tab, screens] of Object.entries(ways)) {
    await page.getByRole('tab', { name: tab, exact: true }).click();
    await title(tab === 'Home' ? 'Hello, Maya' : tab).waitFor();
    for (const way of screens) {
      for (const [name, heading] of Object.entries(way)) {
        await page.getByRole('button', { name }).first().click();
        await title(heading).waitFor();
      }
      for (const _ of Object.keys(way)) await app.press('Back');
    }
  }
  await app.press('AI assistant');
  await title('AI assistant').waitFor();
  expect(frames.length).toBeGreaterThan(50);
  const empty = await Promise.all(frames.map(isEmpty));
  expect(empty.filter(Boolean)).toEqual([]);
});
