import type { PaymentResultStatus } from '@/core/payments/types';
import { getMoneyStatus } from '@/utils/urls';

export type DepositOutcome = PaymentResultStatus | 'cancelled';

/** The words of payment pages, in the order in which they count. */
const outcomes: [word: string, outcome: DepositOutcome][] = [
  ['approved', 'success'],
  ['pending', 'inProgress'],
  ['rejected', 'fail'],
  ['cancelled', 'cancelled'],
];

/** What a return address says about a deposit; nothing for any other address. */
export function readReturnAddress(url: string) {
  const { type, status } = getMoneyStatus(url) ?? {};
  if (type !== 'deposit') return undefined;
  return outcomes.find(([word]) => word === status)?.[1];
}

/**
 * What any address of a provider says. One that carries the return address in its own query only
 * knows where the customer will go.
 */
export function readProviderAddress(url: string) {
  if (!getMoneyStatus(url) && /\?.*money\/status\//.test(url)) return undefined;
  return outcomes.find(([word]) => url.includes(`status=${word}`))?.[1];
}
