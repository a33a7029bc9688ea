import type { BackendId } from '@/core/accounts/types';
import type { TransactionFilterStatus } from '@/core/api/apiEnums';
import type { TransactionsQuery } from '@/core/api/types';
import { getDate, toContestBackDate } from '@/utils/dates';

/** What a list of transactions shows. Replaced whole, never changed in place. */
export interface TransactionsFilter {
  /** The customer has chosen something. */
  isChanged: boolean;
  /** Without accounts and wallets: those of all. */
  accountIDs: BackendId[];
  walletIDs: BackendId[];
  includeDeposits: boolean;
  includeWithdrawals: boolean;
  includeInternalTransfers: boolean;
  /** None: any. */
  statuses: TransactionFilterStatus[];
  timeframe: { from: Date; to: Date };
}

/** Everything of this calendar year. */
export const getDefaultTransactionsFilter = (): TransactionsFilter => ({
  isChanged: false,
  accountIDs: [],
  walletIDs: [],
  includeDeposits: true,
  includeWithdrawals: true,
  includeInternalTransfers: true,
  statuses: [],
  timeframe: { from: getDate(0), to: getDate(1) },
});

const statusCodes: Partial<Record<TransactionFilterStatus, string>> = {
  OS_PENDING: 'pending',
  OS_MISSING_INFORMATION: 'missing_information',
  OS_REJECTED: 'failed',
  OS_SUCCESS: 'success',
};

/** The filter as the backend reads it. */
export function toTransactionsQuery(filter: TransactionsFilter): TransactionsQuery['filter'] {
  const { accountIDs, walletIDs, statuses, timeframe } = filter;
  return {
    transactionTypes: [
      ...(filter.includeDeposits ? (['in'] as const) : []),
      ...(filter.includeWithdrawals ? (['out'] as const) : []),
      ...(filter.includeInternalTransfers ? (['transfer'] as const) : []),
    ],
    timeframe: {
      from: toContestBackDate(timeframe.from),
      to: toContestBackDate(timeframe.to),
    },
    accountIDs,
    walletIDs,
    exchangerWalletIDs: [],
    statuses: statuses.flatMap((status) => statusCodes[status] ?? []),
  };
}
