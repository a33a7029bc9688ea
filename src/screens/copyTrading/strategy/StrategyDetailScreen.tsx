/*
 * Loads one strategy and shows it under three tabs: information, closed trades and balance
 * operations. The route gives a short link to the strategy, from which the screen creates its
 * stores and lists. The strategy loads first and its performance only after that has succeeded.
 * Until the full model is there, a loading view takes the place of tabs and content.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { LoadingView } from '@/components/loading/LoadingView';
import { TabsView } from '@/components/tabs/TabsView';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import type { StrategyLink } from '../types';
import { AchievmentsAwards } from './AchievmentsAwards';
import { PerformanceStore } from './PerformanceStore';
import { StrategyBalanceOperations } from './StrategyBalanceOperations';
import { StrategyDetailHeaderRight } from './StrategyDetailHeaderRight';
import { StrategyDetailPerformance } from './StrategyDetailPerformance';
import { historyTab, infoTab, StrategyDetailStore } from './StrategyDetailStore';
import { StrategyDetailTop } from './StrategyDetailTop';
import { StrategyHistory } from './StrategyHistory';
import { StrategyInvestorInformation } from './StrategyInvestorInformation';
import { balanceOperationsOf, historyOf } from './strategyLists';

/**
 * Adds this route to the app's route types by declaration merging, which is where useRouteParams
 * gets the type of item. It has no effect at run time.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StrategyDetailScreen: { item: StrategyLink };
  }
}

/** All that an investor wants to know of one strategy. */
export const StrategyDetailScreen = observer(function StrategyDetailScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { item } = useRouteParams<'StrategyDetailScreen'>();
  // The initialiser runs once per mount, so the stores stay the same through later renders. They
  // live here and not in the tabs: a tab's view unmounts when another is chosen, but its list
  // object remains. A changed item in a screen that stays mounted would not replace them.
  const [{ store, performance, history, operations }] = useState(() => ({
    store: new StrategyDetailStore(item),
    performance: new PerformanceStore(item.strategyID),
    history: historyOf(item.strategyID),
    operations: balanceOperationsOf(item.strategyID),
  }));
  // Any index other than those of info and history falls through to the balance operations, so a
  // fourth tab needs its own branch below.
  const { fullModel, activeTab } = store;

  // The dependencies from state do not change between renders, so a render does not load again by
  // itself.
  useEffect(() => {
    // A failed load leaves nothing to show, so the screen closes. The focus is checked because the
    // answer may come late, when the customer has already moved elsewhere and going back would be
    // unexpected.
    store.fetch().then((isLoaded) => {
      if (isLoaded) performance.fetchPerformance();
      else if (navigation.isFocused()) navigation.goBack();
    });
  }, [store, performance, navigation]);

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('strategyActionPreview')}
        titleAlign="left"
        right={fullModel && (() => <StrategyDetailHeaderRight store={store} />)}
      />
      <AppDivider />
      {!fullModel && <LoadingView />}
      {fullModel && (
        <>
          <TabsView paddingHorizontal={ms(16)} store={store} style={styles.tabs} />
          {activeTab === infoTab ? (
            <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
              <StrategyDetailTop store={store} />
              <StrategyInvestorInformation store={store} />
              <StrategyDetailPerformance store={performance} />
              <AchievmentsAwards awards={fullModel.achievements?.allItems} />
            </ScrollView>
          ) : activeTab === historyTab ? (
            <StrategyHistory store={store} list={history} />
          ) : (
            <StrategyBalanceOperations store={store} list={operations} />
          )}
        </>
      )}
    </View>
  );
});

/**
 * The safe area is added to the bottom padding, so the last awards can scroll clear of the
 * system's bottom edge.
 */
const styles = StyleSheet.create({
  tabs: { marginVertical: ms(12) },
  content: {
    gap: ms(24),
    paddingHorizontal: ms(16),
    paddingBottom: ms(16) + sizes.safeAreaBottom,
  },
});
