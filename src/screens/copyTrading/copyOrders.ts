/*
 * Describes the start of a copy to Orders: its title, how to find copies that already exist for an
 * order, and how to read the id from the answer. An order and a copy are matched by account
 * details, since they share no number.
 */
import type { SelectionAccount } from '@/components/accounts/selectionAccount';
import { isResponseError } from '@/core/api/apiErrors';
import { Orders } from '@/core/orders/Orders';
import { translate } from '@/localization/i18n';
import type { CopySubscription } from './types';
import { vuzeduvozApi } from './vuzeduvozApi';

/** The account with all that a copy tells of it, which has no number there. */
type CopyOrder = { strategyID: string } & Omit<SelectionAccount, 'balance' | 'currency'>;

const isByAccount = ({ copyingAccount }: CopySubscription, account: CopyOrder) =>
  copyingAccount?.accountName === account.accountName &&
  copyingAccount?.platform === account.platform &&
  copyingAccount?.tariffName === account.tariffName;

export const copyOrders = new Orders('copy', {
  title: () => translate('startCopying'),
  async find(order: CopyOrder) {
    const answer = await vuzeduvozApi.fetchInvestorStrategy(order.strategyID);
    // Undefined says that the lookup failed, while an empty list says that no such copy exists.
    if (isResponseError(answer)) return undefined;
    return (answer.data.subscriptions ?? [])
      .filter((copy) => isByAccount(copy, order))
      .map((copy) => ({ id: copy.subscriptionID, copy }));
  },
  // A copy doesn't tell the account's number.
  shownOf: ({ accountID, ...shown }) => shown,
  // An answer without an id doesn't count as done.
  read: ({ subscriptionID }: { subscriptionID?: string }) => ({
    id: subscriptionID,
    isDone: subscriptionID !== undefined,
  }),
  isPayment: true,
});
