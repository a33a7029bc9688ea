import { processResendAfter } from '@/utils/dates';
import { type ApiResult, isResponseError } from '../api/apiErrors';
import type { ResendAnswer } from '../api/types';

/** When the backend sends another code: it says so whether it granted or refused this one. */
export const resendRecord = (answer: ApiResult<ResendAnswer>) =>
  isResponseError(answer) ? answer.response?.data?.details?.params : answer.data;

/** Seconds until another code may be asked for; none are left when it is not positive. */
export const resendTimer = (answer: ApiResult<ResendAnswer>) =>
  processResendAfter(resendRecord(answer)?.resendAfter);
