import type { SelectionAccount } from '@/components/accounts/selectionAccount';
import { isResponseError } from '@/core/api/apiErrors';
import { Orders } from '@/core/orders/Orders';
import { moneyMoved } from '@/core/payments/moneyMoved';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import type { CopySubscription } from './types';
import { vuzeduvozApi } from './vuzeduvozApi';

/** The account with all that a copy tells of it, which has no number there. */
type CopyOrder = { strategyID: string } & Omit<SelectionAccount, 'balance' | 'currency'>;

const isByAccount = ({ copyingAccount }: CopySubscription, account: CopyOrder) =>
  copyingAccount?.accountName === account.accountName &&
  copyingAccount?.platform === account.platform &&
  copyingAccount?.tariffName === account.tariffName;

export const copyOrders = new Orders('copy', {
  async find(order: CopyOrder) {
    const answer = await vuzeduvozApi.fetchInvestorStrategy(order.strategyID);
    if (isResponseError(answer)) return undefined;
    return (answer.data.subscriptions ?? [])
      .filter((copy) => isByAccount(copy, order))
      .map(({ subscriptionID }) => ({ id: subscriptionID }));
  },
  isPayment: true,
});

/** Tells of copies, running by now, whose answer got lost. */
export async function followUpCopies() {
  for (const _ of await copyOrders.followUp()) {
    toastPresenter({ props: { title: translate('copyingStartedSuccessfully') } });
    moneyMoved();
  }
}

/** After a stop the same copy may begin anew. */
export const forgetOrderOf = (copy: CopySubscription) =>
  copyOrders.forget(
    (order) => order.strategyID === copy.strategy?.strategyID && isByAccount(copy, order),
  );
