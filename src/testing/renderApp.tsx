import { NavigationContainer } from '@react-navigation/native';
import { expect } from 'vitest';
import { BehindMaintenance } from '@/app/BehindMaintenance';
import { RootNavigator } from '@/app/RootNavigator';
import { BaseBottomSheetViewer } from '@/components/sheets/BaseBottomSheetViewer';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { SimpleTextViewSheet } from '@/components/sheets/SimpleTextViewSheet';
import { AlertHost } from '@/components/system/AlertHost';
import { ToastHost } from '@/components/toasts/ToastHost';
import { TradeBottomSheet } from '@/components/trading/TradeBottomSheet';
import { navigationRef } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';
import { type LoginState, localAuthStore } from '@/core/session/localAuthStore';
import { setDefaultLanguage } from '@/localization/i18n';
import { TwoFAVerifyBottomSheet } from '@/screens/security/TwoFAVerifyBottomSheet';
import { render } from './render';

/** Draws the app as it stands in a login state, past the onboarding and without a start-up. */
export async function renderApp(loginState: LoginState) {
  appState.set('didOnboardingShow', true);
  appState.setLanguage('en');
  await setDefaultLanguage();
  localAuthStore.setLoginState(loginState);
  render(
    <>
      <NavigationContainer
        ref={navigationRef}
        documentTitle={{ enabled: false }}
        onUnhandledAction={() => {}}
      >
        <BehindMaintenance>
          <SheetProvider addGlobalSheetView>
            <RootNavigator />
            <TradeBottomSheet />
            <SimpleTextViewSheet />
            <BaseBottomSheetViewer />
            <TwoFAVerifyBottomSheet />
            <ToastHost />
          </SheetProvider>
        </BehindMaintenance>
      </NavigationContainer>
      <AlertHost />
    </>,
  );
  await expect.poll(() => navigationRef.isReady()).toBe(true);
}

/** Name of the route on screen. */
export const routeName = () => navigationRef.getCurrentRoute()?.name;
