import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { showErrorToast } from '@/core/api/refuse';
import { appState } from '@/core/session/appState';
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

/** For whoever presses for them: nobody else says that the customer could not be loaded. */
export async function askForAccountsAndWallets() {
  const outcome = await loadAccountsAndWallets();
  if (outcome === undefined && appState.isLoggedIn) showErrorToast();
  return outcome;
}

/** For each time that they come on screen. */
export async function lookAtAccountsAndWallets() {
  if (accountsWalletsStore.mayBeOld()) await loadAccountsAndWallets();
}
