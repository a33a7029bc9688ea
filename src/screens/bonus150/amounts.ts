import { toCurrency } from '@/utils/money';
import { formatNumber } from '@/utils/numbers';

/** A decimal text of the backend, which may have a comma; 0 for what is no number. */
export function readAmount(text = '0') {
  const number = Number(text.replace(',', '.'));
  return Number.isFinite(number) ? number : 0;
}

/** "$2,000.50" */
export const formatWidgetCurrency = (amount?: string) => toCurrency(readAmount(amount), 'USD', 2);

export const formatWidgetNumber = (amount?: string, decimals = 2) =>
  formatNumber(readAmount(amount), decimals);
