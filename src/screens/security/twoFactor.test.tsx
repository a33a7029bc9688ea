import { Secret, TOTP } from 'otpauth';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { saveRecoveryCodes } from '@/core/auth/recoveryCodesFile';
import { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import { twofaApi } from '@/core/auth/twofaApi';
import { emitter } from '@/core/navigation/emitter';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { clipboard } from '@/platform/clipboard';
import { readFile } from '@/platform/files.web';
import { toastHost } from '@/platform/toast';
import { button, field } from '@/testing/finders';
import { renderApp, routeName } from '@/testing/renderApp';
import { sandbox } from '@/testing/sandbox';
import { demo, signIn, signInDemo } from '@/testing/session';

const codeOf = (secret: string) => new TOTP({ secret: Secret.fromBase32(secret) }).generate();

beforeEach(() => () => appState.logout());

test('switched on with the shown key, it guards a change of the password', async () => {
  await signInDemo();
  await renderApp('authorized');
  const store = new TwoFactorAuthStore();
  await store.createActivationRequest();
  navigationRef.navigate('ProfileScreen');
  navigationRef.navigate('TwoFactorVerifyOTPScreen', { store });

  await expect.element(page.getByText(/Resend in \d+/)).toBeVisible();
  await expect.element(button('Confirm')).toBeDisabled();
  await field('Email verification code').fill('000');
  await button('Confirm').click();
  await expect.element(page.getByText('The code is wrong or has expired.')).toBeVisible();
  const mail = (await sandbox.mails()).at(-1);
  await field('Email verification code').fill(mail?.code ?? '');
  await button('Confirm').click();

  const copy = vi.spyOn(clipboard, 'set').mockResolvedValue();
  await button('Copy text').click();
  const secret = copy.mock.lastCall?.[0] ?? '';
  await expect.element(field('key')).toHaveValue(secret);
  const code = codeOf(secret);
  await field('6-digit code').fill(`${code.slice(0, 2)}a ${code.slice(2)}7`);
  await expect
    .element(field('6-digit code'))
    .toHaveValue(`${code.slice(0, 3)}\u00a0${code.slice(3)}`);
  await button('Confirm').click();

  await expect.element(page.getByRole('listitem').nth(9)).toBeVisible();
  expect(localAuthStore.isUse2FA).toBe(false);
  await expect.element(button('Confirm and finish')).toBeDisabled();
  await page.getByRole('checkbox').click();
  await button('Confirm and finish').click();
  await expect.element(page.getByText('2FA is now active')).toBeVisible();
  expect(localAuthStore.isUse2FA).toBe(true);
  expect(routeName()).toBe('_ProfileTabScreen');
  await button('Hooray!').click();

  navigationRef.navigate('ProfileChangePasswordScreen');
  await page.getByRole('textbox').fill('Changed2027!');
  await button('Continue').click();
  await field('Verification code').fill('111111');
  await button('Confirm').click();
  await expect.element(page.getByText('The code is wrong or has expired.')).toBeVisible();
  await field('Verification code').fill(codeOf(secret));
  await button('Confirm').click();
  await vi.waitFor(() => expect(routeName()).toBe('_ProfileTabScreen'));
  expect(isResponseError(await api.login(demo.email, 'Changed2027!'))).toBe(false);
});

test('a refusal stands neither beside a new code nor on the next page', async () => {
  await signInDemo();
  await sandbox.set({ resendSeconds: 0 });
  await renderApp('authorized');
  const store = new TwoFactorAuthStore();
  await store.createActivationRequest();
  navigationRef.navigate('TwoFactorVerifyOTPScreen', { store });
  const refusal = page.getByText('The code is wrong or has expired.');
  await field('Email verification code').fill('000');
  await button('Confirm').click();
  await expect.element(refusal).toBeVisible();
  await button('Resend').click();
  await expect.element(refusal).not.toBeInTheDocument();

  const path = '/twofa/v1/confirm-activation-request';
  const body = { details: { validationErrors: { items: [{ field: 'code', msg: 'Not yet' }] } } };
  await sandbox.script({ path, status: 400, body, times: 1 });
  await field('Email verification code').fill('123456');
  await button('Confirm').click();
  await expect.element(page.getByText('Not yet')).toBeVisible();
  await button('Confirm').click();
  await expect.element(field('6-digit code')).toBeVisible();
  await expect.element(page.getByText('Not yet')).not.toBeInTheDocument();
});

test('whoever goes back comes on again, to the key and to the backup codes', async () => {
  await signInDemo();
  await renderApp('authorized');
  const store = new TwoFactorAuthStore();
  await store.createActivationRequest();
  navigationRef.navigate('TwoFactorVerifyOTPScreen', { store });
  await field('Email verification code').fill((await sandbox.mails()).at(-1)?.code ?? '');
  await button('Confirm').click();
  await expect.element(field('key')).toBeVisible();
  const { secret } = store.totpInfo ?? {};
  navigationRef.goBack();
  await button('Confirm').click();
  await expect.element(field('key')).toHaveValue(secret);

  await field('6-digit code').fill('123456');
  await button('Confirm').click();
  await expect.element(button('Confirm and finish')).toBeVisible();
  navigationRef.goBack();
  await button('Confirm').click();
  await expect.element(button('Confirm and finish')).toBeVisible();
  await expect.element(page.getByText(store.recoveryCodes[0] ?? '-')).toBeVisible();
});

test('an e-mailed code whose answer got lost is accepted at the next press', async () => {
  await signInDemo();
  await renderApp('authorized');
  const store = new TwoFactorAuthStore();
  await store.createActivationRequest();
  navigationRef.navigate('TwoFactorVerifyOTPScreen', { store });
  const path = '/twofa/v1/confirm-activation-request';
  await sandbox.script({ path, drop: 'after', times: 1 });
  await field('Email verification code').fill('123456');
  await button('Confirm').click();
  await expect.element(page.getByText('Something went wrong')).toBeVisible();
  await button('Confirm').click();
  await expect.element(field('key')).not.toHaveValue('');
});

test.each([
  { silence: 'an answer', answer: {} },
  { silence: "the backend's own answer", answer: { status: 504, body: { message: 'Timed out' } } },
])('on but without $silence, it hands out new backup codes after a code', async ({ answer }) => {
  await signInDemo();
  await renderApp('authorized');
  const store = new TwoFactorAuthStore();
  await store.createActivationRequest();
  await store.confirmActivationRequest('123456');
  navigationRef.navigate('TwoFactorAuthScreen', { store });
  const path = '/twofa/v1/activate';
  await sandbox.script({ method: 'POST', path, drop: 'after', times: 1, ...answer });
  await field('6-digit code').fill('123456');
  await button('Confirm').click();
  await field('Verification code').fill('123456');
  await button('Confirm').last().click();
  await expect.element(page.getByRole('listitem').nth(9)).toBeVisible();
  expect(await sandbox.requests(path)).toHaveLength(1);
});

test('neither on nor with an answer, it is switched on once more', async () => {
  await signInDemo();
  const store = new TwoFactorAuthStore();
  await store.createActivationRequest();
  await store.confirmActivationRequest('123456');
  await sandbox.script({ method: 'POST', path: '/twofa/v1/activate', drop: 'before', times: 1 });
  // Codes alone prove nothing.
  const codes = { status: 200, body: { recoveryCodes: ['111122223333'] } };
  await sandbox.script({ method: 'PUT', path: '/twofa/v1/recovery-codes', ...codes });
  expect(await store.activateTwofaRequest('123456')).toBe(true);
  expect(store.recoveryCodes).toHaveLength(10);
  expect(await twofaApi.fetchState()).toMatchObject({ data: { twoFA: { isActive: true } } });
});

test('off but without an answer, it is off', async () => {
  await signInDemo();
  await sandbox.script({ method: 'POST', path: '/twofa/v1/disable', drop: 'after', times: 1 });
  expect(await new TwoFactorAuthStore().disableTwoFa()).toBe('success');
});

describe('the step-up sheet', () => {
  const title = page.getByRole('heading', { name: "We need to verify it's you" });
  const path = '/twofa/v1/validate-otp';

  beforeEach(async () => {
    await signIn('secured@velmora.test');
    await renderApp('authorized');
  });

  test('a backup code goes out without the blanks in it', async () => {
    const onSuccess = vi.fn();
    emitter.emit('showTwoFAVerifySheet', { onSuccess });
    await field('Verification code').fill('12');
    await button('Use backup code').click();
    await expect.element(field('Backup codes')).toHaveValue('');
    await field('Backup codes').fill(' 4444-5555 6666');
    await button('Confirm').click();
    await expect.element(title).not.toBeInTheDocument();
    expect(onSuccess).toHaveBeenCalledOnce();
    const [request] = await sandbox.requests('/twofa/v1/validate-recovery-code');
    expect(request?.body).toEqual({ recoveryCode: '4444-55556666' });
  });

  test('a backup code whose answer got lost is accepted at the next press', async () => {
    const onSuccess = vi.fn();
    const lost = { path: '/twofa/v1/validate-recovery-code', drop: 'after', times: 1 } as const;
    await sandbox.script(lost);
    emitter.emit('showTwoFAVerifySheet', { onSuccess });
    await button('Use backup code').click();
    await field('Backup codes').fill('444455556666');
    await button('Confirm').click();
    await expect.element(page.getByText('Something went wrong')).toBeVisible();
    await button('Confirm').click();
    await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
  });

  test.each([
    { by: 'the customer', close: () => userEvent.keyboard('{Escape}') },
    { by: 'a sign-out', close: () => appState.logout() },
  ])('closed by $by before the answer came, it repeats nothing', async ({ close }) => {
    const onSuccess = vi.fn();
    await sandbox.script({ path, status: 200, body: {}, held: 'validation' });
    emitter.emit('showTwoFAVerifySheet', { onSuccess });
    await button('Confirm').click();
    await vi.waitFor(async () => expect(await sandbox.requests(path)).toHaveLength(1));
    await close();
    await sandbox.release('validation');
    await expect.element(title).not.toBeInTheDocument();
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(onSuccess).not.toHaveBeenCalled();
  });

  test('a code that is accepted too late repeats no later operation', async () => {
    const onSuccess = vi.fn();
    await sandbox.script({ path, status: 200, body: {}, held: 'validation', times: 1 });
    emitter.emit('showTwoFAVerifySheet', { onSuccess });
    await button('Confirm').click();
    await vi.waitFor(async () => expect(await sandbox.requests(path)).toHaveLength(1));
    await userEvent.keyboard('{Escape}');
    await expect.element(title).not.toBeInTheDocument();
    emitter.emit('showTwoFAVerifySheet', { onSuccess });
    await expect.element(title).toBeVisible();
    await sandbox.release('validation');
    await new Promise((resolve) => setTimeout(resolve, 50));
    expect(onSuccess).not.toHaveBeenCalled();
    await field('Verification code').fill('123456');
    await button('Confirm').click();
    await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
  });

  test('an operation refused once more asks again, with an empty field', async () => {
    const last = vi.fn();
    const again = () => emitter.emit('showTwoFAVerifySheet', { onSuccess: last });
    emitter.emit('showTwoFAVerifySheet', { onSuccess: again });
    await field('Verification code').fill('123456');
    await button('Confirm').click();
    await expect.element(field('Verification code')).toHaveValue('');
    await field('Verification code').fill('123456');
    await button('Confirm').click();
    await vi.waitFor(() => expect(last).toHaveBeenCalledOnce());
  });

  test('switching off is told once it has happened', async () => {
    const onSuccess = vi.fn().mockResolvedValueOnce(false).mockResolvedValueOnce(true);
    emitter.emit('showTwoFAVerifySheet', { isDisable: true, onSuccess });
    await field('Verification code').fill('123456');
    await button('Confirm').click();
    await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
    await expect.element(title).toBeVisible();
    await button('Confirm').click();
    await expect.element(page.getByText('2FA is now inactive')).toBeVisible();
    expect(title.query()).toBeNull();
  });

  test('switching off is told also when the sheet was closed before', async () => {
    let answer = (_isOff: boolean) => {};
    const onSuccess = vi.fn(
      () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    );
    emitter.emit('showTwoFAVerifySheet', { isDisable: true, onSuccess });
    await field('Verification code').fill('123456');
    await button('Confirm').click();
    await vi.waitFor(() => expect(onSuccess).toHaveBeenCalledOnce());
    await userEvent.keyboard('{Escape}');
    await expect.element(title).not.toBeInTheDocument();
    answer(true);
    await expect.element(page.getByText('2FA is now inactive')).toBeVisible();
  });
});

describe('the store', () => {
  beforeEach(signInDemo);
  const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;

  test.each([
    { answer: () => ({ status: 200, body: {} }), wait: 60, isSent: true },
    {
      answer: () => ({
        status: 200,
        body: { resendAfterSec: '30', resendAfter: inSeconds(-9) },
      }),
      wait: 30,
      isSent: true,
    },
    {
      answer: () => ({ status: 200, body: { resendAfter: inSeconds(-9) } }),
      wait: 0,
      isSent: true,
    },
    {
      answer: () => ({ status: 403, body: { details: { params: { resendAfterSec: 45 } } } }),
      wait: 45,
      isSent: true,
    },
    { answer: () => ({ status: 500, body: {} }), wait: 60, isSent: false },
  ])('waits $wait s for another code: $isSent', async ({ answer, wait, isSent }) => {
    await sandbox.script({ path: '/twofa/v1/create-activation-request', ...answer() });
    const store = new TwoFactorAuthStore();
    expect(await store.createActivationRequest()).toBe(isSent);
    expect(store.resendAfter).toBe(wait);
    expect(store.isProcessing).toBe(false);
  });

  test.each([
    { clock: 'ten minutes slow', ms: 600_000 },
    { clock: 'two minutes fast', ms: -120_000 },
  ])('waits as long on a phone whose clock is $clock', async ({ ms }) => {
    const show = vi.spyOn(toastHost, 'show');
    const store = new TwoFactorAuthStore();
    await sandbox.moveClock(ms);
    const aboutAMinute = () => {
      expect(store.resendAfter).toBeGreaterThan(50);
      expect(store.resendAfter).toBeLessThan(65);
    };
    await store.createActivationRequest();
    aboutAMinute();
    expect(show).not.toHaveBeenCalled();
    await store.resendActivationRequest();
    aboutAMinute();
    expect(show.mock.lastCall?.[0].props.title).toContain('Please wait before you ask');
  });

  test.each([
    { msg: '2FA required', outcome: '2fa', toast: undefined },
    { msg: 'Not today', outcome: 'error', toast: 'Not today' },
  ])('"$msg" refuses the switching off: $outcome', async ({ msg, outcome, toast }) => {
    const show = vi.spyOn(toastHost, 'show');
    await sandbox.script({ path: '/twofa/v1/disable', status: 403, body: { msg } });
    expect(await new TwoFactorAuthStore().disableTwoFa()).toBe(outcome);
    expect(show.mock.lastCall?.[0].props.title).toBe(toast);
  });
});

test('the file of backup codes lives until the sign-out', async () => {
  vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {});
  const saved = async () => (await readFile('/cache/recovery-codes.txt')).text();
  await saveRecoveryCodes(['111122223333', '444455556666']);
  expect(await saved()).toBe('1. 111122223333\n2. 444455556666');
  appState.logout();
  expect(await saved()).not.toContain('111122223333');
});
