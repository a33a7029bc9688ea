import { useEffect, useState } from 'react';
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
  const [wasShown] = useState(() => appState.getBoolean('didOnboardingShow'));

  useEffect(() => {
    if (wasShown) navigation.replace('ChooseAuthTypeScreen');
  }, [wasShown, navigation]);

  function finish() {
    appState.set('didOnboardingShow', true);
    navigation.replace('ChooseAuthTypeScreen');
  }

  if (wasShown) return null;
  return <OnboardingPages finishTitle="start" onFinish={finish} pages={pages} />;
}
