import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { LoadView } from '@/components/loading/LoadView';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { TabsView } from '@/components/tabs/TabsView';
import { useArrival } from '@/core/navigation/useArrival';
import { commonStyles, ms } from '@/theme';
import type { VuzeduvozStore } from '../VuzeduvozStore';
import { FinancialOperationStatistic } from './FinancialOperationStatistic';
import type { FinancialOperationStatisticStore } from './FinancialOperationStatisticStore';
import type { FinancialOperationsStore } from './FinancialOperationsStore';
import { FinancialOperationsView } from './FinancialOperationsView';
import { OwnStrategiesView } from './OwnStrategiesView';
import { TraderFilterSheet } from './TraderFilterSheet';

interface TraderAreaViewProps {
  store: VuzeduvozStore;
  financialStore: FinancialOperationsStore;
  statisticStore: FinancialOperationStatisticStore;
}

const tabs = [{ title: 'info' }, { title: 'financialHistory' }, { title: 'statistics' }];
const [infoTab, historyTab, statisticsTab] = [0, 1, 2];

/** The strategies that the customer publishes, and what they bring. */
export const TraderAreaView = observer(function TraderAreaView({
  store,
  financialStore,
  statisticStore,
}: TraderAreaViewProps) {
  const [activeTab, setActiveTab] = useState(infoTab);
  const filter = useRef<AppSheetHandle>(null);

  useFocusEffect(
    useCallback(() => {
      statisticStore.reset();
      financialStore.clearFilter();
    }, [statisticStore, financialStore]),
  );
  useArrival(store.traderStrategies.lookAgain);

  return (
    <LoadView load={store.traderStrategies}>
      {() => (
        <View style={commonStyles.flexOne}>
          <View style={styles.tabs}>
            <TabsView store={{ tabs, activeTab, setActiveTab }} style={styles.strip} />
            {activeTab !== infoTab && (
              <NavigationHeaderIconButton
                icon="ic_adjustments_horizontal"
                onPress={() => filter.current?.present()}
                style={styles.filter}
                tint="orange400"
              />
            )}
          </View>
          {activeTab === infoTab && <OwnStrategiesView store={store} />}
          {activeTab === historyTab && (
            <FinancialOperationsView store={financialStore} isTabScreen />
          )}
          {activeTab === statisticsTab && <FinancialOperationStatistic store={statisticStore} />}
          <TraderFilterSheet
            ref={filter}
            financialStore={financialStore}
            statisticStore={statisticStore}
            hasPeriod={activeTab === statisticsTab}
          />
        </View>
      )}
    </LoadView>
  );
});

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', alignItems: 'center', gap: ms(8), margin: ms(16) },
  strip: { flexGrow: 1, flexShrink: 1 },
  filter: { width: ms(36), height: ms(36) },
});
