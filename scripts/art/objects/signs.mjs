/*
 * Draws badges, tiles, a shield, a padlock, a clock, notices, code boxes and an envelope as lists
 * of SVG pieces laid out around 0 0. Each function scales its parts from one size and returns them
 * from back to front, so the order of the list decides what hides what. The signs on badge, tile
 * and shield are drawn by glyph, and notice reuses a small tile as its icon. openEnvelope leaves
 * the content of its sheet to a function passed in by the caller.
 */
import { metal } from '../lib/palette.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import { at, circle, glyph, line, linear, path, rect, text } from '../lib/svg.mjs';

/** Round badge with a white Lucide sign on it. */
export const badge = (size, sign, tone = metal.mint, width = 3) => [
  solid(disc(size / 2), linear(tone, 45), { depth: size * 0.06 }),
  at(0, size * 0.015, glyph(sign, size * 0.58, { width, stroke: '#1B103030' })),
  glyph(sign, size * 0.58, { width }),
];

/** Square tile with a white Lucide sign on it, as app icons are. */
export const tile = (size, sign, tone = metal.azure, width = 2.2) => [
  solid(box(-size / 2, -size / 2, size, size, size * 0.26), linear(tone, 45), {
    depth: size * 0.05,
  }),
  glyph(sign, size * 0.6, { width }),
];

/**
 * `s` is half the height, and the half width is 0.84 s. The right side is drawn downward and the
 * left side back up with mirrored numbers, so a change to one side needs the same change on the
 * other.
 */
export const shieldShape = (s) =>
  `M0 ${-s}C${s * 0.3} ${-s * 0.78} ${s * 0.6} ${-s * 0.7} ${s * 0.84} ${-s * 0.7}V${s * 0.02}C${s * 0.84} ${s * 0.52} ${s * 0.44} ${s * 0.86} 0 ${s}C${-s * 0.44} ${s * 0.86} ${-s * 0.84} ${s * 0.52} ${-s * 0.84} ${s * 0.02}V${-s * 0.7}C${-s * 0.6} ${-s * 0.7} ${-s * 0.3} ${-s * 0.78} 0 ${-s}Z`;

/** Shield with a metal rim; `sign` is a Lucide sign or nothing. */
export function shield(
  size,
  { sign = 'check', rim = metal.gold, tone = metal.azure, width = 3 } = {},
) {
  const s = size / 2;
  // The inner shield is 0.82 of the outer, and the difference shows as the rim. The pale overlay
  // covers only the right half and stays just inside the inner shield. To leave the sign out pass
  // null or an empty string, as undefined brings back the default tick.
  return [
    solid(shieldShape(s), linear(rim, 50), { depth: s * 0.08 }),
    at(0, 0, [
      solid(shieldShape(s * 0.82), linear(tone, 50), { depth: s * 0.1 }),
      `<g opacity="0.16">${path(`M0 ${-s * 0.8}V${s * 0.8}C${s * 0.36} ${s * 0.7} ${s * 0.69} ${s * 0.42} ${s * 0.69} 0V${-s * 0.57}C${s * 0.49} ${-s * 0.57} ${s * 0.24} ${-s * 0.64} 0 ${-s * 0.8}Z`, { fill: '#FFFFFF' })}</g>`,
    ]),
    sign ? glyph(sign, s * 0.86, { width }) : '',
  ];
}

/** Padlock; `open` lifts its shackle. */
export function lock(size, { tone = metal.gold, open = false } = {}) {
  const w = size * 0.72;
  const lift = open ? -size * 0.1 : 0;
  // The shackle comes first so that the body, whose top is at -0.04 size, hides its ends at 0.02.
  // When open, the arch rises by 0.1 size and the left leg stops at -0.08, leaving a gap above the
  // body, while the right leg still reaches into it.
  return [
    path(
      `M${-w * 0.3} ${open ? -size * 0.08 : size * 0.02}V${-size * 0.2 + lift}a${w * 0.3} ${w * 0.3} 0 0 1 ${w * 0.6} 0V${size * 0.02}`,
      { fill: 'none', stroke: linear(metal.silver, 0), strokeWidth: size * 0.1 },
    ),
    solid(box(-w / 2, -size * 0.04, w, size * 0.54, size * 0.12), linear(tone, 50), {
      depth: size * 0.06,
    }),
    circle(0, size * 0.17, size * 0.065, { fill: '#262119' }),
    rect(-size * 0.026, size * 0.18, size * 0.052, size * 0.15, {
      r: size * 0.026,
      fill: '#262119',
    }),
  ];
}

/** Clock with a metal rim. */
export function clock(size, { rim = metal.gold, hour = 300, minute = 60 } = {}) {
  // `hour` and `minute` are angles in degrees from twelve, not a time: the defaults 300 and 60
  // show ten past ten. Neither hand moves the other, so the caller has to add the hour hand's
  // drift between two hours.
  const r = size / 2;
  // Each mark is drawn at twelve and turned about the middle by 30 degrees per step. Every third
  // one, at 12, 3, 6 and 9, is longer and darker.
  const marks = Array.from({ length: 12 }, (_, i) =>
    at(
      0,
      0,
      rect(-r * 0.022, -r * 0.72, r * 0.044, i % 3 ? r * 0.07 : r * 0.15, {
        r: r * 0.02,
        fill: i % 3 ? '#C9BFA8' : '#8A6534',
      }),
      { rotate: i * 30 },
    ),
  );
  // Both hands are drawn pointing up and then turned about 0 0, reaching slightly past it. The red
  // pin comes last to cover the point where they cross.
  return [
    solid(disc(r), linear(rim, 50), { depth: r * 0.09 }),
    solid(disc(r * 0.82), linear(['#FFFFFF', '#F6F0E2'], 60), {
      depth: r * 0.08,
      light: '#8A6534',
      shade: '#FFFFFF',
      lit: 0.35,
    }),
    marks,
    at(
      0,
      0,
      line(
        [
          [0, r * 0.08],
          [0, -r * 0.4],
        ],
        { width: r * 0.1, stroke: '#262119' },
      ),
      {
        rotate: hour,
      },
    ),
    at(
      0,
      0,
      line(
        [
          [0, r * 0.1],
          [0, -r * 0.58],
        ],
        { width: r * 0.065, stroke: '#262119' },
      ),
      {
        rotate: minute,
      },
    ),
    circle(0, 0, r * 0.09, { fill: '#F15A54' }),
  ];
}

/** Speech bubble-like note with a bell, a tick or another sign and two lines of writing. */
export const notice = (width, sign, tone) => [
  rect(-width / 2 - 3, -width * 0.13 + 6, width + 6, width * 0.26 + 4, {
    r: width * 0.075,
    fill: '#3A2A10',
    opacity: 0.1,
  }),
  rect(-width / 2, -width * 0.13, width, width * 0.26, { r: width * 0.07, fill: '#FFFFFF' }),
  at(-width * 0.36, 0, tile(width * 0.17, sign, tone)),
  rect(-width * 0.22, -width * 0.055, width * 0.5, width * 0.036, {
    r: width * 0.018,
    fill: '#4A4A4A',
  }),
  rect(-width * 0.22, width * 0.02, width * 0.34, width * 0.032, {
    r: width * 0.016,
    fill: '#CFCAC0',
  }),
];

/** Row of boxes that hold a one-time code. */
export const codeBoxes = (width, digits, { fill = '#F6F0E2', ink = '#262119' } = {}) => {
  const step = width / digits.length;
  // Each box is centred in its own step: six digits at width 300 give steps of 50 and middles at
  // -125, -75 and so on up to 125. A box fills 0.84 of its step, which leaves a gap of 8 here. A
  // bullet stands for a hidden digit and becomes a dot. An empty string gives an empty list.
  return [...digits].map((digit, i) =>
    at(-width / 2 + step * (i + 0.5), 0, [
      rect(-step * 0.42, -step * 0.52, step * 0.84, step * 1.04, { r: step * 0.16, fill }),
      digit === '•'
        ? circle(0, 0, step * 0.12, { fill: ink })
        : text(digit, step * 0.58, { fill: ink }),
    ]),
  );
};

/** Open envelope with a sheet that rises from it; `draw` fills the sheet around its middle. */
export function openEnvelope(width, draw) {
  const w = width / 2;
  const h = w * 0.72;
  // The sheet lies between the back and the three front flaps, so its lower part disappears into
  // the envelope. `draw` gets the sheet's width and a height of h, not the full 1.9 h, and its 0 0
  // lands at -0.72 h. Content within that height ends at -0.22 h, just above where the side flaps
  // begin to cover the sheet.
  return [
    solid(
      `M${-w} ${-h * 0.35}L0 ${-h * 1.35}L${w} ${-h * 0.35}V${h}H${-w}Z`,
      linear(['#C9A35A', '#A87C34'], 90),
      {
        depth: w * 0.04,
      },
    ),
    at(0, -h * 0.42, [
      solid(
        box(-w * 0.8, -h * 0.95, w * 1.6, h * 1.9, w * 0.06),
        linear(['#FFFFFF', '#F7F3EA'], 90),
        {
          depth: w * 0.03,
        },
      ),
      at(0, -h * 0.3, draw(w * 1.6, h)),
    ]),
    solid(
      `M${-w} ${-h * 0.35}L${-w * 0.05} ${h * 0.42}L${-w} ${h}Z`,
      linear(['#F2D58E', '#E1BC67'], 20),
      { depth: w * 0.03 },
    ),
    solid(
      `M${w} ${-h * 0.35}L${w * 0.05} ${h * 0.42}L${w} ${h}Z`,
      linear(['#E9C878', '#D5AB50'], 20),
      { depth: w * 0.03 },
    ),
    solid(
      `M${-w} ${h}L${-w * 0.1} ${h * 0.28}Q0 ${h * 0.2} ${w * 0.1} ${h * 0.28}L${w} ${h}Q${w} ${h * 1.04} ${w * 0.94} ${h * 1.04}H${-w * 0.94}Q${-w} ${h * 1.04} ${-w} ${h}Z`,
      linear(['#FFE9B0', '#EFCB7C'], 90),
      { depth: w * 0.04 },
    ),
  ];
}
