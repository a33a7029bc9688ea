import { runInAction } from 'mobx';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { tellUnknownOutcome } from '../reporting/errors';
import { localAuthStore } from '../session/localAuthStore';
import { type ApiFieldErrors, apiErrors, apiErrorText, type HttpError } from './apiErrors';

/** Says what went wrong: the text, or what the backend told with its refusal. */
export function showErrorToast(reason: string | HttpError = translate('errorToast')) {
  // The maintenance screen says it already.
  if (localAuthStore.loginState === 'maintenance') return;
  if (typeof reason !== 'string' && reason.unknownOutcome) {
    tellUnknownOutcome(reason);
    return;
  }
  const title = typeof reason === 'string' ? reason : apiErrorText(reason);
  toastPresenter({ props: { title, type: 'error' } });
}

/**
 * Puts a refusal on the form of a store, as messages by field. What none of these fields shows comes as
 * a toast. Gives false, which callers hand back as their own result.
 */
export function refuse(
  store: { error?: ApiFieldErrors },
  refusal: HttpError,
  ...fields: string[]
): false {
  const errors = apiErrors(refusal);
  runInAction(() => {
    store.error = errors;
  });
  if (!fields.some((field) => errors[field])) showErrorToast(refusal);
  return false;
}
