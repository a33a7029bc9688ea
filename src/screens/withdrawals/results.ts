import { formatPaymentAmount } from '@/utils/money';
import type { Receipt } from './WithdrawalOrder';

/** What the result of a withdrawal shows, as far as it is known. */
export interface WithdrawalResult extends Receipt {
  transactionId?: string;
}

export const withdrawnAmount = ({ amount, currency }: Receipt) =>
  amount && currency ? formatPaymentAmount(amount, currency) : undefined;
