/*
 * Fills the sheet in which the customer picks the accounts for the chart. Ticks go straight into
 * the shared store, so there is no local copy to save or discard, and onApply just tells the
 * parent to close. A search narrows the rows, and the buttons below depend on whether there is a
 * query and whether it finds something.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PrimaryInput } from '@/components/inputs/PrimaryInput';
import { AppFlatList } from '@/components/rows/AppFlatList';
import { AppCheckBox } from '@/components/selection/AppCheckBox';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { PerformanceFilterAccount } from '../types';
import type { PerformanceOverviewStore } from './PerformanceOverviewStore';

/**
 * The search field appears from this count on: 9 accounts have none, 10 have it.
 */
const manyAccounts = 10;

/** Whose lines the chart shows. */
export const PerformanceSelectAccountsView = observer(function PerformanceSelectAccountsView({
  store,
  onApply,
}: {
  store: PerformanceOverviewStore;
  onApply: () => void;
}) {
  const t = useAppTranslation();
  // The field's condition counts all accounts, not those found; otherwise it would vanish as soon
  // as a query left fewer than ten.
  const { accounts, sortedAccounts, filterAccountQuery, isAllAccountsSelected } = store;
  // Selecting all works on every account, including those a search hides, so that button is shown
  // only without a query. When a query finds nothing, one button to clear it replaces the others.
  // The 'handled' setting lets a tap tick a box at once while the keyboard is open, instead of
  // being spent on closing it.
  return (
    <View style={styles.sheet}>
      {accounts.length >= manyAccounts && (
        <PrimaryInput
          onChange={store.setFilterAccountQuery}
          placeholder={t('searchCountryPlaceholder')}
          startIcon="ic_search"
          value={filterAccountQuery}
        />
      )}
      <AppFlatList
        data={sortedAccounts}
        keyExtractor={({ accountID }) => String(accountID)}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          filterAccountQuery ? (
            <View style={styles.notice}>
              <AppText fontFamily="f16w500">{t('no_accounts_title')}</AppText>
              <AppText color="gray600" textAlign="center">
                {t('no_accounts_description')}
              </AppText>
            </View>
          ) : null
        }
        renderItem={({ item }) => (
          <PerformanceAccountListItem item={item} onToggle={store.toggleSelectedAccount} />
        )}
        style={styles.list}
      />
      {sortedAccounts.length > 0 ? (
        <>
          {!filterAccountQuery && (
            <PrimaryButton
              onPress={store.selectAllAccounts}
              title={t(isAllAccountsSelected ? 'unselect_all' : 'select_all')}
              type="secondary"
            />
          )}
          <PrimaryButton onPress={onApply} title={t('apply')} />
        </>
      ) : (
        !!filterAccountQuery && (
          <PrimaryButton
            onPress={() => store.setFilterAccountQuery('')}
            title={t('clearSearch')}
            type="secondary"
          />
        )
      )}
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} />
    </View>
  );
});

interface PerformanceAccountListItemProps {
  item: PerformanceFilterAccount;
  /**
   * Gets the account as drawn, with its present isSelected; the store negates that value, so it
   * must not be flipped here.
   */
  onToggle: (account: PerformanceFilterAccount) => void;
}

/**
 * Needs no observer of its own: the store builds new account objects whenever a choice changes,
 * and the fresh item brings the new tick along.
 */
const PerformanceAccountListItem = ({ item, onToggle }: PerformanceAccountListItemProps) => (
  <View style={styles.row}>
    <AppCheckBox
      isChecked={item.isSelected}
      onChange={() => onToggle(item)}
      style={styles.account}
      title={item.accountName}
    />
    {item.isSubscriptionClosed && (
      <View style={styles.badge}>
        <AppText color="gray600" fontFamily="f12w500">
          Closed
        </AppText>
      </View>
    )}
  </View>
);

/**
 * The list does not grow, so a few accounts make a low sheet. It may shrink, as the sheet itself
 * may, so with many accounts the rows scroll while the search field and buttons keep their place.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, gap: ms(12), paddingHorizontal: ms(16) },
  list: { flexGrow: 0, flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), height: ms(48) },
  account: { flex: 1 },
  badge: {
    paddingHorizontal: ms(8),
    paddingVertical: ms(3),
    borderRadius: ms(4),
    backgroundColor: appTheme.colors.gray400,
  },
  notice: { alignItems: 'center', gap: ms(8), paddingVertical: ms(16) },
});
