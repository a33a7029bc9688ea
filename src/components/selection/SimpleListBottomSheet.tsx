import { observer } from 'mobx-react-lite';
import type { ReactElement } from 'react';
import { type FlatListProps, StyleSheet } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { NothingFound } from '@/components/loading/NothingFound';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { ms, sizes } from '@/theme';
import { SimpleBottomSheetListItem } from './SimpleBottomSheetListItem';
import { SimpleListLoadingBottomSheet } from './SimpleListLoadingBottomSheet';
import { useListRole } from './useListRole';

export interface SimpleListItem {
  id: string | number;
  /** A translation key or a finished text. */
  title: string;
  sign?: string;
  selected?: boolean;
}

interface SimpleListBottomSheetProps<Item extends SimpleListItem>
  extends Pick<FlatListProps<Item>, 'keyboardShouldPersistTaps' | 'scrollEnabled'> {
  items: readonly Item[];
  /** Receives the row's position in the shown list. */
  onSubmit: (index: number, item: Item) => void;
  isLoading?: boolean;
  header?: ReactElement | null;
  /** Leaves out the letter badges. */
  hideIcon?: boolean;
  /** Draws a row in place of the standard one, its press included. */
  onRenderItem?: (item: Item, index: number) => ReactElement | null;
  /** Which items are listed. */
  renderItem?: (item: Item) => boolean;
}

export const SimpleListBottomSheet = observer(function SimpleListBottomSheet<
  Item extends SimpleListItem,
>({
  items,
  onSubmit,
  isLoading,
  header,
  hideIcon,
  onRenderItem,
  renderItem,
  ...list
}: SimpleListBottomSheetProps<Item>) {
  const listRole = useListRole();
  if (isLoading) return <SimpleListLoadingBottomSheet />;
  const rows = renderItem ? items.filter(renderItem) : items.slice();
  return (
    <AppFlatList
      {...list}
      // Rows of the caller's are no options.
      {...(onRenderItem || rows.length === 0 ? undefined : listRole)}
      contentContainerStyle={styles.content}
      data={rows}
      ItemSeparatorComponent={Separator}
      keyExtractor={(item, index) => `${item.id}-${index}`}
      ListEmptyComponent={NothingFound}
      ListFooterComponent={Footer}
      ListHeaderComponent={header}
      renderItem={({ item, index }) =>
        onRenderItem ? (
          onRenderItem(item, index)
        ) : (
          <SimpleBottomSheetListItem
            hideIcon={hideIcon}
            onPress={() => onSubmit(index, item)}
            selected={item.selected}
            sign={item.sign}
            title={item.title}
          />
        )
      }
      showsVerticalScrollIndicator={false}
      style={styles.list}
    />
  );
});

const Separator = () => <AppDivider color="gray400" />;
const Footer = () => <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} />;

const styles = StyleSheet.create({
  // As high as its rows, up to the height of the sheet.
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: ms(16) },
});
