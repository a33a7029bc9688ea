import { showErrorToast } from '@/core/api/refuse';
import { emitter } from '@/core/navigation/emitter';
import { isFaceIdBlocked, openFaceIdSettings, showFaceId } from '@/core/session/biometricUnlock';
import { localAuthStore } from '@/core/session/localAuthStore';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';

/** Biometric unlock goes on and off by the customer's own finger or face. */
export async function toggleBiometric() {
  const { hasPasscode, isUseBiometric } = localAuthStore;
  if (!hasPasscode) {
    showErrorToast(translate('errorSetBiometric'));
  } else if (!(await isFaceIdBlocked())) {
    const isConfirmed = await whileSignedIn(showFaceId());
    if (isConfirmed) localAuthStore.setUseBiometric(!isUseBiometric);
  } else if (isUseBiometric) {
    localAuthStore.setUseBiometric(false);
  } else {
    emitter.emit('showBottomSheetAlertData', {
      title: translate('faceIdBlockedTitle'),
      message: translate('faceIdBlockedMessage'),
      buttons: [
        { title: translate('faceIdBlockedOpenSettings'), onPress: openFaceIdSettings },
        { title: translate('cancel'), type: 'secondary' },
      ],
    });
  }
}
