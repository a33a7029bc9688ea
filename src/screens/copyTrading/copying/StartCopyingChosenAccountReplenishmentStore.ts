import { makeAutoObservable, runInAction } from 'mobx';
import type { SelectionAccount } from '@/components/accounts/selectionAccount';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import type { AccountAnswer } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { httpError } from '@/core/reporting/errors';
import { ltrIsolate } from '@/localization/direction';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { copyOrders } from '../copyOrders';
import type { CopySubscription, SubscriptionPayment, SubscriptionRequest } from '../types';
import { commissionType } from '../views/copyTexts';
import { vuzeduvozApi } from '../vuzeduvozApi';
import type { CopyTerms } from './CopyTerms';
import { type CopyingMode, toCopyingItem } from './copyingTypes';

interface Copy {
  strategyID: string;
  item: SelectionAccount;
  proportion: number;
  copyingMode: CopyingMode;
  terms: CopyTerms;
}

/** A copy that was ordered before, and whose answer got lost, runs by what was chosen then. */
function tellOtherTerms(copy: CopySubscription, order: SubscriptionRequest) {
  const { proportion = order.proportion, commissionValue } = copy;
  const isPercent = order.commissionType === 'PACT_PERCENT';
  const isPaidAsOrdered =
    !Number(commissionValue) || (copy.commissionType === 'percent') === isPercent;
  if (Number(proportion) === Number(order.proportion) && isPaidAsOrdered) return;
  alert.alert({
    title: translate('orderDoneOnce'),
    message: [
      `${translate('proportion')}: ${ltrIsolate(String(proportion))}`,
      `${translate('commission')}: ${ltrIsolate(commissionType(copy))}`,
    ].join('\n'),
    buttons: [{ text: translate('sharedOkay'), style: 'cancel', id: 'cancel' }],
  });
}

/** What the copy costs, whether the account can pay for it, and its start. */
export class StartCopyingChosenAccountReplenishmentStore {
  readonly account: Load<AccountAnswer>;
  readonly payment: Load<SubscriptionPayment>;
  isRefreshing = false;
  /** What the customer saw chosen. */
  private isPercentFirst?: boolean = undefined;

  constructor(private readonly copy: Copy) {
    const { strategyID } = copy;
    const { accountID } = copy.item;
    this.account = new Load(() => api.fetchAccountDetails(accountID));
    this.payment = new Load(() =>
      vuzeduvozApi.checkAvailabilitySubscriptionPayment(accountID, strategyID),
    );
    makeAutoObservable<this, 'copy'>(this, { copy: false }, { autoBind: true });
  }

  /** The account as it is now; undefined before the first load. */
  get copyingItem() {
    const account = this.account.data?.accountInfo;
    return account && toCopyingItem(account);
  }

  get isAvailable() {
    const { fixedCommission, percentCommission } = this.payment.data ?? {};
    const chosen = this.isPercentCommission ? percentCommission : fixedCommission;
    return chosen?.isAvailable === true;
  }

  /** Else the fixed one, which counts too where the strategy has no other. */
  get isPercentCommission() {
    const { fixedCommission, percentCommission } = this.payment.data ?? {};
    const isPercent = this.copy.terms.isPercentCommission ?? this.isPercentFirst;
    return percentCommission !== undefined && (!fixedCommission || isPercent === true);
  }

  setPercentCommission(isPercent: boolean) {
    this.copy.terms.setPercentCommission(isPercent);
  }

  /** True once both are known. The fixed commission is the first choice if it can be paid. */
  async fetchInitial() {
    const hasAccount = await this.account.load();
    if (!hasAccount || !(await this.payment.load())) return false;
    runInAction(() => {
      this.isPercentFirst ??= !this.payment.data?.fixedCommission?.isAvailable;
    });
    return true;
  }

  async onRefresh() {
    this.isRefreshing = true;
    await this.fetchInitial();
    runInAction(() => {
      this.isRefreshing = false;
    });
  }

  /** True once the copy runs; nothing while nobody knows whether it does, which is told. */
  async strategySubscription() {
    const { strategyID, item, proportion, copyingMode } = this.copy;
    const { accountID, accountName, platform, tariffName } = item;
    const order: SubscriptionRequest = {
      investorAccountID: accountID,
      proportion,
      strategyID,
      isCopyOpenedPos: copyingMode === 'allOrders',
      commissionType: this.isPercentCommission ? 'PACT_PERCENT' : 'PACT_FIX',
    };
    const outcome = await copyOrders.send(
      { strategyID, accountID, accountName, platform, tariffName },
      (headers) => vuzeduvozApi.strategySubscription(order, headers),
    );
    if (!outcome) return false;
    if (isResponseError(outcome)) {
      // What is refused may have been true when the customer saw it last.
      this.fetchInitial();
      httpError(outcome);
      return outcome.unknownOutcome ? undefined : false;
    }
    if (!('trace' in outcome)) return !!outcome.data.subscriptionID;
    tellOtherTerms(outcome.trace.copy, order);
    return true;
  }
}
