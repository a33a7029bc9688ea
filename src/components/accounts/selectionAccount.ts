import type { TransferSourceAccount } from '@/core/api/types';

/** An account as the lists of money screens, copy trading and the bonus programmes have it. */
export type SelectionAccount = Omit<TransferSourceAccount, 'platform' | 'tariffName'> & {
  platform?: string;
  tariffName?: string;
};
