/*
 * Draws garlands, ornaments, gifts and a family of decorated trees as nested arrays of SVG shapes.
 * The trees stand on 0 0 and grow upwards, so their heights appear as negative y, and their
 * measures are shares of `height`. Their `rich` is a whole number from 0 to 2 that works both as a
 * switch and as a count: it is added to numbers of tiers, rows or lights and cuts lists to length.
 * `garland` and `bauble` also serve as decorations on the trees. Later entries in an array cover
 * earlier ones.
 */
import { metal } from '../lib/palette.mjs';
import { random } from '../lib/scenery.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import {
  at,
  circle,
  clip,
  ellipse,
  emoji,
  glyph,
  linear,
  path,
  radial,
  rect,
} from '../lib/svg.mjs';

/**
 * Shared by `garland` and `slats`. Colours need six hex digits because `garland` appends two for
 * opacity, and `slats` counts them as a fixed 5, so a change in their number has to be made there
 * too.
 */
const bulbs = ['#FF6B62', '#FFD25E', '#5AC8FA', '#7CE0A8', '#F7A8FF'];

/** String of lights that hangs between two points. */
export function garland([x1, y1], [x2, y2], { sag = 40, count = 9, size = 9, shift = 0 } = {}) {
  // Control point of the curve. A quadratic curve passes only halfway between the middle of its
  // ends and this point, hence `sag` is doubled: from 0 0 to 100 0 with a sag of 40 the control
  // point lies at y = 80 and the wire hangs down to 40.
  const [mx, my] = [(x1 + x2) / 2, (y1 + y2) / 2 + sag * 2];
  // The same quadratic curve that the `Q` in the path below draws, for t from 0 to 1. The two must
  // stay alike, or the lamps leave the wire.
  const point = (t) => [
    (1 - t) ** 2 * x1 + 2 * t * (1 - t) * mx + t * t * x2,
    (1 - t) ** 2 * y1 + 2 * t * (1 - t) * my + t * t * y2,
  ];
  const lamps = Array.from({ length: count }, (_, i) => {
    // The half step keeps lamps away from the ends: five lamps sit at t = 0.1, 0.3, 0.5, 0.7 and
    // 0.9.
    const [x, y] = point((i + 0.5) / count);
    // `shift` moves the start of the colour cycle, so stacked garlands don't repeat the same
    // colours above each other. It has to be a whole number from 0 up, since a negative index
    // would find no colour.
    const colour = bulbs[(i + shift) % bulbs.length];
    return [
      circle(x, y + size, size * 2.6, { fill: radial([`${colour}90`, `${colour}00`]) }),
      circle(x, y + size, size, { fill: radial(['#FFFFFF', colour], { x: 0.35, y: 0.3, r: 0.7 }) }),
    ];
  });
  // The lamps come after the wire and are lowered by their own radius, so each hangs with its top
  // on the wire.
  return [
    path(`M${x1} ${y1}Q${mx} ${my} ${x2} ${y2}`, {
      fill: 'none',
      stroke: '#2B4A33',
      strokeWidth: size * 0.35,
    }),
    lamps,
  ];
}

/**
 * Each entry takes the radius of the ball and draws around its centre. Shapes may run past the
 * ball because `bauble` clips them. The keys are the values allowed for `pattern`: an unknown name
 * fails there, as there is no function to call.
 */
const patterns = {
  plain: () => '',
  stripes: (r) =>
    [-0.55, 0, 0.55].map((y) => rect(-r, r * y - r * 0.13, r * 2, r * 0.26, { fill: '#FFFFFFC0' })),
  // Odd rows move right by 0.26 of the radius, about half the distance between dots, so the rows
  // interlock.
  dots: (r) =>
    [-0.6, -0.1, 0.4].flatMap((y, row) =>
      [-0.8, -0.27, 0.27, 0.8].map((x) =>
        circle(r * (x + (row % 2) * 0.26), r * y, r * 0.1, { fill: '#FFFFFFD0' }),
      ),
    ),
  // Eight strokes of a quarter radius each cover the full width of 2r, going down and up in turn.
  // They are relative, so the line returns to its starting height after each pair.
  zigzag: (r) =>
    [-0.3, 0.25].map((y) =>
      path(
        `M${-r} ${r * y}${Array.from({ length: 8 }, (_, i) => `l${r * 0.25} ${r * (i % 2 ? -0.25 : 0.25)}`).join('')}`,
        { fill: 'none', stroke: '#FFFFFFD0', strokeWidth: r * 0.1, strokeLinejoin: 'round' },
      ),
    ),
  snowflake: (r) => glyph('snowflake', r * 1.25, { width: 1.8 }),
  // Each candle is a thin line behind a wider block, and every next candle stands 0.12 of the
  // radius higher than the one before.
  candles: (r) =>
    [-0.42, 0, 0.42].map((x, i) => [
      rect(r * (x - 0.025), -r * (0.35 + i * 0.12), r * 0.05, r * 0.8, { fill: '#FFFFFF' }),
      rect(r * (x - 0.12), -r * (0.2 + i * 0.12), r * 0.24, r * 0.45, {
        fill: '#FFFFFF',
        r: r * 0.04,
      }),
    ]),
  // Each diamond starts at its top corner and goes round with relative strokes, so `x` alone
  // decides its place.
  diamonds: (r) => [
    [-0.7, -0.23, 0.23, 0.7].map((x) =>
      path(
        `M${r * x} ${-r * 0.32}l${r * 0.2} ${r * 0.32}l${-r * 0.2} ${r * 0.32}l${-r * 0.2} ${-r * 0.32}Z`,
        { fill: '#FFFFFFD0' },
      ),
    ),
    rect(-r, -r * 0.5, r * 2, r * 0.07, { fill: '#FFFFFFA0' }),
    rect(-r, r * 0.43, r * 2, r * 0.07, { fill: '#FFFFFFA0' }),
  ],
  // Two waves in one path. `T` mirrors the previous control point, which carries the curve on
  // without a kink.
  swirl: (r) =>
    path(
      `M${-r} ${r * 0.2}Q${-r * 0.3} ${-r * 0.7} ${r * 0.1} ${r * 0.1}T${r} ${-r * 0.2}M${-r} ${r * 0.6}Q${-r * 0.2} ${-r * 0.2} ${r * 0.2} ${r * 0.5}T${r} ${r * 0.3}`,
      {
        fill: 'none',
        stroke: '#FFFFFFC8',
        strokeWidth: r * 0.11,
      },
    ),
};

/**
 * Loop and gold cap for a ball of radius `r` around 0 0. The cap reaches down to -0.88r, below the
 * top of the ball, so it must be painted first for the ball to cover its lower edge.
 */
const cap = (r) => [
  circle(0, -r * 1.2, r * 0.13, { fill: 'none', stroke: '#C98F2C', strokeWidth: r * 0.05 }),
  solid(box(-r * 0.2, -r * 1.1, r * 0.4, r * 0.22, r * 0.05), linear(metal.gold, 0), {
    depth: r * 0.05,
  }),
];

/** Glass ball for a tree; `pattern` is one of those above. */
export const bauble = (size, { tone = metal.coral, pattern = 'plain' } = {}) => {
  // The ball is smaller than `size` and moved down to make room for the loop. At size 100 the
  // radius is 42, the loop begins near -50 and the ball ends at 48, so the ornament fills its
  // square.
  const r = size * 0.42;
  // Shadow and highlight lie over the pattern; that makes the flat pattern look as if it followed
  // the curve of the ball. `tone` must hold at least three colours.
  return at(0, size * 0.06, [
    cap(r),
    circle(0, 0, r, { fill: radial([tone[0], tone[1], tone[2]], { x: 0.36, y: 0.3, r: 0.78 }) }),
    clip(path(disc(r)), patterns[pattern](r)),
    circle(0, 0, r, {
      fill: radial(['#00000000 0.62', '#1B103055'], { x: 0.42, y: 0.4, r: 0.68 }),
    }),
    ellipse(-r * 0.36, -r * 0.46, r * 0.24, r * 0.14, {
      fill: '#FFFFFFC0',
      transform: `rotate(-38 ${-r * 0.36} ${-r * 0.46})`,
    }),
  ]);
};

/** Anything on a golden loop, as an ornament. */
export const hung = (size, art) => [
  path(`M0 0V${-size * 0.4}`, { stroke: '#C98F2C', strokeWidth: size * 0.018 }),
  circle(0, -size * 0.43, size * 0.04, {
    fill: 'none',
    stroke: '#C98F2C',
    strokeWidth: size * 0.02,
  }),
  at(0, size * 0.07, art),
];

/** Wrapped gift in the colours given, about as large as the emoji of that `size`. */
export function present(
  size,
  { paper = ['#5FE0B6', '#17A37D', '#0A6E58'], ribbon = metal.gold } = {},
) {
  // One hundredth of the size, so the shapes below can be read on a grid of 100: at size 200 the
  // body is 72 units or 144 wide.
  const u = size / 100;
  // Half of the bow, with a darker inner shape as its opening. It starts at the knot, so mirroring
  // it with `flip` gives the other half. The third colour of `ribbon` is used directly, so the
  // list needs at least three.
  const loop = (flip) =>
    at(
      0,
      -27 * u,
      [
        solid(
          `M0 0C${8 * u} ${-20 * u} ${24 * u} ${-25 * u} ${31 * u} ${-16 * u}C${37 * u} ${-6 * u} ${22 * u} ${3 * u} 0 ${2 * u}Z`,
          linear(ribbon, 70),
          { depth: 4 * u },
        ),
        path(
          `M${7 * u} ${-3 * u}C${13 * u} ${-13 * u} ${21 * u} ${-16 * u} ${25 * u} ${-12 * u}C${27 * u} ${-7 * u} ${19 * u} ${-3 * u} ${7 * u} ${-3 * u}Z`,
          { fill: ribbon[2], opacity: 0.75 },
        ),
      ],
      { flip },
    );
  // Built from the body up. The dark strip runs from -8 to -1 and the lid ends at -6, so the strip
  // shows as the shadow of the lid; the ribbon follows it and stays bright. The knot comes after
  // both loops to cover the point where they meet.
  return [
    solid(box(-36 * u, -8 * u, 72 * u, 52 * u, 6 * u), linear(paper, 50), { depth: 4 * u }),
    rect(-36 * u, -8 * u, 72 * u, 7 * u, { fill: paper[2], opacity: 0.45 }),
    solid(box(-8 * u, -8 * u, 16 * u, 52 * u), linear(ribbon, 50), { depth: 2 * u }),
    solid(box(-42 * u, -26 * u, 84 * u, 20 * u, 6 * u), linear(paper, 35), { depth: 4 * u }),
    solid(box(-9 * u, -26 * u, 18 * u, 20 * u), linear(ribbon, 35), { depth: 2 * u }),
    loop(true),
    loop(false),
    solid(box(-7 * u, -35 * u, 14 * u, 13 * u, 5 * u), linear(ribbon, 50), { depth: 3 * u }),
  ];
}

/**
 * Outline of one layer of branches, with its tip at 0 and -h and a wavy hem around y = 0. The
 * second half repeats the first in reverse with x negated, so a change on one side needs its
 * counterpart on the other.
 */
const tier = (w, h) =>
  `M0 ${-h}C${w * 0.1} ${-h * 0.62} ${w * 0.28} ${-h * 0.22} ${w * 0.49} ${-h * 0.06}Q${w * 0.54} ${h * 0.03} ${w * 0.43} ${h * 0.04}Q${w * 0.3} ${h * 0.12} ${w * 0.16} ${h * 0.07}Q0 ${h * 0.16} ${-w * 0.16} ${h * 0.07}Q${-w * 0.3} ${h * 0.12} ${-w * 0.43} ${h * 0.04}Q${-w * 0.54} ${h * 0.03} ${-w * 0.49} ${-h * 0.06}C${-w * 0.28} ${-h * 0.22} ${-w * 0.1} ${-h * 0.62} 0 ${-h}Z`;

/**
 * Snow on the tip of a tier. It shares the tip of `tier` and goes down to about half the height,
 * so it has to get the same `w` and `h` to sit on the branches.
 */
const snowCap = (w, h) =>
  path(
    `M0 ${-h}C${w * 0.07} ${-h * 0.72} ${w * 0.13} ${-h * 0.56} ${w * 0.18} ${-h * 0.48}Q${w * 0.13} ${-h * 0.36} ${w * 0.07} ${-h * 0.46}Q0 ${-h * 0.3} ${-w * 0.07} ${-h * 0.46}Q${-w * 0.13} ${-h * 0.36} ${-w * 0.18} ${-h * 0.48}C${-w * 0.13} ${-h * 0.56} ${-w * 0.07} ${-h * 0.72} 0 ${-h}Z`,
    { fill: linear(['#FFFFFF', '#DCE9FF'], 90) },
  );

/** Fir that stands on 0 0; `rich` 0 to 2 adds tiers, snow and lights. */
export function pine(height, rich = 0) {
  const tiers = 4 + rich;
  const art = [];
  const crown = height * 0.86;
  // Goes from the ground up, so each tier covers the top of the wider one below it.
  for (let i = 0; i < tiers; i++) {
    // Falls from 1 at the lowest tier to 1 / tiers at the highest. With four tiers the widths are
    // 0.76, 0.635, 0.51 and 0.385 of the height.
    const part = (tiers - i) / tiers;
    const w = height * (0.26 + 0.5 * part);
    // A tier is 1.75 steps high but the next one starts only 0.92 of a step higher, so they
    // overlap. For a height of 1000 with four tiers a tier is about 376 high and the next begins
    // 198 above it.
    const h = (crown / tiers) * 1.75;
    const y = -height * 0.13 - (crown / tiers) * i * 0.92;
    art.push(
      at(0, y, [
        solid(tier(w, h), linear(['#5FC08A', '#2C8B5B', '#145A3C'], 75), {
          depth: height * 0.02,
          dark: 0.4,
        }),
        rich ? snowCap(w, h) : '',
        rich
          ? garland([-w * 0.4, -h * 0.1], [w * 0.4, -h * 0.12], {
              sag: h * 0.08,
              count: 5 + Math.round(part * 5),
              size: height * 0.0085,
              shift: i,
            })
          : '',
      ]),
    );
  }
  // Tip of the highest tier, worked out from the same `y` and `h` as in the loop; a change there
  // has to be repeated here or the star leaves the tip. A height of 1000 with `rich` 0 gives about
  // -1100, so the tree is taller than `height`.
  const top = -height * 0.13 - (crown / tiers) * (tiers - 1) * 0.92 - (crown / tiers) * 1.75;
  return [
    solid(
      box(-height * 0.045, -height * 0.16, height * 0.09, height * 0.16, height * 0.012),
      linear(['#A9744A', '#6B4226'], 0),
      { depth: height * 0.012 },
    ),
    art,
    at(
      0,
      top + height * 0.015,
      emoji(rich === 2 ? 'glowing-star' : 'star', height * (0.09 + rich * 0.025)),
    ),
  ];
}

/**
 * Palm leaf that starts at 0 0 and points right, its middle raised by `lift` and its tip sunk by
 * 26% of the length. The outline is used twice, for the leaf and as the clip that keeps the cuts
 * from sticking out.
 */
function frond(length, lift) {
  const w = length * 0.2;
  const leaf = `M0 0Q${length * 0.4} ${-lift - w} ${length} ${length * 0.26}Q${length * 0.5} ${-lift + w * 0.9} 0 ${w * 0.35}Z`;
  // Short cuts across the leaf. Their starting height follows a parabola that peaks at 40% of the
  // length, roughly along the arch: the factor is 0.97 at 0.3 and about 0.63 at 0.75.
  const cuts = [0.3, 0.45, 0.6, 0.75]
    .map(
      (t) =>
        `M${length * t} ${-lift * 0.62 * (1 - (t - 0.4) ** 2 * 3) + w * 0.1}l${-length * 0.03} ${w * 0.6}`,
    )
    .join('');
  return [
    solid(leaf, linear(['#8ADB74', '#35A05A', '#17703F'], 60), { depth: length * 0.03 }),
    clip(
      path(leaf),
      path(cuts, { stroke: '#0F5A3470', strokeWidth: length * 0.012, fill: 'none' }),
    ),
  ];
}

/** Coconut palm that stands on 0 0. */
export function palm(height, rich = 0) {
  const lean = height * 0.07;
  const crownY = -height * 0.72;
  // Eleven trunk pieces, each narrower than the one below. The sideways shift grows with the
  // square of `t`, so the trunk leaves the ground upright and bends on its way up, ending close to
  // `lean`. Pieces are 0.085 of the height tall but only 0.065 apart, which hides the joints. The
  // last reaches 0.725, just past the crown at 0.72.
  const rings = Array.from({ length: 11 }, (_, i) => {
    const t = i / 11;
    const w = height * (0.062 - t * 0.022);
    return at(
      lean * t * t * 1.1,
      -height * 0.065 * i,
      solid(
        box(-w, -height * 0.075, w * 2, height * 0.085, w * 0.45),
        linear(['#E0A46A', '#A86B3A', '#7A4A26'], 0),
        { depth: height * 0.01 },
      ),
    );
  });
  // Each entry holds the turn in degrees, the length as a share of the height and whether it is
  // mirrored. A positive turn lowers the leaf. Without `rich` the first pair, which hangs lowest,
  // is left out.
  const leaves = [
    [70, 0.36, true],
    [70, 0.36, false],
    [38, 0.42, true],
    [38, 0.42, false],
    [8, 0.44, true],
    [8, 0.44, false],
    [-22, 0.4, true],
    [-22, 0.4, false],
    [-58, 0.33, true],
    [-58, 0.33, false],
  ].slice(rich ? 0 : 2);
  // The leaf is turned in an inner group and mirrored in an outer one, so the two leaves of a pair
  // come out as exact mirror images.
  const crown = leaves.map(([turn, long, flip]) => {
    const size = height * long;
    return at(0, 0, at(0, 0, frond(size, size * 0.2), { rotate: turn }), { flip });
  });
  // Short garlands wound up the trunk, six for `rich` 1 and eight for 2. Each ends higher than it
  // starts, and half of `lean` or less is added to follow the bend.
  const lights = rich
    ? Array.from({ length: 4 + rich * 2 }, (_, i) =>
        garland(
          [-height * 0.05 + lean * 0.3, -height * (0.1 + i * 0.075)],
          [height * 0.06 + lean * 0.4, -height * (0.13 + i * 0.075)],
          { sag: height * 0.008, count: 4, size: height * 0.008, shift: i },
        ),
      )
    : '';
  // The crown is placed at `lean`, where the trunk ends, and comes later so that it covers the
  // last ring. The baubles take `rich` times two entries, so 1 gives the outer pair and 2 all
  // four, matching the four tones.
  return [
    rings,
    lights,
    at(lean, crownY, [
      crown,
      [
        [-0.035, 0.035],
        [0.04, 0.03],
        [0, 0.06],
      ].map(([x, y]) =>
        circle(height * x, height * y, height * 0.036, {
          fill: radial(['#C98F5A', '#6B3F1F'], { x: 0.35, y: 0.3, r: 0.7 }),
        }),
      ),
      rich
        ? [
            [-0.34, 0.02],
            [0.34, 0.02],
            [-0.24, -0.2],
            [0.24, -0.2],
          ]
            .slice(0, rich * 2)
            .map(([x, y], i) =>
              at(
                height * x,
                height * y + height * 0.05,
                bauble(height * 0.075, {
                  tone: [metal.coral, metal.gold, metal.azure, metal.violet][i],
                }),
              ),
            )
        : '',
    ]),
    rich === 2 ? at(lean, crownY - height * 0.17, emoji('glowing-star', height * 0.14)) : '',
  ];
}

/** Column cactus that stands on 0 0. */
export function cactus(height, rich = 0) {
  const w = height * 0.2;
  const skin = (d, width) =>
    solid(d, linear(['#7ED08F', '#3FA56C', '#1C7048'], 0), { depth: width * 0.2, dark: 0.3 });
  // Three dark stripes around the middle `x`. `from` and `to` are heights above the ground, so the
  // rectangle starts at -to: 20 and 940 give a stripe from -940 to -20.
  const ribs = (x, width, from, to) =>
    [-0.26, 0, 0.26].map((part) =>
      rect(x + width * part - width * 0.018, -to, width * 0.036, to - from, {
        fill: '#17603B',
        opacity: 0.45,
      }),
    );
  // Arm that leaves the trunk at the height `from`, bends at `reach` and ends in a half circle
  // above `up`; it needs `up` to be greater than `from`. For a height of 1000, arm(1, 0.36, 250,
  // 0.66) is 120 thick, goes up between x = 190 and 310 and ends at -720. `reach` stays positive
  // for both sides, as a negative `side` mirrors the finished arm.
  const arm = (side, from, reach, up) => {
    const a = w * 0.6;
    const d = `M0 ${-height * from - a / 2}H${reach - a / 2}V${-height * up}a${a / 2} ${a / 2} 0 0 1 ${a} 0V${-height * from - a * 0.35}a${a * 0.85} ${a * 0.85} 0 0 1 ${-a * 0.85} ${a * 0.85}H0Z`;
    return at(0, 0, [skin(d, a), ribs(reach, a, height * from, height * up)], { flip: side < 0 });
  };
  // The generator is created anew with a fixed seed in every call, so its sequence does not depend
  // on other art. Each spine takes two draws, first for x and then for y; an extra draw in between
  // would move all the spines after it.
  const spines = (() => {
    const next = random(7);
    return Array.from({ length: 34 }, () => {
      const [x, y] = [(next() - 0.5) * w * 0.9, -height * (0.08 + next() * 0.84)];
      return path(`M${x} ${y}l-5 -7M${x} ${y}l5 -7`, {
        stroke: '#F4F7D8',
        strokeWidth: 2.5,
        strokeLinecap: 'round',
      });
    });
  })();
  const flower = (x, y, size) => at(x, y, emoji(rich ? 'hibiscus' : 'cherry-blossom', size));
  // The arms start at x = 0, inside the trunk, so the trunk has to follow them to cover their
  // roots. The extra arms for `rich` come before it for the same reason.
  return [
    arm(1, 0.36, height * 0.25, 0.66),
    arm(-1, 0.5, height * 0.24, 0.78),
    rich ? arm(1, 0.66, height * 0.2, 0.86) : '',
    rich === 2 ? arm(-1, 0.26, height * 0.29, 0.42) : '',
    skin(box(-w / 2, -height * 0.98, w, height * 0.98, [w / 2, w / 2, w * 0.2, w * 0.2]), w),
    ribs(0, w, height * 0.02, height * 0.94),
    spines,
    rich
      ? [0.18, 0.36, 0.54, 0.72].slice(0, 2 + rich).map((y, i) =>
          garland([-w * 0.5, -height * (y + 0.03)], [w * 0.5, -height * y], {
            sag: height * 0.012,
            count: 5,
            size: height * 0.01,
            shift: i,
          }),
        )
      : '',
    flower(height * 0.25, -height * 0.75, height * 0.1),
    flower(-height * 0.24, -height * 0.87, height * 0.09),
    at(
      0,
      -height * 1.02,
      rich
        ? emoji(rich === 2 ? 'glowing-star' : 'star', height * (0.1 + rich * 0.03))
        : emoji('cherry-blossom', height * 0.12),
    ),
  ];
}

/** Mango tree that stands on 0 0. */
export function mango(height, rich = 0) {
  const leaf = linear(['#A5E070', '#4FAE4C', '#1F7A3C'], 70);
  // Middle and radius of each ball of leaves, in shares of the height with y counted upwards. The
  // last one is the top: 0.82 + 0.16 = 0.98, which is where the star is placed.
  const clouds = [
    [-0.27, 0.5, 0.17],
    [0.27, 0.5, 0.17],
    [0, 0.46, 0.19],
    [-0.19, 0.66, 0.18],
    [0.2, 0.67, 0.18],
    [0, 0.64, 0.2],
    [0, 0.82, 0.16],
  ];
  const crown = clouds.map(([x, y, r]) =>
    at(
      height * x,
      -height * y,
      solid(disc(height * r), leaf, {
        depth: height * 0.04,
        dark: 0.3,
        lit: 0.4,
        shade: '#0C4A26',
      }),
    ),
  );
  // Ordered from low to high, so more `rich` fills the tree upwards: 4 fruits, then 7, then all
  // nine, since the slice simply stops at the end of the list.
  const fruit = [
    [-0.3, 0.4],
    [-0.1, 0.36],
    [0.12, 0.38],
    [0.31, 0.42],
    [-0.2, 0.58],
    [0.04, 0.56],
    [0.24, 0.6],
    [-0.08, 0.75],
    [0.12, 0.78],
  ].slice(0, 4 + rich * 3);
  // The crown covers the forked top of the trunk, and fruit and lights lie on the crown. `rich` 1
  // hangs two garlands and 2 hangs three, with 11, 8 and 5 lamps, as the tree narrows upwards.
  return [
    solid(
      `M${-height * 0.06} 0Q${-height * 0.025} ${-height * 0.2} ${-height * 0.12} ${-height * 0.42}L${-height * 0.05} ${-height * 0.44}Q0 ${-height * 0.3} ${height * 0.05} ${-height * 0.44}L${height * 0.12} ${-height * 0.42}Q${height * 0.03} ${-height * 0.2} ${height * 0.065} 0Z`,
      linear(['#B98458', '#74492B'], 0),
      { depth: height * 0.018 },
    ),
    crown,
    fruit.map(([x, y]) => at(height * x, -height * y, emoji('mango', height * 0.105))),
    rich
      ? [
          [-0.38, 0.52, 0.38, 0.53],
          [-0.34, 0.7, 0.34, 0.71],
          [-0.15, 0.86, 0.15, 0.87],
        ]
          .slice(0, 1 + rich)
          .map(([x1, y1, x2, y2], i) =>
            garland([height * x1, -height * y1], [height * x2, -height * y2], {
              sag: height * 0.05,
              count: 11 - i * 3,
              size: height * 0.0095,
              shift: i,
            }),
          )
      : '',
    rich
      ? at(
          0,
          -height * 0.98,
          emoji(rich === 2 ? 'glowing-star' : 'star', height * (0.08 + rich * 0.03)),
        )
      : '',
  ];
}

/** Tree of slats with light between them, for a modern home; stands on 0 0. */
export function slats(height, rich = 0) {
  // More rows share the same 80% of the height, so slats and gaps become thinner as `rich` grows.
  const rows = 8 + rich * 2;
  const art = Array.from({ length: rows }, (_, i) => {
    const part = (rows - i) / rows;
    const w = height * (0.08 + 0.6 * part);
    const y = -height * 0.1 - ((height * 0.8) / rows) * i;
    // A slat fills 46% of its step and the rest stays open. With a height of 1000 and eight rows
    // the step is 100, the slat 46 and the gap 54.
    const h = ((height * 0.8) / rows) * 0.46;
    // The glow lies behind the slat and sticks out on all sides. Lamps are spread by dividing by
    // `n - 1`, so at least two are needed: the top row of twelve rounds to 1, and without the
    // minimum it would divide 0 by 0. `n` is a parameter only to get its default; Array.from
    // passes just the value and the index, so its formula must equal the one for `length`.
    return [
      rich
        ? rect(-w / 2 - 6, y - h * 0.3, w + 12, h * 1.7, { r: h, fill: '#FFE9A8', opacity: 0.35 })
        : '',
      at(
        0,
        y,
        solid(
          box(-w / 2, 0, w, h, h * 0.5),
          linear(i % 2 || !rich ? ['#F6D9A8', '#C98F52'] : metal.gold, 80),
          { depth: h * 0.22 },
        ),
      ),
      rich === 2
        ? Array.from(
            { length: Math.max(2, Math.round(part * 9)) },
            (_, k, n = Math.max(2, Math.round(part * 9))) =>
              circle(-w * 0.44 + (w * 0.88 * k) / (n - 1), y + h * 1.42, height * 0.006, {
                fill: bulbs[(k + i) % 5],
              }),
          )
        : '',
    ];
  });
  // The pole comes first, so it only shows in the gaps between the slats; the foot then covers its
  // lower end.
  return [
    solid(
      box(-height * 0.013, -height * 0.92, height * 0.026, height * 0.9, 4),
      linear(metal.graphite, 0),
      { depth: 3 },
    ),
    art,
    solid(
      box(-height * 0.13, -height * 0.03, height * 0.26, height * 0.035, height * 0.017),
      linear(metal.graphite, 90),
      { depth: 4 },
    ),
    at(
      0,
      -height * 0.96,
      rich
        ? emoji(rich === 2 ? 'glowing-star' : 'star', height * (0.1 + rich * 0.03))
        : solid(disc(height * 0.035), linear(metal.gold, 45), { depth: 6 }),
    ),
  ];
}
