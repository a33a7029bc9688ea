import { beforeEach, describe, expect, it, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { api } from '@/core/api/Api';
import { authStore } from '@/core/auth/authStore';
import { emitter } from '@/core/navigation/emitter';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { button } from '@/testing/finders';
import { renderScreen } from '@/testing/render';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { MaintenanceModeScreen } from './MaintenanceModeScreen';

const tryAgain = page.getByRole('button', { name: 'Try again' });

/** The screen also looks by itself, and drops a press meanwhile. */
const leadOn = () =>
  expect
    .poll(() => {
      (tryAgain.query() as HTMLElement | null)?.click();
      return tryAgain.query();
    })
    .toBeNull();

async function enterPin() {
  for (const digit of '7391') await button(digit).click();
}

const returnToApp = () => document.dispatchEvent(new Event('visibilitychange'));

beforeEach(async () => {
  currentUserStore.clear();
  await signInDemo();
  appState.setAppPin('7391');
  localAuthStore.setLoginState('init');
  return () => appState.logout();
});

it('shows while the backend is in maintenance, and leads on when it is back', async () => {
  await sandbox.maintenance(true);
  await api.fetchWallets();
  expect(localAuthStore.loginState).toBe('maintenance');
  renderScreen(MaintenanceModeScreen);
  await expect.element(page.getByText("We'll be back soon…")).toBeVisible();
  await tryAgain.click();
  await expect.element(tryAgain).toBeEnabled();
  expect(localAuthStore.loginState).toBe('maintenance');

  await sandbox.maintenance(false);
  returnToApp();
  await vi.waitFor(() => expect(localAuthStore.loginState).toBe('askPermissions'));
});

it('covers the app and its sheets, and neither key nor back button gets there', async () => {
  await renderApp('authorized');
  await enterPin();
  emitter.emit('showBottomSheetAlertData', { title: 'Log out?' });
  const question = page.getByText('Log out?');
  await expect.element(question).toBeVisible();
  localAuthStore.setLoginState('maintenance');
  await expect.element(page.getByText("We'll be back soon…")).toBeVisible();
  await expect.element(question).not.toBeVisible();
  await userEvent.keyboard('{Escape}');
  dispatchEvent(new PopStateEvent('popstate'));
  await tryAgain.click();
  await enterPin();
  await expect.element(question).toBeVisible();
});

it('leads on by itself', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  localAuthStore.setLoginState('maintenance');
  renderScreen(MaintenanceModeScreen);
  await expect.element(tryAgain).toBeVisible();
  vi.advanceTimersByTime(15_000);
  await expect.poll(() => localAuthStore.loginState).toBe('askPermissions');
});

it('leads on after "Try again"', async () => {
  localAuthStore.setLoginState('serverUnavailable');
  renderScreen(MaintenanceModeScreen);
  await expect.element(page.getByText('No connection to the server')).toBeVisible();
  await tryAgain.click();
  await vi.waitFor(() => expect(localAuthStore.loginState).toBe('askPermissions'));
});

it('never moves a customer who is in the app already', async () => {
  localAuthStore.setLoginState('serverUnavailable');
  await sandbox.script({ method: 'GET', path: '/user/v1/user', held: 'check' });
  renderScreen(MaintenanceModeScreen);
  await tryAgain.click();
  await vi.waitFor(async () => expect(await sandbox.requests('/user/v1/user')).toHaveLength(1));
  localAuthStore.setLoginState('authorized');
  await sandbox.release('check');
  await vi.waitFor(() => expect(currentUserStore.isUserPresent).toBe(true));
  await expect.element(tryAgain).toBeEnabled();
  expect(localAuthStore.loginState).toBe('authorized');
});

it('ends at the sign-in when nobody is signed in', async () => {
  appState.delete('token');
  appState.delete('refreshToken');
  appState.delete('password');
  localAuthStore.setLoginState('maintenance');
  renderScreen(MaintenanceModeScreen);
  await tryAgain.click();
  await vi.waitFor(() => expect(localAuthStore.loginState).toBe('unauthorized'));
});

describe('the step that maintenance broke off goes on where it was', () => {
  const password = page.getByRole('form').getByPlaceholder('Password');
  const proceed = page.getByRole('button', { name: 'Continue' });

  async function sitOutMaintenance() {
    await expect.element(page.getByText("We'll be back soon…")).toBeVisible();
    await sandbox.maintenance(false);
    await leadOn();
  }

  it('between the two entries of a new PIN', async () => {
    appState.delete('appPin');
    await renderApp('createPin');
    await expect.element(page.getByRole('textbox', { name: 'Create a PIN' })).toHaveFocus();
    await userEvent.keyboard('2580');
    await expect.element(page.getByRole('textbox', { name: 'Confirm the PIN' })).toHaveFocus();
    await sandbox.maintenance(true);
    await api.fetchWallets();
    await sitOutMaintenance();
    await page.getByRole('textbox', { name: 'Confirm the PIN' }).fill('2580');
    await vi.waitFor(() => expect(appState.appPin).toBe('2580'));
  });

  it('as the first password of an account is sent', async () => {
    await renderApp('unauthorized');
    await expect.element(page.getByRole('link', { name: 'Log in' })).toBeVisible();
    authStore.setFirstName('Ann');
    authStore.setLastName('Lee');
    authStore.setEmail('ann@velmora.test');
    await authStore.createAccount();
    navigationRef.navigate('SignUpCreatePasswordScreen');
    await password.fill('Velmora2027');
    await sandbox.maintenance(true);
    await proceed.click();
    await sitOutMaintenance();
    await expect.element(password).toHaveValue('Velmora2027');
    expect(appState.getPassword()).not.toBe('Velmora2027');
    await proceed.click();
    await vi.waitFor(() => expect(localAuthStore.loginState).toBe('emailCode'));
    expect(appState.getPassword()).toBe('Velmora2027');
  });

  it('as the last step of a recovery is sent', async () => {
    appState.logout();
    await renderApp('unauthorized');
    await page.getByRole('link', { name: 'Log in' }).click();
    await page.getByRole('textbox', { name: 'Email' }).fill('demo@velmora.test');
    await page.getByRole('button', { name: 'Forgot password?' }).click();
    await proceed.click();
    await page.getByRole('textbox', { name: 'Email verification code' }).fill('123456');
    await page.getByRole('button', { name: 'Confirm' }).click();
    await password.fill('Velmora2027');
    await sandbox.maintenance(true);
    await proceed.click();
    // The app sends it once more by itself, which must not succeed either.
    await expect.poll(() => sandbox.requests('/auth/v1/change-password')).toHaveLength(2);
    await sitOutMaintenance();
    await expect.element(password).toHaveValue('Velmora2027');
    await proceed.click();
    await expect.element(page.getByRole('form', { name: 'Sign in' })).toBeVisible();
  });
});
