import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';

test('a customer who forgot the password chooses a new one and signs in with it', async () => {
  const { page, press, field, lastMail } = await openApp();
  await press('Skip');
  await page.getByRole('link', { name: 'Log in' }).click();
  await field('Email').fill('demo@velmora.test');
  await press('Forgot password?');
  await press('Continue');

  await field('Email verification code').fill((await lastMail()).code ?? '');
  await press('Confirm');
  await press('Generate password');
  await press('Continue');

  await page.getByRole('form', { name: 'Sign in' }).waitFor();
  expect(await field('Email').inputValue()).toBe('demo@velmora.test');
  await press('Continue');
  await page.getByText('Create a PIN').waitFor();
});
