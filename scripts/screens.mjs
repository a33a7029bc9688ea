// Opens the app at any screen, for the commands that look at screens from outside.
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright';
import { preview } from 'vite';
import { findBrowser } from './browser.mjs';

const root = fileURLToPath(new URL('..', import.meta.url));

/** A browser, and the app with its sandbox: at this address, else on a free port of its own. */
export async function serveScreens(at) {
  // Others may look at their screens at the same time.
  const server = at
    ? undefined
    : await preview({ root, build: { outDir: 'public' }, preview: { port: 0 } });
  const address = new URL('/api/sandbox/open', at ?? server.resolvedUrls.local[0]).href;
  // The first request builds the page, which takes as long as the start of a browser.
  const [browser, answer] = await Promise.all([chromium.launch(findBrowser()), fetch(address)]);
  const close = async () => {
    await browser.close();
    await server?.close();
  };
  if (answer.ok) return { browser, address, close };
  await close();
  throw new Error(await answer.text());
}

/** A phone with an empty page, and what that page is fetching. */
export async function openPhone(browser, size = '390x844') {
  const [width, height] = size.split('x').map(Number);
  const context = await browser.newContext({
    viewport: { width, height },
    locale: 'en-US',
    hasTouch: true,
  });
  const page = await context.newPage();
  const fetching = new Set();
  page.on('request', (request) => fetching.add(request));
  page.on('requestfinished', (request) => fetching.delete(request));
  page.on('requestfailed', (request) => fetching.delete(request));
  return { context, page, fetching };
}

/** Starts the app at the screen that the wish names. */
export async function openScreen(page, address, wish) {
  await page.goto(`${address}?${new URLSearchParams(wish)}`);
  const outcome = page.locator('html[data-opened]');
  await outcome.waitFor({ state: 'attached', timeout: 60_000 });
  const isOpen = (await outcome.getAttribute('data-opened')) === 'yes';
  if (!isOpen) throw new Error(await page.innerText('body'));
}
