/*
 * Draws the performance section: tabs for the period, totals, tabs for the kind of chart, pills
 * for its lines, the chart itself and bars comparing wins with losses. Presses go to
 * PerformanceStore, whose derived values come back here through MobX. Totals and bars read the
 * loaded answer directly, so the pills and the kind of chart do not affect them.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { Chart } from '@/components/charts/Chart';
import { ChartTab } from '@/components/tabs/ChartTab';
import { IconView } from '@/icons/IconView';
import { ltrIsolate } from '@/localization/direction';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, commonStyles, ms } from '@/theme';
import { formatCurrency } from '@/utils/money';
import { formatNumber } from '@/utils/numbers';
import { isByMonth } from '../timeRanges';
import type { StrategyPerformance } from '../types';
import { HTitleValue } from '../views/HTitleValue';
import { ShareBar } from '../views/ShareBar';
import type { PerformanceStore } from './PerformanceStore';

/** How the strategy did; nothing before the first answer. */
export const StrategyDetailPerformance = observer(function StrategyDetailPerformance({
  store,
}: {
  store: PerformanceStore;
}) {
  const t = useAppTranslation();
  // Without data the whole section is absent, tabs included, so a first load has to be started
  // from outside. The period tabs can start only later ones.
  const { data } = store.performance;
  if (!data) return null;
  return (
    <View style={styles.section}>
      <AppText accessibilityRole="header" fontFamily="f20w500">
        {t('performance')}
      </AppText>
      <ChartTab
        activeTab={store.activeTimeRangeTab}
        setActiveTab={store.setActiveTimeRangeTab}
        tabs={store.tabsChartRange}
        tabStyle={styles.ranges}
      />
      <ChartHeader data={data} />
      <View style={styles.choices}>
        <View>
          <ChartTab
            isSmall
            activeTab={store.activeChartTypeTab}
            setActiveTab={store.setActiveChartType}
            tabs={store.tabsChartType}
          />
        </View>
        <ChartFilter store={store} />
      </View>
      <Chart data={store.chartData} withTooltip isByMonth={isByMonth(store.chartTimeRange)} />
      <BottomChart data={data} />
    </View>
  );
});

/**
 * Looks at the text and not at the number, so it takes both 3.5 and '-12.40' without parsing. The
 * latter gives the negative colour, while zero counts as positive and is green.
 */
const signColor = (value: string | number): ColorName =>
  String(value).startsWith('-') ? 'textNegative' : 'eucalyptus600';

function ChartHeader({ data }: { data: StrategyPerformance }) {
  // The zeros stand in for undefined only and keep "undefined%" off the screen. The amounts have
  // no default and go to formatCurrency as they are.
  const { winRate = 0, grossProfit, gain = 0, balance, equity, currency } = data;
  return (
    <View style={styles.totals}>
      <Total title="winRate" value={`${winRate}%`} color={signColor(winRate)} />
      <Total
        title="profit"
        value={formatCurrency(grossProfit, currency)}
        color={signColor(grossProfit)}
      />
      <Total title="gain" value={`${gain}%`} color={signColor(gain)} />
      <Total title="balance" value={formatCurrency(balance, currency)} />
      <Total title="equity" value={formatCurrency(equity, currency)} />
    </View>
  );
}

interface TotalProps {
  title: TranslationKey;
  value: string;
  /**
   * Left out for balance and equity, which say nothing of success or failure.
   */
  color?: ColorName;
}

/**
 * The value arrives as finished text. It is isolated as left-to-right so that a minus, a percent
 * sign or a currency keeps its place within a right-to-left layout.
 */
function Total({ title, value, color }: TotalProps) {
  const t = useAppTranslation();
  return (
    <View style={styles.total}>
      <AppText color="textSecondary" fontFamily="f12w400">
        {t(title)}
      </AppText>
      <AppText color={color} fontFamily="f14w500">
        {ltrIsolate(value)}
      </AppText>
    </View>
  );
}

/** Which lines the chart shows. */
const ChartFilter = observer(function ChartFilter({ store }: { store: PerformanceStore }) {
  // This component observes for itself, because the parent's observer does not cover what a child
  // reads while it renders. The title is both the React key and what the store hides by, so the
  // lines of one chart need different titles: two with the same title would switch together.
  return (
    <ScrollView
      contentContainerStyle={styles.pills}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={commonStyles.flexOne}
    >
      {store.filterBtn.map(({ title, color, isActive }) => (
        <AppTouchable
          key={title}
          accessibilityRole="checkbox"
          aria-checked={isActive}
          hitSlop={ms(4)}
          onPress={() => store.onPressFilter(title)}
          style={[styles.pill, isActive && styles.activePill]}
        >
          <View
            style={[styles.check, { borderColor: color }, isActive && { backgroundColor: color }]}
          >
            {isActive && (
              <IconView icon="icver_check" size={ms(10)} color={appTheme.colors.white} />
            )}
          </View>
          <AppText fontFamily="f12w500">{title}</AppText>
        </AppTouchable>
      ))}
    </ScrollView>
  );
});

/** What was won and what was lost, in money and in orders. */
function BottomChart({ data }: { data: StrategyPerformance }) {
  // Both pairs start from zero if the answer lacks them, which leads to the empty result below and
  // not to a bar made of NaN.
  const { profit = '0', loss = '0', numProfitableOrders: won = 0, numLossOrders: lost = 0 } = data;
  // The loss may carry a minus, so its size is added: a profit of '300' and a loss of '-100' give
  // 400, and the first bar is filled to 300 / 400 = 0.75. Without Math.abs the sum would be 200
  // and the share 1.5.
  const sum = Number(profit) + Math.abs(Number(loss));
  // The second bar compares numbers of orders: 6 won and 4 lost give 10 and a share of 0.6,
  // whatever the amounts were.
  const orders = won + lost;
  // Both are divisors below, so a zero in either hides the whole block. This also covers amounts
  // that are not numbers, as NaN is falsy. Orders that won and lost nothing therefore show no
  // bars, even though they can be counted.
  if (!sum || !orders) return null;
  return (
    <View style={styles.results}>
      <View style={styles.ends}>
        <HTitleValue
          reversed
          title="profit"
          value={ltrIsolate(`+${formatCurrency(profit, 'USD')}`)}
        />
        <HTitleValue reversed title="loss" value={ltrIsolate(formatCurrency(loss, 'USD'))} />
      </View>
      <ShareBar share={Number(profit) / sum} color="eucalyptus500" restColor="fireOpal500" />
      <ShareBar share={won / orders} color="textLink" restColor="orange500" />
      <View style={styles.ends}>
        <HTitleValue reversed title="orders" value={formatNumber(won)} />
        <HTitleValue reversed title="orders" value={formatNumber(lost)} />
      </View>
    </View>
  );
}

/**
 * Three totals of 33.3 percent come to 99.9 and fit in a row, so the five wrap into three and two.
 * Slightly wider ones would leave two to a row. The pills' flexGrow lets a few of them sit at the
 * far end, while more than fit can still scroll.
 */
const styles = StyleSheet.create({
  section: { gap: ms(16) },
  ranges: { justifyContent: 'space-between' },
  totals: { flexDirection: 'row', flexWrap: 'wrap', rowGap: ms(12) },
  total: { width: '33.3%', gap: ms(2) },
  choices: { flexDirection: 'row', alignItems: 'center', gap: ms(12) },
  pills: { flexGrow: 1, justifyContent: 'flex-end', gap: 4 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(6),
    height: ms(28),
    paddingHorizontal: ms(10),
    borderRadius: ms(14),
    backgroundColor: appTheme.colors.gray300,
  },
  activePill: { backgroundColor: appTheme.colors.primary100 },
  check: {
    width: ms(12),
    height: ms(12),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(4),
    borderWidth: ms(1),
  },
  results: { gap: ms(8) },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: ms(12) },
});
