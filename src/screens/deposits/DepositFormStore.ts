/*
 * Holds the state of one deposit form and turns it into an order. Each calculation of the amount
 * also renews the bonus offer, and the first offer to arrive decides whether the bonus switch
 * starts on. createDeposit() validates, takes a snapshot of the order, calculates again, settles
 * the bonus and sends it through paymentOrders. The customer can leave at any await, so
 * isAwaited() is asked again before sending, and afterwards to choose between showing the result
 * and telling it elsewhere.
 */
import { makeAutoObservable, runInAction } from 'mobx';
import type { BackendId, TransferModel } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { showErrorToast } from '@/core/api/refuse';
import type { RecommendedAnswer } from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import type { RouteCall } from '@/core/navigation/navigation';
import { paymentOrders, statusOf } from '@/core/orders/paymentOrders';
import { moneyMoved } from '@/core/payments/moneyMoved';
import { PaymentFormModel } from '@/core/payments/PaymentFormModel';
import { placeType } from '@/core/payments/PlaceChoice';
import { tellWhoLeft } from '@/core/payments/tellWhoLeft';
import type { PaymentForm } from '@/core/payments/types';
import { BonusOffer, canHaveBonus } from './BonusOffer';
import { depositApi, type FormDeposit } from './depositApi';
import { type DepositFlow, endUnseen, nextDepositScreen, resultOf } from './depositFlow';

/** One deposit by the form of a gateway. */
export class DepositFormStore {
  readonly form: PaymentFormModel;
  readonly offer: BonusOffer;
  isDepositBonusEnabled = false;
  isCreating = false;
  /** The backend says once whether the bonus is on to begin with. */
  private isInitialFetchBonus = true;
  private readonly recommended: Load<RecommendedAnswer>;

  constructor(
    private readonly gatewayID: BackendId,
    to: TransferModel,
    form: PaymentForm,
  ) {
    this.recommended = new Load(() => api.fetchRecommended(gatewayID), { isQuiet: true });
    this.form = new PaymentFormModel(form, to, {
      gatewayID,
      fetchLimits: depositApi.fetchGatewayLimits,
      calculate: depositApi.calculateDeposit,
      // offer is assigned further down, so it has to be read when a calculation ends, not while
      // the form is being built.
      onCalculated: () => this.calculateBonus(),
      drawnTypes: [
        'FIELD_TYPE_TEXT',
        'FIELD_TYPE_NUMBER',
        'FIELD_TYPE_DATE_PICKER',
        'FIELD_TYPE_DROP_DOWN_LIST',
        'FIELD_TYPE_SAVED_CARD_SELECTOR',
        'FIELD_TYPE_CHECKBOX',
      ],
    });
    // Read anew for each request, so the offer follows the current place and amount. A "-" goes
    // out as "0".
    this.offer = new BonusOffer(() => ({
      place: this.form.amount.place,
      amount: this.willReceive === '-' ? '0' : this.willReceive,
    }));
    // Comes after the assignments, since MobX makes observable what exists by then.
    // isInitialFetchBonus stays a plain field, which may change outside an action.
    makeAutoObservable<this, 'isInitialFetchBonus'>(
      this,
      { isInitialFetchBonus: false },
      { autoBind: true },
    );
  }

  load() {
    this.form.amount.load();
    this.recommended.load();
  }

  /** What lands on the destination, in its currency; "-" while that is being found out. */
  get willReceive() {
    return this.form.amount.atPlace;
  }

  /** Recommended amounts by currency. */
  get chips() {
    return this.recommended.data?.currencyChips ?? [];
  }

  get depositBonusData() {
    // Hides an offer as soon as the current destination cannot have a bonus.
    return canHaveBonus(this.form.amount.place) ? this.offer.data : undefined;
  }

  setTo(to: TransferModel) {
    // Cleared first, so that the old account's offer does not stand beside the new destination.
    this.offer.clear();
    this.form.amount.setPlace(to);
  }

  async calculateBonus() {
    // A failed offer leaves the flag set, so the next one can still decide. Later offers renew the
    // data but leave the customer's choice alone.
    if (!(await this.offer.calculate()) || !this.isInitialFetchBonus) return;
    this.isInitialFetchBonus = false;
    // After an await the code is outside the action that MobX wrapped around the method, so the
    // change needs its own.
    runInAction(() => {
      this.isDepositBonusEnabled = this.offer.data?.isActiveByDefault === true;
    });
  }

  setDepositBonusEnabled(isActive: boolean) {
    this.isDepositBonusEnabled = isActive;
    api.updateDepositStatusWidgetActive({ isActive });
    this.calculateBonus();
  }

  /**
   * The screen with which the deposit goes on; nothing when it was stopped, refused or has begun.
   * `isAwaited` tells whether the customer is still there.
   */
  async createDeposit(flow: DepositFlow, isAwaited: () => boolean): Promise<RouteCall | undefined> {
    // isCreating is set before the first await, so a second press in the same tick already finds
    // it true.
    if (this.isCreating || this.form.validateForm()) return undefined;
    this.isCreating = true;
    try {
      // The await keeps finally from running until the order has ended; a bare return would free
      // the button at once.
      return await this.create(flow, isAwaited);
    } finally {
      runInAction(() => {
        this.isCreating = false;
      });
    }
  }

  private async create(flow: DepositFlow, isAwaited: () => boolean) {
    const { form } = this;
    // What the customer has confirmed goes out, or nothing.
    const confirmed = this.readOrder();
    // Taken before any waiting, like the order itself. undefined means that no offer has come yet,
    // so there was nothing to choose.
    const isBonusWanted = this.isInitialFetchBonus ? undefined : this.isDepositBonusEnabled;
    if (!(await form.amount.calculate()) || form.hasErrors) return undefined;
    const { calculated } = form.amount;
    const withDepositBonus = await this.readBonus(isBonusWanted);
    // The last point at which the order can be stopped. A calculation that was replaced while the
    // bonus was being read no longer matches what was checked.
    if (form.amount.calculated !== calculated || !isAwaited()) return undefined;
    const order = { ...confirmed, formData: { ...confirmed.formData, withDepositBonus } };
    // way leaves out the bonus and the consent to save data; those two travel in order alone.
    const { amount, destinationID, destinationType, currency, formData, gatewayId } = confirmed;
    const place = { id: destinationID, type: destinationType };
    const way = { formData, gatewayId };
    const gateway = flow.store.selectedGateway?.name;
    let screen: RouteCall | undefined;
    const answer = await paymentOrders.deposit.send(
      { places: [place], amount, currency, way, isOtherEnd: (name) => name === gateway },
      (headers) => depositApi.createDeposit(order, headers),
      {
        // Runs within send() and fills screen. For someone who has left no page is needed, so the
        // order counts as settled.
        async isSettled(created) {
          // Without its page it has to be asked for once more.
          if (isAwaited()) screen = await nextDepositScreen(created, flow);
          return !isAwaited() || screen !== undefined;
        },
      },
    );
    if (!answer) return undefined;
    if (isResponseError(answer)) {
      // The money may have gone despite the error, so balances are fetched again as after a
      // success.
      if (answer.unknownOutcome) {
        moneyMoved();
        flow.store.destinations.fetch();
      }
      // A refusal belongs in the form, but someone who has left no longer sees it and gets a
      // toast.
      if (isAwaited()) form.showRefusal(answer);
      else showErrorToast(answer);
      return undefined;
    }
    // A trace comes instead of the backend's own answer, so the result is read from it and not
    // from answer.data.
    if ('trace' in answer) {
      if (!isAwaited()) tellWhoLeft('deposit', statusOf(answer.trace));
      return resultOf(answer.trace, flow);
    }
    if (!screen && !isAwaited()) endUnseen(answer.data, flow);
    return screen;
  }

  /** Whoever is quicker than the first offer gets the bonus as it is to begin with. */
  private async readBonus(isWanted?: boolean) {
    if (!canHaveBonus(this.form.amount.place)) return 'false';
    if (this.isInitialFetchBonus) await this.calculateBonus();
    // With ?? a deliberate false stays 'false'; just undefined falls back to the switch, which the
    // first offer may have set by now.
    return String(isWanted ?? this.isDepositBonusEnabled);
  }

  private readOrder(): FormDeposit {
    const { amount, formData, saved } = this.form;
    const { place } = amount;
    return {
      amount: amount.receiveAmount,
      currency: amount.toCurrency,
      destinationID: place.id,
      destinationType: placeType(place),
      gatewayId: this.gatewayID,
      formData,
      prefillDataConsent: saved.isKept,
    };
  }
}
