import { useRef } from 'react';
import { type OnboardingPage, OnboardingPages } from '@/components/onboarding/OnboardingPages';
import { useBusy } from '@/core/loading/useBusy';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { birthStore } from '../birthStore';
import type { ChristmasTreeType } from '../records';
import { gameStore } from './gameStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    NewYearOnboardingScreen: { selectedTree: ChristmasTreeType };
  }
}

const pages: OnboardingPage[] = [
  { title: 'onboarding_1_4', subtitle: 'onboarding_1_4_subtitle', illustration: 'onboarding_1' },
  { title: 'onboarding_2_4', subtitle: 'onboarding_2_4_subtitle', illustration: 'onboarding_2' },
  { title: 'onboarding_3_4', subtitle: 'onboarding_3_4_subtitle', illustration: 'onboarding_3' },
  { title: 'onboarding_4_4', subtitle: 'onboarding_4_4_subtitle', illustration: 'onboarding_4' },
];

/** Explains the game; its end plants the chosen tree. */
export function NewYearOnboardingScreen() {
  const navigation = useAppNavigation();
  const { selectedTree } = useRouteParams<'NewYearOnboardingScreen'>();
  const { isBusy, run } = useBusy();
  const isPlanted = useRef(false);

  function enter() {
    if (!birthStore.gameInfo?.isJoined || !navigation.isFocused()) return;
    navigation.replace('NewYearGameMainScreen');
  }
  const begin = () => {
    isPlanted.current = true;
    enter();
  };

  async function join() {
    // Planted already, but the game could not be loaded then.
    if (isPlanted.current) await birthStore.fetchGameInfo();
    else if (await gameStore.joining.perform(begin, selectedTree)) return;
    // Refused because there is one already, which was planted elsewhere, it leads to that one.
    enter();
  }

  return (
    <OnboardingPages
      finishTitle="go"
      isFinishing={isBusy}
      onFinish={() => run(join)}
      pages={pages}
    />
  );
}
