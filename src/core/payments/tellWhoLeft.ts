import { type TranslationKey, translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import type { PaymentResultStatus } from './types';

/** How a payment ended, in a few words. */
export const paymentHeadlines = {
  success: 'paymentSuccess',
  inProgress: 'paymentInProcess',
  pending: 'paymentInProcess',
  fail: 'paymentFail',
} satisfies Record<PaymentResultStatus, TranslationKey>;

/** Money has moved after the customer had left the screen: untold, they would send it once more. */
export function tellWhoLeft(
  operation: TranslationKey,
  status: PaymentResultStatus,
  /** For whoever may have made several. */
  amount?: string,
) {
  const title = `${translate(operation)}${translate('colon')}${translate(paymentHeadlines[status])}`;
  const type = status === 'fail' ? 'error' : 'success';
  toastPresenter({ props: { title: amount ? `${title} (${amount})` : title, type } });
}
