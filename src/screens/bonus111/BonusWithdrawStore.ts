import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { isSameId } from '@/core/accounts/isSameId';
import type { TransferModel } from '@/core/accounts/types';
import { type ApiFieldErrors, isResponseError } from '@/core/api/apiErrors';
import { refuse } from '@/core/api/refuse';
import { isStepUpDemand } from '@/core/api/stepUp';
import type { TransferSources } from '@/core/api/types';
import { asTransferSources, type Bonus111TransferRequest, bonusApi } from '@/core/bonuses/bonusApi';
import { Load } from '@/core/loading/Load';
import { Orders } from '@/core/orders/Orders';
import { moneyMoved } from '@/core/payments/moneyMoved';
import { getInitialTransferModel } from '@/core/payments/PlaceChoice';
import { signInEra } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { toCurrency } from '@/utils/money';

const payouts = new Orders('bonus111', {
  title: () => translate('withdrawal'),
  /** The bonus tells only how much has been taken out in all. */
  async find({ amount }: Bonus111TransferRequest) {
    const answer = await bonusApi.fetchInfo();
    if (isResponseError(answer)) return undefined;
    const { totalWithdrawn } = answer.data.participantInfo?.profitStatistics ?? {};
    return [{ id: Number(totalWithdrawn || 0), amount: Number(amount) }];
  },
  shownOf: () => ({}),
  describe: ({ amount }) => toCurrency(amount, 'USD'),
  // Another tab or phone may have taken something else.
  isDone: ({ id, amount }, [earlier]) => Math.abs(id - Number(earlier) - amount) < 0.005,
});

/** Takes the profit of the bonus out, to one of the customer's wallets or accounts. */
export class BonusWithdrawStore {
  amount = '';
  error?: ApiFieldErrors = undefined;
  isTransferring = false;
  private wanted?: TransferModel;
  readonly destinations = new Load(bonusApi.fetchTransferDestinations);

  constructor(
    account: TransferModel | undefined,
    readonly maxAmount: number,
  ) {
    this.wanted = account;
    makeAutoObservable<this, 'wanted'>(
      this,
      { error: observableRef, wanted: observableRef },
      { autoBind: true },
    );
  }

  get isDestinationLoading() {
    return this.destinations.isInitialLoading;
  }

  /** What can be chosen. While the backend doesn't tell, the choice still has its name. */
  get sources(): TransferSources {
    if (this.destinations.data) return asTransferSources(this.destinations.data);
    return {
      wallets: accountsWalletsStore.wallets.filter(({ walletID }) =>
        isSameId(walletID, this.wanted?.id),
      ),
      accounts: [],
    };
  }

  get to(): TransferModel | undefined {
    if (!this.destinations.data) return this.wanted;
    return (
      getInitialTransferModel(this.wanted, this.sources) ??
      getInitialTransferModel(undefined, this.sources)
    );
  }

  get isEnteredAmountGreaterFromBalance() {
    return !this.isTransferring && Number.parseFloat(this.amount) > this.maxAmount;
  }

  get isValidTransfer() {
    return this.to !== undefined && this.amount !== '' && Number(this.amount) <= this.maxAmount;
  }

  setAmount(amount: string) {
    this.amount = amount;
    this.error = undefined;
  }

  setMax() {
    this.setAmount(String(this.maxAmount));
  }

  setTo(to: TransferModel) {
    this.wanted = to;
  }

  /** What the form asks for now. */
  get order(): Bonus111TransferRequest | undefined {
    const { to } = this;
    return (
      to && {
        amount: this.amount,
        destinationID: to.id,
        destinationType: to.type === 'wallet' ? 'WALLET' : 'ACCOUNT',
      }
    );
  }

  /** For `withStepUp`, with the order that was confirmed. True once the money has arrived. */
  async sendTransfer(order: Bonus111TransferRequest) {
    if (this.isTransferring) return false;
    this.error = undefined;
    this.isTransferring = true;
    const era = signInEra();
    const outcome = await payouts.send(order, (headers) => bonusApi.makeTransfer(order, headers));
    if (outcome && !isResponseError(outcome)) await moneyMoved();
    runInAction(() => {
      this.isTransferring = false;
    });
    if (!isResponseError(outcome)) return outcome !== undefined && signInEra() === era;
    if (isStepUpDemand(outcome)) return '2fa';
    refuse(this, outcome, 'amount');
    // Also after a refusal: it may have been taken elsewhere.
    moneyMoved();
    return false;
  }
}
