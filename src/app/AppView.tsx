import { NavigationContainer } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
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
import { navigationRef } from '@/core/navigation/navigation';
import { appDirection } from '@/localization/direction';
import { GestureRoot } from '@/platform/GestureRoot';
import { taps } from '@/platform/taps';
import { initialMetrics } from '@/platform/windowInsets';
import { TwoFAVerifyBottomSheet } from '@/screens/security/TwoFAVerifyBottomSheet';
import { AppNavigationTheme, appTheme, clipped, sizes } from '@/theme';
import { BehindMaintenance } from './BehindMaintenance';
import { BehindPinLock } from './BehindPinLock';
import { BehindSheets } from './BehindSheets';
import { DeeplinkHandler } from './DeeplinkHandler';
import { LocalLoginPinScreen } from './LocalLoginPinScreen';
import { RichMediaHost } from './RichMediaHost';
import { RootNavigator } from './RootNavigator';
import { reopenScreens } from './restartHere';
import { trackRoute } from './routeTracking';
import { SplashView } from './SplashView';

interface Props {
  isStarting?: boolean;
  /** The screens are there. */
  onReady?: () => void;
}

function followRoute() {
  trackRoute();
  reopenScreens();
}

/** All that the app draws: its screens, and whatever stands before them. */
export const AppView = observer(function AppView({ isStarting, onReady }: Props) {
  const direction = appDirection();
  // A browser turns rows and start and end styles over by this property; phones do it themselves.
  const directed = { dir: direction } as ViewProps;

  return (
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <GestureRoot style={[appTheme.masterLayout, clipped, { minWidth: sizes.narrowestApp }]}>
        <View
          onStartShouldSetResponderCapture={taps.hear}
          style={appTheme.masterLayout}
          {...directed}
        >
          {isStarting ? (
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
                    followRoute();
                    onReady?.();
                  }}
                  onStateChange={followRoute}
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
