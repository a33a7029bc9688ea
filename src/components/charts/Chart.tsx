import { type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ltrIsolate } from '@/localization/direction';
import { AppText, ms, unmirrored } from '@/theme';
import { formatNumber } from '@/utils/numbers';
import { ChartDates } from './ChartDates';
import { ChartLines, Marker } from './ChartLines';
import { ChartTooltip, PointLabel } from './ChartTooltip';
import { nearestPoint, type PlottedPoint, plotSeries, pointsAt } from './plotSeries';
import type { ChartPoint, ChartSeries } from './series';
import { useChartReading } from './useChartReading';
import { usePlotTouch } from './usePlotTouch';

interface ChartProps {
  data: ChartSeries[];
  /** Points can be touched, and tell what they are. */
  withTooltip?: boolean;
  /** Tells what stands at the touched place; else the point's own label does. */
  renderTooltip?: (points: ChartPoint[]) => ReactNode;
  /** The dates are months, for periods of half a year and more. */
  isByMonth?: boolean;
}

const datesHeight = 30;
const height = ms(200) - datesHeight;
const insets = { side: 5 + ms(10), end: 10 };
/** How far from its point a tap may land. */
const reach = ms(20);

/** Lines over one axis of time, which runs from left to right in every language. */
export function Chart({ data, withTooltip = false, renderTooltip, isByMonth = false }: ChartProps) {
  const area = useRef<View>(null);
  const [width, setWidth] = useState(0);
  const plot = useMemo(
    () => (width > 0 ? plotSeries(data, { width, height }, insets) : undefined),
    [data, width],
  );
  // A new plot has no point touched.
  const [touched, setTouched] = useState<PlottedPoint>();
  const selected = touched && plot?.points.includes(touched) ? touched : undefined;

  const { tapHandlers, dragHandlers } = usePlotTouch(area, {
    onTap(x, y) {
      const point = plot && nearestPoint(plot, x, y);
      const isHit = point && Math.hypot(point.x - x, point.y - y) <= reach;
      setTouched(isHit && point !== selected ? point : undefined);
    },
    onDrag: (x, y) => setTouched(plot && nearestPoint(plot, x, y)),
  });
  const reading = useChartReading({ data, plot, selected, select: setTouched, withTooltip });

  return (
    <View style={styles.frame} {...reading}>
      <View>
        {plot?.ticks.toReversed().map(({ value, y }, index, ticks) => (
          <View key={value} style={{ height: 0, marginTop: y - (ticks[index - 1]?.y ?? 0) }}>
            <AppText color="gray600" fontFamily="f10w400" numberOfLines={1} style={styles.value}>
              {ltrIsolate(formatNumber(value, plot.digits))}
            </AppText>
          </View>
        ))}
      </View>
      <View style={styles.plot} {...(withTooltip && dragHandlers)}>
        <View
          ref={area}
          onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          style={{ height }}
          {...(withTooltip && tapHandlers)}
        >
          {plot && <ChartLines plot={plot} width={width} height={height} isMarked={withTooltip} />}
          {selected && <Marker at={selected} />}
        </View>
        {plot && <ChartDates plot={plot} isByMonth={isByMonth} />}
        {plot && selected && (
          <ChartTooltip at={selected} area={{ width, height }}>
            {renderTooltip
              ? renderTooltip(pointsAt(plot, selected))
              : selected.point.label && <PointLabel point={selected.point} />}
          </ChartTooltip>
        )}
      </View>
    </View>
  );
}

const labelHeight = ms(14);

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', height: ms(200), gap: ms(10), userSelect: 'none' },
  value: {
    flexShrink: 0,
    height: labelHeight,
    lineHeight: labelHeight,
    marginTop: -labelHeight / 2,
  },
  plot: { flex: 1, ...unmirrored },
});
