import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { TwoFactorAuthStore } from '@/core/auth/TwoFactorAuthStore';
import { type RouteName, useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { ProfileStore } from '@/screens/profile/ProfileStore';
import { ProfileTabContext } from '@/screens/profile/ProfileTabContext';
import { ProfileTabRoot } from '@/screens/profile/ProfileTabRoot';
import { holdScreens } from './lazyScreen';
import { profileTab } from './routes';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ProfileScreen: Params | undefined;
  }
}

const Stack = createNativeStackNavigator();

interface Params {
  /** What a link wants to see of the profile. */
  deeplinkScreen?: string;
  scrollTo?: string;
  /** A screen of the profile's own stack. */
  screen?: RouteName;
}

/** Screens of the profile's own stack that a link may open. */
const linkedScreens: Partial<Record<string, RouteName>> = {
  verification: 'ProfileVerificationScreen',
  loginHistory: 'ProfileLoginHistoryScreen',
};

/** The profile: a stack of its own, over what its screens share. */
export function ProfileTabScreen() {
  const navigation = useAppNavigation();
  const { deeplinkScreen = '', scrollTo } = useRouteParams<'ProfileScreen'>() ?? {};
  const [shared] = useState(() => ({
    profileStore: new ProfileStore(),
    twoFAStore: new TwoFactorAuthStore(),
    scrollTo,
  }));

  const load = useEffectEvent(async () => {
    const { profileStore } = shared;
    await profileStore.fetchProfile();
    if (!profileStore.profile || !navigation.isFocused()) return;
    const screen = linkedScreens[deeplinkScreen];
    if (screen) navigation.navigate('ProfileScreen', { screen });
    if (deeplinkScreen === 'changePassword') {
      navigation.navigate('ProfileChangePasswordScreen', {
        profileStore: profileStore.passwordStore,
      });
    }
  });
  useEffect(() => {
    load();
  }, []);
  // From the screens that change the security settings, too.
  useArrival(shared.profileStore.comeBack);

  return (
    <ProfileTabContext value={shared}>
      <Stack.Navigator layout={holdScreens} screenOptions={{ headerShown: false }}>
        <Stack.Screen name="_ProfileTabScreen" component={ProfileTabRoot} />
        {profileTab.map(({ name, component, options }) => (
          <Stack.Screen key={name} name={name} getComponent={component} options={options} />
        ))}
      </Stack.Navigator>
    </ProfileTabContext>
  );
}
