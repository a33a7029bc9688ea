import { randomUUID } from 'expo-crypto';

/**
 * For an order that a customer may have to press for again because its answer got lost. The same
 * order goes out under the same key, and the backend does it once.
 */
export class OrderKey {
  private last?: { order: string; key: string } = undefined;

  /** For the settings of the call. */
  headersFor(order: object) {
    const text = JSON.stringify(order);
    if (this.last?.order !== text) this.last = { order: text, key: randomUUID() };
    return { 'Idempotency-Key': this.last.key };
  }

  /** Its outcome is known: the next order is another one, even if it asks for the same. */
  forget() {
    this.last = undefined;
  }
}
