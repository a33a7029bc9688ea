import { makeAutoObservable, runInAction } from 'mobx';
import type { BackendId } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { OrderKey } from '@/core/api/OrderKey';
import type { AccountAnswer } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { httpError } from '@/core/reporting/errors';
import { whileSignedIn } from '@/core/session/signOut';
import type { CopySubscription, SubscriptionPayment, SubscriptionRequest } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';
import { type CopyingMode, toCopyingItem } from './copyingTypes';

interface Copy {
  strategyID: string;
  accountID: BackendId;
  proportion: number;
  copyingMode: CopyingMode;
}

/** What the copy costs, whether the account can pay for it, and its start. */
export class StartCopyingChosenAccountReplenishmentStore {
  readonly account: Load<AccountAnswer>;
  readonly payment: Load<SubscriptionPayment>;
  isRefreshing = false;
  /** As the customer saw it chosen, or chose it. */
  private wantsPercent?: boolean = undefined;
  private readonly orderKey = new OrderKey();
  /** The customer's copies of the strategy before an order of which nobody knows what it came to. */
  private copiesBefore?: string[] = undefined;

  constructor(private readonly copy: Copy) {
    const { accountID, strategyID } = copy;
    this.account = new Load(() => api.fetchAccountDetails(accountID));
    this.payment = new Load(() =>
      vuzeduvozApi.checkAvailabilitySubscriptionPayment(accountID, strategyID),
    );
    makeAutoObservable<this, 'copy' | 'copiesBefore'>(
      this,
      { copy: false, copiesBefore: false },
      { autoBind: true },
    );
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
    return percentCommission !== undefined && (!fixedCommission || this.wantsPercent === true);
  }

  setPercentCommission(isPercent: boolean) {
    this.wantsPercent = isPercent;
  }

  /** True once both are known. The fixed commission is the first choice if it can be paid. */
  async fetchInitial() {
    const hasAccount = await this.account.load();
    if (!hasAccount || !(await this.payment.load())) return false;
    if (this.wantsPercent === undefined) {
      this.setPercentCommission(!this.payment.data?.fixedCommission?.isAvailable);
    }
    return true;
  }

  async onRefresh() {
    this.isRefreshing = true;
    await this.fetchInitial();
    runInAction(() => {
      this.isRefreshing = false;
    });
  }

  /** True once the copy runs. */
  async strategySubscription() {
    const { strategyID, accountID, proportion, copyingMode } = this.copy;
    const order: SubscriptionRequest = {
      investorAccountID: accountID,
      proportion,
      strategyID,
      isCopyOpenedPos: copyingMode === 'allOrders',
      commissionType: this.isPercentCommission ? 'PACT_PERCENT' : 'PACT_FIX',
    };
    const hasBegun = await whileSignedIn(this.hasBegun());
    if (hasBegun !== false) return hasBegun === true;
    const answer = await whileSignedIn(
      vuzeduvozApi.strategySubscription(order, this.orderKey.headersFor(order)),
    );
    if (!answer) return false;
    if (!isResponseError(answer) || answer.response) {
      this.orderKey.forget();
      this.copiesBefore = undefined;
    }
    if (!isResponseError(answer)) return !!answer.data.subscriptionID;
    if (answer.response) return httpError(answer);
    const isRunning = await whileSignedIn(this.hasBegun());
    return isRunning === false ? httpError(answer) : isRunning === true;
  }

  /** A copy doesn't tell its account's number. */
  private isOfAccount({ copyingAccount }: CopySubscription) {
    const { accountName, platform, tariffName } = this.copyingItem ?? {};
    return (
      copyingAccount?.accountName === accountName &&
      copyingAccount?.platform === platform &&
      copyingAccount?.tariffName === tariffName
    );
  }

  /** Whether the account copies the strategy, as it didn't before an order that got no answer. */
  private async hasBegun() {
    const answer = await vuzeduvozApi.fetchInvestorStrategy(this.copy.strategyID);
    if (isResponseError(answer)) return false;
    const copies = (answer.data.subscriptions ?? [])
      .filter(this.isOfAccount)
      .map(({ subscriptionID }) => subscriptionID);
    const before = this.copiesBefore;
    this.copiesBefore ??= copies;
    return !!before && copies.some((id) => !before.includes(id));
  }
}
