import { signInEra } from '@/core/session/signOut';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';

/**
 * Shows new backup codes to whoever has left the screen that would have: nobody tells them again, and
 * the former ones no longer work. Only the button closes them, as the way back may still be pressed,
 * and a sign-out.
 */
export async function bringRecoveryCodes(recoveryCodes: string[]) {
  const era = signInEra();
  const codes = { title: translate('backupCodes'), message: recoveryCodes.join('\n') };
  let pressed: string | undefined;
  while (!pressed && signInEra() === era) pressed = await alert.alert(codes);
}
