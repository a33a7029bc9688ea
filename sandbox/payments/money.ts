import type { TradingAccount } from '../../src/core/accounts/types.ts';

const parts = (amount: string) => {
  const [whole = '0', fraction = ''] = amount.replace('-', '').split('.');
  return { whole, fraction, sign: amount.startsWith('-') ? -1n : 1n };
};

/** Adds two decimal texts exactly; the sum has the digits of the longer fraction. */
export function addMoney(a: string, b: string) {
  const digits = Math.max(parts(a).fraction.length, parts(b).fraction.length);
  const units = [a, b].map((amount) => {
    const { whole, fraction, sign } = parts(amount);
    return sign * BigInt(whole + fraction.padEnd(digits, '0'));
  });
  const sum = units.reduce((total, next) => total + next, 0n);
  const text = String(sum < 0n ? -sum : sum).padStart(digits + 1, '0');
  const split = text.length - digits;
  const fraction = digits ? `.${text.slice(split)}` : '';
  return `${sum < 0n ? '-' : ''}${text.slice(0, split)}${fraction}`;
}

/** True for "0", "0.00" and kin. */
export const isZero = (amount: string) => /^-?[0.]*$/.test(amount);

const scale = 8;
const toUnits = (amount: string) =>
  parts(amount).sign *
  BigInt(parts(amount).whole + parts(amount).fraction.slice(0, scale).padEnd(scale, '0'));

/** Units of a currency for one US dollar. What isn't listed costs as much as the dollar. */
const perDollar: Partial<Record<string, string>> = {
  EUR: '0.9215',
  GBP: '0.7855',
  IDR: '16250',
  MYR: '4.42',
  THB: '34.6',
  VND: '25400',
  JPY: '151.2',
  AED: '3.6725',
  NGN: '1560',
  KES: '129',
  BRL: '5.65',
  MXN: '18.9',
  UZS: '12800',
  ZAR: '18.2',
  INR: '84.5',
  PHP: '57.3',
  SGD: '1.34',
  AUD: '1.53',
  NZD: '1.68',
  CHF: '0.884',
  SEK: '10.6',
  NOK: '10.9',
  DKK: '6.87',
  PLN: '3.96',
  CZK: '23.3',
  HUF: '369',
  TRY: '34.1',
  SAR: '3.75',
  EGP: '49.2',
  BTC: '0.0000156',
};

const decimalsOf = (currency: string) => {
  if (currency === 'BTC') return 8;
  return ['IDR', 'JPY', 'VND'].includes(currency) ? 0 : 2;
};

/** A currency, or a wallet or account that is kept in one, maybe at a rate of its own. */
export type Purse = string | Pick<TradingAccount, 'currency' | 'isFixRate' | 'fixRateValue'>;

export const currencyOf = (purse: Purse) =>
  (typeof purse === 'string' ? purse : purse.currency).toUpperCase();

const rateOf = (purse: Purse) =>
  typeof purse !== 'string' && purse.isFixRate && purse.fixRateValue
    ? String(purse.fixRateValue)
    : (perDollar[currencyOf(purse)] ?? '1');

const ratesOf = (from: Purse, to: Purse) =>
  currencyOf(from) === currencyOf(to)
    ? (['1', '1'] as const)
    : ([rateOf(from), rateOf(to)] as const);

/** An amount in another currency, cut to the digits that it has: the broker never rounds up. */
export function convert(amount: string, from: Purse, to: Purse) {
  const [given, taken] = ratesOf(from, to).map(toUnits) as [bigint, bigint];
  const units = (toUnits(amount) * taken) / given;
  const digits = decimalsOf(currencyOf(to));
  const kept = String(units / 10n ** BigInt(scale - digits)).padStart(digits + 1, '0');
  return digits ? `${kept.slice(0, -digits)}.${kept.slice(-digits)}` : kept;
}

/** What one unit makes. */
export function exchangeRate(from: Purse, to: Purse) {
  const [given, taken] = ratesOf(from, to);
  return Number(taken) / Number(given);
}

export const isLess = (a: string, b: string) => toUnits(a) < toUnits(b);

export const negative = (amount: string) =>
  amount.startsWith('-') ? amount.slice(1) : `-${amount}`;
