import { uniqueBy } from '@/utils/collections';
import { formatSeconds } from '@/utils/dates';
import type { PlottedPoint } from './plotSeries';
import type { ChartPoint } from './series';

interface DateLabel {
  text: string;
  x: number;
}

const widthOfLabel = 70;
const widthOfLetter = 6;
const gap = 6;
const fewSteps = 8;

function monthOf({ timestamp }: ChartPoint) {
  const date = new Date(Number(timestamp) * 1000);
  return date.getFullYear() * 12 + date.getMonth();
}

/** The first point of each month. */
const byMonth = (points: ChartPoint[]) =>
  uniqueBy([...points.entries()], ([, point]) => monthOf(point)).map(([position]) => position);

/** As many points as a screen has room for, evenly chosen up to the last. */
function byDay({ length }: ChartPoint[], screenWidth: number) {
  const count = Math.floor(screenWidth / widthOfLabel);
  const all = Array.from({ length }, (_, position) => position);
  if (length <= count) return all;
  const step = (length - 1) / (count - 1);
  // Among few points it would show that a step was rounded.
  if (step < fewSteps)
    return all.filter((position) => (length - 1 - position) % Math.ceil(step) === 0);
  return all.slice(0, count).map((index) => Math.round(index * step));
}

/** Which points get a date, as positions in a list that has each time once. */
export function labelledPoints(points: ChartPoint[], isByMonth: boolean, screenWidth: number) {
  const months = isByMonth ? byMonth(points) : [];
  // One month alone would say nothing about the days.
  return months.length > 1
    ? { positions: months, pattern: 'MMM yyyy' }
    : { positions: byDay(points, screenWidth), pattern: 'd MMM' };
}

/** The dates below the plot. Of two that would touch, the later stays; none comes twice in a row. */
export function dateLabels(all: PlottedPoint[], isByMonth: boolean, screenWidth: number) {
  const points = uniqueBy(all, ({ x }) => x);
  const { positions, pattern } = labelledPoints(
    points.map(({ point }) => point),
    isByMonth,
    screenWidth,
  );
  const labels: DateLabel[] = [];
  for (const position of positions.toReversed()) {
    const place = points[position];
    if (!place) continue;
    const text = formatSeconds(place.point.timestamp, pattern);
    const [next] = labels;
    const isFree =
      !next ||
      (next.text !== text &&
        next.x - place.x >= ((text.length + next.text.length) / 2) * widthOfLetter + gap);
    if (isFree) labels.unshift({ text, x: place.x });
  }
  return labels;
}
