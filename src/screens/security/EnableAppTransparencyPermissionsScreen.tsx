import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { enableAnalytics } from '@/core/analytics';
import { currentUserStore } from '@/core/currentUserStore';
import { requestAppTransparencyPermission } from '@/core/deviceAuth';
import { useAppNavigation } from '@/core/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { useBusy } from '@/screens/auth/useBusy';
import { askPermissionsIfNeed } from './askPermissionsIfNeed';
import { PermissionQuestion } from './views/PermissionQuestion';

export function EnableAppTransparencyPermissionsScreen() {
  const translate = useAppTranslation();
  const navigation = useAppNavigation();
  const { isBusy, run } = useBusy();

  async function ask() {
    await requestAppTransparencyPermission();
    await currentUserStore.fetchUser();
    await enableAnalytics();
    await askPermissionsIfNeed(navigation);
  }

  return (
    <PermissionQuestion
      title={translate('enableAppTransparencyTitle')}
      description={translate('enableAppTransparencyDescription')}
      illustration="permission"
    >
      <PrimaryButton isLoading={isBusy} onPress={() => run(ask)} title={translate('continue')} />
    </PermissionQuestion>
  );
}
