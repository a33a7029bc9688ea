import { randomUUID } from 'expo-crypto';
import {
  type ApiResult,
  type HttpError,
  isResponseError,
  isTurnedAway,
  isUnanswered,
} from './apiErrors';

/** Beside a call: the same order is done once, however often it arrives. */
export type OrderHeaders = { 'Idempotency-Key': string };

/**
 * For an order that a customer may have to press for again because its answer got lost. The same
 * order goes out under the same key, and the backend does it once.
 */
export class OrderKey {
  private last?: { order: string; key: string } = undefined;

  /** For the settings of the call. */
  headersFor(order: object): OrderHeaders {
    const text = JSON.stringify(order);
    if (this.last?.order !== text) this.last = { order: text, key: randomUUID() };
    return { 'Idempotency-Key': this.last.key };
  }

  /** Sends an order under its key, until the backend has answered it. */
  async send<Answer>(order: object, call: (headers: OrderHeaders) => Promise<ApiResult<Answer>>) {
    const answer = await call(this.headersFor(order));
    if (isResponseError(answer)) this.hearRefusal(answer);
    else this.forget();
    return answer;
  }

  /** Forgets the order, unless an earlier try may still have been done. */
  hearRefusal(refusal: HttpError) {
    if (!isUnanswered(refusal) && !isTurnedAway(refusal)) this.forget();
  }

  /** Its outcome is known: the next order is another one, even if it asks for the same. */
  forget() {
    this.last = undefined;
  }
}
