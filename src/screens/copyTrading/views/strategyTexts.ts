import { ltrIsolate } from '@/localization/direction';
import { translate } from '@/localization/i18n';
import type { ColorName } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { Commissions } from '../types';

/** A gain in percent as it is shown: "+12.5%", green. */
export function gainLook(gain = '0'): { text: string; color: ColorName } {
  const isLoss = gain.startsWith('-');
  const isNothing = gain === '0';
  return {
    text: ltrIsolate(`${isLoss || isNothing ? '' : '+'}${gain}%`),
    color: isLoss ? 'fireOpal500' : isNothing ? 'gray700' : 'eucalyptus500',
  };
}

/** Whether a strategy takes this kind of commission. */
export const isTaken = (commission?: string) => commission !== undefined && commission !== '0';

/** A trader takes no more of a profit. */
export const upTo99 = (percents: string) => percents && String(Math.min(Number(percents), 99));

/** "$10 or 20%"; empty for a strategy that takes nothing. */
export function commissionText({ commission, percentCommission }: Partial<Commissions>) {
  const parts = [
    isTaken(commission) && ltrIsolate(formatCurrency(commission, 'USD')),
    isTaken(percentCommission) && ltrIsolate(`${percentCommission}%`),
  ];
  return parts.filter(Boolean).join(` ${translate('or')} `);
}
