import { observer } from 'mobx-react-lite';
import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { SimpleListBottomSheet } from '@/components/selection/SimpleListBottomSheet';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { ChartTab } from '@/components/tabs/ChartTab';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { timeRangeTitles } from '../timeRanges';
import {
  type FinancialOperationStatisticStore,
  popularityRanges,
} from './FinancialOperationStatisticStore';
import type { FinancialOperationsStore } from './FinancialOperationsStore';

interface TraderFilterSheetProps {
  ref: RefObject<AppSheetHandle | null>;
  financialStore: FinancialOperationsStore;
  statisticStore: FinancialOperationStatisticStore;
  /** The period of the chart can be chosen too. */
  hasPeriod: boolean;
}

const periods = popularityRanges.map((range) => ({ title: timeRangeTitles[range] }));

/** One strategy, or all of them, for the income and the chart together. */
export const TraderFilterSheet = observer(function TraderFilterSheet({
  ref,
  financialStore,
  statisticStore,
  hasPeriod,
}: TraderFilterSheetProps) {
  const t = useAppTranslation();
  return (
    <AppAutoHeightBottomSheet ref={ref} title={t('filter')}>
      <SimpleListBottomSheet
        hideIcon
        header={
          <View style={styles.header}>
            {hasPeriod && (
              <>
                <AppText color="gray600">{t('period')}</AppText>
                <ChartTab
                  activeTab={statisticStore.activeTimeRangeTab}
                  onPressTab={() => ref.current?.dismiss()}
                  setActiveTab={statisticStore.setActiveTimeRangeTab}
                  tabs={periods}
                />
              </>
            )}
            <AppText color="gray600">{t('strategies')}</AppText>
          </View>
        }
        items={financialStore.filterStrategies}
        onSubmit={(_, { id }) => {
          ref.current?.dismiss();
          financialStore.setFilterStrategy(id);
          statisticStore.fetchStatistic(financialStore.strategyId);
        }}
      />
    </AppAutoHeightBottomSheet>
  );
});

const styles = StyleSheet.create({ header: { gap: ms(8), paddingTop: ms(8) } });
