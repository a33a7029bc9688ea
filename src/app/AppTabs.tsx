/*
 * Draws the tabs of the signed-in app and keeps them hidden until the PIN lock has had its say. On
 * mounting it asks by an event either for the lock or, after a PIN was just created, for the
 * popup. The lock answers with an event of its own: while it is presented the tab bar is gone, and
 * the cover drawn over Home is taken away for good. The other tabs load their code on demand, and
 * are fetched ahead.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { AppStatusBar } from '@/components/system/AppStatusBar';
import { emitter } from '@/core/navigation/emitter';
import type { AppNavigation } from '@/core/navigation/navigation';
import { currentUserStore } from '@/core/session/currentUserStore';
import { localAuthStore, shouldAskPin } from '@/core/session/localAuthStore';
import { requireAiConsent } from '@/screens/assistant/aiConsent';
import { HomeTab } from '@/screens/home/HomeTab';
import { isPinJustCreated, shouldSkipEmitter } from '@/screens/security/shouldSkipEmitter';
import { appTheme, sizes } from '@/theme';
import { fetchAhead, holdScreens } from './lazyScreen';
import { pinLock } from './pinLock';
import { authorizedStack, initialStack, profileTab, tabStack, traderTab } from './routes';
import './places';
import { TabBar } from './TabBar';

const Tab = createBottomTabNavigator();

const popupDelayMs = 500;

/**
 * Stops the navigator from switching to the tab and opens the chat as a screen instead, once
 * consent is given. The open tab stays as it was.
 */
const opensAssistant = ({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) => ({
  tabPress(event: { preventDefault: () => void }) {
    event.preventDefault();
    requireAiConsent(() => navigation.navigate('ChatScreen', {}));
  },
});

/** The navigator only covers the tabs that aren't open: no key may reach them. */
function TabPage({ children }: PropsWithChildren) {
  // The cast is needed as React Native's types don't know the browser's inert, which takes a page
  // out of reach of focus and touch.
  const browserProps = { inert: !useIsFocused() } as ViewProps;
  return (
    <View style={appTheme.masterLayout} {...browserProps}>
      {children}
    </View>
  );
}

/** The first screen of the signed-in app. Nothing of it shows before the PIN lock has opened. */
export const AppTabs = observer(function AppTabs() {
  // Only looked at here: a drawing that is broken off and begun anew must find it still.
  const [isPinNew] = useState(isPinJustCreated);
  // Worked out before the first drawing, so that the bar can't flash up. A PIN created a moment
  // ago doesn't lock.
  const [isLocked, setLocked] = useState(
    () => shouldAskPin() && localAuthStore.hasPasscode && !isPinNew,
  );
  // Once the lock stands it covers them by itself, and opens on a home tab that is drawn.
  const [isCovered, setCovered] = useState(isLocked && !pinLock.isPresented);

  useEffect(
    () =>
      // Last what a sign-out leads to.
      fetchAhead([...tabStack, ...authorizedStack, ...traderTab, ...profileTab, ...initialStack]),
    [],
  );
  // Stands before the effect that asks for the PIN, as effects run in their order: an answer given
  // at once would otherwise be missed.
  useEffect(
    () =>
      emitter.on('localAuthPinPresentationChanged', (isPresented) => {
        setLocked(isPresented);
        // Also when the lock closes, and nothing sets it again.
        setCovered(false);
      }),
    [],
  );
  useEffect(() => {
    shouldSkipEmitter();
    if (!isPinNew) {
      emitter.emit('showAuthPinIfNeed');
      return;
    }
    // Dropped if the tabs go away within the half second, so no popup comes up over a signed-out
    // app.
    const timer = setTimeout(() => emitter.emit('presentContentKitPopup'), popupDelayMs);
    return () => clearTimeout(timer);
  }, [isPinNew]);

  const { backgroundPrimary } = appTheme.colors;
  return (
    <View style={appTheme.masterLayout}>
      <AppStatusBar barStyle="dark-content" backgroundColor={backgroundPrimary} />
      <Tab.Navigator
        initialRouteName="HomeTab"
        layout={(props) => (
          <>
            {holdScreens(props)}
            {!isLocked && <TabBar {...props} />}
          </>
        )}
        screenLayout={({ children }) => <TabPage>{children}</TabPage>}
        screenOptions={{ headerShown: false, tabBarStyle: { height: sizes.tabBarHeight } }}
        tabBar={() => null}
      >
        <Tab.Screen name="HomeTab" component={HomeTab} />
        {tabStack
          .filter(({ name }) => name !== 'PaymentsTab2' || currentUserStore.hasChatPermission)
          .map(({ name, component }) => (
            <Tab.Screen
              key={name}
              name={name}
              getComponent={component}
              listeners={name === 'PaymentsTab2' ? opensAssistant : undefined}
            />
          ))}
      </Tab.Navigator>
      {isCovered && <View style={[styles.cover, { backgroundColor: backgroundPrimary }]} />}
    </View>
  );
});

/**
 * Drawn after the navigator, the cover fills the whole view above it.
 */
const styles = StyleSheet.create({ cover: StyleSheet.absoluteFill });
