import { AxiosError } from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { shownAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { delay } from '@/utils/delay';
import { type ApiResult, isResponseError } from '../api/apiErrors';
import { httpV1 } from '../api/httpV1';
import { request } from '../api/request';
import { appState } from '../session/appState';
import { Orders } from './Orders';

const silence = () => new AxiosError('lost') as ApiResult<object>;
const order = { to: '7001201', amount: '100' };

beforeEach(() => appState.logout());

test.each([
  { later: 'at once', minutes: 0, isSignedOut: false, isSame: true },
  { later: 'when the backend may still be at work', minutes: 9, isSignedOut: false, isSame: true },
  { later: 'when it would have left a trace', minutes: 11, isSignedOut: false, isSame: false },
  { later: 'by the next customer', minutes: 0, isSignedOut: true, isSame: false },
])(
  'an order without an answer is the same $later: $isSame',
  async ({ minutes, isSignedOut, isSame }) => {
    vi.useFakeTimers({ toFake: ['Date'] });
    onTestFinished(() => void vi.useRealTimers());
    const keys: string[] = [];
    const send = () =>
      // Each screen that orders may have been opened, or the app started, anew.
      new Orders('test', { find: async () => [{ id: 1 }] }).send(order, async (headers) => {
        keys.push(headers['Idempotency-Key']);
        return silence();
      });
    expect(await send()).toHaveProperty('unknownOutcome', 'order');
    if (isSignedOut) appState.logout();
    vi.setSystemTime(Date.now() + minutes * 60_000);
    await send();
    expect(keys[0] === keys[1]).toBe(isSame);
  },
);

test('an amount that is typed another way makes no other order', async () => {
  const keys = new Set<string>();
  const orders = new Orders('test', { find: async () => [] });
  for (const amount of ['100', '100.00']) {
    await orders.send({ to: '7001201', amount }, async (headers) => {
      keys.add(headers['Idempotency-Key']);
      return silence();
    });
  }
  expect(keys.size).toBe(1);
});

test('a slow look at what there was before an order holds it up for a moment only, and still tells', async () => {
  const traces = [{ id: 1 }];
  const seen = vi.fn(async () => {
    const found = [...traces];
    if (seen.mock.calls.length === 1) await delay(3500);
    return found;
  });
  const outcome = await new Orders('test', { find: seen }).send(order, async () => {
    traces.push({ id: 2 });
    await delay(1000);
    return silence();
  });
  expect(outcome).toEqual({ trace: { id: 2 } });
});

test('an order does not go out while the customer reads that they are offline', async () => {
  await sandbox.set({ isOffline: true });
  const find = async () => {
    const answer = await request(httpV1.get('/auth/v1/version'));
    return isResponseError(answer) ? undefined : [];
  };
  const call = vi.fn(async () => silence());
  const sending = new Orders('test', { find }).send(order, call);
  const alert = await shownAlert();
  await delay(3500);
  expect(call).not.toHaveBeenCalled();
  await sandbox.set({ isOffline: false });
  alert.close('try');
  await sending;
  expect(call).toHaveBeenCalledOnce();
});

test('what it has left is found, and the same order then is another one', async () => {
  const traces = [{ id: 1 }];
  const orders = new Orders('test', { find: async () => [...traces] });
  const call = vi.fn(async () => silence());
  await orders.send(order, call);
  traces.push({ id: 2 });
  expect(await orders.followUp()).toEqual([{ id: 2 }]);
  expect(await orders.followUp()).toEqual([]);

  await orders.send(order, call);
  traces.push({ id: 3 });
  expect(await orders.send(order, call)).toEqual({ trace: { id: 3 } });
  expect(call).toHaveBeenCalledTimes(2);
});

test('who is told to come later may still have an earlier try under way', async () => {
  const keys: string[] = [];
  const orders = new Orders('test', { find: async () => [{ id: 1 }] });
  const tooMany = new AxiosError('', '', undefined, undefined, { status: 429 } as never);
  for (const answer of [silence(), tooMany as ApiResult<object>, silence()]) {
    await orders.send(order, async (headers) => {
      keys.push(headers['Idempotency-Key']);
      return answer;
    });
  }
  expect(new Set(keys).size).toBe(1);
});
