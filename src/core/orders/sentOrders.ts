import { appState } from '../session/appState';

/** An order that has gone out. */
export interface SentOrder {
  key: string;
  at: number;
  /** What its list will show of it: alike orders can't be told apart there. */
  shown: string;
  /** Ids of what the list showed before it. Missing where they tell nothing. */
  before?: string[];
  /** The one-time code that it went out with. */
  code?: string;
  /** Its outcome is known: only who gives it in another tab at the same time still means this one. */
  isOver?: boolean;
}

/** The same after so long is meant as another order. */
const longestDoubtMs = 24 * 3_600_000;

const read = (): Record<string, SentOrder> => {
  const orders: Record<string, SentOrder> = JSON.parse(appState.getString('sentOrders') ?? '{}');
  const isOpen = ({ at }: SentOrder) => Date.now() - at < longestDoubtMs;
  return Object.fromEntries(Object.entries(orders).filter(([, order]) => isOpen(order)));
};

const write = (orders: Record<string, SentOrder>) =>
  appState.set('sentOrders', JSON.stringify(orders));

/** Kept with the customer's secrets: read anew each time, since other tabs order too. */
export const sentOrders = {
  get(name: string, isLate = false): SentOrder | undefined {
    const order = read()[name];
    return order?.isOver && !isLate ? undefined : order;
  },

  /** Of alike orders nobody can say which one has left what is found from now on. */
  set(name: string, order: SentOrder) {
    const { [name]: _, ...others } = read();
    const alike = Object.entries(others).filter(
      ([, { shown, isOver }]) => shown === order.shown && !isOver,
    );
    const blurred = alike.map(([other, sent]) => [other, { ...sent, before: undefined }]);
    const before = alike.length > 0 ? undefined : order.before;
    write({ ...others, ...Object.fromEntries(blurred), [name]: { ...order, before } });
  },

  end(name: string) {
    const { [name]: order, ...others } = read();
    const open = Object.entries(others).filter(([, { isOver }]) => !isOver);
    write({ ...Object.fromEntries(open), ...(order && { [name]: { ...order, isOver: true } }) });
  },
};
