import { beforeAll, describe, expect, it, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { setDefaultLanguage } from '@/localization/i18n';
import { testCalls } from '@/testing/functions';
import { render } from '@/testing/render';
import { Chart } from './Chart';
import { labelledPoints } from './dateLabels';
import { valueRange, valueTicks } from './scale';
import { type ChartLine, type ChartSeries, toSeries, trimNullValue } from './series';

describe('the value axis', () => {
  testCalls([
    [valueRange, [3, 87], [0, 100]],
    [valueRange, [-40, 25], [-50, 35]],
    [valueRange, [-12, -3], [-15, 0]],
    [valueRange, [0.2, 0.9], [0, 1]],
    [valueRange, [120, 135], [0, 150]],
    [valueRange, [5, 5], [0, 6]],
    [valueRange, [-5, -5], [-6, 0]],
    [valueRange, [0, 0], [-10, 10]],
    [valueTicks, [[0, 100]], { ticks: [0, 20, 40, 60, 80, 100], digits: 0 }],
    [valueTicks, [[-50, 35]], { ticks: [-40, -20, 0, 20], digits: 0 }],
    [valueTicks, [[-10, 10]], { ticks: [-10, -5, 0, 5, 10], digits: 0 }],
    [valueTicks, [[0, 1]], { ticks: [0, 0.2, 0.4, 0.6, 0.8, 1], digits: 1 }],
  ]);
});

const day = 86_400;
const start = Date.UTC(2026, 2, 5, 12) / 1000;

const line = (title: string, color: string, values: (number | null)[], step = day): ChartLine => ({
  title,
  color,
  points: values.map((value, index) => ({
    timestamp: String(start + index * step),
    value: String(value),
    label: `$${value}`,
  })),
});

const pointsOf = (count: number, step = day) =>
  trimNullValue(line('', 'red', Array(count).fill(1), step).points, 'red');

describe('the dates', () => {
  it.each([
    { what: 'all of a few days', count: 5, positions: [0, 1, 2, 3, 4] },
    { what: 'every second of a week', count: 8, positions: [1, 3, 5, 7] },
    { what: 'the first, the last and some between', count: 40, positions: [0, 10, 20, 29, 39] },
  ])('name $what', ({ count, positions }) => {
    expect(labelledPoints(pointsOf(count), false, 360).positions).toEqual(positions);
  });

  it('name each month once, and the days of a single month', () => {
    const months = labelledPoints(pointsOf(13, 7 * day), true, 360);
    expect(months).toEqual({ positions: [0, 4, 9], pattern: 'MMM yyyy' });
    expect(labelledPoints(pointsOf(3), true, 360).pattern).toBe('d MMM');
  });
});

test('a moment without a value is left out of its line', () => {
  const { data } = toSeries(line('Gain', 'red', [1, null, 3]));
  expect(data.map(({ value, color }) => [value, color])).toEqual([
    [1, 'red'],
    [3, 'red'],
  ]);
  expect(toSeries({ title: 'Gain', color: 'red' }).data).toEqual([]);
});

describe('the chart', () => {
  beforeAll(setDefaultLanguage);

  const chart = () => page.getByRole('slider');
  const box = () => chart().element().getBoundingClientRect();
  const draw = (data: ChartSeries[]) => render(<Chart data={data} withTooltip />);

  /** A place in the plot, told by its share of the width and by a value. */
  async function placeOf(share: number, value: number) {
    const label = (value: number) => page.getByText(new RegExp(`^\\W?${value}\\W?$`));
    await expect.element(label(140)).toBeVisible();
    const [zero, top] = [0, 140].map((tick) => {
      const frame = label(tick).element().getBoundingClientRect();
      return frame.top + frame.height / 2;
    }) as [number, number];
    // The plot gives room to the labels first.
    const plot = await vi.waitFor(() => {
      const drawing = chart().element().querySelector('svg') as SVGElement;
      const room = drawing.parentElement as HTMLElement;
      const frame = room.getBoundingClientRect();
      expect(drawing.getBoundingClientRect().width).toBeCloseTo(frame.width, 0);
      return frame;
    });
    const inset = 5 + (10 * 390) / 375;
    return {
      x: plot.left - box().left + inset + share * (plot.width - 2 * inset),
      y: zero + (value / 140) * (top - zero) - box().top,
    };
  }

  test('tells a touched point, and hides it at the second touch', async () => {
    draw([toSeries(line('Balance', 'red', [100, 20, 120]))]);
    const position = await placeOf(0.5, 20);
    await chart().click({ position });
    await expect.element(page.getByText('$20')).toBeVisible();
    await expect.element(page.getByText('6/03/2026')).toBeVisible();
    await chart().click({ position });
    await expect.element(page.getByText('$20')).not.toBeInTheDocument();
    await chart().click({ position });
    await chart().click({ position: await placeOf(0.25, 140) });
    await expect.element(page.getByText('$20')).not.toBeInTheDocument();
  });

  test('reads itself out, point by point with the arrow keys', async () => {
    draw([
      toSeries(line('Balance', 'red', [100, 20, 120])),
      toSeries(line('Equity', 'blue', [90, 30, 110])),
    ]);
    await expect
      .element(chart())
      .toHaveAccessibleName(
        'Balance: $100 on 5 Mar 2026, $120 on 7 Mar 2026. Equity: $90 on 5 Mar 2026, $110 on 7 Mar 2026.',
      );
    // Keys that come before the points are placed have none to go to.
    await placeOf(0.5, 100);
    await userEvent.tab();
    await userEvent.keyboard('{ArrowRight}{ArrowRight}{ArrowRight}');
    await expect.element(chart()).toHaveAttribute('aria-valuetext', 'Balance, $20, 6 Mar 2026');
  });

  test('draws a thousand points as one line, and follows the finger over them', async () => {
    const values = Array.from({ length: 1000 }, (_, index) => index / 8);
    draw([toSeries(line('Balance', 'red', values, 3600))]);
    const [from, to] = [await placeOf(0.1, 50), await placeOf(0.9, 50)];
    expect(chart().element().querySelectorAll('path')).toHaveLength(1);
    await userEvent.dragAndDrop(chart(), chart(), { sourcePosition: from, targetPosition: to });
    await expect.element(page.getByText(/^.?\$11[1-3]/)).toBeVisible();
  });

  test('stays empty without points', async () => {
    draw([toSeries(line('Balance', 'red', [null, null]))]);
    await expect.poll(() => box().height).toBeGreaterThan(190);
    expect(chart().element().textContent).toBe('');
  });
});
