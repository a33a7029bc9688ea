import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

test('the partner area works on the app’s session; a page from elsewhere gets nothing', async () => {
  const app = await openApp();
  const { page } = app;
  await signIn(app);
  await page.getByText('Velmora Partner Contest').click();

  const area = page.frameLocator('iframe');
  await area.getByRole('heading', { name: 'Partner contest 2026' }).waitFor();
  await area.getByText('Maya Santoso').waitFor();

  const [report] = await Promise.all([
    page.waitForEvent('download'),
    page.getByText('File downloaded').waitFor(),
    area.getByRole('button', { name: 'Download the report' }).click(),
  ]);
  expect(report.suggestedFilename()).toBe('partner-report.csv');

  const [sharer] = await Promise.all([
    page.waitForEvent('popup'),
    area.getByRole('button', { name: 'Share on Facebook' }).click(),
  ]);
  expect(sharer.url()).toMatch(/sharer\.php\?u=http%3A%2F%2Flocalhost/);
  await sharer.close();

  // The customer follows a link to another site, which asks for the same.
  await page.route('http://elsewhere.test/', (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: `<output>Nothing</output><script>
        addEventListener('message', ({ data }) => { document.querySelector('output').textContent = data; });
        for (const type of ['REQUEST_SESSION_TOKENS', 'REQUEST_APPLICATION_HEADERS', 'SESSION_EXPIRED'])
          parent.postMessage(JSON.stringify({ type, requestId: '1' }), '*');
      </script>`,
    }),
  );
  await area.locator('body').evaluate(() => {
    location.href = 'http://elsewhere.test/';
  });
  await area.getByText('Nothing').waitFor();
  await page.waitForTimeout(500);
  expect(await area.locator('output').textContent()).toBe('Nothing');
  expect(await page.locator('iframe').count()).toBe(1);
});

test('the partner area leads on to the app’s own screens', async () => {
  const app = await openApp();
  const { page } = app;
  await signIn(app);
  const area = page.frameLocator('iframe');
  const open = async () => {
    await page.getByRole('tab', { name: 'Home' }).click();
    await page.getByRole('button', { name: 'For partners' }).first().click();
    await area.getByText('Maya Santoso').waitFor();
  };

  await page.getByText('Hello, Maya').waitFor();
  await open();
  await area.getByRole('button', { name: 'Copy trading' }).click();
  await page.getByRole('tab', { name: 'Vuzeduvoz', selected: true }).waitFor();

  await open();
  await area.getByRole('button', { name: 'End the session' }).click();
  await page.getByText('Enter your PIN code').waitFor();
});
