/*
 * Signs customers in through the real form against the sandbox backend and checks which login
 * state they reach. A confirmed account goes on to createPin, an unconfirmed one to emailCode,
 * while a refusal keeps the form and its text. The remaining tests cover sign-ins abandoned
 * halfway and what a new start leaves in the form and in the stored session. openSignIn brings up
 * the form, and signInAs also fills and submits it.
 */
import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { authStore } from '@/core/auth/authStore';
import { appState } from '@/core/session/appState';
import { type LoginState, localAuthStore } from '@/core/session/localAuthStore';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';

const email = page.getByRole('textbox', { name: 'Email' });
const password = page.getByRole('form').getByPlaceholder('Password');
const proceed = page.getByRole('button', { name: 'Continue' });

/**
 * Waits until the address field is visible, because callers type or read right after it.
 */
async function openSignIn(state: LoginState = 'unauthorized') {
  await renderApp(state);
  await page.getByRole('link', { name: 'Log in' }).click();
  await expect.element(email).toBeVisible();
}

beforeEach(() => {
  appState.logout();
  authStore.clear();
});

test('signs in with the keyboard alone', async () => {
  await openSignIn();
  await expect.element(email).toHaveFocus();
  // The spaces around the address are typed on purpose and are gone in the stored value. The first
  // Enter moves on to the password, the second submits.
  await userEvent.keyboard('  demo@velmora.test {Enter}Velmora2026{Enter}');
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
  expect(appState.getString('email')).toBe('demo@velmora.test');
  expect(appState.getPassword()).toBe('Velmora2026');
});

/**
 * Returns right after the press without waiting for an outcome, so it serves refused and held
 * sign-ins too. The default password is the one the sandbox accepts.
 */
async function signInAs(address: string, secret = 'Velmora2026') {
  await openSignIn();
  await email.fill(address);
  await password.fill(secret);
  await proceed.click();
}

const resends = () => sandbox.requests('/user/v1/resend-email-confirmation-request');

test('a wrong password keeps the form and says so until it is edited', async () => {
  await signInAs('demo@velmora.test', 'Velmora2025');
  const message = page.getByText('The email or the password is wrong.');
  await expect.element(message).toBeVisible();
  await expect.element(email).toHaveValue('demo@velmora.test');
  await expect.element(password).toHaveValue('Velmora2025');
  await password.fill('Velmora2026');
  await expect.element(message).not.toBeInTheDocument();
  await proceed.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
  // The address of this account is confirmed, so signing in must not send a confirmation mail.
  expect(await resends()).toHaveLength(0);
});

// A sign-in waits for two answers in turn, the login and the user record, and it can be left
// during either.
test.each(['/auth/v1/login-by-email', '/user/v1/user'])(
  'whoever leaves a sign-in that waits for %s signs in anew, as whom the form names',
  async (path) => {
    // Holds the first request alone, so that the second sign-in is answered normally.
    await sandbox.script({ path, held: 'first', times: 1 });
    await signInAs('demo@velmora.test');
    await expect.element(email).toHaveAttribute('readonly');
    await expect.poll(() => sandbox.requests(path)).toHaveLength(1);
    await page.getByRole('button', { name: 'Back' }).click();
    await page.getByRole('link', { name: 'Log in' }).click();
    await expect.element(password).toHaveValue('');

    await email.fill('unconfirmed@velmora.test');
    // The old answer arrives while the form already names another customer. It must neither log
    // anybody in nor affect the sign-in that follows.
    await sandbox.release('first');
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(appState.isLoggedIn).toBe(false);
    await password.fill('Velmora2026');
    await proceed.click();
    await expect.poll(() => localAuthStore.loginState).toBe('emailCode');
    expect(appState.getString('email')).toBe('unconfirmed@velmora.test');
  },
);

test('a customer with an unconfirmed address goes on to the code, which is sent once more', async () => {
  const [path, held] = ['/user/v1/resend-email-confirmation-request', 'code'];
  // With the mail request held, the code screen still has to open; the countdown appears after the
  // release.
  await sandbox.script({ path, held, times: 1 });
  await signInAs('unconfirmed@velmora.test');
  await expect.poll(() => localAuthStore.loginState).toBe('emailCode');
  await expect.poll(resends).toHaveLength(1);
  await expect.element(page.getByText('Confirm your email')).toBeVisible();
  await sandbox.release(held);
  await expect.element(page.getByText(/^Resend in \d+$/)).toBeVisible();
});

test('a blocked customer reads why and finds the form as it was', async () => {
  await signInAs('blocked@velmora.test');
  const reason = 'Your account is blocked. Our support team will help you to restore it.';
  const dialog = page.getByRole('alertdialog', { name: reason });
  await expect.element(dialog).toBeVisible();
  await expect.element(dialog.getByRole('button', { name: 'Support' })).toBeVisible();
  await dialog.getByRole('button', { name: 'Okay' }).click();
  // After the dialog is closed, the password is still in its field and the reason stays readable
  // on the form.
  await expect.element(password).toHaveValue('Velmora2026');
  await expect.element(page.getByText(reason)).toBeVisible();
});

// A 403 for the user record undoes the accepted sign-in and shows an error, while a 500 lets the
// customer go on without the record.
test.each([
  { status: 403, state: 'unauthorized' },
  { status: 500, state: 'createPin' },
])('accepted, but the user record is answered $status: $state', async ({ status, state }) => {
  await sandbox.script({ method: 'GET', path: '/user/v1/user', status });
  await signInAs('demo@velmora.test');
  // Checked before the state, because unauthorized is also the state before the sign-in and would
  // match too early.
  await expect.poll(() => authStore.isProcessing).toBe(false);
  await expect.poll(() => localAuthStore.loginState).toBe(state);
  const failure = page.getByText('Something went wrong');
  if (state === 'unauthorized') await expect.element(failure).toBeVisible();
});

test('an address is checked when its field is left, without moving what is pressed', async () => {
  await openSignIn();
  await email.fill('demo@velmora');
  // The press takes the focus from the incomplete address, which triggers its check. If the
  // message moved the button at that moment, the click would miss it and the recovery would not
  // open.
  await page.getByRole('button', { name: 'Forgot password?' }).click();
  await expect.element(page.getByText('Password recovery')).toBeVisible();
  await expect.element(page.getByRole('textbox', { name: 'Email' })).toHaveValue('demo@velmora');
});

test('a fresh welcome screen forgets the session, but not before the start-up knows whose it is', async () => {
  const keys = ['token', 'refreshToken', 'email', 'password'] as const;
  const stored = () => keys.map((key) => appState.getString(key));
  // Each key gets its own name as its value, so the stored list can be compared with the keys
  // directly.
  for (const key of keys) appState.set(key, key);
  await renderApp('init');
  await expect.element(page.getByText('Welcome to')).toBeVisible();
  // In the init state the welcome screen is already visible but the session is untouched; opening
  // it as unauthorized clears it.
  expect(stored()).toEqual(keys);
  authStore.setPassword('Velmora2026');
  await renderApp('unauthorized');
  await expect.poll(stored).toEqual([undefined, undefined, undefined, undefined]);
  // The password typed into the form store has to go as well as the stored one.
  expect(authStore.password).toBe('');
});

test('a start that stopped for an update shows nobody the password of the session', async () => {
  await signInDemo();
  // The session is complete, with a stored password and a PIN, so there is something the form
  // could wrongly show.
  appState.setAppPin('1234');
  // Opens the form from the init state, in which the stored session has not been cleared.
  await openSignIn('init');
  await expect.element(email).toHaveFocus();
  await expect.element(email).toHaveValue('');
  await expect.element(password).toHaveValue('');
});
