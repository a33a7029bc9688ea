import { makeAutoObservable, runInAction } from 'mobx';
import type { TransferModel } from '@/core/accounts/types';
import { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import { placeType } from '@/core/payments/PlaceChoice';
import type { PaymentForm, PaymentGateway } from '@/core/payments/types';
import { currentUserStore } from '@/core/session/currentUserStore';
import { AvailableBalance } from './AvailableBalance';
import { type Receipt, WithdrawalOrder } from './WithdrawalOrder';
import type { WithdrawStore } from './WithdrawStore';
import { type FormWithdrawal, withdrawApi } from './withdrawApi';

/** One withdrawal by the form of a gateway. */
export class WithdrawFormStore {
  readonly form: PaymentFormModel;
  readonly available: AvailableBalance;
  readonly withdrawal: WithdrawalOrder<FormWithdrawal>;
  private isConfirming = false;

  constructor(
    private readonly gateway: PaymentGateway,
    form: PaymentForm,
    from: TransferModel,
    { refresh }: Pick<WithdrawStore, 'refresh'>,
  ) {
    this.available = new AvailableBalance(() => {
      const { place, receiveAmount, toCurrency } = this.form.amount;
      return {
        from: place,
        amount: receiveAmount,
        currency: toCurrency,
        isUnanswered: this.withdrawal.isUnanswered(this.readOrder()),
      };
    });
    this.form = new PaymentFormModel(form, from, {
      gatewayID: gateway.gatewayID,
      fetchLimits: (query) => {
        // All of these change with the wallet, the account and the currency.
        currentUserStore.fetchUser();
        this.available.fetch();
        return withdrawApi.fetchGatewayLimits(query);
      },
      calculate: withdrawApi.calculateWithdraw,
      drawnTypes: [
        'FIELD_TYPE_TEXT',
        'FIELD_TYPE_NUMBER',
        'FIELD_TYPE_DATE_PICKER',
        'FIELD_TYPE_DROP_DOWN_LIST',
      ],
      sendsEverything: true,
    });
    this.withdrawal = new WithdrawalOrder(
      (order, otp, headers) => withdrawApi.createFormWithdrawal({ ...order, otp }, headers),
      () => {
        this.available.fetch();
        refresh();
      },
      ({ gatewayId, currency, formData }) => ({
        amount: formData[this.form.amountInputField[0]?.name ?? ''],
        currency,
        way: { gatewayId, formData },
      }),
    );
    makeAutoObservable<this, 'gateway'>(this, { gateway: false }, { autoBind: true });
  }

  get isCreating() {
    return this.isConfirming || this.withdrawal.isCreating;
  }

  get isExchanger() {
    return this.gateway.processingProvider === 'PPP_MANUAL';
  }

  /** What arrives at the gateway's end, in its currency; "-" while that is being found out. */
  get willReceive() {
    return this.form.amount.atGateway;
  }

  get isEnabled() {
    const { isUnavailable, isExceeded } = this.available;
    return !this.form.isMaintenance && !isUnavailable && !isExceeded;
  }

  /** Takes the withdrawal as it stands. False when something is wrong, which the customer then sees. */
  async confirm() {
    const { form } = this;
    if (this.isCreating || !this.isEnabled || form.validateForm()) return false;
    this.isConfirming = true;
    const order = this.readOrder();
    const isCalculated = await form.amount.calculate();
    const isConfirmed = isCalculated && !form.hasErrors && this.isEnabled;
    runInAction(() => {
      this.isConfirming = false;
      if (isConfirmed) this.withdrawal.confirm(order, this.readReceipt());
    });
    return isConfirmed;
  }

  private readOrder(): FormWithdrawal {
    const { amount, formData, saved } = this.form;
    return {
      currency: amount.toCurrency,
      sourceID: amount.place.id,
      sourceType: placeType(amount.place),
      gatewayId: this.gateway.gatewayID,
      formData,
      prefillDataConsent: saved.isKept,
    };
  }

  private readReceipt(): Receipt {
    const { amount, record } = this.form;
    const { receiveAmount, toCurrency, formCurrency, converted } = amount;
    if (!this.isExchanger) {
      return { amount: this.willReceive, currency: record.currencies[0]?.currencyCode };
    }
    // An exchanger with a page of its own is told what the customer has typed.
    return record.gatewayNameLink
      ? { amount: receiveAmount, currency: toCurrency }
      : { amount: converted, currency: formCurrency };
  }
}
