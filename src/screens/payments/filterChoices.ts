/*
 * Holds the choices of the type and status fields of the filter and maps a filter back to the type
 * choice that shows it. A type choice carries the complete set of include flags, so picking one
 * overwrites all three.
 */
import type { TransactionsFilter } from '@/core/transactions/transactionsFilter';

type Includes = Pick<
  TransactionsFilter,
  'includeDeposits' | 'includeWithdrawals' | 'includeInternalTransfers'
>;

/**
 * Without a flag all three are true; `only('includeDeposits')` gives true, false, false.
 */
const only = (flag?: keyof Includes): Includes => ({
  includeDeposits: !flag || flag === 'includeDeposits',
  includeWithdrawals: !flag || flag === 'includeWithdrawals',
  includeInternalTransfers: !flag || flag === 'includeInternalTransfers',
});

const all = { id: 'all', title: 'allTypes', includes: only() };
const deposit = { id: 'deposit', title: 'typeDeposit', includes: only('includeDeposits') };
const withdraw = { id: 'withdraw', title: 'typeWithdrawal', includes: only('includeWithdrawals') };
const internalTransfer = {
  id: 'internalTransfer',
  title: 'internalTransfer',
  includes: only('includeInternalTransfers'),
};

export const typeChoices = [all, deposit, withdraw, internalTransfer];

/** The choice that stands for a filter; one for several kinds but not all shows its first. */
export function typeOf(filter: Includes) {
  const { includeDeposits, includeWithdrawals, includeInternalTransfers } = filter;
  // Deposits win, then internal transfers, then withdrawals. Deposits with withdrawals but no
  // transfers show as deposit; a filter with no kind at all falls through to "all".
  if (includeDeposits) return includeWithdrawals && includeInternalTransfers ? all : deposit;
  if (includeInternalTransfers) return internalTransfer;
  return includeWithdrawals ? withdraw : all;
}

/**
 * The literal ids let the type checker see that, with "OS_ANY" ruled out, the rest fit the
 * statuses of a filter.
 */
export const statusChoices = [
  { id: 'OS_ANY', title: 'anyStatus' },
  { id: 'OS_PENDING', title: 'pending' },
  { id: 'OS_REJECTED', title: 'rejected' },
  { id: 'OS_SUCCESS', title: 'approved' },
] as const;
