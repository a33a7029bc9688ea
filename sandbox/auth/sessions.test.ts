/*
 * Checks the life of token pairs and what a broken connection leaves behind, by calling the
 * sandbox as a client would. Tokens are judged by whether a call to the user route gets 200 or
 * 401. The tests steer the sandbox's switches, clock and scripted faults, so no real waiting is
 * needed.
 */
import { expect, test } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import type { IdentificationAnswer } from '../../src/core/api/types.ts';
import { call, signIn } from '../testClient.ts';

const refresh = (refreshToken: string) =>
  call<IdentificationAnswer>('PATCH', '/auth/v1/login/refresh', { body: { refreshToken } });

const userStatus = async (token: string) => (await call('GET', '/user/v1/user', { token })).status;

test('a refresh token brings the next pair once', async () => {
  const first = await signIn('demo@velmora.test');
  const second = (await refresh(first.refreshToken)).body.identificationResult;
  expect(await userStatus(second.accessToken)).toBe(200);
  // The first refresh spent this token; the one it brought still works.
  expect((await refresh(first.refreshToken)).status).toBe(401);
  expect((await refresh(second.refreshToken)).status).toBe(200);
});

test('an access token goes stale with time, its refresh token does not', async () => {
  const { accessToken, refreshToken } = await signIn('demo@velmora.test');
  await sandbox.set({ accessTokenSeconds: 60 });
  const shortLived = await signIn('demo@velmora.test');
  // One second past the 60-second lifetime.
  await sandbox.moveClock(61_000);
  expect(await userStatus(shortLived.accessToken)).toBe(401);
  // The expiry is fixed when a token is issued, so the shorter setting does not touch this earlier
  // one.
  expect(await userStatus(accessToken)).toBe(200);
  await sandbox.expireTokens();
  expect(await userStatus(accessToken)).toBe(401);
  expect((await refresh(refreshToken)).status).toBe(200);
});

test('a lost answer leaves its call done, a cut line does not', async () => {
  const { accessToken: token } = await signIn('demo@velmora.test');
  const path = '/account/v1/account/demo-deposit';
  const body = { amount: '100', accountID: '590033120' };
  // The deposit is carried out and only its answer is lost, so the client sees an error while the
  // log shows 200.
  await sandbox.script({ path, drop: 'after', times: 1 });
  await expect(call('POST', path, { token, body })).rejects.toThrow();
  expect((await sandbox.requests(path)).map(({ status }) => status)).toEqual([200]);
  await sandbox.set({ isOffline: true });
  await expect(call('POST', path, { token, body })).rejects.toThrow();
  await sandbox.set({ isOffline: false });
  const { body: details } = await call<{ accountInfo: { balance: string } }>(
    'GET',
    '/account/v1/account?accountID=590033120',
    { token },
  );
  // One deposit of 100 on top of 10000.00. Had the offline call gone through as well, this would
  // be 10200.00.
  expect(details.accountInfo.balance).toBe('10100.00');
});
