/*
 * Lets the customer choose a period and a sort order for the finished contests. The list's own
 * store comes in as a route parameter, and its filters become the start of a local draft that the
 * fields read and change. Submitting hands the draft to the store, which asks for the list anew,
 * and goes back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { DateDropdownSelection } from '@/components/selection/DateDropdownSelection';
import { SimpleListSelectionSection } from '@/components/selection/SimpleListSelectionSection';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { toEndOfDay, toStartOfDay } from '@/utils/dates';
import { type DemoContestFilters, initialContestFilters } from '../contestsApi';
import type { AllContestsStore } from './AllContestsStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    FinishedContestFiltersScreen: { store: AllContestsStore };
  }
}

/**
 * `as const` keeps the ids as literal types, so that a selected id fits the type of
 * `sorting.direction`.
 */
const sortings = [
  { id: 'PASD_DESC', title: 'latest' },
  { id: 'PASD_ASC', title: 'oldest' },
] as const;

const toDate = (text?: string) => (text ? new Date(text) : undefined);

/** Edits a copy of the filters, which take effect by "Submit" alone. */
export function FinishedContestFiltersScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'FinishedContestFiltersScreen'>();
  // The draft starts as the store's own object, with what was set beside the list. `change`
  // spreads it into a new object, so the store's filters stay as they are.
  const [draft, setDraft] = useState(store.filters);

  const change = (edited: Partial<DemoContestFilters>) =>
    setDraft((current) => ({ ...current, ...edited }));
  // Each end limits the other. With 10 May as the start, the second field gets the first moment of
  // 10 May as its minimum; with 20 May as the end, the first field gets the last moment of 20 May
  // as its maximum. Going to the edge of the day lets both ends fall on the same day, whatever
  // their times.
  const from = toDate(draft['filter.timeframePeriod.from']);
  const to = toDate(draft['filter.timeframePeriod.to']);
  const dateField = {
    displayFormat: 'yyyy.MM.dd',
    eventName: 'bottomsheet_filter_date',
    containerStyle: styles.date,
  };

  return (
    <FormScreen
      title={t('filters')}
      footer={
        <View style={styles.buttons}>
          <PrimaryButton
            onPress={() => setDraft(initialContestFilters())}
            title={t('resetFilters')}
            type="secondary"
          />
          <PrimaryButton
            onPress={() => {
              // The store starts the search without being waited for, so the screen closes at once
              // and the list shows how the load goes.
              store.setFilter(draft);
              navigation.goBack();
            }}
            title={t('submitFilters')}
          />
        </View>
      }
    >
      <AppText color="gray600" fontFamily="f16w500">
        {t('period')}
      </AppText>
      <View style={styles.dates}>
        <DateDropdownSelection
          {...dateField}
          date={from}
          maxDate={to && toEndOfDay(to)}
          onSelect={(date) => change({ 'filter.timeframePeriod.from': date.toISOString() })}
          title="dateFrom"
        />
        <DateDropdownSelection
          {...dateField}
          date={to}
          minDate={from && toStartOfDay(from)}
          onSelect={(date) => change({ 'filter.timeframePeriod.to': date.toISOString() })}
          title="dateTo"
        />
      </View>
      <AppText color="gray600" fontFamily="f16w500" style={styles.label}>
        {t('sorting')}
      </AppText>
      <SimpleListSelectionSection
        items={sortings}
        onSelect={({ id }) =>
          change({ 'sorting.direction': id, 'sorting.field': 'FIELD_END_DATE' })
        }
        selected={sortings.find(({ id }) => id === draft['sorting.direction'])}
        title="sorting"
      />
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  dates: { flexDirection: 'row', gap: ms(16), marginTop: ms(12) },
  date: { flex: 1 },
  label: { marginTop: ms(24), marginBottom: ms(12) },
  buttons: { gap: ms(12) },
});
