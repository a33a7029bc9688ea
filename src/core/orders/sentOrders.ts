import { appState } from '../session/appState';

/** An order that has gone out, as long as nobody knows what has become of it. */
export interface SentOrder {
  key: string;
  at: number;
  /** Ids of what there was before it, if they could be read. */
  before?: string[];
}

const read = (): Record<string, SentOrder> => JSON.parse(appState.getString('sentOrders') ?? '{}');

const write = (orders: Record<string, SentOrder>) =>
  appState.set('sentOrders', JSON.stringify(orders));

/** Kept with the customer's secrets: read anew each time, since other tabs order too. */
export const sentOrders = {
  get: (name: string): SentOrder | undefined => read()[name],

  ofKind: (kind: string) => Object.entries(read()).filter(([name]) => name.startsWith(`${kind}{`)),

  set(name: string, order: SentOrder) {
    write({ ...read(), [name]: order });
  },

  delete(name: string) {
    const { [name]: _, ...others } = read();
    write(others);
  },
};
