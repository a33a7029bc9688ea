/*
 * Lays out one closed trade as the content of a sheet, with symbol and profit on top and a row for
 * each fact below. Nothing is loaded here: the texts are worked out from the given trade on each
 * render.
 */
import { StyleSheet, View } from 'react-native';
import { HorizontalListItem } from '@/components/rows/HorizontalListItem';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms, sizes } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import type { StrategyTradeOperation } from '../types';
import { StrategyHistoryActionSymbol } from './StrategyHistoryActionSymbol';

/**
 * With seconds, a trade opened and closed within the same minute still shows two different times.
 */
const time = 'dd/MM/yyyy, HH:mm:ss';

/**
 * Only the exact string '0' becomes a dash; '0.00' would still go through formatCurrency.
 */
const costs = (amount: string) => (amount === '0' ? '-' : formatCurrency(amount, 'USD'));

/** All that is known of a closed trade. */
export function StrategyHistoryDetails({ item }: { item: StrategyTradeOperation }) {
  const t = useAppTranslation();
  // The order here is the order on the screen. Titles also serve as React keys, so no two may be
  // the same text. An empty or absent price is passed on as it is, without a lone dollar sign.
  const facts = [
    { title: t('openingDate'), value: formatSeconds(item.openedTs, time) },
    { title: t('openingPrice'), value: item.openPrice && `$${item.openPrice}` },
    { title: t('closingDate'), value: formatSeconds(item.closedTs, time) },
    { title: t('closingPrice'), value: item.closePrice && `$${item.closePrice}` },
    { title: t('commission'), value: costs(item.commission) },
    { title: t('swap'), value: costs(item.swaps) },
  ];
  return (
    <View style={styles.sheet}>
      <View style={styles.top}>
        <StrategyHistoryActionSymbol item={item} type="big" style={styles.symbol} />
        <View style={styles.profit}>
          <AppText color="eucalyptus600" fontFamily="f16w500">
            {ltrIsolate(formatCurrency(item.profit, 'USD'))}
          </AppText>
          <AppText color="gray600" fontFamily="f12w400">
            {t('profit')}
          </AppText>
        </View>
      </View>
      {facts.map(({ title, value }) => (
        <HorizontalListItem key={title} title={title} value={ltrIsolate(value)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: ms(12), paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom + ms(16) },
  top: { flexDirection: 'row', alignItems: 'center', gap: ms(12), paddingVertical: ms(8) },
  symbol: { flex: 1 },
  profit: { alignItems: 'flex-end' },
});
