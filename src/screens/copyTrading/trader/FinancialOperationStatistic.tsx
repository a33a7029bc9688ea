/*
 * Shows the totals of likes and investors as a legend above their chart. It only reads the store
 * and starts no load itself; as an observer it draws again when an answer arrives. Until there are
 * points to draw, the chart gets transparent lines and the legend grey dots, so the layout stays
 * in place.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Chart } from '@/components/charts/Chart';
import type { ChartSeries } from '@/components/charts/series';
import { tabScreenScrollInsetProps } from '@/components/screen/tabScreenInsets';
import { AppText, appTheme, ms } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import type { FinancialOperationStatisticStore } from './FinancialOperationStatisticStore';

/**
 * One for each of the five values in a placeholder line, in rising order.
 */
const placeholderTimes = ['1709244000', '1711918800', '1713880432', '1716880432', '1721880432'];

/** Invisible lines: the chart then shows its grid alone. */
const PLACEHOLDER_CHART_DATA: ChartSeries[] = [
  [10, 13, 5, 10, 4],
  [15, 5, 20, 8, 10],
].map((values) => ({
  title: '',
  data: values.map((value, index) => ({
    timestamp: placeholderTimes[index] ?? '',
    value,
    color: appTheme.colors.clear,
  })),
  svg: { stroke: appTheme.colors.clear },
}));

/** Likes and investors over time. */
export const FinancialOperationStatistic = observer(function FinancialOperationStatistic({
  store: { statistic, lines, chartData },
}: {
  /**
   * The fields are taken out during the render, so MobX still tracks them.
   */
  store: FinancialOperationStatisticStore;
}) {
  // The first line decides for the whole chart: if it is missing or has no points, the placeholder
  // is drawn even when the second has some.
  const hasData = !!chartData[0]?.data.length;
  const total = statistic.data?.total;
  // Totals are matched to lines by position, so the backend's order matters: likes first, then
  // investors. An entry without its line is left out, and a third line would be drawn without an
  // entry.
  const legend = [
    { line: lines[0], count: total?.likes, grey: appTheme.colors.gray600 },
    { line: lines[1], count: total?.investors, grey: appTheme.colors.gray500 },
  ];
  return (
    <ScrollView {...tabScreenScrollInsetProps} contentContainerStyle={styles.content}>
      <View style={styles.legend}>
        {legend.map(
          ({ line, count, grey }) =>
            line && (
              <View key={line.title} style={styles.entry}>
                <View style={[styles.dot, { backgroundColor: hasData ? line.color : grey }]} />
                <AppText color="gray600">{line.title}</AppText>
                <AppText fontFamily="f14w500">{formatNumber(count)}</AppText>
              </View>
            ),
        )}
      </View>
      <Chart data={hasData ? chartData : PLACEHOLDER_CHART_DATA} />
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { gap: ms(16), padding: ms(16) },
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: ms(24) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: ms(6) },
  dot: { width: ms(12), height: ms(12), borderRadius: ms(4) },
});
