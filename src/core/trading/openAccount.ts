import { translate } from '@/localization/i18n';
import { loadAccountsAndWallets } from '../accounts/loadAccountsAndWallets';
import type { TradingAccount } from '../accounts/types';
import { api } from '../api/Api';
import { isResponseError } from '../api/apiErrors';
import type { AccountAnswer, AccountCreation } from '../api/types';
import { Orders } from '../orders/Orders';
import { httpError } from '../reporting/errors';

type Kind = Pick<AccountCreation, 'accountType' | 'accountPlatform' | 'tariffName' | 'currency'>;

const isOfKind = (account: TradingAccount, kind: Kind) =>
  account.type === kind.accountType &&
  account.platform === kind.accountPlatform &&
  account.tariffName === kind.tariffName &&
  account.currency === kind.currency;

const accountOrders = new Orders('account', {
  title: () => translate('openAccount'),
  async find(kind: Kind) {
    // A failure here is none of the order's, and shows nowhere.
    const [active, archived] = await Promise.all([
      api.fetchAccounts(),
      api.fetchArchivedAccounts(),
    ]);
    if (isResponseError(active) || isResponseError(archived)) return undefined;
    const traces = (accounts: TradingAccount[] = [], isArchived = false) =>
      accounts
        .filter((account) => isOfKind(account, kind))
        .map((account) => ({ id: account.accountID, account, isArchived }));
    return [...traces(active.data.items), ...traces(archived.data.items, true)];
  },
  describe: ({ account: { name, login } }) => [...new Set([name, String(login)])].join('\n'),
  hasFailed: ({ isArchived }) => isArchived,
  read: ({ accountInfo }: AccountAnswer) => ({ id: accountInfo?.accountID }),
});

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
  await loadAccountsAndWallets();
  return 'trace' in outcome ? outcome.trace.account : outcome.data.accountInfo;
}
