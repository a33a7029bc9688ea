import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { TransferModel } from '@/core/accounts/types';
import { isResponseError } from '@/core/api/apiErrors';
import { showErrorToast } from '@/core/api/refuse';
import { paymentOrders } from '@/core/orders/paymentOrders';
import { GatewayChoice } from '@/core/payments/GatewayChoice';
import { PlaceChoice, placeType } from '@/core/payments/PlaceChoice';
import { readPaymentForm } from '@/core/payments/readPaymentForm';
import type { PaymentForm, PaymentGateway, PaymentResultStatus } from '@/core/payments/types';
import { httpError } from '@/core/reporting/errors';
import { type CreateDepositResult, depositApi } from './depositApi';

/** One deposit, from the choice of where it goes to its result. All of its screens share it. */
export class DepositStore {
  readonly destinations: PlaceChoice;
  readonly gateways = new GatewayChoice(depositApi.fetchGateways);
  isCreating = false;
  /** How the deposit ended, by the word of its payment page. */
  depositStatus?: PaymentResultStatus = undefined;
  /** The provider's page, for gateways that have one. */
  depositUrl?: CreateDepositResult = undefined;
  /** What the gateway asks, for the others. */
  depositForm?: PaymentForm = undefined;

  constructor(initial?: TransferModel) {
    this.destinations = new PlaceChoice(depositApi.fetchDestinations, initial);
    makeAutoObservable(
      this,
      { depositUrl: observableRef, depositForm: observableRef },
      { autoBind: true },
    );
  }

  get to() {
    return this.destinations.chosen;
  }

  get selectedGateway() {
    return this.gateways.selectedGateway;
  }

  get isEnabled() {
    return this.to !== undefined && this.selectedGateway !== undefined;
  }

  /** What a form is being fetched for stays chosen. */
  chooseGateway(gateway: PaymentGateway) {
    if (!this.isCreating) this.gateways.selectGateway(gateway);
  }

  chooseTo(to: TransferModel) {
    if (!this.isCreating) this.destinations.choose(to);
  }

  setDepositStatus(status: PaymentResultStatus) {
    this.depositStatus = status;
  }

  /** Fetches what the chosen gateway goes on with; a failure is shown. */
  async createDeposit() {
    const { to, selectedGateway } = this;
    if (!to || !selectedGateway || this.isCreating) return;
    const isHosted = selectedGateway.processingProvider === 'PPP_PRAXIS';
    this.isCreating = true;
    this.depositUrl = undefined;
    this.depositForm = undefined;
    const page = isHosted ? await this.createHostedDeposit(to, selectedGateway) : undefined;
    const form = isHosted ? undefined : await this.fetchForm(selectedGateway);
    runInAction(() => {
      this.depositUrl = page;
      this.depositForm = form;
      this.isCreating = false;
    });
  }

  private async createHostedDeposit(to: TransferModel, { gatewayID }: PaymentGateway) {
    const order = {
      destinationID: to.id,
      destinationType: placeType(to),
      gatewayId: gatewayID,
    } as const;
    const answer = await paymentOrders.deposit.send(
      { places: [to], way: { gatewayID } },
      (headers) => depositApi.createHostedDeposit(order, headers),
    );
    // Before its page has opened nothing can have been paid.
    if (isResponseError(answer) && answer.unknownOutcome) showErrorToast();
    else if (isResponseError(answer)) httpError(answer);
    return answer && 'data' in answer ? answer.data : undefined;
  }

  private async fetchForm({ gatewayID, processingProvider }: PaymentGateway) {
    const answer = await depositApi.fetchPaymentForm(gatewayID);
    return readPaymentForm(answer, { isExchanger: processingProvider === 'PPP_MANUAL' });
  }
}
