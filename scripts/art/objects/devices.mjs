/*
 * Builds pictures of phones, watches, computers and earbuds as nested arrays of SVG shapes. Each
 * exported function takes one main size, derives nearly all other measures from it and draws
 * around 0 0, so a caller can place, turn or scale the result as one piece. A `screen` is a
 * function that gets the width and height of the glass and draws from its top left corner; the
 * device clips what it returns. Array order is painting order throughout, so moving an entry
 * changes what covers what. Nothing is kept between calls.
 */
import { metal } from '../lib/palette.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import { at, circle, clip, ellipse, line, linear, path, radial, rect, text } from '../lib/svg.mjs';

/**
 * Slanted sheen that is laid over a screen: its right edge runs from 62% of the width at the top
 * to 10% at the bottom. On a glass of 100 by 200 the corners are 0 0, 62 0, 10 200 and 0 200. It
 * has to come after the screen content, or the content would hide it.
 */
const glass = (width, height) =>
  path(`M0 0H${width * 0.62}L${width * 0.1} ${height}H0Z`, {
    fill: linear(['#FFFFFF38', '#FFFFFF08'], 60),
  });

/**
 * Default screen for the devices with glass. The glow is centred at 70% of the width with a radius
 * of half the width, so it reaches 20% past the right edge and relies on the clipping done by the
 * caller.
 */
const sunrise = (width, height) => [
  rect(0, 0, width, height, { fill: linear(['#3A2A78', '#E0566F', '#FFC35C'], 70) }),
  circle(width * 0.7, height * 0.62, width * 0.5, { fill: radial(['#FFE9A8B0', '#FFC35C00']) }),
  path(
    `M0 ${height * 0.72}Q${width * 0.4} ${height * 0.5} ${width} ${height * 0.78}V${height}H0Z`,
    { fill: '#2A1E5AB0' },
  ),
];

/** Front of a phone; `screen` draws its content from the top left corner of the glass. */
export function phone(height, { screen = sunrise, body = metal.graphite, light = false } = {}) {
  // A height of 1000 gives a width of 490, a rim of 18 and a glass of 454 by 964.
  const width = height * 0.49;
  const rim = height * 0.018;
  const corner = height * 0.075;
  const [sw, sh] = [width - rim * 2, height - rim * 2];
  // Everything inside is measured from the top left corner of the body; this shift by half the
  // size puts the middle of the phone on 0 0. The glass gets the corner radius less the rim, 75 -
  // 18 = 57 for a height of 1000, so both curves share a centre and the rim stays equally wide
  // around the corner. The dark pill is drawn after the clipped screen and therefore covers it.
  return at(-width / 2, -height / 2, [
    solid(box(0, 0, width, height, corner), linear(body, 35), { depth: height * 0.012 }),
    at(rim, rim, [
      clip(path(box(0, 0, sw, sh, corner - rim)), [screen(sw, sh), light ? '' : glass(sw, sh)]),
      rect(sw / 2 - width * 0.13, height * 0.014, width * 0.26, height * 0.03, {
        r: height * 0.015,
        fill: '#14121B',
      }),
    ]),
  ]);
}

/**
 * Camera lens around the centre x y, painted from the outer ring inwards. The small highlight sits
 * up and to the left, in line with the bright spot of the gradient beneath it.
 */
const lens = (x, y, r) => [
  circle(x, y, r, { fill: linear(['#5B5E70', '#1A1A24'], 45) }),
  circle(x, y, r * 0.72, { fill: '#0C0C16' }),
  circle(x, y, r * 0.45, { fill: radial(['#5674C8', '#131A3A'], { x: 0.35, y: 0.35 }) }),
  circle(x - r * 0.22, y - r * 0.25, r * 0.12, { fill: '#FFFFFFC0' }),
];

/** Back of a phone: three lenses on a raised plate ("plate"), or in a column ("column"). */
export function phoneBack(height, { body = metal.orange, camera = 'plate' } = {}) {
  // The same ratio as in `phone`, which lets `phonePair` show both sides as one device.
  const width = height * 0.49;
  const corner = height * (camera === 'plate' ? 0.085 : 0.045);
  // Raised plate for the "plate" camera. It is built for either camera but only placed in that
  // branch. It spans 2.8% to 22.8% of the height, which leaves room around lenses centred between
  // 8.3% and 17.5%.
  const plate = solid(
    box(width * 0.05, height * 0.028, width * 0.9, height * 0.2, height * 0.06),
    linear(body, 120),
    { depth: height * 0.016 },
  );
  const r = height * 0.042;
  // Any value other than "plate" gives the column. On the plate the third lens sits at 12.9% of
  // the height, halfway between the other two at 8.3% and 17.5%. With a height of 1000 those two
  // centres are 92 apart and each radius is 42, so a gap of 8 remains; a larger `r` soon makes
  // them touch.
  const lenses =
    camera === 'plate'
      ? [
          plate,
          lens(width * 0.2, height * 0.083, r),
          lens(width * 0.2, height * 0.175, r),
          lens(width * 0.41, height * 0.129, r),
          circle(width * 0.8, height * 0.085, r * 0.42, { fill: '#FFF3D0' }),
          circle(width * 0.8, height * 0.168, r * 0.3, { fill: '#14121B' }),
        ]
      : [
          [0.085, 0.185, 0.285].map((y) => lens(width * 0.2, height * y, r * 1.05)),
          lens(width * 0.42, height * 0.135, r * 0.6),
          circle(width * 0.42, height * 0.215, r * 0.35, { fill: '#FFF3D0' }),
        ];
  return at(-width / 2, -height / 2, [
    solid(box(0, 0, width, height, corner), linear(body, 40), { depth: height * 0.02 }),
    lenses,
  ]);
}

/** Back and front of the same phone, the front a little in front. */
export const phonePair = (height, { body, camera, screen }) => [
  at(-height * 0.17, -height * 0.02, phoneBack(height * 0.94, { body, camera }), { rotate: -9 }),
  at(height * 0.19, height * 0.03, phone(height * 0.92, { body, screen }), { rotate: 7 }),
];

/**
 * Band centred on 0 0 that runs the full height of the watch. Both watches draw it first, so that
 * the case hides its middle and only the two ends show.
 */
function strap(width, height, colour) {
  const band = box(-width / 2, -height / 2, width, height, width * 0.22);
  return solid(band, linear(colour, 0), { depth: width * 0.08 });
}

/** Watch with a rectangular face and three activity rings. */
export function squareWatch(height, { body = metal.graphite, band = metal.orange } = {}) {
  // The case takes half of the total height; the rest is left for the strap above and below.
  const h = height * 0.5;
  const w = h * 0.84;
  // One activity ring: a faint full circle with a brighter arc on top. The dash is as long as the
  // share `part` of the circumference, and the gap of 999 keeps a second dash away as long as the
  // rest of the circle is shorter than that. With r = 50 and part = 0.82 the dash is about 257.6
  // of 314.2. The turn by -90 moves the start from the right to the top. `colour` must be six hex
  // digits, since two more are appended for its opacity.
  const ring = (r, colour, part) => [
    circle(0, 0, r, { fill: 'none', stroke: `${colour}40`, strokeWidth: h * 0.062 }),
    circle(0, 0, r, {
      fill: 'none',
      stroke: colour,
      strokeWidth: h * 0.062,
      strokeLinecap: 'round',
      strokeDasharray: `${2 * Math.PI * r * part} 999`,
      transform: 'rotate(-90)',
    }),
  ];
  // The crown comes before the case because it starts inside it: it runs from 47% to 56% of the
  // case width right of the centre, while the case ends at 50%, so only the outer 6% shows.
  return [
    strap(w * 0.74, height, band),
    solid(box(w * 0.47, -h * 0.2, w * 0.09, h * 0.18, w * 0.03), linear(metal.silver, 0), {
      depth: 2,
    }),
    solid(box(-w / 2, -h / 2, w, h, h * 0.24), linear(body, 45), { depth: h * 0.04 }),
    path(box(-w * 0.43, -h * 0.44, w * 0.86, h * 0.88, h * 0.19), { fill: '#0B0A12' }),
    at(0, h * 0.1, [
      ring(h * 0.25, '#F15A54', 0.82),
      ring(h * 0.175, '#4ECEA4', 0.66),
      ring(h * 0.1, '#5AC8FA', 0.9),
    ]),
    at(0, -h * 0.29, text('10:09', h * 0.15, { fill: '#FFFFFF' })),
  ];
}

/** Watch with a round face and hands. */
export function roundWatch(height, { body = metal.silver, band = metal.graphite } = {}) {
  const r = height * 0.27;
  // Twelve marks, each drawn at the top and then turned about the centre by 30 degrees per step.
  // Where `i % 3` is 0 the mark is twice as long, which picks out 12, 3, 6 and 9. All start at 76%
  // of the radius and grow inwards, so their outer ends stay on one circle.
  const marks = Array.from({ length: 12 }, (_, i) =>
    at(
      0,
      0,
      rect(-r * 0.02, -r * 0.76, r * 0.04, r * (i % 3 ? 0.08 : 0.16), { r: 2, fill: '#FFFFFFC0' }),
      { rotate: i * 30 },
    ),
  );
  // The two side buttons start at 92% of the radius and are painted before the case, which covers
  // their inner part. The hands follow the marks, and the small disc comes last to hide where the
  // three hands meet.
  return [
    strap(r * 1.25, height, band),
    solid(box(r * 0.92, -r * 0.42, r * 0.18, r * 0.26, r * 0.07), linear(metal.silver, 0), {
      depth: 2,
    }),
    solid(box(r * 0.92, r * 0.16, r * 0.18, r * 0.26, r * 0.07), linear(metal.silver, 0), {
      depth: 2,
    }),
    solid(disc(r), linear(body, 45), { depth: r * 0.1 }),
    circle(0, 0, r * 0.86, { fill: radial(['#2B3B7A', '#0B0E22'], { x: 0.4, y: 0.3, r: 0.8 }) }),
    marks,
    line(
      [
        [0, 0],
        [-r * 0.3, -r * 0.28],
      ],
      { width: r * 0.07, stroke: '#FFFFFF' },
    ),
    line(
      [
        [0, 0],
        [r * 0.32, -r * 0.42],
      ],
      { width: r * 0.05, stroke: '#FFFFFF' },
    ),
    line(
      [
        [0, 0],
        [r * 0.05, r * 0.55],
      ],
      { width: r * 0.025, stroke: '#FFB54C' },
    ),
    circle(0, 0, r * 0.07, { fill: '#FFB54C' }),
  ];
}

/** Open laptop seen from the front; `width` is that of its base. */
export function laptop(width, { screen = sunrise, body = metal.silver } = {}) {
  // A base of 1000 gives a lid of 820 by about 525. The lid starts at -294 and the base, whose
  // bottom is at 281, begins right where the lid ends, which keeps the whole close to centred on 0
  // 0.
  const w = width * 0.82;
  const h = w * 0.64;
  const rim = w * 0.025;
  const top = -h * 0.56;
  return [
    at(-w / 2, top, [
      solid(box(0, 0, w, h, [w * 0.04, w * 0.04, 0, 0]), linear(metal.graphite, 40), {
        depth: w * 0.012,
      }),
      at(
        rim,
        rim,
        clip(path(box(0, 0, w - rim * 2, h - rim * 2, w * 0.02)), [
          screen(w - rim * 2, h - rim * 2),
          glass(w - rim * 2, h - rim * 2),
        ]),
      ),
    ]),
    at(0, top + h, [
      solid(
        box(-width / 2, 0, width, width * 0.05, [2, 2, width * 0.035, width * 0.035]),
        linear(body, 90),
        { depth: width * 0.012, dark: 0.45 },
      ),
      path(
        box(-width * 0.09, 0, width * 0.18, width * 0.018, [0, 0, width * 0.015, width * 0.015]),
        {
          fill: '#8D93A5',
        },
      ),
    ]),
  ];
}

/** Open laptop seen from above, with its keys; `width` is that of its front edge. */
export function laptopFromAbove(width, { screen = sunrise, body = metal.silver } = {}) {
  // The lid is narrower than the front edge, and the deck widens from one to the other to suggest
  // depth. With a width of 1000 the lid is 860 wide and about 568 high and the deck is 430 deep;
  // `top` is minus half of their sum.
  const w = width * 0.86;
  const h = w * 0.66;
  const deck = w * 0.5;
  const rim = w * 0.028;
  const top = -(h + deck) / 2;
  // Half the width of the deck at a given depth, where `part` is 0 at the hinge and 1 at the front
  // edge. For a width of 1000 it goes from 430 through 465 in the middle to 500.
  const edge = (part) => (w / 2) * (1 - part) + (width / 2) * part;
  // Turns a place on the deck into path coordinates. `x` runs from -1 to 1 across the deck at that
  // depth, so equal values of `x` follow the slant of the sides. For a width of 1000, point(-0.5,
  // 0.5) gives "-232.5 215.0".
  const point = (x, part) => `${(x * edge(part)).toFixed(1)} ${(deck * part).toFixed(1)}`;
  // Four-cornered area on the deck, used for the keys and the touchpad. Left and right are shares
  // rather than lengths, so the sides lean with the perspective.
  const plate = (left, right, from, to) =>
    `M${point(left, from)}L${point(right, from)}L${point(right, to)}L${point(left, to)}Z`;
  // Five rows that start 0.094 of the depth apart and are 0.076 deep, which leaves a gap of 0.018.
  // The last ends at 0.552, before the touchpad begins at 0.63.
  const keys = Array.from({ length: 5 }, (_, row) => {
    const from = 0.1 + row * 0.094;
    // Borders between keys, counted in twelfths of the row. Thirteen borders make twelve keys; the
    // front row leaves out 4 to 8, so its fourth key stretches from 3 to 9 as the space bar.
    const cuts = row === 4 ? [0, 1, 2, 3, 9, 10, 11, 12] : Array.from({ length: 13 }, (_, i) => i);
    // The last border only closes the key before it, so it starts none of its own; without the
    // slice `cuts[i + 1]` would be undefined there.
    return cuts.slice(0, -1).map((cut, i) => {
      // Maps borders 0 to 12 onto -0.86 to 0.86 of the deck. Taking 0.012 off both sides separates
      // the keys: the first runs from -0.848 to about -0.729.
      const x = (value) => -0.86 + (value / 12) * 1.72;
      return plate(x(cut) + 0.012, x(cuts[i + 1]) - 0.012, from, from + 0.076);
    });
  });
  const lip = width * 0.028;
  // The lid is 4 longer than `h`, so it reaches under the deck and no seam shows at the hinge. All
  // keys are joined into a single path, as they share one fill.
  return at(0, top, [
    solid(box(-w / 2, 0, w, h + 4, [w * 0.045, w * 0.045, 0, 0]), linear(metal.graphite, 40), {
      depth: w * 0.012,
    }),
    at(
      -w / 2 + rim,
      rim,
      clip(path(box(0, 0, w - rim * 2, h - rim * 2, w * 0.022)), [
        screen(w - rim * 2, h - rim * 2),
        glass(w - rim * 2, h - rim * 2),
      ]),
    ),
    at(0, h, [
      solid(
        `M${-w / 2} 0H${w / 2}L${width / 2} ${deck}V${deck + lip * 0.4}Q${width / 2} ${deck + lip} ${width / 2 - lip} ${deck + lip}H${-width / 2 + lip}Q${-width / 2} ${deck + lip} ${-width / 2} ${deck + lip * 0.4}V${deck}Z`,
        linear(body, 70),
        { depth: width * 0.014 },
      ),
      rect(-w * 0.44, 0, w * 0.88, deck * 0.045, { fill: '#2A2B36' }),
      path(keys.flat().join(''), { fill: '#2E2F3B' }),
      path(plate(-0.3, 0.3, 0.63, 0.94), {
        fill: '#FFFFFF',
        opacity: 0.35,
        stroke: '#5B5E70',
        strokeWidth: width * 0.004,
      }),
    ]),
  ]);
}

/** All-in-one desktop computer on its stand. */
export function desktop(width, { screen = sunrise, body = metal.silver } = {}) {
  // With a width of 1000 the body runs from about -422 to 260 and the foot ends near 419, so the
  // whole is centred on 0 0.
  const h = width * 0.62;
  const rim = width * 0.025;
  const top = -h * 0.68;
  // Painted from back to front: shadow, neck, foot, body. The neck starts at `top + h` while the
  // body is 1.1 times `h` high, so the body hides the upper end of the neck. The glass is only
  // 0.93 of `h` high, which leaves the wide strip below the screen.
  return [
    ellipse(0, top + h * 1.36, width * 0.24, width * 0.03, { fill: '#26211930' }),
    solid(
      `M${-width * 0.08} ${top + h}H${width * 0.08}L${width * 0.12} ${top + h * 1.34}H${-width * 0.12}Z`,
      linear(['#B7BCCB', '#E9EBF2'], 90),
      { depth: width * 0.012 },
    ),
    solid(
      box(-width * 0.2, top + h * 1.3, width * 0.4, width * 0.035, width * 0.017),
      linear(body, 90),
      { depth: width * 0.01 },
    ),
    at(-width / 2, top, [
      solid(box(0, 0, width, h * 1.1, width * 0.04), linear(body, 60), { depth: width * 0.015 }),
      at(
        rim,
        rim,
        clip(path(box(0, 0, width - rim * 2, h * 0.93, width * 0.02)), [
          screen(width - rim * 2, h * 0.93),
          glass(width - rim * 2, h * 0.93),
        ]),
      ),
    ]),
  ];
}

/** Two wireless earbuds over their open charging case. */
export function earbuds(size, { body = ['#FFFFFF', '#F1F2F8', '#C9CDDC'] } = {}) {
  // One earbud whose stem hangs down from its own 0 0. `flip` mirrors the off-centre head and also
  // reverses the tilt, so both values must change together for the two buds to match.
  const bud = (flip) =>
    at(
      0,
      0,
      [
        solid(box(-size * 0.035, 0, size * 0.07, size * 0.3, size * 0.035), linear(body, 0), {
          depth: size * 0.02,
        }),
        solid(disc(size * 0.085, size * 0.03, 0), linear(body, 50), { depth: size * 0.03 }),
        ellipse(size * 0.085, -size * 0.005, size * 0.025, size * 0.045, { fill: '#3A3B48' }),
      ],
      { flip, rotate: flip ? 12 : -12 },
    );
  const lid = solid(
    box(-size * 0.36, -size * 0.34, size * 0.72, size * 0.26, [
      size * 0.16,
      size * 0.16,
      size * 0.05,
      size * 0.05,
    ]),
    linear(['#FFFFFF', '#DFE2EC'], 90),
    { depth: size * 0.025 },
  );
  const inside = path(
    box(-size * 0.31, -size * 0.29, size * 0.62, size * 0.19, [size * 0.12, size * 0.12, 4, 4]),
    { fill: linear(['#B9BECE', '#D8DBE6'], 90) },
  );
  const base = solid(
    box(-size * 0.38, 0, size * 0.76, size * 0.42, [
      size * 0.07,
      size * 0.07,
      size * 0.2,
      size * 0.2,
    ]),
    linear(body, 70),
    { depth: size * 0.04 },
  );
  // The base is painted after the buds so that they appear to stand in it. At size 100 a stem
  // reaches from -16 to about 13, and the base covers everything from 0 down. The light comes
  // last, as it lies on the base.
  return [
    lid,
    inside,
    at(-size * 0.15, -size * 0.16, bud(true)),
    at(size * 0.15, -size * 0.16, bud(false)),
    base,
    circle(0, size * 0.13, size * 0.016, { fill: '#4ECEA4' }),
  ];
}
