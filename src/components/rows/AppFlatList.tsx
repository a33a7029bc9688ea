import type { Ref } from 'react';
import { type CellRendererProps, FlatList, type FlatListProps, View } from 'react-native';
import { ErrorBoundary } from '@/components/system/ErrorBoundary';

interface AppFlatListProps<Item> extends FlatListProps<Item> {
  ref?: Ref<FlatList<Item>>;
}

const Row = <Item,>({ item, children, cellKey, index, ...rest }: CellRendererProps<Item>) => (
  <View {...rest}>
    <ErrorBoundary retryKey={item}>{children}</ErrorBoundary>
  </View>
);

/** A row that can't be drawn is left out until another record takes its place. */
export const AppFlatList = <Item,>(props: AppFlatListProps<Item>) => (
  <FlatList CellRendererComponent={Row} {...props} />
);
