/*
 * Turns a submitted deposit form into a movement in the customer's books and tells the app what
 * comes next. createDeposit enters the movement as pending, with any bonus fixed on it, and the
 * gateway's road decides the rest: settle at once, settle by itself later, or wait on a provider's
 * page. For a page it stores an order with the movement and an onPaid callback in the world's map,
 * under the id in the page's address. What the customer chose to keep goes into the payment data,
 * from which formFor fills the next form.
 */
import type { BackendId } from '../../src/core/accounts/types.ts';
import type { FormField, PaymentForm } from '../../src/core/payments/types.ts';
import type { CreateDepositResult, FormDeposit } from '../../src/screens/deposits/depositApi.ts';
import type { Customer } from '../customers/customers.ts';
import { type World, worldState } from '../world.ts';
import { enter, findPlace, settle } from './books.ts';
import { bonusFor, earningAccount } from './depositBonus.ts';
import { type Gateway, purseOf } from './gateways.ts';
import { bonusTag, type Movement } from './history.ts';
import { convert } from './money.ts';
import { paymentDataOf } from './paymentData.ts';

const minute = 60_000;

/** A deposit that waits for its customer on a page of the provider. */
export interface Order {
  id: string;
  customer: Customer;
  gateway: Gateway;
  place: BackendId;
  /** The app's address, to which the page returns. */
  app: string;
  /** Entered with the form; the page of a provider without one asks for the amount. */
  movement?: Movement;
  /** Done when the money has arrived. */
  onPaid?: () => void;
}

/**
 * Each world has its own map, keyed by the id that ends the page's address.
 */
export const ordersOf = worldState(() => new Map<string, Order>());

/**
 * Gives an empty string for a place that is not found. An account whose name is its login is named
 * once, not twice.
 */
export const placeName = (customer: Customer, id: BackendId) => {
  const place = findPlace(customer, id);
  if (!place) return '';
  if ('walletID' in place) return `Wallet ${place.currency}`;
  const { name, login } = place;
  return name === login ? name : `${name} ${login}`;
};

/** Enters a deposit of an amount, in the currency in which the customer has typed it. */
export function enterDeposit(
  world: World,
  { customer, gateway, place }: Pick<Order, 'customer' | 'gateway' | 'place'>,
  typed: { amount: string; currency?: string },
  state: Movement['state'],
  settles?: Movement['settles'],
) {
  // If the place is not found, the deposit is still entered, in dollars.
  const own = findPlace(customer, place) ?? { currency: 'USD' };
  const { currency } = own;
  const purse = purseOf(own, typed.currency ?? currency);
  // One typed sum becomes two amounts: what is credited, in the place's currency, and what is
  // paid, in the gateway's. For 100 dollars typed for a dollar wallet over a rupiah gateway,
  // amount stays in dollars and source holds the rupiahs. With equal currencies source is left
  // out, and dueOf falls back to the amount.
  const amount = convert(typed.amount, purse, own);
  const paid = convert(typed.amount, purse, gateway.currency);
  return enter(customer, {
    kind: 'in',
    state,
    settles,
    at: world.now(),
    method: gateway.name,
    from: gateway.name,
    to: placeName(customer, place),
    amount,
    currency,
    source:
      gateway.currency === currency ? undefined : { amount: paid, currency: gateway.currency },
    credit: { place, amount },
  });
}

/** What the customer has to pay, in the currency that the provider takes. */
export const dueOf = ({ source, amount, currency }: Movement) => source ?? { amount, currency };

export const moneyText = ({ amount, currency }: { amount: string; currency: string }) =>
  `${Number(amount).toLocaleString('en', { maximumFractionDigits: 8 })} ${currency}`;

/** The address at which a payment page ends. */
export function returnAddress(
  app: string,
  movement: Pick<Movement, 'id' | 'amount' | 'currency'>,
  status: string,
) {
  const { id, amount, currency } = movement;
  // Other currencies are sent in hundredths: 19.99 becomes 1999. Rounding matters, since 19.99 *
  // 100 gives 1998.9999999999998 in floating point. Yen and dong go as they are.
  const isWhole = ['JPY', 'VND'].includes(currency);
  const query = new URLSearchParams({
    status,
    id,
    currency,
    amount: isWhole ? amount : String(Math.round(Number(amount) * 100)),
  });
  return `${app}/money/status/deposit?${query}`;
}

/** Payment pages stand on another site than the app. */
export const providerSite = (app: string) =>
  app.replace(/127\.0\.0\.1|localhost/, (name) =>
    name === 'localhost' ? '127.0.0.1' : 'localhost',
  );

export function openOrder(world: World, order: Omit<Order, 'id'>) {
  // An order with a movement shares its id, so page and history speak of the same number; an order
  // without one gets a random id.
  const id = order.movement?.id ?? crypto.randomUUID();
  const opened = { ...order, id };
  ordersOf(world).set(id, opened);
  return `${providerSite(opened.app)}/api/sandbox/outside/pay/${world.name}/${id}`;
}

/**
 * Only a drop-down has a label apart from its key; for other fields, and for a key that is not
 * among the choices, the result is undefined.
 */
const labelOf = ({ type, params }: FormField, key: string) => {
  if (type === 'FIELD_TYPE_DROP_DOWN_LIST') {
    return params?.[type]?.choices?.find((choice) => choice.key === key)?.value;
  }
  return undefined;
};

/** Keeps what the customer entered for the next time. */
export function remember(
  { id, form }: Gateway,
  customer: Customer,
  { formData }: Pick<FormDeposit, 'formData'>,
) {
  const data = paymentDataOf(customer);
  // Going through the form's fields, not through formData, keeps extras such as withDepositBonus
  // out of the saved set. The amount is left out on purpose, and empty fields are skipped.
  const fields = form?.fields?.filter(({ type }) => type !== 'FIELD_TYPE_AMOUNT') ?? [];
  const prefillValues = fields.flatMap((field) => {
    const entered = formData[field.name];
    if (!entered) return [];
    const label = labelOf(field, entered);
    const isTime = field.type === 'FIELD_TYPE_DATE_PICKER';
    // A choice keeps both parts, such as key north with value Bank of the North. A date keeps only
    // its timestamp, as key; plain text is kept only as value.
    return [
      {
        fieldName: field.name,
        key: label || isTime ? entered : '',
        value: isTime ? '' : (label ?? entered),
      },
    ];
  });
  // The newest set comes first. Each gets an id of its own, by which the prefill route can delete
  // it.
  data.prefills[id] = [
    { instanceID: crypto.randomUUID(), prefillValues },
    ...(data.prefills[id] ?? []),
  ];
}

/**
 * Follow-up for a deposit that has been paid: a promo code is used up with the bonus, and form
 * data or a card is kept only if the customer agreed.
 */
function payOut(gateway: Gateway, customer: Customer, deposit: FormDeposit) {
  const data = paymentDataOf(customer);
  if (deposit.formData.withDepositBonus === 'true') data.promoCode = undefined;
  if (deposit.prefillDataConsent) remember(gateway, customer, deposit);
  if (deposit.formData.save_card === 'true') {
    // Makes up four digits from the number of saved cards: the first is 1000, the second 2371.
    // From the eighth on the sum has five digits, so 10597 is cut to 0597, with its leading zero
    // kept.
    const last = String(1000 + data.cards.length * 1371).slice(-4);
    data.cards.push({ key: `card-${last}`, title: `•• ${last}` });
  }
}

/**
 * Keyed by the gateway's currency. A new coin needs an entry here, or createDeposit shows an empty
 * address.
 */
const coinAddresses: Record<string, string> = {
  BTC: 'bc1q8v3l0k7y5s2d9f4h6j1m3n5p7r9t0w2x4z6a8c',
  USDT: 'TQ7vK2mXn4Rb9LpYs3Wd6Hf8Jc1GtZ5eUa',
};

/** Makes the deposit, and says what is left for the customer to do. */
export function createDeposit(
  world: World,
  customer: Customer,
  gateway: Gateway,
  deposit: FormDeposit,
  app: string,
): CreateDepositResult {
  const place = deposit.destinationID;
  // Only wrapped here, not run: the instant road calls it right away, while the page roads pass it
  // on with the order.
  const onPaid = () => payOut(gateway, customer, deposit);
  const later = (minutes: number, state: Movement['state']) => ({
    at: world.now() + minutes * minute,
    state,
  });
  // Without the customer's wish, or for a place that cannot earn, this stays undefined and the
  // deposit carries no bonus.
  const account =
    deposit.formData.withDepositBonus === 'true' ? earningAccount(customer, place) : undefined;
  function pending(settles: Movement['settles']) {
    const order = { customer, gateway, place };
    const movement = enterDeposit(world, order, deposit, 'pending', settles);
    if (!account) return movement;
    // Reckoned from the credited amount, which is already in the account's currency, and fixed
    // now: a promo code changed afterwards does not alter it. Object.assign writes to the movement
    // already in the books; a copy would leave that one without its bonus.
    const { bonus } = bonusFor(customer, account, movement.amount);
    return Object.assign(movement, { bonus, label: bonusTag });
  }

  switch (gateway.road) {
    case 'instant': {
      // No settlement time is needed, as the next step settles it. The bonus must be reckoned
      // before onPaid, which clears the promo code.
      const movement = pending(undefined);
      settle(customer, movement, 'success');
      onPaid();
      const URL = returnAddress(app, movement, 'approved');
      return { requestType: 'RT_GET', transactionID: movement.id, URL };
    }
    case 'crypto': {
      const address = coinAddresses[gateway.currency] ?? '';
      // Half a minute stands in for the network's confirmation, after which settleDue can credit
      // the money.
      const movement = pending(later(0.5, 'success'));
      return {
        requestType: 'RT_CRYPTO',
        transactionID: movement.id,
        URL: address,
        payload: {
          amount: dueOf(movement).amount.replace(/\.?0+$/, ''),
          currency: gateway.currency,
          qr: `${app}/api/sandbox/outside/logos/qr?text=${address}`,
          tag: gateway.hasTag ? movement.id : '',
        },
      };
    }
    case 'shop': {
      // The sandbox pays after one minute, though the text speaks of an hour.
      const movement = pending(later(1, 'success'));
      const due = moneyText(dueOf(movement));
      return {
        requestType: 'RT_INFO',
        transactionID: movement.id,
        URL: `Show the number ${movement.id} at the counter and pay ${due}. The money arrives within an hour.`,
      };
    }
    default: {
      // Nobody waits for ever: an unpaid deposit lapses.
      const movement = pending(later(30, 'cancelled'));
      // The order carries the pending movement itself, so whoever handles the page can settle it
      // and then call onPaid.
      const URL = openOrder(world, { customer, gateway, place, app, movement, onPaid });
      if (gateway.road === 'frame') return { requestType: 'RT_FRAME', URL };
      if (gateway.road === 'page') {
        return { requestType: 'RT_GET', URL, headers: { 'X-Shop': 'Velmora' } };
      }
      // The posted road sends the order number and the chosen card; emptyPost sends no fields.
      const payload: Record<string, string> =
        gateway.road === 'posted' ? { order: movement.id, card: deposit.formData.card ?? '' } : {};
      // The app fetches this page itself, so it stands on the app's own site.
      return {
        requestType: 'RT_POST',
        URL: URL.replace(/^https?:\/\/[^/]+/, app),
        headers: {},
        payload,
      };
    }
  }
}

/** The gateway's form with what the backend knows of the customer. */
export function formFor(gateway: Gateway, customer: Customer, logo: string): PaymentForm {
  const { cards, prefills } = paymentDataOf(customer);
  // Put after the saved cards on each call, so the selector has an option even for a customer
  // without any.
  const newCard = { key: 'new', isNewCard: true };
  // Order matters: a form may replace the commission text, but the entries after the spread win
  // over the form's own. Fields are copied, never changed in place, because the gateways are
  // shared by all customers.
  return {
    commissionString: '0% commission',
    ...gateway.form,
    currencies: [{ currencyCode: gateway.currency }],
    fields: (gateway.form?.fields ?? []).map((field) =>
      field.type === 'FIELD_TYPE_SAVED_CARD_SELECTOR'
        ? { ...field, params: { [field.type]: { options: [...cards, newCard] } } }
        : field,
    ),
    prefillData: prefills[gateway.id] ?? [],
    gatewayName: gateway.name,
    gatewayLogo: logo,
  };
}
