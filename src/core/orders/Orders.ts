import { randomUUID } from 'expo-crypto';
import type { BackendId } from '@/core/accounts/types';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { alone } from '@/platform/alone';
import { delay } from '@/utils/delay';
import {
  type ApiResult,
  asUnknown,
  isResponseError,
  isTurnedAway,
  isUnanswered,
} from '../api/apiErrors';
import { looksAfterMs, patienceMs } from '../api/lookAfter';
import type { OrderHeaders } from '../api/OrderKey';
import { soon } from '../loading/soon';
import { signInEra, whileSignedIn } from '../session/signOut';
import { sentOrders } from './sentOrders';

/** Two orders are the same when this is; "100.00" and "100" are. */
export const essenceOf = (order: object) =>
  JSON.stringify(order, (name, value) =>
    /amount$/i.test(name) && Number(value) ? String(Number(value)) : value,
  );

export interface Options<Order, Trace> {
  /** What the customer calls such an order. */
  title: (order: Order) => string;
  /** Whatever the list shows that such an order may have led to; nothing when it can't be read. */
  find: (order: Order) => Promise<Trace[] | undefined>;
  /** The part of an order by which `find` knows it; all of it when left out. */
  shownOf?: (order: Order) => object;
  /** Tells the customer which one it is. Left out where there can be only one. */
  describe?: (trace: Trace, order: Order) => string;
  /** Whether it can have come of no alike order of another phone. Left out where that is certain. */
  isOwn?: (trace: Trace, order: Order) => boolean;
  /** Whether it shows, beside the ids of what there was before, that the order is done. */
  isDone?: (trace: Trace, before: string[]) => boolean;
  /** Whether nothing is left of it: then the same is simply ordered anew. */
  hasFailed?: (trace: Trace) => boolean;
  /** What a success says. Left out where it only says that the order is done. */
  read?: (answer: never) => {
    /** Under which the list shows it. */
    id?: BackendId;
    /** False while a code or a page comes first. */
    isDone?: boolean;
  };
  /** The customer finds it among the transactions. */
  isPayment?: boolean;
}

type Call<Answer> = (headers: OrderHeaders, code?: string) => Promise<ApiResult<Answer>>;
type Outcome<Answer, Trace> = ApiResult<Answer> | { trace: Trace };

interface Sending<Answer> {
  /** The one-time code that the customer has typed for it. */
  code?: string;
  /** Whether a success leaves nothing to ask for once more. */
  isSettled?: (answer: Answer) => Promise<boolean> | boolean;
}

interface Giving {
  code?: string;
  /** The same order has just ended, here or in another tab: this one may mean it. */
  isTwin: boolean;
  /** Whether the customer has signed out. */
  isOver: () => boolean;
}

/** By name. The same order, given again meanwhile, waits until this one has ended. */
const underWay = new Map<string, Promise<unknown>>();

const idsOf = (traces?: { id: BackendId }[]) => traces?.map(({ id }) => String(id));

/**
 * Orders of one kind, wherever they are given. When an answer gets lost, the app looks for what the
 * order has left while the customer waits. The same order, given again, goes out under the same key;
 * where it has been done already, the customer says whether they want another one.
 */
export class Orders<Order extends object, Trace extends { id: BackendId }> {
  constructor(
    private readonly kind: string,
    private readonly options: Options<Order, Trace>,
  ) {}

  /**
   * What the backend says to it, or, where its answer got lost, the trace that it has left. Nothing
   * after a sign-out, nor where the same order, given since, tells what has become of it.
   */
  async send<Answer>(
    order: Order,
    call: Call<Answer>,
    { code, isSettled = () => true }: Sending<Answer> = {},
  ): Promise<Outcome<Answer, Trace> | undefined> {
    const era = signInEra();
    const isOver = () => signInEra() !== era;
    const name = this.kind + essenceOf(order);
    const twin = underWay.get(name);
    const carryOut = async (isLate: boolean) => {
      await Promise.allSettled([twin]);
      if (underWay.get(name) !== sending) return undefined;
      for (let isTwin = isLate || twin !== undefined; !isOver(); isTwin = false) {
        const outcome = await this.give(order, name, call, { code, isTwin, isOver });
        if (isOver()) return undefined;
        const isKnown =
          !isResponseError(outcome) || !(isTurnedAway(outcome) || isUnanswered(outcome));
        const isOpen = outcome && 'data' in outcome && !(await isSettled(outcome.data));
        if (isKnown && !isOpen) sentOrders.end(name);
        if (outcome) return outcome;
      }
      return undefined;
    };
    // The next customer's order waits for none of the last one's.
    const sending: Promise<Outcome<Answer, Trace> | undefined> = alone(name, (isLate) =>
      whileSignedIn(carryOut(isLate)),
    );
    underWay.set(name, sending);
    try {
      const outcome = await sending;
      // Who has given it again since hears there what became of it.
      const isNewest = underWay.get(name) === sending;
      return isNewest || !isResponseError(outcome) ? outcome : undefined;
    } finally {
      if (underWay.get(name) === sending) underWay.delete(name);
    }
  }

  /** Nothing where the order is to be given anew. */
  private async give<Answer>(
    order: Order,
    name: string,
    call: Call<Answer>,
    { code, isTwin, isOver }: Giving,
  ): Promise<Outcome<Answer, Trace> | undefined> {
    const { title, shownOf = (whole: Order) => whole, describe, read, isPayment } = this.options;
    const there = await this.look(order);
    if (isOver()) return undefined;
    const earlier = sentOrders.get(name, isTwin);
    const left = this.pickNew(order, there, earlier?.before);
    if (left) return (await this.isAnotherWanted(order, left)) ? undefined : { trace: left };

    const sent = {
      key: randomUUID(),
      at: Date.now(),
      code,
      ...earlier,
      isOver: false,
      shown: this.kind + essenceOf(shownOf(order)),
      before: earlier?.before ?? idsOf(there),
    };
    sentOrders.set(name, sent);
    const answer = await call({ 'Idempotency-Key': sent.key }, sent.code);
    if (isOver()) return undefined;
    if (isResponseError(answer) && isTurnedAway(answer)) return answer;
    if (isResponseError(answer) && isUnanswered(answer)) {
      const trace = await this.findLeft(order, name);
      if (!trace) return asUnknown(answer, { title: title(order), isPayment });
      // Without a look before this press, the earlier call may have left it.
      const mayBeOld = earlier !== undefined && !there;
      return mayBeOld && (await this.isAnotherWanted(order, trace)) ? undefined : { trace };
    }

    const isRefused = isResponseError(answer);
    const { id, isDone = !isRefused } = isRefused ? {} : (read?.(answer.data as never) ?? {});
    // The earlier call came to nothing, and the customer has typed another code since.
    if (!isDone && sent.code !== code) return undefined;
    if (isRefused || !earlier) return answer;
    // The answer may be that to the earlier call: then nothing was done now.
    const after = await this.look(order);
    const known = (after ?? there)?.find((trace) => String(trace.id) === String(id));
    if (!(known ? this.isDone(known, earlier.before) : isDone)) return answer;
    const doneNow = this.findNew(after, idsOf(there), (trace) => !known || trace === known);
    if (doneNow || isOver() || !(after || describe)) return answer;
    const done = known ?? this.pickNew(order, after, earlier.before);
    if (await this.isAnotherWanted(order, done)) return undefined;
    // The answer may still ask for what has been paid since.
    return done ? { trace: done } : answer;
  }

  private look(order: Order) {
    return soon(whileSignedIn(this.options.find(order)), patienceMs);
  }

  /** What the order has left, as long as that can be nothing else. */
  private async findLeft(order: Order, name: string) {
    for (const wait of looksAfterMs) {
      if (!sentOrders.get(name)?.before) return undefined;
      await delay(wait);
      const trace = this.pickNew(order, await this.look(order), sentOrders.get(name)?.before);
      if (trace) return trace;
    }
    return undefined;
  }

  private isDone(trace: Trace, before: string[] = []) {
    return this.options.isDone?.(trace, before) !== false;
  }

  /** Finds a trace that is new and can only come from this order. */
  private pickNew(order: Order, traces?: Trace[], before?: string[]) {
    return this.findNew(traces, before, (trace) => this.options.isOwn?.(trace, order) !== false);
  }

  private findNew(
    traces: Trace[] | undefined,
    before: string[] | undefined,
    isWanted: (trace: Trace) => boolean,
  ) {
    if (!before) return undefined;
    const isNew = ({ id }: Trace) => !before.includes(String(id));
    return traces?.find((trace) => isNew(trace) && isWanted(trace) && this.isDone(trace, before));
  }

  /** Asks the customer about what has been done already, unless that is over. */
  private async isAnotherWanted(order: Order, done?: Trace) {
    const { title, describe, hasFailed } = this.options;
    if (done && hasFailed?.(done)) return true;
    // Where there can be only one, it is there, or has been put away since.
    if (!describe) return !done;
    const choice = await alert.alert({
      title: translate('orderDoneOnce'),
      message: done ? `${title(order)}\n${describe(done, order)}` : title(order),
      buttons: [
        { id: 'leave', text: translate('orderLeave'), style: 'cancel' },
        { id: 'again', text: translate('orderOnceMore') },
      ],
    });
    return choice === 'again';
  }
}
