/*
 * Checks that a call with a key is done once however often it arrives, and that a call without one
 * is done each time. The tests have the sandbox repeat or hold a request, then tell one deposit
 * from two by the balance in the answers.
 */
import { expect, test } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import type { AccountAnswer, IdentificationAnswer, WalletsAnswer } from '../src/core/api/types.ts';
import { call, signIn } from './testClient.ts';

const path = '/account/v1/account/demo-deposit';
const body = { amount: '100', accountID: '590033120' };

const topUp = (token: string, key?: string) =>
  call<AccountAnswer>('POST', path, { token, body, key });

// Each deposit adds 100 to 10000.00. With a key the repeat gets the first answer, 10100.00;
// without one both are done, which makes 10200.00.
test.each([
  { key: 'a', balance: '10100.00' },
  { key: undefined, balance: '10200.00' },
])('a call that the browser repeats by itself, with the key $key', async ({ key, balance }) => {
  const { accessToken } = await signIn('demo@velmora.test');
  await sandbox.script({ path, drop: 'repeat', times: 1 });
  const answer = await topUp(accessToken, key);
  // Proves that the repeat did arrive. Else the balance of 10100.00 could also mean that nothing
  // was sent twice.
  expect(await sandbox.requests(path)).toHaveLength(2);
  expect(answer.body.accountInfo.balance).toBe(balance);
});

test('two calls that come at once are one, another key or customer is another call', async () => {
  const { accessToken } = await signIn('demo@velmora.test');
  await sandbox.script({ path, held: 'both' });
  // Not awaited yet: the answers come only after the release below.
  const both = Promise.all([topUp(accessToken, 'a'), topUp(accessToken, 'a')]);
  // Both must have arrived before the release, or the second could come after the first is
  // answered and the overlap would go untested.
  await expect.poll(() => sandbox.requests(path)).toHaveLength(2);
  await sandbox.release('both');
  const answers = [...(await both), await topUp(accessToken, 'b')];
  expect(answers.map((answer) => answer.body.accountInfo.balance)).toEqual([
    '10100.00',
    '10100.00',
    '10200.00',
  ]);
  const stranger = await signIn('amira@velmora.test');
  // The stored answers are told apart by customer and key together, so the same 'a' isn't answered
  // with the first customer's deposit but gets a 404 of its own.
  expect((await topUp(stranger.accessToken, 'a')).status).toBe(404);
});

test('a registration is one too, and brings a wallet for the first deposit', async () => {
  const registration = { firstName: 'Nina', lastName: 'Berg', email: 'nina@mail.test' };
  const register = () =>
    call<IdentificationAnswer>('POST', '/auth/v1/register-by-email', {
      body: registration,
      key: 'a',
    });
  const first = await register();
  expect(await register()).toEqual(first);
  const { accessToken: token } = first.body.identificationResult;
  const { items } = (await call<WalletsAnswer>('GET', '/wallet/v1/wallets', { token })).body;
  expect(items).toMatchObject([{ currency: 'USD', balance: '0.00' }]);
});
