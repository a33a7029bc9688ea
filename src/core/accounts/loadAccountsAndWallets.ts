import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { currentUserStore } from '@/core/session/currentUserStore';

/**
 * Accounts and wallets, and first the customer when the sign-in could not load them. Gives what
 * `fetchAccounts` gives.
 */
export async function loadAccountsAndWallets() {
  if (!currentUserStore.isUserPresent) await currentUserStore.fetchUser();
  const [outcome] = await Promise.all([
    accountsWalletsStore.fetchAccounts(),
    accountsWalletsStore.fetchWallets(),
  ]);
  return outcome;
}
