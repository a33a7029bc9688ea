import type { WithdrawalCard } from '../../src/core/api/types.ts';
import type { PrefillDataSet, SavedCardOption } from '../../src/core/payments/types.ts';
import type { Customer } from '../customers/customers.ts';
import type { Purse } from './money.ts';

/** What each adds to the next deposit, in percent. */
export const promoCodes: Partial<Record<string, number>> = {
  WELCOME: 60,
  PROFIT150: 75,
  AGAIN150: 75,
};

/** What earlier payments and promotions have left with a customer. */
interface PaymentData {
  cards: SavedCardOption[];
  /** Cards that money can be withdrawn to, with what each takes in all. */
  payoutCards: Omit<WithdrawalCard, 'logo'>[];
  /** Form data by gateway, newest first. */
  prefills: Record<string, PrefillDataSet[]>;
  promoCode?: string;
  /** The wallet or account of the payout that the customer is at. */
  payoutFrom?: Purse;
  /** Exchangers whose deposits earn no bonus. */
  withoutBonus: Set<string>;
}

const saved = (instanceID: string, values: [name: string, value: string, key?: string][]) => ({
  instanceID,
  prefillValues: values.map(([fieldName, value, key]) => ({ fieldName, value, key })),
});

const payoutCard = (digits: string, balance: string, currency: string, isVerified: boolean) => ({
  destinationID: `card-${digits}`,
  mask: `•• ${digits}`,
  balance,
  currency,
  isVerified,
});

const seeded = (): PaymentData => ({
  cards: [
    { key: 'card-4821', title: '•• 4821' },
    { key: 'card-0075', title: '•• 0075' },
  ],
  payoutCards: [
    payoutCard('4821', '1500.00', 'USD', true),
    payoutCard('0075', '420.00', 'EUR', false),
    payoutCard('7316', '800.00', 'USF', true),
  ],
  prefills: {
    '203': [
      saved('saved-3', [
        ['bank', 'Harbour Savings Bank', 'harbour'],
        ['holder', 'Maya Santoso'],
        ['account_number', '4400128837'],
      ]),
    ],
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

const known = new WeakMap<Customer, PaymentData>();

export function paymentDataOf(customer: Customer) {
  let data = known.get(customer);
  if (!data) {
    const isDemo = customer.user.email === 'demo@velmora.test';
    data = isDemo
      ? seeded()
      : { cards: [], payoutCards: [], prefills: {}, withoutBonus: new Set() };
    known.set(customer, data);
  }
  return data;
}
