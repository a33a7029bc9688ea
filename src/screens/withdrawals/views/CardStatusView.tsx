/*
 * Draws the label that tells whether a card is verified. One flag picks text, ground and colour
 * together, so that the three cannot contradict each other.
 */
import { StatusLabel } from '@/components/cards/StatusLabel';
import type { WithdrawalCard } from '@/core/api/types';
import { useAppTranslation } from '@/localization/i18n';

/** Whether the broker knows the card. */
export function CardStatusView({ isVerified }: Pick<WithdrawalCard, 'isVerified'>) {
  const t = useAppTranslation();
  return (
    <StatusLabel
      text={t(isVerified ? 'verified' : 'unverified')}
      ground={isVerified ? 'eucalyptus100' : 'fireOpal100'}
      color={isVerified ? 'eucalyptus700' : 'fireOpal600'}
      font="f12w500"
    />
  );
}
