import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { TransferModel } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import type { HostedWithdrawal } from '@/core/api/types';
import { GatewayChoice } from '@/core/payments/GatewayChoice';
import { PlaceChoice, placeType } from '@/core/payments/PlaceChoice';
import { readPaymentForm } from '@/core/payments/readPaymentForm';
import type { PaymentForm, PaymentGateway, PaymentResultStatus } from '@/core/payments/types';
import { type CardOrder, CardPayout } from './CardPayout';
import { WithdrawalOrder } from './WithdrawalOrder';
import { withdrawApi } from './withdrawApi';

type HostedOrder = Omit<HostedWithdrawal, 'otp'>;

/** One withdrawal, from the choice of its source to its result. All of its screens share it. */
export class WithdrawStore {
  readonly places: PlaceChoice;
  readonly gateways = new GatewayChoice(withdrawApi.fetchGateways);
  readonly card: CardPayout;
  /** To a card, or on a provider's page that asks for the amount itself. */
  readonly withdrawal: WithdrawalOrder<HostedOrder | CardOrder>;
  /** What the other gateways ask. */
  form?: PaymentForm = undefined;
  isFormLoading = false;
  /** How the withdrawal ended, as far as that is known. */
  withdrawStatus?: PaymentResultStatus = undefined;

  constructor(initial?: TransferModel) {
    this.places = new PlaceChoice(withdrawApi.fetchSources, initial);
    this.card = new CardPayout(this.places, (order) => this.withdrawal.isUnanswered(order));
    this.withdrawal = new WithdrawalOrder(
      (order, otp = '', headers) =>
        'destinationID' in order
          ? api.createCardWithdraw({ ...order, otp }, headers)
          : api.createWithdraw({ ...order, otp }, headers),
      () => this.refresh(),
      (order) =>
        'amount' in order
          ? {
              amount: order.amount,
              way: { card: order.destinationID },
              isOtherEnd: (name) => this.card.isNamed(name, order),
            }
          : { way: { gateway: order.gatewayId } },
    );
    makeAutoObservable(this, { form: observableRef }, { autoBind: true });
  }

  get from() {
    return this.places.chosen;
  }

  get selectedGateway() {
    return this.gateways.selectedGateway;
  }

  get hasAnyAccountsOrWallets() {
    const { wallets, accounts } = this.places.sources;
    return wallets.length + accounts.length > 0;
  }

  get isEnabled() {
    return this.selectedGateway !== undefined && Number(this.places.balance) > 0;
  }

  get isCreating() {
    return this.withdrawal.isCreating || this.isFormLoading;
  }

  /** What a form is being fetched for stays chosen. */
  chooseGateway(gateway: PaymentGateway) {
    if (!this.isCreating) this.gateways.selectGateway(gateway);
  }

  chooseFrom(from: TransferModel) {
    if (!this.isCreating) this.places.choose(from);
  }

  setWithdrawStatus(status: PaymentResultStatus) {
    this.withdrawStatus = status;
  }

  /** The provider's page asks for everything else. */
  confirmHosted() {
    const { from, selectedGateway } = this;
    if (!from || !selectedGateway) return;
    this.withdrawal.confirm({
      gatewayId: selectedGateway.gatewayID,
      sourceID: from.id,
      sourceType: placeType(from),
    });
  }

  confirmCard(order: CardOrder) {
    const { amount } = order;
    this.withdrawal.confirm(order, { amount, currency: this.card.fromCurrency });
  }

  /** A failure is shown. */
  async fetchForm() {
    const { selectedGateway } = this;
    if (!selectedGateway || this.isFormLoading) return;
    this.isFormLoading = true;
    this.form = undefined;
    const answer = await withdrawApi.fetchPaymentForm(selectedGateway.gatewayID);
    runInAction(() => {
      this.form = readPaymentForm(answer);
      this.isFormLoading = false;
    });
  }

  /** After money has moved, or may have. */
  refresh() {
    this.places.fetch();
    if (this.card.selectedCard) this.card.load();
  }
}
