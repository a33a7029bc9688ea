import { beforeEach, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { api } from '@/core/api/Api';
import { authStore } from '@/core/auth/authStore';
import { confirmEmailByLink } from '@/core/auth/confirmEmailByLink';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { device } from '@/platform/device';
import { pressAlert } from '@/testing/alerts';
import { renderApp } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';

const email = page.getByRole('textbox', { name: 'Email' });
const firstName = page.getByRole('textbox', { name: 'First name' });
const password = page.getByRole('form').getByPlaceholder('Password');
const proceed = page.getByRole('button', { name: 'Continue' });
const registration = { method: 'POST', path: '/auth/v1/register-by-email' };

beforeEach(() => {
  appState.logout();
  authStore.clear();
});

async function openForm() {
  await renderApp('unauthorized');
  await page.getByRole('button', { name: 'Sign up with Email' }).click();
  await expect.element(email).toHaveFocus();
}

async function fillForm(address: string) {
  await openForm();
  await userEvent.keyboard(`${address}{Enter}Anna{Enter}O'Hara`);
}

async function chooseCountry(name: string) {
  await page.getByRole('button', { name: 'United States' }).click();
  const search = page.getByRole('searchbox', { name: 'Search' });
  await search.fill('Atlantis');
  await expect.element(page.getByText('No results found')).toBeVisible();
  await search.fill(name.slice(0, 3));
  await page.getByRole('option', { name }).click();
  await expect.element(page.getByRole('searchbox')).not.toBeInTheDocument();
}

test('registers with a chosen country and a generated password, on to the e-mail code', async () => {
  authStore.setPassword('TypedToSignIn1');
  await fillForm('Anna@Mail.test');
  await chooseCountry('Indonesia');
  await proceed.click();
  await expect.element(password).toHaveValue('');
  await expect.element(page.getByRole('checkbox', { name: 'No spaces' })).not.toBeChecked();
  await expect.element(proceed).toBeDisabled();
  await page.getByRole('button', { name: 'Generate password' }).click();
  await proceed.click();
  await expect.poll(() => localAuthStore.loginState).toBe('emailCode');

  const [sent] = await sandbox.requests(registration.path);
  expect(sent?.body).toEqual({ firstName: 'Anna', lastName: "O'Hara", email: 'anna@mail.test' });
  expect((await sandbox.requests('/user/v1/country'))[0]?.body).toEqual({ country: 'IDN' });
  expect(appState.getString('email')).toBe('Anna@Mail.test');
  expect(appState.getPassword()).toBe(authStore.password);
});

test('a first password whose answer was lost is set', async () => {
  await fillForm('anna@mail.test');
  await proceed.click();
  await password.fill('Velmora2027');
  await sandbox.script({ path: '/auth/v1/change-password', drop: 'after', times: 1 });
  await proceed.click();
  await expect.poll(() => localAuthStore.loginState).toBe('emailCode');
});

test("the backend's password lets nobody in: its customer chooses one first", async () => {
  await fillForm('anna@mail.test');
  await proceed.click();
  await expect.element(password).toBeVisible();
  const back = page.getByRole('button', { name: 'Back' });
  await back.click();
  await back.click();
  const logIn = page.getByRole('link', { name: 'Log in' });
  await logIn.click();
  await expect.element(email).toHaveValue('anna@mail.test');
  await proceed.click();
  await expect.element(page.getByText('Create password')).toBeVisible();
  await expect.element(password).toHaveValue('');

  // Chosen elsewhere, it counts here too.
  await api.changeUserPassword('Velmora2027', 'PROFILE');
  await back.click();
  await password.fill('Velmora2027');
  await proceed.click();
  await expect.poll(() => localAuthStore.loginState).toBe('emailCode');
});

test('a registration whose answer got lost comes to its password by the link of the mail', async () => {
  await sandbox.script({ ...registration, drop: 'after', times: 1 });
  await fillForm('Anna@mail.test');
  await proceed.click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  const [mail] = await sandbox.mails();
  const following = confirmEmailByLink(new URL(mail?.link ?? '').searchParams.get('token') ?? '');
  await pressAlert('signIn');
  await following;
  await password.fill('Velmora2027');
  await proceed.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
});

test('a press while the registration runs is not a second one', async () => {
  await sandbox.script({ ...registration, held: 'registration' });
  await fillForm('anna@mail.test');
  await userEvent.keyboard('{Enter}{Enter}');
  await proceed.click();
  await sandbox.release('registration');
  await expect.element(password).toBeVisible();
  expect(await sandbox.requests(registration.path)).toHaveLength(1);
});

test('a registration that is left on a slow line keeps nobody from signing in', async () => {
  await sandbox.script({ ...registration, held: 'registration' });
  await fillForm('anna@mail.test');
  await proceed.click();
  await expect.poll(() => sandbox.requests(registration.path)).toHaveLength(1);
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('link', { name: 'Log in' }).click();
  await password.fill('Velmora2026');
  await email.fill('demo@velmora.test');
  await proceed.click();
  await expect.poll(() => localAuthStore.loginState).toBe('createPin');
  await sandbox.release('registration');
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(appState.getString('email')).toBe('demo@velmora.test');
});

test('back from the password, the account takes corrections and is not made twice', async () => {
  await fillForm('Anna@mail.test');
  await proceed.click();
  await expect.element(password).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await firstName.fill('Ann');
  await proceed.click();
  await expect.element(password).toBeVisible();
  expect(await sandbox.requests(registration.path)).toHaveLength(1);
  await currentUserStore.fetchUser();
  expect(currentUserStore.currentUser).toMatchObject({ email: 'anna@mail.test', firstName: 'Ann' });
});

test('back from the password, a taken address does not shut the customer out', async () => {
  await fillForm('anna@mail.test');
  await proceed.click();
  await expect.element(password).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await email.fill('demo@velmora.test');
  await proceed.click();
  await expect.element(page.getByText('This email is already in use.')).toBeVisible();
  await email.fill('anna@mail.test');
  await proceed.click();
  await expect.element(password).toBeVisible();
});

test.each([
  ['its answer got lost', { ...registration, drop: 'after' as const }],
  ['the user record failed', { method: 'GET', path: '/user/v1/user', status: 500 }],
])('pressed again after %s, a registration leads to its account', async (_, script) => {
  await sandbox.script({ ...script, times: 1 });
  await fillForm('anna@mail.test');
  await proceed.click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await proceed.click();
  await expect.element(password).toBeVisible();
});

test('a registration whose answer got lost stays the same when too many presses are turned away', async () => {
  await sandbox.script({ ...registration, drop: 'after', times: 1 });
  await fillForm('anna@mail.test');
  await proceed.click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await sandbox.script({ ...registration, status: 429, body: { msg: 'Too fast' }, times: 1 });
  await proceed.click();
  await expect.element(page.getByText('Too fast')).toBeVisible();
  await proceed.click();
  await expect.element(password).toBeVisible();
});

test('a taken address leads to the sign-in', async () => {
  await fillForm('demo@velmora.test');
  await proceed.click();
  await expect.element(page.getByText('This email is already in use.')).toBeVisible();
  await expect.element(firstName).toHaveValue('Anna');
  // From within the field: leaving it takes the message away, but not from under the finger.
  await email.click();
  await page.getByRole('link', { name: 'Log in' }).click();
  await expect.element(password).toBeVisible();
  await expect
    .element(page.getByRole('textbox', { name: 'Email' }))
    .toHaveValue('demo@velmora.test');
});

test.each([
  [
    'a field',
    {
      msg: 'No such name',
      validationErrors: { items: [{ field: 'firstName', msg: 'No such name' }] },
    },
    'No such name',
  ],
  ['all of it', { msg: 'Not today' }, 'Not today'],
  ['nothing', undefined, 'Something went wrong'],
])('a refusal that names %s is read on the form', async (_, details, message) => {
  await sandbox.script({ ...registration, status: 400, body: { details } });
  await fillForm('anna@mail.test');
  await proceed.click();
  await expect.element(page.getByText(message)).toBeVisible();
  await expect.element(email).toHaveValue('anna@mail.test');
  await expect.element(proceed).toBeEnabled();
});

test('without a user record the new account is no session, and the customer is told', async () => {
  await sandbox.script({ method: 'GET', path: '/user/v1/user', status: 500 });
  await fillForm('anna@mail.test');
  await proceed.click();
  await expect.poll(() => appState.getPassword()).toBeTruthy();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await expect.poll(() => appState.isLoggedIn).toBe(false);
});

test('a forbidden device country is named and closes the form until another is chosen', async () => {
  vi.spyOn(device, 'country').mockReturnValue('CA');
  await fillForm('anna@mail.test');
  await expect.element(page.getByText('Registration is disallowed for residents')).toBeVisible();
  await expect.element(proceed).toBeDisabled();
  await page.getByRole('button', { name: 'Canada' }).click();
  await page.getByRole('option', { name: 'Albania' }).click();
  await expect.element(proceed).toBeEnabled();
});

test('a closed registration says why', async () => {
  await sandbox.set({ callerCountry: 'CAN' });
  await fillForm('anna@mail.test');
  const reason = 'Registration is not available in your country.';
  await expect.element(page.getByText(reason)).toBeVisible();
  await expect.element(proceed).toBeDisabled();
});
