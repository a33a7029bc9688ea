import { createRequire } from 'node:module';
import type { AxeResults } from 'axe-core';
import type { Page, Request } from 'playwright';
import { expect, test } from 'vitest';
import { patienceMs } from '../scripts/patience.mjs';
import { openApp } from './openApp.ts';

const axe = createRequire(import.meta.url).resolve('axe-core/axe.min.js');

/** Gives a function that resolves once the page shows what it has fetched. */
function followFetches(page: Page) {
  const fetching = new Set<Request>();
  page.on('request', (request) => fetching.add(request));
  page.on('requestfinished', (request) => fetching.delete(request));
  page.on('requestfailed', (request) => fetching.delete(request));
  return async () => {
    let text = '';
    for (let quiet = 0, left = 60; quiet < 2 && left > 0; left--) {
      await page.waitForTimeout(50);
      const next = await page.innerText('body');
      quiet = fetching.size === 0 && next.trim() && next === text ? quiet + 1 : 0;
      text = next;
    }
  };
}

// The theme fixes the colours, and axe can't see through the layers above a screen.
const options = { resultTypes: ['violations'], rules: { 'color-contrast': { enabled: false } } };

/** What stands in the way of somebody who uses the screen by ear or by keyboard. */
async function findBarriers(page: Page) {
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify(options)})`);
  return violations
    .filter(({ impact }) => impact === 'critical' || impact === 'serious')
    .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

/** The app at this screen, and what shows the others. */
async function open(first: string) {
  const { page } = await openApp();
  // The first request builds the page, which takes its time.
  await page.request.get('/api/sandbox/open', { timeout: 0 });
  const settle = followFetches(page);
  await page.goto(`/api/sandbox/open?route=${first}`);
  await page.locator('html[data-opened=yes]').waitFor({ state: 'attached' });
  await page.addScriptTag({ path: axe });
  return {
    page,
    settle,
    show: (route: string) => page.evaluate<boolean>(`showScreen("${route}")`),
  };
}

test.each(['HomeTab', 'ChooseAuthTypeScreen'])(
  'nobody is shut out from a screen that opens beside %s',
  async (first) => {
    const { page, settle, show } = await open(first);
    const barriers: Record<string, string[]> = {};
    for (const route of await page.evaluate<string[]>('routeNames')) {
      if (!(await show(route))) continue;
      await settle();
      const found = await findBarriers(page);
      if (found.length > 0) barriers[route] = found;
    }
    expect(barriers).toEqual({});
  },
  10 * patienceMs,
);

test('nobody is shut out from a sheet', async () => {
  const { page, settle, show } = await open('HomeTab');
  const barriers: Record<string, string[]> = {};
  for (const [route, name] of [
    ['PaymentsTab', /^Withdrawal/],
    ['ProfileVerificationScreen', /^Select country/],
    ['ProfileScreen', /^App language/],
    ['TransactionsFiltersScreen', /^Transaction type/],
    ['AccountDetailsScreen', /^Edit/],
  ] as const) {
    await show(route);
    await page.getByRole('button', { name }).first().click();
    const sheet = page.getByRole('dialog');
    await sheet.waitFor();
    await settle();
    const found = await findBarriers(page);
    if (found.length > 0) barriers[route] = found;
    await page.keyboard.press('Escape');
    await sheet.waitFor({ state: 'detached' });
  }
  expect(barriers).toEqual({});
});

test('who comes back by keyboard goes on where they left', async () => {
  const { page } = await open('HomeTab');
  const seeAll = page.getByRole('button', { name: 'See all' }).first();
  await seeAll.press('Enter');
  await page.getByRole('button', { name: 'Back' }).press('Enter');
  await seeAll.and(page.locator(':focus')).waitFor();
});
