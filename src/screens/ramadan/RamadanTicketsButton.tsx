/*
 * Fetches the customer's numbers for one trading day on a press and opens them in a bottom sheet
 * with a search. The button asks ramadanStore to fetch, reads the ids the store then holds and
 * presents them through the sheet's handle. The sheet passes them on to Tickets, which filters
 * them by the typed text.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton, type PrimaryButtonProps } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { PrimarySearchInput } from '@/components/inputs/PrimarySearchInput';
import { NothingFound } from '@/components/loading/NothingFound';
import { AppFlatList } from '@/components/rows/AppFlatList';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { numbersFrom } from '@/utils/forSearch';
import { ramadanStore } from './ramadanStore';

/**
 * Used by both the row style and getItemLayout, which have to agree. The list computes offsets
 * instead of measuring: row 10 starts at 10 * rowHeight, so rows of another height or gaps between
 * them would put scrolling out of step.
 */
const rowHeight = ms(42);

const Row = ({ item }: { item: number }) => (
  <AppText textAlign="center" style={styles.row}>
    {String(item)}
  </AppText>
);

/** The numbers of one day, found by how they begin. */
function Tickets({ ticketIDs, day }: { ticketIDs: number[]; day: number }) {
  const t = useAppTranslation();
  // Only the text is state. The matching numbers are derived from ticketIDs on each render, so the
  // two can't drift apart.
  const [query, setQuery] = useState('');
  return (
    <View style={styles.body}>
      <AppText color="gray600" textAlign="center">
        {t('tradingDay', { current: String(day), total: '20' })}
      </AppText>
      <PrimarySearchInput
        keyboardType="number-pad"
        onChange={setQuery}
        placeholder={t('search')}
        value={query}
      />
      <AppFlatList
        data={numbersFrom(ticketIDs, query)}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        keyboardShouldPersistTaps="handled"
        keyExtractor={String}
        ListEmptyComponent={NothingFound}
        renderItem={Row}
        windowSize={5}
      />
      <KeyboardSpacer defaultBottomSpacing={sizes.safeAreaBottom} />
    </View>
  );
}

interface RamadanTicketsButtonProps {
  /** Number of the trading day. */
  day: number;
  /** With one the button shares its row. */
  title?: TranslationKey;
  /**
   * Taken from the button's own props, so the accepted values follow PrimaryButton.
   */
  type?: PrimaryButtonProps['type'];
}

/** Shows the customer's numbers in the raffle of a day. */
export const RamadanTicketsButton = observer(function RamadanTicketsButton({
  day,
  title,
  type = 'secondary',
}: RamadanTicketsButtonProps) {
  const t = useAppTranslation();
  const sheet = useRef<AppSheetHandle<number[]>>(null);

  async function show() {
    // A falsy result ends the press here and the sheet stays closed.
    if (!(await ramadanStore.fetchTickets(day))) return;
    // Read after the await, because the ids held before it may belong to an earlier fetch.
    const { ticketIDs } = ramadanStore;
    // With no ids the sheet doesn't open, so NothingFound is left for a search without a match.
    // The optional call covers a button that was unmounted during the fetch.
    if (ticketIDs.length > 0) sheet.current?.present(ticketIDs);
  }

  // The loading flag belongs to the store and not to a day, so several of these buttons on one
  // screen show it together. The empty default in the sheet covers a render before ids were
  // presented.
  return (
    <>
      <PrimaryButton
        size="small"
        type={type}
        title={t(title ?? 'viewMyTickets')}
        isLoading={ramadanStore.isTicketsLoading}
        onPress={show}
        style={title && styles.share}
      />
      <AppAutoHeightBottomSheet<number[]> ref={sheet} title={t('myTicketsTitle')}>
        {(ticketIDs = []) => <Tickets day={day} ticketIDs={ticketIDs} />}
      </AppAutoHeightBottomSheet>
    </>
  );
});

/**
 * Two sharing buttons claim at least 94% of a row, which leaves 6% for a gap, and flexGrow spreads
 * what remains.
 */
const styles = StyleSheet.create({
  share: { flexGrow: 1, minWidth: '47%' },
  // The sheet keeps its height while a search shortens the list.
  body: {
    height: sizes.bottomSheetMaxHeight,
    flexShrink: 1,
    gap: ms(12),
    paddingHorizontal: ms(16),
  },
  row: { height: rowHeight, lineHeight: rowHeight },
});
