/*
 * Runs Orders against a bank kept in memory that can lose or delay its answers, so that the ways
 * of recovering from an unknown outcome are taken. The bank's orders each build a new Orders, so
 * one attempt learns of another only through the shared underWay map and the record in appState. A
 * test sets the fates before the order reaches its call, then compares the outcome with what the
 * history holds. Where a question is expected, the alert has to be pressed before the outcome is
 * awaited, since the order hangs until then.
 */
import { AxiosError } from 'axios';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { openAlerts } from '@/platform/alert';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { delay } from '@/utils/delay';
import { type ApiResult, isResponseError } from '../api/apiErrors';
import { httpV1 } from '../api/httpV1';
import type { OrderHeaders } from '../api/OrderKey';
import { request } from '../api/request';
import { appState } from '../session/appState';
import { Orders } from './Orders';

interface Payout {
  card: string;
  amount: string;
}

interface Entry {
  id: number;
  card: string;
  amount: string;
  isCancelled?: boolean;
}

/**
 * An error without a response, so it leaves open whether the order was carried out.
 */
const silence = () => new AxiosError('lost') as ApiResult<{ id: number }>;

/** Pays each order once by its key. Its history shows how much, and to which card if it `showsCards`. */
function openBank({ showsCards = false } = {}) {
  // A repeat under a known key gets the first entry back and adds nothing to the history, which is
  // why sending an open order again can't pay twice.
  const paid = new Map<string, Entry>();
  const bank = {
    history: [] as Entry[],
    /** How many of the next looks at the history fail. */
    failingLooks: 0,
    /** What becomes of the next orders; else they are paid and answered. */
    fates: [] as ('never arrives' | 'answer lost' | 'late' | 'slow')[],
    late: [] as (() => void)[],
    pay({ card, amount }: Payout, { 'Idempotency-Key': key }: OrderHeaders) {
      // Ids count up from 1 because only a new key adds an entry. The tests rely on this:
      // answered(2) means that a second payment was made.
      const entry = paid.get(key) ?? { id: bank.history.length + 1, card, amount };
      if (!paid.has(key)) bank.history.unshift(entry);
      paid.set(key, entry);
      return entry;
    },
    // Sorted, so that a comparison doesn't depend on which card was paid first.
    cards: () => bank.history.map(({ card }) => card).sort(),
  };
  // Each screen that orders may have been opened, or the app started, anew.
  const order = (card: string, amount = '27') => {
    const payout = { card, amount };
    const orders = new Orders('test', {
      title: () => 'Payout',
      async find({ amount }: Payout) {
        // The counter drops with each look, also below zero, where looks succeed. Orders reads
        // undefined as "couldn't look", which is not the same as an empty list.
        if (bank.failingLooks-- > 0) return undefined;
        return bank.history.filter((entry) => entry.amount === amount);
      },
      // Without showsCards each entry of the same amount passes as the order's own, and only the
      // ids noted before the call can tell them apart.
      isOwn: (entry, { card }) => !showsCards || entry.card === card,
      // Leaves the card out, so open orders of 27 to 4821 and to 7316 count as alike, and
      // sentOrders.set drops the `before` of both.
      shownOf: ({ amount }) => ({ amount }),
      describe: ({ id }) => `Payment ${id}`,
      hasFailed: ({ isCancelled }) => isCancelled === true,
    });
    return orders.send(payout, async (headers) => {
      const fate = bank.fates.shift();
      if (fate === 'slow') await delay(100);
      // Keeps the headers of this very call, so when the payment arrives later it still bears the
      // key that the order was first sent with.
      if (fate === 'late') bank.late.push(() => bank.pay(payout, headers));
      if (fate === 'answer lost') bank.pay(payout, headers);
      return fate && fate !== 'slow'
        ? silence()
        : ({ data: { id: bank.pay(payout, headers).id } } as ApiResult<{ id: number }>);
    });
  };
  return { bank, order };
}

const unknown = expect.objectContaining({ unknownOutcome: expect.anything() });
const answered = (id: number) => ({ data: { id } });
const found = (id: number) => ({ trace: expect.objectContaining({ id }) });

beforeEach(() => {
  // The tests share the kind 'test' and often the same payout. A record left open by one would
  // lend its key to the next.
  appState.logout();
  // Between its looks the app only waits.
  const { setTimeout } = globalThis;
  // Cuts only waits of exactly 2000 ms. The bank's 100 ms and the tests' own 20 ms stay real,
  // because the overlap of orders hangs on them. The real setTimeout is taken beforehand, or the
  // stub would call itself.
  vi.stubGlobal('setTimeout', ((run: () => void, ms = 0) =>
    setTimeout(run, ms === 2000 ? 0 : ms)) as typeof setTimeout);
  onTestFinished(() => void vi.unstubAllGlobals());
});

test('an order whose answer got lost is found, and the next one is another', async () => {
  const { bank, order } = openBank();
  await order('4821');
  bank.fates = ['answer lost'];
  // The look before the call noted id 1, so id 2 is new and is taken as the trace. That ends the
  // record, and the third order gets a fresh key.
  expect(await order('4821')).toEqual(found(2));
  expect(await order('4821')).toEqual(answered(3));
});

test('the same sum to another card never passes for an order that did not arrive', async () => {
  const { bank, order } = openBank();
  bank.fates = ['never arrives'];
  expect(await order('4821')).toEqual(unknown);
  expect(await order('7316')).toEqual(answered(1));
  // Payment 1 is missing from what 4821 first noted, an empty list, and would pass for its trace.
  // Sending the alike order to 7316 has erased that list, so 4821 goes out again under its old
  // key.
  expect(await order('4821')).toEqual(answered(2));
  expect(bank.cards()).toEqual(['4821', '7316']);
});

test('nor does one that another phone has made', async () => {
  const { bank, order } = openBank({ showsCards: true });
  bank.fates = ['never arrives'];
  const lost = order('4821');
  bank.pay({ card: '7316', amount: '27' }, { 'Idempotency-Key': 'that of the other phone' });
  expect(await lost).toEqual(unknown);
  expect(await order('4821')).toEqual(answered(2));
  expect(bank.cards()).toEqual(['4821', '7316']);
});

test('a slow order, the same sum to another card, then the first again: each is paid once', async () => {
  const { bank, order } = openBank();
  bank.fates = ['late'];
  expect(await order('4821')).toEqual(unknown);
  expect(await order('7316')).toEqual(answered(1));
  for (const arrive of bank.late) arrive();
  const again = order('4821');
  await pressAlert('leave');
  expect(await again).toEqual(answered(2));
  expect(bank.cards()).toEqual(['4821', '7316']);
});

test('two alike orders under way at once tell nothing of each other', async () => {
  const { bank, order } = openBank();
  bank.fates = ['never arrives', 'answer lost'];
  // Only 7316 is paid, yet both histories show that entry. With `before` gone from both records
  // findLeft gives up, rather than telling the customer that 4821 was paid.
  expect(await Promise.all([order('4821'), order('7316')])).toEqual([unknown, unknown]);
});

test.each([
  { choice: 'leave', outcome: found(1), payments: 1 },
  { choice: 'again', outcome: answered(2), payments: 2 },
])('one that was made late is shown before it goes out again: $choice', async (expected) => {
  const { bank, order } = openBank();
  bank.fates = ['late'];
  expect(await order('4821')).toEqual(unknown);
  for (const arrive of bank.late) arrive();
  const again = order('4821');
  expect(await shownAlert()).toMatchObject({ message: 'Payout\nPayment 1' });
  // 'again' makes give return nothing. send then ends the record and goes round once more, now
  // with a new key, hence id 2.
  await pressAlert(expected.choice);
  expect(await again).toEqual(expected.outcome);
  expect(bank.history).toHaveLength(expected.payments);
});

test.each([
  { choice: 'leave', outcome: found(1), payments: 1 },
  { choice: 'again', outcome: answered(2), payments: 2 },
])('one that is given again while it is under way may mean both: $choice', async (expected) => {
  const { bank, order } = openBank();
  bank.fates = ['slow'];
  const first = order('4821');
  // Long enough for the first order to be at its call, and well short of the 100 ms after which it
  // is paid.
  await delay(20);
  const second = order('4821');
  // The first order has ended by the time this is asked. Its record is still found because the
  // second one counts as a twin, for which sentOrders.get also returns a record that is over.
  await pressAlert(expected.choice);
  expect(await first).toEqual(answered(1));
  expect(await second).toEqual(expected.outcome);
  expect(bank.history).toHaveLength(expected.payments);
});

test('of several that are given while one is under way only the newest goes out, and tells', async () => {
  const { bank, order } = openBank();
  bank.fates = ['never arrives'];
  const orders = [order('4821'), order('4821'), order('4821')];
  // All three are registered before any gets past its first await, so the first two find
  // themselves replaced and never call. A single fate is enough: another call would have been paid
  // and shown in the history.
  expect(await Promise.all(orders)).toEqual([undefined, undefined, unknown]);
  expect(bank.history).toEqual([]);
});

test.each([
  { choice: 'leave', payments: 1 },
  { choice: 'again', payments: 2 },
])('without a history the backend knows that it was made: $choice', async (expected) => {
  const { bank, order } = openBank();
  // One failure for the first order's look and two for the repeat, before and after its call. The
  // first doesn't look again, having no ids to compare with.
  bank.failingLooks = 3;
  bank.fates = ['answer lost'];
  expect(await order('4821')).toEqual(unknown);
  const again = order('4821');
  await pressAlert(expected.choice);
  // The number of payments is also the id here: the old key brings back payment 1, a new one makes
  // payment 2.
  expect(await again).toEqual(answered(expected.payments));
  expect(bank.history).toHaveLength(expected.payments);
});

test('what was made before this press is no answer to it, though nobody could look then', async () => {
  const { bank, order } = openBank();
  bank.fates = ['late', 'answer lost'];
  await order('4821');
  for (const arrive of bank.late) arrive();
  // The repeat can't look before its call, so the payment found afterwards may stem from the first
  // press. That is why the customer is asked instead of being shown it as the result.
  bank.failingLooks = 1;
  const again = order('4821');
  await pressAlert('again');
  expect(await again).toEqual(answered(2));
});

test('what was cancelled meanwhile is ordered anew without a question', async () => {
  const { bank, order } = openBank();
  bank.fates = ['late'];
  await order('4821');
  for (const arrive of bank.late) arrive();
  for (const entry of bank.history) entry.isCancelled = true;
  // The cancelled entry is found as the trace of the first order, but hasFailed answers for the
  // customer, and the order goes out under a new key.
  expect(await order('4821')).toEqual(answered(2));
  expect(openAlerts.list).toEqual([]);
});

test.each([
  { later: 'the next day', hours: 25, isSignedOut: false, payments: 2 },
  { later: 'after a sign-out', hours: 0, isSignedOut: true, payments: 2 },
  { later: 'on a phone whose clock was set back', hours: -50, isSignedOut: false, payments: 1 },
])('the same order given $later', async ({ hours, isSignedOut, payments }) => {
  // Only Date is faked, so the waits inside an order still pass by themselves.
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const { bank, order } = openBank();
  bank.fates = ['late'];
  await order('4821');
  for (const arrive of bank.late) arrive();
  if (isSignedOut) appState.logout();
  // A record lasts under 24 hours: at 25 it is dropped and the order is paid anew. At -50 its age
  // is negative, which still counts as open, so the question comes.
  vi.setSystemTime(Date.now() + hours * 3_600_000);
  const again = order('4821');
  if (payments === 1) await pressAlert('leave');
  await again;
  expect(bank.history).toHaveLength(payments);
});

test('an amount that is typed another way makes no other order', async () => {
  const { bank, order } = openBank();
  bank.fates = ['never arrives', 'late'];
  await order('4821', '100');
  await order('4821', '100.00');
  await order('4821', '100');
  // The late call was for "100.00", and "100" has been paid by now. One entry remains only because
  // both spellings gave the same name and so the same key.
  for (const arrive of bank.late) arrive();
  expect(bank.history).toHaveLength(1);
});

test('a call that was lost is asked again with its own code, then with the new one', async () => {
  const sent: [key: string, code?: string][] = [];
  const orders = new Orders('test', { title: () => '', find: async () => [] });
  const refusal = new AxiosError('', '', undefined, undefined, { status: 403 } as never);
  const answers = [silence(), refusal as ApiResult<object>, { data: {} } as ApiResult<object>];
  const send = (code: string) =>
    orders.send(
      { card: '4821' },
      async (headers, ownCode) => {
        sent.push([headers['Idempotency-Key'], ownCode]);
        return answers.shift() ?? silence();
      },
      { code },
    );
  await send('111111');
  expect(await send('222222')).toEqual({ data: {} });
  // The second press first repeats the open call with its old code and key. The 403 settles that
  // one, and only then does the new code go out, under a second key.
  expect(sent.map(([, code]) => code)).toEqual(['111111', '111111', '222222']);
  expect(new Set(sent.map(([key]) => key)).size).toBe(2);
});

test('the next customer waits for no order of the last one', async () => {
  const { bank, order } = openBank();
  const orders = new Orders('test', { title: () => '', find: async () => [] });
  // Has the same name as the bank's order below, so without the sign-out this call, which never
  // ends, would hold that one up.
  const last = orders.send({ card: '4821', amount: '27' }, () => new Promise(() => {}));
  await delay(20);
  appState.logout();
  expect(await last).toBeUndefined();
  expect(await order('4821')).toEqual(answered(1));
  expect(bank.history).toHaveLength(1);
});

test('who leaves it at what was paid meanwhile gets that, and nothing to pay', async () => {
  const entry = { id: 1, isPaid: false };
  const orders = new Orders('test', {
    title: () => 'Deposit',
    // A copy for each look, so that a list read earlier doesn't change when isPaid is set during
    // the call.
    find: async () => [{ ...entry }],
    isDone: ({ isPaid }) => isPaid,
    read: ({ id }: { id: number }) => ({ id, isDone: false }),
    describe: ({ id }) => `Payment ${id}`,
  });
  expect(await orders.send({}, async () => silence())).toEqual(unknown);
  const again = orders.send({}, async () => {
    entry.isPaid = true;
    return { data: { id: 1 } } as ApiResult<{ id: number }>;
  });
  await pressAlert('leave');
  // The answer itself says isDone false, but the entry with its id is paid by then, and the list
  // counts for more. As id 1 was there before, the customer is asked.
  expect(await again).toEqual({ trace: { id: 1, isPaid: true } });
});

test('a history that is not heard from holds an order up for a moment only', async () => {
  const began = performance.now();
  const orders = new Orders('test', { title: () => '', find: () => new Promise<[]>(() => {}) });
  // The look is given up after a while and leaves no ids, so findLeft returns at once and adds no
  // further waits.
  expect(await orders.send({}, async () => silence())).toEqual(unknown);
  expect(performance.now() - began).toBeLessThan(12_000);
});

test('an order does not go out while the customer reads that they are offline', async () => {
  await sandbox.set({ isOffline: true });
  const find = async () => {
    const answer = await request(httpV1.get('/auth/v1/version'));
    return isResponseError(answer) ? undefined : [];
  };
  const call = vi.fn(async () => silence());
  const sending = new Orders('test', { title: () => '', find }).send({}, call);
  const alert = await shownAlert();
  await delay(3500);
  // The look comes before the call and goes through request, so the order is held there for as
  // long as the alert is open.
  expect(call).not.toHaveBeenCalled();
  await sandbox.set({ isOffline: false });
  alert.close('try');
  await sending;
  expect(call).toHaveBeenCalledOnce();
});

test('who is told to come later may still have an earlier try under way', async () => {
  const keys: string[] = [];
  const orders = new Orders('test', { title: () => '', find: async () => [{ id: 1 }] });
  const tooMany = new AxiosError('', '', undefined, undefined, { status: 429 } as never);
  for (const answer of [silence(), tooMany as ApiResult<object>, silence()]) {
    await orders.send({}, async (headers) => {
      keys.push(headers['Idempotency-Key']);
      return answer;
    });
  }
  // A 429 says nothing about the first try, so it must not end the record. A new key on the third
  // try could pay a second time if the first still arrived.
  expect(new Set(keys).size).toBe(1);
});
