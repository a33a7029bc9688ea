import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
import { askForAccountsAndWallets } from '../accounts/loadAccountsAndWallets';
import type { TradingAccount } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import { OrderKey } from '../api/OrderKey';
import type { AccountCreation } from '../api/types';
import { httpError } from '../reporting/errors';
import { onSignOut, whileSignedIn } from '../session/signOut';

/** The accounts that there were before an order of which nobody knows what it came to. */
let unanswered: string[] | undefined;
const orderKey = new OrderKey();
onSignOut(() => {
  unanswered = undefined;
  orderKey.forget();
});

const isOrdered = (account: TradingAccount, order: AccountCreation) =>
  account.type === order.accountType &&
  account.platform === order.accountPlatform &&
  account.tariffName === order.tariffName &&
  account.currency === order.currency;

/** The account of an order without an answer; nobody knows while the accounts can't be read. */
async function lookFor(order: AccountCreation): Promise<TradingAccount | 'none' | 'unknown'> {
  if (!(await accountsWalletsStore.fetchAccounts())) return 'unknown';
  const before = unanswered ?? [];
  unanswered = undefined;
  const opened = accountsWalletsStore.accounts.find(
    (account) => !before.includes(String(account.accountID)) && isOrdered(account, order),
  );
  if (opened) orderKey.forget();
  return opened ?? 'none';
}

/**
 * Opens a trading account; nothing comes back after a failure, which has been shown. An order whose
 * answer got lost is never given twice: the customer's accounts tell what it came to, and until they
 * do the same order keeps its key.
 */
export async function openAccount(order: AccountCreation): Promise<TradingAccount | undefined> {
  if (unanswered) {
    const opened = await lookFor(order);
    if (opened === 'unknown') return undefined;
    if (opened !== 'none') return opened;
  }
  // Without them an account that was there before would pass for the new one.
  if (accountsWalletsStore.accounts.length === 0) {
    if (!(await askForAccountsAndWallets())) return undefined;
  }
  const before = accountsWalletsStore.accounts.map(({ accountID }) => String(accountID));
  const answer = await whileSignedIn(api.createAccount(order, orderKey.headersFor(order)));
  if (!answer) return undefined;
  if (!isResponseError(answer) || answer.response) orderKey.forget();
  if (!isResponseError(answer)) {
    await accountsWalletsStore.fetchAccounts();
    return answer.data.accountInfo;
  }
  if (!answer.response) {
    unanswered = before;
    const opened = await whileSignedIn(lookFor(order));
    if (!opened || typeof opened === 'object') return opened;
  }
  httpError(answer);
}
