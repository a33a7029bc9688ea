import { type TranslationKey, translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';

/** Money has moved after the customer had left the screen: untold, they would send it once more. */
export function tellWhoLeft(
  operation: TranslationKey,
  outcome: TranslationKey,
  type: 'success' | 'error' = 'success',
) {
  toastPresenter({
    props: { title: `${translate(operation)}${translate('colon')}${translate(outcome)}`, type },
  });
}
