import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('an error report says where the customer was, not who it is or what they own', async () => {
  const app = await openApp();
  const { page, press } = app;
  await signIn(app);
  await press('More: Main');
  await page.getByText('80214467').waitFor();

  await page.evaluate(() => {
    setTimeout(() => {
      throw new Error('Broken');
    });
  });
  const readReports = async () => (await page.request.get('/api/sandbox/reports')).text();
  await expect.poll(readReports).toContain('Broken');
  const reports = await readReports();
  expect(reports).toContain('AccountDetailsScreen');
  expect(reports).not.toMatch(/demo@velmora|"80214467|12480/);
});
