/*
 * Draws the screens used to explain trading: a price chart, an economic calendar, a phone with a
 * trading app and the small parts that go on them. Most pieces measure from their own top left
 * corner, and `sheet` gives chart and calendar their white card. `terminal` takes functions for
 * its title and content and calls them with the space it has left, so fields, bars and price rows
 * can be fitted to it. Colours for rising and falling come from `market`. Many offsets are fixed
 * numbers, so the pieces expect large sizes.
 */
import { metal, palette } from '../lib/palette.mjs';
import { random } from '../lib/scenery.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import {
  at,
  circle,
  clip,
  flag,
  glyph,
  line,
  linear,
  path,
  rect,
  text,
  textWidth,
} from '../lib/svg.mjs';
import { candles, candlesAlong, grid, market } from './charts.mjs';
import { badge, tile } from './signs.mjs';

const quiet = '#8D93A5';

/**
 * The border is 4 wide and centred on its edge, so the rectangle is inset by 2 to keep it within w
 * by h. The content is painted over the card without clipping and has to stay inside by itself.
 */
const sheet = (w, h, content, r = 36) => [
  rect(2, 2, w - 4, h - 4, { r, fill: '#FFFFFF', stroke: '#E3E6EE', strokeWidth: 4 }),
  content,
];

/** Numbered step on something to press or to fill in. */
export const stepMark = (place, size = 84) => [
  solid(disc(size / 2), linear(metal.azure, 50), { depth: size * 0.07 }),
  text(place, size * 0.56, { fill: '#FFFFFF', weight: 800 }),
];

/** Two flags, the second behind the first. */
export const pair = (first, second, size) => [
  at(size * 0.18, size * 0.1, flag(second, size * 0.62)),
  circle(-size * 0.16, -size * 0.08, size * 0.345, { fill: '#FFFFFF' }),
  at(-size * 0.16, -size * 0.08, flag(first, size * 0.62)),
];

/**
 * Label whose right edge is at `x` and whose middle is at `y`. It grows to the left with its text,
 * with 14 of padding on both sides, so labels of different lengths line up on the right.
 */
const chip = (x, y, label, fill) => {
  const width = textWidth(label, 26) + 28;
  return [
    rect(x - width, y - 22, width, 44, { r: 10, fill }),
    at(x - width / 2, y, text(label, 26, { fill: '#FFFFFF' })),
  ];
};

/**
 * Candlestick chart with its price and time scales. Values run from 0 (bottom) to 1: `zones` are bands
 * of price, `levels` dashed lines with their price, `marks` badges at a part of the time and a value.
 */
export function lessonChart(
  w,
  h,
  {
    course,
    count = 26,
    seed = 2,
    noise = 0.05,
    prices,
    times,
    zones = [],
    levels = [],
    marks = [],
    head = '',
    news,
  },
) {
  // A heading takes 128 at the top instead of 36.
  const top = head ? 128 : 36;
  // The plot leaves 160 on the right for prices and 78 below for times. A card of 1000 by 700
  // without a heading has a plot of 810 by 586.
  const [left, width, height] = [30, w - 190, h - top - 78];
  // Turns a value from 0 to 1 into a distance from the top: 1 gives 0 and 0 gives the full height.
  // Values outside that range land outside the plot.
  const y = (value) => height * (1 - value);
  // `prices` runs from the top down and needs two entries or more, as the steps are divided by
  // their number less one. A price is left out when a level lies within 0.07 of it, because the
  // label of that level takes its place: of five prices the second stands at 0.75, so a level at
  // 0.8 hides it.
  const scale = prices.map((price, i) =>
    levels.some((level) => Math.abs(level.value - 1 + i / (prices.length - 1)) < 0.07)
      ? ''
      : at(
          width + 24,
          y(1 - i / (prices.length - 1)),
          text(price, 24, { anchor: 'start', fill: quiet, weight: 500 }),
        ),
  );
  // Times stand in the middle of their columns, at 1/8, 3/8, 5/8 and 7/8 of the width when there
  // are four.
  const clock = times.map((time, i) =>
    at(
      (width * (i + 0.5)) / times.length,
      height + 38,
      text(time, 24, { fill: quiet, weight: 500 }),
    ),
  );
  // Zones and grid lie behind the candles, levels and badges in front of them. `news` is a share
  // of the width, and 0 counts as no news. Labels of levels end 142 right of the plot, which is 18
  // from the edge of the card.
  return sheet(w, h, [
    head,
    at(left, top, [
      zones.map(({ from, to, tone }) => [
        rect(0, y(to), width, (to - from) * height, { fill: tone, opacity: 0.2 }),
        rect(0, y(to), width, 3, { fill: tone }),
        rect(0, y(from) - 3, width, 3, { fill: tone }),
      ]),
      grid(width, height, {
        columns: times.length,
        rows: prices.length - 1,
        stroke: '#EEF0F5',
      }),
      news
        ? [
            rect(width * news - 3, 0, 6, height, { fill: palette.gold, opacity: 0.7 }),
            at(width * news, 6, badge(58, 'megaphone', metal.gold, 2.4)),
          ]
        : '',
      candles(candlesAlong(course, count, { seed, noise }), width, height, { round: 3 }),
      levels.map(({ value, tone, price }) => [
        line(
          [
            [0, y(value)],
            [width, y(value)],
          ],
          { width: 4, stroke: tone, strokeDasharray: '14 12' },
        ),
        chip(width + 142, y(value), price, tone),
      ]),
      marks.map(({ time, value, sign, tone }) =>
        at(width * time, y(value), badge(62, sign, tone, 3)),
      ),
      scale,
      clock,
    ]),
  ]);
}

/** Heading of a chart: what is traded, its price and its change. */
export const instrument = (icon, price, change) => [
  at(86, 72, icon),
  at(150, 62, text(price, 50, { anchor: 'start', weight: 800 })),
  at(
    150 + textWidth(price, 50, 800) + 26,
    64,
    text(change, 32, { anchor: 'start', fill: change.startsWith('+') ? market.up : market.down }),
  ),
];

/**
 * Three bars of 22, 36 and 50 that share the bottom line y + 36, since each starts higher by as
 * much as it is taller. The first `level` bars are coloured and the others stay grey.
 */
const bulls = (x, y, level, tone) =>
  [0, 1, 2].map((i) =>
    rect(x + i * 20, y + 14 - i * 14, 13, 22 + i * 14, {
      r: 4,
      fill: i < level ? tone : '#E3E6EE',
    }),
  );

/** One line of the economic calendar: hour, whom it concerns, weight, forecast and actual figure. */
export function newsRow(w, h, { time, icon, forecast, actual, better, weight = 3 }) {
  // The colour and the arrow follow `better` alone; the forecast and actual figures are only
  // shown, never compared.
  const tone = better ? market.up : market.down;
  // Scale for text and bars: 1 at a row height of 130 and no more than 1.25, reached at 162.5.
  // Horizontal places don't scale with it, so taller rows would otherwise run their columns into
  // each other.
  const u = Math.min(h / 130, 1.25);
  // The left half is placed from the left edge and the figures from the right edge, so extra width
  // opens up in the middle, and a narrow row makes the two halves overlap.
  return [
    at(44, h / 2, text(time, 34 * u, { anchor: 'start', fill: quiet })),
    at(222, h / 2, icon),
    at(290, h / 2 - 18, bulls(0, -4, weight, '#F57902')),
    rect(390, h / 2 - 22 * u, 150, 16 * u, { r: 8 * u, fill: '#4A4A4A' }),
    rect(390, h / 2 + 8 * u, 96, 14 * u, { r: 7 * u, fill: '#D5D8E2' }),
    at(w - 336, h / 2, text(forecast, 36 * u, { fill: quiet })),
    rect(w - 250, h / 2 - 34 * u, 212, 68 * u, { r: 20, fill: tone, opacity: 0.14 }),
    at(w - 166, h / 2, text(actual, 34 * u, { fill: tone, weight: 800 })),
    at(
      w - 72,
      h / 2,
      glyph(better ? 'trending-up' : 'trending-down', 34 * u, { stroke: tone, width: 3 }),
    ),
  ];
}

export const calendar = (w, h, rows) =>
  sheet(
    w,
    h,
    rows.map((row, i) => {
      // Rows share the card evenly, less 10 at the top and at the bottom. A height of 540 with
      // four rows gives 130 each, starting at 10, 140, 270 and 400.
      const height = (h - 20) / rows.length;
      return at(0, 10 + i * height, [
        i ? rect(40, 0, w - 80, 3, { fill: '#EEF0F5' }) : '',
        newsRow(w, height, row),
      ]);
    }),
  );

/**
 * Screen of a trading app in its phone. `system` draws three keys ("keys") or one bar ("bar") at the
 * bottom; `tab` is the chosen one of five, and without it there are none.
 */
export function terminal(w, h, { system, tab, title, content }) {
  const rim = 20;
  const [sw, sh] = [w - rim * 2, h - rim * 2];
  // Height kept free for the system keys. Any `system` other than "keys" is treated as the single
  // bar.
  const bar = system === 'keys' ? 80 : 56;
  // The five tabs are centred in equal columns and measured up from the bottom, above the system
  // keys. The list is built even without a `tab`, but then it is not placed.
  const tabs = ['list', 'chart-candlestick', 'trending-up', 'history', 'settings'].map(
    (sign, i) => {
      const x = (sw * (i + 0.5)) / 5;
      const chosen = i === tab;
      return [
        chosen ? rect(x - 58, sh - bar - 132, 116, 74, { r: 37, fill: palette.azurePale }) : '',
        at(x, sh - bar - 95, glyph(sign, 56, { stroke: chosen ? palette.azure : quiet })),
        rect(x - 34, sh - bar - 44, 68, 12, { r: 6, fill: chosen ? palette.azure : '#CDD1DC' }),
      ];
    },
  );
  // Stays at a fixed distance from the bottom of the glass and is painted last, so that the white
  // ground of the tabs does not cover it.
  const keys =
    system === 'keys'
      ? [
          at(sw * 0.28, sh - 42, path('M14 -16L-14 0L14 16Z', { fill: '#9AA0B0' })),
          circle(sw / 2, sh - 42, 15, { fill: 'none', stroke: '#9AA0B0', strokeWidth: 5 }),
          rect(sw * 0.72 - 14, sh - 56, 28, 28, {
            r: 5,
            fill: 'none',
            stroke: '#9AA0B0',
            strokeWidth: 5,
          }),
        ]
      : rect(sw * 0.33, sh - 30, sw * 0.34, 10, { r: 5, fill: '#262119' });
  // `title` draws from the corner of the glass, while `content` starts below the header of 250 and
  // gets the height that remains above the tabs. With h = 2000 and keys that is 1960 - 250 - 80 -
  // 150 = 1480; the 150 is taken off even when no tabs are shown. `tab` is compared with
  // undefined, so the first tab, 0, counts as chosen.
  return [
    rect(0, 0, w, h, { r: 104, fill: linear(metal.graphite, 30) }),
    at(
      rim,
      rim,
      clip(path(box(0, 0, sw, sh, 86)), [
        rect(0, 0, sw, sh, { fill: '#F4F6FA' }),
        rect(0, 0, sw, 250, { fill: '#FFFFFF' }),
        at(96, 62, text('10:09', 36, { weight: 700 })),
        at(sw - 96, 62, glyph('battery-full', 52, { stroke: '#262119' })),
        at(sw - 162, 62, glyph('wifi', 42, { stroke: '#262119' })),
        system === 'keys'
          ? circle(sw / 2, 58, 19, { fill: '#14121B' })
          : rect(sw / 2 - 130, 26, 260, 68, { r: 34, fill: '#14121B' }),
        at(70, 182, glyph(tab === undefined ? 'arrow-left' : 'menu', 56, { stroke: '#262119' })),
        title(sw),
        at(0, 250, content(sw, sh - 250 - bar - 150)),
        tab === undefined
          ? ''
          : [
              rect(0, sh - bar - 150, sw, bar + 150, { fill: '#FFFFFF' }),
              rect(0, sh - bar - 150, sw, 3, { fill: '#E3E6EE' }),
              tabs,
            ],
        keys,
      ]),
    ),
  ];
}

/** Box on a terminal screen; `step` numbers and outlines it. */
export const field = (x, y, w, h, content, step) => [
  rect(x, y, w, h, {
    r: 30,
    fill: '#FFFFFF',
    stroke: step ? palette.gold : '#E3E6EE',
    strokeWidth: step ? 8 : 3,
  }),
  at(x, y, content),
  step ? at(x + w - 18, y + 6, stepMark(step)) : '',
];

/**
 * Placeholder lines for text: `parts` are shares of `width`, and `gap` is the distance from one
 * top to the next, so it has to exceed `thick` to leave space between them.
 */
export const bars = (x, y, width, parts, { fill = '#D5D8E2', thick = 18, gap = 40 } = {}) =>
  parts.map((part, i) => rect(x, y + i * gap, width * part, thick, { r: thick / 2, fill }));

/** Row of the price list: flags or sign, small chart, bid and ask. */
export function quote(w, icon, [bid, ask], rising, seed) {
  const next = random(seed);
  // Nine points 17 apart that drift by 40 in total, with some noise on top. As y grows downwards,
  // a rising row uses -1: before the noise it goes from 104 up to 64, and a falling one the other
  // way.
  const points = Array.from({ length: 9 }, (_, i) => [
    w * 0.36 + i * 17,
    84 + (rising ? -1 : 1) * (i * 5 - 20) + (next() - 0.5) * 26,
  ]);
  const tone = rising ? market.up : market.down;
  return [
    at(96, 84, icon),
    bars(170, 64, 130, [1, 0.6], { fill: '#4A4A4A', thick: 16, gap: 34 }),
    line(points, { width: 6, stroke: tone }),
    at(w - 250, 84, text(bid, 42, { anchor: 'end', fill: tone, weight: 700 })),
    at(w - 50, 84, text(ask, 42, { anchor: 'end', fill: tone, weight: 700 })),
  ];
}

/**
 * Calls `tile` with the size moved to the end, where it can have a default. Inside `lessonChart`
 * and `terminal` the name `sign` means a local glyph name instead.
 */
export const sign = (name, tone, size = 84) => tile(size, name, tone);
