import { accountKind } from '@/components/accounts/accountKind';
import { runByLayout } from '@/localization/direction';
import type { CopyingAccount } from '../types';

/** "Main MT5 Standard"; empty without an account. */
export const accountTextOf = (account?: Omit<CopyingAccount, 'accountID'>) =>
  account ? runByLayout([account.accountName, accountKind(account)].filter(Boolean).join(' ')) : '';
