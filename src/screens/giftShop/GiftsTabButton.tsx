/*
 * Draws the switch above the shop's list and, below it, the controls that belong to the chosen
 * side: category chips for the gifts, or filter chips, a total and column headings for the
 * history. What is chosen lives in the ZuziziroStore passed as a prop, while the categories, the
 * balance and the membership come from the shared giftStore. A press only calls a setter of the
 * store; the observers then redraw, and the screen that holds the same store changes its rows.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Spinner } from '@/components/loading/Spinner';
import { SimpleListLoadingBottomSheet } from '@/components/selection/SimpleListLoadingBottomSheet';
import { IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { giftStore } from './giftStore';
import type { HistoryFilter } from './giftsApi';
import type { ZuziziroStore } from './ZuziziroStore';

/** Native ids of the two rows of chips, to which others scroll. */
export const GIFT_TABS = 'ZuziziroListTabs';
/**
 * Found only while the history is shown, because the row that carries it is mounted by
 * HistoryHead. Whoever scrolls to it must switch to the history first.
 */
export const HISTORY_TABS = 'ZuziziroHistoryTabs';

/**
 * The order here is the order of the chips. The filter serves as React key, as the value compared
 * with the store's choice and as the argument of the request.
 */
const filters: [title: TranslationKey, filter: HistoryFilter][] = [
  ['giftHistoryTabAll', 'ALL'],
  ['giftHistoryTabDebited', 'DEBITED'],
  ['giftHistoryTabCredited', 'CREDITED'],
];

interface GiftTabItemProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

/**
 * One chip for both rows. The choice shows only as a darker grey, so aria-pressed carries it for
 * screen readers.
 */
const GiftTabItem = ({ title, isSelected, onPress }: GiftTabItemProps) => (
  <AppTouchable
    aria-pressed={isSelected}
    onPress={onPress}
    style={[styles.chip, { backgroundColor: appTheme.color(isSelected ? 'gray400' : 'gray300') }]}
  >
    <AppText fontFamily="f14w500">{title}</AppText>
  </AppTouchable>
);

interface StoreProps {
  store: ZuziziroStore;
}

/**
 * A chip stands for a position in giftStore.gifts, not for an id. The store starts at -1, which
 * equals no position, so at first no chip is marked. Pressing the marked chip again keeps it; the
 * choice is cleared by pressing a heading of the switch. Titles are the React keys and so have to
 * differ between categories.
 */
const ZuziziroListTabs = observer(function ZuziziroListTabs({ store }: StoreProps) {
  return (
    <ScrollView
      horizontal
      contentContainerStyle={styles.chips}
      nativeID={GIFT_TABS}
      showsHorizontalScrollIndicator={false}
    >
      {giftStore.gifts.map(({ title }, index) => (
        <GiftTabItem
          key={title}
          title={title}
          isSelected={index === store.selectedZuziziroIndex}
          onPress={() => store.setSelectedZuziziroIndex(index)}
        />
      ))}
    </ScrollView>
  );
});

/**
 * Pressing the chosen filter again keeps it and starts the history over. The small spinner follows
 * the chips during each kind of loading, further pages included.
 */
const ZuziziroHistoryTabs = observer(function ZuziziroHistoryTabs({ store }: StoreProps) {
  const t = useAppTranslation();
  return (
    <ScrollView
      horizontal
      contentContainerStyle={styles.chips}
      nativeID={HISTORY_TABS}
      showsHorizontalScrollIndicator={false}
    >
      {filters.map(([title, filter]) => (
        <GiftTabItem
          key={filter}
          title={t(title)}
          isSelected={filter === store.selectedHistoryTabs}
          onPress={() => store.toggleSelectedHistoryTabs(filter)}
        />
      ))}
      {store.isLoadingHistoryOperations && <Spinner size="small" />}
    </ScrollView>
  );
});

/**
 * The large placeholder needs loading and an empty list, the total needs at least one operation,
 * so the two exclude each other; an empty history that has finished loading shows neither. The
 * headings have equal widths and must keep the order of the cells in HistoryOperationListItem:
 * date, amount, gift, status.
 */
const HistoryHead = observer(function HistoryHead({ store }: StoreProps) {
  const t = useAppTranslation();
  return (
    <>
      <ZuziziroHistoryTabs store={store} />
      {store.isLoadingHistoryOperations && store.historyOperations.length === 0 && (
        <SimpleListLoadingBottomSheet />
      )}
      {store.historyOperations.length > 0 && (
        <View style={styles.total}>
          <AppText>{t('totalCrowns')}</AppText>
          <IconView icon="ic_coin" size={ms(24)} />
          <AppText fontFamily="f16w700">{giftStore.giftData?.balance ?? '0'}</AppText>
        </View>
      )}
      <View role="row" style={styles.heads}>
        <AppText color="gray600" fontFamily="f12w500" style={styles.head}>
          Date
        </AppText>
        <View style={[styles.head, styles.balanceHead]}>
          <IconView icon="ic_coin" size={ms(12)} />
          <AppText color="gray600" fontFamily="f12w500">
            Balance
          </AppText>
        </View>
        <AppText color="gray600" fontFamily="f12w500" textAlign="center" style={styles.head}>
          Gift
        </AppText>
        <AppText
          color="gray600"
          fontFamily="f12w500"
          textAlign={textAlignEnd()}
          style={styles.head}
        >
          Operation status
        </AppText>
      </View>
    </>
  );
});

/** Switches between the gifts and the history of Crowns, each with its chips. */
export const GiftsTabButton = observer(function GiftsTabButton({ store }: StoreProps) {
  const t = useAppTranslation();
  const shown = store.selectedZuziziroPresentationType;
  // A plain function called while rendering, not a component, so its reads count as reads of
  // GiftsTabButton. Pressing the heading that is already active still calls the setter, which
  // resets the chips and, for the history, loads it again.
  const heading = (title: TranslationKey, type: typeof shown) => (
    <AppTouchable
      accessibilityRole="tab"
      aria-selected={shown === type}
      onPress={() => store.setSelectedZuziziroPresentationType(type)}
    >
      <AppText color={shown === type ? 'brandDark' : 'gray500'} fontFamily="f20w700">
        {t(title)}
      </AppText>
    </AppTouchable>
  );
  // Only members get the heading of the history; others see a single tab.
  return (
    <View style={styles.switcher}>
      <View role="tablist" style={styles.headings}>
        {heading('giftLists', 'list')}
        {giftStore.isRegistered && heading('giftActivityHistory', 'history')}
      </View>
      {shown === 'list' ? <ZuziziroListTabs store={store} /> : <HistoryHead store={store} />}
    </View>
  );
});

/**
 * The radius of a chip is half its height, 16 of 32, which makes its ends fully round.
 */
const styles = StyleSheet.create({
  switcher: { gap: ms(16), marginBottom: ms(16) },
  headings: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(16), marginHorizontal: ms(16) },
  chips: { alignItems: 'center', gap: ms(8), paddingHorizontal: ms(16) },
  chip: {
    height: ms(32),
    justifyContent: 'center',
    paddingHorizontal: ms(16),
    borderRadius: ms(16),
  },
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: ms(8) },
  heads: { flexDirection: 'row', marginHorizontal: ms(16) },
  head: { flex: 1 },
  balanceHead: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', gap: ms(4) },
});
