import { useAppNavigation } from '@/core/navigation/navigation';
import type { PaymentGateway } from '@/core/payments/types';
import { currentUserStore } from '@/core/session/currentUserStore';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';

export const needsVerification = ({ verificationRequired }: PaymentGateway) =>
  verificationRequired === true && !currentUserStore.isVerified;

/** Takes the press of a gateway: some are only for customers whose profile is verified. */
export function useGatewaySelect(select: (gateway: PaymentGateway) => void) {
  const navigation = useAppNavigation();

  return async (gateway: PaymentGateway) => {
    if (!needsVerification(gateway)) {
      select(gateway);
      return;
    }
    const pressed = await alert.alert({
      title: translate('verificationRequiredTitle'),
      message: translate('verificationRequiredAlertMessage'),
      buttons: [
        { text: translate('cancel'), style: 'cancel', id: 'cancel' },
        { text: translate('verifyNow'), style: 'default', id: 'verify' },
      ],
    });
    if (pressed === 'verify') navigation.navigate('ProfileScreen');
  };
}
