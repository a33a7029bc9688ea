/*
 * Follows password recovery from the sign-in form through the address and the code to a new
 * password, and back to the sign-in form filled with it. The helper recover brings a test as far
 * as the submitted address; from there most tests enter a code and choose a password. Replies that
 * are held, dropped or scripted put the app into moments such as going back during a check.
 * Accounts with two-factor sign-in use the code of their app or a backup code instead of a mailed
 * one.
 */
import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { authStore } from '@/core/auth/authStore';
import { emitter } from '@/core/navigation/emitter';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';

const email = page.getByRole('textbox', { name: 'Email' });
const code = page.getByRole('textbox', { name: 'Email verification code' });
/**
 * A password input has no ARIA role to find it by, so the placeholder within the form is used.
 */
const password = page.getByRole('form').getByPlaceholder('Password');
const proceed = page.getByRole('button', { name: 'Continue' });
const confirm = page.getByRole('button', { name: 'Confirm' });
/**
 * Counts requests to the code check whatever their outcome, which lets tests tell a reused code
 * from one checked again.
 */
const checks = () => sandbox.requests('/auth/v1/check-reset-password-code');

beforeEach(() => {
  appState.logout();
  authStore.clear();
});

/**
 * Starts from the sign-in form, whose address is carried over to the recovery. It returns right
 * after the press, without waiting for the reply, so that callers can examine the time in between.
 */
async function recover(address: string) {
  await renderApp('unauthorized');
  await page.getByRole('link', { name: 'Log in' }).click();
  await email.fill(address);
  await page.getByRole('button', { name: 'Forgot password?' }).click();
  await proceed.click();
}

test('a new password ends signed out on the filled sign-in form', async () => {
  await recover('demo@velmora.test');
  await expect.element(page.getByText(/^Resend in \d+$/)).toBeVisible();
  await userEvent.keyboard('000000{Enter}');
  await expect.element(page.getByText('The code is wrong or has expired.')).toBeVisible();
  await expect.element(confirm).toHaveAttribute('aria-busy', 'false');
  await expect.element(code).toHaveFocus();

  const [mail] = await sandbox.mails();
  // The code arrives by an event, not by typing. It fills the field, but confirming remains a
  // press of the customer.
  emitter.emit('recoveryPasswordConfirmationCode', { code: mail?.code ?? '' });
  await expect.element(code).toHaveValue(mail?.code);
  await confirm.click();

  // The backend's own password is in the field, but only a chosen one goes on.
  await expect.element(password).not.toHaveValue('');
  await expect.element(proceed).toBeDisabled();
  // Typed without selecting or clearing anything. The sign-in form later holds exactly
  // Velmora2027, so the typing replaced the prefilled password and was not added to it.
  await userEvent.keyboard('Velmora2027');
  await proceed.click();

  await expect.element(email).toHaveValue('demo@velmora.test');
  await expect.element(password).toHaveValue('Velmora2027');
  expect(appState.isLoggedIn).toBe(false);
  // Signing in with the filled form proves that the backend took the new password too.
  await proceed.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
});

test('a recovery that is left before the new password leaves nothing to sign in with', async () => {
  await recover('demo@velmora.test');
  // The sandbox accepts 123456 for this account, whereas it refuses 000000.
  await code.fill('123456');
  await confirm.click();
  await expect.element(password).not.toHaveValue('');
  expect(appState.isLoggedIn).toBe(false);
  const back = page.getByRole('button', { name: 'Back' });
  // Waits for the form of each step before the next press, so that a press does not land on a
  // screen that is still leaving.
  for (const screen of ['Check your email', 'Password recovery', 'Sign in']) {
    await back.click();
    await expect.element(page.getByRole('form', { name: screen })).toBeVisible();
  }
  await expect.element(password).toHaveValue('');
  // Leaves the sign-in altogether and opens it again: the address is remembered, but no password
  // from the abandoned recovery comes back.
  await back.click();
  await page.getByRole('link', { name: 'Log in' }).click();
  await expect.element(email).toHaveValue('demo@velmora.test');
  await expect.element(password).toHaveValue('');
});

test('a new password is accepted also when the customer took long to choose it', async () => {
  await recover('demo@velmora.test');
  await code.fill('123456');
  await confirm.click();
  await password.fill('Velmora2027');
  // The tokens expire between the accepted code and the chosen password, and the change still has
  // to go through.
  await sandbox.expireTokens();
  await proceed.click();
  await expect.element(page.getByRole('form', { name: 'Sign in' })).toBeVisible();
  await expect.element(password).toHaveValue('Velmora2027');
});

test.each([
  ['demo@velmora.test', code],
  ['secured@velmora.test', page.getByRole('textbox', { name: 'Verification code' })],
])('%s goes back from the new password and on by the same code', async (address, field) => {
  await recover(address);
  await expect.element(field).toBeVisible();
  // The first account reads its code from the mail; the second gets none and falls back to 123456,
  // the code of its app.
  await field.fill((await sandbox.mails())[0]?.code ?? '123456');
  await confirm.click();
  await password.fill('Velmora2027');
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await confirm.click();
  await expect.element(password).toHaveValue('Velmora2027');
  // Confirm was pressed twice with the same code but the backend was asked once, so the second
  // press used the earlier acceptance. The password typed before going back is kept as well.
  expect(await checks()).toHaveLength(1);
});

test('a new password that a gateway gave no answer to is set', async () => {
  await recover('secured@velmora.test');
  await page.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await confirm.click();
  await password.fill('Velmora2027');
  const path = '/auth/v1/change-password';
  const body = { message: 'Endpoint request timed out' };
  // The change is carried out and its answer replaced by a 504, once. The customer must still end
  // on the sign-in form.
  await sandbox.script({ path, drop: 'after', status: 504, body, times: 1 });
  await proceed.click();
  await expect.element(page.getByRole('form', { name: 'Sign in' })).toBeVisible();
});

test('neither the account nor its password can be changed while it is being sent', async () => {
  // A held request stays unanswered until it is released by this name, which gives the test time
  // to look at the form while it is being sent.
  await sandbox.script({ method: 'POST', path: '/auth/v1/reset-password', held: 'reset' });
  await recover('demo@velmora.test');
  await expect.element(email).toHaveAttribute('readonly');
  await sandbox.release('reset');
  await expect.element(page.getByText('was sent to demo@velmora.test.')).toBeVisible();
  await code.fill('123456');
  await confirm.click();

  await sandbox.script({ method: 'POST', path: '/auth/v1/change-password', held: 'password' });
  await password.fill('Velmora2027');
  await proceed.click();
  await expect.element(password).toHaveAttribute('readonly');
  // With force the click skips the browser driver's wait for a usable button, so the test can
  // press during the request. The password must not change.
  await page.getByRole('button', { name: 'Generate password' }).click({ force: true });
  await expect.element(password).toHaveValue('Velmora2027');
  await sandbox.release('password');
  await expect.element(page.getByRole('form', { name: 'Sign in' })).toBeVisible();
  await expect.element(email).toHaveValue('demo@velmora.test');
  await expect.element(password).toHaveValue('Velmora2027');
});

test('whoever has gone back is not taken on to the code', async () => {
  await sandbox.script({ method: 'POST', path: '/auth/v1/reset-password', held: 'reset' });
  await recover('demo@velmora.test');
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.element(password).toBeVisible();
  await sandbox.release('reset');
  await expect.poll(() => sandbox.mails()).toHaveLength(1);
  // The mail shows that the request was handled. Since an absence cannot be waited for, a short
  // pause gives a wrong step to the code screen time to appear.
  await new Promise((resolve) => setTimeout(resolve, 100));
  await expect.element(code).not.toBeInTheDocument();
});

test.each([
  ['demo@velmora.test', code],
  ['secured@velmora.test', page.getByRole('textbox', { name: 'Verification code' })],
])(
  '%s goes back while the code is checked, and still chooses a password',
  async (address, field) => {
    await recover(address);
    await sandbox.script({ path: '/auth/v1/check-reset-password-code', held: 'check' });
    await field.fill('123456');
    await confirm.click();
    await expect.poll(checks).toHaveLength(1);
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await expect.element(page.getByRole('form', { name: 'Password recovery' })).toBeVisible();
    // The acceptance arrives when the customer is already back on the address form, and it still
    // leads on to the new password without a second code.
    await sandbox.release('check');
    await password.fill('Velmora2027');
    await proceed.click();
    await expect.element(page.getByRole('form', { name: 'Sign in' })).toBeVisible();
    await expect.element(password).toHaveValue('Velmora2027');
  },
);

test('a code accepted too late takes nobody else’s session', async () => {
  await recover('demo@velmora.test');
  const check = { method: 'GET', path: '/auth/v1/check-reset-password-code', held: 'check' };
  await sandbox.script(check);
  await code.fill('123456');
  await confirm.click();
  await expect.poll(checks).toHaveLength(1);
  // Another customer's session begins while the first one's code is still being checked.
  await signIn('unconfirmed@velmora.test');
  localAuthStore.setLoginState('emailCode');
  await sandbox.release('check');
  await new Promise((resolve) => setTimeout(resolve, 100));
  // The late acceptance must not replace the address of the session that has started since.
  expect(appState.getString('email')).toBe('unconfirmed@velmora.test');
});

test('a press while a code is checked is not a second check', async () => {
  await recover('demo@velmora.test');
  await sandbox.script({
    method: 'GET',
    path: '/auth/v1/check-reset-password-code',
    held: 'check',
  });
  await code.fill('123456');
  await confirm.click();
  // The first check is still held, so this press falls into it. One recorded request shows that it
  // was ignored.
  await confirm.click();
  await sandbox.release('check');
  await expect.element(password).toBeVisible();
  expect(await checks()).toHaveLength(1);
});

// The request is lost either after the backend has handled it or before. In the first case the
// code is already used, and the same code must still be accepted at the next press.
test.each(['after', 'before'] as const)(
  'a code whose answer got lost is accepted at the next press (%s)',
  async (drop) => {
    await recover('demo@velmora.test');
    await sandbox.script({ path: '/auth/v1/check-reset-password-code', drop, times: 1 });
    await code.fill((await sandbox.mails())[0]?.code ?? '');
    await confirm.click();
    await expect.element(page.getByText('Something went wrong')).toBeVisible();
    // The failure is shown after one request, so the app did not repeat the check by itself.
    expect(await checks()).toHaveLength(1);
    await expect.element(confirm).toHaveAttribute('aria-busy', 'false');
    await confirm.click();
    await expect.element(password).toBeVisible();
  },
);

test('two-factor customers recover by the app or a backup code', async () => {
  await recover('secured@velmora.test');
  const field = page.getByRole('textbox', { name: 'Verification code' });
  // The letter and the space are dropped, leaving 1234567, which is cut to six digits and shown as
  // 123 and 456 with a non-breaking space between them.
  await field.fill('12a345 67');
  await expect.element(field).toHaveValue('123\u00a0456');

  await page.getByRole('button', { name: 'Use backup code' }).click();
  const backupField = page.getByRole('textbox', { name: 'Backup code' });
  await expect.element(backupField).toHaveValue('');
  await expect.element(page.getByRole('link', { name: 'Customer Care' })).toBeVisible();
  await backupField.fill('wrong-1');
  await confirm.click();
  await expect.element(page.getByText('The code is wrong or has expired.')).toBeVisible();
  // The backup code keeps its letters and hyphen, unlike the digits above, and the query tells the
  // backend which kind of code it is.
  expect((await checks())[0]?.query).toMatchObject({ code: 'wrong-1', isRecoveryCodeUsed: 'true' });

  await page.getByRole('button', { name: 'Use verification code' }).click();
  await field.fill('123456');
  await confirm.click();
  await expect.element(password).toBeVisible();
});

test('a code that is already on its way is asked for as its own account wants it', async () => {
  const appCode = page.getByRole('textbox', { name: 'Verification code', exact: true });
  await recover('demo@velmora.test');
  await expect.element(code).toBeVisible();
  // The first account's code is already on its way when the address changes to the second and
  // back. The kind of field has to follow the address, not the earlier request.
  for (const [address, field] of [
    ['secured@velmora.test', appCode],
    ['demo@velmora.test', code],
  ] as const) {
    await page.getByRole('button', { name: 'Back', exact: true }).click();
    await email.fill(address);
    await proceed.click();
    await expect.element(field).toBeVisible();
  }
});

// The first column just names the case in the title, so the test itself ignores it.
test.each([
  ['an unknown address', 'nobody@velmora.test', 'There is no account with this email.'],
  ['a blocked account', 'blocked@velmora.test', 'Your account is blocked.'],
])('%s is refused at its field', async (_, address, message) => {
  await recover(address);
  await expect.element(page.getByText(message)).toBeVisible();
  await expect.element(email).toHaveValue(address);
});

test('a code that is already on its way is asked for at once', async () => {
  await recover('demo@velmora.test');
  await page.getByRole('button', { name: "Didn't receive the email?" }).click();
  await proceed.click();
  await expect.element(page.getByText(/^Resend in \d+$/)).toBeVisible();
  // The second Continue opened the code step again without another mail, because the first code is
  // still on its way.
  expect(await sandbox.mails()).toHaveLength(1);
});
