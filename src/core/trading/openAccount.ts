import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
import { loadAccountsAndWallets } from '../accounts/loadAccountsAndWallets';
import type { TradingAccount } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import type { AccountCreation } from '../api/types';
import { Orders } from '../orders/Orders';
import { httpError } from '../reporting/errors';

type Kind = Pick<AccountCreation, 'accountType' | 'accountPlatform' | 'tariffName' | 'currency'>;

const isOfKind = (account: TradingAccount, kind: Kind) =>
  account.type === kind.accountType &&
  account.platform === kind.accountPlatform &&
  account.tariffName === kind.tariffName &&
  account.currency === kind.currency;

const accountOrders = new Orders('account', {
  async find(kind: Kind) {
    if (!(await loadAccountsAndWallets())) return undefined;
    return accountsWalletsStore.accounts
      .filter((account) => isOfKind(account, kind))
      .map((account) => ({ id: account.accountID, account }));
  },
});

/** Once it is archived, another one like it may be opened. */
export const forgetOrderOf = (account: TradingAccount) =>
  accountOrders.forget((kind) => isOfKind(account, kind));

/** Tells of accounts, open by now, whose answer got lost: the next one is another. */
export async function followUpAccounts() {
  for (const _ of await accountOrders.followUp()) {
    toastPresenter({ props: { title: translate('newAccountCreatedSuccess') } });
  }
}

/**
 * Opens a trading account; nothing comes back after a failure, which has been shown. An order whose
 * answer got lost is never given twice: the customer's accounts tell what it came to.
 */
export async function openAccount(order: AccountCreation): Promise<TradingAccount | undefined> {
  const { accountType, accountPlatform, tariffName, currency } = order;
  const outcome = await accountOrders.send(
    { accountType, accountPlatform, tariffName, currency },
    (headers) => api.createAccount(order, headers),
  );
  if (!outcome) return undefined;
  if (isResponseError(outcome)) {
    httpError(outcome);
    return undefined;
  }
  if ('trace' in outcome) return outcome.trace.account;
  await accountsWalletsStore.fetchAccounts();
  return outcome.data.accountInfo;
}
