import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useAppNavigation } from '@/core/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { depositToFirstWallet } from './depositToFirstWallet';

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
