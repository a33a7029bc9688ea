import { fixRateAmount } from '@/utils/money';
import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
import type { TransferModel } from '../accounts/types';

/**
 * An amount with so many decimals, cut. For a negative precision of -n it is rounded down to a multiple
 * of ten to the power n.
 */
export function normalizeAmountInput(amount: string, precision = Infinity) {
  const [whole = '', fraction] = amount.split('.');
  if (precision > 0) return fraction ? `${whole}.${fraction.slice(0, precision)}` : whole;
  const kept = whole.slice(0, precision || undefined);
  return whole && (kept ? kept.padEnd(whole.length, '0') : '0');
}

/** Providers return amounts of these in whole units, those of other currencies in hundredths. */
const wholeUnits = ['jpy', 'vnd'];

/** The amount in the return address of a payment page. Without a currency it counts hundredths. */
export function readReturnedAmount(amount = '', currency = '') {
  if (amount === '' || wholeUnits.includes(currency.toLowerCase())) return amount;
  const units = Number(amount) / 100;
  return Number.isNaN(units) ? '' : String(units);
}

/** The backend has codes of its own for the dollars of a wallet or account with a fixed rate. */
export function fixRateCurrency(place: TransferModel | undefined, currency: string) {
  if (!place?.isFixRate || currency !== 'USD') return currency;
  const account =
    place.type === 'account' ? accountsWalletsStore.findAccountById(place.id) : undefined;
  return fixRateAmount(account?.fixRateValue) === 15_000 ? 'USF15' : 'USF';
}
