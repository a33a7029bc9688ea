import { randomUUID } from 'expo-crypto';
import type { BackendId } from '@/core/accounts/types';
import { delay } from '@/utils/delay';
import {
  type ApiResult,
  asUnknown,
  isResponseError,
  isTurnedAway,
  isUnanswered,
} from '../api/apiErrors';
import { connection } from '../api/network';
import type { OrderHeaders } from '../api/OrderKey';
import { signInEra, whileSignedIn } from '../session/signOut';
import { type SentOrder, sentOrders } from './sentOrders';

/** The backend may have been at work when the line broke. */
const looksAfterMs = [0, 2000];
/** What only helps to find an order again holds it up no longer. */
const patienceMs = 3000;

/** Nothing goes out behind the word that the customer is offline. */
async function losePatience() {
  do await delay(patienceMs);
  while (connection.isRetryAwaited);
}

/** No backend works on a call for so long: what has left no trace by then was never done. */
const longestWorkMs = 600_000;

const besides = ['prefillDataConsent', 'fileNames', 'withDepositBonus'];

/** What is told along with an order makes no other one of it, nor does "100.00" in place of "100". */
export const essenceOf = (order: object) =>
  JSON.stringify(order, (name, value) => {
    if (besides.includes(name)) return undefined;
    return /amount$/i.test(name) && Number(value) ? String(Number(value)) : value;
  });

interface Options<Order, Trace> {
  /** Everything that such an order may have led to, however old; nothing when that can't be read. */
  find: (order: Order) => Promise<Trace[] | undefined>;
  /** Whether it shows, beside the ids of what there was before, that nothing is left to do for the order. */
  isDone?: (trace: Trace, before: string[]) => boolean;
  /** Whether it is what the answer speaks of, and has ended since. */
  hasEnded?: (trace: Trace, answer: unknown) => boolean;
  /** The customer finds it among the transactions. */
  isPayment?: boolean;
}

/**
 * Orders of one kind, wherever they are given. Until it is known what has become of one, the same
 * order is the same: the app looks for it, and sends it under the same key, over a restart too.
 */
export class Orders<Order extends object, Trace extends { id: BackendId }> {
  private readonly running = new Set<string>();

  constructor(
    private readonly kind: string,
    private readonly options: Options<Order, Trace>,
  ) {}

  /**
   * What the backend says to it, or, where its answer got lost, the trace that it has left. Nothing
   * after a sign-out. `isSettled` tells of a success whether the order is needed no more.
   */
  async send<Answer>(
    order: Order,
    call: (headers: OrderHeaders) => Promise<ApiResult<Answer>>,
    isSettled: (answer: Answer) => Promise<boolean> | boolean = () => true,
  ): Promise<ApiResult<Answer> | { trace: Trace } | undefined> {
    const era = signInEra();
    const isOver = () => signInEra() !== era;
    const name = this.kind + essenceOf(order);
    const earlier = sentOrders.get(name);
    const trace = earlier && (await this.lookFor(order, name, earlier));
    if (isOver()) return undefined;
    if (trace) return { trace };

    const known = sentOrders.get(name) ?? (await this.prepare(order, name));
    if (isOver()) return undefined;
    const sent = { ...known, at: Date.now() };
    sentOrders.set(name, sent);
    this.running.add(name);
    const answer = await call({ 'Idempotency-Key': sent.key });
    this.running.delete(name);
    if (isOver()) return undefined;
    if (!isResponseError(answer)) {
      const ended = earlier && (await this.findEnded(order, answer.data));
      if (ended) return this.end(name, { trace: ended });
      return (await isSettled(answer.data)) ? this.end(name, answer) : answer;
    }
    if (isTurnedAway(answer)) return answer;
    if (!isUnanswered(answer)) return this.end(name, answer);

    for (const wait of looksAfterMs) {
      await delay(wait);
      const left = isOver()
        ? undefined
        : await this.lookFor(order, name, sentOrders.get(name) ?? sent);
      if (isOver()) return undefined;
      if (left) return { trace: left };
    }
    return asUnknown(answer, this.options.isPayment ? 'payment' : 'order');
  }

  /** What has become, meanwhile, of the orders whose answer got lost. */
  async followUp() {
    const found: Trace[] = [];
    for (const [name, sent] of sentOrders.ofKind(this.kind)) {
      if (this.running.has(name)) continue;
      const trace = await whileSignedIn(this.lookFor(this.orderOf(name), name, sent));
      if (trace) found.push(trace);
    }
    return found;
  }

  /** The customer has undone what these came to: the next ones are others. */
  forget(isUndone: (order: Order) => boolean) {
    for (const [name] of sentOrders.ofKind(this.kind)) {
      if (isUndone(this.orderOf(name))) sentOrders.delete(name);
    }
  }

  private orderOf(name: string): Order {
    return JSON.parse(name.slice(this.kind.length));
  }

  private async prepare(order: Order, name: string) {
    const key = randomUUID();
    const looking = this.options.find(order).then((traces) => traces?.map(({ id }) => String(id)));
    // On a slow line it comes while the order is under way, and tells as much.
    looking.then((before) => {
      const sent = sentOrders.get(name);
      if (sent?.key === key) sentOrders.set(name, { ...sent, before });
    });
    return { key, before: (await Promise.race([looking, losePatience()])) ?? undefined };
  }

  /** Gives what was found. Once the outcome is known, the order is no longer kept. */
  private async lookFor(order: Order, name: string, { before, at }: SentOrder) {
    const { find, isDone = () => true } = this.options;
    const traces = before && (await whileSignedIn(find(order)));
    const left = traces?.filter(({ id }) => !before?.includes(String(id)));
    const trace = left?.find((item) => isDone(item, before ?? []));
    // Where nobody could look before it, nobody will ever tell.
    const isLost = (before ? left?.length === 0 : true) && Date.now() - at > longestWorkMs;
    if (trace || isLost) sentOrders.delete(name);
    return trace;
  }

  /** An order that is repeated gets its first answer, whatever has become of it meanwhile. */
  private async findEnded(order: Order, answer: unknown) {
    const { find, hasEnded } = this.options;
    const traces = hasEnded && (await whileSignedIn(find(order)));
    return traces?.find((trace) => hasEnded?.(trace, answer));
  }

  private end<Outcome>(name: string, outcome: Outcome) {
    sentOrders.delete(name);
    return outcome;
  }
}
