/*
 * Checks deposits against the customer's books, from creation to settlement. Each run of begin
 * makes a fresh world and demo customer and calls createDeposit directly, so no state leaks
 * between cases and the route's refusals play no part. Time passes by handing settleDue a later
 * moment. The table tests cover every gateway that has a road.
 */
import { expect, test } from 'vitest';
import type { FormDeposit } from '../../src/screens/deposits/depositApi.ts';
import { Customers } from '../customers/customers.ts';
import { World } from '../world.ts';
import { audit, findPlace, settleDue } from './books.ts';
import { createDeposit, dueOf, placeName } from './deposits.ts';
import { type Gateway, gateways, limitsIn } from './gateways.ts';
import { asTransaction } from './history.ts';
import { currencyOf } from './money.ts';

const wallet = '7001201';
/**
 * Gateways without a road, the plain bank card and the exchanger, are not paid through
 * createDeposit's form, so they are left out.
 */
const payable = gateways.filter(({ road }) => road !== undefined);

function begin(gateway: Gateway, wish: Partial<FormDeposit> = {}) {
  const world = new World('deposits');
  const customer = new Customers(world).byEmail('demo@velmora.test');
  if (!customer) throw new Error('The demo customer is missing');
  const deposit: FormDeposit = {
    amount: '100',
    currency: 'USD',
    destinationID: wallet,
    destinationType: 'OT_WALLET',
    gatewayId: gateway.id,
    formData: {},
    prefillDataConsent: false,
    ...wish,
  };
  const app = 'http://localhost';
  return { world, customer, ...createDeposit(world, customer, gateway, deposit, app) };
}

test.each(payable)('$name: the books balance whatever becomes of it', (gateway) => {
  const { world, customer, requestType } = begin(gateway);
  // Checked while the deposit is pending and again after it settles, as either step could
  // unbalance the books.
  expect(audit(customer)).toEqual([]);
  // What waits for its customer on a page lapses; everything else arrives.
  settleDue(customer, world.now() + 3_600_000);
  // An hour is beyond the 30 minutes after which a page deposit is cancelled, so the balance stays
  // at 2150; on other roads the 100 has arrived.
  const isOnPage = ['page', 'frame', 'posted', 'emptyPost'].includes(gateway.road ?? '');
  expect(findPlace(customer, wallet)?.balance).toBe(isOnPage ? '2150.00' : '2250.00');
  expect(requestType).toMatch(/^RT_/);
  expect(audit(customer)).toEqual([]);
});

test.each(payable)('$name: asks for what was typed, and takes its own limits', (gateway) => {
  const { currency, limits } = gateway;
  const [, ...places] = begin(gateway).customer.wallets;
  for (const place of [...places, { walletID: wallet, currency: 'USD' }]) {
    // Each place is tried with amounts typed in its own currency and in the gateway's.
    for (const purse of [place, currency]) {
      const { minLimit, maxLimit } = limitsIn(gateway, purse);
      for (const amount of [minLimit, maxLimit]) {
        const typed = { amount, currency: currencyOf(purse) };
        const { customer } = begin(gateway, { ...typed, destinationID: place.walletID });
        const [movement] = customer.movements;
        const due = movement && Number(dueOf(movement).amount);
        // Converted limits are rounded inwards, so paying exactly the minimum or maximum must
        // still fall within the gateway's own limits.
        expect(due).toBeGreaterThanOrEqual(Number(limits[0]));
        expect(due).toBeLessThanOrEqual(Number(limits[1]));
        // Nothing is converted here, so the sum must match exactly.
        if (typed.currency === currency) expect(due).toBe(Number(amount));
      }
    }
  }
});

test('the bonus that was promised comes with the money', () => {
  const coins = payable.find(({ road }) => road === 'crypto');
  if (!coins) throw new Error('No coins are taken');
  const { world, customer } = begin(coins, {
    destinationID: '580214467',
    destinationType: 'OT_ACCOUNT',
    formData: { withDepositBonus: 'true' },
  });
  // A function, because addBonus replaces depositBonusInfo and the value must be read afresh. 100
  // dollars is under the upper tier and earns 30 percent, hence 750 to 780.
  const bonus = () => customer.accounts[0]?.depositBonusInfo?.bonusAmount;
  expect(bonus()).toBe('750.00');
  settleDue(customer, world.now() + 3_600_000);
  expect(bonus()).toBe('780.00');
});

test('an account without a name of its own is called by its number, once', () => {
  const { customer } = begin(payable[0] as Gateway);
  const [account] = customer.accounts;
  if (!account) throw new Error('The demo customer has no account');
  account.name = account.login;
  expect(placeName(customer, account.accountID)).toBe(account.login);
});

test('nothing in the history happens later than now', () => {
  const { world, customer } = begin(payable[0] as Gateway);
  const [movement] = customer.movements;
  if (!movement) throw new Error('The deposit is missing');
  // This deposit is pending with a settlement time half an hour ahead, which must not show up as
  // the time of the update.
  const { updatedTs } = asTransaction({ ...movement, state: 'success' }, world.now());
  expect(Number(updatedTs) * 1000).toBeLessThanOrEqual(world.now());
});
