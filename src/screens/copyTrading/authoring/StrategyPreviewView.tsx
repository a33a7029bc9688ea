/*
 * Shows one of the trader's own strategies in three tabs: its details, its financial history and
 * its statistics. The route parameter only identifies the strategy; what is drawn comes from a
 * fresh load, repeated whenever onRefreshVuzeduvozView is emitted. Header buttons stop, share or
 * edit the loaded strategy. When it is gone, or could never be loaded, the screen goes back by
 * itself. Stopping it here sets a flag first, so that the refresh that follows doesn't ask for it
 * again.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { LoadingView } from '@/components/loading/LoadingView';
import { TabsView } from '@/components/tabs/TabsView';
import { Load } from '@/core/loading/Load';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import { FinancialOperationStatistic } from '../trader/FinancialOperationStatistic';
import { FinancialOperationStatisticStore } from '../trader/FinancialOperationStatisticStore';
import { FinancialOperationsStore } from '../trader/FinancialOperationsStore';
import { FinancialOperationsView } from '../trader/FinancialOperationsView';
import { StrategyPowerButton } from '../trader/StrategyPowerButton';
import { StrategyShareButton } from '../trader/StrategyShareButton';
import { TraderStrategyListItemView } from '../trader/TraderStrategyListItemView';
import type { TraderStrategy } from '../types';
import { vuzeduvozApi } from '../vuzeduvozApi';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StrategyPreviewView: { strategy: TraderStrategy };
  }
}

/**
 * The positions matter: infoTab and historyTab below are indexes into this list, and the remaining
 * tab falls to the last branch of the render.
 */
const tabs = [{ title: 'info' }, { title: 'financialHistory' }, { title: 'statistics' }];
const [infoTab, historyTab] = [0, 1];

/** One of the customer's own strategies, and what it brings. */
export const StrategyPreviewView = observer(function StrategyPreviewView() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { strategy } = useRouteParams<'StrategyPreviewView'>();
  // Created once per mount, so switching tabs keeps what the stores have loaded.
  const [{ published, income, popularity }] = useState(() => ({
    published: new Load(() => vuzeduvozApi.fetchTraderStrategy(strategy)),
    income: new FinancialOperationsStore(strategy.strategyID),
    popularity: new FinancialOperationStatisticStore(strategy.strategyID),
  }));
  const [activeTab, setActiveTab] = useState(infoTab);
  // A ref and not state, because load has to see the change in the same tick, before another
  // render.
  const isStopped = useRef(false);

  useEffect(() => {
    async function load() {
      // A stopped strategy ends this before any request; a successful load ends it with nothing
      // more to do.
      if (isStopped.current || (await published.load())) return;
      // A 404 leaves the screen even if older data is still shown. Another failure, such as a 500,
      // leaves only when there is no data, so a failed refresh keeps the preview open.
      const isGone = published.failure?.response?.status === 404;
      // While the edit form lies on top, going back would close the form instead of this preview.
      if ((isGone || !published.data) && navigation.isFocused()) navigation.goBack();
    }
    load();
    // Loaded once at the start, whichever tab is open, and not repeated by the refresh event.
    popularity.statistic.load();
    // What the emitter returns serves as the effect's cleanup, ending the subscription on unmount.
    return emitter.on('onRefreshVuzeduvozView', load);
  }, [published, popularity, navigation]);

  function leaveStopped() {
    // Has to come before the emit below, which would otherwise make this screen's own load request
    // the stopped strategy.
    isStopped.current = true;
    navigation.goBack();
    emitter.emit('onRefreshVuzeduvozView');
  }

  // Until this exists the header has no buttons, so editing, sharing and stopping work on the
  // loaded strategy and not on the route parameter.
  const item = published.data;
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('strategyActionPreview')}
        titleAlign="left"
        right={
          item &&
          (() => (
            <>
              <StrategyPowerButton onPowerOff={leaveStopped} strategy={item} type="navigation" />
              <StrategyShareButton strategy={item} type="navigation" />
              <NavigationHeaderIconButton
                icon="ic_pencil_short_2"
                onPress={() => navigation.navigate('CreateStrategyScreen', { strategy: item })}
                tint="textPrimary"
              />
            </>
          ))
        }
      />
      <AppDivider />
      {!item && <LoadingView />}
      {item && (
        <>
          <TabsView
            paddingHorizontal={ms(16)}
            store={{ tabs, activeTab, setActiveTab }}
            style={styles.tabs}
          />
          {activeTab === infoTab ? (
            <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
              <TraderStrategyListItemView item={item} />
            </ScrollView>
          ) : activeTab === historyTab ? (
            <FinancialOperationsView store={income} />
          ) : (
            <FinancialOperationStatistic store={popularity} />
          )}
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  tabs: { marginVertical: ms(12) },
  content: { paddingHorizontal: ms(16), paddingBottom: ms(16) + sizes.safeAreaBottom },
});
