import { translate } from '@/localization/i18n';
import { log } from '@/platform/log';
import { shareLink } from '@/platform/share';
import { toastPresenter } from '@/platform/toast';

/** Offers a link to other apps. Whoever thinks better of it hears nothing. */
export async function share({ url }: { url: string }) {
  try {
    const outcome = await shareLink(url);
    // A browser without other apps leaves no trace of its own.
    if (outcome === 'copied') toastPresenter({ props: { title: translate('copied') } });
  } catch (error) {
    log('[share]', String(error));
  }
}
