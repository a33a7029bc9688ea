import { appState } from '@/core/session/appState';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';

/** A forgotten PIN can't be shown: the customer may sign out and set a new one. */
export async function offerPinLogout() {
  const choice = await alert.alert({
    title: translate('forgotAccessAlertTitle'),
    message: translate('forgotAccessAlertMessage'),
    isAboveLock: true,
    buttons: [
      { text: translate('pinLogoutButton'), style: 'default', id: 'logout' },
      { text: translate('cancel'), style: 'cancel', id: 'cancel' },
    ],
  });
  if (choice === 'logout') appState.logout();
}
