import type { TradingAccount, TransferModel, Wallet } from './types';

export const walletTransferModel = (
  wallet: Pick<Wallet, 'walletID' | 'currency' | 'isFixRate'>,
): TransferModel => ({
  id: wallet.walletID,
  type: 'wallet',
  currency: wallet.currency,
  isFixRate: wallet.isFixRate,
  hasDepositBonus: false,
});

/** Rows of the transfer lists know whether the account carries a deposit bonus; others don't. */
export const accountTransferModel = (
  account: Pick<TradingAccount, 'accountID' | 'currency' | 'isFixRate'> & {
    hasDepositBonus?: boolean;
  },
): TransferModel => ({
  id: account.accountID,
  type: 'account',
  currency: account.currency,
  isFixRate: account.isFixRate,
  hasDepositBonus: account.hasDepositBonus ?? false,
});
