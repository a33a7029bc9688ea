import { AppState } from 'react-native';
import { recordPushDiagnostic } from '@/core/push/pushDiagnostics';
import { addSentryDiagnosticBreadcrumb, setSentryDiagnosticTag } from '@/core/reporting/errors';
import { appState } from '@/core/session/appState';
import { dropRevokedFaceId, resumeFaceId } from '@/core/session/biometricUnlock';
import { localAuthStore } from '@/core/session/localAuthStore';
import { renewPush } from './bootstrap';

interface Known {
  currentScreen(): string | undefined;
  /** The stored PIN and biometric flags have been read. */
  isLocalAuthRestored(): boolean;
}

/** Follows the app between foreground and background. Returns the end of it. */
export function followForeground({ currentScreen, isLocalAuthRestored }: Known) {
  let previous = AppState.currentState;
  const subscription = AppState.addEventListener('change', async (next) => {
    const previousAppState = previous;
    previous = next;
    const { isLoggedIn, hasAppPin } = appState;
    setSentryDiagnosticTag('app.foreground_state', next);
    addSentryDiagnosticBreadcrumb('app.state', 'Foreground state changed', {
      previousAppState,
      nextAppState: next,
      currentScreen: currentScreen(),
      loginState: localAuthStore.loginState,
      isLoggedIn,
      hasAppPin,
    });
    recordPushDiagnostic('App state changed', { appState: next, isLoggedIn });
    if (next !== 'active' || previousAppState === 'active') return;
    dropRevokedFaceId();
    if (isLocalAuthRestored()) await resumeFaceId();
    renewPush('foreground');
  });
  return () => subscription.remove();
}
