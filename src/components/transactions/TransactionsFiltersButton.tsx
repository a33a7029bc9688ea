/*
 * Opens the filter screen from a header, giving it the current filter of the store and the
 * function that takes the new one.
 */
import { NavigationHeaderIconButton } from '@/components/headers/NavigationHeaderIconButton';
import { useAppNavigation } from '@/core/navigation/navigation';
import type { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { useAppTranslation } from '@/localization/i18n';

/**
 * Widens the touch area on each side, in numbers that are not scaled by ms.
 */
const margin = { top: 24, bottom: 24, left: 24, right: 24 };

export function TransactionsFiltersButton({ store }: { store: TransactionsStore }) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  // The filter is read at the press, so the button needs no new render when it changes.
  return (
    <NavigationHeaderIconButton
      accessibilityLabel={t('filters')}
      icon="ic_filter"
      tint="primary400"
      rawHitSlop={margin}
      onPress={() =>
        navigation.navigate('TransactionsFiltersScreen', {
          currentFilter: store.filter,
          onApply: store.setFilter,
        })
      }
    />
  );
}
