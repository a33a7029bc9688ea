import { showErrorToast } from '@/core/api/refuse';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { openLink } from '@/utils/urls';

let isAsking = false;

/** A payment page sends the customer on to the app of a bank or a wallet. */
export async function offerPaymentApp(url: string) {
  // A page may try again and again.
  if (isAsking) return;
  isAsking = true;
  const pressed = await alert.alert({
    title: translate('openWithAnotherApp'),
    buttons: [
      { text: translate('cancel'), style: 'cancel', id: 'cancel' },
      { text: translate('open'), style: 'default', id: 'open' },
    ],
  });
  isAsking = false;
  if (pressed === 'open' && !(await openLink(url))) showErrorToast();
}
