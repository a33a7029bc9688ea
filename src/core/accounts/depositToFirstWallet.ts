import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { walletTransferModel } from '@/core/accounts/transferModels';
import type { AppNavigation } from '@/core/navigation/navigation';

/**
 * Does nothing for a customer without a wallet. While nobody knows whether there is one, the deposit
 * opens all the same: it finds the first wallet by itself.
 */
export function depositToFirstWallet(navigation: AppNavigation) {
  const { wallets, isLoadingWallets, hasWalletsFailed } = accountsWalletsStore;
  const [wallet] = wallets;
  if (wallet || isLoadingWallets || hasWalletsFailed) {
    navigation.navigate('DepositScreen', { account: wallet && walletTransferModel(wallet) });
  }
}
