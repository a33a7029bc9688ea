import { test } from 'vitest';
import { openApp } from './openApp.ts';

/** From the first start to the choice of a password. */
async function register() {
  const app = await openApp();
  const { page, press, field } = app;
  for (const _ of [1, 2, 3]) await press('Next');
  await press('Start');

  await press('Sign up with Email');
  await field('Email').fill('nina@mail.test');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Nina\n');
  await page.keyboard.type('Berg');
  await press('Continue');
  await page.getByRole('heading', { name: 'Create password' }).waitFor();
  return app;
}

test('a new customer comes from the first start to the creation of a PIN', async () => {
  const { page, press, field, lastMail } = await register();
  // The phone ends the app at each step.
  await page.reload();
  await field('Password').fill('Nordlicht7');
  await press('Continue');

  const code = (await lastMail()).code ?? '';
  // A reload before the password is set would lead back to it.
  await field('Email verification code').waitFor();
  await page.reload();
  await field('Email verification code').fill(code);
  await press('Confirm');
  await page.getByText('Create a PIN').waitFor();
});

test('the link of the mail leads past no password, and a choice counts in every tab', async () => {
  const { page, press, field, lastMail, openTab } = await register();
  await field('Password').fill('Nordlicht7');
  const other = await openTab((await lastMail()).link);
  await other.page.getByText('The link has been activated').waitFor();
  await other.page.getByRole('heading', { name: 'Create password' }).waitFor();
  await press('Continue');
  for (const tab of [page, other.page]) await tab.getByText('Create a PIN').waitFor();
});
