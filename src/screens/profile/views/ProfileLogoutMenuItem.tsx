import { emitter } from '@/core/navigation/emitter';
import { appState } from '@/core/session/appState';
import { useAppTranslation } from '@/localization/i18n';
import { ProfileMenuItemView } from './ProfileMenuItemView';

export function ProfileLogoutMenuItem() {
  const t = useAppTranslation();

  const confirm = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: t('profileLogoutTitle'),
      message: t('profileLogoutDescription'),
      buttons: [
        { title: t('profileCancel'), type: 'secondary' },
        { title: t('profileLogout'), onPress: () => appState.logout() },
      ],
    });

  return (
    <ProfileMenuItemView
      title={t('profileLogout')}
      titleIcon="ic_arrow_right_on_rectangle"
      danger
      hideArrow
      onPress={confirm}
    />
  );
}
