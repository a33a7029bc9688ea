import { observer } from 'mobx-react-lite';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { localAuthStore } from '@/core/session/localAuthStore';
import { useAppTranslation } from '@/localization/i18n';
import { offerDisableTwoFactor } from '../offerDisableTwoFactor';
import { useProfileTabContext } from '../ProfileTabContext';
import { toggleBiometric } from '../toggleBiometric';
import { ProfileMenuItemView } from './ProfileMenuItemView';
import { ProfileSectionTitleView } from './ProfileSectionTitleView';

export const ProfileSecurityView = observer(function ProfileSecurityView() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { profileStore, twoFAStore } = useProfileTabContext();
  const biometric = useBusy();
  const twoFactor = useBusy();
  const { isUse2FA, isUseBiometric } = localAuthStore;

  async function switchOnTwoFactor() {
    if ((await twoFAStore.createActivationRequest()) && navigation.isFocused()) {
      navigation.navigate('TwoFactorVerifyOTPScreen', { store: twoFAStore });
    }
  }

  return (
    <>
      <ProfileSectionTitleView title={t('profileSecuritySettings')} />
      <ProfileMenuItemView
        title={t('profileBiometric')}
        isCheckEnabled={isUseBiometric}
        onToggleCheck={() => biometric.run(toggleBiometric)}
      />
      <ProfileMenuItemView
        title={t('profilePinCode')}
        onPress={() =>
          navigation.navigate(appState.hasAppPin ? 'EnterCurrentPinScreen' : 'ChangePinScreen')
        }
      />
      <ProfileMenuItemView
        title={t('profilePassword')}
        onPress={() =>
          navigation.navigate('ProfileChangePasswordScreen', {
            profileStore: profileStore.passwordStore,
          })
        }
      />
      <ProfileMenuItemView
        title={t('profileLoginHistory')}
        onPress={() => navigation.navigate('ProfileLoginHistoryScreen')}
      />
      <ProfileMenuItemView
        title={t('2FASwitch')}
        isCheckEnabled={isUse2FA}
        onToggleCheck={() =>
          isUse2FA ? offerDisableTwoFactor(twoFAStore) : twoFactor.run(switchOnTwoFactor)
        }
      />
      {isUse2FA && (
        <ProfileMenuItemView
          title={t('backupCodes')}
          onPress={() => navigation.navigate('BackupCodesScreen')}
        />
      )}
    </>
  );
});
