/*
 * Lays out a raffle campaign as one scrolling page, with a join bar and a tickets sheet beside the
 * scroll view. The campaign object brings both the store and the settings, and the blocks receive
 * it whole. Data is fetched whenever the screen gains focus or the app becomes active, and as an
 * observer the page follows the store's state. A loading view replaces the page during the initial
 * load; after that, missing info adds a retry view at the top of the page.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useCallback, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DisqualifiedCard } from '@/components/cards/DisqualifiedCard';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { useAppTranslation } from '@/localization/i18n';
import { subscribeOnAppLifecycle } from '@/platform/lifecycle';
import { isProduction } from '@/settings';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { HowItWorksBlock, TermsBlock } from './blocks/InfoBlocks';
import { IntroBlock } from './blocks/IntroBlock';
import { JoinBar } from './blocks/JoinBar';
import { PrizeBoard } from './blocks/PrizeBoard';
import { RaffleBlock } from './blocks/RaffleBlock';
import { TasksBlock } from './blocks/TasksBlock';
import { TicketsBlock } from './blocks/TicketsBlock';
import { TopBlock } from './blocks/TopBlock';
import { WinnerBlock } from './blocks/WinnerBlock';
import { WinnersList } from './blocks/WinnersList';
import type { CampaignProps } from './campaign';
import { UserTicketsSheet } from './UserTicketsSheet';

interface CampaignScreenProps extends PropsWithChildren<CampaignProps> {
  /** Names the state in the header of test builds. */
  isStateNamed?: boolean;
}

/** One raffle campaign from its announcement to its winners. Its children stand amid its blocks. */
export const CampaignScreen = observer(function CampaignScreen({
  campaign,
  isStateNamed,
  children,
}: CampaignScreenProps) {
  const t = useAppTranslation();
  const { store } = campaign;
  // The callback must keep its identity between renders: a new function would run the focus effect
  // again, and each fetch that causes a render would start another.
  useFocusEffect(
    useCallback(() => {
      // Stands in braces so that the effect returns nothing. The promise from fetch would
      // otherwise be taken for a cleanup function.
      store.fetch();
    }, [store]),
  );
  // Coming back from the background does not change the navigation focus, so the effect above does
  // not notice it. The subscription is removed on unmount or when the store changes, or old
  // listeners would go on fetching.
  useEffect(() => {
    const subscription = subscribeOnAppLifecycle(['active'], () => store.fetch());
    return () => subscription.remove();
  }, [store]);

  // Decides the place of the intro: someone invited but not taking part sees it high on the page,
  // before the tickets and tasks.
  const isInvited = store.includes('STATE_ACTIVE_NOT_PARTICIPANT');
  // For an active participant the intro moves down, below the children, and it goes away once the
  // state name contains RAFFLE or ENDED. These are substring tests, so renaming a state can
  // silently change what is shown.
  const isWithin =
    store.info?.participant?.status === 'STATUS_ACTIVE' &&
    !store.includes('RAFFLE') &&
    !store.includes('ENDED');
  // Handed to the header as a render function, and only when isStateNamed is set and the build is
  // not a production one.
  const showState = () => <AppText fontFamily="f10w400">{store.state}</AppText>;
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('contest')}
        right={isStateNamed && !isProduction() ? showState : undefined}
      />
      {store.isInitialLoading ? (
        <LoadingView />
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.page} showsVerticalScrollIndicator={false}>
            {!store.info && <FailedView onRetry={store.fetch} />}
            <TopBlock campaign={campaign} />
            <RaffleBlock campaign={campaign} />
            {isInvited && <IntroBlock campaign={campaign} />}
            {store.includes('DISQUALIFICATION') && <DisqualifiedCard icon="ic_disqualified_2" />}
            <TicketsBlock campaign={campaign} />
            <TasksBlock campaign={campaign} />
            <WinnerBlock campaign={campaign} />
            {children}
            {isWithin && <IntroBlock campaign={campaign} />}
            <PrizeBoard campaign={campaign} />
            <WinnersList campaign={campaign} />
            <HowItWorksBlock campaign={campaign} />
            <TermsBlock campaign={campaign} />
          </ScrollView>
          <JoinBar campaign={campaign} />
          <UserTicketsSheet campaign={campaign} />
        </>
      )}
    </View>
  );
});

/**
 * The bottom padding adds the safe area to the usual gap, so the last block can be scrolled clear
 * of the screen's edge.
 */
const styles = StyleSheet.create({
  page: {
    gap: ms(32),
    paddingHorizontal: ms(16),
    paddingBottom: sizes.safeAreaBottom + ms(32),
  },
});
