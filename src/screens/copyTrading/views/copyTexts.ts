import { formatSeconds } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import type { CopySubscription } from '../types';

/** What a copy costs: "15%", "$25", or "–" for nothing. */
export function commissionType({
  commissionType: type,
  commissionValue,
}: Pick<CopySubscription, 'commissionType' | 'commissionValue'>) {
  if (commissionValue === '0') return '–';
  return type === 'percent' && commissionValue
    ? `${commissionValue}%`
    : formatCurrency(commissionValue);
}

export const timeOf = (timestamp?: string) => formatSeconds(timestamp, 'dd/MM/yyyy, HH:mm');
