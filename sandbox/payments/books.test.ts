/*
 * Tests the books on the demo customer, from entering and settling a movement to the audit, and
 * then the conversion between purses. maya() makes a new world for each test, so no balance
 * carries over. The expected sums rest on a wallet that starts with 2150.00.
 */
import { expect, test } from 'vitest';
import { type Customer, Customers } from '../customers/customers.ts';
import { World } from '../world.ts';
import { audit, enter, findPlace, hasMoney, post, settle, settleDue } from './books.ts';
import { convert, type Purse } from './money.ts';

const wallet = '7001201';
const balance = (customer: Customer) => findPlace(customer, wallet)?.balance;

function maya() {
  const customer = new Customers(new World('books')).byEmail('demo@velmora.test');
  if (!customer) throw new Error('The demo customer is missing');
  return customer;
}

/**
 * Has no `settles`, so settleDue leaves it pending; the first test adds one.
 */
const withdrawal = {
  kind: 'out',
  state: 'pending',
  at: 0,
  method: 'Bank',
  from: 'Wallet USD',
  to: 'Bank',
  amount: '150.00',
  currency: 'USD',
  debit: { place: wallet, amount: '150.00' },
} as const;

test('money leaves at once, comes back after a refusal, and is never moved twice', () => {
  const customer = maya();
  const movement = enter(customer, { ...withdrawal, settles: { at: 1000, state: 'failed' } });
  // 2150.00 less 150.00, taken on entry while the movement is still pending.
  expect(balance(customer)).toBe('2000.00');
  expect(hasMoney(customer, wallet, '2000.01')).toBe(false);
  settleDue(customer, 999);
  expect(movement.state).toBe('pending');
  settleDue(customer, 1000);
  // The refusal at 1000 has already given the 150.00 back. This late success must change nothing,
  // as settle acts on pending movements only.
  settle(customer, movement, 'success');
  expect(balance(customer)).toBe('2150.00');
  expect(audit(customer)).toEqual([]);
});

test('the pending withdrawal of the demo customer can be given back', () => {
  const customer = maya();
  const pending = customer.movements.find(({ state }) => state === 'pending');
  if (pending) settle(customer, pending, 'cancelled');
  // 2150.00 plus the 250.00 that the pending withdrawal had taken.
  expect(balance(customer)).toBe('2400.00');
  expect(audit(customer)).toEqual([]);
});

test('the audit finds money from nowhere', () => {
  const customer = maya();
  const movement = enter(customer, withdrawal);
  post(customer, wallet, '150.00', movement.id);
  // The extra 150.00 under the movement's id brings its sum to 0 where -150.00 is wanted. The
  // balance still matches its postings, so this is the only fault.
  expect(audit(customer)).toHaveLength(1);
  const place = findPlace(customer, wallet);
  if (place) place.balance = '1000000.00';
  // A balance written without post no longer equals the opening plus the postings, which adds the
  // second fault.
  expect(audit(customer)).toHaveLength(2);
});

const fixed = { currency: 'IDR', isFixRate: true, fixRateValue: '10000' };

// Amounts in JPY and IDR come out without decimals, and one rupiah is too little for a cent. The
// fixed rate counts per dollar: 10.50 × 10000 makes 105000, and back again. Between the two IDR
// purses 50000 stays 50000.
test.each<[string, Purse, Purse, string]>([
  ['100', 'USD', 'EUR', '92.15'],
  ['1', 'IDR', 'USD', '0.00'],
  ['50000', 'IDR', 'EUR', '2.83'],
  ['10.50', 'USD', 'JPY', '1587'],
  ['10.50', 'USD', fixed, '105000'],
  ['105000', fixed, 'USD', '10.50'],
  ['50000', 'IDR', fixed, '50000'],
])('%s %j make %j %s', (amount, from, to, converted) => {
  expect(convert(amount, from, to)).toBe(converted);
});
