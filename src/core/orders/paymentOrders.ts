import { addDays } from 'date-fns';
import type { TranslationKey } from '@/localization/i18n';
import { toContestBackDate } from '@/utils/dates';
import { toCurrency } from '@/utils/money';
import type { TransferModel } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import type { Transaction, TransactionsQuery, WithdrawalAnswer } from '../api/types';
import { moneyMoved } from '../payments/moneyMoved';
import { tellWhoLeft } from '../payments/tellWhoLeft';
import type { PaymentResultStatus } from '../payments/types';
import { Orders } from './Orders';

/** What makes two payments of a kind the same. */
export interface PaymentOrder {
  /** Whose history shows it. */
  place: Pick<TransferModel, 'id' | 'type'>;
  /** Where else the money comes from or goes to. */
  other: object;
  /** None where a provider's page asks for it. */
  amount?: string;
}

const isOfAmount =
  (amount: string) =>
  ({ srcAmount, dstAmount }: Transaction) =>
    [srcAmount, dstAmount].some((side) => Number(side?.value) === Number(amount));

const findAs =
  (kind: TransactionsQuery['filter']['transactionTypes'][number]) =>
  async ({ place, amount }: PaymentOrder) => {
    if (!amount) return undefined;
    const ofPlace = (type: TransferModel['type']) => (place.type === type ? [place.id] : []);
    const answer = await api.fetchTransactions({
      page: 1,
      perPage: 100,
      filter: {
        transactionTypes: [kind],
        // Whatever day it is where the backend stands.
        timeframe: {
          from: toContestBackDate(addDays(Date.now(), -2)),
          to: toContestBackDate(addDays(Date.now(), 2)),
        },
        accountIDs: ofPlace('account'),
        walletIDs: ofPlace('wallet'),
        exchangerWalletIDs: [],
        statuses: [],
      },
    });
    if (isResponseError(answer)) return undefined;
    return (answer.data.items ?? []).filter(isOfAmount(amount));
  };

const statuses: Record<string, PaymentResultStatus | undefined> = {
  LEVEL_SUCCESS: 'success',
  LEVEL_ERROR: 'fail',
  LEVEL_NONE: 'fail',
};

/** How the payment ended that left this trace. */
export const statusOf = ({ status }: Transaction): PaymentResultStatus =>
  statuses[status?.level] ?? 'inProgress';

export const paymentOrders = {
  transfer: new Orders('transfer', { find: findAs('transfer'), isPayment: true }),
  withdrawal: new Orders('withdrawal', {
    find: findAs('out'),
    hasEnded: (transaction, answer) =>
      String(transaction.transactionID) === (answer as WithdrawalAnswer).id &&
      statusOf(transaction) !== 'inProgress',
    isPayment: true,
  }),
  deposit: new Orders('deposit', {
    find: findAs('in'),
    // Ordered again, one that waits for its customer leads to the page on which it is paid.
    isDone: (transaction) => statusOf(transaction) !== 'inProgress',
    isPayment: true,
  }),
};

const names: Record<keyof typeof paymentOrders, TranslationKey> = {
  transfer: 'internalTransfer',
  withdrawal: 'withdrawal',
  deposit: 'deposit',
};

/** Tells the customer what has become of payments whose answer got lost, once that is known. */
export async function followUpPayments() {
  for (const kind of ['transfer', 'withdrawal', 'deposit'] as const) {
    for (const transaction of await paymentOrders[kind].followUp()) {
      const { srcAmount, dstAmount } = transaction;
      const sides = kind === 'deposit' ? [dstAmount, srcAmount] : [srcAmount, dstAmount];
      const side = sides.find((item) => item?.currency);
      const amount = side && toCurrency(side.value, side.currency);
      tellWhoLeft(names[kind], statusOf(transaction), amount);
      moneyMoved();
    }
  }
}
