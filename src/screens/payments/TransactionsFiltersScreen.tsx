/*
 * Edits a copy of the transactions filter and gives it back on request. The route brings the
 * current filter and a callback; the fields change only local state, and the submit button passes
 * the result to the callback and leaves. Resetting also stays local until it is submitted. Each
 * field hands `change` just the part it edits, and the rest of the filter is carried over.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormScreen } from '@/components/screen/FormScreen';
import { DateDropdownSelection } from '@/components/selection/DateDropdownSelection';
import { SimpleListSelectionSection } from '@/components/selection/SimpleListSelectionSection';
import { lookAtAccountsAndWallets } from '@/core/accounts/loadAccountsAndWallets';
import type { BackendId } from '@/core/accounts/types';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { logEvent } from '@/core/reporting/analytics';
import {
  getDefaultTransactionsFilter,
  type TransactionsFilter,
} from '@/core/transactions/transactionsFilter';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { toEndOfDay, toStartOfDay } from '@/utils/dates';
import { statusChoices, typeChoices, typeOf } from './filterChoices';
import { TransactionFilterAccountWalletsSelection } from './TransactionFilterAccountWalletsSelection';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    TransactionsFiltersScreen: {
      currentFilter: TransactionsFilter;
      /** Receives the edited filter; without "Submit" nothing changes. */
      onApply: (filter: TransactionsFilter) => void;
    };
  }
}

/**
 * Returns a new array and leaves the given one alone, which matters because the first arrays
 * belong to the filter of the caller. Toggling 2 in [1, 2] gives [1]; toggling 3 there gives [1,
 * 2, 3], with the new id at the end.
 */
const toggled = (ids: BackendId[], id: BackendId) =>
  ids.includes(id) ? ids.filter((item) => item !== id) : [...ids, id];

export function TransactionsFiltersScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { currentFilter, onApply } = useRouteParams<'TransactionsFiltersScreen'>();
  // `currentFilter` is only the starting value. Later edits live here, and a new route param would
  // not replace them while the screen is mounted.
  const [filter, setFilter] = useState(currentFilter);
  useEffect(() => logEvent('TransactionsFiltersScreen'), []);
  useArrival(lookAtAccountsAndWallets);

  // This screen writes at most one status: "any" is stored as an empty list, and another choice as
  // a list of one. Reading goes the other way: with an empty list `statuses[0]` is undefined, no
  // choice matches it, and the first one, "any", is shown.
  const { timeframe, walletIDs, accountIDs, statuses } = filter;
  // The merge is shallow, so a nested value such as `timeframe` must be passed whole, with its
  // other end copied in. The type field passes all three include flags at once, so none is left
  // over from the previous type. `isChanged` is set by each edit, even one that brings back the
  // earlier value; only a reset replaces it, with that of the default filter.
  const change = (edited: Partial<TransactionsFilter>) =>
    setFilter((current) => ({ ...current, ...edited, isChanged: true }));
  // Common to both date fields, which also limit each other: the first goes up to the end of the
  // last day, the second down to the start of the first day. Rounding to whole days lets both fall
  // on the same day whatever their hours are.
  const dateField = { displayFormat: 'yyyy.MM.dd', eventName: 'bottomsheet_filter_date' };

  return (
    <FormScreen
      title={t('filters')}
      footer={
        <View style={styles.buttons}>
          <PrimaryButton
            type="secondary"
            title={t('resetFilters')}
            onPress={() => setFilter(getDefaultTransactionsFilter())}
          />
          <PrimaryButton
            title={t('submitFilters')}
            onPress={() => {
              // The filter is handed over before the screen closes. This happens on each submit,
              // also when nothing was edited.
              onApply(filter);
              navigation.goBack();
            }}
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
          title="dateFrom"
          date={timeframe.from}
          maxDate={toEndOfDay(timeframe.to)}
          onSelect={(from) => change({ timeframe: { ...timeframe, from } })}
          containerStyle={styles.date}
        />
        <DateDropdownSelection
          {...dateField}
          title="dateTo"
          date={timeframe.to}
          minDate={toStartOfDay(timeframe.from)}
          onSelect={(to) => change({ timeframe: { ...timeframe, to } })}
          containerStyle={styles.date}
        />
      </View>
      <View style={styles.fields}>
        <SimpleListSelectionSection
          title="transactionType"
          items={typeChoices}
          selected={typeOf(filter)}
          onSelect={({ includes }) => change(includes)}
        />
        <TransactionFilterAccountWalletsSelection
          title={t('accountWallet')}
          selectedWalletIds={walletIDs}
          selectedAccountIds={accountIDs}
          onSelect={({ type, id }) =>
            change(
              type === 'wallet'
                ? { walletIDs: toggled(walletIDs, id) }
                : { accountIDs: toggled(accountIDs, id) },
            )
          }
          onSelectAll={(type, ids) =>
            change(type === 'wallet' ? { walletIDs: ids } : { accountIDs: ids })
          }
        />
        <SimpleListSelectionSection
          title="status"
          items={statusChoices}
          selected={statusChoices.find(({ id }) => id === statuses[0]) ?? statusChoices[0]}
          onSelect={({ id }) => change({ statuses: id === 'OS_ANY' ? [] : [id] })}
        />
      </View>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  dates: { flexDirection: 'row', gap: ms(16), marginTop: ms(12) },
  date: { flex: 1 },
  fields: { gap: ms(16), marginTop: ms(16) },
  buttons: { gap: ms(12) },
});
