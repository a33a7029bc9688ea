import type { AxiosResponse } from 'axios';
import { processResendAfter } from '@/utils/dates';
import { type ApiResult, isResponseError } from '../api/apiErrors';
import type { ResendAnswer } from '../api/types';

/** An answer may be on its way for so long; by more, the phone's clock is wrong. */
const usualSeconds = 3;

/** How many seconds the phone's clock is ahead of the backend's, as far as the answer tells its time. */
function clockLead(answer?: AxiosResponse) {
  const lead = Math.round((Date.now() - Date.parse(answer?.headers?.date)) / 1000);
  return Math.abs(lead) > usualSeconds ? lead : 0;
}

/**
 * When the backend sends another code, by the phone's clock: it says so whether it granted or refused
 * this one.
 */
export function resendRecord(answer: ApiResult<ResendAnswer>) {
  const isRefused = isResponseError(answer);
  const record = isRefused ? answer.response?.data?.details?.params : answer.data;
  if (!record?.resendAfter) return record;
  const lead = clockLead(isRefused ? answer.response : answer);
  return { ...record, resendAfter: Number(record.resendAfter) + lead };
}

/** Seconds until another code may be asked for; none are left when it is not positive. */
export const resendTimer = (answer: ApiResult<ResendAnswer>) =>
  processResendAfter(resendRecord(answer)?.resendAfter);
