import { showHelp } from '@/components/sheets/showHelp';
import type { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import { emitter } from '@/core/navigation/emitter';
import { localAuthStore } from '@/core/session/localAuthStore';
import { whileSignedIn } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';

async function disable(store: TwoFactorAuthStore) {
  const outcome = await whileSignedIn(store.disableTwoFa());
  if (outcome === 'success') localAuthStore.setUse2FA(false);
  return outcome;
}

async function disableWithStepUp(store: TwoFactorAuthStore) {
  const outcome = await disable(store);
  if (outcome === 'success') {
    showHelp({
      illustration: 'ic_twofa_alert',
      scale: 2,
      title: translate('inactiveTitle'),
      message: translate('inactiveText'),
      buttons: [{ title: translate('gotItButton') }],
    });
  } else if (outcome === '2fa') {
    emitter.emit('showTwoFAVerifySheet', {
      isDisable: true,
      onSuccess: async () => (await disable(store)) === 'success',
    });
  }
}

/** Tells what the customer would give up, and switches two-factor authentication off if they wish. */
export const offerDisableTwoFactor = (store: TwoFactorAuthStore) =>
  showHelp({
    illustration: 'shield_bump',
    scale: 2,
    title: translate('active2FATitle'),
    message: translate('disableDescription'),
    buttons: [
      { title: translate('disable2FAButton'), onPress: () => disableWithStepUp(store) },
      { title: translate('cancel'), type: 'secondary' },
    ],
  });
