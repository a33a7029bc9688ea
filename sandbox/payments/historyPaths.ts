/*
 * Lists a customer's money movements page by page and cancels withdrawals. Both requests work on
 * the movements kept with the customer: the list filters them, cuts out one page and only then
 * builds the entries to show. A cancellation checks the kind and state of the movement itself
 * before it is settled.
 */
import type { BackendId } from '../../src/core/accounts/types.ts';
import type { TransactionsAnswer, TransactionsQuery } from '../../src/core/api/types.ts';
import { refuse } from '../answers.ts';
import { family } from '../families.ts';
import { settle } from './books.ts';
import { asTransaction, type Movement } from './history.ts';

export const moneyHistory = family('/money-history/v1');

/** "31/12/2026" and a time, both as 20261231. */
const dayOf = (date: string) => Number(date.split('/').reverse().join(''));
/**
 * The day is that of UTC: 01:00 on 1 January in Jakarta still counts as 31 December.
 */
const dayAt = (time: number) =>
  Number(new Date(time).toISOString().slice(0, 10).replaceAll('-', ''));

/**
 * Both ends of the timeframe count. No places or no statuses means no narrowing, but an empty list
 * of types matches nothing.
 */
function matches(movement: Movement, filter: TransactionsQuery['filter']) {
  const { transactionTypes, timeframe, accountIDs, walletIDs, statuses } = filter;
  const wanted = [...accountIDs, ...walletIDs].map(String);
  const day = dayAt(movement.at);
  return (
    transactionTypes.includes(movement.kind) &&
    day >= dayOf(timeframe.from) &&
    day <= dayOf(timeframe.to) &&
    (wanted.length === 0 || movement.places.some((id) => wanted.includes(String(id)))) &&
    (statuses.length === 0 || statuses.includes(movement.state))
  );
}

moneyHistory.post('/transactions', async (context) => {
  const { page, perPage, filter } = await context.req.json<TransactionsQuery>();
  const now = context.get('world').now();
  const found = context.var.customer.movements.filter((movement) => matches(movement, filter));
  // Pages count from 1: with 20 per page, page 2 takes items 20 to 39, and 41 found make 3 pages.
  return context.json<TransactionsAnswer>({
    items: found
      .slice((page - 1) * perPage, page * perPage)
      .map((movement) => asTransaction(movement, now)),
    totalPages: Math.ceil(found.length / perPage),
  });
});

moneyHistory.patch('/cancel-transaction', async (context) => {
  const { customer } = context.var;
  const { id } = await context.req.json<{ id: BackendId }>();
  const movement = customer.movements.find((item) => item.id === String(id));
  // An unknown id leaves the kind undefined, so it is refused here too.
  if (movement?.kind !== 'out' || movement.state !== 'pending') {
    return refuse(400, 'This operation can no longer be cancelled.');
  }
  settle(customer, movement, 'cancelled');
  return context.json({});
});
