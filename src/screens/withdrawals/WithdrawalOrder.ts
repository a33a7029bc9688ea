import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { BackendId } from '@/core/accounts/types';
import { type ApiResult, type HttpError, isResponseError } from '@/core/api/apiErrors';
import { isStepUpDemand } from '@/core/api/stepUp';
import type { WithdrawalAnswer } from '@/core/api/types';
import { resendRecord } from '@/core/auth/resendTimer';
import { essenceOf } from '@/core/orders/Orders';
import { type PaymentOrder, paymentOrders, statusOf } from '@/core/orders/paymentOrders';
import { moneyMoved } from '@/core/payments/moneyMoved';
import type { PaymentResultStatus } from '@/core/payments/types';
import { resolveResendSeconds } from '@/utils/dates';

export type WithdrawOutcome =
  | { type: 'success' }
  /** The e-mailed code is wanted; the seconds until another may be asked for, if they are known. */
  | { type: 'otp'; resendAfterSec?: number }
  | { type: '2fa' }
  /** Without a refusal nothing was sent. */
  | { type: 'error'; refusal?: HttpError };

export function readOutcome(answer: ApiResult<WithdrawalAnswer>): WithdrawOutcome {
  if (!isResponseError(answer)) return { type: answer.data.needOTP ? 'otp' : 'success' };
  if (isStepUpDemand(answer)) return { type: '2fa' };
  const isForCode = answer.response?.status === 403;
  const resendAfterSec = isForCode ? resolveResendSeconds(resendRecord(answer)) : undefined;
  if (resendAfterSec === undefined) return { type: 'error', refusal: answer };
  return { type: 'otp', resendAfterSec };
}

export interface WithdrawalSource {
  sourceID: BackendId;
  sourceType: string;
}

/** `headers` make the backend create the same withdrawal once, however often it is asked. */
type Send<Order> = (
  order: Order,
  /** Of the e-mail; an empty one asks for another e-mail. */
  otp: string | undefined,
  headers: Record<string, string>,
) => Promise<ApiResult<WithdrawalAnswer>>;

/** What the result shows, as far as it is known when the withdrawal goes out. */
export interface Receipt {
  amount?: string;
  currency?: string;
}

/**
 * The withdrawal that the customer has confirmed last. It goes out unchanged after the second factor
 * and with each code, whatever happens to the form meanwhile.
 */
export class WithdrawalOrder<Order extends WithdrawalSource> {
  isCreating = false;
  receipt: Receipt = {};
  /** What the backend says of the created withdrawal. */
  created?: WithdrawalAnswer = undefined;
  /** How it stands. One that is found after its answer got lost may have ended by then. */
  status: PaymentResultStatus = 'inProgress';
  private order?: Order = undefined;
  private isDone = false;
  /** It is not known what has become of the present order. */
  private isLost = false;

  constructor(
    private readonly send: Send<Order>,
    /** Money has moved, or may have, also elsewhere: a refusal tells that balances may be old. */
    private readonly onMoved: () => void,
    /** What makes two of them the same, beside the place that the money leaves. */
    private readonly read: (order: Order) => Omit<PaymentOrder, 'places'>,
  ) {
    makeAutoObservable<this, 'order' | 'isDone' | 'send' | 'onMoved' | 'read'>(
      this,
      {
        receipt: observableRef,
        created: observableRef,
        order: false,
        isDone: false,
        send: false,
        onMoved: false,
        read: false,
      },
      { autoBind: true },
    );
  }

  /** One whose answer got lost goes out again as it was; while one is being created, there is no other. */
  confirm(order: Order, receipt: Receipt = {}) {
    if (this.isCreating) return;
    this.isDone = false;
    if (!this.isUnanswered(order)) {
      this.isLost = false;
      this.order = order;
    }
    this.receipt = receipt;
  }

  /** For one that has failed on the page of its provider. */
  confirmAgain() {
    this.isDone = false;
  }

  /** What is left of the balance may be without that already: it is no reason against asking again. */
  isUnanswered(order: Partial<Order>) {
    const last = this.order;
    if (!this.isLost || !last) return false;
    return essenceOf(this.paymentOf({ ...last, ...order })) === essenceOf(this.paymentOf(last));
  }

  async create(otp?: string): Promise<WithdrawOutcome> {
    const { order } = this;
    if (!order || this.isCreating) return { type: 'error' };
    // A second tap may have led to steps of its own. They end with the same withdrawal.
    if (this.isDone) return { type: 'success' };
    this.isCreating = true;
    this.created = undefined;
    this.status = 'inProgress';
    const outcome = await this.ask(order, otp);
    runInAction(() => {
      this.isCreating = false;
      this.isDone = outcome.type === 'success';
    });
    if (outcome.type === 'success' || (outcome.type === 'error' && outcome.refusal)) {
      moneyMoved();
      this.onMoved();
    }
    return outcome;
  }

  private paymentOf(order: Order): PaymentOrder {
    return { places: [{ id: order.sourceID, type: order.sourceType }], ...this.read(order) };
  }

  private async ask(order: Order, otp?: string): Promise<WithdrawOutcome> {
    const answer = await paymentOrders.withdrawal.send(
      this.paymentOf(order),
      (headers, code) => this.send(order, code, headers),
      { code: otp },
    );
    if (!answer) return { type: 'error' };
    const isRefused = isResponseError(answer);
    runInAction(() => {
      this.isLost = isRefused && answer.unknownOutcome !== undefined;
      if (isRefused) return;
      if ('trace' in answer) this.status = statusOf(answer.trace);
      this.created = 'trace' in answer ? { id: String(answer.trace.transactionID) } : answer.data;
    });
    return !isRefused && 'trace' in answer ? { type: 'success' } : readOutcome(answer);
  }
}
