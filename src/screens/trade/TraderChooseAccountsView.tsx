import { observer } from 'mobx-react-lite';
import { type ReactElement, useCallback, useEffect, useRef } from 'react';
import { type FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AccountsEmptyView } from '@/components/accounts/AccountsEmptyView';
import {
  type DemoAddBalanceHandle,
  DemoAddBalanceSheet,
} from '@/components/accounts/DemoAddBalanceSheet';
import { FailedView } from '@/components/loading/FailedView';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { TabsView } from '@/components/tabs/TabsView';
import { isBonusTariff } from '@/core/accounts/bonusTariffs';
import type { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import type { TradeAccount } from '@/core/trading/types';
import { appTheme, ms } from '@/theme';
import { floatingButtonRoom } from './FloatingButton';
import { TradeAccountRow } from './TradeAccountRow';
import type { TradeAccountActions } from './tradeAccountActions';

interface TraderChooseAccountsViewProps extends TradeAccountActions {
  store: TraderChooseAccountStore;
  /** Scrolls away above the tabs, which stay. */
  header: ReactElement;
  onOpenAccountPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** How long rows take to be measured. */
const measuringMs = 50;

/** Brings the row of an account that was picked elsewhere on screen. */
function useShowRow(store: TraderChooseAccountStore) {
  const list = useRef<FlatList>(null);
  const scroll = useCallback(() => {
    const { accounts, selectedAccount } = store;
    if (!selectedAccount) return;
    // The first row holds the tabs.
    const index = accounts.indexOf(selectedAccount) + 1;
    list.current?.scrollToIndex({ index, animated: false, viewPosition: 0.5 });
  }, [store]);
  const { pickedElsewhere, selectedAccount } = store;
  const isWanted = pickedElsewhere !== undefined && selectedAccount !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same account may be picked again
  useEffect(() => {
    if (isWanted) scroll();
  }, [isWanted, pickedElsewhere, scroll]);

  return {
    ref: list,
    onScrollToIndexFailed({
      index,
      averageItemLength,
    }: {
      index: number;
      averageItemLength: number;
    }) {
      // Rows are drawn, and measured, where the list stands.
      list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false });
      setTimeout(scroll, measuringMs);
    },
  };
}

/** The accounts to trade with, by type. */
export const TraderChooseAccountsView = observer(function TraderChooseAccountsView({
  store,
  header,
  onDepositPress,
  onGoToDashboardPress,
  onGoToContestPress,
  onOpenAccountPress,
  style,
}: TraderChooseAccountsViewProps) {
  const showRow = useShowRow(store);
  const topUp = useRef<DemoAddBalanceHandle>(null);

  function act(account: TradeAccount) {
    if (isBonusTariff(account.tariffName)) onGoToDashboardPress(account);
    else if (account.type === 'ACCOUNT_TYPE_DEMO') topUp.current?.present(account);
    else if (account.type === 'ACCOUNT_TYPE_REAL') onDepositPress(account);
    else if (account.type === 'ACCOUNT_TYPE_DEMO_CONTEST') onGoToContestPress(account);
  }

  const nothing = store.hasFailed ? (
    <FailedView onRetry={store.fetchAccounts} />
  ) : (
    <AccountsEmptyView state={emptyState} onActionPress={onOpenAccountPress} />
  );
  const tabs = (
    <View style={styles.tabs}>
      <TabsView store={store} paddingHorizontal={ms(16)} />
    </View>
  );

  return (
    <>
      <AppFlatList
        {...showRow}
        contentContainerStyle={styles.content}
        // The first row holds the tabs: only rows can stay in view.
        data={[undefined, ...store.accounts]}
        keyExtractor={(account) => String(account?.accountID)}
        ListFooterComponent={store.accounts.length === 0 ? nothing : null}
        ListHeaderComponent={header}
        renderItem={({ item }) =>
          item ? <TradeAccountRow account={item} store={store} onActionPress={act} /> : tabs
        }
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[1]}
        style={style}
      />
      <DemoAddBalanceSheet ref={topUp} />
    </>
  );
});

const emptyState = { title: 'accountsEmptyAllTitle', action: 'accountsEmptyAllAction' } as const;

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: ms(12), paddingBottom: floatingButtonRoom },
  tabs: { paddingVertical: ms(8), backgroundColor: appTheme.colors.backgroundPrimary },
});
