/*
 * Shows one demo contest as a page of blocks that all read a single ContestDetailsStore, created
 * from the contest name in the route. The screen starts the load on mount, shows a loading view
 * until the first answer is in, and then hands the store to ContestPage. Joining goes through
 * join, which has the store register the customer and tells the rest of the app by the
 * contestJoined event. A first load that leaves no contest sends the customer back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { LoadingView } from '@/components/loading/LoadingView';
import { viewHelpers } from '@/components/system/viewHelpers';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { translate } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import { ListItemContest } from '../list/ListItemContest';
import { ContestDetailsStore } from './ContestDetailsStore';
import { DemoContestDetailsLeaderboardBlock } from './DemoContestDetailsLeaderboardBlock';
import { DemoContestDetailsMetaTraderBlock } from './DemoContestDetailsMetaTraderBlock';
import { DemoContestDetailsWinnersBlock } from './DemoContestDetailsWinnersBlock';
import {
  DemoContestDetailsChooseRightTeamBlock,
  DemoContestDetailsFooter,
  DemoContestDetailsHowItWorksBlock,
  DemoContestDetailsTradingBlock,
  SynteticsGifts,
} from './InformationBlocks';
import {
  DemoContestDetailsAccountClosedBlock,
  DemoContestDetailsDisqualifiedBlock,
  DemoContestDetailsOverBlock,
  DemoContestDetailsParticipantBlock,
  DemoContestDetailsParticipantPlaceBlock,
} from './StateBlocks';
import {
  CHOOSE_TEAM_ANCHOR,
  DemoContestDetailsJoinButton,
  DemoContestDetailsTeamsBannerChooseBlock,
  DemoContestDetailsTeamsBannerEndedBlock,
  DemoContestDetailsTeamsBannerResultsBlock,
} from './TeamBlocks';

/**
 * Merges this screen into the app's route types, which is what lets useRouteParams below know the
 * shape of its params.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    /** A contest of a list, or just its name. */
    ContestDetailsScreen: { contest: { contestName: string } };
  }
}

declare module '@/core/navigation/emitter' {
  interface AppEvents {
    contestJoined: [contestName: string];
  }
}

/**
 * A successful join can emit contestJoined twice, once from the callback and once from the check
 * after it, so listeners must bear a repeat. Only the callback opens the success sheet.
 */
async function join(store: ContestDetailsStore) {
  const tellList = () => emitter.emit('contestJoined', store.contestName);
  await store.registerInContest(() => {
    tellList();
    emitter.emit('showBottomSheetAlertData', {
      icon: 'success_brand',
      scale: 3,
      title: translate('contestRegistrationSuccessTitle'),
      message: translate('contestRegistrationSuccessMessage'),
      buttons: [{ title: translate('contestRegistrationSuccessButton') }],
    });
  });
  // A refusal may tell that it was joined in another tab.
  if (store.participant?.status === 'PAPS_ACTIVE') tellList();
}

/** Every block decides by itself whether it shows. */
const ContestPage = observer(function ContestPage({ store }: { store: ContestDetailsStore }) {
  const scroll = useRef<ScrollView>(null);
  const contest = store.fullModel;
  // After a failed first load the page stays empty while the screen goes back.
  if (!contest) return null;
  const joinWithTeam = () => join(store);
  // In a team contest the card on top can't register anyone before a team is picked, so its button
  // scrolls to the block marked with CHOOSE_TEAM_ANCHOR instead.
  const chooseTeam = () =>
    viewHelpers.scrollToChild({
      scrollViewRef: scroll,
      childNativeID: CHOOSE_TEAM_ANCHOR,
      offset: ms(16),
    });

  // ListItemContest expects the shape used by the lists, so the details are mapped onto it:
  // numWinners becomes winnersCount, and contestName comes from the store. Its button shows
  // progress for regular contests alone, since in a team contest it merely scrolls.
  return (
    <ScrollView
      ref={scroll}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
    >
      <ListItemContest
        hideJoin={!store.canJoin}
        isJoining={store.isRegular && store.isRegistering}
        item={{
          ...contest,
          contestName: store.contestName,
          winnersCount: contest.numWinners,
          participantStatus: contest.participant?.status,
        }}
        onJoinPress={store.isRegular ? joinWithTeam : chooseTeam}
        look={store.fetchDetails}
        place="details"
      />
      <DemoContestDetailsOverBlock store={store} />
      <DemoContestDetailsDisqualifiedBlock store={store} />
      <DemoContestDetailsTeamsBannerEndedBlock store={store} />
      <DemoContestDetailsParticipantPlaceBlock store={store} />
      <DemoContestDetailsTeamsBannerResultsBlock store={store} />
      <DemoContestDetailsParticipantBlock store={store} />
      <DemoContestDetailsMetaTraderBlock store={store} />
      <DemoContestDetailsWinnersBlock store={store} />
      {contest.name === 'synthetics' && <SynteticsGifts contest={contest} />}
      <DemoContestDetailsChooseRightTeamBlock store={store} />
      <DemoContestDetailsTradingBlock store={store} />
      <DemoContestDetailsLeaderboardBlock store={store} />
      <DemoContestDetailsHowItWorksBlock store={store} />
      <DemoContestDetailsTeamsBannerChooseBlock store={store} />
      <DemoContestDetailsAccountClosedBlock store={store} />
      <DemoContestDetailsJoinButton onJoinPress={joinWithTeam} store={store} />
      <DemoContestDetailsFooter />
    </ScrollView>
  );
});

export const ContestDetailsScreen = observer(function ContestDetailsScreen() {
  const navigation = useAppNavigation();
  const { contest } = useRouteParams<'ContestDetailsScreen'>();
  // The initialiser runs once, so the store lives as long as the screen and later changes of the
  // route's params don't replace it.
  const [store] = useState(() => new ContestDetailsStore(contest.contestName));
  useEffect(() => {
    store.fetchDetails();
  }, [store]);
  // Passed without a wrapper, which works because the store binds its methods. It loads again only
  // when the details have grown old.
  useArrival(store.lookAgain);

  // Without the first check, the empty model of a load still running would count as a failure.
  const hasFailed = !store.isInitialLoading && !store.fullModel;
  // Going back waits for focus, so that it can't close another screen lying on top of this one.
  // The callback changes with hasFailed, so a failure that comes while the screen is focused takes
  // effect at once.
  useFocusEffect(
    useCallback(() => {
      if (hasFailed) navigation.goBack();
    }, [hasFailed, navigation]),
  );

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title="Contest" />
      {store.isInitialLoading ? <LoadingView /> : <ContestPage store={store} />}
    </View>
  );
});

const styles = StyleSheet.create({
  content: { gap: ms(16), padding: ms(16), paddingBottom: ms(24) + sizes.safeAreaBottom },
});
