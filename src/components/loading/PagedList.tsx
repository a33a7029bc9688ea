import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, type Ref, useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListProps, StyleSheet, type ViewToken } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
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
  | 'onEndReachedThreshold'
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
    | 'onRefresh'
    | 'fetchMore'
    | 'retry'
  >;
  /** Says that there is nothing, and what to do about it. */
  empty?: ReactElement;
  /** A pull, where it brings more than the list. */
  onRefresh?: () => void;
}

/**
 * Where the heights are known, a quick finger is at the end before the last rows are drawn, which a
 * browser's list takes for no end at all.
 */
function useNoticeEnd(list: Pick<PagedLoad<unknown>, 'items' | 'fetchMore'>) {
  const shown = useRef(list);
  useEffect(() => {
    shown.current = list;
  }, [list]);
  const [noticeEnd] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    const { items, fetchMore } = shown.current;
    if (items.length > 0 && viewableItems.at(-1)?.index === items.length - 1) fetchMore();
  });
  return noticeEnd;
}

/** Draws a list that comes in pages: on its way, failed, empty, filled, longer with each scroll. */
export const PagedList = observer(function PagedList<Item>({
  list,
  empty,
  onRefresh = list.onRefresh,
  onEndReachedThreshold = 1,
  contentContainerStyle,
  ...rest
}: PagedListProps<Item>) {
  const { items, failure, isInitialLoading, isRefreshing, isLoadingMore, retry } = list;
  const noticeEnd = useNoticeEnd(list);
  const failed = failure ? <FailedView onRetry={retry} /> : null;
  return (
    <FlatList
      {...rest}
      data={items}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      ListEmptyComponent={isInitialLoading ? <LoadingView /> : (failed ?? empty)}
      ListFooterComponent={
        isLoadingMore ? <Spinner style={styles.more} /> : items.length > 0 ? failed : null
      }
      onEndReached={list.fetchMore}
      onViewableItemsChanged={noticeEnd}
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
