import { translate } from '@/localization/i18n';
import { clipboard } from '@/platform/clipboard';
import { toastPresenter } from '@/platform/toast';

/** Copies a text and tells the customer so. */
export async function copyToClipboard(text: string) {
  try {
    await clipboard.set(text);
    toastPresenter({ props: { title: translate('copied') } });
  } catch {
    toastPresenter({ props: { title: translate('errorToast'), type: 'error' } });
  }
}
