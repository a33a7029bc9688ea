import type { Movement } from '@sandbox/payments/history';
import { cardMethod } from '@sandbox/payments/withdrawals';
import type { TransferModel } from '@/core/accounts/types';
import { twofaApi } from '@/core/auth/twofaApi';
import type { RouteCall } from '@/core/navigation/navigation';
import type { findPlace } from '@/core/payments/PlaceChoice';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { openAlerts } from '@/platform/alert';
import { DepositFormStore } from '@/screens/deposits/DepositFormStore';
import { DepositStore } from '@/screens/deposits/DepositStore';
import { InternalTransferStore } from '@/screens/transfers/InternalTransferStore';
import type { WithdrawalOrder, WithdrawalSource } from '@/screens/withdrawals/WithdrawalOrder';
import { WithdrawFormStore } from '@/screens/withdrawals/WithdrawFormStore';
import { WithdrawStore } from '@/screens/withdrawals/WithdrawStore';
import { signInDemo } from '@/testing/session';
import type { BadLine } from './BadLine';
import type { openBackend } from './backend';
import type { Dice } from './dice';

/** What the customer has confirmed with one press, however often it had to be pressed. */
export interface Wish {
  kind: 'in' | 'out' | 'transfer';
  from?: string;
  to?: string;
  amount: string;
  /** The app has said that it is done, or the customer has seen it in the history. */
  isDone: boolean;
  /** How the money travels, as the history calls it. */
  method: string;
  /** The gateway, or the card, by its id. */
  way?: string;
}

/** Whether an entry of the books is what was wanted: from there, to there, as much, and that way. */
export const fits = ({ kind, from, to, amount, method }: Wish, movement: Movement) => {
  const { debit, credit } = movement;
  return (
    movement.kind === kind &&
    movement.method === method &&
    Number((kind === 'in' ? credit : debit)?.amount) === Number(amount) &&
    (!from || String(debit?.place) === from) &&
    (!to || String(credit?.place) === to)
  );
};

/** A deposit that waits for its customer is none yet. */
const hasMoved = ({ kind, state }: Movement) =>
  state === 'success' || (kind !== 'in' && state === 'pending');

/** So few that the same is often wanted again, and by another way. */
const amounts = ['12.34', '27'];

/** The app was closed and opened again. */
class Reload extends Error {}

/** Uses the app's own stores as somebody with two thumbs and little patience. */
export class Customer {
  readonly wishes: Wish[] = [];
  steps = 0;
  /** Of those before it, nothing is known after a sign-out. */
  private firstOfSession = 0;
  private present?: Wish;
  private reloads = 0;

  constructor(
    private readonly dice: Dice,
    private readonly line: BadLine,
    private readonly backend: ReturnType<typeof openBackend>,
  ) {
    line.whenQuiet = () => this.answerQuestions();
  }

  /** One visit to one screen, to its end or to the end of the customer's patience. */
  async visit() {
    const { dice } = this;
    const visits = [this.deposit, this.transfer, this.transfer, this.withdrawByForm];
    visits.push(this.withdrawToCard, this.withdrawOnPage, this.cancel);
    if (dice.happens(0.3)) this.readHistory();
    try {
      await dice.pick(visits)?.call(this);
    } catch (error) {
      if (!(error instanceof Reload)) throw error;
      await this.line.rest();
    }
    if (!appState.isLoggedIn) await this.signIn();
  }

  async signIn() {
    this.firstOfSession = this.wishes.length;
    for (let tries = 0; !appState.isLoggedIn || !currentUserStore.isUserPresent; tries++) {
      if (tries > 50) throw new Error('Nobody can sign in');
      await this.line.outcomeOf(
        'the sign-in',
        signInDemo().catch(() => {}),
      );
      if (!appState.isLoggedIn) continue;
      await this.line.outcomeOf('the customer', currentUserStore.fetchUser());
    }
  }

  /** What was wanted like this, and what has come of it. */
  count(wish: Wish) {
    const made = this.backend.customer.movements.filter((movement) => fits(wish, movement));
    const wanted = this.wishes.filter(
      (other) =>
        other.kind === wish.kind &&
        other.method === wish.method &&
        Number(other.amount) === Number(wish.amount) &&
        other.from === wish.from &&
        other.to === wish.to,
    );
    return { wanted, made, moved: made.filter(hasMoved).length };
  }

  private readHistory() {
    for (const wish of this.wishes) {
      const { wanted, moved } = this.count(wish);
      if (moved > wanted.filter(({ isDone }) => isDone).length) wish.isDone = true;
    }
  }

  /** "This has gone through once": whoever wanted more of the same does it once more. */
  private answerQuestions() {
    for (const alert of openAlerts.list) {
      if (alert.kind === 'sheet' || !alert.buttons.some(({ id }) => id === 'again')) continue;
      const { wanted = [], moved = 0 } = this.present ? this.count(this.present) : {};
      // It tells of one that the customer may not have heard of.
      this.readHistory();
      alert.close(moved < wanted.length ? 'again' : 'leave');
    }
  }

  /** One press, or one thing that happens meanwhile. */
  private async step() {
    const { dice, backend, line } = this;
    this.steps += 1;
    await line.moveSome();
    this.answerQuestions();
    for (const alert of openAlerts.list) {
      if (alert.kind !== 'sheet') alert.close(alert.buttons[0]?.id ?? 'cancel');
    }
    backend.world.moveClock(dice.below(40_000));
    if (dice.happens(0.02)) backend.expireTokens();
    if (dice.happens(0.004)) backend.endSessions();
    if (dice.happens(0.01)) {
      line.hangUp();
      this.reloads += 1;
      throw new Reload();
    }
  }

  /** Presses until something is there, as a screen's "Try again" does. */
  private async need<Data>(what: string, read: () => Data | undefined, fetch: () => unknown) {
    for (let tries = 0; tries < 400; tries++) {
      await this.step();
      await this.line.outcomeOf(what, Promise.resolve(fetch()));
      await this.line.rest();
      const data = read();
      if (data !== undefined) return data;
      if (!appState.isLoggedIn) throw new Reload();
    }
    throw new Error(`There is no way to ${what}`);
  }

  private newAmount = () => this.dice.pick(amounts) ?? '1';

  /** Something that the app hasn't called done: who has left its screen may order it once more. */
  private findUndone(kind: Wish['kind']) {
    if (this.dice.happens(0.5)) return undefined;
    return this.wishes
      .slice(this.firstOfSession)
      .findLast((wish) => wish.kind === kind && !wish.isDone);
  }

  private async wish(
    wish: Omit<Wish, 'isDone'>,
    press: () => Promise<boolean>,
    noted: Wish = { ...wish, isDone: false },
  ) {
    if (!this.wishes.includes(noted)) this.wishes.push(noted);
    this.present = noted;
    for (let tries = 0; tries < 6 && !noted.isDone; tries++) {
      await this.step();
      // Two thumbs.
      const presses = this.dice.happens(0.2) ? [press(), press()] : [press()];
      const outcomes = await this.line.outcomeOf(`the ${wish.kind}`, Promise.all(presses));
      noted.isDone ||= outcomes.includes(true);
      if (this.dice.happens(0.4)) return;
    }
  }

  private async transfer() {
    const store = new InternalTransferStore();
    await this.need('load what can be transferred', () => store.to, store.fetchSources);
    const again = this.findUndone('transfer');
    const from = this.dice.pick(dollars(store.sources.data, again?.from));
    if (from) store.setFrom(from);
    await this.step();
    await this.need('load where it can go', () => store.destinations.data, store.fetchDestinations);
    const to = this.dice.pick(dollars(store.destinations.data, again?.to));
    if (to) store.setTo(to);
    store.setAmount('7');
    await this.step();
    const amount = again?.amount ?? this.newAmount();
    store.setAmount(amount);
    await this.step();
    const { order } = store;
    if (!order) return;
    const { srcID, dstID } = order.parties;
    await this.wish(
      {
        kind: 'transfer',
        from: String(srcID),
        to: String(dstID),
        amount,
        method: 'Internal transfer',
      },
      async () => (await store.sendTransfer(order)) !== undefined,
      again,
    );
    if (store.isTransferring) throw new Error('The transfer screen is busy for ever');
  }

  private async deposit() {
    const store = new DepositStore();
    const again = this.findUndone('in');
    await this.need('load where deposits go', () => store.to, store.destinations.fetch);
    await this.needGateway(store, again?.way ? [again.way] : ['103', '104', '105', '107', '109']);
    await this.need('load the form of a deposit', () => store.depositForm, store.createDeposit);
    const { to, depositForm } = store;
    if (!to || !depositForm) return;
    const { selectedGateway } = store;
    const way = String(selectedGateway?.gatewayID);
    const method = selectedGateway?.name ?? '';
    const form = new DepositFormStore(way, to, depositForm);
    form.load();
    const amount = await this.fill(form.form, again?.amount);
    await this.wish(
      { kind: 'in', to: String(to.id), amount, way, method },
      async () => {
        form.form.clearErrors();
        const screen = await form.createDeposit({ store }, () => true);
        if (!screen || !this.isPaid(screen)) return screen !== undefined;
        // Who has paid that looks whether it is there.
        this.readHistory();
        return false;
      },
      again,
    );
    if (form.isCreating) throw new Error('The deposit screen is busy for ever');
  }

  /** Where the history can't be read, an old answer may ask for what has been paid since. */
  private isPaid([name, params]: RouteCall) {
    const asksFor =
      (name === 'SendCryptoScreen' && params.form.transactionID) ||
      (name === 'PostDepositScreen' && params.text) ||
      '';
    const { movements } = this.backend.customer;
    return movements.some(({ id, state }) => state === 'success' && asksFor.includes(id));
  }

  private async withdrawByForm() {
    const store = await this.beginWithdrawal(['203', '204', '205', '206']);
    const record = await this.need('load a form', () => store.form, store.fetchForm);
    const { from, selectedGateway } = store;
    if (!from || !selectedGateway) return;
    const form = new WithdrawFormStore(selectedGateway, record, from, store);
    form.form.amount.load();
    const amount = await this.fill(form.form);
    await this.needBalance(form.available);
    const method = selectedGateway.name;
    await this.wish({ kind: 'out', from: String(from.id), amount, method }, async () => {
      form.form.clearErrors();
      return (await form.confirm()) && this.create(form.withdrawal);
    });
    if (form.isCreating) throw new Error('The form is busy for ever');
  }

  private async withdrawToCard() {
    const again = this.findUndone('out');
    const isCard = again?.way !== undefined;
    const store = await this.beginWithdrawal(['201'], isCard ? again.from : undefined);
    const { card, from } = store;
    card.reset();
    const cards = await this.need('load cards', () => card.cards.data, card.cards.load);
    await this.needBalance(card.available);
    const chosen = this.dice.pick(
      (cards.destinationInfo ?? []).filter(({ destinationID, isVerified }) =>
        isCard ? destinationID === again.way : isVerified,
      ),
    );
    if (!chosen || !from) return;
    card.setSelectedCard(chosen);
    await this.step();
    const amount = isCard ? again.amount : this.newAmount();
    card.setAmount(amount);
    await this.step();
    const { order } = card;
    if (!order) return;
    await this.wish(
      {
        kind: 'out',
        from: String(from.id),
        amount,
        way: String(chosen.destinationID),
        method: cardMethod(chosen),
      },
      () => {
        store.confirmCard(order);
        return this.create(store.withdrawal);
      },
      isCard ? again : undefined,
    );
    if (store.isCreating) throw new Error('The card screen is busy for ever');
  }

  private async withdrawOnPage() {
    const store = await this.beginWithdrawal(['202']);
    store.confirmHosted();
    await this.step();
    await this.create(store.withdrawal);
    const page = store.withdrawal.created?.redirectUrl;
    if (!page || !store.from) return;
    const amount = this.newAmount();
    const method = store.selectedGateway?.name ?? '';
    this.wishes.push({ kind: 'out', from: String(store.from.id), amount, method, isDone: false });
    const answer = this.dice.pick(['requested', 'requested', 'rejected', 'cancelled']) ?? '';
    const body = new URLSearchParams({ amount, answer });
    await this.backend.answer(new Request(page, { method: 'POST', body }));
  }

  private async cancel() {
    const store = new TransactionsStore();
    await this.need('load the history', () => store.items[0], store.fetchInitial);
    const pending = store.items.filter(({ actions }) => actions?.includes('ACTION_CANCEL'));
    const chosen = this.dice.pick(pending);
    if (!chosen) return;
    await this.step();
    const presses = [store.cancelTransaction(chosen.id), store.cancelTransaction(chosen.id)];
    await this.line.outcomeOf('the cancellation', Promise.all(presses));
  }

  private async beginWithdrawal(gateways: string[], place?: string) {
    const store = new WithdrawStore();
    await this.need('load what can be withdrawn from', () => store.from, store.places.fetch);
    await this.needGateway(store, gateways);
    const from = this.dice.pick(dollars(store.places.sources, place));
    if (from) store.places.choose(from);
    await this.step();
    return store;
  }

  private async needGateway({ gateways }: Pick<WithdrawStore, 'gateways'>, ids: string[]) {
    const id = this.dice.pick(ids);
    await this.need('load gateways', () => gateways.gateways[0], gateways.load.load);
    const gateway = gateways.gateways.find(({ gatewayID }) => gatewayID === id);
    if (gateway) gateways.selectGateway(gateway);
  }

  private needBalance(available: WithdrawFormStore['available']) {
    const isKnown = () => (available.isUnavailable ? undefined : true);
    return this.need('learn how much may be withdrawn', isKnown, available.fetch);
  }

  /** Types an amount, in two goes, and whatever else is asked. */
  private async fill(
    { record, amount, amountInputField, onValueChange }: WithdrawFormStore['form'],
    wanted = this.newAmount(),
  ) {
    const [field] = amountInputField;
    const answers: Record<string, string> = {
      phone: '+6281234567',
      holder: 'Maya Santoso',
      account_number: '4400128837',
      bank: 'north',
      address: 'TQ7vK2mXn4Rb9LpYs3Wd6Hf8Jc1GtZ5eUa',
      birth_date: '500000000',
    };
    if (field) amount.setAmount(field, '8');
    await this.step();
    for (const other of record.fields) {
      const answer = answers[other.name];
      if (answer) onValueChange(other, answer);
    }
    if (field) amount.setAmount(field, wanted);
    await this.step();
    await this.line.rest();
    return wanted;
  }

  /** Gives the second factor and the code of the e-mail, now and then a wrong one. */
  private async create<Order extends WithdrawalSource>(withdrawal: WithdrawalOrder<Order>) {
    const { dice, line } = this;
    const { reloads } = this;
    let isForCode = false;
    // A reload ends what the other thumb was about, too.
    for (let tries = 0; tries < 12 && reloads === this.reloads; tries++) {
      const code = dice.pick(['123456', '123456', '123456', '000000', '']);
      const creation = withdrawal.create(isForCode ? code : undefined);
      const outcome = await line.outcomeOf('the withdrawal', creation);
      if (outcome.type === 'success') return true;
      if (outcome.type === 'otp') isForCode = true;
      if (outcome.type === '2fa') {
        const proof = twofaApi.validateOTPTwoFA({ code: '123456' });
        await line.outcomeOf('the second factor', proof);
      }
      // Back to the form, and maybe on from there.
      if (outcome.type === 'error' && dice.happens(0.3)) return false;
      await this.step();
    }
    return false;
  }
}

/** The wallets and accounts whose amounts have two decimals, or that one of them. */
function dollars(sources?: Parameters<typeof findPlace>[0], id?: string): TransferModel[] {
  const { wallets = [], accounts = [] } = sources ?? {};
  return [
    ...wallets.map(({ walletID, currency }) => ({
      id: walletID,
      type: 'wallet' as const,
      currency,
    })),
    ...accounts.map(({ accountID, currency }) => ({
      id: accountID,
      type: 'account' as const,
      currency,
    })),
  ]
    .filter((place) => place.currency === 'USD' && (!id || String(place.id) === id))
    .map((place) => ({ ...place, hasDepositBonus: false }));
}
