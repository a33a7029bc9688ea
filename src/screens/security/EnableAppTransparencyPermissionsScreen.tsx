import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { enableAnalytics } from '@/core/reporting/analytics';
import { requestAppTransparencyPermission } from '@/core/reporting/trackingPermission';
import { currentUserStore } from '@/core/session/currentUserStore';
import { useAppTranslation } from '@/localization/i18n';
import { askPermissionsIfNeed } from './askPermissionsIfNeed';
import { PermissionQuestion } from './views/PermissionQuestion';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    EnableAppTransparencyPermissionsScreen: undefined;
  }
}

export function EnableAppTransparencyPermissionsScreen() {
  const t = useAppTranslation();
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
      title={t('enableAppTransparencyTitle')}
      description={t('enableAppTransparencyDescription')}
      illustration="permission"
    >
      <PrimaryButton isLoading={isBusy} onPress={() => run(ask)} title={t('continue')} />
    </PermissionQuestion>
  );
}
