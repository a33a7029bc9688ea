/*
 * Puts a search field, a button to the filter screen and a checkbox for the customer's own
 * contests above the finished ones. It keeps no state of its own: what it shows is read from the
 * store's filters, and each change goes back through a store method that replaces them and loads
 * the list again.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimarySearchInput } from '@/components/inputs/PrimarySearchInput';
import { useAppNavigation } from '@/core/navigation/navigation';
import { IconView } from '@/icons/IconView';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import type { AllContestsStore } from './AllContestsStore';

/** Narrows the finished contests down with every letter and press. */
export const FinishedContestsFilters = observer(function FinishedContestsFilters({
  store,
}: {
  store: AllContestsStore;
}) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // The store observes its filters by reference and replaces them as a whole. Reading them inside
  // the observer is therefore enough to redraw the box and the search field, also after a reset
  // made elsewhere.
  const isOnlyMine = store.filters['filter.isOnlyMine'];
  // The store's methods are bound, so they can serve as handlers without a wrapper. `?? ''`
  // empties the search field when the filters hold no name.
  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <PrimarySearchInput
          containerStyle={styles.search}
          onChange={store.filterNameChange}
          placeholder={t('searchContest')}
          value={store.filters['filter.name'] ?? ''}
        />
        <AppTouchable
          accessibilityLabel={t('filters')}
          onPress={() => navigation.navigate('FinishedContestFiltersScreen', { store })}
          style={styles.button}
        >
          <IconView icon="ic_filter" size={ms(24)} color={appTheme.colors.primary400} />
        </AppTouchable>
      </View>
      <AppTouchable
        accessibilityRole="checkbox"
        aria-checked={isOnlyMine}
        hitSlop={ms(6)}
        onPress={store.toggleIsOnlyMine}
        style={styles.mine}
      >
        <IconView icon={isOnlyMine ? 'ic_checkbox_checked' : 'ic_checkbox_unchecked'} />
        <AppText>{t('myContests')}</AppText>
      </AppTouchable>
    </View>
  );
});

/**
 * `flex-start` on `mine` keeps the checkbox as wide as its content; stretched, it would take
 * presses across the whole bar.
 */
const styles = StyleSheet.create({
  bar: { gap: ms(12), paddingHorizontal: ms(16), paddingTop: ms(16) },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8) },
  search: { flex: 1 },
  button: { width: ms(36), height: ms(36), alignItems: 'center', justifyContent: 'center' },
  mine: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: ms(8) },
});
