/*
 * Shows the payments as a table with a header that stays on top while the rows scroll. The store
 * is itself the paged list, so it is handed over whole and PagedList takes rows and loading state
 * from it. Header and rows share the same cell styles, which is what keeps the four columns in
 * line.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { NothingFound } from '@/components/loading/NothingFound';
import { PagedList } from '@/components/loading/PagedList';
import { tabScreenScrollInsetProps } from '@/components/screen/tabScreenInsets';
import { useArrival } from '@/core/navigation/useArrival';
import { ltrIsolate, textAlignEnd } from '@/localization/direction';
import { translateText, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import { formatDate } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import type { FinancialOperation } from '../types';
import type { FinancialOperationsStore } from './FinancialOperationsStore';

/** The commissions that investors paid. */
export const FinancialOperationsView = observer(function FinancialOperationsView({
  store,
  isTabScreen = false,
}: {
  store: FinancialOperationsStore;
  /**
   * Decides the space at the bottom: a tab screen brings its own scroll insets, while elsewhere
   * aboveEdge replaces the list's padding with one that includes the safe area.
   */
  isTabScreen?: boolean;
}) {
  // Passed on without its store, so lookAgain has to stay bound to it.
  useArrival(store.lookAgain);
  // Rows are keyed by position, which suits them because they keep no state. The header is the
  // item at index 0 that sticks, and it is left out during the first load.
  return (
    <PagedList
      {...(isTabScreen && tabScreenScrollInsetProps)}
      list={store}
      contentContainerStyle={[styles.list, !isTabScreen && styles.aboveEdge]}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={store.isInitialLoading ? null : <Header />}
      empty={<NothingFound />}
      renderItem={({ item }) => <Row item={item} />}
      stickyHeaderIndices={[0]}
    />
  );
});

/**
 * Its background has to be opaque, or the rows would show through as they pass below.
 */
function Header() {
  const t = useAppTranslation();
  // Asked for on each render, so the number columns follow the current writing direction.
  const end = textAlignEnd();
  return (
    <View style={[styles.row, styles.header]}>
      <AppText fontFamily="f10w500" style={styles.name}>
        {t('strategy')}
      </AppText>
      <AppText fontFamily="f10w500" style={styles.cell}>
        {t('period')}
      </AppText>
      <AppText fontFamily="f10w500" style={styles.cell} textAlign={end}>
        {t('commissionForCopying')}
      </AppText>
      <AppText fontFamily="f10w500" style={styles.cell} textAlign={end}>
        {t('amount')}
      </AppText>
    </View>
  );
}

/**
 * Long names are cut to one line, while the kind of commission may take two. The amount is
 * isolated so that its sign and currency keep their order within right-to-left text.
 */
function Row({ item }: { item: FinancialOperation }) {
  const end = textAlignEnd();
  return (
    <View style={styles.row}>
      <AppText fontFamily="f12w500" numberOfLines={1} style={styles.name}>
        {item.strategyName}
      </AppText>
      <AppText fontFamily="f10w400" numberOfLines={1} style={styles.cell}>
        {formatDate(item.operationDate, 'dd/MM/yyyy')}
      </AppText>
      <AppText fontFamily="f10w400" numberOfLines={2} style={styles.cell} textAlign={end}>
        {translateText(item.commissionType)}
      </AppText>
      <AppText
        color="eucalyptus600"
        fontFamily="f10w500"
        numberOfLines={1}
        style={styles.cell}
        textAlign={end}
      >
        {ltrIsolate(formatCurrency(item.profit, 'USD'))}
      </AppText>
    </View>
  );
}

/**
 * The widths are 0.6 for the name and 0.5 for each of the other three, 2.1 in all: of 315 units
 * left after the gaps, 90 and three times 75. A new column needs a cell in both the header and the
 * row.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: ms(16), paddingBottom: ms(16) },
  aboveEdge: { paddingBottom: ms(16) + sizes.safeAreaBottom },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(8),
    minHeight: ms(36),
    borderBottomWidth: ms(1),
    borderBottomColor: appTheme.colors.backgroundTabBar,
  },
  header: { backgroundColor: appTheme.colors.backgroundPrimary },
  name: { flex: 0.6 },
  cell: { flex: 0.5 },
});
