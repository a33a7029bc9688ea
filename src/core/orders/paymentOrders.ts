import { isolateUnlessRtl, ltrIsolate } from '@/localization/direction';
import { type TranslationKey, translate } from '@/localization/i18n';
import { formatSeconds } from '@/utils/dates';
import { toCurrency } from '@/utils/money';
import type { BackendId } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import { isOurs } from '../api/endpoints';
import type { Transaction, TransactionsQuery, WithdrawalAnswer } from '../api/types';
import type { PaymentResultStatus } from '../payments/types';
import { type Options, Orders } from './Orders';

/** What makes two payments of a kind the same. */
export interface PaymentOrder {
  /** The customer's own wallets and accounts that it touches. Every word for a wallet has that in it. */
  places: { id: BackendId; type: string }[];
  /** As it was typed; none where a provider's page asks for it. */
  amount?: string;
  /** That of the amount, where it may be another than that of the place. */
  currency?: string;
  /** Whatever else tells it from others: how the money travels, and to whom. */
  way?: object;
  /**
   * Whether the history's name for the other end, which isn't the customer's own, can only mean that of
   * this order. Left out where names don't tell it.
   */
  isOtherEnd?: (name: string) => boolean;
}

type Kind = TransactionsQuery['filter']['transactionTypes'][number];

const statuses: Record<string, PaymentResultStatus | undefined> = {
  LEVEL_SUCCESS: 'success',
  LEVEL_ERROR: 'fail',
  LEVEL_NONE: 'fail',
};

/** How the payment ended that left this trace. */
export const statusOf = ({ status }: Transaction): PaymentResultStatus =>
  statuses[status?.level] ?? 'inProgress';

/** The side with the amount that was typed. */
const typedSide = (
  { srcAmount, dstAmount }: Transaction,
  { amount, currency }: Pick<PaymentOrder, 'amount' | 'currency'>,
) =>
  [srcAmount, dstAmount].find(
    (side) => Number(side?.value) === Number(amount) && (!currency || side?.currency === currency),
  );

async function readHistory(kind: Kind, { id, type }: PaymentOrder['places'][number]) {
  const isWallet = /wallet/i.test(type);
  const answer = await api.fetchTransactions({
    page: 1,
    perPage: 100,
    filter: {
      transactionTypes: [kind],
      // The phone may be wrong about the day.
      timeframe: { from: '01/01/2000', to: '01/01/2100' },
      accountIDs: isWallet ? [] : [id],
      walletIDs: isWallet ? [id] : [],
      exchangerWalletIDs: [],
      statuses: [],
    },
  });
  if (isResponseError(answer)) return undefined;
  // Answers to an order speak of it by this number.
  return (answer.data.items ?? []).map((item) => ({ ...item, id: item.transactionID }));
}

const ordersOf = (
  kind: Kind,
  title: TranslationKey,
  options: Pick<Options<PaymentOrder, Transaction>, 'isDone' | 'read'> = {},
) =>
  new Orders<PaymentOrder, Transaction>(kind, {
    title: ({ amount, currency }) =>
      amount && currency
        ? `${translate(title)}: ${ltrIsolate(toCurrency(amount, currency))}`
        : translate(title),
    async find({ places, ...typed }) {
      if (!typed.amount) return undefined;
      const [first, ...others] = await Promise.all(places.map((place) => readHistory(kind, place)));
      if (others.includes(undefined)) return undefined;
      return first?.filter(
        (transaction) =>
          typedSide(transaction, typed) &&
          others.every((items) => items?.some(({ id }) => id === transaction.id)),
      );
    },
    isOwn: ({ srcName, dstName }, { places, isOtherEnd }) =>
      places.length > 1 || [srcName, dstName].some((name) => name && isOtherEnd?.(name)),
    // The history doesn't tell in which direction money went between two places.
    shownOf: ({ places, amount }) => ({
      places: places.map(({ id }) => String(id)).sort(),
      amount,
    }),
    describe(transaction, order) {
      const { createdTs, srcName, dstName, status } = transaction;
      const side = typedSide(transaction, order);
      return [
        isolateUnlessRtl(formatSeconds(createdTs, 'dd MMMM yyyy, HH:mm')),
        ltrIsolate(toCurrency(side?.value, side?.currency)),
        [srcName, dstName].filter(Boolean).map(isolateUnlessRtl).join(' - '),
        status?.name,
      ]
        .filter(Boolean)
        .join('\n');
    },
    hasFailed: (transaction) => statusOf(transaction) === 'fail',
    isPayment: true,
    ...options,
  });

interface DepositAnswer {
  requestType?: string;
  URL: string;
  transactionID?: BackendId;
}

/** Without a page to pay on, the money has been taken. */
export const isPaidAtOnce = ({ requestType = '', URL }: DepositAnswer) =>
  ['RT_GET', 'RT_FRAME'].includes(requestType) && isOurs(URL);

export const paymentOrders = {
  transfer: ordersOf('transfer', 'internalTransfer'),
  withdrawal: ordersOf('out', 'withdrawal', {
    read: ({ needOTP, redirectUrl, id }: WithdrawalAnswer) => ({
      id,
      isDone: !needOTP && !redirectUrl,
    }),
  }),
  deposit: ordersOf('in', 'deposit', {
    // Until it is paid, the same order leads to the page on which that can be done.
    isDone: (transaction) => statusOf(transaction) !== 'inProgress',
    read: (answer: DepositAnswer) => ({ id: answer.transactionID, isDone: isPaidAtOnce(answer) }),
  }),
};
