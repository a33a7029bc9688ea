import { NavigationContainer } from '@react-navigation/native';
import { expect, vi } from 'vitest';
import { BaseBottomSheetViewer } from '@/components/sheets/BaseBottomSheetViewer';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { AlertHost } from '@/components/system/AlertHost';
import { ToastHost } from '@/components/toasts/ToastHost';
import { RootNavigator } from '@/core/app/RootNavigator';
import { type LoginState, localAuthStore } from '@/core/localAuthStore';
import { navigationRef } from '@/core/navigation';
import { setDefaultLanguage } from '@/localization/i18n';
import { TwoFAVerifyBottomSheet } from '@/screens/security/TwoFAVerifyBottomSheet';
import { render } from './render';

/** The screens of a login state, with sheets, toasts and alerts. */
export async function renderApp(state: LoginState) {
  await setDefaultLanguage();
  localAuthStore.setLoginState(state);
  render(
    <>
      <NavigationContainer ref={navigationRef} onUnhandledAction={() => {}}>
        <SheetProvider>
          <RootNavigator />
          <BaseBottomSheetViewer />
          <TwoFAVerifyBottomSheet />
          <ToastHost />
        </SheetProvider>
      </NavigationContainer>
      <AlertHost />
    </>,
  );
  await vi.waitFor(() => expect(navigationRef.isReady()).toBe(true));
}

/** Name of the route on screen. */
export const routeName = () => navigationRef.getCurrentRoute()?.name;
