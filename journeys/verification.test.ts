import type { Page } from 'playwright';
import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';
import { signIn } from './signIn.ts';

/** What the broker's employee does, at the sandbox's page. */
async function decide(page: Page, email: string, outcome: string, reason = '') {
  const desk = await page.context().newPage();
  await desk.goto('/api/sandbox');
  const form = desk.locator('form', { hasText: 'Identity verification' });
  await form.getByLabel('For').selectOption(email);
  await form.getByLabel('Outcome').selectOption(outcome);
  await form.getByLabel('Reason').fill(reason);
  await form.getByRole('button').click();
  await desk.getByText('Decided.').waitFor();
  await desk.close();
}

test('a new customer is refused with a reason, sends better documents and is verified', async () => {
  const app = await openApp();
  const { page, press, field } = app;
  const email = 'new@velmora.test';

  async function addPhoto(name: string) {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: 'Upload a document' }).first().click();
    await press('Photo gallery');
    const buffer = await page.screenshot();
    await (await chooser).setFiles({ name, mimeType: 'image/png', buffer });
    await page.getByRole('img', { name }).waitFor();
  }
  async function reopenProfile() {
    await press('Back');
    await press('Profile');
  }

  await signIn(app, { email });
  await press('Profile');
  await press('Verify');
  await press('Date of birth');
  await press('Confirm');
  await field('ID number').fill('A1234567');
  await addPhoto('front.png');
  await press('Submit request');
  await page.getByText('You are #3 on the waiting list').waitFor();
  await press('Go to Profile');
  await page.getByText('Verification in process').waitFor();

  await decide(page, email, 'REJECTED', 'The back side is missing');
  await reopenProfile();
  await press('See details');
  await page.getByText('The back side is missing').waitFor();
  expect(await field('ID number').inputValue()).toBe('A1234567');
  await addPhoto('front.png');
  await addPhoto('back.png');
  await press('Submit request');
  await page.getByRole('button', { name: 'Go to Profile' }).waitFor();
  // It doesn't lead into the form again.
  await page.goBack();

  await decide(page, email, 'VERIFIED');
  await reopenProfile();
  await page.getByText('Account verified until').waitFor();
  // What was verified changes by a new verification only.
  expect(await page.getByRole('button', { name: /^Country/ }).count()).toBe(0);
});

test('another corrects name, phone and country, renews the backup codes and logs out', async () => {
  const app = await openApp();
  const { page, press } = app;
  const email = 'secured@velmora.test';
  const sheet = page.getByRole('dialog');
  await decide(page, email, 'NOT_VERIFIED');
  await signIn(app, { email });
  await press('Profile');

  await press('Change name: Sam Okafor');
  await sheet.getByLabel('First name').fill('Samuel');
  await press('Confirm change');
  await page.getByText('Samuel Okafor').waitFor();

  await page.getByRole('button', { name: /^Phone number/ }).click();
  await sheet.getByLabel('Phone number').fill('234 803 123 4567');
  await press('Confirm change');
  await page.getByRole('button', { name: /\+2348031234567/ }).waitFor();

  await page.getByRole('button', { name: /^Country/ }).click();
  await sheet.getByPlaceholder('Search').fill('Gha');
  await page.getByRole('option', { name: 'Ghana' }).click();
  await page.getByRole('button', { name: /^Country.*Ghana/ }).waitFor();

  await press('Backup codes');
  await press('Generate new');
  await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await press('Confirm');
  await page.getByRole('button', { name: 'Save as TXT' }).waitFor();
  await press('Back');

  await press('Log out');
  await sheet.getByRole('button', { name: 'Log out' }).click();
  await page.getByText('Welcome to').waitFor();
  const answer = await page.request.get('/api/sandbox/requests');
  const paths = (await answer.json()).map((request: { path: string }) => request.path);
  for (const path of ['/user/v1/name', '/user/v1/phone', '/user/v1/country']) {
    expect(paths.filter((item: string) => item === path)).toHaveLength(1);
  }
});
