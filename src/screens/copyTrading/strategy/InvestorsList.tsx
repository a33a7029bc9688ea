/*
 * Shows a paged list of a strategy's when the store has it open, and otherwise a notice with a
 * button that starts copying. The caller brings the PagedLoad, the header and the drawing of a
 * row, so the component works with any type of item. The shared listStyles keep headers and rows
 * in line. The cast at the end gives back the type parameter that observer would lose.
 */
import { observer } from 'mobx-react-lite';
import { type ReactElement, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NothingFound } from '@/components/loading/NothingFound';
import { PagedList } from '@/components/loading/PagedList';
import type { PagedLoad } from '@/core/loading/PagedLoad';
import { IconView } from '@/icons/IconView';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms, sizes } from '@/theme';
import type { StrategyDetailStore } from './StrategyDetailStore';
import { useStartCopying } from './useStartCopying';

interface InvestorsListProps<Item> {
  store: StrategyDetailStore;
  list: PagedLoad<Item>;
  header: ReactElement;
  renderItem: (item: Item) => ReactElement;
  /** Tells others that the list is for investors. */
  closedText: TranslationKey;
}

/** A list of the strategy's that some traders keep for those who copy them. */
export const InvestorsList = observer(function InvestorsList<Item>({
  store,
  list,
  header,
  renderItem,
  closedText,
}: InvestorsListProps<Item>) {
  const t = useAppTranslation();
  const startCopying = useStartCopying(store);
  const isOpen = store.hasOpenLists;
  // Runs on opening and again when the lists become open, so rows appear without leaving the
  // screen. While they are closed, nothing is requested from here.
  useEffect(() => {
    if (isOpen) list.lookAgain();
  }, [isOpen, list]);

  // The notice needs an empty list as well: rows that are already loaded stay in view even if the
  // lists close.
  if (!isOpen && list.items.length === 0) {
    return (
      <View style={styles.closed}>
        <IconView icon="questionmark" scale={3} />
        <AppText textAlign="center">{t(closedText)}</AppText>
        <PrimaryButton
          onPress={startCopying}
          startIcon="ic_arrows_diagonal_2"
          style={styles.start}
          title={t('startCopying')}
        />
      </View>
    );
  }
  // Nothing is known of an item's fields, so its position is its key. The header waits for the
  // initial loading, or it would stand above no rows.
  return (
    <PagedList
      list={list}
      contentContainerStyle={styles.list}
      keyExtractor={(_, index) => String(index)}
      ListHeaderComponent={list.isInitialLoading ? null : header}
      empty={<NothingFound />}
      renderItem={({ item }) => renderItem(item)}
    />
  );
}) as <Item>(props: InvestorsListProps<Item>) => ReactElement;

/** Rows and their header share their columns. */
export const listStyles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(8),
    minHeight: 30,
    borderBottomWidth: 1,
    borderBottomColor: appTheme.colors.gray300,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(8),
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: appTheme.colors.gray300,
  },
});

const styles = StyleSheet.create({
  closed: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: ms(16),
    padding: ms(16),
    paddingBottom: ms(16) + sizes.safeAreaBottom,
  },
  start: { alignSelf: 'stretch' },
  list: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom },
});
