import { beforeEach, describe, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import * as biometricUnlock from '@/core/session/biometricUnlock';
import { localAuthStore } from '@/core/session/localAuthStore';
import { openAlerts } from '@/platform/alert';
import { biometrics } from '@/platform/biometrics';
import { pressAlert } from '@/testing/alerts';
import { button, text } from '@/testing/finders';
import { openProfile } from '@/testing/openProfile';
import { routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { demo, signIn } from '@/testing/session';
import { ProfileStore } from './ProfileStore';

vi.mock('@/core/session/biometricUnlock', { spy: true });

const profilePath = '/user/v1/profile';
const control = (name: string) => page.getByRole('switch', { name });
const failure = { method: 'GET', path: profilePath, status: 500, body: {} };

beforeEach(() => () => appState.logout());

describe('a link', () => {
  test.each([
    { to: 'loginHistory', opens: 'ProfileLoginHistoryScreen' },
    { to: 'verification', opens: 'ProfileVerificationScreen' },
    { to: 'changePassword', opens: 'ProfileChangePasswordScreen' },
    { to: 'verificationSuccess', opens: '_ProfileTabScreen' },
  ])('to "$to" opens $opens over the loaded profile', async ({ to, opens }) => {
    await openProfile(demo.email, { deeplinkScreen: to });
    await vi.waitFor(() => expect(routeName()).toBe(opens));
    if (opens !== '_ProfileTabScreen') navigationRef.goBack();
    await expect.element(text('Security settings')).toBeVisible();
    expect(routeName()).toBe('_ProfileTabScreen');
  });

  test('opens nothing when the profile did not load', async () => {
    await sandbox.script({ ...failure, times: 1 });
    await openProfile(demo.email, { deeplinkScreen: 'changePassword' });
    await pressAlert('cancel');
    await expect.element(text('Pull down to refresh')).toBeVisible();
    expect(routeName()).toBe('_ProfileTabScreen');
  });
});

test('who comes back reads what has changed meanwhile, and of no failure', async () => {
  await openProfile('new@velmora.test');
  await expect.element(text('Account not verified')).toBeVisible();
  await sandbox.script({ ...failure, times: 1 });
  document.dispatchEvent(new Event('visibilitychange'));
  await vi.waitFor(async () => expect(await sandbox.requests(profilePath)).toHaveLength(2));
  await sandbox.verify('new@velmora.test', { status: 'REJECTED' });
  document.dispatchEvent(new Event('visibilitychange'));
  await expect.element(button('See details')).toBeVisible();
  navigationRef.navigate('ChangePinScreen');
  await sandbox.verify('new@velmora.test', { status: 'VERIFIED' });
  navigationRef.goBack();
  await expect.element(page.getByText(/^Account verified until/)).toBeVisible();
  expect(openAlerts.list).toHaveLength(0);
});

test('each language is offered in its own letters', async () => {
  await openProfile(demo.email);
  await button(/^App language/).click();
  await expect.element(page.getByRole('option', { name: 'ไทย' })).toBeInTheDocument();
  const hasFace = (range: RegExp) =>
    [...document.fonts].some(({ unicodeRange }) => range.test(unicodeRange));
  await expect.poll(() => hasFace(/U\+0?E01-/i)).toBe(true);
  await expect.poll(() => hasFace(/U\+65E5/i)).toBe(true);
});

test('who comes back from the system’s settings sees the biometrics row', async () => {
  await openProfile(demo.email, { scrollTo: 'biometric' });
  const title = text('Security settings');
  await expect.element(title).toBeVisible();
  await expect.poll(() => title.element().getBoundingClientRect().top).toBeLessThan(150);
});

describe('biometrics', () => {
  const row = control('Biometrics');

  test('need a PIN, then the customer’s finger, to go on and off', async () => {
    const prompt = vi.spyOn(biometrics, 'prompt').mockResolvedValue(false);
    await openProfile();
    await row.click();
    await expect.element(text('Set up a PIN code first')).toBeVisible();
    expect(prompt).not.toHaveBeenCalled();

    appState.setAppPin('7391');
    await row.click();
    await vi.waitFor(() => expect(prompt).toHaveBeenCalledOnce());
    await expect.element(row).not.toBeChecked();
    prompt.mockResolvedValue(true);
    await row.click();
    await expect.element(row).toBeChecked();
    expect(appState.isUseBiometric).toBe(true);
    await row.click();
    await expect.element(row).not.toBeChecked();
  });

  test('answer while the other switch still waits for the backend', async () => {
    vi.spyOn(biometrics, 'prompt').mockResolvedValue(true);
    await sandbox.script({ path: '/twofa/v1/create-activation-request', held: 'request' });
    await openProfile();
    appState.setAppPin('7391');
    await control('Two-factor authentication').click();
    await row.click();
    await expect.element(row).toBeChecked();
    await sandbox.release('request');
    await vi.waitFor(() => expect(routeName()).toBe('TwoFactorVerifyOTPScreen'));
  });

  test('taken from the app in the settings, go off at once and on only there', async () => {
    const prompt = vi.spyOn(biometrics, 'prompt');
    vi.mocked(biometricUnlock.isFaceIdBlocked).mockResolvedValue(true);
    await openProfile();
    appState.setAppPin('7391');
    localAuthStore.setUseBiometric(true);
    await row.click();
    await expect.element(row).not.toBeChecked();
    await row.click();
    await expect.element(text('Face ID is turned off')).toBeVisible();
    await expect.element(row).not.toBeChecked();
    expect(prompt).not.toHaveBeenCalled();
  });
});

describe('two-factor authentication', () => {
  const row = control('Two-factor authentication');
  const backupCodes = button('Backup codes');

  async function switchOff() {
    await openProfile('secured@velmora.test');
    await expect.element(backupCodes).toBeVisible();
    await row.click();
    await button('Disable 2FA').click();
  }

  test('speaks of a code only when one was sent', async () => {
    await sandbox.script({ path: '/twofa/v1/create-activation-request', status: 500, times: 1 });
    await openProfile();
    await row.click();
    await expect.element(text('Something went wrong')).toBeVisible();
    expect(routeName()).toBe('_ProfileTabScreen');
    await row.click();
    await vi.waitFor(() => expect(routeName()).toBe('TwoFactorVerifyOTPScreen'));
  });

  test('goes off with a code', async () => {
    await switchOff();
    await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
    await button('Confirm').click();
    await expect.element(text('2FA is now inactive')).toBeVisible();
    await button('I got it').click();
    await expect.element(backupCodes).not.toBeInTheDocument();
    await expect.element(row).not.toBeChecked();
  });

  test('goes off at once where the backend wants no code', async () => {
    await sandbox.script({ path: '/twofa/v1/disable', status: 200, body: {} });
    await switchOff();
    await expect.element(text('2FA is now inactive')).toBeVisible();
    expect(localAuthStore.isUse2FA).toBe(false);
  });

  test('stays on when it could not be switched off', async () => {
    await sandbox.script({ path: '/twofa/v1/disable', status: 500, body: {} });
    await switchOff();
    await expect.element(text('Something went wrong')).toBeVisible();
    await expect.element(row).toBeChecked();
  });
});

describe('the store', () => {
  beforeEach(() => signIn('secured@velmora.test'));

  test('takes over what the backend knows, and keeps it when a refresh fails', async () => {
    appState.setCommunicationLanguage('fr');
    const store = new ProfileStore();
    await store.fetchProfile();
    expect(appState.getCommunicationLanguage()).toBe('en');
    expect(localAuthStore.isUse2FA).toBe(true);

    await sandbox.script(failure);
    store.onRefresh();
    store.onRefresh();
    await pressAlert('cancel');
    await vi.waitFor(() => expect(store.isRefreshing).toBe(false));
    expect(store.isProfileBroken).toBe(false);
    expect(await sandbox.requests(profilePath)).toHaveLength(2);
  });

  test('keeps what it knew where a profile lacks fields', async () => {
    appState.setCommunicationLanguage('fr');
    await sandbox.script({ path: profilePath, status: 200, body: { firstName: 'Maya' } });
    const store = new ProfileStore();
    await store.fetchProfile();
    expect(store.isInitialLoading).toBe(false);
    expect(appState.getCommunicationLanguage()).toBe('fr');
  });

  test('changes nothing for the next customer', async () => {
    await sandbox.script({ path: profilePath, held: 'profile' });
    const store = new ProfileStore();
    const load = store.fetchProfile();
    await vi.waitFor(async () => expect(await sandbox.requests(profilePath)).toHaveLength(1));
    appState.logout();
    await sandbox.release('profile');
    await load;
    expect(store.profile).toBeUndefined();
    expect(appState.isUse2FA).toBe(false);
  });
});
