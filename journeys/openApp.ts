import { type Browser, type BrowserContext, chromium, type Page } from 'playwright';
import { afterAll, expect, inject, onTestFinished, vi } from 'vitest';
import type { Mail } from '../sandbox/world.ts';
import { findBrowser } from '../scripts/browser.mjs';
import { patienceMs } from '../scripts/patience.mjs';
import { keepPresses } from '../src/testing/keepPresses.ts';
import { delay } from '../src/utils/delay.ts';

let browser: Promise<Browser> | undefined;

afterAll(async () => {
  await (await browser)?.close();
});

/** Tells what a failed journey has left on the screen: it may not fail again for days. */
async function tellWhatIsLeft(page: Page) {
  const hear = (answer: Promise<unknown>) =>
    Promise.race([answer, delay(3000).then(() => 'no answer')]).catch(String);
  const frame = page.evaluate(() => new Promise<number>(requestAnimationFrame));
  console.error(page.url(), 'frame:', await hear(frame));
  console.error(await hear(page.innerText('body')));
}

/** Opens the app on a new phone, so to say, with a backend of its own. */
export async function openApp() {
  browser ??= chromium.launch(findBrowser());
  const address = inject('address');
  const context = await (await browser).newContext({
    baseURL: address,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
  });
  onTestFinished(async ({ task }) => {
    if (task.result?.state === 'fail') await Promise.all(context.pages().map(tellWhatIsLeft));
    const missing = await (await context.request.get('/api/sandbox/missing')).json();
    await context.close();
    expect(missing, 'calls that the sandbox does not answer').toEqual([]);
  });
  context.setDefaultTimeout(patienceMs);
  await context.addCookies([{ name: 'sandbox-world', value: crypto.randomUUID(), url: address }]);
  // A new phone has not been asked yet; some browsers refuse before anybody asks.
  await context.addInitScript(() =>
    Object.defineProperty(Notification, 'permission', { value: 'default' }),
  );
  await context.addInitScript(keepPresses);
  return openTab(context, '/');
}

/** One more tab of the same browser. */
async function openTab(context: BrowserContext, path: string) {
  const page = await context.newPage();
  await page.goto(path);

  return {
    page,
    openTab: (path = '/') => openTab(context, path),
    press: (name: string) => page.getByRole('button', { name, exact: true }).click(),
    field: (name: string) => page.getByRole('form').getByLabel(name, { exact: true }).first(),
    /** The newest mail that the backend sent, once there is one. */
    lastMail: () =>
      vi.waitFor(
        async () => {
          const mails: Mail[] = await (await context.request.get('/api/sandbox/mail')).json();
          const mail = mails.at(-1);
          if (!mail) throw new Error('No mail was sent');
          return mail;
        },
        { timeout: patienceMs },
      ),
  };
}
