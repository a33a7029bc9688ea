import { settings } from '@/settings';

/** Providers look where their customers come from. */
export const paymentPageHeaders = {
  Origin: settings.paymentPageOrigin,
  Referer: settings.paymentPageOrigin,
};
