import { NotNowButton } from '@/components/buttons/NotNowButton';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { showFaceId } from '@/core/session/biometricUnlock';
import { localAuthStore } from '@/core/session/localAuthStore';
import { useAppTranslation } from '@/localization/i18n';
import { askPermissionsIfNeed } from './askPermissionsIfNeed';
import { PermissionQuestion } from './views/PermissionQuestion';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    EnableFaceIdPermissionsScreen: undefined;
  }
}

export function EnableFaceIdPermissionsScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { isBusy, run } = useBusy();

  async function moveOn(isOn: boolean) {
    // The session can end during the prompt; the next customer has answered nothing.
    if (!appState.isLoggedIn) return;
    localAuthStore.setUseBiometric(isOn);
    appState.set('didAskBiometric', true);
    await askPermissionsIfNeed(navigation);
  }

  return (
    <PermissionQuestion
      title={t('enableFaceIdTitle')}
      description={t('enableFaceIdDescription')}
      illustration="face_id"
    >
      <PrimaryButton
        isLoading={isBusy}
        onPress={() => run(async () => moveOn(await showFaceId()))}
        title={t('enableFaceIdButton')}
      />
      <NotNowButton onPress={() => run(() => moveOn(false))} />
    </PermissionQuestion>
  );
}
