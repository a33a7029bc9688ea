/*
 * Shows the transactions of a store page by page under the titles of their days, and opens a sheet
 * with the details of a pressed one. The store owns the items, the filter and the running
 * cancellations; the view itself remembers just the sheet and the id it was last opened for. A
 * press passes the transaction to the sheet, and a cancellation goes from there through the view
 * to the store and comes back as true or false. While the screen has focus, the view also asks the
 * store to look again when money has moved.
 */
import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { memo, useCallback, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { PagedList } from '@/components/loading/PagedList';
import { SectionHeader } from '@/components/rows/SectionHeader';
import { SectionListHeader } from '@/components/rows/SectionListHeader';
import {
  tabScreenContentPaddingBottom,
  tabScreenScrollInsetProps,
} from '@/components/screen/tabScreenInsets';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import type { BackendId } from '@/core/accounts/types';
import type { Transaction } from '@/core/api/types';
import { emitter } from '@/core/navigation/emitter';
import { useArrival } from '@/core/navigation/useArrival';
import type { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { layOutByDays } from './layOutByDays';
import { TransactionDetailBottomSheet } from './TransactionDetailBottomSheet';
import { TransactionListItem, type TransactionListItemProps } from './TransactionListItem';
import { TransactionsEmptyListState, type TransactionsPlace } from './TransactionsEmptyListState';
import { TransactionsFiltersButton } from './TransactionsFiltersButton';

interface TransactionsListViewProps {
  store: TransactionsStore;
  placeType: TransactionsPlace;
  /** The list stands on a tab of the app. */
  isTabScreen?: boolean;
  /** The screen's own header carries the title and the filter button. */
  headerHidden?: boolean;
  /** The press of the title. */
  onPress?: () => void;
  /** The empty list's offer. */
  onDepositPress?: () => void;
  /** What else a pull brings. */
  onRefresh?: () => void;
}

/**
 * The title of a day is drawn inside its first row and is no item of its own. So the index of an
 * item is also its index in beginsDay, and no second numbering is needed.
 */
const TransactionRow = memo(function TransactionRow({
  beginsDay,
  ...item
}: TransactionListItemProps & { beginsDay?: boolean }) {
  return (
    <>
      {beginsDay && (
        <SectionListHeader title={formatSeconds(item.transaction.createdTs, 'dd MMMM yyyy')} />
      )}
      <TransactionListItem {...item} />
    </>
  );
});

/** The history of a store by days, with the details of each transaction. */
export const TransactionsListView = observer(function TransactionsListView({
  store,
  placeType,
  isTabScreen,
  headerHidden,
  onPress,
  onDepositPress,
  onRefresh,
}: TransactionsListViewProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle<Transaction>>(null);
  // Kept in a ref, since an answer that arrives later must see the latest id and not the one of an
  // older render.
  const opened = useRef<BackendId>(undefined);
  // Stays the same function between renders, so that memoised rows are not drawn again whenever
  // the list is.
  const open = useCallback((transaction: Transaction) => {
    opened.current = transaction.id;
    sheet.current?.present(transaction);
  }, []);
  const { items, cancelling } = store;
  // Worked out anew when the store hands over another array. Both results belong to the same
  // items, and the row heights they describe include the titles of the days.
  const { beginsDay, getItemLayout } = useMemo(() => layOutByDays(items), [items]);

  useArrival(store.fetchTransactionsOnFocus);
  // Without useCallback the effect would unsubscribe and subscribe again with each render. What
  // emitter.on returns is the cleanup that runs when the screen loses focus.
  useFocusEffect(useCallback(() => emitter.on('moneyMoved', store.lookAgain), [store]));

  /** Unless the customer reads another one by now. */
  function close(id: BackendId) {
    // If transaction 7 is being cancelled and the customer opens 9 meanwhile, the answer for 7
    // finds 9 here and leaves the sheet alone.
    if (opened.current === id) sheet.current?.dismiss();
  }

  async function cancel(id: BackendId) {
    // The search below has to wait for this answer, because the store may have replaced its list
    // by then.
    const isCancelled = await store.cancelTransaction(id);
    // After a lost answer the list is new. What it no longer holds, the sheet can't know either.
    if (!isCancelled && !store.find(id)) close(id);
    // Runs after a failed cancellation too, and without being awaited, so the sheet gets its
    // answer at once.
    onRefresh?.();
    // The sheet shows its toast and asks to close on true; the case of a vanished transaction is
    // already settled above.
    return isCancelled;
  }

  // With headerHidden it is left out only while the store is not empty.
  const header = (
    <SectionHeader
      title={t('transactions')}
      onTitlePress={onPress}
      rightIcon={() => <TransactionsFiltersButton store={store} />}
    />
  );
  const bottom = isTabScreen ? tabScreenContentPaddingBottom : sizes.safeAreaBottom;

  // The sheet was given the transaction as it was at the press. Its content looks the id up in the
  // store again, so that a new status shows, and keeps the pressed one when the store no longer
  // has it.
  return (
    <>
      <PagedList
        {...(isTabScreen && tabScreenScrollInsetProps)}
        list={store}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={headerHidden && !store.isEmpty ? null : header}
        getItemLayout={getItemLayout}
        renderItem={({ item, index }) => (
          <TransactionRow transaction={item} beginsDay={beginsDay[index]} t={t} onPress={open} />
        )}
        // Few rows at a time, and the next page early: a quick finger never waits.
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={25}
        windowSize={5}
        onEndReachedThreshold={3}
        end={store.filter.isChanged ? undefined : <Earlier />}
        empty={
          <TransactionsEmptyListState
            placeType={placeType}
            store={store}
            onDepositPress={onDepositPress}
          />
        }
        onRefresh={() => {
          // The caller's own refresh starts right after this call and doesn't wait for its result.
          store.refresh();
          onRefresh?.();
        }}
        contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      />
      <AppAutoHeightBottomSheet<Transaction> ref={sheet}>
        {(transaction) => (
          <TransactionDetailBottomSheet
            transaction={store.find(transaction.id) ?? transaction}
            isCancelling={cancelling.includes(transaction.id)}
            onClosePress={() => close(transaction.id)}
            onCancelPress={cancel}
          />
        )}
      </AppAutoHeightBottomSheet>
    </>
  );
});

/** In January a list of this year's looks as if the others were lost. */
function Earlier() {
  // Stands at the end of the list only with an unchanged filter.
  const t = useAppTranslation();
  return (
    <AppText color="textSecondary" textAlign="center" style={styles.earlier}>
      {t('earlierTransactions')}
    </AppText>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: ms(16) },
  earlier: { padding: ms(16) },
});
