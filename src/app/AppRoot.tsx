import { NavigationContainer } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CropperHost } from '@/components/documents/CropperHost';
import { BaseBottomSheetViewer } from '@/components/sheets/BaseBottomSheetViewer';
import { BaseLoadingView } from '@/components/sheets/BaseLoadingView';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { SimpleTextViewSheet } from '@/components/sheets/SimpleTextViewSheet';
import { AlertHost } from '@/components/system/AlertHost';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { ToastHost } from '@/components/toasts/ToastHost';
import { TradeBottomSheet } from '@/components/trading/TradeBottomSheet';
import { emitter } from '@/core/navigation/emitter';
import { navigationRef, rootNavigation } from '@/core/navigation/navigation';
import { recordPushDiagnostic } from '@/core/push/pushDiagnostics';
import { subscribeOnRichMedia } from '@/core/push/richMediaBridge';
import { startAttribution } from '@/core/reporting/analytics';
import { localAuthStore } from '@/core/session/localAuthStore';
import { appDirection } from '@/localization/direction';
import { setDefaultBack } from '@/platform/backButton';
import { errorReporting } from '@/platform/errorReporting';
import { GestureRoot } from '@/platform/GestureRoot';
import { taps } from '@/platform/taps';
import { initialMetrics } from '@/platform/windowInsets';
import { TwoFAVerifyBottomSheet } from '@/screens/security/TwoFAVerifyBottomSheet';
import { AppNavigationTheme, appTheme, sizes } from '@/theme';
import { loadFonts } from '@/theme/loadFonts';
import { BehindMaintenance } from './BehindMaintenance';
import { BehindPinLock } from './BehindPinLock';
import { BehindSheets } from './BehindSheets';
import { bootstrap } from './bootstrap';
import { DeeplinkHandler } from './DeeplinkHandler';
import { followForeground } from './foreground';
import { LocalLoginPinScreen } from './LocalLoginPinScreen';
import { RichMediaHost } from './RichMediaHost';
import { RootNavigator } from './RootNavigator';
import { currentRouteName, trackRoute } from './routeTracking';
import { SplashView } from './SplashView';

recordPushDiagnostic('App started');

function goBack() {
  if (!navigationRef.isReady() || !navigationRef.canGoBack()) return false;
  navigationRef.goBack();
  return true;
}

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
        if (navigationRef.isReady()) rootNavigation.navigate(name, params as never);
      }),
      followForeground({
        currentScreen: currentRouteName,
        isLocalAuthRestored: () => isLocalAuthRestored.current,
      }),
    ];
    const fonts = loadFonts().catch(errorReporting.captureException);
    bootstrap({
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
    isBiometricReturn.current = false;
    rootNavigation.navigate('ProfileScreen', { scrollTo: 'biometric' });
  }, [isSplash, isAuthorized]);

  const direction = appDirection();
  // A browser turns rows and start and end styles over by this property; phones do it themselves.
  const directed = { dir: direction } as ViewProps;

  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <GestureRoot style={[appTheme.masterLayout, { minWidth: sizes.narrowestApp }]}>
        <View
          onStartShouldSetResponderCapture={taps.note}
          style={appTheme.masterLayout}
          {...directed}
        >
          {isSplash ? (
            <SplashView />
          ) : (
            <>
              <BehindPinLock>
                <AppStatusBar
                  barStyle="dark-content"
                  backgroundColor={appTheme.colors.backgroundPrimary}
                />
                <NavigationContainer
                  ref={navigationRef}
                  direction={direction}
                  theme={AppNavigationTheme}
                  documentTitle={{ enabled: false }}
                  onReady={() => {
                    trackRoute();
                    // After the first link was read from the page's address, and the address cleared.
                    setDefaultBack(goBack);
                  }}
                  onStateChange={trackRoute}
                  onUnhandledAction={() => {}}
                >
                  <BehindMaintenance>
                    <SheetProvider addGlobalSheetView>
                      <BehindSheets>
                        <RootNavigator />
                      </BehindSheets>
                      <TradeBottomSheet />
                      <SimpleTextViewSheet />
                      <BaseBottomSheetViewer />
                      <DeeplinkHandler />
                      <TwoFAVerifyBottomSheet />
                      <ToastHost />
                    </SheetProvider>
                  </BehindMaintenance>
                </NavigationContainer>
                <BaseLoadingView />
                <RichMediaHost />
                <CropperHost />
              </BehindPinLock>
              <LocalLoginPinScreen />
            </>
          )}
          <AlertHost />
        </View>
      </GestureRoot>
    </SafeAreaProvider>
  );
});
