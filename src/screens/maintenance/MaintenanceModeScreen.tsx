import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { api } from '@/core/api/Api';
import { presentState } from '@/core/auth/letIn';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore } from '@/core/session/localAuthStore';
import { FittingPicture } from '@/icons/FittingPicture';
import { subscribeOnAppLifecycle } from '@/platform/lifecycle';
import { AppText, appTheme, ms, Spacer, sizes } from '@/theme';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    MaintenanceModeScreen: undefined;
  }
}

// Shown while nothing else can be: these texts stay English in every language.
const maintenance = {
  title: "We'll be back soon…",
  message:
    'We are performing technical maintenance to improve your experience. The Velmora app is temporarily unavailable. Thanks for your patience!',
};
const unavailable = {
  title: 'No connection to the server',
  message:
    'We could not reach Velmora. Your connection may be unstable, or the service is busy. Your account is safe — please try again.',
};

/** How long the screen waits before it looks again by itself. */
const recheckMs = 15_000;

/** Without a session the customer's record would be refused. */
const isServerBack = async () =>
  appState.isLoggedIn
    ? currentUserStore.fetchUser()
    : (await api.checkVersion()).type === 'success';

/** Leads back to what was interrupted, else on to where the customer may be. */
async function checkServer() {
  if (!(await isServerBack())) return;
  // Another check may have let the customer in already.
  if (!['maintenance', 'serverUnavailable'].includes(localAuthStore.loginState)) return;
  localAuthStore.setLoginState(localAuthStore.interruptedState ?? presentState());
}

export const MaintenanceModeScreen = observer(function MaintenanceModeScreen() {
  const [isChecking, setIsChecking] = useState(false);
  const { title, message } =
    localAuthStore.loginState === 'maintenance' ? maintenance : unavailable;

  async function check() {
    setIsChecking(true);
    try {
      await checkServer();
    } finally {
      setIsChecking(false);
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: `check` keeps nothing of a drawing
  useEffect(() => {
    const subscription = subscribeOnAppLifecycle(['active'], check);
    return () => subscription.remove();
  }, []);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as above
  useEffect(() => {
    if (isChecking) return;
    const timer = setTimeout(check, recheckMs);
    return () => clearTimeout(timer);
  }, [isChecking]);

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader hideBack />
      <View style={styles.content}>
        <AppText accessibilityRole="header" fontFamily="f28w500" textAlign="center">
          {title}
        </AppText>
        <Spacer vertical={ms(12)} />
        <AppText textAlign="center">{message}</AppText>
        <FittingPicture icon="deposite_pending" />
        <PrimaryButton
          title="Try again"
          isLoading={isChecking}
          onPress={check}
          style={{ marginBottom: Math.max(sizes.safeAreaBottom, ms(16)) }}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: ms(16) },
});
