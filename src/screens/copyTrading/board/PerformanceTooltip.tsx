/*
 * Lists the values of the chart's lines at one point in time under a shared date, each with a dot
 * in its line's colour. The time is taken from the first point and stands for all of them.
 */
import { StyleSheet, View } from 'react-native';
import type { ChartPoint } from '@/components/charts/series';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatSeconds } from '@/utils/dates';

/**
 * The second label holds the account's name and the first its value. A point without a name is
 * taken for the total.
 */
const nameOf = ({ labels }: ChartPoint) => labels?.[1]?.Value ?? '';

/** What each line says at the touched time, the total first. */
export function PerformanceTooltip({ points }: { points: ChartPoint[] }) {
  const t = useAppTranslation();
  const [first] = points;
  // An empty list of points has no time to show.
  if (!first) return null;
  // Two passes put nameless points first and keep the given order within each group: A, total, B
  // become total, A, B.
  const rows = [...points.filter((point) => !nameOf(point)), ...points.filter(nameOf)];
  return (
    <>
      <AppText fontFamily="f12w400">
        {ltrIsolate(formatSeconds(first.timestamp, 'd/MM/yyyy, HH:mm'))}
      </AppText>
      {rows.map((point, index) => (
        <View key={index} style={styles.row}>
          <View style={[styles.dot, { backgroundColor: point.color || appTheme.colors.gray700 }]} />
          <AppText fontFamily="f12w500" style={styles.text}>
            {nameOf(point) || t('totalProfit')}
            {t('colon')}
            {ltrIsolate(point.labels?.[0]?.Value)}
          </AppText>
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(6), marginTop: 4 },
  dot: { width: ms(8), height: ms(8), borderRadius: ms(4) },
  text: { flexShrink: 1 },
});
