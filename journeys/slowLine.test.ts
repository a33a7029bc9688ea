import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('a read that is slow holds up no equal one', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await press('Profile');
  const slow = { path: '/auth/v1/history-logins', held: 'slow', times: 1 };
  await page.request.post('/api/sandbox/script', { data: slow });
  let hasEnded = false;
  page.on('requestfailed', () => {
    hasEnded = true;
  });
  await press('Login history');
  await page.getByRole('progressbar').waitFor();
  await press('Back');
  await press('Login history');
  await page.getByText('IP address').waitFor();
  expect(hasEnded).toBe(false);
});
