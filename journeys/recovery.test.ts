import { expect, test } from 'vitest';
import { openApp } from './openApp.ts';

type App = Awaited<ReturnType<typeof openApp>>;

async function askForCode({ press, field, page }: App) {
  await press('Skip');
  await page.getByRole('link', { name: 'Log in' }).click();
  await field('Email').fill('demo@velmora.test');
  await press('Forgot password?');
  await press('Continue');
}

async function enterCode(app: App) {
  await askForCode(app);
  await app.field('Email verification code').fill((await app.lastMail()).code ?? '');
  await app.press('Confirm');
  await app.page.getByRole('form', { name: 'Create password' }).waitFor();
}

test('a customer who forgot the password chooses a new one and signs in with it', async () => {
  const app = await openApp();
  const { page, press, field } = app;
  await enterCode(app);
  await press('Generate password');
  await press('Continue');

  await page.getByRole('form', { name: 'Sign in' }).waitFor();
  expect(await field('Email').inputValue()).toBe('demo@velmora.test');
  await press('Continue');
  await page.getByText('Create a PIN').waitFor();
});

test('a recovery left before the new password signs nobody in', async () => {
  const app = await openApp();
  await enterCode(app);
  await app.page.reload();
  await app.page.getByText('Welcome to').waitFor();
});

test('whose phone ended the app while the mail was read goes on by its link', async () => {
  const app = await openApp();
  await askForCode(app);
  await app.page.getByRole('form', { name: 'Check your email' }).waitFor();
  await app.page.goto((await app.lastMail()).link ?? '');
  await app.press('Confirm');
  await app.page.getByRole('form', { name: 'Create password' }).waitFor();
});
