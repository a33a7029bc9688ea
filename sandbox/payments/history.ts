import type { BackendId } from '../../src/core/accounts/types.ts';
import type { Transaction, TransactionAmount } from '../../src/core/api/types.ts';
import { seconds } from '../seconds.ts';

export type MovementState = 'success' | 'pending' | 'failed' | 'cancelled' | 'missing_information';

/** One money movement with what the backend knows beside the entry that customers see. */
export interface Movement {
  kind: 'in' | 'out' | 'transfer';
  state: MovementState;
  at: number;
  /** Accounts and wallets that it touches. */
  places: BackendId[];
  /** What the customer's own wallet or account gives and gets, in its currency. */
  debit?: { place: BackendId; amount: string };
  credit?: { place: BackendId; amount: string };
  /** How a pending one ends by itself, and when. */
  settles?: { at: number; state: MovementState };
  /** How the money travels: "Bank card". */
  method: string;
  from: string;
  to: string;
  /** What arrives, or what leaves when only that side is known. */
  amount: string;
  currency: string;
  /** What leaves, when it differs from what arrives. */
  source?: { amount: string; currency: string };
  /** What the broker adds to the bonus of the account that is credited, when the money arrives. */
  bonus?: string;
  /** A tag beside the name. */
  label?: Transaction['label'];
  id: string;
}

let lastId = 48_210_300;

export const newMovement = (movement: Omit<Movement, 'id'>): Movement => {
  lastId += 1;
  return { ...movement, id: String(lastId) };
};

const names = { in: 'Deposit', out: 'Withdrawal', transfer: 'Transfer' };
const directions = { in: 'DIRECTION_IN', out: 'DIRECTION_OUT', transfer: 'DIRECTION_TRANSFER' };
const statuses = {
  success: { name: 'Completed', level: 'LEVEL_SUCCESS' },
  pending: { name: 'Pending', level: 'LEVEL_INFO' },
  failed: { name: 'Rejected', level: 'LEVEL_ERROR' },
  cancelled: { name: 'Cancelled', level: 'LEVEL_NONE' },
  missing_information: { name: 'Action needed', level: 'LEVEL_WARNING' },
};
const notices: Partial<Record<MovementState, string>> = {
  failed: 'The payment provider declined this operation. The money stayed where it was.',
  missing_information:
    'We need one more document to finish this operation. Please contact support.',
};

/** Beside the name of a deposit that earned one. */
export const bonusTag = { name: 'Bonus', background: 'BACKGROUND_YELLOW' };

/** The entry that customers see. */
export function asTransaction(movement: Movement, now: number): Transaction {
  const { kind, state, id, at, from, to, method, amount, currency, source, label } = movement;
  const none: TransactionAmount = { value: '0', currency: '', isNegative: false };
  const text = notices[state];
  const left = source && source.currency !== currency && `${source.amount} ${source.currency} - `;
  return {
    id,
    transactionID: id,
    name: names[kind],
    type: method,
    direction: directions[kind],
    label,
    status: statuses[state],
    srcName: from,
    dstName: to,
    srcAmount: source
      ? { value: source.amount, currency: source.currency, isNegative: kind !== 'in' }
      : none,
    dstAmount: { value: amount, currency, isNegative: kind === 'out' },
    createdTs: seconds(at),
    updatedTs: seconds(state === 'pending' ? at : Math.min(at + 95_000, now)),
    infoPanel: text ? { text, level: statuses[state].level } : undefined,
    actions: [
      ...(kind === 'out' && state === 'pending' ? ['ACTION_CANCEL'] : []),
      'ACTION_COPY_DETAILS',
      ...(text ? ['ACTION_CONTACT_CUSTOMER_CARE'] : []),
    ],
    detailsForCopy: `${names[kind]} ${id}\n${left || ''}${amount} ${currency}\n${from} - ${to}\n${statuses[state].name}`,
  };
}
