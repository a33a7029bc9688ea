import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';

test('a crash of the start-up is reported, though the reporting comes after the first screen', async () => {
  const { page } = await openApp();
  // With the line that the start-up writes as it chooses the language, something breaks.
  await page.addInitScript(() => {
    const { log } = console;
    console.log = (...parts) => {
      log(...parts);
      if (!String(parts[0]).includes('setDefaultLanguage')) return;
      queueMicrotask(() => {
        throw new Error('Broken at the start');
      });
    };
  });
  await page.reload();

  const readReports = async () => (await page.request.get('/api/sandbox/reports')).text();
  await expect.poll(readReports).toContain('Broken at the start');
  const reports = await readReports();
  expect(reports).toContain('"handled":false');
  expect(reports).toContain('"app.bootstrap_stage":"app_state_restored"');
  expect(reports).toContain('network_listener_started');
  expect(reports).toContain('[Facebook.initialize]');
});
