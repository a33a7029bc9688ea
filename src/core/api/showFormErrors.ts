import { runInAction } from 'mobx';
import { translate } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { tellUnknownOutcome } from '../reporting/errors';
import { localAuthStore } from '../session/localAuthStore';
import { type ApiFieldErrors, apiErrors, apiErrorText, type HttpError } from './apiErrors';

export function showErrorToast(title: string = translate('errorToast')) {
  // The maintenance screen says it already.
  if (localAuthStore.loginState === 'maintenance') return;
  toastPresenter({ props: { title, type: 'error' } });
}

/** For a refusal that no field of a form shows. */
export function showRefusal(refusal: HttpError) {
  if (refusal.unknownOutcome) tellUnknownOutcome(refusal);
  else showErrorToast(apiErrorText(refusal));
}

/** A refusal as messages by field. What none of the form's fields shows comes as a toast. */
export function showFormErrors(
  refusal: HttpError,
  fields: readonly string[],
  isEmailMode = false,
): ApiFieldErrors {
  const errors = apiErrors(refusal, isEmailMode);
  if (!fields.some((field) => errors[field])) showRefusal(refusal);
  return errors;
}

/** Puts a refusal on the form of a store. Gives false, which callers hand back as their own result. */
export function refuse(
  store: { error?: ApiFieldErrors },
  refusal: HttpError,
  ...fields: string[]
): false {
  runInAction(() => {
    store.error = showFormErrors(refusal, fields);
  });
  return false;
}
