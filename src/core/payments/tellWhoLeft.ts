import { type TranslationKey, translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';

/** Money has moved after the customer had left the screen: untold, they would send it once more. */
export function tellWhoLeft(
  operation: TranslationKey,
  outcome: TranslationKey,
  type: 'success' | 'error' = 'success',
  /** For whoever may have made several. */
  amount?: string,
) {
  const title = `${translate(operation)}${translate('colon')}${translate(outcome)}`;
  toastPresenter({ props: { title: amount ? `${title} (${amount})` : title, type } });
}
