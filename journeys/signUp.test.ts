import { test } from 'vitest';
import { openApp } from './openApp.ts';

test('a new customer comes from the first start to the creation of a PIN', async () => {
  const { page, press, field, lastMail } = await openApp();
  for (const _ of [1, 2, 3]) await press('Next');
  await press('Start');

  await press('Sign up with Email');
  await field('Email').fill('nina@mail.test');
  await page.keyboard.press('Enter');
  await page.keyboard.type('Nina\n');
  await page.keyboard.type('Berg');
  await press('Continue');

  await field('Password').fill('Nordlicht7');
  await press('Continue');

  // The phone ends the app while the mail is being read.
  const code = (await lastMail()).code ?? '';
  await page.reload();
  await field('Email verification code').fill(code);
  await press('Confirm');
  await page.getByText('Create a PIN').waitFor();
});
