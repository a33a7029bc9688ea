import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

/**
 * Loses the first request of each kind for the files: that by which the app fetches one, and that of
 * the import, after which a browser asks no more.
 */
async function lose(page: Page, ...files: string[]) {
  const left = new Set(files.flatMap((file) => [`${file} fetch`, `${file} script`]));
  await page.route(/\/assets\/.*\.js/, (route) => {
    const request = route.request();
    const [, name] = /assets\/(\w+)/.exec(request.url()) ?? [];
    return left.delete(`${name} ${request.resourceType()}`) ? route.abort() : route.continue();
  });
  return left;
}

test('a file that got lost is fetched again: after a prefetch, and for "Try again"', async () => {
  const { page, press } = await openApp();
  await press('Skip');
  const logIn = page.getByRole('link', { name: 'Log in' });
  await logIn.waitFor();
  // Both screens come in one file, which is lost to the prefetch and to the import.
  const lost = await lose(page, 'signIn');
  await page.reload();
  const form = page.getByRole('form', { name: 'Sign in' });
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  for (const goal of [logIn, form]) {
    while (!(await goal.isVisible())) {
      await goal.or(tryAgain).waitFor();
      // Another start may take the button away meanwhile.
      await tryAgain.click({ timeout: 1000 }).catch(() => {});
    }
    if (goal === logIn) await logIn.click();
  }
  expect([...lost]).toEqual([]);
});

test('where only a new start helps, it comes back to the same screen', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await press('Profile');
  await lose(page, 'ProfileLoginHistoryScreen');
  await press('Login history');
  await press('Try again');
  for (const digit of '2580') await press(digit);
  await page.getByRole('heading', { name: 'Login history' }).waitFor();
  await press('Back');
  await page.getByRole('heading', { name: 'Profile' }).waitFor();
});

test('when the app does not come, the page says so in the language of its customer', async () => {
  const { page, press } = await openApp();
  await press('Skip');
  await page.evaluate(() => localStorage.setItem('mmkv.default\\language', 'es'));
  const logIn = page.getByRole('link', { name: 'Iniciar sesión' });
  for (const file of ['index', 'main', 'toolkit']) {
    const lost = await lose(page, file);
    await page.reload();
    await page.getByText('Algo salió mal').waitFor();
    expect(lost.size).toBe(1);
    await page.unrouteAll();
    await press('Intentar de nuevo');
    await logIn.waitFor();
  }
});
