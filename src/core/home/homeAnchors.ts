import { isBonus111Tariff, isBonus150Tariff } from '@/core/accounts/bonusTariffs';

/** Native ids of the home column and of the two bonus cards that others scroll it to. */
export const HOME_SCROLL_VIEW_ANCHOR = 'HomeScrollView';
export const BONUS_150_HOME_ANCHOR = 'Bonus150HomeWidget';
export const BONUS_111_HOME_ANCHOR = 'HomeBonusWidget';

/** The card that belongs to a bonus account's tariff. */
export function bonusHomeAnchor(tariffName?: string) {
  if (isBonus150Tariff(tariffName)) return BONUS_150_HOME_ANCHOR;
  return isBonus111Tariff(tariffName) ? BONUS_111_HOME_ANCHOR : undefined;
}
