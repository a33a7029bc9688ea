import { test } from 'vitest';
import { openApp } from './openApp.ts';

test('the sandbox opens any screen as a ready customer, again after a reload', async () => {
  const { page, press } = await openApp();
  // The first request builds the page, which takes its time.
  await page.request.get('/api/sandbox/open', { timeout: 0 });
  await page.goto('/api/sandbox');
  await page.getByLabel('Screen').selectOption('ProfileScreen');
  await page.locator('[name=language]').selectOption('ar');
  const [app] = await Promise.all([page.waitForEvent('popup'), press('Open')]);
  await app.getByText('إعدادات الأمان').waitFor();
  await app.reload();
  await app.getByText('إعدادات الأمان').waitFor();
});
