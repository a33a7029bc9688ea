import { random } from '../lib/scenery.mjs';
import { box, solid } from '../lib/solid.mjs';
import { at, circle, clip, line, linear, path, rect, text } from '../lib/svg.mjs';

export const market = { up: '#26B286', down: '#F15A54' };

/** Prices that wander from one value of `course` to the next, 0 to 1. */
export function candlesAlong(course, count, { seed = 3, noise = 0.05 } = {}) {
  const next = random(seed);
  const value = (i) => {
    const place = (i / count) * (course.length - 1);
    const from = Math.min(Math.floor(place), course.length - 2);
    const part = place - from;
    return course[from] * (1 - part) + course[from + 1] * part;
  };
  let open = value(0);
  return Array.from({ length: count }, (_, i) => {
    const close = value(i + 1) + (next() - 0.5) * noise;
    const candle = {
      open,
      close,
      high: Math.max(open, close) + next() * noise * 0.8,
      low: Math.min(open, close) - next() * noise * 0.8,
    };
    open = close;
    return candle;
  });
}

/** Candlesticks in a field of `width` by `height`, from its top left corner. */
export function candles(
  list,
  width,
  height,
  { up = market.up, down = market.down, round = 0 } = {},
) {
  const step = width / list.length;
  const body = step * 0.62;
  const y = (value) => height * (1 - value);
  return list.map(({ open, close, high, low }, i) => {
    const x = step * (i + 0.5);
    const fill = close >= open ? up : down;
    const top = y(Math.max(open, close));
    const tall = Math.max(Math.abs(open - close) * height, 2);
    return [
      rect(x - step * 0.05, y(high), step * 0.1, (high - low) * height, { fill }),
      rect(x - body / 2, top, body, tall, { fill, r: round }),
    ];
  });
}

export function grid(
  width,
  height,
  { columns = 6, rows = 4, stroke = '#E6E8EF', strokeWidth = 2 } = {},
) {
  let d = '';
  for (let i = 1; i < columns; i++) d += `M${(width * i) / columns} 0V${height}`;
  for (let i = 1; i < rows; i++) d += `M0 ${(height * i) / rows}H${width}`;
  return path(d, { fill: 'none', stroke, strokeWidth });
}

/** Smooth line through values from 0 to 1, with a soft area under it. */
export function trend(
  values,
  width,
  height,
  { colour = market.up, thick = 6, area = true, dot = true } = {},
) {
  const points = values.map((v, i) => [(width * i) / (values.length - 1), height * (1 - v)]);
  const d = points
    .map(([x, y], i) => {
      if (!i) return `M${x.toFixed(1)} ${y.toFixed(1)}`;
      const [px, py] = points[i - 1];
      const middle = ((px + x) / 2).toFixed(1);
      return `C${middle} ${py.toFixed(1)} ${middle} ${y.toFixed(1)} ${x.toFixed(1)} ${y.toFixed(1)}`;
    })
    .join('');
  const [endX, endY] = points.at(-1);
  return [
    area ? path(`${d}V${height}H0Z`, { fill: linear([`${colour}55`, `${colour}00`], 90) }) : '',
    path(d, { fill: 'none', stroke: colour, strokeWidth: thick, strokeLinecap: 'round' }),
    dot
      ? [
          circle(endX, endY, thick * 2.6, { fill: `${colour}`, opacity: 0.25 }),
          circle(endX, endY, thick * 1.4, {
            fill: colour,
            stroke: '#FFFFFF',
            strokeWidth: thick * 0.5,
          }),
        ]
      : '',
  ];
}

/** White card with a soft edge, by its centre; `draw` fills it from its top left corner. */
export function card(
  width,
  height,
  draw = () => '',
  { r = 24, fill = '#FFFFFF', shadow = 0.16 } = {},
) {
  const u = Math.min(width, height) / 130;
  return at(-width / 2, -height / 2, [
    [3, 2, 1].map((i) =>
      rect(-i * u, i * 2 * u, width + i * 2 * u, height + i * u, {
        r: r + i * u,
        fill: '#3A2A10',
        opacity: shadow / 4,
      }),
    ),
    rect(0, 0, width, height, { r, fill }),
    clip(path(box(0, 0, width, height, r)), draw(width, height)),
  ]);
}

/** Trading screen for a phone or computer: price, chart, sell and buy. */
export function tradingScreen(
  width,
  height,
  { dark = false, course = [0.2, 0.42, 0.34, 0.62, 0.55, 0.85], seed = 4 } = {},
) {
  const u = Math.min(width, height * 0.5) / 100;
  const ink = dark ? '#FFFFFF' : '#262119';
  const chartTop = height * 0.3;
  const chartHeight = height * 0.44;
  const button = (x, fill) =>
    rect(x, height - 30 * u, width / 2 - 12 * u, 18 * u, { r: 6 * u, fill });
  return [
    rect(0, 0, width, height, { fill: dark ? linear(['#1E2340', '#10121F'], 90) : '#FFFFFF' }),
    at(8 * u, height * 0.14, text('1.0842', 17 * u, { anchor: 'start', fill: ink, weight: 800 })),
    rect(8 * u, height * 0.19, 30 * u, 9 * u, { r: 4.5 * u, fill: `${market.up}30` }),
    at(23 * u, height * 0.19 + 4.5 * u, text('+2.4%', 6.5 * u, { fill: market.up })),
    at(4 * u, chartTop, [
      grid(width - 8 * u, chartHeight, {
        stroke: dark ? '#FFFFFF14' : '#EEF0F5',
        strokeWidth: u * 0.7,
      }),
      candles(candlesAlong(course, 14, { seed }), width - 8 * u, chartHeight, { round: u }),
    ]),
    button(8 * u, market.down),
    button(width / 2 + 4 * u, market.up),
  ];
}

const arrowShape = (s) =>
  `M0 ${-s}L${s * 0.95} ${-s * 0.02}Q${s} ${s * 0.16} ${s * 0.78} ${s * 0.16}H${s * 0.38}V${s * 0.82}Q${s * 0.38} ${s} ${s * 0.2} ${s}H${-s * 0.2}Q${-s * 0.38} ${s} ${-s * 0.38} ${s * 0.82}V${s * 0.16}H${-s * 0.78}Q${-s} ${s * 0.16} ${-s * 0.95} ${-s * 0.02}Z`;

/** Thick arrow that points up; turn it where another way is meant. */
export const arrow = (size, tone) =>
  solid(arrowShape(size / 2), linear(tone, 60), { depth: size * 0.06 });

/** Round badge with a tick, a cross or another Lucide sign in white. */
export function ringArrow(r, colour, thick) {
  const half = (turn) =>
    at(
      0,
      0,
      [
        path(`M${r * 0.94} ${r * 0.34}A${r} ${r} 0 0 1 ${-r * 0.9} ${r * 0.44}`, {
          fill: 'none',
          stroke: colour,
          strokeWidth: thick,
          strokeLinecap: 'round',
        }),
        line(
          [
            [-r * 0.98 - thick * 0.7, r * 0.44 + thick * 1.5],
            [-r * 0.92, r * 0.4],
            [-r * 0.9 + thick * 1.9, r * 0.44 + thick * 0.5],
          ],
          { width: thick, stroke: colour },
        ),
      ],
      { rotate: turn },
    );
  return [half(0), half(180)];
}
