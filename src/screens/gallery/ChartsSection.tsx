import { Chart } from '@/components/charts/Chart';
import { type ChartSeries, toSeries } from '@/components/charts/series';
import { Sample, Samples } from './Samples';

const start = Date.UTC(2026, 2, 5, 12) / 1000;

const wave = (title: string, color: string, count: number, days: number, shift = 0): ChartSeries =>
  toSeries({
    title,
    color,
    points: Array.from({ length: count }, (_, index) => {
      const value = Math.round(
        900 * Math.sin((index / count) * 7 + shift) + (index / count) * 1500,
      );
      const timestamp = String(start + index * days * 86_400);
      return { timestamp, value: String(value), label: `$${value}` };
    }),
  });

const week = [wave('Balance', '#DBA53A', 8, 1), wave('Equity', '#4D86E8', 8, 1, 0.4)];
const years = [wave('Balance', '#3C9F7F', 1000, 1)];
const point = [wave('Balance', '#F15A54', 1, 1, 1)];

export const ChartsSection = () => (
  <Samples>
    <Sample title="Points to touch">
      <Chart data={week} withTooltip />
    </Sample>
    <Sample title="A thousand points">
      <Chart data={years} withTooltip isByMonth />
    </Sample>
    <Sample title="One point">
      <Chart data={point} />
    </Sample>
  </Samples>
);
