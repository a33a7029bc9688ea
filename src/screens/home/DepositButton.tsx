/*
 * Draws the home column's deposit button; a press hands the navigation object to
 * depositToFirstWallet, which takes over from there, so the button itself knows nothing of
 * accounts or wallets.
 */
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { depositToFirstWallet } from '@/core/accounts/depositToFirstWallet';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';

export function DepositButton() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  return (
    <PrimaryButton
      startIcon="ic_arrow_down_on_square"
      title={t('deposit')}
      onPress={() => depositToFirstWallet(navigation)}
      style={{ marginTop: ms(8), marginHorizontal: ms(16) }}
    />
  );
}
