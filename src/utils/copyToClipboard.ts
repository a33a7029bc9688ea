import { type TranslationKey, translate } from '@/localization/i18n';
import { clipboard } from '@/platform/clipboard';
import { toastPresenter } from '@/platform/toast';

/** Copies a text and tells the customer so. */
export async function copyToClipboard(text: string, confirmation: TranslationKey = 'copied') {
  try {
    await clipboard.set(text);
    toastPresenter({ props: { title: translate(confirmation) } });
  } catch {
    toastPresenter({ props: { title: translate('errorToast'), type: 'error' } });
  }
}
