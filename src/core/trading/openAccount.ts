import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
import type { TradingAccount } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import type { AccountCreation } from '../api/types';
import { httpError } from '../reporting/errors';
import { onSignOut, whileSignedIn } from '../session/signOut';

/** The accounts that there were before an order of which nobody knows what it came to. */
let unanswered: string[] | undefined;
onSignOut(() => {
  unanswered = undefined;
});

const accountIds = () => accountsWalletsStore.accounts.map(({ accountID }) => String(accountID));

const isOrdered = (account: TradingAccount, order: AccountCreation) =>
  account.type === order.accountType &&
  account.platform === order.accountPlatform &&
  account.tariffName === order.tariffName &&
  account.currency === order.currency;

/** Looks for the account of an order without an answer. False while the accounts can't be read. */
async function clearUp(order: AccountCreation) {
  if (!(await accountsWalletsStore.fetchAccounts())) return false;
  const before = unanswered;
  unanswered = undefined;
  return accountsWalletsStore.accounts.find(
    (account) => !before?.includes(String(account.accountID)) && isOrdered(account, order),
  );
}

/**
 * Opens a trading account; nothing comes back after a failure, which has been shown. An order whose
 * answer got lost is never given twice: the customer's accounts tell what it came to.
 */
export async function openAccount(order: AccountCreation): Promise<TradingAccount | undefined> {
  if (unanswered) {
    const opened = await clearUp(order);
    if (opened !== undefined) return opened || undefined;
  }
  if (accountsWalletsStore.isLoadingAccounts) await accountsWalletsStore.fetchAccounts();
  const before = accountIds();
  const answer = await whileSignedIn(api.createAccount(order));
  if (!answer) return undefined;
  if (!isResponseError(answer)) {
    await accountsWalletsStore.fetchAccounts();
    return answer.data.accountInfo;
  }
  if (!answer.response) {
    unanswered = before;
    const opened = await clearUp(order);
    if (opened) return opened;
  }
  httpError(answer);
}
