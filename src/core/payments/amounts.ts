import { fixRateAmount } from '@/utils/money';
import { meantNumber, typedNumber } from '@/utils/numbers';
import { accountsWalletsStore } from '../accounts/accountsWalletsStore';
import type { TransferModel } from '../accounts/types';

/** A typed amount as far as it is one: "1,234.567" with two decimals is "1.23". */
export const sanitizeAmountInput = (text: string, precision?: number) =>
  meantNumber(typedNumber(text, precision));

/** The same, and for a negative precision of -n rounded down to a multiple of ten to the power n. */
export function normalizeAmountInput(text: string, precision?: number) {
  const amount = sanitizeAmountInput(text, precision);
  if (precision === undefined || precision >= 0) return amount;
  const whole = amount.replace(/\..*/, '');
  if (whole === '') return '';
  const zeros = -precision;
  return whole.length > zeros ? whole.slice(0, -zeros) + '0'.repeat(zeros) : '0';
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
