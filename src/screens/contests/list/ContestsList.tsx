/*
 * Shows the ongoing or the finished contests of one store. Both exported lists hand a shared list
 * their load, their items and their own empty view, and it chooses between a loading view, a
 * failure with a retry, the empty view and the cards. A press on a card opens the contest's
 * details, and each card can ask for the same list anew.
 */
import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppFlatList } from '@/components/rows/AppFlatList';
import type { Load } from '@/core/loading/Load';
import { useAppNavigation } from '@/core/navigation/navigation';
import { ms, sizes } from '@/theme';
import type { DemoContest, DemoContestsAnswer } from '../contestsApi';
import type { AllContestsStore } from './AllContestsStore';
import { EmptyContestView } from './EmptyContestView';
import { ListItemContest } from './ListItemContest';

interface ContestsListProps {
  load: Load<DemoContestsAnswer>;
  items: DemoContest[];
  empty: ReactElement;
}

const ContestsList = observer(function ContestsList({ load, items, empty }: ContestsListProps) {
  const navigation = useAppNavigation();
  if (load.isInitialLoading) return <LoadingView />;
  // The failure is looked at only when there is nothing to list. While there are items, they stay
  // on the screen whatever the load reports.
  if (items.length === 0) {
    return load.failure ? <FailedView onRetry={() => load.load()} /> : empty;
  }
  const open = (contest: DemoContest) => navigation.navigate('ContestDetailsScreen', { contest });
  return (
    <AppFlatList
      contentContainerStyle={styles.content}
      data={items}
      initialNumToRender={4}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ contestName }) => contestName}
      renderItem={({ item }) => (
        <ListItemContest item={item} look={load.load} place="list" onJoinPress={open} />
      )}
      showsVerticalScrollIndicator={false}
    />
  );
});

export const ContestsOngoingList = observer(function ContestsOngoingList({
  store,
}: {
  store: AllContestsStore;
}) {
  return (
    <ContestsList
      empty={<EmptyContestView description="emptyContestsOngoingDescription" />}
      items={store.activeContests}
      load={store.active}
    />
  );
});

export const ContestsFinishedList = observer(function ContestsFinishedList({
  store,
}: {
  store: AllContestsStore;
}) {
  // Only entries that begin with `filter.` count here, so a changed sort order alone still gets
  // the plain text without a reset. `resetFilters` can be handed over bare because the store binds
  // its methods.
  const empty = store.isFiltered ? (
    <EmptyContestView
      title="emptySearchTransactionsList"
      description="noContestsFoundDescription"
      onReset={store.resetFilters}
    />
  ) : (
    <EmptyContestView description="emptyContestsFinishedDescription" />
  );
  return <ContestsList empty={empty} items={store.finishedContests} load={store.finished} />;
});

const styles = StyleSheet.create({
  content: { gap: ms(16), padding: ms(16), paddingBottom: ms(16) + sizes.safeAreaBottom },
});
