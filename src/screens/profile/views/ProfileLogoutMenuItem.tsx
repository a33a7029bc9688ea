import { emitter } from '@/core/navigation/emitter';
import { appState } from '@/core/session/appState';
import { useAppTranslation } from '@/localization/i18n';
import { ProfileMenuItemView } from './ProfileMenuItemView';

export function ProfileLogoutMenuItem() {
  const translate = useAppTranslation();

  const confirm = () =>
    emitter.emit('showBottomSheetAlertData', {
      title: translate('profileLogoutTitle'),
      message: translate('profileLogoutDescription'),
      buttons: [
        { title: translate('profileCancel'), type: 'secondary' },
        { title: translate('profileLogout'), onPress: () => appState.logout() },
      ],
    });

  return (
    <ProfileMenuItemView
      title={translate('profileLogout')}
      titleIcon="ic_arrow_right_on_rectangle"
      danger
      hideArrow
      onPress={confirm}
    />
  );
}
