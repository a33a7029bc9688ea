import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';

test('a file that got lost is fetched again: after a prefetch, and for "Try again"', async () => {
  const { page, press } = await openApp();
  await press('Skip');
  const logIn = page.getByRole('link', { name: 'Log in' });
  await logIn.waitFor();
  // Each gets lost once: the first and the second screen, and what only the second needs.
  const lost = new Set(['ChooseAuthTypeScreen', 'SignInScreen', 'PasswordInput']);
  await page.route(/\/assets\/.*\.js/, (route) => {
    const [, name = ''] = /assets\/(\w+)/.exec(route.request().url()) ?? [];
    return lost.delete(name) ? route.abort() : route.continue();
  });
  await page.reload();
  await logIn.click();
  const form = page.getByRole('form', { name: 'Sign in' });
  for (const _ of [1, 2]) {
    const tryAgain = page.getByRole('button', { name: 'Try again' });
    await form.or(tryAgain).waitFor();
    if (await tryAgain.isVisible()) await tryAgain.click();
  }
  await form.waitFor();
  expect(lost).toEqual(new Set());
});
