/*
 * Draws the top of the catalogue: a title, the search field, buttons for sorting and filters, the
 * chips of the chosen filter and the sheet with the sort orders. Typed text and a chosen order go
 * straight to the store, whose observable values come back as the field's text, the dot and the
 * selected item. A filter takes a longer way: its screen gets the current one as a starting point
 * and answers through the callback of the parent.
 */
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimarySearchInput } from '@/components/inputs/PrimarySearchInput';
import { SimpleListBottomSheet } from '@/components/selection/SimpleListBottomSheet';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { useAppNavigation } from '@/core/navigation/navigation';
import { type IconName, IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { AllStrategiesHeaderSelectedFiltersView } from './AllStrategiesHeaderSelectedFiltersView';
import type { AllStrategiesStore } from './AllStrategiesStore';
import type { StrategiesFilterModel } from './strategiesFilter';

interface AllStrategiesHeaderViewProps {
  store: AllStrategiesStore;
  /**
   * Handed on to the filter screen rather than calling the store here, since the parent also
   * scrolls its list to the top.
   */
  onApplyFilter: (filter: StrategiesFilterModel) => void;
}

/** What the customer looks for among all strategies. */
export const AllStrategiesHeaderView = observer(function AllStrategiesHeaderView({
  store,
  onApplyFilter,
}: AllStrategiesHeaderViewProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // Opens and closes the sheet by calls, so no state is kept here for it.
  const sorting = useRef<AppSheetHandle>(null);

  return (
    <View style={styles.header}>
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('strategies')}
      </AppText>
      <View style={styles.row}>
        <PrimarySearchInput
          containerStyle={styles.search}
          onChange={store.setQueryStrategyName}
          placeholder={t('searchStrategy')}
          value={store.queryStrategyName}
        />
        <ChoiceButton
          hasDot
          icon="ic_bars_arrow_down"
          name={t('sorting')}
          onPress={() => {
            // The sheet comes up from the bottom, where an open keyboard would be in its way.
            Keyboard.dismiss();
            sorting.current?.present();
          }}
        />
        <ChoiceButton
          hasDot={store.shouldShowFilterRedCircle}
          icon="ic_adjustments_horizontal"
          name={t('filters')}
          onPress={() =>
            navigation.navigate('AllStrategiesFilterScreen', {
              initialFilter: store.filter,
              onApplyFilter,
            })
          }
        />
      </View>
      <AllStrategiesHeaderSelectedFiltersView store={store} />
      <AppAutoHeightBottomSheet ref={sorting} title={t('sorting')}>
        <SimpleListBottomSheet
          hideIcon
          items={store.sortItems}
          onSubmit={(index) => {
            sorting.current?.dismiss();
            // The index counts within store.sortItems, which has the order of the store's own list
            // of fields, so the items must reach the sheet unsorted and unfiltered.
            store.setSelectedSorting(index);
          }}
        />
      </AppAutoHeightBottomSheet>
    </View>
  );
});

interface ChoiceButtonProps {
  icon: IconName;
  /**
   * Read out by screen readers, as the button itself shows just an icon.
   */
  name: string;
  /** Something is chosen. */
  hasDot: boolean;
  onPress: () => void;
}

const ChoiceButton = ({ icon, name, hasDot, onPress }: ChoiceButtonProps) => (
  <AppTouchable accessibilityLabel={name} onPress={onPress} style={styles.button}>
    <IconView icon={icon} size={ms(24)} color={appTheme.colors.gray700} />
    {hasDot && <View style={styles.dot} />}
  </AppTouchable>
);

const styles = StyleSheet.create({
  header: { gap: ms(12), paddingHorizontal: ms(16), paddingTop: ms(16), paddingBottom: ms(12) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(4) },
  search: { flex: 1, marginEnd: ms(4) },
  button: { width: ms(36), height: ms(36), alignItems: 'center', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: ms(6),
    end: ms(6),
    width: ms(8),
    height: ms(8),
    borderRadius: ms(4),
    backgroundColor: appTheme.colors.fireOpal500,
  },
});
