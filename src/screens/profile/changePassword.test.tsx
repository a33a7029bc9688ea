import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { clipboard } from '@/platform/clipboard';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';
import { ProfilePasswordStore } from './ProfilePasswordStore';

const password = page.getByPlaceholder('Change password');
const proceed = page.getByRole('button', { name: 'Continue' });
const rule = (name: string) => page.getByRole('checkbox', { name });

// Else a late call of one test would end the session of the next.
beforeEach(() => appState.logout());

async function openAs(email: string) {
  await signIn(email);
  await renderApp('authorized');
  const profileStore = new ProfilePasswordStore();
  navigationRef.navigate('ProfileChangePasswordScreen', { profileStore });
  await expect.element(password).toBeVisible();
  return profileStore;
}

test('the rules follow the typing, and a refusal stands under the field', async () => {
  const copy = vi.spyOn(clipboard, 'set').mockResolvedValue();
  const store = await openAs('demo@velmora.test');
  await password.fill('Velmora&2027');
  await expect.element(rule('At least 8 symbols')).toBeChecked();
  await expect.element(rule('No spaces')).not.toBeChecked();
  await expect.element(proceed).toBeDisabled();

  const refusal = { status: 400, body: { details: { msg: 'You had this password before.' } } };
  await sandbox.script({ method: 'POST', path: '/auth/v1/change-password', ...refusal, times: 1 });
  await password.fill('Velmora2027');
  await page.getByRole('button', { name: 'Copy' }).click();
  await expect.element(page.getByText('Password copied')).toBeVisible();
  expect(copy).toHaveBeenCalledWith('Velmora2027');
  await proceed.click();
  await expect.element(page.getByText(refusal.body.details.msg)).toBeVisible();

  await page.getByRole('button', { name: 'Generate password' }).click();
  const generated = store.password;
  await proceed.click();
  await expect.element(page.getByText('Password changed')).toBeVisible();
  expect(appState.getPassword()).toBe(generated);
  await expect.poll(() => store.password).toBe('');
});

test('a change whose answer was lost is no failure', async () => {
  await openAs('demo@velmora.test');
  await sandbox.script({
    method: 'POST',
    path: '/auth/v1/change-password',
    times: 1,
    drop: 'after',
  });
  await password.fill('Velmora2027');
  await proceed.click();
  await expect.poll(() => appState.getPassword()).toBe('Velmora2027');
  await expect.element(password).not.toBeInTheDocument();
});

test('a change that ends late closes no other screen', async () => {
  await openAs('demo@velmora.test');
  await sandbox.script({ method: 'POST', path: '/auth/v1/change-password', held: 'change' });
  await password.fill('Velmora2027');
  await proceed.click();
  await expect.poll(() => sandbox.requests('/auth/v1/change-password')).toHaveLength(1);
  navigationRef.goBack();
  navigationRef.navigate('ProfileScreen');
  await expect.poll(routeName).toBe('_ProfileTabScreen');
  await sandbox.release('change');
  await expect.element(page.getByText('Password changed')).toBeVisible();
  expect(routeName()).toBe('_ProfileTabScreen');
});

test('a change that ends after the sign-out leaves no password behind', async () => {
  await openAs('demo@velmora.test');
  await sandbox.script({ method: 'POST', path: '/auth/v1/change-password', held: 'change' });
  await password.fill('Velmora2027');
  await proceed.click();
  await expect.poll(() => sandbox.requests('/auth/v1/change-password')).toHaveLength(1);
  appState.logout();
  await expect.element(page.getByText('Welcome to')).toBeVisible();
  await sandbox.release('change');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(appState.getPassword()).toBeUndefined();
});

test('a second factor lets the change through once, though its answer got lost', async () => {
  await openAs('secured@velmora.test');
  await password.fill('Velmora2027');
  await proceed.click();
  await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await sandbox.script({ path: '/auth/v1/change-password', drop: 'after', times: 1 });
  await page.getByRole('button', { name: 'Confirm' }).click();
  await expect.element(password).not.toBeInTheDocument();
  expect(await sandbox.requests('/auth/v1/change-password')).toHaveLength(3);
});

test('a password that was left behind is not sent after a code, but said to be unchanged', async () => {
  await openAs('secured@velmora.test');
  await sandbox.script({ method: 'POST', path: '/auth/v1/change-password', held: 'change' });
  await password.fill('Velmora2027');
  await proceed.click();
  await expect.poll(() => sandbox.requests('/auth/v1/change-password')).toHaveLength(1);
  navigationRef.goBack();
  await expect.element(password).not.toBeInTheDocument();
  await sandbox.release('change');
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  expect(page.getByRole('textbox', { name: 'Verification code' }).query()).toBeNull();
});
