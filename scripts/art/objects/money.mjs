/*
 * Draws coins, notes, gold bars, tickets, awards and bank cards as SVG pieces made with the shared
 * shape helpers. Each exported function derives its measures from one size and returns its pieces
 * in paint order, so a later piece covers an earlier one. Small drawings feed larger ones: coin
 * goes into medal, banknote into noteFan, goldBar into goldPile and ticket into ticketFan. A tone
 * comes in two forms: coin, coinStack and medal want a key of metal, while the other functions
 * with a tone want the list of colours itself. No state is kept between calls.
 */
import { metal } from '../lib/palette.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import { at, circle, clip, ellipse, emoji, linear, path, rect, text } from '../lib/svg.mjs';

/** The same outline twice, a light one under it: reads as pressed into metal. */
const embossed = (draw, colour, shine, shift) => [at(shift, shift, draw(shine)), draw(colour)];

/**
 * `s` is half the width. The outline reaches from -0.8 s to 0.6 s in height, so with s at 10 the
 * middle point is at y -8, the side points at -4.5 and the base at 6.
 */
const crownShape = (s) =>
  `M${-s} ${-s * 0.45}L${-s * 0.5} ${s * 0.02}L0 ${-s * 0.8}L${s * 0.5} ${s * 0.02}L${s} ${-s * 0.45}L${s * 0.76} ${s * 0.6}H${-s * 0.76}Z`;

/** Thick coin; `face` is a numeral, "$" or "crown". `tone` names a metal. */
export function coin(size, { face = '$', tone = 'gold' } = {}) {
  const r = size / 2;
  // A name that metal lacks gives undefined here and the destructuring throws, so a list of
  // colours cannot be passed in place of the name.
  const [light, middle, dark] = metal[tone];
  // Takes the colour as an argument because embossed draws it twice. The text shrinks as `face`
  // grows: one character gets 1.15 r, two get 0.85 r, three or more 0.62 r. `face` has to be a
  // string, since a number has no length and 10 would be set at the size for one character.
  const mark = (fill) =>
    face === 'crown'
      ? path(crownShape(r * 0.42), {
          fill,
          stroke: fill,
          strokeWidth: r * 0.08,
          strokeLinejoin: 'round',
        })
      : text(face, r * (face.length > 2 ? 0.62 : face.length > 1 ? 0.85 : 1.15), {
          fill,
          weight: 800,
        });
  // The dark disc sits at 0.07 r and the faces at -0.03 r with the same radius, so a dark sliver
  // of 0.1 r shows under the coin and gives it its thickness. Keep that disc first, or it would
  // hide the faces.
  return [
    circle(0, r * 0.07, r * 0.97, { fill: dark }),
    at(0, -r * 0.03, solid(disc(r * 0.97), linear([light, middle, dark], 50), { depth: r * 0.1 })),
    at(
      0,
      -r * 0.03,
      solid(disc(r * 0.76), linear([middle, light, middle], 60), {
        depth: r * 0.06,
        light: dark,
        shade: light,
        lit: 0.6,
        dark: 0.7,
      }),
    ),
    at(0, -r * 0.03, embossed(mark, dark, '#FFFFFFB0', r * 0.025)),
  ];
}

/** A pile of coins seen from the side, topped by one coin's face. */
export function coinStack(width, count, tone = 'gold') {
  const [light, middle, dark] = metal[tone];
  const h = width * 0.16;
  // `y` is the top edge of one coin seen from the side.
  const layer = (y) =>
    solid(box(-width / 2, y, width, h, h * 0.45), linear([dark, light, middle, dark], 0), {
      depth: h * 0.14,
    });
  // The pile stands on y 0 and grows upward: with width 100 the coin edges start at -16, -32, -48
  // and so on. The sine shifts each coin sideways by at most 2.5% of the width, and as it depends
  // on the index alone the same call gives the same pile.
  const coins = Array.from({ length: count }, (_, i) =>
    at(Math.sin(i * 2.3) * width * 0.025, 0, layer(-h * (i + 1))),
  );
  return coins;
}

/** Banknote, with its value if it is to tell one; `width` across. */
export function banknote(width, { value, tone = ['#8FE3B4', '#3FB57B', '#1F8A5A'] } = {}) {
  const h = width * 0.47;
  // Only called when there is a value, for the two opposite corners.
  const small = (x, y) => at(x, y, text(value, h * 0.15, { fill: '#EFFFF3', weight: 800 }));
  // `value` is read as a string, because its length picks the size of the large text: "50" is set
  // at 0.46 h and "500" at 0.36 h. Without a value just the paper, the frame and the pale oval are
  // drawn.
  return [
    solid(box(-width / 2, -h / 2, width, h, h * 0.1), linear(tone, 35), { depth: width * 0.018 }),
    rect(-width * 0.46, -h * 0.42, width * 0.92, h * 0.84, {
      r: h * 0.06,
      fill: 'none',
      stroke: '#FFFFFF70',
      strokeWidth: width * 0.008,
    }),
    ellipse(0, 0, h * 0.44, h * 0.36, { fill: '#FFFFFF38' }),
    value && [
      small(-width * 0.38, -h * 0.28),
      small(width * 0.38, h * 0.28),
      text(`$${value}`, h * (value.length > 2 ? 0.36 : 0.46), { fill: '#FFFFFF', weight: 800 }),
    ],
  ];
}

/** Notes fanned out behind the one in front. */
export const noteFan = (width, { value, count = 3 } = {}) =>
  Array.from({ length: count }, (_, i) => {
    // Counts how far behind the front note this one lies. The first note made is the rearmost and
    // the last is the front one, which is why the front one is painted on top. With three notes
    // `back` runs 2, 1, 0 and the turns are 11, 2 and -7 degrees.
    const back = count - 1 - i;
    return at(back * width * 0.06, -back * width * 0.09, banknote(width, { value }), {
      rotate: back * 9 - 7,
    });
  });

/** Bundle of notes with a paper band that carries the sum. */
export function noteBundle(width, { value }) {
  const h = width * 0.5;
  // The lowest note comes first, 0.3 h down, and each next one is 0.05 h higher, so a strip of
  // 0.05 h of every note stays visible below the one that covers it. The two greens alternate to
  // keep the strips apart.
  const layers = Array.from({ length: 6 }, (_, i) =>
    path(box(-width / 2, -h / 2 + h * 0.3 - i * h * 0.05, width, h, h * 0.08), {
      fill: i % 2 ? '#2E9A68' : '#1E7A50',
    }),
  );
  // The band is 1.3 h high so that it ends at 0.8 h, exactly where the lowest note ends; change
  // the spacing of the layers and the band has to follow. The sum shrinks with its length but
  // never grows past a third of 0.62 width: at width 100 "50" is set at about 20.7 and "500" at
  // about 17.2. `value` must be given, as its length is read unchecked.
  return [
    layers,
    solid(box(-width / 2, -h / 2, width, h, h * 0.08), linear(['#9AE9BC', '#3FB57B'], 40), {
      depth: width * 0.015,
    }),
    ellipse(-width * 0.36, 0, h * 0.2, h * 0.2, { fill: '#FFFFFF45' }),
    ellipse(width * 0.36, 0, h * 0.2, h * 0.2, { fill: '#FFFFFF45' }),
    path(box(-width * 0.25, -h / 2, width * 0.5, h * 1.3, 0), {
      fill: linear(['#FFF7DF', '#F1D79A'], 90),
    }),
    text(`$${value}`, (width * 0.62) / Math.max(value.length + 0.6, 3), {
      fill: '#7A5420',
      weight: 800,
    }),
  ];
}

/** Cast gold bar in perspective, with a numeral stamped on top. */
export function goldBar(width, { value } = {}) {
  const w = width / 2;
  // The front face narrows from the full width at the bottom to 0.84 of it at y -0.08 w. That
  // upper edge is also the lower edge of `top`, so the two paths must keep the same numbers there
  // or the faces come apart.
  const front = `M${-w} ${w * 0.42}L${-w * 0.84} ${-w * 0.08}H${w * 0.84}L${w} ${w * 0.42}Z`;
  const top = `M${-w * 0.84} ${-w * 0.08}L${-w * 0.6} ${-w * 0.42}H${w * 0.6}L${w * 0.84} ${-w * 0.08}Z`;
  // Yields an empty string without a value, so embossed can still call it twice and the bar stays
  // plain.
  const mark = (fill) => (value ? text(value, w * 0.34, { fill, weight: 800 }) : '');
  // The numeral is set at 0.17 w, halfway between the front face's edges at -0.08 w and 0.42 w.
  return [
    solid(front, linear(['#FFD867', '#E0A234', '#B97A1E'], 80), { depth: w * 0.05 }),
    solid(top, linear(['#FFF3C4', '#FFDD7A'], 40), { depth: w * 0.035 }),
    at(0, w * 0.17, embossed(mark, '#9A6418', '#FFEFB8', w * 0.012)),
  ];
}

/**
 * Three bars of half the width; the outer two reach 0.49 width to either side, so the pile fits
 * its width. The upper bar comes last because its base, at 0.075 width, has to cover the top faces
 * of the lower two, which run from 0.045 to 0.13. The same options go to all three, so they carry
 * the same value.
 */
export const goldPile = (width, options) => [
  at(-width * 0.24, width * 0.15, goldBar(width * 0.5, options)),
  at(width * 0.24, width * 0.15, goldBar(width * 0.5, options)),
  at(0, -width * 0.03, goldBar(width * 0.5, options)),
];

/** Small ingot in its sealed card, as light bars are sold. */
export function sealedBar(height, { value }) {
  const w = height * 0.68;
  // `value` must be a string, since its length decides between the two text sizes. It stands a
  // little above the middle of the ingot, which is at 0.08 height, to leave room for the fineness
  // below it.
  return [
    solid(box(-w / 2, -height / 2, w, height, height * 0.06), linear(['#2E2A3F', '#171425'], 50), {
      depth: height * 0.02,
    }),
    at(0, -height * 0.33, emoji('glowing-star', height * 0.17)),
    solid(
      box(-w * 0.32, -height * 0.2, w * 0.64, height * 0.56, height * 0.03),
      linear(['#FFF0B5', '#F0C255', '#D39A33'], 55),
      { depth: height * 0.022 },
    ),
    at(
      0,
      height * 0.02,
      embossed(
        (fill) => text(value, height * (value.length > 1 ? 0.17 : 0.22), { fill, weight: 800 }),
        '#8E5C17',
        '#FFF3C8',
        height * 0.004,
      ),
    ),
    at(0, height * 0.2, text('999.9', height * 0.055, { fill: '#8E5C17' })),
  ];
}

/** Raffle ticket with torn-off edge; `mark` is a numeral or the name of an emoji. */
export function ticket(width, { tone = metal.gold, mark = 'star' } = {}) {
  const w = width / 2;
  const h = w * 0.52;
  const bite = h * 0.28;
  // A half circle, as its ends lie two radii apart. `x` and `sweep` are the distance travelled
  // across and down; the arc's own direction flag is fixed at 0, which bends it into the ticket
  // only while the outline runs clockwise.
  const notch = (x, sweep) => `a${bite} ${bite} 0 0 0 ${x} ${sweep}`;
  const r = h * 0.22;
  // Runs clockwise from the upper left corner, rounding the corners outward with flag 1 and biting
  // into the sides with notch. Going down the right side the notch travels by +2 bites, and coming
  // up the left side by -2.
  const d = `M${-w + r} ${-h}H${w - r}a${r} ${r} 0 0 1 ${r} ${r}V${-bite}${notch(0, bite * 2)}V${h - r}a${r} ${r} 0 0 1 ${-r} ${r}H${-w + r}a${r} ${r} 0 0 1 ${-r} ${-r}V${bite}${notch(0, -bite * 2)}V${-h + r}a${r} ${r} 0 0 1 ${r} ${-r}Z`;
  // A leading digit or dollar sign means text, and anything else is taken as an emoji name: "50"
  // and "$5" are written out, "star" is drawn on a pale disc.
  const face = /^[\d$]/.test(mark)
    ? text(mark, h * 0.95, { fill: '#FFFFFF', weight: 800 })
    : [circle(0, 0, h * 0.72, { fill: '#FFFFFFD8' }), emoji(mark, h * 1.12)];
  // The dots are painted white rather than cut out. They mark the tear line at 0.42 w, with the
  // mark to its left and the three bars of `lines` on the stub to its right.
  const holes = [-0.66, -0.33, 0, 0.33, 0.66].map((y) =>
    circle(w * 0.42, h * y, h * 0.055, { fill: '#FFFFFFB0' }),
  );
  const lines = [-0.3, 0, 0.3].map((y) =>
    rect(w * 0.54, h * y - h * 0.05, w * 0.24, h * 0.1, { r: h * 0.05, fill: '#FFFFFF90' }),
  );
  return [solid(d, linear(tone, 35), { depth: h * 0.09 }), holes, lines, at(-w * 0.26, 0, face)];
}

/**
 * Later tickets lie lower and on top. With three at width 100 they sit at y -13, 0 and 13, turned
 * by 12, -1 and -14 degrees. A `tone` or `mark` left out is passed on as undefined, which lets
 * ticket use its own defaults.
 */
export const ticketFan = (width, { tone, mark, count = 3 } = {}) =>
  Array.from({ length: count }, (_, i) =>
    at(0, (i - (count - 1) / 2) * width * 0.13, ticket(width, { tone, mark }), {
      rotate: (count - 1 - i) * 13 - 14,
    }),
  );

/** Medal on a ribbon; the place stands on it. */
export function medal(size, { place, tone = 'gold', ribbon = metal.azure } = {}) {
  const r = size * 0.34;
  const y = size * 0.14;
  // `side` is -1 or 1 and mirrors the strip, and the gradient angles 60 and 120 mirror with it.
  const tail = (side) =>
    solid(
      `M${side * size * 0.03} ${y}L${side * size * 0.3} ${-size * 0.48}H${side * size * 0.06}L${-side * size * 0.13} ${-size * 0.1}Z`,
      linear(ribbon, side > 0 ? 60 : 120),
      { depth: size * 0.02 },
    );
  // The ribbon comes first so that the coin hides its lower ends. The place is turned into a
  // string because coin reads the length of its face.
  return [tail(-1), tail(1), at(0, y, coin(r * 2, { face: String(place), tone }))];
}

/** Rosette with a place or an empty middle, its edge scalloped. */
export function rosette(size, { face, tone = metal.gold, tails = true } = {}) {
  const points = 16;
  const r = size * 0.42;
  // Thirty-two points on a full turn, alternately on r and 0.9 r, joined by straight lines. At
  // size 100 point 0 is 42.00 0.00 and point 1 is 37.07 7.37.
  const ring = Array.from({ length: points * 2 }, (_, i) => {
    const radius = i % 2 ? r * 0.9 : r;
    const turn = (i * Math.PI) / points;
    return `${(Math.cos(turn) * radius).toFixed(2)} ${(Math.sin(turn) * radius).toFixed(2)}`;
  });
  const tail = (side) =>
    solid(
      `M${side * size * 0.04} 0L${side * size * 0.26} ${size * 0.5}L${side * size * 0.12} ${size * 0.43}L${side * size * 0.02} ${size * 0.52}Z`,
      linear([tone[1], tone[2]], 90),
      { depth: size * 0.02 },
    );
  // With tails the disc moves up to make room for them below.
  const y = tails ? -size * 0.07 : 0;
  return [
    tails ? [tail(-1), tail(1)] : '',
    at(0, y, [
      solid(`M${ring.join('L')}Z`, linear(tone, 45), { depth: size * 0.035 }),
      solid(disc(r * 0.68), linear([tone[1], tone[0]], 45), {
        depth: size * 0.03,
        light: tone[2],
        shade: tone[0],
        dark: 0.6,
      }),
      face ? text(face, r * 0.85, { fill: '#FFFFFF', weight: 800 }) : '',
    ]),
  ];
}

/** Bank card; `side` is "front" or "back". */
export function bankCard(width, { side = 'front', tone = metal.azure } = {}) {
  const h = width * 0.63;
  const x = -width / 2;
  const y = -h / 2;
  // Four groups of four dots, so no real number is ever shown. The groups are 0.2 width apart and
  // the dots 0.042, which puts the first at 0.11 and the last at 0.836 of the width.
  const digits = (top) =>
    [0, 1, 2, 3].map((group) =>
      [0, 1, 2, 3].map((i) =>
        circle(x + width * (0.11 + group * 0.2 + i * 0.042), top, width * 0.0135, {
          fill: '#FFFFFFD0',
        }),
      ),
    );
  // The lines on the chip cross at its middle, so they have to move with its box. The three arcs
  // share the middle height 0.24 h, since each starts r above it and travels 2 r down.
  const front = [
    solid(
      box(x + width * 0.09, y + h * 0.26, width * 0.15, h * 0.19, width * 0.02),
      linear(['#FFE9A8', '#D9A441'], 40),
      {
        depth: width * 0.012,
      },
    ),
    path(
      `M${x + width * 0.09} ${y + h * 0.355}h${width * 0.15}M${x + width * 0.165} ${y + h * 0.26}v${h * 0.19}`,
      {
        stroke: '#A87425',
        strokeWidth: width * 0.005,
      },
    ),
    digits(y + h * 0.6),
    rect(x + width * 0.09, y + h * 0.76, width * 0.3, h * 0.07, {
      r: h * 0.035,
      fill: '#FFFFFF90',
    }),
    [0.05, 0.09, 0.13].map((r) =>
      path(
        `M${x + width * (0.78 + r * 0.6)} ${y + h * (0.24 - r)}a${h * r * 1.5} ${h * r * 1.5} 0 0 1 0 ${h * r * 2}`,
        {
          fill: 'none',
          stroke: '#FFFFFFD0',
          strokeWidth: width * 0.012,
          strokeLinecap: 'round',
        },
      ),
    ),
  ];
  const back = [
    rect(x, y + h * 0.14, width, h * 0.2, { fill: '#1D1B26' }),
    rect(x + width * 0.09, y + h * 0.46, width * 0.56, h * 0.17, { fill: '#FFFFFF', r: 4 }),
    rect(x + width * 0.67, y + h * 0.46, width * 0.2, h * 0.17, { fill: '#FFF0C9', r: 4 }),
    [0, 1, 2].map((i) =>
      circle(x + width * (0.725 + i * 0.045), y + h * 0.545, width * 0.014, { fill: '#262119' }),
    ),
    rect(x + width * 0.09, y + h * 0.76, width * 0.42, h * 0.05, { r: 6, fill: '#FFFFFF70' }),
  ];
  // One outline serves as both the card and the clip, so the two large pale circles that reach
  // past the edge are cut at the rounded corners. Any `side` other than "front" shows the back.
  const d = box(x, y, width, h, width * 0.055);
  return [
    solid(d, linear(tone, 35), { depth: width * 0.016 }),
    clip(path(d), [
      circle(x + width * 0.95, y, width * 0.42, { fill: '#FFFFFF1C' }),
      circle(x + width * 0.75, y + h * 1.15, width * 0.35, { fill: '#FFFFFF14' }),
      side === 'front' ? front : back,
    ]),
  ];
}
