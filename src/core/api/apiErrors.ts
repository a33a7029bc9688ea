import { AxiosError, type AxiosResponse } from 'axios';
import { translate } from '@/localization/i18n';
import { textOf } from '@/utils/textOf';
import type { ApiErrorBody } from './types';

interface UnknownOutcome {
  /** What the customer calls the order. */
  title?: string;
  /** The customer finds it among the transactions. */
  isPayment?: boolean;
}

/** `response` is there only when something answered. */
export type HttpError = AxiosError<ApiErrorBody> & {
  /** Set when the order may have been done without an answer, and is not listed yet. */
  unknownOutcome?: UnknownOutcome;
};

/** It may have been done nevertheless: no answer came, or that of a server which has failed. */
export const isUnanswered = ({ response }: HttpError) => !response || response.status >= 500;

/** The session that a call wanted could not be renewed. */
export const sessionUnreachable = 'sessionRecoveryUnreachable';

/**
 * The backend has not looked at the call, because there were too many or it had no session. An earlier
 * try may still have been done.
 */
export const isTurnedAway = ({ message, response }: HttpError) =>
  response?.status === 429 || message === sessionUnreachable;

/** Marks the failure of an order that may have been done: it is shown as unknown, not as failed. */
export const asUnknown = (failure: HttpError, unknownOutcome: UnknownOutcome = {}) =>
  Object.assign(failure, { unknownOutcome });

/**
 * Every backend call resolves with one of these; none throws. Tell the two apart with `isResponseError`.
 * A call that its caller cancelled resolves with neither: look at your own signal first.
 */
export type ApiResult<Answer = unknown> = AxiosResponse<Answer> | HttpError;

/** Form field to its message; or `field` "default" with `msg` when no field is meant. */
export type ApiFieldErrors = Record<string, string | undefined>;

export function isResponseError(outcome: unknown): outcome is HttpError {
  return outcome instanceof AxiosError;
}

/** The message for the customer that comes with a refusal. */
export function backendMessage({ response }: HttpError) {
  const body = response?.data;
  return textOf(body?.details?.msg) || textOf(body?.msg);
}

/** The backend's refusal as messages of form fields. E-mail mode puts it all under the e-mail. */
export function apiErrors(error: HttpError, isEmailMode = false): ApiFieldErrors {
  const body = error.response?.data;
  const message = textOf(body?.details?.msg);
  const items = body?.details?.validationErrors?.items;
  if (!items && !message) return { field: 'default', msg: textOf(body?.msg) };
  if (isEmailMode) return { email: message };
  if (!items) return { field: 'default', msg: message };
  const messages = Array.isArray(items)
    ? items.map(({ field, msg }) => [field, msg])
    : Object.entries(items);
  return Object.fromEntries(messages.map(([field, text]) => [field, textOf(text)]));
}

export function getApiErrorCode(error: HttpError) {
  const code = error.response?.data?.code;
  return typeof code === 'number' ? code : undefined;
}

export function getApiErrorMessage(error: HttpError) {
  const details = error.response?.data?.details;
  return details ? details.msg : 'UnknownError';
}

/** Translation key that the backend attached to a field's message. */
export function getApiFieldErrorTKey(error: HttpError, field: string) {
  const items = error.response?.data?.details?.validationErrors?.items;
  const tKey = Array.isArray(items) && items.find((item) => item.field === field)?.tKey;
  return typeof tKey === 'string' ? tKey : undefined;
}

/** The text of a toast or a sheet, for a refusal that belongs to no visible field. */
export const apiErrorText = (error: HttpError) =>
  backendMessage(error) || translate(error.unknownOutcome ? 'outcomeUnknown' : 'errorToast');
