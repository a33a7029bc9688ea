import { valueRange, valueTicks } from './scale';
import type { ChartPoint, ChartSeries } from './series';

export interface Size {
  width: number;
  height: number;
}

/** Free room between the lines and the edges of the plot. */
export interface Insets {
  side: number;
  end: number;
}

export interface PlottedPoint {
  point: ChartPoint;
  x: number;
  y: number;
}

interface PlottedLine {
  color: string;
  points: PlottedPoint[];
}

/** Where everything of a chart stands in its plot. */
export interface Plot {
  lines: PlottedLine[];
  /** All points by their time. */
  points: PlottedPoint[];
  ticks: { value: number; y: number }[];
  /** Digits after the point that tell the ticks apart. */
  digits: number;
  /** Between the lowest and the highest value. */
  spread: number;
}

/** Nothing when there is no point to show. */
export function plotSeries(
  series: ChartSeries[],
  { width, height }: Size,
  { side, end }: Insets,
): Plot | undefined {
  let [min, max, from, to] = [Infinity, -Infinity, Infinity, -Infinity];
  for (const { data } of series) {
    for (const { value, timestamp } of data) {
      const time = Number(timestamp);
      min = Math.min(min, value);
      max = Math.max(max, value);
      from = Math.min(from, time);
      to = Math.max(to, time);
    }
  }
  if (min === Infinity) return undefined;

  const range = valueRange(min, max);
  const [bottom, top] = range;
  const xOf = (time: number) =>
    from === to ? width / 2 : side + ((time - from) / (to - from)) * (width - 2 * side);
  const yOf = (value: number) =>
    height - end - ((value - bottom) / (top - bottom)) * (height - 2 * end);

  const lines = series.map(({ data, svg }) => ({
    color: svg.stroke,
    points: data.map((point) => ({
      point,
      x: xOf(Number(point.timestamp)),
      y: yOf(point.value),
    })),
  }));
  const { ticks, digits } = valueTicks(range);
  return {
    lines,
    points: lines.flatMap(({ points }) => points).sort((a, b) => a.x - b.x),
    ticks: ticks.map((value) => ({ value, y: yOf(value) })),
    digits,
    spread: max - min,
  };
}

const short = (length: number) => Math.round(length * 10) / 10;

/** Straight pieces from point to point, as the data of a path. */
export const linePath = (points: PlottedPoint[]) =>
  points.map(({ x, y }, index) => `${index ? 'L' : 'M'}${short(x)} ${short(y)}`).join('');

/** Circles, as the data of one path. */
export const circlesPath = (points: PlottedPoint[], radius: number) =>
  points
    .map(
      ({ x, y }) =>
        `M${short(x - radius)} ${short(y)}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`,
    )
    .join('');

/** The point next to a place; where several share a time, the one at its height. */
export function nearestPoint({ points }: Plot, x: number, y: number) {
  let nearest: PlottedPoint | undefined;
  let least = Infinity;
  for (const item of points) {
    // A little of the height decides between points of one time.
    const distance = Math.abs(item.x - x) + Math.abs(item.y - y) / 1000;
    if (distance < least) {
      nearest = item;
      least = distance;
    }
  }
  return nearest;
}

/** What stands at the same time as a point and too close to it to be told apart. */
export function pointsAt({ points, spread }: Plot, { point }: PlottedPoint) {
  return points
    .map((item) => item.point)
    .filter(
      ({ timestamp, value }) =>
        timestamp === point.timestamp &&
        (spread === 0 || Math.abs(value - point.value) / spread <= 0.05),
    );
}
