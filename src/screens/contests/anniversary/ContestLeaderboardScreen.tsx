import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { WidePicture } from '@/components/pictures/WidePicture';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { currentUserStore } from '@/core/session/currentUserStore';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { ContestFinishedHeader } from './ContestFinishedHeader';
import { HeaderContest } from './ContestHeader';
import type { ContestStore } from './ContestStore';
import { ContestTab } from './ContestTab';
import type { AnniversaryContestInfo } from './contestApi';
import { FinishContest } from './FinishContest';
import { HowItWorks } from './HowItWorks';
import { LeaderboardItem, LeaderboardTopItem } from './LeaderboardItems';
import { PointHeader } from './PointHeader';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    ContestLeaderboardScreen: { store: ContestStore };
  }
}

function MonneyBanner() {
  const t = useAppTranslation();
  return (
    <View style={styles.money}>
      <WidePicture icon="illustration_contest_money_banner" isSymmetric />
      <AppText fontFamily="f16w500" textAlign="center" style={styles.moneyText}>
        {t('morePoints')}
      </AppText>
    </View>
  );
}

function FirstJoin() {
  const t = useAppTranslation();
  return (
    <View style={styles.first}>
      <IconView icon="first" scale={2} />
      <AppText fontFamily="f22w500" textAlign="center">
        {t('youFirstJoin')}
      </AppText>
      <AppText fontFamily="f16w400" textAlign="center">
        {t('leaderboardSoon')}
      </AppText>
      <AppText fontFamily="f16w400" textAlign="center">
        {t('hurryUp')}
      </AppText>
    </View>
  );
}

interface ContentProps {
  store: ContestStore;
  info: AnniversaryContestInfo;
}

const ListHeader = observer(function ListHeader({ store, info }: ContentProps) {
  const t = useAppTranslation();
  const { contest, participant, leaderboard } = info;
  const isFinal = contest.status === 'STATUS_RAFFLE' || contest.status === 'STATUS_FINISHED';
  return (
    <View style={styles.header}>
      {isFinal ? (
        <ContestFinishedHeader info={participant} raffleLink={contest.raffleLink} />
      ) : (
        <>
          <HeaderContest />
          <AppText fontFamily="f22w500" textAlign="center" style={styles.welcome}>
            {t('welcomeAboard', { name: currentUserStore.firstOrLastName })}
          </AppText>
          <PointHeader info={participant} />
          {participant.isMadeDeposit && <MonneyBanner />}
        </>
      )}
      {!participant.isMadeDeposit && !leaderboard && <FirstJoin />}
      <ContestTab store={store} />
    </View>
  );
});

const Leaderboard = observer(function Leaderboard({ store, info }: ContentProps) {
  // A lone list stands below a title, where no tab could be chosen.
  const isTop = store.selectedContestTabs === 'LEADERBOARD' && !!info.leaderboard;
  const Row = isTop ? LeaderboardTopItem : LeaderboardItem;
  return (
    <AppFlatList
      contentContainerStyle={styles.content}
      data={(isTop ? info.leaderboard : info.rating)?.items ?? []}
      keyExtractor={(_, index) => `${store.selectedContestTabs}${index}`}
      ListFooterComponent={
        info.contest.status === 'STATUS_ACTIVE' ? <HowItWorks isJoinScreen={false} /> : null
      }
      ListHeaderComponent={<ListHeader info={info} store={store} />}
      refreshControl={
        <AppRefreshControl onRefresh={store.refresh} refreshing={store.isRefreshing} />
      }
      renderItem={({ item }) => <Row info={item} />}
      showsVerticalScrollIndicator={false}
    />
  );
});

const Content = observer(function Content({ store }: { store: ContestStore }) {
  const info = store.contestData;
  if (!info) {
    if (!store.hasFailed) return <LoadingView />;
    return (
      <ScrollView
        contentContainerStyle={styles.failed}
        refreshControl={
          <AppRefreshControl onRefresh={store.refresh} refreshing={store.isRefreshing} />
        }
      >
        <FailedView onRetry={store.refresh} />
      </ScrollView>
    );
  }
  const { status } = info.participant;
  const isOver = info.contest.status === 'STATUS_SUMMARIZING';
  if (isOver || status === 'STATUS_BANNED' || status === 'STATUS_UNREGISTERED') {
    return <FinishContest />;
  }
  return <Leaderboard info={info} store={store} />;
});

/** The anniversary contest for those who take part, and its results. */
export function ContestLeaderboardScreen() {
  const t = useAppTranslation();
  const { store } = useRouteParams<'ContestLeaderboardScreen'>();
  useArrival(store.lookAgain);
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('anniversaryContest')} />
      <Content store={store} />
    </View>
  );
}

const styles = StyleSheet.create({
  failed: { flexGrow: 1 },
  content: { gap: ms(12), padding: ms(16), paddingBottom: ms(30) + sizes.safeAreaBottom },
  header: { gap: ms(16), marginBottom: ms(4) },
  welcome: { marginVertical: ms(16) },
  money: {
    height: ms(70),
    justifyContent: 'center',
    borderRadius: ms(12),
    overflow: 'hidden',
    backgroundColor: '#FFCB3E',
  },
  moneyText: { marginHorizontal: '24%' },
  first: {
    alignItems: 'center',
    gap: ms(12),
    padding: ms(24),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.eucalyptus200,
  },
});
