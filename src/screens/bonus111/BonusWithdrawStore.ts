import { makeAutoObservable, observableRef } from 'mobx';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { isSameId } from '@/core/accounts/isSameId';
import type { TransferModel } from '@/core/accounts/types';
import { type ApiFieldErrors, isResponseError } from '@/core/api/apiErrors';
import { refuse } from '@/core/api/refuse';
import type { TransferSources } from '@/core/api/types';
import { asTransferSources, type Bonus111TransferRequest, bonusApi } from '@/core/bonuses/bonusApi';
import { Load } from '@/core/loading/Load';
import { Operation } from '@/core/loading/Operation';
import { moneyMoved } from '@/core/payments/moneyMoved';
import { getInitialTransferModel } from '@/core/payments/PlaceChoice';

/** Takes the profit of the bonus out, to one of the customer's wallets or accounts. */
export class BonusWithdrawStore {
  amount = '';
  error?: ApiFieldErrors = undefined;
  private wanted?: TransferModel;
  /** What could be withdrawn when we last heard, and how much has gone from it since. */
  private left: number;
  private taken = 0;
  readonly destinations = new Load(bonusApi.fetchTransferDestinations);
  private readonly transfer = new Operation<unknown, [Bonus111TransferRequest]>({
    send: (headers, order) => bonusApi.makeTransfer(order, headers),
    refresh: (answer) =>
      Promise.all([moneyMoved(), answer === undefined && this.fetchWhatIsLeft()]),
    // Another tab or phone may have taken something else.
    isDone: ({ amount }) => this.taken > 0 && this.taken > Number(amount) - 0.005,
    refuse: (refusal) => refuse(this, refusal, 'amount'),
  });

  constructor(
    account: TransferModel | undefined,
    readonly maxAmount: number,
  ) {
    this.wanted = account;
    this.left = maxAmount;
    makeAutoObservable<this, 'wanted' | 'left' | 'taken'>(
      this,
      { error: observableRef, wanted: observableRef, left: false, taken: false },
      { autoBind: true },
    );
  }

  get isDestinationLoading() {
    return this.destinations.isInitialLoading;
  }

  get isTransferring() {
    return this.transfer.isRunning;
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
    this.error = undefined;
    return this.transfer.run(order);
  }

  private async fetchWhatIsLeft() {
    this.taken = 0;
    const answer = await bonusApi.fetchInfo();
    if (isResponseError(answer)) return;
    const left = Number(answer.data.participantInfo?.profitStatistics?.availableWithdraw || 0);
    this.taken = this.left - left;
    this.left = left;
  }
}
