/*
 * Checks through the sandbox backend that PlaceChoice keeps its wallet across fetches. Each
 * scripted answer serves one fetch, so every fetch needs its own script just before it.
 */
import { expect, test } from 'vitest';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { httpV1 } from '../api/httpV1';
import { request } from '../api/request';
import { appState } from '../session/appState';
import { PlaceChoice } from './PlaceChoice';
import type { TargetsAnswer } from './types';

const path = '/payments/v2/withdrawal-sources-list';
const wallet = (id: string) => ({ id, type: 'OT_WALLET', currency: 'USD', balance: '10' });

test('money keeps coming from the wallet on screen when the list returns in another order', async () => {
  appState.logout();
  await signInDemo();
  const places = new PlaceChoice(() => request(httpV1.get<TargetsAnswer>(path)));
  const answerWith = (...ids: string[]) =>
    sandbox.script({ path, times: 1, status: 200, body: { targets: ids.map(wallet) } });
  await answerWith('1', '2');
  await places.fetch();
  await answerWith('2', '1');
  await places.fetch();
  // Without a stored choice the second list would give 2, its first wallet.
  expect(places.chosen?.id).toBe('1');
  await answerWith('2');
  await places.fetch();
  // Wallet 1 is no longer listed, so the choice falls back to the first wallet.
  expect(places.chosen?.id).toBe('2');
});
