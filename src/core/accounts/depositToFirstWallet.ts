import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { walletTransferModel } from '@/core/accounts/transferModels';
import type { AppNavigation } from '@/core/navigation/navigation';

/** Does nothing for a customer without a wallet. */
export function depositToFirstWallet(navigation: AppNavigation) {
  const [wallet] = accountsWalletsStore.wallets;
  if (wallet) navigation.navigate('DepositScreen', { account: walletTransferModel(wallet) });
}
