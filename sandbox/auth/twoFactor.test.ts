/*
 * Checks two-factor authentication through the sandbox's paths, from switching it on to using
 * codes up. Both tests begin with switchOn, which takes the mailed code, builds an authenticator
 * from the returned secret and hands back the recovery codes. The first then follows authenticator
 * codes through guarded calls, the second follows recovery codes through two different paths.
 */
import { Secret, TOTP } from 'otpauth';
import { expect, test } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import { call, signIn } from '../testClient.ts';

const email = 'demo@velmora.test';

/** Switches two-factor on as a customer does, and gives what is needed to go on. */
async function switchOn() {
  const { accessToken: token } = await signIn(email);
  const post = <Body>(path: string, body?: object) =>
    call<Body>('POST', `/twofa/v1/${path}`, { token, body });
  await post('create-activation-request');
  const [mail] = await sandbox.mails();
  const { totpInfo } = (
    await post<{ totpInfo: { secret: string } }>('confirm-activation-request', { code: mail?.code })
  ).body;
  const authenticator = new TOTP({ secret: Secret.fromBase32(totpInfo.secret) });
  const code = () => authenticator.generate();
  // Moves each digit up by one, with 9 becoming 0, so 492817 turns into 503928 and differs from
  // the current code in every place.
  const wrong = () => code().replace(/\d/g, (digit) => String((Number(digit) + 1) % 10));
  // The wrong code goes first because activation also refuses once two-factor is on; the success
  // after it shows that the failure changed nothing.
  expect((await post('activate', { code: wrong() })).status).toBe(400);
  const activated = await post<{ recoveryCodes: string[] }>('activate', { code: code() });
  const changePassword = (newPassword: string, action = 'PROFILE') =>
    call('POST', '/auth/v1/change-password', { token, body: { newPassword, action } });
  return { post, code, changePassword, recoveryCodes: activated.body.recoveryCodes };
}

test('each accepted code lets one guarded call through', async () => {
  const { post, code, changePassword } = await switchOn();
  const refused = { status: 403, body: { msg: '2FA required' } };
  expect(await changePassword('Changed2027')).toMatchObject(refused);
  expect(await changePassword('Changed2027', 'RESET')).toMatchObject(refused);
  expect((await post('validate-otp', { code: code() })).status).toBe(200);
  expect((await changePassword('Changed2027')).status).toBe(200);
  // The password change has used up the proof given by validate-otp, so this second guarded call
  // is refused.
  expect(await post('disable')).toMatchObject(refused);
  expect(await signIn(email, 'Changed2027')).toBeDefined();
});

test('recovery codes are used up, in a password recovery too', async () => {
  const { post, recoveryCodes } = await switchOn();
  const [first = '', second = ''] = recoveryCodes;
  expect((await post('validate-recovery-code', { recoveryCode: first })).status).toBe(200);
  expect((await post('validate-recovery-code', { recoveryCode: first })).status).toBe(400);
  const recover = (code: string) =>
    call(
      'GET',
      `/auth/v1/check-reset-password-code?${new URLSearchParams({ code, email, isRecoveryCodeUsed: 'true' })}`,
    );
  // This code was spent in the signed-in session, so its refusal here shows that both paths draw
  // on one list.
  expect((await recover(first)).status).toBe(400);
  expect((await recover(second)).status).toBe(200);
  expect((await recover(second)).status).toBe(400);
});
