import { observer } from 'mobx-react-lite';
import type { ReactElement, ReactNode, Ref } from 'react';
import {
  type FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
import { AppFlatList } from '@/components/rows/AppFlatList';
import type { PagedLoad } from '@/core/loading/PagedLoad';
import { ms } from '@/theme';
import { FailedView } from './FailedView';
import { LoadingView } from './LoadingView';

type Passed<Item> = Pick<
  FlatListProps<Item>,
  | 'contentContainerStyle'
  | 'contentInset'
  | 'contentInsetAdjustmentBehavior'
  | 'getItemLayout'
  | 'ItemSeparatorComponent'
  | 'keyboardShouldPersistTaps'
  | 'keyExtractor'
  | 'ListHeaderComponent'
  | 'maxToRenderPerBatch'
  | 'renderItem'
  | 'stickyHeaderIndices'
  | 'style'
  | 'updateCellsBatchingPeriod'
  | 'windowSize'
>;

interface PagedListProps<Item> extends Passed<Item> {
  ref?: Ref<FlatList<Item>>;
  list: Pick<
    PagedLoad<Item>,
    | 'items'
    | 'failure'
    | 'isInitialLoading'
    | 'isRefreshing'
    | 'isLoadingMore'
    | 'isEndReached'
    | 'onRefresh'
    | 'fetchMore'
    | 'retry'
  >;
  /** Says that there is nothing, and what to do about it. */
  empty?: ReactElement;
  /** How many screens ahead the next page is fetched. */
  onEndReachedThreshold?: number;
  /** Stands below the last row that there is. */
  end?: ReactElement;
  /** A pull, where it brings more than the list. */
  onRefresh?: () => void;
}

/** Draws a list that comes in pages: on its way, failed, empty, filled, longer with each scroll. */
export const PagedList = observer(function PagedList<Item>({
  list,
  empty,
  end,
  onRefresh = list.onRefresh,
  onEndReachedThreshold = 1,
  contentContainerStyle,
  ...rest
}: PagedListProps<Item>) {
  const { items, failure, isInitialLoading, isRefreshing, isLoadingMore, fetchMore, retry } = list;
  /** The toolkit waits until the last rows are drawn: after a quick scroll that takes seconds. */
  function noticeEnd({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const ahead = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (items.length > 0 && ahead < onEndReachedThreshold * layoutMeasurement.height) fetchMore();
  }
  const last = list.isEndReached ? end : null;
  const failed = failure ? <FailedView onRetry={retry} /> : null;
  const more = isLoadingMore ? <Spinner style={styles.more} /> : (failed ?? last);
  return (
    <AppFlatList
      {...rest}
      data={items}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      ListEmptyComponent={isInitialLoading ? <LoadingView /> : (failed ?? empty)}
      ListFooterComponent={items.length > 0 ? more : null}
      onEndReached={fetchMore}
      onScroll={noticeEnd}
      onEndReachedThreshold={onEndReachedThreshold}
      refreshControl={<AppRefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}
      showsVerticalScrollIndicator={false}
    />
  );
}) as <Item>(props: PagedListProps<Item>) => ReactNode;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  more: { padding: ms(16) },
});
