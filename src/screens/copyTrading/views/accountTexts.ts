import { accountKind } from '@/components/accounts/accountKind';
import type { CopyingAccount } from '../types';

/** "Main MT5 Standard"; empty without an account. */
export const accountTextOf = (account?: Omit<CopyingAccount, 'accountID'>) =>
  account ? [account.accountName, accountKind(account)].filter(Boolean).join(' ') : '';
