import { ltrIsolate } from '@/localization/direction';
import { translate } from '@/localization/i18n';
import type { ColorName } from '@/theme';
import { formatCurrency } from '@/utils/money';
import { sanitizeNumber } from '@/utils/numbers';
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

/** A typed or pasted sum of dollars without what is no part of an amount. */
export const readCommission = (text: string) => sanitizeNumber(text.replace(/[^\d.,]/g, ''));

/** "$10 or 20%"; empty for a strategy that takes nothing. */
export function commissionText({ commission, percentCommission }: Partial<Commissions>) {
  const parts = [
    isTaken(commission) && ltrIsolate(formatCurrency(commission, 'USD')),
    isTaken(percentCommission) && ltrIsolate(`${percentCommission}%`),
  ];
  return parts.filter(Boolean).join(` ${translate('or')} `);
}
