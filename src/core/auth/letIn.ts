import { rootNavigation } from '../navigation/navigation';
import { appState } from '../session/appState';
import { currentUserStore, isEmailConfirmed } from '../session/currentUserStore';
import {
  type LoginState,
  localAuthStore,
  resolveBootstrapLoginState,
} from '../session/localAuthStore';
import { firstPassword } from './firstPassword';

/** How far the customer has come, by what the device and the backend know. */
export const presentState = () =>
  resolveBootstrapLoginState({
    isLoggedIn: appState.isLoggedIn,
    hasPassword: !firstPassword.isExpected(),
    hasPin: appState.hasAppPin,
    isUserPresent: currentUserStore.isUserPresent,
    isEmailConfirmed: isEmailConfirmed(),
    isMaintenance: localAuthStore.loginState === 'maintenance',
  });

/** Leads a customer who has just signed in to the next state, or to the password that is missing. */
export function letIn(next: LoginState) {
  if (!firstPassword.isExpected()) return localAuthStore.setLoginState(next);
  localAuthStore.setLoginState('unauthorized');
  rootNavigation.navigate('SignUpCreatePasswordScreen');
}
