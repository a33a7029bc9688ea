import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { ltrIsolate } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { formatSeconds } from '@/utils/dates';
import type { PlottedPoint, Size } from './plotSeries';
import type { ChartPoint } from './series';

interface ChartTooltipProps extends PropsWithChildren {
  at: PlottedPoint;
  area: Size;
}

const distance = ms(10);

/** Beside the touched point, on the side that has more room. */
export function ChartTooltip({
  at: { x, y },
  area: { width, height },
  children,
}: ChartTooltipProps) {
  if (!children) return null;
  const isRightHalf = x > width / 2;
  const isLowerHalf = y > height / 2;
  return (
    <View
      style={[
        styles.box,
        isRightHalf ? { right: width - x + distance } : { left: x + distance },
        isLowerHalf ? { bottom: ms(200) - y } : { top: y },
        { maxWidth: (isRightHalf ? x : width - x) - distance },
      ]}
    >
      {children}
    </View>
  );
}

/** What the chart says about a point by itself: its label and its day. */
export function PointLabel({ point: { label, timestamp } }: { point: ChartPoint }) {
  const t = useAppTranslation();
  return (
    <>
      <AppText fontFamily="f12w500">{ltrIsolate(label)}</AppText>
      <AppText fontFamily="f12w500" style={styles.date}>
        {t('dateTooltip')}
        {ltrIsolate(formatSeconds(timestamp, 'd/MM/yyyy'))}
      </AppText>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 1,
    minWidth: ms(120),
    padding: ms(10),
    borderRadius: ms(12),
    backgroundColor: appTheme.colors.gray300,
    boxShadow: '0 2px 8px rgba(38, 33, 25, 0.12)',
    pointerEvents: 'none',
  },
  date: { marginTop: 4 },
});
