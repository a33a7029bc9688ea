/*
 * Follows refused calls through the error interceptor and the session recovery, against a scripted
 * sandbox. Each test starts with a signed-in demo customer, then spoils tokens, stored credentials
 * or the connection, and makes an ordinary call or runs `recoverSession` directly. Refusals come
 * back as values, so the tests compare answers instead of catching errors. Counting the requests
 * on a path shows whether a call was sent again and how often the session was renewed.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import { demo, signInDemo } from '@/testing/session';
import { appState } from '../session/appState';
import { localAuthStore } from '../session/localAuthStore';
import { api } from './Api';
import { RegistrationSocialType } from './apiEnums';
import { isResponseError } from './apiErrors';
import { recoverSession, registerSocialTokens } from './sessionRecovery';

const refresh = '/auth/v1/login/refresh';

const count = async (path: string) => (await sandbox.requests(path)).length;

beforeEach(async () => {
  await signInDemo();
  localAuthStore.setLoginState('authorized');
});

// Both calls end with one and the same recovery, which matters because a refresh token works once.
// The user path is counted twice: the refused call and its replay.
it('renews the session once for calls that are refused together', async () => {
  await sandbox.expireTokens();
  const answers = await Promise.all([api.fetchUserDetails(), api.fetchWallets()]);
  expect(answers.map((answer) => !isResponseError(answer) && answer.status)).toEqual([200, 200]);
  expect(await count(refresh)).toBe(1);
  expect(await count('/user/v1/user')).toBe(2);
});

// A refused refresh leaves the other ways open, so the recovery goes on with the stored e-mail and
// password.
it('signs in again by e-mail when the refresh token is refused', async () => {
  await sandbox.endSessions();
  const answer = await api.fetchUserDetails();
  expect(isResponseError(answer)).toBe(false);
  expect(localAuthStore.loginState).toBe('authorized');
});

// The changed password makes the e-mail sign-in fail too, and a refused sign-in ends the loop
// before the social step, so Google is not asked.
it('signs out once when every way back is refused', async () => {
  await sandbox.endSessions();
  appState.setPassword('Changed2026');
  appState.set('loggedInViaSocial', RegistrationSocialType.Google);
  const askGoogle = vi.fn();
  registerSocialTokens({ [RegistrationSocialType.Google]: askGoogle });
  const logout = vi.spyOn(appState, 'logout');

  const answers = await Promise.all([api.fetchUserDetails(), api.fetchWallets()]);

  // The interceptor gives nothing once the session has ended, and `toResult` turns that into this
  // error.
  for (const answer of answers)
    expect(answer).toMatchObject({ message: 'unknownError', code: '500' });
  // Both calls wait in `endSession`; the first logout changes the session they compare, so the
  // second leaves it alone.
  expect(logout).toHaveBeenCalledTimes(1);
  expect(askGoogle).not.toHaveBeenCalled();
  expect(appState.isLoggedIn).toBe(false);
  expect(localAuthStore.loginState).toBe('unauthorized');
});

// Without a refresh token and a password the first two steps have nothing to try, which leads on
// to the social one. The fresh token travels as `accessToken` for Google and as
// `authorizationCode` for Apple.
it.each([
  ['Google', RegistrationSocialType.Google, { accessToken: 'fresh' }],
  ['Apple', RegistrationSocialType.Apple, { authorizationCode: 'fresh' }],
])('signs in again with a fresh token of %s', async (_, socialType, sent) => {
  appState.delete('refreshToken');
  appState.delete('password');
  appState.set('loggedInViaSocial', socialType);
  registerSocialTokens({ [socialType]: async () => 'fresh' });
  const identificationResult = { accessToken: 'a', refreshToken: 'r' };
  const path = '/auth/v1/oauth-by-social';
  // Both tokens are needed: an answer that lacks one counts as a refused sign-in.
  await sandbox.script({ method: 'POST', path, status: 200, body: { identificationResult } });
  expect(await recoverSession()).toBe('success');
  expect((await sandbox.requests(path))[0]?.body).toEqual({ socialType, ...sent });
  expect(appState.getString('token')).toBe('a');
});

// A missing social token alone does not tell why it is missing, so the internet check decides:
// "rejected" ends the session, "transient" keeps it.
it.each([
  { line: 'works', isOffline: false, outcome: 'rejected' },
  { line: 'is cut', isOffline: true, outcome: 'transient' },
])('without a token of Google the session is $outcome while the line $line', async (given) => {
  registerSocialTokens({ [RegistrationSocialType.Google]: async () => undefined });
  appState.delete('refreshToken');
  appState.delete('password');
  appState.set('loggedInViaSocial', RegistrationSocialType.Google);
  await sandbox.set({ isOffline: given.isOffline });
  expect(await recoverSession()).toBe(given.outcome);
});

// None of these is a 401 or 403, so the refresh counts as "transient". That stops the recovery
// before the e-mail sign-in and leaves the stored tokens untouched.
it.each([
  ['the refresh path is gone', { path: refresh, method: 'PATCH', status: 404 }],
  ['the answer has no tokens', { path: refresh, method: 'PATCH', status: 200 }],
  ['the line drops', { path: refresh, method: 'PATCH', drop: 'before' as const }],
])('keeps the session when %s', async (_, script) => {
  await sandbox.script(script);
  await sandbox.expireTokens();
  const token = appState.getString('token');
  const answer = await api.fetchUserDetails();
  expect(answer).toMatchObject({ message: 'sessionRecoveryUnreachable', code: 'ERR_NETWORK' });
  expect(appState.getString('token')).toBe(token);
  expect(localAuthStore.loginState).toBe('authorized');
});

// The replay is marked with `__sessionRecoveryReplay`, so its own 401 is thrown on instead of
// starting another recovery, which could go round without end.
it('gives no second try to a call that is refused after the recovery', async () => {
  await sandbox.script({ method: 'GET', path: '/user/v1/user', status: 401 });
  expect(await api.fetchUserDetails()).toMatchObject({ response: { status: 401 } });
  expect(await count(refresh)).toBe(1);
});

// The sign-in path is among the excluded ones: a wrong password is an answer for the screen, not a
// sign of an expired session.
it('leaves a refused sign-in to its screen', async () => {
  expect(await api.login(demo.email, 'wrong')).toMatchObject({ response: { status: 401 } });
  expect(await count(refresh)).toBe(0);
});

describe('a sign-in that changed during the recovery', () => {
  it.each([
    ['accepted', {}],
    ['refused', { status: 401 }],
  ])('keeps its tokens when the old one is %s', async (_, outcome) => {
    // Holding the refresh keeps the recovery waiting while the customer signs out and in again
    // below.
    await sandbox.script({ method: 'PATCH', path: refresh, held: 'refresh', ...outcome });
    await sandbox.expireTokens();
    const call = api.fetchUserDetails();
    // The refresh must be under way before the logout; otherwise the recovery would not have begun
    // with the old session.
    await vi.waitFor(async () => expect(await count(refresh)).toBe(1));
    appState.logout();
    await signInDemo();
    localAuthStore.setLoginState('authorized');
    const token = appState.getString('token');

    await sandbox.release('refresh');

    // The recovery sees that the session is no longer the one it started with and reports
    // "outdated". It then neither stores the late tokens nor signs out, and the call ends without
    // a replay.
    expect(await call).toMatchObject({ message: 'unknownError' });
    expect(appState.getString('token')).toBe(token);
    expect(localAuthStore.loginState).toBe('authorized');
    expect(await count('/user/v1/user')).toBe(1);
  });
});

describe('maintenance', () => {
  const path = '/wallet/v1/wallets';

  // Maintenance needs both the status 555 and the code 9999 as a number; the comparison converts
  // nothing, so the text "9999" changes no state.
  it.each([
    ['555 with the number 9999', 555, 9999, 'maintenance'],
    ['555 with the text 9999', 555, '9999', 'authorized'],
    ['500 with the number 9999', 500, 9999, 'authorized'],
  ])('answers %s', async (_, status, code, loginState) => {
    await sandbox.script({ method: 'GET', path, status, body: { code } });
    expect(await api.fetchWallets()).toMatchObject({ response: { status } });
    expect(localAuthStore.loginState).toBe(loginState);
    // These refusals are no 401, so no recovery starts and the call is not sent again.
    expect(await count(path)).toBe(1);
  });
});
