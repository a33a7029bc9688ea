/** One moment of a line as the backend sends it. Where a line has no value, `value` is "null". */
export interface BackendChartPoint {
  /** Unix seconds. */
  timestamp: string;
  value: string;
  /** What the chart says about the point. */
  label?: string;
  /** The value as a text, then the name of the line. */
  labels?: { Value?: string }[];
}

/** One line of a chart as the backend sends it. */
export interface ChartLine {
  title: string;
  color: string;
  points?: BackendChartPoint[];
}

export interface ChartPoint extends Omit<BackendChartPoint, 'value'> {
  value: number;
  /** That of its line. */
  color: string;
}

/** One line as the chart draws it. */
export interface ChartSeries {
  title: string;
  data: ChartPoint[];
  svg: { stroke: string };
}

export function trimNullValue(points: BackendChartPoint[] = [], color: string): ChartPoint[] {
  return points
    .map((point) => ({ ...point, value: Number.parseFloat(point.value), color }))
    .filter(({ timestamp, value }) => Number(timestamp) && Number.isFinite(value));
}

export const toSeries = ({ title, points, color }: ChartLine): ChartSeries => ({
  title,
  data: trimNullValue(points, color),
  svg: { stroke: color },
});
