import { test } from 'vitest';
import { openApp } from './openApp.ts';

test('the sandbox opens any screen as a ready customer, again after a reload', async () => {
  const { page, press } = await openApp();
  await page.goto('/api/sandbox');
  // The first look at the list builds the page behind it.
  await page.getByLabel('Screen').selectOption('ProfileScreen', { timeout: 40_000 });
  await page.locator('[name=language]').selectOption('ar');
  const [app] = await Promise.all([page.waitForEvent('popup'), press('Open')]);
  await app.getByText('إعدادات الأمان').waitFor();
  await app.reload();
  await app.getByText('إعدادات الأمان').waitFor();
});
