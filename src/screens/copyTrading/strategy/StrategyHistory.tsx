/*
 * Lists closed trades in four columns and opens a bottom sheet with the details of the one
 * pressed. InvestorsList gets the store, the paged list and a way to draw a row. A press passes
 * the row's trade to the sheet's handle, and the sheet gives it to its child function, which draws
 * the details. No trade is kept in this component's own state.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import type { PagedLoad } from '@/core/loading/PagedLoad';
import { ltrIsolate, textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText } from '@/theme';
import { formatCurrency } from '@/utils/money';
import type { StrategyTradeOperation } from '../types';
import { DateAndTime } from './DateAndTime';
import { InvestorsList, listStyles } from './InvestorsList';
import type { StrategyDetailStore } from './StrategyDetailStore';
import { StrategyHistoryActionSymbol } from './StrategyHistoryActionSymbol';
import { StrategyHistoryDetails } from './StrategyHistoryDetails';

/** The strategy's closed trades. A press tells more of one. */
export function StrategyHistory({
  store,
  list,
}: {
  store: StrategyDetailStore;
  list: PagedLoad<StrategyTradeOperation>;
}) {
  const t = useAppTranslation();
  // One sheet serves all rows. It is opened through a ref, so a press needs no state here and does
  // not render the list again by itself. Until the sheet is mounted the ref is null and a press
  // does nothing.
  const details = useRef<AppSheetHandle<StrategyTradeOperation>>(null);
  return (
    <>
      <InvestorsList
        store={store}
        list={list}
        closedText="emptyStrategy"
        header={<StrategyHistoryListHeader />}
        renderItem={(item) => (
          <StrategyHistoryListItem
            item={item}
            onPress={(trade) => details.current?.present(trade)}
          />
        )}
      />
      <AppAutoHeightBottomSheet<StrategyTradeOperation>
        ref={details}
        title={t('detailsInstrument')}
      >
        {(item) => <StrategyHistoryDetails item={item} />}
      </AppAutoHeightBottomSheet>
    </>
  );
}

/**
 * The index picks the style: 0 is falsy and gives the instrument's width, while 1 and 2 give that
 * of the two times. Putting another title first would therefore shift the widths away from the
 * rows below.
 */
function StrategyHistoryListHeader() {
  const t = useAppTranslation();
  return (
    <View style={listStyles.header}>
      {(['instrument', 'openingDate', 'closingDate'] as const).map((title, index) => (
        <AppText key={title} fontFamily="f10w500" style={index ? styles.time : styles.instrument}>
          {t(title)}
        </AppText>
      ))}
      <AppText fontFamily="f10w500" style={styles.profit} textAlign={textAlignEnd()}>
        {t('profit')}
      </AppText>
    </View>
  );
}

interface ListItemProps {
  item: StrategyTradeOperation;
  /**
   * Gets the row's own trade back, so one handler fits every row.
   */
  onPress: (item: StrategyTradeOperation) => void;
}

/**
 * The colour is decided on the raw text, before formatting can move or replace the minus: '-8.20'
 * is orange, '8.20' green. Zero or a missing profit is green as well.
 */
const StrategyHistoryListItem = ({ item, onPress }: ListItemProps) => (
  <AppTouchable onPress={() => onPress(item)} style={listStyles.row}>
    <StrategyHistoryActionSymbol item={item} type="small" style={styles.instrument} />
    <DateAndTime timestamp={item.openedTs} style={styles.time} />
    <DateAndTime timestamp={item.closedTs} style={styles.time} />
    <AppText
      color={item.profit?.startsWith('-') ? 'orange600' : 'eucalyptus600'}
      fontFamily="f12w500"
      numberOfLines={1}
      style={styles.profit}
      textAlign={textAlignEnd()}
    >
      {ltrIsolate(formatCurrency(item.profit, 'USD'))}
    </AppText>
  </AppTouchable>
);

/**
 * The four columns add up to 1.2 + 0.9 + 0.9 + 1 = 4, so the instrument gets 30 percent of the
 * shared width, each time 22.5 and the profit 25. Header and rows both use these values, so a
 * change here moves them together.
 */
const styles = StyleSheet.create({
  instrument: { flex: 1.2 },
  time: { flex: 0.9 },
  profit: { flex: 1 },
});
