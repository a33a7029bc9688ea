import { NotNowButton } from '@/components/buttons/NotNowButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { askNotifications } from '@/core/push/askNotifications';
import { appState } from '@/core/session/appState';
import { useAppTranslation } from '@/localization/i18n';
import { askPermissionsIfNeed } from './askPermissionsIfNeed';
import { PermissionQuestion } from './views/PermissionQuestion';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    EnableNotificationPermissionsScreen: undefined;
  }
}

export function EnableNotificationPermissionsScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { isBusy, run } = useBusy();

  async function moveOn() {
    // The session can end while the system asks; the next customer has answered nothing.
    if (!appState.isLoggedIn) return;
    appState.set('didAskNotifications', true);
    await askPermissionsIfNeed(navigation);
  }

  async function ask() {
    const isGranted = await askNotifications();
    appState.set('didRequestNotificationsSystemPermission', true);
    if (isGranted) await moveOn();
  }

  return (
    <PermissionQuestion
      title={t('enableNotificationsTitle')}
      description={t('enableNotificationsDescription')}
      illustration="enable_notification"
    >
      <PrimaryButton
        isLoading={isBusy}
        onPress={() => run(ask)}
        title={t('enablePushNotificationsButton')}
      />
      <NotNowButton onPress={() => run(moveOn)} />
    </PermissionQuestion>
  );
}
