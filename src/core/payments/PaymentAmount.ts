import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { expandExponent } from '@/utils/money';
import { meantNumber, typedNumber } from '@/utils/numbers';
import type { BackendId, TransferModel } from '../accounts/types';
import { type ApiResult, isResponseError } from '../api/apiErrors';
import { showErrorToast } from '../api/refuse';
import { Age } from '../loading/changes';
import { Load } from '../loading/Load';
import { createNewest } from '../loading/newest';
import { fixRateCurrency, normalizeAmountInput } from './amounts';
import { placeType } from './PlaceChoice';
import type {
  CalculationQuery,
  FormField,
  GatewayLimits,
  LimitsQuery,
  PaymentCalculation,
} from './types';

export interface AmountCalls {
  gatewayID: BackendId;
  /** Asked anew with every other wallet, account or currency. */
  fetchLimits: (query: LimitsQuery) => Promise<ApiResult<GatewayLimits>>;
  calculate: (query: CalculationQuery) => Promise<ApiResult<PaymentCalculation>>;
}

interface Listeners {
  /** What was said about the last amount is void. */
  onChange: () => void;
  /** Only the newest counts. There is no answer for an empty amount. */
  onCalculated: (answer?: ApiResult<PaymentCalculation>) => void;
}

/** How much is paid, in the currency of the customer's wallet or account and in the gateway's. */
export class PaymentAmount {
  /** The customer's own end of the payment. */
  place: TransferModel;
  /** As typed, as far as it is an amount. */
  receiveAmountRaw = '';
  /** The amount is typed in the gateway's currency. */
  isSwapped = false;
  isCalculating = false;
  /** Nothing has been heard of the limits yet. Later ones load beside the form. */
  isInitialLoading = true;
  calculated?: PaymentCalculation = undefined;
  /** The currencies are swapped as soon as the amount is known in the other one. */
  private isSwapWanted = false;
  /** The amount before the last swap, and the one that it made. */
  private swapped?: { from: string; to: string } = undefined;
  private readonly limits: Load<GatewayLimits>;
  private readonly requests = createNewest();
  private readonly age = new Age();

  constructor(
    place: TransferModel,
    private readonly gatewayCurrency: string,
    /** Absent where the gateway asks for no amount. */
    private readonly field: FormField | undefined,
    private readonly calls: AmountCalls,
    private readonly listeners: Listeners,
  ) {
    this.place = place;
    this.limits = new Load(
      () =>
        calls.fetchLimits({
          gatewayID: calls.gatewayID,
          currency: fixRateCurrency(this.place, this.toCurrency),
          destinationType: placeType(this.place),
          destinationID: this.place.id,
        }),
      { isQuiet: true },
    );
    makeAutoObservable<this, 'field' | 'calls' | 'listeners' | 'requests' | 'age'>(
      this,
      {
        place: observableRef,
        calculated: observableRef,
        field: false,
        calls: false,
        listeners: false,
        requests: false,
        age: false,
      },
      { autoBind: true },
    );
    if (field) this.type(field, field.defaultValue ?? '');
  }

  /** That of the typed amount. */
  get toCurrency() {
    return this.isSwapped ? this.gatewayCurrency : this.place.currency;
  }

  /** The other one of the payment. */
  get formCurrency() {
    return this.isSwapped ? this.place.currency : this.gatewayCurrency;
  }

  get showSwap() {
    return this.toCurrency !== this.formCurrency;
  }

  get receiveAmount() {
    const { field, receiveAmountRaw } = this;
    return field
      ? normalizeAmountInput(receiveAmountRaw, this.getAmountPrecision(field))
      : receiveAmountRaw;
  }

  /** What the customer's wallet or account gets or gives; "-" while that is being found out. */
  get atPlace() {
    return this.amountWhen(!this.isSwapped);
  }

  /** The same at the gateway's end. */
  get atGateway() {
    return this.amountWhen(this.isSwapped);
  }

  private amountWhen(isTyped: boolean) {
    if (this.isCalculating) return '-';
    return isTyped ? this.receiveAmount || '0' : this.converted;
  }

  /** What the amount makes in the other currency; "-" as long as nobody has said it. */
  get converted() {
    if (this.receiveAmountRaw === '') return '0';
    return this.calculated ? this.calculated.convertedAmount || '0' : '-';
  }

  get gatewayLimits() {
    const { data, failure, isLoading } = this.limits;
    return isLoading || failure ? undefined : data;
  }

  getAmountPrecision({ params }: FormField) {
    const currency = this.toCurrency.toUpperCase();
    const entry = params?.FIELD_TYPE_AMOUNT?.byCurrencies?.find(
      (candidate) => candidate.currency === currency,
    );
    const precision = Number.parseInt(String(entry?.precision), 10);
    return Number.isNaN(precision) ? undefined : precision;
  }

  setAmount(field: FormField, text: string) {
    this.isSwapWanted = false;
    this.type(field, text);
    this.calculate();
  }

  private type(field: FormField, text: string) {
    const amount = typedNumber(expandExponent(text), this.getAmountPrecision(field));
    this.enter(field, meantNumber(amount));
  }

  /** For the moment in which the customer has finished typing. */
  syncNormalizedAmount(field: FormField) {
    this.enter(field, normalizeAmountInput(this.receiveAmountRaw, this.getAmountPrecision(field)));
  }

  private enter(field: FormField, amount: string) {
    this.receiveAmountRaw = amount;
    field.value = amount;
  }

  /**
   * The amount is typed in the other currency from now on, beginning with what it makes there, as far
   * as that can be paid. Whoever swaps back without a change finds the amount as it was.
   */
  swapCurrency() {
    const { field, receiveAmountRaw: from, swapped } = this;
    const isUndone = swapped?.to === from;
    if (!isUndone && this.isCalculating) {
      this.isSwapWanted = !this.isSwapWanted;
      return;
    }
    this.isSwapWanted = false;
    this.isSwapped = !this.isSwapped;
    if (field) {
      const converted = this.calculated?.convertedAmount ?? '';
      const made = normalizeAmountInput(converted, this.getAmountPrecision(field));
      this.enter(field, isUndone ? swapped.from : made);
      this.swapped = { from, to: this.receiveAmountRaw };
    }
    this.load();
  }

  setPlace(place: TransferModel) {
    this.place = place;
    this.swapped = undefined;
    this.load();
  }

  /** Asks for everything that the backend knows of the present amount. */
  load() {
    this.fetchGatewayLimits();
    this.calculate();
  }

  private async fetchGatewayLimits() {
    const isKnown = await this.limits.load();
    runInAction(() => {
      this.isInitialLoading = false;
    });
    const { failure } = this.limits;
    if (!isKnown && failure) showErrorToast(failure);
  }

  /** For each time that the form comes on screen: meanwhile the rate may have changed. */
  lookAgain() {
    if (this.calculated && this.age.isOld()) this.calculate();
  }

  /** False when it was refused, or overtaken since something about the amount has changed. */
  async calculate() {
    const isNewest = this.requests.begin();
    this.calculated = undefined;
    this.isCalculating = this.receiveAmountRaw !== '';
    this.listeners.onChange();
    if (!this.isCalculating) {
      this.listeners.onCalculated();
      return true;
    }
    this.age.begin();
    const answer = await this.calls.calculate({
      gatewayId: this.calls.gatewayID,
      destinationType: placeType(this.place),
      destinationID: this.place.id,
      amount: this.receiveAmount,
      currency: this.toCurrency,
    });
    if (!isNewest()) return false;
    const isDone = !isResponseError(answer);
    runInAction(() => {
      this.isCalculating = false;
      if (isDone) {
        const convertedAmount = expandExponent(answer.data.convertedAmount);
        this.calculated = { ...answer.data, convertedAmount };
      }
      this.listeners.onCalculated(answer);
      if (this.isSwapWanted) this.swapCurrency();
      this.isSwapWanted = false;
    });
    return isDone && isNewest();
  }
}
