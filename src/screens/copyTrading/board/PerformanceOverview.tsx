/*
 * Shows the profit of the copies as a chart, with controls for accounts, time range and the total
 * line. The outer component owns a PerformanceOverviewStore and loads its filters; once they are
 * there, Overview draws the controls and Performance the chart. Controls change the store, which
 * decides when to fetch, and the observers redraw from it. Account choices are the exception:
 * their fetch waits for the sheet to close.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Chart } from '@/components/charts/Chart';
import { LoadView } from '@/components/loading/LoadView';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import { SelectButton } from '@/components/selection/SelectButton';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { TabsView } from '@/components/tabs/TabsView';
import type { Load } from '@/core/loading/Load';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import { isByMonth } from '../timeRanges';
import type { InvestorBoardInfo } from '../types';
import { PerformanceOverviewStore } from './PerformanceOverviewStore';
import { PerformanceSelectAccountsView } from './PerformanceSelectAccountsView';
import { PerformanceTooltip } from './PerformanceTooltip';

/** The chart of all copies, with what it shows. */
export const PerformanceOverview = observer(function PerformanceOverview({
  board,
}: {
  board: Load<InvestorBoardInfo>;
}) {
  const t = useAppTranslation();
  // The initialiser runs once per mount, so the store with its choices outlives re-renders but
  // goes when the component is unmounted.
  const [store] = useState(() => new PerformanceOverviewStore());
  // The filters come first; the store fetches the chart itself after they have loaded.
  useEffect(() => {
    store.fetchFilters();
  }, [store]);
  // Copies that have begun or ended change it, too.
  useEffect(() => {
    // Runs whenever the board's data is replaced by a new object. Whether that leads to a request
    // is up to lookAgain, which fetches only if the filters are old.
    if (board.data) store.lookAgain();
  }, [store, board.data]);
  return (
    <View style={styles.block}>
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('performance_overview_title')}
      </AppText>
      <AppText color="gray600">{t('performance_overview_description')}</AppText>
      <LoadView load={store.filters} onRetry={store.fetchFilters}>
        {() => <Overview store={store} />}
      </LoadView>
    </View>
  );
});

/**
 * Mounted only inside the loaded filters, so accounts and time ranges are at hand here. The
 * chart's own LoadView sits further down, which leaves the controls usable while the chart loads.
 */
const Overview = observer(function Overview({ store }: { store: PerformanceOverviewStore }) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle>(null);
  const { selectedAccounts, showTotal, chart } = store;
  // With no account selected the store forces the total on. The checkbox then has no handler and
  // is dimmed, as unticking it could have no effect.
  const hasAccounts = selectedAccounts.length > 0;
  // Apply merely dismisses the sheet; the fetch hangs on onDismiss. Closing the sheet in another
  // way therefore applies the choice too, and five ticked accounts cost one request, not five.
  return (
    <>
      {chart && (
        <View style={styles.profit}>
          <AppText color="gray600">{t('gross_profit')}</AppText>
          <AppText color="eucalyptus600" fontFamily="f22w500">
            {ltrIsolate(formatCurrency(chart.totalValue, 'USD'))}
          </AppText>
        </View>
      )}
      <SelectButton
        onPress={() => {
          // An open keyboard is put away first, so that it does not take up the room of the rising
          // sheet.
          Keyboard.dismiss();
          sheet.current?.present();
        }}
        placeholder={t('selectAccount')}
        values={selectedAccounts.map(({ accountName }) => accountName)}
        valuesTitle={t('accounts')}
      />
      <TabsView isPrimary paddingHorizontal={ms(16)} store={store} style={styles.tabs} />
      <View style={!hasAccounts && styles.fixed}>
        <AppCheckBox
          isChecked={showTotal}
          onChange={hasAccounts ? store.toggleShowTotalProfit : undefined}
          title={t('show_total_profit')}
        />
      </View>
      <LoadView load={store.performance}>{() => <Performance store={store} />}</LoadView>
      <AppAutoHeightBottomSheet ref={sheet} onDismiss={store.fetchStatistic} title={t('accounts')}>
        <PerformanceSelectAccountsView store={store} onApply={() => sheet.current?.dismiss()} />
      </AppAutoHeightBottomSheet>
    </>
  );
});

/**
 * Draws nothing when the chart has no lines. A tooltip is shown only if the first touched point
 * has labels, since its texts come from them.
 */
const Performance = observer(function Performance({ store }: { store: PerformanceOverviewStore }) {
  const { chartData, chartTimeRange } = store;
  if (chartData.length === 0) return null;
  return (
    <Chart
      data={chartData}
      withTooltip
      renderTooltip={(points) => points[0]?.labels && <PerformanceTooltip points={points} />}
      isByMonth={isByMonth(chartTimeRange)}
    />
  );
});

/**
 * The tabs' negative margin widens their strip by 16 on both sides, and the padding of 16 given to
 * TabsView sets the content in line again.
 */
const styles = StyleSheet.create({
  // With many accounts the chart's tooltip reaches over what follows.
  block: { gap: ms(12), marginTop: ms(24), zIndex: 1 },
  tabs: { marginHorizontal: -ms(16) },
  fixed: { opacity: 0.5 },
  profit: { gap: ms(2), marginTop: ms(4) },
});
