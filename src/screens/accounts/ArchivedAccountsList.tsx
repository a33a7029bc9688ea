import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import type { FlatListProps } from 'react-native';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { AppFlatList } from '@/components/rows/AppFlatList';
import type { ArchivedAccount } from '@/core/api/types';
import { ArchivedAccountListItem } from './ArchivedAccountListItem';
import type { ArchivedAccountsStore } from './ArchivedAccountsStore';
import { accountsListContent } from './accountsListContent';

interface ArchivedAccountsListProps extends Pick<FlatListProps<ArchivedAccount>, 'refreshControl'> {
  store: ArchivedAccountsStore;
  /** Above the accounts, when there are any. */
  hint: ReactElement;
  empty: ReactElement;
}

export const ArchivedAccountsList = observer(function ArchivedAccountsList({
  store,
  hint,
  empty,
  refreshControl,
}: ArchivedAccountsListProps) {
  if (store.isInitialLoading) return <LoadingView />;
  if (store.hasFailed) return <FailedView onRetry={store.fetchArchivedAccounts} />;
  return (
    <AppFlatList
      contentContainerStyle={accountsListContent}
      data={store.items}
      keyExtractor={({ accountID }) => String(accountID)}
      ListEmptyComponent={empty}
      ListHeaderComponent={store.items.length > 0 ? hint : null}
      refreshControl={refreshControl}
      renderItem={({ item }) => <ArchivedAccountListItem item={item} store={store} />}
      showsVerticalScrollIndicator={false}
    />
  );
});
