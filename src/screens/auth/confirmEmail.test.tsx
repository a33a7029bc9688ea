/*
 * Runs the e-mail confirmation step in a real browser against the sandbox backend, from a
 * signed-in account whose address is still unconfirmed. The tests enter the mailed code, have it
 * sent again, correct the address or leave for the sign-in, and mostly take a login state of
 * createPin as proof of success. Scripted replies imitate lost answers and failing calls, and
 * sandbox.mails() supplies the codes. Session and form stores are shared by the tests, so both are
 * emptied before each one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { api } from '@/core/api/Api';
import { authStore } from '@/core/auth/authStore';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { toastHost } from '@/platform/toast';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { signIn } from '@/testing/session';

const address = 'unconfirmed@velmora.test';
const code = page.getByRole('textbox', { name: 'Email verification code' });
const confirm = page.getByRole('button', { name: 'Confirm' });
/**
 * The same path also takes the PUT that submits a code, so counting GET alone leaves the periodic
 * status checks.
 */
const statusChecks = async () =>
  (await sandbox.requests('/user/v1/check-email-confirmation')).filter(
    ({ method }) => method === 'GET',
  ).length;

beforeEach(() => {
  appState.logout();
  authStore.clear();
});

/** As after a restart: the form is empty, the session is there. */
async function openConfirmation() {
  await signIn(address);
  await currentUserStore.fetchUser();
  // Called on the api directly, so that a mail with a code exists before the screen opens and the
  // tests can read it.
  await api.resendEmailConfirmationRequest();
  await renderApp('emailCode');
  await expect.element(page.getByText(`is sent to ${address}.`)).toBeVisible();
}

test('the mailed code confirms the address', async () => {
  await openConfirmation();
  await expect.element(page.getByText(/^Resend in \d+$/)).toBeVisible();
  // The return key of an empty field leaves the page where it is.
  await userEvent.keyboard('{Enter}');
  // Six digits that the sandbox refuses; Enter submits them without the button.
  await userEvent.keyboard('000000{Enter}');
  const refusal = page.getByText('The code is wrong or has expired.');
  await expect.element(refusal).toBeVisible();
  await expect.element(code).toHaveFocus();
  // Replacing the text is enough to remove the refusal, before the new code is sent. A missing
  // mail gives an empty string and fails in the steps below.
  await code.fill((await sandbox.mails())[0]?.code ?? '');
  await expect.element(refusal).not.toBeInTheDocument();
  await confirm.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
  expect(appState.getBoolean('emailConfirmed')).toBe(true);
  expect(currentUserStore.hasChatPermission).toBe(true);
});

test.each([
  { by: 'the field', names: ['Send'] },
  { by: 'the next screen', names: ["Didn't receive the email?", 'Get a new code'] },
  { by: 'its field', names: ["Didn't receive the email?", 'Send', 'Back'] },
])('a refused code makes room for the next one, sent by $by', async ({ names }) => {
  const request = 'email-confirmation-request';
  // The scripted replies have an empty body, so they bring no countdown length with them.
  await sandbox.script({ path: `/user/v1/${request}`, status: 200, body: {} });
  await openConfirmation();
  await userEvent.keyboard('000000{Enter}');
  await expect.element(page.getByText('The code is wrong or has expired.')).toBeVisible();
  // Presses the named buttons in order. The reply is scripted before each press, and a busy button
  // is waited out because a press during a running request can be ignored.
  for (const name of names) {
    const next = page.getByRole('button', { name, exact: true });
    await sandbox.script({ path: `/user/v1/resend-${request}`, status: 200, body: {} });
    await expect.element(next).not.toHaveAttribute('aria-busy', 'true');
    await next.click();
  }
  // The last case sends from the next screen and returns with Back, so this also shows that the
  // code screen heard of the new code while it was covered.
  await expect.element(code).toHaveValue('');
});

test('an address whose confirmation got no answer is confirmed without an error', async () => {
  const show = vi.spyOn(toastHost, 'show');
  await openConfirmation();
  const check = { path: '/user/v1/check-email-confirmation' };
  // Nothing but the code's own call tells.
  await sandbox.script({ ...check, method: 'GET', status: 500 });
  // The backend handles the code, but its answer is lost once. As the status check fails as well,
  // the app cannot learn of the success from there.
  await sandbox.script({ ...check, method: 'PUT', drop: 'after', times: 1 });
  await code.fill((await sandbox.mails())[0]?.code ?? '');
  await confirm.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
  // A finished sign-in alone would not show that the customer was spared an error toast on the
  // way.
  expect(show).not.toHaveBeenCalled();
});

test('the code is for the address of the account, whatever stands in a form', async () => {
  // Puts a different address into the form store before the step opens; the code still has to be
  // checked against the account's own.
  authStore.setEmail('typed@velmora.test');
  await openConfirmation();
  await code.fill((await sandbox.mails())[0]?.code ?? '');
  await expect.element(confirm).toHaveAttribute('aria-busy', 'false');
  await confirm.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
});

test('an address confirmed elsewhere is noticed, but not while the app is in the background', async () => {
  // Just the interval functions are faked, so that the test moves the periodic check by hand while
  // requests and expect.poll keep running in real time.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const setVisible = (state: DocumentVisibilityState) => {
    vi.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
    document.dispatchEvent(new Event('visibilitychange'));
  };
  await openConfirmation();
  await expect.poll(statusChecks).toBe(1);
  // One check is made on opening and a second after 3000 ms.
  vi.advanceTimersByTime(3000);
  await expect.poll(statusChecks).toBe(2);

  setVisible('hidden');
  // Thirty seconds would hold ten steps of three seconds, yet the count has to stay at two while
  // the page is hidden.
  vi.advanceTimersByTime(30_000);
  const [mail] = await sandbox.mails();
  const token = new URL(mail?.link ?? '').searchParams.get('token');
  // Confirms by the token of the mailed link, outside the app, as a customer would on another
  // device.
  await fetch('/api/auth/v1/confirm-email', { method: 'POST', body: JSON.stringify({ token }) });
  expect(await statusChecks()).toBe(2);

  setVisible('visible');
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
  // The return to the foreground makes the third check, which finds the address confirmed. Another
  // thirty seconds add none, so the interval has ended.
  vi.advanceTimersByTime(30_000);
  expect(await statusChecks()).toBe(3);
});

test('a customer corrects the address', async () => {
  await openConfirmation();
  await page.getByRole('button', { name: "Didn't receive the email?" }).click();
  const email = page.getByRole('textbox', { name: 'Email' });
  const send = page.getByRole('button', { name: 'Get a new code' });
  await expect.element(email).toHaveValue(address);

  await email.fill('demo@velmora.test');
  await expect.element(send).toHaveAttribute('aria-busy', 'false');
  await send.click();
  await expect.element(page.getByText('This email is already in use.')).toBeVisible();
  await expect.element(email).toHaveValue('demo@velmora.test');
  // The refused text stays in the field for correction, while the store is back at the address
  // that codes are checked against.
  expect(authStore.email).toBe(address);

  await email.fill('right@velmora.test');
  // The user record cannot be loaded from here on, so the corrected address shown next has to come
  // from the correction itself.
  await sandbox.script({ method: 'GET', path: '/user/v1/user', status: 500 });
  await send.click();
  await expect.element(page.getByText('is sent to right@velmora.test.')).toBeVisible();
  // The corrected address got a later mail than the first one, hence the last entry instead of the
  // first.
  await code.fill((await sandbox.mails()).at(-1)?.code ?? '');
  await confirm.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');

  // The device signs in by itself with the new address.
  await sandbox.clearScripts();
  // Ended sessions force fetchUser to sign in again. The scripted 500 had to go first, or the call
  // would fail for that reason.
  await sandbox.endSessions();
  expect(await currentUserStore.fetchUser()).toBe(true);
});

test('a corrected address counts though the answer got lost', async () => {
  await openConfirmation();
  await page.getByRole('button', { name: "Didn't receive the email?" }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill('right@velmora.test');
  const request = { method: 'POST', path: '/user/v1/email-confirmation-request' };
  const gateway = { status: 504, body: { message: 'Endpoint request timed out' } };
  // The backend carries the request out, but the app receives a gateway timeout, once.
  await sandbox.script({ ...request, drop: 'after', times: 1, ...gateway });
  const send = page.getByRole('button', { name: 'Get a new code' });
  await expect.element(send).toHaveAttribute('aria-busy', 'false');
  await send.click();
  await expect.element(page.getByText('is sent to right@velmora.test.')).toBeVisible();
  // The form for the new address has closed by itself, so the lost answer was treated as a
  // success.
  await expect.element(send).not.toBeInTheDocument();
  await code.fill((await sandbox.mails()).at(-1)?.code ?? '');
  await confirm.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
});

test('another customer of the phone can sign in', async () => {
  await openConfirmation();
  await page.getByRole('button', { name: "Didn't receive the email?" }).click();
  await page.getByRole('link', { name: 'Log in' }).click();
  await expect.element(page.getByRole('form', { name: 'Sign in' })).toBeVisible();
  // The link has to end the session as well as show the form, or the next start would return to
  // the code step.
  expect(appState.isLoggedIn).toBe(false);
});

test('an expired link leads back to the sign-in', async () => {
  await renderApp('expiredLink');
  await page.getByRole('button', { name: 'Log in to verify' }).click();
  await expect.element(page.getByText('Welcome to')).toBeVisible();
});
