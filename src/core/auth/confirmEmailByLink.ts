import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { toastPresenter } from '@/platform/toast';
import { api } from '../api/Api';
import { apiErrors, type HttpError, isResponseError } from '../api/apiErrors';
import { showErrorToast } from '../api/refuse';
import { isTransientFailure } from '../api/sessionRecovery';
import type { Identification, User } from '../api/types';
import { appState } from '../session/appState';
import { currentUserStore } from '../session/currentUserStore';
import { localAuthStore } from '../session/localAuthStore';
import { letIn } from './letIn';

function tellRefusal(refusal: HttpError) {
  if (isTransientFailure(refusal)) showErrorToast();
  else if (apiErrors(refusal).msg === 'email already confirmed') {
    showErrorToast(translate('email_has_been_activated'));
  } else if (appState.isLoggedIn) showErrorToast(translate('email_has_been_expired'));
  else localAuthStore.setLoginState('expiredLink');
}

/**
 * True when the session has become the app's. Somebody else's does not take the place of who is signed
 * in, and nobody is signed in unasked: anybody can have sent the link.
 */
async function takeUp(session: Identification, owner: User) {
  if (appState.isLoggedIn) {
    if (owner.userID !== currentUserStore.currentUser?.userID) return false;
    appState.renewSession(session);
    return true;
  }
  const choice = await alert.alert({
    title: translate('signInTitle'),
    message: owner.email,
    buttons: [
      { text: translate('cancel'), style: 'cancel', id: 'cancel' },
      { text: translate('signIn'), style: 'default', id: 'signIn' },
    ],
  });
  if (choice !== 'signIn' || appState.isLoggedIn) return false;
  appState.openSession(session);
  appState.set('email', owner.email);
  return true;
}

/** Follows the link of a confirmation mail, which also signs its customer in. */
export async function confirmEmailByLink(token: string) {
  const answer = await api.confirmEmail(token);
  if (isResponseError(answer)) return tellRefusal(answer);
  const session = answer.data.identificationResult;
  const ownerAnswer = await api.fetchOwner(session.accessToken);
  const owner = isResponseError(ownerAnswer) ? undefined : ownerAnswer.data.user;
  // The backend may confirm an address and still let nobody in.
  if (!owner && !appState.isLoggedIn) return showErrorToast();
  if (owner && (await takeUp(session, owner))) {
    appState.set('emailConfirmed', true);
    await currentUserStore.fetchUser();
    if (!appState.isLoggedIn) return showErrorToast();
    letIn('createPin');
  }
  toastPresenter({ props: { title: translate('email_has_been_activated'), type: 'success' } });
}
