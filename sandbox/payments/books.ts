import type { BackendId } from '../../src/core/accounts/types.ts';
import type { Customer } from '../customers/customers.ts';
import { addBonus } from './depositBonus.ts';
import { type Movement, newMovement } from './history.ts';
import { addMoney, isLess, isZero, negative } from './money.ts';

/** One change of a balance. A balance is what the customer began with and all of its changes. */
export interface Posting {
  /** The wallet or account. */
  place: string;
  amount: string;
  /** The movement that caused it; none for trades, play money and the like. */
  movement?: string;
}

/** A customer's wallet or account, by its id. */
export const findPlace = (customer: Customer, id: BackendId | undefined) =>
  customer.wallets.find(({ walletID }) => String(walletID) === String(id)) ??
  customer.accounts.find(({ accountID }) => String(accountID) === String(id));

/** Changes a balance. The only way to do it: the books could not be checked otherwise. */
export function post(customer: Customer, id: BackendId, amount: string, movement?: string) {
  const place = findPlace(customer, id);
  if (!place) throw new Error(`No wallet or account ${id}`);
  place.balance = addMoney(place.balance, amount);
  customer.postings.push({ place: String(id), amount, movement });
}

/** False when there is less than that in the wallet or account. */
export function hasMoney(customer: Customer, id: BackendId, amount: string) {
  const place = findPlace(customer, id);
  return place !== undefined && !isLess(place.balance, amount);
}

type Order = Omit<Movement, 'id' | 'at' | 'places'> & { at: number };

/**
 * Enters a movement of money. What leaves the customer's `debit` goes at once; what reaches `credit`
 * arrives when the movement succeeds, now or by `settles`.
 */
export function enter(customer: Customer, order: Order) {
  const { debit, credit } = order;
  const places = [debit, credit].flatMap((side) => (side ? [side.place] : []));
  const movement = newMovement({ ...order, places });
  if (debit) post(customer, debit.place, negative(debit.amount), movement.id);
  customer.movements.unshift(movement);
  if (movement.state === 'success' && credit) {
    post(customer, credit.place, credit.amount, movement.id);
  }
  return movement;
}

/** Brings a pending movement to its end, once: whatever failed gives back what it took. */
export function settle(customer: Customer, movement: Movement, state: Movement['state']) {
  if (movement.state !== 'pending') return;
  movement.state = state;
  movement.settles = undefined;
  const { debit, credit, id } = movement;
  if (state === 'success' && credit) {
    post(customer, credit.place, credit.amount, id);
    addBonus(customer, movement);
  }
  if (state !== 'success' && debit) post(customer, debit.place, debit.amount, id);
}

/** Ends the movements whose time has come. Every call of a customer does this first. */
export function settleDue(customer: Customer, now: number) {
  for (const movement of customer.movements) {
    const { settles } = movement;
    if (settles && settles.at <= now) settle(customer, movement, settles.state);
  }
}

/** What is wrong with a customer's books; nothing when they balance to the cent. */
export function audit(customer: Customer) {
  const faults: string[] = [];
  for (const movement of customer.movements) {
    const { id, state, debit, credit } = movement;
    const sum = (place: string) =>
      customer.postings
        .filter((posting) => posting.movement === id && posting.place === String(place))
        .reduce((total, posting) => addMoney(total, posting.amount), '0');
    const isTaken = ['pending', 'missing_information', 'success'].includes(state);
    // What the customer began with has no postings.
    if (!debit && !credit) continue;
    const wanted = new Map<string, string>();
    const add = (place: BackendId, amount: string) =>
      wanted.set(String(place), addMoney(wanted.get(String(place)) ?? '0', amount));
    if (debit) add(debit.place, isTaken ? negative(debit.amount) : '0');
    if (credit) add(credit.place, state === 'success' ? credit.amount : '0');
    for (const [place, amount] of wanted) {
      if (!isZero(addMoney(sum(place), negative(amount)))) {
        faults.push(`movement ${id} (${state}) moved ${sum(place)} at ${place}, not ${amount}`);
      }
    }
  }
  for (const [id, began] of Object.entries(customer.opening)) {
    const balance = customer.postings
      .filter(({ place }) => place === id)
      .reduce((total, { amount }) => addMoney(total, amount), began);
    const place = findPlace(customer, id);
    if (place && !isZero(addMoney(place.balance, negative(balance)))) {
      faults.push(`${id} holds ${place.balance}, its postings make ${balance}`);
    }
  }
  return faults;
}

/** The books of a customer who brings balances, and withdrawals that have left them already. */
export function openBooks({ wallets, accounts, movements }: Customer) {
  const opening = Object.fromEntries([
    ...wallets.map(({ walletID, balance }) => [String(walletID), balance]),
    ...accounts.map(({ accountID, balance }) => [String(accountID), balance]),
  ]) as Record<string, string>;
  const postings: Posting[] = [];
  for (const { id, debit } of movements) {
    if (!debit) continue;
    const place = String(debit.place);
    postings.push({ place, amount: negative(debit.amount), movement: id });
    opening[place] = addMoney(opening[place] ?? '0', debit.amount);
  }
  return { opening, postings };
}
