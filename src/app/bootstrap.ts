import { AppState } from 'react-native';
import { api } from '@/core/api/Api';
import { connection, isAnswering, waitInternetAtStartup } from '@/core/api/network';
import { recoverSession } from '@/core/api/sessionRecovery';
import { firstPassword } from '@/core/auth/firstPassword';
import { presentState } from '@/core/auth/letIn';
import { initializeSocials } from '@/core/auth/socials';
import { appVersionChecker } from '@/core/build/versionCheck';
import { countryStore } from '@/core/countries/countryStore';
import { deleteCustomerFiles } from '@/core/files/customerFiles';
import { registerPushwoosh, retryPendingPushCleanup } from '@/core/push/pushRegistration';
import { enableAnalytics } from '@/core/reporting/analytics';
import {
  addSentryDiagnosticBreadcrumb,
  setSentryDiagnosticContext,
  setSentryDiagnosticTag,
} from '@/core/reporting/errors';
import { appState } from '@/core/session/appState';
import { dropRevokedFaceId, resumeFaceId } from '@/core/session/biometricUnlock';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore, shouldLogoutWithoutPin } from '@/core/session/localAuthStore';
import { setDefaultLanguage } from '@/localization/i18n';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { errorReporting } from '@/platform/errorReporting';
import { sessionRecording } from '@/platform/sessionRecording';
import { splash } from '@/platform/splash';
import { tabs } from '@/platform/tabs';
import { settings } from '@/settings';
import { fetchScreen } from './lazyScreen';

/** Renews the push registration of a signed-in customer, else finishes what a sign-out left over. */
export function renewPush(reason: 'network' | 'foreground') {
  if (appState.isLoggedIn) registerPushwoosh(reason);
  else retryPendingPushCleanup();
}

/** Resolves once the app is not in the background. */
function waitUntilAppActive() {
  return new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') {
      resolve();
      return;
    }
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });
}

/** The screens that the start most likely leads to arrive while the backend is asked. */
function fetchFirstScreens() {
  const isKnownDevice = appState.getBoolean('didOnboardingShow');
  const signedOut = isKnownDevice ? ['Onboarding', 'ChooseAuthTypeScreen'] : ['Onboarding'];
  const signedIn = firstPassword.isExpected()
    ? [...signedOut, 'SignUpCreatePasswordScreen']
    : ['StartAskPermissionsScreen', 'AppTabs'];
  for (const name of appState.isLoggedIn ? signedIn : signedOut) fetchScreen(name);
}

interface Progress {
  /** The splash gives way to the navigator. */
  onEnd(): void;
  /** The stored PIN and biometric flags are known; tells whether a biometric set-up was resumed. */
  onLocalAuthRestored(isBiometricReturn: boolean): void;
}

/** The start-up: every step in its order, each recorded as a stage for error reports. */
export async function bootstrap({ onEnd, onLocalAuthRestored }: Progress) {
  const startedAt = Date.now();
  let currentStage = 'start';

  function markBootstrapStage(stage: string, extra: Record<string, unknown> = {}) {
    currentStage = stage;
    const elapsedMs = Date.now() - startedAt;
    setSentryDiagnosticTag('app.bootstrap_stage', stage);
    setSentryDiagnosticContext('app.bootstrap', { stage, elapsedMs, ...extra });
    addSentryDiagnosticBreadcrumb('app.bootstrap', stage, { elapsedMs, ...extra });
  }

  /** A fault before the session is known must not keep the customer out. */
  async function attempt(step: () => unknown) {
    try {
      await step();
    } catch (error) {
      errorReporting.captureException(error);
    }
  }

  await attempt(waitUntilAppActive);
  markBootstrapStage('app_foregrounded');
  // Its answer travels while the app reads what it has stored.
  const firstAnswer = isAnswering();
  await attempt(initializeSocials);
  await attempt(() => api.startListenNetwork(() => renewPush('network')));
  attempt(retryPendingPushCleanup);
  attempt(deleteCustomerFiles);

  try {
    markBootstrapStage('network_listener_started', { isReachableNetwork: api.isReachableNetwork });

    appState.restore();
    markBootstrapStage('app_state_restored', {
      isLoggedIn: appState.isLoggedIn,
      hasAppPin: appState.hasAppPin,
      didShowPermissions: appState.didShowPermissions,
    });

    await setDefaultLanguage();
    markBootstrapStage('language_initialized', {
      language: appState.getLanguage(),
      communicationLanguage: appState.getCommunicationLanguage(),
    });

    fetchFirstScreens();
    // On a slow line every answer counts that is waited for after another.
    const countries = countryStore.fetchCountries();
    const firstVersion = api.checkVersion();
    const hadToWait = await waitInternetAtStartup(firstAnswer);
    markBootstrapStage('internet_available');

    const wasLoggedIn = appState.isLoggedIn;
    const recovery = await recoverSession();
    // A refused session takes its PIN, flags and push identity with it.
    if (wasLoggedIn && recovery === 'rejected') appState.logout();
    markBootstrapStage('token_refresh_finished', { isLoggedIn: appState.isLoggedIn });

    // Whatever is left to ask would hold the splash as long as the first call that got no answer.
    const isBackendThere = !connection.isBackendSilent;
    const newestVersion = hadToWait ? undefined : firstVersion;
    const isMoveNext = !isBackendThere || (await appVersionChecker(newestVersion));
    markBootstrapStage('app_version_checked', { isMoveNext });
    if (!isMoveNext) return;

    enableAnalytics();
    markBootstrapStage('analytics_enabled');

    localAuthStore.restore();
    await dropRevokedFaceId();
    onLocalAuthRestored(await resumeFaceId());
    markBootstrapStage('local_auth_restored', {
      hasPasscode: localAuthStore.hasPasscode,
      isUseBiometric: localAuthStore.isUseBiometric,
    });

    if (isBackendThere) await countries;
    markBootstrapStage('countries_fetched');

    sessionRecording.init(settings.clarityProject);
    markBootstrapStage('clarity_initialized');

    // Phones end an app while its customer reads the mail with the code, and another language restarts
    // it: these are no reasons to start over.
    const isExcused =
      firstPassword.isExpected() ||
      appState.getBoolean('awaitsEmailCode') ||
      appState.getBoolean('restartsItself');
    appState.delete('restartsItself');
    const isWithoutPin = appState.isLoggedIn && !appState.hasAppPin && !isExcused;
    // In another tab its customer may be about to choose one.
    if (isWithoutPin && shouldLogoutWithoutPin() && !(await tabs.isOpenElsewhere())) {
      appState.logout();
      markBootstrapStage('logout_missing_pin');
    }

    if (appState.isLoggedIn && isBackendThere) {
      await currentUserStore.fetchUser();
      markBootstrapStage('current_user_fetch_finished', {
        isUserPresent: currentUserStore.isUserPresent,
      });
    }

    localAuthStore.setLoginState(presentState());
    markBootstrapStage('login_state_selected', { loginState: localAuthStore.loginState });

    const { appId, clientId, zendeskUrl } = settings.chat;
    attempt(() => AppModuleManager.initChatSDK({ appId, clientId, zendeskUrl }));
    markBootstrapStage('chat_sdk_initialized');
    markBootstrapStage('bootstrap_finished');
  } catch (error) {
    addSentryDiagnosticBreadcrumb('app.bootstrap', 'Bootstrap failed', {
      stage: currentStage,
      elapsedMs: Date.now() - startedAt,
      errorName: error instanceof Error ? error.name : typeof error,
    });
    errorReporting.captureException(error);
    // The customer must land on a screen that leads on.
    if (localAuthStore.loginState !== 'maintenance') {
      localAuthStore.setLoginState(appState.isLoggedIn ? 'serverUnavailable' : 'unauthorized');
    }
  } finally {
    // However far it came: the PIN lock must ask.
    localAuthStore.restore();
    onEnd();
    await attempt(splash.hide);
  }
}
