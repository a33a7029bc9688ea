import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { leaveForMinutes } from './leaveForMinutes.ts';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

const pin = '7391';

/** The PIN on its own: longer numbers and ids may hold the same digits by chance. */
const pinAlone = /(?<![\w.+/-])7391(?![\w+/-])/;

/** Notes what the customer could have read in each frame, from the first one on. */
async function watchFrames(page: Page) {
  await page.addInitScript(() => {
    const frames = new Set<string>();
    const look = () => {
      for (let y = 20; y < innerHeight; y += 40) {
        const text = document.elementFromPoint(innerWidth / 4, y)?.textContent ?? '';
        if (text.length < 100) frames.add(text);
      }
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
    Object.assign(window, { frames });
  });
  return () => page.evaluate(() => [...(window as unknown as { frames: Set<string> }).frames]);
}

/** Two quick thumbs: each comes down while the other still rests on its key. */
async function enterByThumbs(page: Page, digits: string) {
  const session = await page.context().newCDPSession(page);
  let resting: { x: number; y: number; id: number }[] = [];
  for (const [id, digit] of [...digits].entries()) {
    const key = await page.getByRole('button', { name: digit, exact: true }).boundingBox();
    if (!key) throw new Error(`No key shows ${digit}`);
    const finger = { x: key.x + key.width / 2, y: key.y + key.height / 2, id };
    const touchPoints = [...resting.slice(-1), finger];
    await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    resting = touchPoints;
  }
  await session.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await page.getByText('Enter your PIN code').waitFor({ state: 'detached' });
}

test('nothing leads past the PIN lock, and nothing tells the PIN', async () => {
  const app = await openApp();
  const { page } = app;
  const log: string[] = [];
  page.on('console', (line) => log.push(line.text()));
  const home = page.getByText('Hello, Maya');
  const lock = page.getByText('Enter your PIN code');

  await signIn(app, { pin });
  await home.waitFor();
  expect(await lock.count()).toBe(0);

  const readFrames = await watchFrames(page);
  for (const path of ['/', '/history']) {
    await page.goto(path);
    await lock.waitFor();
    await page.goBack();
    await lock.waitFor();
    await page.evaluate(() => {
      new BroadcastChannel('velmora-push').postMessage('<h1>Read me</h1>');
      new BroadcastChannel('velmora-links').postMessage('https://velmora.test/history');
    });
    await expect.poll(readFrames).toContain('Enter your PIN code');
    await page.waitForTimeout(500);
    const frames = await readFrames();
    expect(frames.join()).not.toMatch(/Hello|\$|Payments|Read me/);
  }

  for (const digit of pin) {
    const key = page.getByRole('button', { name: digit, exact: true });
    await key.click({ position: { x: 8, y: 28 } });
  }
  await lock.waitFor({ state: 'detached' });

  await page.evaluate(() => setTimeout(() => Promise.reject(new Error('Broken on purpose')), 0));
  const readReports = async () => (await page.request.get('/api/sandbox/reports')).text();
  await expect.poll(readReports).toContain('Broken on purpose');
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).toContain('protected\\\\appPin');
  for (const text of [log.join('\n'), await readReports(), stored, page.url()]) {
    expect(text).not.toMatch(pinAlone);
  }
  // Reports name the pressed controls by their labels.
  expect(await readReports()).not.toMatch(/aria-label=\W*\d\W/);
});

test('the locked app can be neither printed nor copied', async () => {
  const app = await openApp();
  const { page } = app;
  await signIn(app, { pin });
  await page.getByText('$12,480.55').waitFor();
  const readable = () => page.locator('body').innerText();
  expect(await readable()).toContain('Hello, Maya');
  await leaveForMinutes(page, 6);
  await page.getByText('Enter your PIN code').waitFor();
  expect(await page.title()).toBe('Velmora');
  await page.emulateMedia({ media: 'print' });
  expect(await readable()).not.toMatch(/Maya|\$|Deposit/);
  for (const digit of pin) await page.getByRole('button', { name: digit, exact: true }).click();
  await expect.poll(readable).toContain('Hello, Maya');
});

test('the PIN can be typed on a phone that lies on its side', async () => {
  const app = await openApp();
  const { page } = app;
  const title = page.getByText('Enter your PIN code');
  const tap = async (digits: string) => {
    await title.waitFor();
    for (const digit of digits) {
      // A tap goes where the key shows: nothing is scrolled for it.
      const key = await page.getByRole('button', { name: digit, exact: true }).boundingBox();
      if (!key) throw new Error(`No key shows ${digit}`);
      await page.touchscreen.tap(key.x + key.width / 2, key.y + key.height / 2);
    }
    await title.waitFor({ state: 'detached' });
  };
  await signIn(app, { pin: '7890' });
  await page.getByText('Hello, Maya').waitFor();
  await page.setViewportSize({ width: 844, height: 342 });
  await page.reload();
  await tap('7890');
  await page.getByText('Hello, Maya').waitFor();
});

test('who opens the lock by keyboard goes on where they were, and finds no digit of the PIN there', async () => {
  const app = await openApp();
  const { page } = app;
  const lock = page.getByText('Enter your PIN code');
  const enter = async () => {
    await lock.waitFor();
    await page.keyboard.type(pin);
    await lock.waitFor({ state: 'detached' });
  };
  await signIn(app, { pin });
  await page.getByText('Hello, Maya').waitFor();
  await page.reload();
  await enter();
  const focused = page.locator(':focus');
  await expect.poll(() => focused.textContent()).toBe('Hello, Maya');

  await page.getByRole('tab', { name: 'Payments' }).click();
  await app.press('Transfer');
  const amount = page.getByRole('textbox', { name: 'Amount', exact: true });
  await amount.press('5');
  await leaveForMinutes(page, 6);
  await enter();
  await expect.poll(() => focused.getAttribute('aria-label')).toBe('Amount');
  expect(await amount.inputValue()).toBe('5');
});

test('a link opens once, whatever the customer does next', async () => {
  const app = await openApp();
  const { page } = app;
  const home = page.getByText('Hello, Maya');
  const deposit = page.getByRole('heading', { name: 'Deposit', exact: true });
  await signIn(app, { pin });
  await home.waitFor();

  await page.goto('/user/deposit');
  await enterByThumbs(page, pin);
  await deposit.waitFor();
  await page.goBack();
  await home.waitFor();
  await page.reload();
  await enterByThumbs(page, pin);
  await home.waitFor();
  expect(await deposit.count()).toBe(0);
});

test('wrong PINs count on through a reload, until the right one', async () => {
  const app = await openApp();
  const { page } = app;
  const lock = page.getByText('Enter your PIN code');
  const enter = async (digits: string) => {
    await lock.waitFor();
    for (const digit of digits)
      await page.getByRole('button', { name: digit, exact: true }).click();
  };
  await signIn(app, { pin });
  await page.getByText('Hello, Maya').waitFor();

  await page.reload();
  await enter(`0000111122223333${pin}`);
  await lock.waitFor({ state: 'detached' });
  await page.reload();
  await enter('0000111122223333');
  await page.reload();
  await enter('4444');
  await page.getByRole('link', { name: 'Log in' }).waitFor();
});
