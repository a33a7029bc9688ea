import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { authStore } from '@/core/auth/authStore';
import { firstPassword } from '@/core/auth/firstPassword';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { answerProvider } from '@/testing/provider';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';

const google = page.getByRole('button', { name: 'Sign up with Google' });
const facebook = page.getByRole('button', { name: 'Sign up with Facebook' });
const email = page.getByRole('textbox', { name: 'Email' });
const proceed = page.getByRole('button', { name: 'Continue' });

beforeEach(async () => {
  appState.logout();
  authStore.clear();
  await renderApp('unauthorized');
});

test('a new customer is registered at once, a known one signed in', async () => {
  answerProvider('Continue as Gina Moreau');
  await google.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
  const [registration] = await sandbox.requests('/auth/v1/register-by-social');
  expect(registration?.body).toMatchObject({ email: 'gina.moreau@mail.test', socialType: 1 });

  appState.logout();
  answerProvider('Continue as Gina Moreau');
  await google.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
  expect(appState.getNumber('loggedInViaSocial')).toBe(1);
  expect(await sandbox.requests('/auth/v1/register-by-social')).toHaveLength(1);
});

test.each([
  ['Gina Moreau', 'gina.moreau@mail.test'],
  ['Maya Santoso', 'demo@velmora.test'],
])('%s, who has left a registration by e-mail, is asked for no password', async (name, address) => {
  firstPassword.expect(address);
  answerProvider(`Continue as ${name}`);
  await google.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
});

test('a sign-in takes nothing over from a registration that somebody else left halfway', async () => {
  appState.set('email', 'anna@mail.test');
  appState.set('password', 'Velmora2026');
  currentUserStore.setUser({ email: 'anna@mail.test' } as never);
  await sandbox.script({ method: 'GET', path: '/user/v1/user', status: 500 });
  answerProvider('Continue as Maya Santoso');
  await google.click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  expect(currentUserStore.currentUser).toBeUndefined();
  expect([appState.getString('email'), appState.getPassword()]).toEqual([undefined, undefined]);
});

test('whoever has no address with the provider types one, and chooses no password', async () => {
  answerProvider('Continue as Fatima Noor');
  await facebook.click();
  await expect.element(page.getByText('Sign up to Velmora')).toBeVisible();
  await expect.element(page.getByRole('textbox', { name: 'First name' })).toHaveValue('Fatima');
  await email.fill('fatima@mail.test');
  await proceed.click();
  await expect.poll(() => localAuthStore.loginState).toBe('emailCode');
});

test('a registration by e-mail keeps nothing of a broken-off social attempt', async () => {
  answerProvider('Continue as Fatima Noor');
  await facebook.click();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Sign up with Email' }).click();
  await expect.element(page.getByText('Create an account')).toBeVisible();
  await email.fill('fatima@mail.test');
  await proceed.click();
  await expect.element(page.getByText('Create password')).toBeVisible();
  expect(await sandbox.requests('/auth/v1/register-by-email')).toHaveLength(1);
});

test.each(['Refuse', 'Cancel', 'close'])(
  '"%s" on the provider’s page changes nothing',
  async (choice) => {
    answerProvider(choice);
    await google.click();
    await vi.waitFor(() => expect(window.open).toHaveBeenCalled());
    await expect.element(google).toHaveAttribute('aria-busy', 'false');
    await expect.element(page.getByText('Welcome to')).toBeVisible();
    expect(await sandbox.requests('/auth/v1/oauth-by-social')).toHaveLength(0);
  },
);

test('a refusal of the backend is told', async () => {
  const body = { details: { msg: 'Sign-in with Google is paused.' } };
  await sandbox.script({ method: 'POST', path: '/auth/v1/oauth-by-social', status: 400, body });
  answerProvider('Continue as Gina Moreau');
  await google.click();
  await expect.element(page.getByText(body.details.msg)).toBeVisible();
  expect(localAuthStore.loginState).toBe('unauthorized');
});
