import { type ApiResult, isResponseError } from '../api/apiErrors';
import { showErrorToast } from '../api/refuse';
import { httpError } from '../reporting/errors';
import type { PaymentForm } from './types';

/** Without these there is nothing to fill in. */
const canBeDrawn = ({ fields, currencies }: Partial<PaymentForm>) =>
  Array.isArray(fields) && Boolean(currencies?.[0]?.currencyCode);

/** A gateway's form; nothing when none came, which is shown. Exchangers may have no fields. */
export function readPaymentForm(answer: ApiResult<PaymentForm>, { isExchanger = false } = {}) {
  if (isResponseError(answer)) {
    httpError(answer);
    return undefined;
  }
  if (isExchanger || canBeDrawn(answer.data)) return answer.data;
  showErrorToast();
  return undefined;
}
