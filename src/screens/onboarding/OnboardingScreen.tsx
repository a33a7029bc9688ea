import { StackActions, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { type OnboardingPage, OnboardingPages } from '@/components/onboarding/OnboardingPages';
import { useAppNavigation } from '@/core/navigation/navigation';
import { appState } from '@/core/session/appState';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    Onboarding: undefined;
  }
}

const pages: OnboardingPage[] = [
  { title: 'onboarding1Title', subtitle: 'onboarding1Subtitle', illustration: 'velmora' },
  { title: 'onboarding2Title', subtitle: 'onboarding2Subtitle', illustration: 'trading' },
  { title: 'onboarding3Title', subtitle: 'onboarding3Subtitle', illustration: 'safety' },
  { title: 'onboarding4Title', subtitle: 'onboarding4Subtitle', illustration: 'transaction' },
];

/** Four pages that a new install shows once, before the welcome screen. */
export function OnboardingScreen() {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  // A link may have opened a form above it, which stays.
  const leave = useCallback(
    () =>
      navigation.dispatch({
        ...StackActions.replace('ChooseAuthTypeScreen'),
        source: key,
        target: navigation.getState().key,
      }),
    [navigation, key],
  );
  const [wasShown] = useState(() => appState.getBoolean('didOnboardingShow'));

  useEffect(() => {
    if (wasShown) leave();
  }, [wasShown, leave]);

  function finish() {
    appState.set('didOnboardingShow', true);
    leave();
  }

  if (wasShown) return null;
  return <OnboardingPages finishTitle="start" onFinish={finish} pages={pages} />;
}
