import { type AppNavigation, type RouteName, resetTo } from '@/core/navigation/navigation';
import { didAskNotifications } from '@/core/push/notificationPermission';
import { shouldShowAppTransparency } from '@/core/reporting/trackingPermission';
import { appState } from '@/core/session/appState';
import { isFaceIDAvailable } from '@/core/session/biometricUnlock';
import { localAuthStore } from '@/core/session/localAuthStore';
import { errorReporting } from '@/platform/errorReporting';

function record(message: string, data?: Record<string, unknown>) {
  errorReporting.addBreadcrumb({
    category: 'auth.permissions',
    type: 'navigation',
    level: 'info',
    message,
    data,
  });
}

async function findDueQuestion(): Promise<{ screen: RouteName; name: string } | undefined> {
  if (!(await didAskNotifications()) && !appState.getBoolean('didAskNotifications')) {
    return { screen: 'EnableNotificationPermissionsScreen', name: 'notification' };
  }
  if (await shouldShowAppTransparency()) {
    return { screen: 'EnableAppTransparencyPermissionsScreen', name: 'app transparency' };
  }
  // Biometrics stand in for the app PIN, so there is nothing to ask without one.
  const mayAsk = appState.hasAppPin && !appState.getBoolean('didAskBiometric');
  if (mayAsk && (await isFaceIDAvailable())) {
    return { screen: 'EnableFaceIdPermissionsScreen', name: 'biometric' };
  }
}

/** Shows the next permission question that is due, else opens the signed-in app. */
export async function askPermissionsIfNeed(navigation: Pick<AppNavigation, 'dispatch'>) {
  record('Checking post-auth permission flow', {
    didAskNotifications: appState.getBoolean('didAskNotifications'),
    didAskBiometric: appState.getBoolean('didAskBiometric'),
    hasAppPin: appState.hasAppPin,
  });
  // What the device can't tell is not asked either.
  const question = await findDueQuestion().catch(errorReporting.captureException);
  // The session can end while the device is asked.
  if (!appState.isLoggedIn) return false;
  errorReporting.setTag('auth.permissions_target', question?.screen ?? 'authorized');
  if (question) {
    record(`Navigating to ${question.name} permissions screen`);
    // No way leads back to a PIN that is set, or to a question that is answered.
    resetTo(navigation, question.screen);
    return true;
  }
  record('Permission flow completed, switching to authorized state');
  localAuthStore.setLoginState('authorized');
  return false;
}
