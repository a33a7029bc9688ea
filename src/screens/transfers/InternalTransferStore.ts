import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { TransferModel, Wallet } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { type ApiFieldErrors, isResponseError } from '@/core/api/apiErrors';
import { refuse } from '@/core/api/refuse';
import type { TransferCalculation, TransferParties, TransferSourceAccount } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { paymentOrders, statusOf } from '@/core/orders/paymentOrders';
import { moneyMoved } from '@/core/payments/moneyMoved';
import { findPlace, getInitialTransferModel } from '@/core/payments/PlaceChoice';
import type { PaymentResultStatus } from '@/core/payments/types';
import { translate } from '@/localization/i18n';
import { log } from '@/platform/log';
import { decimalsOf } from '@/utils/money';
import { meantNumber, typedNumber } from '@/utils/numbers';

const idType = ({ type }: TransferModel) =>
  `PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_${type === 'wallet' ? 'WALLET' : 'ACCOUNT'}`;

const nameOf = (place: Wallet | TransferSourceAccount) =>
  'accountName' in place
    ? place.accountName
    : translate('walletName', { currency: place.currency });

/** A transfer as the customer sees it before it is made, and as it is made. */
export interface TransferOrder {
  parties: TransferParties;
  /** What the customer calls the two sides. */
  from: string;
  to: string;
  fromCurrency: string;
  toCurrency: string;
}

/** What a transfer has come to, in the currency of the side that is known. */
export interface TransferResult {
  amount: string;
  currency: string;
}

const isSame = <Order extends TransferOrder | TransferParties>(order?: Order, other?: Order) =>
  JSON.stringify(order) === JSON.stringify(other);

/** Asks for what has arrived, if nobody has yet. */
async function readResult(
  { parties, fromCurrency, toCurrency }: TransferOrder,
  known?: TransferCalculation,
): Promise<TransferResult> {
  if (known) return { amount: known.calculatedAmount, currency: toCurrency };
  const answer = await api.calculateInternalTransfer(parties);
  return isResponseError(answer)
    ? { amount: parties.amount, currency: fromCurrency }
    : { amount: answer.data.calculatedAmount, currency: toCurrency };
}

/** Moves money between two of the customer's own wallets and accounts. */
export class InternalTransferStore {
  private typed = '';
  isTransferring = false;
  transferStatus?: PaymentResultStatus = undefined;
  /** The last transfer waits for an approval. */
  isPendingApprove?: boolean = undefined;
  /** Messages by field. */
  error: ApiFieldErrors = {};
  readonly sources = new Load(() =>
    api.fetchInternalTransferSources({ includeAccounts: 1, includeWallets: 1 }),
  );
  /** Where money from the chosen source may go. */
  readonly destinations = new Load((from: TransferModel) =>
    api.fetchDestinations({ srcID: from.id, srcIDType: idType(from) }),
  );
  /** What the destination receives for the present amount. */
  private readonly received = new Load(
    (parties: TransferParties) => api.calculateInternalTransfer(parties),
    { isQuiet: true },
  );
  /** The transfer whose answer got lost. What is left of the balance may be without it already. */
  private lost?: TransferParties = undefined;

  constructor(
    private wishedFrom?: TransferModel,
    private wishedTo?: TransferModel,
  ) {
    makeAutoObservable<this, 'wishedFrom' | 'wishedTo' | 'lost'>(
      this,
      {
        wishedFrom: observableRef,
        wishedTo: observableRef,
        error: observableRef,
        lost: observableRef,
      },
      { autoBind: true },
    );
  }

  get from() {
    return this.sources.data && getInitialTransferModel(this.wishedFrom, this.sources.data);
  }

  get to() {
    const { data } = this.destinations;
    return data && getInitialTransferModel(this.wishedTo, data);
  }

  private get source() {
    return this.sources.data && findPlace(this.sources.data, this.from);
  }

  private get destination() {
    return this.destinations.data && findPlace(this.destinations.data, this.to);
  }

  get fromCurrency() {
    return this.source?.currency;
  }

  get toCurrency() {
    return this.destination?.currency;
  }

  /** Without the cents that the currency of another source may have had. */
  get amount() {
    return meantNumber(typedNumber(this.typed, decimalsOf(this.fromCurrency)));
  }

  get calculation() {
    return this.received.data;
  }

  private get balance() {
    return Number.parseFloat(this.source?.balance ?? '');
  }

  get isEnteredAmountGreaterFromBalance() {
    const isTooMuch = Number.parseFloat(this.amount) > this.balance;
    return isTooMuch && !this.isTransferring && !this.isRepeat;
  }

  private get parties(): TransferParties | undefined {
    const { from, to, amount } = this;
    if (!from || !to) return undefined;
    return {
      amount,
      srcID: from.id,
      srcIDType: idType(from),
      dstID: to.id,
      dstIDType: idType(to),
    };
  }

  private get isRepeat() {
    return this.lost !== undefined && isSame(this.lost, this.parties);
  }

  /** What would be transferred now; nothing while something is missing or wrong. */
  get order(): TransferOrder | undefined {
    const { parties, source, destination } = this;
    const sum = Number.parseFloat(this.amount);
    const isCovered = sum <= this.balance || this.isRepeat;
    if (!parties || !source || !destination || !(sum >= 0 && isCovered)) return undefined;
    return {
      parties,
      from: nameOf(source),
      to: nameOf(destination),
      fromCurrency: source.currency,
      toCurrency: destination.currency,
    };
  }

  async fetchSources() {
    log('[InternalTransferStore.fetchSources]');
    if (!(await this.sources.load())) return;
    runInAction(() => {
      // What the customer has seen as chosen stays so, also in another order of the list.
      this.wishedFrom = this.from ?? this.wishedFrom;
    });
    await this.fetchDestinations();
    // The amount may have been typed before there was a destination.
    if (!this.calculation) this.calculate();
  }

  /** For each time that the form comes on screen. */
  async lookAgain() {
    if (this.isTransferring) return;
    if (this.calculation && this.received.isOld()) this.calculate();
    if (this.sources.isOld()) await this.fetchSources();
  }

  async fetchDestinations() {
    log('[InternalTransferStore.fetchDestinations]');
    if (!this.from || !(await this.destinations.load(this.from))) return;
    runInAction(() => {
      this.wishedTo = this.to ?? this.wishedTo;
    });
  }

  setFrom(from: TransferModel) {
    log('[InternalTransferStore.setFrom]');
    this.wishedFrom = from;
    this.received.clear();
    // Until the new ones are there, money has nowhere to go.
    this.destinations.clear();
    this.fetchDestinations();
  }

  setTo(to: TransferModel) {
    log('[InternalTransferStore.setTo]');
    this.wishedTo = to;
    this.calculate();
  }

  setAmount(text: string) {
    log('[InternalTransferStore.setAmount]');
    this.typed = text;
    this.error = { ...this.error, amount: undefined };
    this.calculate();
  }

  private async calculate() {
    log('[InternalTransferStore.calculate]');
    this.received.clear();
    const { order } = this;
    if (!order || this.isTransferring || !Number.parseFloat(this.amount)) return;
    const isDone = await this.received.load(order.parties);
    const { failure } = this.received;
    if (!isDone && failure && isSame(order, this.order)) refuse(this, failure, 'amount');
  }

  /** Makes a transfer as it was confirmed. Gives what it came to; nothing after a refusal, which is shown. */
  async sendTransfer(order: TransferOrder): Promise<TransferResult | undefined> {
    log('[InternalTransferStore.sendTransfer]');
    if (this.isTransferring) return undefined;
    const { parties } = order;
    const known = isSame(order, this.order) ? this.calculation : undefined;
    this.error = {};
    this.isTransferring = true;
    const outcome = await this.send(order);
    const refusal = isResponseError(outcome) ? outcome : undefined;
    runInAction(() => {
      this.lost = refusal?.unknownOutcome ? parties : undefined;
    });
    // A refusal, too, tells that the balances on screen may be old.
    if (outcome) {
      moneyMoved();
      this.fetchSources();
    }
    const isDone = outcome !== undefined && !isResponseError(outcome);
    const result = isDone ? await readResult(order, known) : undefined;
    runInAction(() => {
      this.isTransferring = false;
      if (isDone) Object.assign(this, outcome);
    });
    if (refusal) refuse(this, refusal, 'amount');
    return result;
  }

  private async send({ parties, fromCurrency: currency }: TransferOrder) {
    const { srcID, srcIDType, dstID, dstIDType, amount } = parties;
    const places = [
      { id: srcID, type: srcIDType },
      { id: dstID, type: dstIDType },
    ];
    const outcome = await paymentOrders.transfer.send(
      { places, amount, currency, way: { from: srcID } },
      (headers) => api.makeInternalTransfer(parties, headers),
    );
    if (!outcome || isResponseError(outcome)) return outcome;
    if ('trace' in outcome) {
      const status = statusOf(outcome.trace);
      return { transferStatus: status, isPendingApprove: status === 'inProgress' };
    }
    const isPendingApprove = outcome.data.pendingApprove === true;
    return { transferStatus: 'success' as const, isPendingApprove };
  }
}
