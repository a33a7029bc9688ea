import { randomUUID } from 'expo-crypto';

/** What is told along with an order makes no other one of it. */
const essence = (order: object) => JSON.stringify({ ...order, prefillDataConsent: undefined });

export const isSameOrder = (a: object, b: object) => essence(a) === essence(b);

/**
 * For an order that a customer may have to press for again because its answer got lost. The same
 * order goes out under the same key, and the backend does it once.
 */
export class OrderKey<Order extends object = object> {
  private last?: { order: Order; key: string } = undefined;

  /** The order as it went out before, if it is the same. */
  asBefore(order: Order) {
    return this.last && isSameOrder(this.last.order, order) ? this.last.order : order;
  }

  /** For the settings of the call. */
  headersFor(order: Order) {
    const isRepeat = JSON.stringify(order) === JSON.stringify(this.last?.order);
    if (!this.last || !isRepeat) this.last = { order, key: randomUUID() };
    return { 'Idempotency-Key': this.last.key };
  }

  /** Its outcome is known: the next order is another one, even if it asks for the same. */
  forget() {
    this.last = undefined;
  }
}
