import { beforeEach, expect, it, vi } from 'vitest';
import { page } from 'vitest/browser';
import { api } from '@/core/api/Api';
import { emitter } from '@/core/navigation/emitter';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { renderScreen } from '@/testing/render';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { MaintenanceModeScreen } from './MaintenanceModeScreen';

const tryAgain = page.getByRole('button', { name: 'Try again' });

const returnToApp = () => document.dispatchEvent(new Event('visibilitychange'));

beforeEach(async () => {
  currentUserStore.clear();
  await signInDemo();
  appState.setAppPin('7391');
  localAuthStore.setLoginState('authorized');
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

it('leaves no sheet of the signed-in app above itself', async () => {
  await renderApp('authorized');
  emitter.emit('showBottomSheetAlertData', { title: 'Log out?' });
  await expect.element(page.getByText('Log out?')).toBeVisible();
  localAuthStore.setLoginState('maintenance');
  await expect.element(page.getByText("We'll be back soon…")).toBeVisible();
  await expect.element(page.getByText('Log out?')).not.toBeInTheDocument();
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
