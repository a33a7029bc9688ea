import { type KeyboardEvent, useMemo } from 'react';
import { Platform, type ViewProps } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { formatSeconds } from '@/utils/dates';
import { formatNumber } from '@/utils/numbers';
import type { Plot, PlottedPoint } from './plotSeries';
import type { ChartPoint, ChartSeries } from './series';

const dayOf = ({ timestamp }: ChartPoint) => formatSeconds(timestamp, 'd MMM yyyy');

const textOf = ({ label, labels, value }: ChartPoint) =>
  label ?? labels?.[0]?.Value ?? formatNumber(value, 2);

interface Reading {
  data: ChartSeries[];
  plot?: Plot;
  selected?: PlottedPoint;
  select: (point?: PlottedPoint) => void;
  withTooltip: boolean;
}

const keys: Partial<Record<string, number>> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
};

/** Keys, or the gestures of a screen reader, that go from point to point. */
const steps = (step: (by: number) => void): object =>
  Platform.OS === 'web'
    ? {
        tabIndex: 0,
        onKeyDown(event: KeyboardEvent) {
          const by = keys[event.key];
          if (!by) return;
          event.preventDefault();
          step(by);
        },
      }
    : {
        accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
        onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
          step(nativeEvent.actionName === 'increment' ? 1 : -1),
      };

/** Lets those who can't see a chart, or have no finger on it, hear what it shows. */
export function useChartReading({ data, plot, selected, select, withTooltip }: Reading): ViewProps {
  const t = useAppTranslation();
  const summary = useMemo(
    () =>
      data
        .flatMap(({ title, data: points }) => {
          const [first] = points;
          const last = points.at(-1);
          if (!title || !first || !last) return [];
          return t('chartLineSummary', {
            name: title,
            start: dayOf(first),
            first: textOf(first),
            end: dayOf(last),
            last: textOf(last),
          });
        })
        .join(' '),
    [data, t],
  );
  if (!withTooltip) return { accessible: true, role: 'img', 'aria-label': summary };

  const points = plot?.points ?? [];
  function step(by: number) {
    const start = by > 0 ? -1 : points.length;
    const next = (selected ? points.indexOf(selected) : start) + by;
    select(points[Math.min(Math.max(next, 0), points.length - 1)]);
  }
  const spoken = selected && [
    data.find((line) => line.data.includes(selected.point))?.title,
    textOf(selected.point),
    dayOf(selected.point),
  ];
  return {
    accessible: true,
    role: 'slider',
    'aria-label': summary,
    'aria-valuemin': 0,
    'aria-valuemax': Math.max(points.length - 1, 0),
    'aria-valuenow': selected ? points.indexOf(selected) : 0,
    'aria-valuetext': spoken?.filter(Boolean).join(', '),
    ...steps(step),
  };
}
