/*
 * Lists the customer's published strategies below an introduction and a title with a plus button.
 * A press on a strategy opens its preview, and its context menu opens one actions sheet shared by
 * the whole list. The plus button and the button of the empty view lead to the same creation
 * screen. The store supplies the rows and the refresh state, and is asked again after a strategy
 * is powered off.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { SectionHeader } from '@/components/rows/SectionHeader';
import {
  tabScreenContentPaddingBottom,
  tabScreenScrollInsetProps,
} from '@/components/screen/tabScreenInsets';
import type { AppSheetHandle } from '@/components/sheets/AppAutoHeightBottomSheet';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import type { TraderStrategy } from '../types';
import type { VuzeduvozStore } from '../VuzeduvozStore';
import { TraderAreaHowItWorksInfoContent } from '../views/TraderAreaHowItWorksInfoContent';
import { StrategyActionsSheet } from './StrategyActionsSheet';
import { TraderStrategyListItemView } from './TraderStrategyListItemView';

/** The strategies that the customer publishes. */
export const OwnStrategiesView = observer(function OwnStrategiesView({
  store,
}: {
  /**
   * Its refresh and fetchTraderStrategies are passed on as bare functions below, so both must stay
   * bound to the store.
   */
  store: VuzeduvozStore;
}) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // Only present is needed here, so the type asks the sheet for nothing more. The strategy is
  // given at the press, and a press before the sheet is mounted does nothing.
  const actions = useRef<Pick<AppSheetHandle<TraderStrategy>, 'present'>>(null);
  // The undefined strategy marks this as a new one and not a change to an existing one.
  const create = () => navigation.navigate('CreateStrategyScreen', { strategy: undefined });
  // The sheet stands beside the list and not in a row, so it stays mounted when rows scroll out of
  // view or the list is loaded again. Powering off reloads the whole list instead of altering one
  // row.
  return (
    <>
      <AppFlatList
        {...tabScreenScrollInsetProps}
        contentContainerStyle={styles.content}
        data={store.strategies}
        keyExtractor={({ strategyID }) => strategyID}
        ListHeaderComponent={
          <>
            <TraderAreaHowItWorksInfoContent
              storeKey="traderAreaHowItWorks"
              title="traderAreaHowItWorksInfoTitle"
              description="traderAreaHowItWorksInfoDescription"
            />
            <SectionHeader
              iconTint="primary500"
              onPress={create}
              rightIcon="ic_add"
              title={t('myStrategies')}
            />
          </>
        }
        ListEmptyComponent={<TraderAreaEmptyView onCreate={create} />}
        refreshControl={
          <AppRefreshControl refreshing={store.isRefreshing} onRefresh={store.refresh} />
        }
        renderItem={({ item }) => (
          <TraderStrategyListItemView
            item={item}
            onItemPress={(strategy) => navigation.navigate('StrategyPreviewView', { strategy })}
            onShowContextMenu={(strategy) => actions.current?.present(strategy)}
          />
        )}
        showsVerticalScrollIndicator={false}
      />
      <StrategyActionsSheet ref={actions} onPowerOff={store.fetchTraderStrategies} />
    </>
  );
});

/**
 * Takes the place of the rows whenever there are none. The list's header is still drawn above it,
 * so the introduction and the plus button remain.
 */
function TraderAreaEmptyView({ onCreate }: { onCreate: () => void }) {
  const t = useAppTranslation();
  return (
    <View style={styles.empty}>
      <IconView icon="empty_strategies" scale={3} />
      <AppText fontFamily="f20w500" textAlign="center">
        {t('traderAreaEmptyTitle')}
      </AppText>
      <AppText color="gray600" textAlign="center">
        {t('traderAreaEmptyDescription')}
      </AppText>
      <PrimaryButton
        onPress={onCreate}
        startIcon="ic_add"
        style={styles.create}
        title={t('createStrategyButton')}
      />
    </View>
  );
}

/**
 * The content adds the tab screen's padding to its own 16, so the last card can be scrolled clear
 * of the bottom. The create button stretches itself because its parent centres its children, which
 * would shrink it to its title.
 */
const styles = StyleSheet.create({
  content: {
    gap: ms(12),
    paddingHorizontal: ms(16),
    paddingBottom: ms(16) + tabScreenContentPaddingBottom,
  },
  empty: { alignItems: 'center', gap: ms(8), paddingVertical: ms(16) },
  create: { alignSelf: 'stretch', marginTop: ms(16) },
});
