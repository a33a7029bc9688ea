/*
 * Draws the pictures of a game in which a tree grows through three levels, along with those of a
 * New Year contest, and exports them as treeGame and newYear. A tree picture is put together by
 * treePicture from tables that share the same five type names: the land, the tree, its sizes and
 * the festive extras; the presents depend on the level alone. Smaller helpers centre an ornament,
 * an icon or a shop front so that one drawing can serve several sizes. Later items in a list cover
 * earlier ones. The tables are read while the module loads, so they have to be defined before the
 * exports.
 */
import { logo } from '../lib/brand.mjs';
import { metal, palette } from '../lib/palette.mjs';
import { picture } from '../lib/picture.mjs';
import { backdrop, ground, halo, lights, rays, snow, spark, stage } from '../lib/scenery.mjs';
import { box, solid } from '../lib/solid.mjs';
import { at, circle, clip, ellipse, emoji, linear, path, rect } from '../lib/svg.mjs';
import { card, tradingScreen } from '../objects/charts.mjs';
import { phone } from '../objects/devices.mjs';
import { bauble, cactus, garland, hung, mango, palm, pine, slats } from '../objects/festive.mjs';
import { coin, coinStack, goldBar, rosette } from '../objects/money.mjs';
import { badge, tile } from '../objects/signs.mjs';

/**
 * A hue of 0 means the emoji's own colours, and then no options are passed at all. Other values
 * turn the hue, as with the 170 and 218 used in this module.
 */
const gift = (size, hue = 0) => emoji('wrapped-gift', size, hue ? { hue } : undefined);

/**
 * Fills everything from a wavy line down to the lower edge, so whatever stands behind a hill has
 * to be drawn before it. The curve rises on the left and, through the mirrored control point of T,
 * dips on the right. Its crest is half of lift above y: with y 756 and lift 90 it is at 711.
 */
const hills = (w, h, y, colours, lift = 60) =>
  path(`M0 ${y}Q${w * 0.25} ${y - lift} ${w * 0.55} ${y}T${w} ${y - lift * 0.3}V${h}H0Z`, {
    fill: linear(colours, 90),
  });

/**
 * Fourteen bars turned around the middle in equal steps. All start at 0.35 of the radius; odd ones
 * end at the full radius and even ones at 0.8, which gives the ragged edge. The number has to stay
 * even, or two bars of the same length would meet where the circle closes. Half the bar's
 * thickness is taken off y to centre it on its ray.
 */
const firework = (x, y, r, colour) => [
  Array.from({ length: 14 }, (_, i) =>
    at(
      x,
      y,
      rect(r * 0.35, -r * 0.022, r * (i % 2 ? 0.65 : 0.45), r * 0.044, {
        r: r * 0.02,
        fill: colour,
      }),
      {
        rotate: i * (360 / 14),
      },
    ),
  ),
  halo(x, y, r * 0.5, colour, 0.5),
];

/**
 * The land behind each type of tree. The keys decide which tree pictures exist, so a new one also
 * needs an entry in trees, heights and feasts. treePicture sets the tree's foot at 0.9 of the
 * height, and the foreground of each land begins above that line. The level is passed to all of
 * them, but only pine uses it.
 */
const scenes = {
  // Level sets both the seed and the amount of snow, so the flakes fall differently at each level
  // and grow from 85 to 110 and 135. Small trees of 150 and 200 alternate through i % 2.
  // local_base_tree also calls this land, with level 2, at another size.
  pine: (w, h, level) => [
    backdrop(w, h, ['#17265C', '#3D5FA8', '#A9C8F2'], 90),
    circle(w * 0.8, h * 0.13, 56, { fill: '#FFF6D6' }),
    halo(w * 0.8, h * 0.13, 170, '#FFF6D6', 0.4),
    hills(w, h, h * 0.7, ['#C9DDF8', '#E9F2FF'], 90),
    [0.06, 0.17, 0.88, 0.97].map((x, i) =>
      at(w * x, h * (0.74 + (i % 2) * 0.02), pine(150 + (i % 2) * 50), { opacity: 0.55 }),
    ),
    hills(w, h, h * 0.82, ['#FFFFFF', '#DCE9FB'], 40),
    snow(w, h * 0.85, { seed: level, count: 60 + level * 25, size: 5 }),
  ],
  // The sea is painted after the sun and hides its lower part: on a height of 1080 the sun reaches
  // 734.8 and the water begins at 691.2. The three light strips shrink by 0.08 of the width while
  // they start 0.04 further in, which keeps them centred under the sun. The sea runs on to 0.84,
  // below the lowest dip of the sand, so that no sky shows between them.
  palm: (w, h) => [
    backdrop(w, h, ['#4B3B8F', '#E8707C', '#FFC37A'], 90),
    circle(w * 0.5, h * 0.56, 130, { fill: linear(['#FFF3C4', '#FFD083'], 90) }),
    rect(0, h * 0.64, w, h * 0.2, { fill: linear(['#F58E7E', '#4C7FB5'], 90) }),
    [0.67, 0.7, 0.74].map((y, i) =>
      rect(w * (0.3 + i * 0.04), h * y, w * (0.4 - i * 0.08), 7, {
        r: 3.5,
        fill: '#FFF0C8',
        opacity: 0.7,
      }),
    ),
    hills(w, h, h * 0.81, ['#FBE0AE', '#E9BB7C'], 34),
    at(w * 0.16, h * 0.92, emoji('spiral-shell', 60)),
    at(w * 0.86, h * 0.95, emoji('umbrella-on-ground', 120)),
  ],
  // The path draws two flat-topped rocks, at 0.5 and 0.54 of the height, joined by a plain at
  // 0.62. Two dunes then cover its lower part. The cacti at the edges belong to the land and stay
  // the same size at every level; the one that grows is added by treePicture.
  cactus: (w, h) => [
    backdrop(w, h, ['#FFB36B', '#FFD79A', '#FFF0CB'], 90),
    circle(w * 0.22, h * 0.2, 74, { fill: '#FFF7DA' }),
    halo(w * 0.22, h * 0.2, 200, '#FFF7DA', 0.7),
    path(
      `M0 ${h * 0.62}H${w * 0.1}L${w * 0.14} ${h * 0.5}H${w * 0.3}L${w * 0.34} ${h * 0.62}H${w * 0.66}L${w * 0.7} ${h * 0.54}H${w * 0.92}L${w * 0.97} ${h * 0.62}H${w}V${h}H0Z`,
      { fill: linear(['#D97B50', '#F0A56E'], 90) },
    ),
    hills(w, h, h * 0.72, ['#F2B06E', '#E9985A'], 70),
    hills(w, h, h * 0.84, ['#FFD69A', '#EFAE6B'], 40),
    at(w * 0.9, h * 0.86, cactus(130)),
    at(w * 0.07, h * 0.9, cactus(100)),
    ellipse(w * 0.22, h * 0.95, 36, 14, { fill: '#B9713F' }),
  ],
  // The fence is laid out for a width of 840: twelve boards, 30 wide and 70 apart, start at 20 and
  // end at 820, which leaves 20 on both sides. On a wider picture it would stop short. The front
  // hill comes after the fence so that it overlaps the boards' feet where it rises.
  mango: (w, h) => [
    backdrop(w, h, ['#6EC3F5', '#BFE8FF', '#F2FBEA'], 90),
    at(w * 0.2, h * 0.12, emoji('cloud', 170), { opacity: 0.9 }),
    at(w * 0.84, h * 0.2, emoji('cloud', 130), { opacity: 0.9 }),
    hills(w, h, h * 0.66, ['#A8DE8C', '#7CC873'], 100),
    Array.from({ length: 12 }, (_, i) =>
      rect(20 + i * 70, h * 0.72, 30, 110, { r: 8, fill: '#FFF7E6' }),
    ),
    rect(0, h * 0.755, w, 16, { fill: '#F2E3C4' }),
    hills(w, h, h * 0.82, ['#8ED47A', '#4FA85A'], 34),
    [
      [0.1, 0.93, 'tulip'],
      [0.9, 0.92, 'sunflower'],
      [0.8, 0.97, 'tulip'],
    ].map(([x, y, name]) => at(w * x, h * y, emoji(name, 72))),
  ],
  // The view is clipped to the same box that is filled as the window pane, so both lines have to
  // change together or snow would fall on the frame. The middle post is drawn after the clip to
  // lie over the view. The white strip at 0.79 is 14 high and covers the seam where the floor
  // starts at 0.8.
  modern: (w, h) => [
    backdrop(w, h, ['#F7EFE2', '#EBDCC4'], 90),
    path(box(w * 0.08, h * 0.08, w * 0.36, h * 0.42, 14), { fill: '#FFFFFF' }),
    path(box(w * 0.1, h * 0.094, w * 0.32, h * 0.392, 8), {
      fill: linear(['#24356F', '#7F9BD8'], 90),
    }),
    clip(path(box(w * 0.1, h * 0.094, w * 0.32, h * 0.392, 8)), [
      snow(w * 0.5, h * 0.5, { seed: 9, count: 70, size: 5 }),
      hills(w * 0.5, h * 0.6, h * 0.42, ['#E9F2FF', '#C9DDF8'], 30),
    ]),
    rect(w * 0.255, h * 0.09, 10, h * 0.4, { fill: '#FFFFFF' }),
    at(
      w * 0.8,
      h * 0.18,
      card(
        170,
        170,
        (cw, ch) => [
          rect(0, 0, cw, ch, { fill: '#F1E1BB' }),
          circle(cw * 0.4, ch * 0.45, 44, { fill: palette.gold }),
          path(`M0 ${ch}L${cw * 0.5} ${ch * 0.5}L${cw} ${ch}Z`, { fill: '#8A6534' }),
        ],
        { r: 8 },
      ),
    ),
    rect(0, h * 0.8, w, h * 0.2, { fill: linear(['#C99B69', '#A67545'], 90) }),
    rect(0, h * 0.79, w, 14, { fill: '#FFFFFF' }),
    ellipse(w * 0.5, h * 0.92, w * 0.42, 62, { fill: '#F4E9D8' }),
    ellipse(w * 0.5, h * 0.92, w * 0.37, 50, {
      fill: 'none',
      stroke: palette.gold,
      strokeWidth: 5,
    }),
  ],
};

/**
 * Functions that take a size and a step from 0 to 2, one lower than the level. The modern tree is
 * drawn by slats, the one entry whose key differs from its function.
 */
const trees = { pine, palm, cactus, mango, modern: slats };
/**
 * Size of the tree at levels 1 to 3, read with level - 1. The foot stands at 972 on a picture 1080
 * high, and the largest value, 920, stays below that.
 */
const heights = {
  pine: [620, 740, 810],
  palm: [690, 820, 920],
  cactus: [560, 680, 800],
  mango: [620, 740, 850],
  modern: [620, 760, 870],
};
/**
 * Presents by level, one, three and then six, as x and y in parts of the picture, size in units
 * and hue. The first entry lands at 226.8, 1004.4. They are painted in this order, so the small
 * ones with the largest y come last and lie in front of the others.
 */
const gifts = [
  [[0.27, 0.93, 96, 0]],
  [
    [0.24, 0.93, 120, 0],
    [0.74, 0.94, 104, 170],
    [0.36, 0.96, 80, 218],
  ],
  [
    [0.17, 0.92, 130, 218],
    [0.3, 0.945, 118, 0],
    [0.72, 0.945, 124, 170],
    [0.86, 0.92, 130, 0],
    [0.42, 0.965, 78, 170],
    [0.61, 0.965, 84, 218],
  ],
];

/**
 * For the lands with a darker sky. Positions follow the picture's size while the radii are fixed.
 * treePicture adds it at level 3 only, before the tree, so bursts pass behind the branches.
 */
const nightFeast = (w, h) => [
  firework(w * 0.14, h * 0.13, 90, '#FFD25E'),
  firework(w * 0.88, h * 0.32, 70, '#FF9DA0'),
  firework(w * 0.82, h * 0.08, 50, '#9AE0FF'),
];
/**
 * Two garlands that meet at the middle of the top edge. Their outer ends lie 20 units outside the
 * picture, so the line seems to go on past it. local_trees_frame repeats these two calls with the
 * same numbers, and a change here does not reach it.
 */
const dayFeast = (w) => [
  garland([-20, 20], [w / 2, 26], { sag: 50, count: 8, size: 11 }),
  garland([w / 2, 26], [w + 20, 20], { sag: 50, count: 8, size: 11, shift: 3 }),
];
/**
 * Has to cover every key of scenes. Since it is read at level 3 only, a missing type would draw
 * well at levels 1 and 2 and fail at the third.
 */
const feasts = {
  pine: nightFeast,
  palm: nightFeast,
  cactus: dayFeast,
  mango: dayFeast,
  modern: dayFeast,
};

/** A tree in its own land. With each level it grows, is lit and has more presents under it. */
const treePicture = (type, level) =>
  picture(840, 1080, (w, h) => [
    scenes[type](w, h, level),
    level === 3
      ? [
          rays(w / 2, h * 0.2, 620, { count: 22, opacity: 0.5, colour: '#FFF6D2' }),
          feasts[type](w, h),
        ]
      : '',
    ground(w / 2, h * 0.9, 420 + level * 70, 0.35),
    at(w / 2, h * 0.9, trees[type](heights[type][level - 1], level - 1)),
    gifts[level - 1].map(([x, y, size, hue]) => at(w * x, h * y, gift(size, hue))),
  ]);

/**
 * Five types by three levels give fifteen entries, such as local_pactt_pine_lvl_1. flatMap removes
 * just one level of nesting, so the pairs of key and picture stay whole, as Object.fromEntries
 * needs them.
 */
const treePictures = Object.fromEntries(
  Object.keys(scenes).flatMap((type) =>
    [1, 2, 3].map((level) => [`local_pactt_${type}_lvl_${level}`, treePicture(type, level)]),
  ),
);

/**
 * Takes a finished drawing, not a draw function, and puts its origin in the middle of the square.
 */
const ornament = (draw) => picture(240, 240, () => at(120, 120, draw));
/**
 * Here tone is the name of an entry in metal, whereas bauble itself wants the colours, so the
 * lookup happens at this point. A size of 216 leaves 12 units on each side of the 240 square.
 */
const ball = (tone, pattern) => ornament(bauble(216, { tone: metal[tone], pattern }));
/**
 * Here tone is not a metal but the options of emoji, such as hue, saturation and light. Left out,
 * it is undefined and the emoji keeps its colours.
 */
const toy = (name, tone) => ornament(hung(232, emoji(name, 172, tone)));

/**
 * The first number in a key is the level, the second the place within it: twelve ornaments for
 * level 1, nine for level 2 and seven for level 3. The gold bar calls hung itself because toy can
 * only hang an emoji.
 */
const ornaments = {
  local_lvl_1_1: ball('coral', 'plain'),
  local_lvl_1_2: ball('azure', 'snowflake'),
  local_lvl_1_3: ball('gold', 'stripes'),
  local_lvl_1_4: ball('mint', 'dots'),
  local_lvl_1_5: toy('candy'),
  local_lvl_1_6: toy('bell'),
  local_lvl_1_7: toy('socks', { hue: -60 }),
  local_lvl_1_8: toy('cookie'),
  local_lvl_1_9: ball('violet', 'zigzag'),
  local_lvl_1_10: toy('candle'),
  local_lvl_1_11: toy('lollipop'),
  local_lvl_1_12: toy('snowflake'),
  local_lvl_2_1: ball('orange', 'diamonds'),
  local_lvl_2_2: toy('teddy-bear'),
  local_lvl_2_3: toy('drum'),
  local_lvl_2_4: toy('snowman'),
  local_lvl_2_5: ball('silver', 'swirl'),
  local_lvl_2_6: toy('wrapped-gift', { hue: 170 }),
  local_lvl_2_7: toy('nesting-dolls'),
  local_lvl_2_8: toy('carousel-horse'),
  local_lvl_2_9: toy('heart-with-ribbon'),
  local_lvl_3_1: ball('gold', 'candles'),
  local_lvl_3_2: ornament(hung(232, goldBar(190, { value: '999.9' }))),
  local_lvl_3_3: toy('crown'),
  local_lvl_3_4: toy('gem-stone'),
  local_lvl_3_5: toy('rocket'),
  local_lvl_3_6: toy('trophy'),
  local_lvl_3_7: toy('ox', { hue: 14, saturation: 1.5, light: 1.15 }),
};

/** Three steps of a tree's growth; those reached are lit, and an arrow calls for the next. */
const levelSteps = (reached, next) =>
  picture(456, 198, (_, h) => [
    [1, 2, 3].map((level) => {
      // Middles at 90, 228 and 366, which leaves the same 90 at both ends of the width of 456. The
      // arrow after this loop uses the same step plus 44: with reached 1 it stands at 272, up and
      // to the right of the second circle. With reached 3 it would land at 548, outside the
      // picture, so next belongs with 1 or 2.
      const x = 20 + 70 + (level - 1) * 138;
      // Includes the levels already passed, not just the present one, so colour fills up from the
      // left.
      const lit = level <= reached;
      // True for a single step, which gets the larger circle, the gold rim and the taller tree.
      const current = level === reached;
      // The link to the previous step comes before this step's circle, which hides its right end;
      // the first step has none. It takes its colour from the step it leads to, so the link
      // towards a locked level stays grey. The tree's foot moves from 134 to 146 with the larger
      // circle. A lit tree leaves opacity unset, and a locked step shows a padlock in the place of
      // its numbered coin.
      return [
        level > 1 ? rect(x - 92, 106, 46, 8, { r: 4, fill: lit ? palette.gold : '#DFDBD2' }) : '',
        circle(x, 92, current ? 72 : 60, {
          fill: lit ? linear(['#FFF6DC', '#F1D48B'], 90) : '#ECEAE4',
        }),
        current ? circle(x, 92, 72, { fill: 'none', stroke: palette.gold, strokeWidth: 6 }) : '',
        at(x, current ? 146 : 134, pine(current ? 116 : 90, level - 1), {
          opacity: lit ? undefined : 0.3,
        }),
        lit
          ? at(x, h - 26, coin(46, { face: String(level) }))
          : at(x, h - 26, badge(42, 'lock-keyhole', ['#D5D2CA', '#B5B1A6', '#8F8A7E'], 2.6)),
      ];
    }),
    next ? at(20 + 70 + reached * 138 + 44, 40, badge(56, 'arrow-up', metal.mint, 3.4)) : '',
  ]);

/**
 * For bar icons with the origin in the middle, so shapes have to stay within 60 units of it. A
 * tree is placed by its foot and not its middle, which is why local_bottom_bar_my_tree moves it
 * down by 57.
 */
const barPicture = (draw) => picture(120, 120, () => at(60, 60, draw));

/**
 * Everything is a fraction of size, so the same shop serves at 740 on an onboarding page and at
 * 214 in the bottom bar. The door ends at 0.36, level with the foot of the wall. The awning comes
 * last because it hangs 0.06 over the top of the wall: six strips of 0.15 run from -0.45 to 0.45,
 * which is 0.05 past the wall on either side. Their last two corner radii are half a strip's width
 * and make a fully round end.
 */
const shopWindow = (size) => [
  solid(
    box(-size * 0.4, -size * 0.16, size * 0.8, size * 0.52, size * 0.05),
    linear(['#FFF4DC', '#F0D5A0'], 90),
    { depth: size * 0.025 },
  ),
  rect(-size * 0.31, -size * 0.06, size * 0.36, size * 0.28, {
    r: size * 0.03,
    fill: linear(['#BFE3FF', '#7DB6E8'], 70),
  }),
  at(-size * 0.13, size * 0.09, bauble(size * 0.2)),
  solid(
    box(size * 0.13, -size * 0.05, size * 0.18, size * 0.41, size * 0.03),
    linear(metal.azure, 90),
    { depth: size * 0.015 },
  ),
  circle(size * 0.27, size * 0.16, size * 0.016, { fill: '#FFE9A8' }),
  [0, 1, 2, 3, 4, 5].map((i) =>
    solid(
      box(-size * 0.45 + i * size * 0.15, -size * 0.36, size * 0.15, size * 0.26, [
        0,
        0,
        size * 0.075,
        size * 0.075,
      ]),
      linear(i % 2 ? ['#FFFFFF', '#E7E3F2'] : metal.coral, 90),
      { depth: size * 0.014 },
    ),
  ),
];

/**
 * The number of flakes follows the area, one per 5000 square units, so banners of different shapes
 * look equally dense: 1029 by 210 gets 43 and 360 by 360 gets 26. Flakes are part of the
 * background here, so whatever follows in a picture covers them.
 */
const snowy = (w, h, colours = ['#F4F2FF', '#D9E2FF']) => [
  backdrop(w, h, colours, 15),
  snow(w, h, { seed: 5, count: Math.round((w * h) / 5000), size: 5 }),
];

/** Stands on a card of the same colour, without an edge. */
const cardOfTier = (colour, tone, hero) =>
  picture(1584, 1515, (w, h) => [
    rect(0, 0, w, h, { fill: colour }),
    rays(w / 2, 770, 780, { count: 20, opacity: 0.85 }),
    circle(w / 2, 770, 520, { fill: '#FFFFFF', opacity: 0.28 }),
    circle(w / 2, 770, 440, { fill: '#FFFFFF', opacity: 0.35 }),
    hero(w / 2, 770),
    [
      [210, 420, 150],
      [1380, 380, 180],
      [170, 1110, 190],
      [1410, 1130, 150],
    ].map(([x, y, size], i) =>
      at(
        x,
        y,
        i % 2 ? bauble(size, { tone, pattern: 'snowflake' }) : coin(size, { face: 'crown' }),
      ),
    ),
    [
      [400, 250, 60],
      [1190, 230, 46],
      [1300, 800, 40],
      [270, 780, 36],
    ].map(([x, y, size]) => spark(x, y, size, '#FFFFFF')),
  ]);

/**
 * Takes a finished drawing or a list of them, centred like the bar icons. Where a badge is added
 * it comes second in the list, to lie over the main drawing.
 */
const iconOfTask = (draw) => picture(120, 120, () => at(60, 60, draw));

export const newYear = {
  onboarding_1: picture(873, 1236, () => [
    stage(436, 640, 400),
    ground(436, 1090, 520),
    at(436, 620, phone(860, { light: true, screen: (w, h) => tradingScreen(w, h) }), {
      rotate: -4,
    }),
    [
      ['check', metal.mint],
      ['star', metal.gold],
      ['gift', metal.violet],
    ].map(([sign, tone], i) =>
      at(
        690,
        380 + i * 130,
        card(
          250,
          100,
          (_w, h) => [
            at(56, h / 2, tile(62, sign, tone)),
            rect(104, h / 2 - 7, 110, 14, { r: 7, fill: '#DAD5CA' }),
          ],
          { r: 28 },
        ),
      ),
    ),
    at(175, 880, coin(200, { face: 'crown' })),
    at(300, 1020, coin(130, { face: 'crown' })),
    at(690, 960, coin(170, { face: 'crown' })),
    at(150, 320, coin(110, { face: 'crown' })),
    at(745, 200, coin(86, { face: 'crown' })),
  ]),
  onboarding_2: picture(873, 1236, () => [
    stage(436, 640, 400, ['#EEF2FF', '#CFDBFF']),
    ground(436, 1050, 640),
    at(436, 760, shopWindow(740)),
    [
      [190, 330, 'coral', 'stripes'],
      [436, 250, 'gold', 'snowflake'],
      [680, 330, 'azure', 'dots'],
    ].map(([x, y, tone, pattern]) => at(x, y, bauble(210, { tone: metal[tone], pattern }))),
    at(140, 1030, coinStack(150, 5)),
    at(740, 1010, coin(170, { face: 'crown' })),
    spark(310, 150, 30),
    spark(590, 130, 24),
  ]),
  onboarding_3: picture(873, 1236, () => [
    stage(436, 640, 400, ['#EAF8F2', '#C2EBDB']),
    ground(420, 1085, 500),
    at(420, 1090, pine(860, 1)),
    [
      [330, 860, 'coral', 'plain'],
      [500, 780, 'gold', 'stripes'],
      [370, 640, 'azure', 'snowflake'],
      [470, 940, 'violet', 'dots'],
    ].map(([x, y, tone, pattern]) => at(x, y, bauble(104, { tone: metal[tone], pattern }))),
    path('M740 760Q660 640 580 650', {
      fill: 'none',
      stroke: palette.gold,
      strokeWidth: 12,
      strokeDasharray: '2 28',
      strokeLinecap: 'round',
    }),
    at(720, 830, bauble(180, { tone: metal.orange, pattern: 'diamonds' })),
    at(770, 985, emoji('backhand-index-pointing-up', 210), { rotate: -12 }),
  ]),
  onboarding_4: picture(873, 1236, () => [
    rays(436, 560, 430, { colour: '#F5E6C2', fade: false, opacity: 1, count: 20 }),
    stage(436, 640, 380),
    ground(436, 1095, 640),
    at(436, 1090, pine(900, 2)),
    [
      [320, 880],
      [540, 860],
      [400, 740],
      [500, 660],
      [430, 540],
      [360, 980],
      [530, 990],
    ].map(([x, y], i) =>
      at(
        x,
        y,
        bauble(88, {
          tone: Object.values(metal)[(i * 2) % 9],
          pattern: ['plain', 'dots', 'stripes', 'snowflake'][i % 4],
        }),
      ),
    ),
    at(170, 1010, gift(210)),
    at(712, 1010, emoji('trophy', 250)),
    spark(150, 360, 34),
    spark(720, 330, 42),
  ]),

  new_year_gold: cardOfTier('#F4D124', metal.coral, (x, y) => [
    ground(x, y + 400, 700),
    at(x, y - 10, emoji('trophy', 780)),
  ]),
  new_year_green: cardOfTier('#4ECEA4', metal.azure, (x, y) => [
    ground(x, y + 390, 620),
    at(x, y, emoji('potted-plant', 760)),
    at(x + 260, y + 270, coin(210, { face: 'crown' })),
  ]),
  new_year_platinum: cardOfTier('#F15A54', metal.silver, (x, y) => [
    ground(x, y + 380, 700),
    at(x, y + 60, emoji('gem-stone', 700)),
    at(x, y - 330, emoji('crown', 330)),
  ]),
  new_year_silver: cardOfTier(
    '#007AFF',
    metal.coral,
    (x, y) => [
      ground(x, y + 420, 560),
      at(x, y, rosette(860, { tone: metal.silver })),
      at(x, y - 60, emoji('star', 330)),
    ],
    '#FFFFFF',
  ),

  new_year_task_fb_share_tree: iconOfTask([
    at(-4, 48, pine(98, 1)),
    at(34, 26, badge(48, 'share-2', metal.azure, 2.8)),
  ]),
  post_instagram: iconOfTask([
    emoji('camera-with-flash', 108),
    at(34, 30, badge(46, 'heart', metal.coral, 2.8)),
  ]),
  join_contest_tree: picture(240, 240, () => [
    stage(120, 120, 110, ['#EEF2FF', '#CFDBFF']),
    ground(120, 206, 130),
    at(120, 204, pine(176, 2)),
    at(46, 170, bauble(56)),
    at(194, 172, bauble(56, { tone: metal.gold, pattern: 'stripes' })),
  ]),
  widget_new_year: picture(508, 273, () => [
    at(300, 268, pine(236, 2)),
    at(160, 214, gift(112, 170)),
    at(420, 206, emoji('trophy', 130)),
    at(70, 232, coin(66, { face: 'crown' })),
    at(226, 70, coin(46, { face: 'crown' })),
    at(472, 80, coin(54, { face: 'crown' })),
  ]),
  new_year_final: picture(536, 526, () => [
    stage(268, 263, 235),
    ground(268, 462, 320),
    at(262, 236, emoji('party-popper', 330)),
    at(130, 394, gift(120, 170)),
    at(400, 398, coin(124, { face: 'crown' })),
    spark(110, 190, 26),
    spark(440, 140, 30),
  ]),
  new_year_finished: picture(601, 600, () => [
    stage(300, 300, 255, ['#EEF2FF', '#CFDBFF']),
    ground(300, 520, 340),
    at(270, 520, pine(420, 1)),
    at(430, 430, badge(150, 'flag', metal.coral, 2.4)),
    snow(601, 480, { seed: 3, count: 26, size: 7, colour: '#FFFFFF' }),
  ]),
  new_contest_card: picture(1029, 543, (w, h) => [
    backdrop(w, h, ['#20337A', '#4A73C9', '#BFD7FA'], 90),
    lights(w, h * 0.6, { seed: 6, count: 18, size: 34 }),
    hills(w, h, 440, ['#FFFFFF', '#DCE9FB'], 50),
    snow(w, h, { seed: 8, count: 110, size: 5 }),
    garland([-10, 30], [520, 24], { sag: 46, count: 12, size: 10 }),
    garland([510, 24], [1040, 34], { sag: 46, count: 12, size: 10, shift: 2 }),
    ground(520, 505, 780, 0.3),
    at(520, 500, pine(430, 2)),
    at(270, 420, emoji('trophy', 200)),
    at(760, 424, gift(190)),
    at(888, 450, gift(130, 170)),
    at(130, 450, gift(130, 218)),
    at(390, 476, coin(76, { face: 'crown' })),
    at(650, 480, coin(70, { face: 'crown' })),
  ]),
};

/**
 * In local_trees_frame each row holds a finished tree and the colours of its island. The island is
 * three ellipses: a shadow, the darker second colour 6 units lower as its rim, and the gradient on
 * top. The pine comes first because it stands furthest back, and the nearer rows may overlap it.
 * The backgrounds for banners and prizes put snowy first, since its backdrop would cover anything
 * painted earlier. local_bottom_bar_store skips barPicture because it needs a larger picture of
 * its own.
 */
export const treeGame = {
  ...treePictures,
  ...ornaments,
  // Stands for a tree while none has been chosen: all of them, each on ground of its own.
  local_trees_frame: picture(840, 1080, (w, h) => [
    backdrop(w, h, ['#17265C', '#3D5FA8', '#A9C8F2'], 90),
    halo(w / 2, h * 0.34, 420, '#8FB4F5', 0.6),
    hills(w, h, h * 0.56, ['#C9DDF8', '#E9F2FF'], 80),
    hills(w, h, h * 0.7, ['#FFFFFF', '#DCE9FB'], 40),
    snow(w, h * 0.7, { seed: 4, count: 90, size: 5 }),
    garland([-20, 20], [w / 2, 26], { sag: 50, count: 8, size: 11 }),
    garland([w / 2, 26], [w + 20, 20], { sag: 50, count: 8, size: 11, shift: 3 }),
    [
      [0.5, 0.61, 340, ['#FFFFFF', '#C4D8F5'], pine(470, 1)],
      [0.195, 0.765, 270, ['#A9E08C', '#5DB562'], mango(300)],
      [0.795, 0.765, 270, ['#FFE9BC', '#E5B871'], palm(340)],
      [0.3, 0.945, 270, ['#FFD69A', '#E49A5C'], cactus(250)],
      [0.7, 0.945, 290, ['#D9AF7F', '#A67545'], slats(290, 1)],
    ].map(([x, y, width, colours, tree]) => [
      ellipse(w * x, h * y + 14, width / 2 + 4, width * 0.13, { fill: '#1B3A78', opacity: 0.22 }),
      ellipse(w * x, h * y + 6, width / 2, width * 0.12, { fill: colours[1] }),
      ellipse(w * x, h * y, width / 2, width * 0.12, { fill: linear(colours, 90) }),
      at(w * x, h * y + 6, tree),
    ]),
  ]),
  local_base_tree: picture(1029, 1326, (w, h) => [
    scenes.pine(w, h, 2),
    ground(w / 2, h * 0.9, 620, 0.35),
    at(w / 2, h * 0.9, pine(980)),
  ]),
  local_levels_1: levelSteps(1, false),
  local_levels_2: levelSteps(2, false),
  local_levels_3: levelSteps(3, false),
  local_level_1_can_upgrade_to_2: levelSteps(1, true),
  local_level_2_can_upgrade_to_3: levelSteps(2, true),
  local_bottom_bar_info: barPicture(emoji('open-book', 112)),
  local_bottom_bar_my_tree: barPicture(at(0, 57, pine(103, 1))),
  local_bottom_bar_top: barPicture(emoji('trophy', 112)),
  local_bottom_bar_store: picture(210, 185, () => at(105, 94, shopWindow(214))),
  local_ic_ornaments: barPicture([
    at(-20, 6, bauble(86)),
    at(24, 14, bauble(74, { tone: metal.gold, pattern: 'stripes' })),
  ]),
  local_my_toys_icon: picture(72, 72, () =>
    at(36, 36, bauble(70, { tone: metal.azure, pattern: 'snowflake' })),
  ),
  local_header_logo: picture(366, 65, () => [
    at(4, 32, logo(54, palette.ink)),
    at(342, 56, pine(50, 1)),
  ]),
  local_new_year_banner: picture(1029, 210, (w, h) => [
    snowy(w, h),
    hills(w, h, 186, ['#FFFFFF', '#E4EAFF'], 20),
    at(1000, 206, pine(120), { opacity: 0.5 }),
    at(620, 204, pine(84), { opacity: 0.35 }),
    at(690, 208, pine(110), { opacity: 0.35 }),
  ]),
  local_birthday_super_prize_bg: picture(1029, 420, (w, h) => [
    snowy(w, h, ['#E4EAFF', '#A1BAFF']),
    halo(820, 260, 320, '#FFFFFF', 0.7),
    hills(w, h, 380, ['#FFFFFF', '#E4EAFF'], 26),
  ]),
  local_birthday_prizes_bg: picture(645, 360, (w, h) => [
    snowy(w, h, ['#F4F2FF', '#D3CCFA']),
    halo(500, 230, 210, '#FFFFFF', 0.7),
  ]),
  local_birthday_prizes_2_bg: picture(360, 360, (w, h) => [
    snowy(w, h, ['#FFF6E0', '#FBDDA0']),
    halo(240, 240, 180, '#FFFFFF', 0.7),
  ]),
};
