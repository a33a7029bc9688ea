/*
 * Shows the investor's board, the trader's area and the strategy catalogue as three tabs under one
 * header. This component owns the stores of all three, and only the view of the active tab is
 * mounted. The tab can be set by the route, the tab bar or the board's link to the catalogue, and
 * each way ends in the same tab store. The trader's data is loaded on mount, whichever tab is
 * open.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { HomeHeaderRightButtons } from '@/components/headers/HomeHeaderRightButtons';
import { TabsView } from '@/components/tabs/TabsView';
import { catalogueTab, investorTab, traderTab } from '@/core/navigation/copyTradingTabs';
import { emitter } from '@/core/navigation/emitter';
import { useRouteParams } from '@/core/navigation/navigation';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';
import { InvestorBoardStore } from './board/InvestorBoardStore';
import { InvestorBoardTabView } from './board/InvestorBoardTabView';
import { AllStrategiesStore } from './catalogue/AllStrategiesStore';
import { AllStrategiesView } from './catalogue/AllStrategiesView';
import { FinancialOperationStatisticStore } from './trader/FinancialOperationStatisticStore';
import { FinancialOperationsStore } from './trader/FinancialOperationsStore';
import { TraderAreaView } from './trader/TraderAreaView';
import { VuzeduvozStore } from './VuzeduvozStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    VuzeduvozTab: { tab?: number } | undefined;
  }
}

/** Copy trading. What its parts have loaded stays while the customer goes from one to the other. */
export const VuzeduvozTab = observer(function VuzeduvozTab() {
  const t = useAppTranslation();
  const params = useRouteParams<'VuzeduvozTab'>();
  // The initialiser runs once per mount, so a redraw makes no new stores. Without a tab in the
  // route, `undefined` lets the store's default apply, which is the investor's tab.
  const [stores] = useState(() => ({
    tab: new VuzeduvozStore(params?.tab),
    board: new InvestorBoardStore(),
    income: new FinancialOperationsStore(),
    statistic: new FinancialOperationStatisticStore(),
    catalogue: new AllStrategiesStore(),
  }));
  const { tab, board, income, statistic, catalogue } = stores;
  const { activeTab } = tab;

  useEffect(() => logEvent(activeTab === investorTab ? 'InvestBoard' : 'TraderArea'), [activeTab]);
  // Covers a navigation to this screen while it is already mounted, when the store exists and its
  // constructor no longer reads the route. A route without a tab leaves the current one. The
  // effect depends on `params` and not on the number in it, so new parameters that name the same
  // tab still lead back to it.
  useEffect(() => {
    if (params?.tab !== undefined) tab.setActiveTab(params.tab);
  }, [tab, params]);

  useEffect(() => {
    tab.fetchTraderStrategies();
    statistic.fetchStatistic();
    income.fetchFilterStrategies();
    const stopListening = emitter.on('onRefreshVuzeduvozView', () => {
      // Not `refresh`: one that runs already may be older than the change.
      tab.fetchTraderStrategies();
      income.fetchFilterStrategies();
    });
    // Ends the subscription with the component; otherwise the listener would go on loading into
    // stores that no view shows.
    return stopListening;
  }, [tab, statistic, income]);
  // A layout effect ends in the same step as the tab; an ordinary one could let a last search out.
  useLayoutEffect(() => () => catalogue.cancelSearch(), [catalogue]);

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('vuzeduvozTab')}
        titleAlign="left"
        hideBack
        right={() => <HomeHeaderRightButtons />}
      />
      <TabsView store={tab} paddingHorizontal={ms(16)} style={styles.tabs} />
      {activeTab === investorTab && (
        <InvestorBoardTabView
          store={board}
          onAllStrategiesOpen={() => tab.setActiveTab(catalogueTab)}
        />
      )}
      {activeTab === traderTab && (
        <TraderAreaView store={tab} financialStore={income} statisticStore={statistic} />
      )}
      {activeTab === catalogueTab && <AllStrategiesView store={catalogue} />}
    </View>
  );
});

const styles = StyleSheet.create({ tabs: { flexShrink: 0 } });
