import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { currentUserStore } from '@/core/currentUserStore';

/** Accounts and wallets, and first the customer when the sign-in could not load them. */
export async function loadHolders() {
  if (!currentUserStore.isUserPresent) await currentUserStore.fetchUser();
  await Promise.all([accountsWalletsStore.fetchAccounts(), accountsWalletsStore.fetchWallets()]);
}
