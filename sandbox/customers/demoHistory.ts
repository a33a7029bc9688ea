/*
 * Builds the money movements of the demo customer from a fixed table of entries. Each entry has an
 * age in days instead of a date, so the history stays recent whatever moment it is built for.
 * demoHistory turns the table into movements, and longHistory repeats its entries until a wanted
 * count is reached. Both return the newest first.
 */
import { bonusTag, type Movement, newMovement } from '../payments/history.ts';

const day = 24 * 3_600_000;

const main = { id: '580214467', name: 'Main 80214467' };
const metals = { id: '580219031', name: 'Gold & oil 80219031' };
const rupiah = { id: '520457718', name: 'Rupiah 20457718' };
const usd = { id: '7001201', name: 'Wallet USD' };
const eur = { id: '7001202', name: 'Wallet EUR' };
const idr = { id: '7001203', name: 'Wallet IDR' };

type Place = typeof main;
/**
 * What the table can say beforehand; the state and the time are added when the movement is made.
 */
type Entry = Omit<Movement, 'id' | 'at' | 'state'>;

/**
 * The amount is what arrives; paid, where given, is what the customer handed over in rupiah.
 */
const deposit = (
  method: string,
  to: Place,
  amount: string,
  currency: string,
  paid?: string,
): Entry => ({
  kind: 'in',
  method,
  from: method,
  to: to.name,
  places: [to.id],
  amount,
  currency,
  source: paid ? { amount: paid, currency: 'IDR' } : undefined,
});

const withdrawal = (method: string, from: Place, amount: string, currency: string): Entry => ({
  kind: 'out',
  method,
  from: from.name,
  to: method,
  places: [from.id],
  amount,
  currency,
});

const transfer = (
  from: Place,
  sent: string,
  to: Place,
  amount: string,
  currency: string,
): Entry => {
  // The sent sum and its currency come as one text: "300.00 USD" splits into "300.00" and "USD",
  // while amount and currency tell what arrives.
  const [value = '', sentCurrency = ''] = sent.split(' ');
  return {
    kind: 'transfer',
    method: 'Internal transfer',
    from: from.name,
    to: to.name,
    places: [from.id, to.id],
    amount,
    currency,
    source: { amount: value, currency: sentCurrency },
  };
};

const instant = { name: 'Instant', background: 'BACKGROUND_GREEN' };

const card = 'Bank card •• 4821';
const bank = 'Local bank transfer';
const crypto = 'USDT TRC-20';

/** Days ago, what happened, and how it stands where it isn't completed. */
const entries: [number, Entry, Movement['state']?][] = [
  [
    0.1,
    {
      ...withdrawal(bank, usd, '250.00', 'USD'),
      debit: { place: usd.id, amount: '250.00' },
    },
    'pending',
  ],
  [0.4, transfer(usd, '500.00 USD', main, '500.00', 'USD')],
  [1.2, { ...deposit(card, usd, '1000.00', 'USD', '16250000.00'), label: instant }],
  [2.8, transfer(main, '300.00 USD', eur, '276.45', 'EUR')],
  [4.5, deposit(bank, idr, '5000000.00', 'IDR')],
  [6.3, withdrawal(card, main, '420.00', 'USD'), 'missing_information'],
  [9.1, { ...deposit(crypto, main, '2500.00', 'USD'), label: bonusTag }],
  [12.6, withdrawal(bank, rupiah, '3200000.00', 'IDR')],
  [15.2, deposit(card, main, '150.00', 'USD', '2437500.00'), 'failed'],
  [18.9, transfer(eur, '200.00 EUR', metals, '200.00', 'EUR')],
  [23.4, deposit(bank, rupiah, '7500000.00', 'IDR')],
  [29.7, withdrawal(crypto, main, '1200.00', 'USD')],
  [36.2, deposit(crypto, main, '4000.00', 'USD')],
  [44.8, transfer(main, '1000.00 USD', metals, '921.50', 'EUR')],
  [58.3, deposit(bank, rupiah, '10000000.00', 'IDR')],
  [71.5, deposit(card, metals, '2200.00', 'EUR')],
  [96.1, deposit(crypto, main, '5000.00', 'USD')],
  [120.6, deposit(card, main, '100.00', 'USD', '1625000.00')],
];

const yearSoFarAt = (now: number) => now - Date.UTC(new Date(now).getUTCFullYear(), 0, 1);

const newestFirst = (movements: Movement[]) => movements.sort((a, b) => b.at - a.at);

/**
 * The demo customer's movements, newest first. The app first shows the running year, so in its
 * first days the newest ones move closer together.
 */
export function demoHistory(now: number): Movement[] {
  const yearSoFar = yearSoFarAt(now);
  const kept = 8;
  return newestFirst(
    entries.map(([daysAgo, entry, state = 'success'], index) => {
      // The first eight entries get an upper limit on their age that keeps them inside the running
      // year. Nine days into the year the limits are 1 to 8 days: the entry of 4.5 days keeps its
      // age, the one of 12.6 days moves to 8. Older entries have no limit and may fall in the year
      // before.
      const latest =
        index < kept ? (yearSoFar * (index + 1)) / (kept + 1) : Number.POSITIVE_INFINITY;
      return newMovement({
        ...entry,
        state,
        at: Math.round(now - Math.min(daysAgo * day, latest)),
      });
    }),
  );
}

/** The demo customer as one who has moved money all year long: so many movements, newest first. */
export function longHistory(now: number, seeded: Movement[], count: number) {
  // The pending withdrawal is left out, so repeating the table doesn't multiply it.
  const settled = entries.filter(([, , state]) => state !== 'pending');
  const step = yearSoFarAt(now) / count;
  // For a count of 30 and 18 seeded movements this makes 12 more. If there are already enough, the
  // length is zero or negative, Array.from makes nothing, and the seeded ones all stay.
  const more = Array.from({ length: count - seeded.length }, (_, index) => {
    // Starts again from the first settled entry after the last one.
    const [, entry, state = 'success'] = settled[index % settled.length] as (typeof entries)[0];
    return newMovement({ ...entry, state, at: Math.round(now - step * (index + 1)) });
  });
  return newestFirst([...seeded, ...more]);
}
