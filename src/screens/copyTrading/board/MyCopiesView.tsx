/*
 * Puts the whole board into one scrolling list: running copies are its rows, drafts sit in the
 * header, and the chart, the ended copies and the questions follow in the footer. Rows pass their
 * presses to the helpers in copyActions or to navigation, with the store as the shared source.
 * After a change in the store, the observer renders again with the new lists.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { tabScreenScrollInsetProps } from '@/components/screen/tabScreenInsets';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { boardStyles } from './boardStyles';
import { askToStopCopying, editProportion } from './copyActions';
import type { InvestorBoardStore } from './InvestorBoardStore';
import { InvestorBoardSubscriptionListItem } from './InvestorBoardSubscriptionListItem';
import { InvestorBoardSubscriptionsHeaderView } from './InvestorBoardSubscriptionsHeaderView';
import { PerformanceOverview } from './PerformanceOverview';
import { TableView } from './TableView';
import { TopStrategiesBlockFooterFaqView } from './TopStrategiesBlockFooterFaqView';

/** Drafts, running copies, how they do, and those that have ended. */
export const MyCopiesView = observer(function MyCopiesView({
  store,
  onAllStrategiesOpen,
}: {
  store: InvestorBoardStore;
  onAllStrategiesOpen: () => void;
}) {
  const navigation = useAppNavigation();
  // Both lists are read here, in the observer's render, because MobX does not track reads made
  // later inside the list's row callbacks.
  const { activeOnly, closedOnly } = store;
  // Header and footer are passed as elements, not as inline component functions. A new function on
  // each render would be a new component type to React, which would remount the chart and lose its
  // selected accounts and tab. The chart appears once there is a running or an ended copy; with
  // drafts alone it stays out.
  return (
    <AppFlatList
      {...tabScreenScrollInsetProps}
      contentContainerStyle={boardStyles.content}
      data={activeOnly}
      keyExtractor={({ subscriptionID }) => subscriptionID}
      ListHeaderComponent={<InvestorBoardSubscriptionsHeaderView store={store} />}
      ListEmptyComponent={<NoCopies onAllStrategiesOpen={onAllStrategiesOpen} />}
      renderItem={({ item }) => (
        <InvestorBoardSubscriptionListItem
          item={item}
          onDetailsPress={({ strategy }) => {
            // The strategy can be missing from a copy, and the detail screen is opened with it as
            // its item.
            if (strategy) navigation.navigate('StrategyDetailScreen', { item: strategy });
          }}
          onEditProportion={(copy) => editProportion(store, copy)}
          onStopPress={(copy) => askToStopCopying(store, copy)}
        />
      )}
      ListFooterComponent={
        <>
          {(activeOnly.length > 0 || closedOnly.length > 0) && (
            <PerformanceOverview board={store.info} />
          )}
          <TableView items={closedOnly} />
          <TopStrategiesBlockFooterFaqView />
        </>
      }
      showsVerticalScrollIndicator={false}
    />
  );
});

/**
 * Stands in for the rows whenever no copy is running, so it can appear together with drafts above
 * it or ended copies below it. Its button leads to the full list of strategies through the
 * callback handed down from the tab.
 */
function NoCopies({ onAllStrategiesOpen }: { onAllStrategiesOpen: () => void }) {
  const t = useAppTranslation();
  return (
    <View style={styles.notice}>
      <IconView icon="empty_strategies" scale={3} />
      <AppText fontFamily="f20w500" textAlign="center">
        {t('no_copies_yet_title')}
      </AppText>
      <AppText color="gray600" textAlign="center">
        {t('no_copies_yet_description')}
      </AppText>
      <PrimaryButton
        onPress={onAllStrategiesOpen}
        style={styles.choose}
        title={t('choose_strategy_to_copy')}
      />
    </View>
  );
}

/**
 * The notice centres its children, which would shrink the button to its title; alignSelf stretches
 * it back to the full width.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: ms(8), paddingVertical: ms(16) },
  choose: { alignSelf: 'stretch', marginTop: ms(16) },
});
