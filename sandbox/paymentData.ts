/*
 * Keeps payment data beside the customers instead of in them. paymentDataOf makes a record at the
 * first call and returns the same object from then on, so what a caller changes in it is there for
 * the next one.
 */
import type { PrefillDataSet, SavedCardOption } from '../src/core/payments/types.ts';
import type { Customer } from './customers.ts';

/** What earlier payments and promotions have left with a customer. */
interface PaymentData {
  cards: SavedCardOption[];
  /** Form data by gateway, newest first. */
  prefills: Record<string, PrefillDataSet[]>;
  promoCode?: string;
  /** Exchangers whose deposits earn no bonus. */
  withoutBonus: Set<string>;
}

/**
 * Turns short tuples into prefill values; a pair such as ['holder', 'Maya Santoso'] gets an
 * undefined key, which JSON leaves out.
 */
const saved = (instanceID: string, values: [name: string, value: string, key?: string][]) => ({
  instanceID,
  prefillValues: values.map(([fieldName, value, key]) => ({ fieldName, value, key })),
});

const seeded = (): PaymentData => ({
  cards: [
    { key: 'card-4821', title: '•• 4821' },
    { key: 'card-0075', title: '•• 0075' },
  ],
  prefills: {
    '103': [
      saved('saved-1', [
        ['bank', 'Harbour Savings Bank', 'harbour'],
        ['holder', 'Maya Santoso'],
        ['account_number', '4400128837'],
      ]),
      saved('saved-2', [
        ['bank', 'Island Trust', 'island'],
        ['holder', 'Maya Santoso'],
        ['account_number', '90217745510'],
      ]),
    ],
  },
  withoutBonus: new Set(),
});

/**
 * Goes by the customer object, not by an id: a copy would start a record of its own, and a record
 * can be freed with its customer.
 */
const known = new WeakMap<Customer, PaymentData>();

export function paymentDataOf(customer: Customer) {
  let data = known.get(customer);
  if (!data) {
    const isDemo = customer.user.email === 'demo@velmora.test';
    data = isDemo ? seeded() : { cards: [], prefills: {}, withoutBonus: new Set() };
    known.set(customer, data);
  }
  return data;
}
