/*
 * Keeps the state of a withdrawal to a bank card and derives from it the error texts and the
 * `order` that may be sent. A change of amount or card runs `calculate`, which cancels the
 * previous calculation and asks the backend what would arrive. A change of source empties the
 * amount and reads the available balance anew. The owner's `isUnanswered` lifts the balance and
 * card limits for an order whose answer got lost, since its money may already be missing from
 * them.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import type { TransferModel } from '@/core/accounts/types';
import { api } from '@/core/api/Api';
import { apiErrors } from '@/core/api/apiErrors';
import { showErrorToast } from '@/core/api/refuse';
import type {
  CardWithdrawal,
  CardWithdrawalCalculation,
  WithdrawalCard,
  WithdrawalCardsAnswer,
} from '@/core/api/types';
import { Load } from '@/core/loading/Load';
import { fixRateCurrency } from '@/core/payments/amounts';
import type { PlaceChoice } from '@/core/payments/PlaceChoice';
import { translate } from '@/localization/i18n';
import { toCurrency } from '@/utils/money';
import { AvailableBalance } from './AvailableBalance';

/**
 * The one-time password is left out because it is not known while the form is being filled in.
 */
export type CardOrder = Omit<CardWithdrawal, 'otp'>;

/** Cards take no amounts below it. */
const least = 1;

/** How much goes to which of the customer's bank cards, and what of it arrives. */
export class CardPayout {
  readonly cards = new Load<WithdrawalCardsAnswer>(() => api.fetchWithdrawCardsList());
  readonly available: AvailableBalance;
  private chosenCard?: WithdrawalCard = undefined;
  /** In the currency of the wallet or account. */
  amount = '';
  /**
   * Belongs to the latest calculation; `calculate` aborts and replaces it before each new one.
   */
  private running = new AbortController();
  private readonly calculation: Load<CardWithdrawalCalculation>;

  constructor(
    private readonly places: PlaceChoice,
    private readonly isUnanswered: (order: Partial<CardOrder>) => boolean,
  ) {
    // Passed as a function, so that each check sees the current source and amount instead of those
    // at construction.
    this.available = new AvailableBalance(() => ({
      from: places.chosen,
      amount: this.amount,
      currency: this.fromCurrency,
      isUnanswered: this.isRepeat,
    }));
    // Reads `running`, the amount and the card when it is loaded, so `calculate` must swap the
    // controller first.
    this.calculation = new Load(
      () =>
        api.calculateWithdraw(
          {
            srcAmount: this.amount,
            scrCurrency: fixRateCurrency(places.chosen, this.fromCurrency ?? ''),
            dstAmount: '0',
            dstCurrency: this.selectedCard?.currency ?? '',
          },
          this.running,
        ),
      { isQuiet: true },
    );
    makeAutoObservable<this, 'chosenCard' | 'running' | 'isUnanswered'>(
      this,
      { chosenCard: observableRef, running: false, isUnanswered: false },
      { autoBind: true },
    );
  }

  /** As the broker knows it now. */
  get selectedCard(): WithdrawalCard | undefined {
    const { chosenCard, cards } = this;
    const listed = cards.data?.destinationInfo?.find(
      ({ destinationID }) => destinationID === chosenCard?.destinationID,
    );
    // The listed entry wins, so a changed limit or verification shows up after a reload. The
    // stored copy bridges the time when the list is empty or lacks the card.
    return listed ?? chosenCard;
  }

  /** Whether it has the last digits of the card to which the order pays. */
  isNamed(name: string, { destinationID }: CardOrder) {
    const cards = this.cards.data?.destinationInfo;
    // A mask ending in 4321 fits any name that contains 4321. While the list is not loaded nothing
    // fits.
    const digits = cards?.find((card) => card.destinationID === destinationID)?.mask.slice(-4);
    return !!digits && name.includes(digits);
  }

  get fromCurrency() {
    return this.places.chosen?.currency;
  }

  get calculated() {
    return this.calculation.data;
  }

  get isCalculating() {
    return this.calculation.isLoading;
  }

  /** In the currency of the card; empty until it is known. */
  get receiverAmount() {
    return this.calculated?.dstAmount ?? '';
  }

  /** The fixed-rate dollar is a currency of its own. */
  get shouldShowExchangeRate() {
    // USF15 is compared as USF, so a USF15 source paying to a USF card shows no rate.
    const own = fixRateCurrency(this.places.chosen, this.fromCurrency ?? '');
    return (
      this.selectedCard !== undefined && own.replace('USF15', 'USF') !== this.selectedCard.currency
    );
  }

  private get error() {
    const { failure } = this.calculation;
    return failure ? apiErrors(failure) : {};
  }

  /**
   * One message at a time: the available balance first, then the backend's refusal, the minimum
   * and finally the balance of the source.
   */
  get amountError() {
    if (this.available.error || this.error.amount) return this.available.error || this.error.amount;
    // "0.5" is told the minimum, while an empty field or "0" gets no message; `order` is withheld
    // for all three.
    if (Number(this.amount) > 0 && this.isTooSmall) {
      return translate('amountInputPlaceholder', { amount: toCurrency(least, this.fromCurrency) });
    }
    // Written as a negation because comparisons with NaN are false: an empty amount or a balance
    // that is not a number counts as covered.
    const isCovered =
      this.isRepeat || !(Number.parseFloat(this.amount) > Number(this.places.balance));
    return isCovered ? undefined : translate('insufficientFundsInTheAccount');
  }

  get receiverError() {
    if (this.error.dstAmount) return this.error.dstAmount;
    if (!this.receiverAmount) return undefined;
    const received = Number(this.receiverAmount);
    if (received <= 0) return translate('insufficientFundsInTheAccount');
    // If 120 would arrive on a card with a balance of 100, the limit is exceeded. An unknown
    // balance gives NaN and does not block.
    const isWithinLimit = this.isRepeat || !(received > Number(this.selectedCard?.balance));
    return isWithinLimit ? undefined : translate('cardLimitExceeded');
  }

  private get isTooSmall() {
    return Number(this.amount) < least;
  }

  private get wish() {
    const { chosenCard, amount } = this;
    const from = this.places.chosen;
    if (!from || !chosenCard) return undefined;
    return {
      sourceType: from.type,
      sourceID: from.id,
      destinationID: chosenCard.destinationID,
      destinationCurrency: chosenCard.currency,
      amount,
    };
  }

  /** The same was asked for last, and may have been paid already. */
  private get isRepeat() {
    return this.wish !== undefined && this.isUnanswered(this.wish);
  }

  /** What would go out now, without the photos of the card; nothing while something is wrong. */
  get order(): CardOrder | undefined {
    const { wish, available } = this;
    const isWrong = this.amountError || this.receiverError || available.isUnavailable;
    if (!wish || this.isTooSmall || isWrong) return undefined;
    return { ...wish, fileNames: [] };
  }

  /** Each visit begins without a card. */
  reset() {
    // The card goes first, so that the calculation set off by `setAmount` finds none and merely
    // clears the old result.
    this.chosenCard = undefined;
    this.setAmount('');
  }

  load() {
    this.cards.load();
    this.available.fetch();
  }

  /** For each time that the form comes on screen. */
  lookAgain() {
    this.cards.lookAgain();
    this.available.lookAgain();
    // Only a result that exists and has aged is calculated again; an empty form sends nothing.
    if (this.calculated && this.calculation.isOld()) this.calculate();
  }

  /**
   * The old amount was in the old currency, so it is dropped. `fetch` comes after `choose` because
   * it reads the chosen source.
   */
  setFrom(from: TransferModel) {
    this.places.choose(from);
    this.setAmount('');
    this.available.fetch();
  }

  setSelectedCard(card: WithdrawalCard) {
    this.chosenCard = card;
    this.calculate();
  }

  setAmount(amount: string) {
    this.amount = amount;
    this.calculate();
  }

  /**
   * Clears before the early return, so an old result never stands beside a new amount. The signal
   * is kept locally: a run that was overtaken finds its own aborted and shows no toast. Refusals
   * that belong to a field appear there instead.
   */
  private async calculate() {
    this.running.abort();
    this.running = new AbortController();
    const { signal } = this.running;
    this.calculation.clear();
    if (!this.selectedCard || this.isTooSmall) return;
    await this.calculation.load();
    const { failure } = this.calculation;
    const isShown = this.error.amount || this.error.dstAmount;
    if (failure && !isShown && !signal.aborted) showErrorToast(failure);
  }
}
