/*
 * Starts the app and draws it behind a splash until it is ready. On mounting, one effect connects
 * the navigation events, push messages, attribution and the return to the foreground, then runs
 * bootstrap, whose callbacks end the splash and note a return from the system's settings. A second
 * effect waits for the splash to end and the customer to be signed in, and then leads such a
 * return to the profile.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { emitter } from '@/core/navigation/emitter';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { recordPushDiagnostic } from '@/core/push/pushDiagnostics';
import { subscribeOnRichMedia } from '@/core/push/richMediaBridge';
import { startAttribution } from '@/core/reporting/analytics';
import { localAuthStore } from '@/core/session/localAuthStore';
import { setDefaultBack } from '@/platform/backButton';
import { errorReporting } from '@/platform/errorReporting';
import { loadFonts } from '@/theme/loadFonts';
import { AppView } from './AppView';
import { bootstrap } from './bootstrap';
import { followForeground } from './foreground';
import { currentRouteName } from './routeTracking';

recordPushDiagnostic('App started');

function goBack() {
  // False means that nothing was left to go back to.
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

/** After the first link was read from the page's address, and the address cleared. */
const handleBack = () => setDefaultBack(goBack);

export const AppRoot = observer(function AppRoot() {
  const [isSplash, setIsSplash] = useState(true);
  const isLocalAuthRestored = useRef(false);
  const isBiometricReturn = useRef(false);

  useEffect(() => {
    const ends = [
      startAttribution(),
      subscribeOnRichMedia(),
      emitter.on('navigateBack', goBack),
      emitter.on('navigate', (...[name, params]) => {
        // A request that comes before the navigator is ready is dropped, not kept for later.
        if (navigationRef.isReady()) rootNavigation.navigate(name, params as never);
      }),
      followForeground({
        currentScreen: currentRouteName,
        // A function over a ref, since this effect runs once and would hold on to the first value.
        isLocalAuthRestored: () => isLocalAuthRestored.current,
      }),
    ];
    const fonts = loadFonts().catch(errorReporting.captureException);
    bootstrap({
      // Fonts load beside bootstrap, and the splash waits for both. A failed load is reported and
      // doesn't hold it up.
      onEnd: () => fonts.finally(() => setIsSplash(false)),
      onLocalAuthRestored(isReturn) {
        isLocalAuthRestored.current = true;
        isBiometricReturn.current = isReturn;
      },
    });
    return () => {
      for (const end of ends) end();
    };
  }, []);

  const isAuthorized = localAuthStore.loginState === 'authorized';

  // Back from the system's settings, where the customer set a fingerprint up for the app.
  useEffect(() => {
    if (isSplash || !isAuthorized || !isBiometricReturn.current) return;
    // Cleared first, so a later sign-in doesn't lead there again.
    isBiometricReturn.current = false;
    rootNavigation.navigate('ProfileScreen', { scrollTo: 'biometric' });
  }, [isSplash, isAuthorized]);

  return <AppView isStarting={isSplash} onReady={handleBack} />;
});
