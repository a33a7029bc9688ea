/*
 * Draws the Ramadan pictures as nested lists of SVG shapes and exports them in two objects, keyed
 * by picture name. A scene builder such as indoors or outdoors takes its contents first and
 * returns a draw function; picture, or one of its fixed-size wrappers, then supplies the width and
 * height. Whatever comes later in a list is painted over what came before, so the order of items
 * is the depth of the scene. The builders are const functions called while the module loads, so
 * they have to stand above deeds and the exported objects that call them. No state changes after
 * loading.
 */
import { metal, palette } from '../lib/palette.mjs';
import { picture } from '../lib/picture.mjs';
import { backdrop, ground, halo, spark, stage } from '../lib/scenery.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import { at, circle, clip, emoji, linear, path, rect } from '../lib/svg.mjs';
import { candles, candlesAlong, card, grid } from '../objects/charts.mjs';
import { present } from '../objects/festive.mjs';
import { coin, coinStack, noteFan, rosette, ticketFan } from '../objects/money.mjs';
import { crescent, lantern, lattice, skyline } from '../objects/ramadan.mjs';

/**
 * Gradient stops from the darkest teal to the lightest. The opportunity banners, the disc of
 * ramadan_sheet_ill and local_ramadan_widget_5 share them. The first two stops are also written
 * out as literals for the skylines, so a new night colour has to be changed there too.
 */
const night = ['#042629', '#0E5457', '#147577'];
/**
 * Three stops that run from dark teal down to a sandy horizon, used by local_ramadan_item alone.
 */
const dusk = ['#0B3B3E', '#1D7E7C', '#E9C98A'];

/**
 * Takes x, y and radius in picture units, not in parts of the width like the scene tables, so star
 * lists have to be moved by hand when a picture changes size. Sparks of another colour call spark
 * directly.
 */
const stars = (list) => list.map(([x, y, r]) => spark(x, y, r, '#FFE9A8'));

/**
 * Wall gradients by the name given to indoors as its first argument. A name that is not listed
 * here yields undefined and leaves backdrop without colours.
 */
const walls = {
  green: ['#E6F5EF', '#BCE3D3'],
  sand: ['#FBF1DC', '#F0DCB2'],
  blue: ['#E4EAFF', '#BFCFFB'],
  rose: ['#FCEDE7', '#F6CFC0'],
  violet: ['#F0EAFF', '#D3C6F7'],
};

/**
 * Emoji names that show a head without a body. The anchor matters: without it 'woman-beard' would
 * match through 'man-beard', while 'man-cook-medium' and 'man-health-worker-medium' stay out
 * because only 'man-beard' is listed. A name that matches must also end in one of the skin
 * suffixes below, since person reads that suffix without checking for a missing match.
 */
const heads = /^(boy|girl|man-beard|old-man|old-woman)/;
/**
 * Shirt tones, chosen in person by a figure's place in the row with i % 5, so the divisor and the
 * length of this list have to change together. The sixth person would wear the first tone again.
 * Each tone needs at least three colours, because torso draws the collar and the arm lines with
 * tone[2].
 */
const clothes = [metal.azure, metal.mint, metal.orange, metal.violet, metal.coral];
/**
 * Neck gradients, keyed by the end of the emoji name with its leading hyphen: 'girl-medium-dark'
 * gives '-medium-dark', and 'boy-medium' gives '-medium'. They have to sit well with the emoji's
 * own skin, as the neck touches the head.
 */
const skins = {
  '-medium-light': ['#C08066', '#E9B497'],
  '-medium': ['#6E4A43', '#9A6F60'],
  '-medium-dark': ['#4E3434', '#7A5654'],
};

/** Neck, shirt and arms, from the waist on 0 0 up to the chin. */
function torso(size, skin, tone) {
  // One hundredth of the figure's size, so the numbers in the paths below read as percentages of
  // it. At size 200, u is 2 and the shoulder at 36 lies 72 units from the middle.
  const u = size / 100;
  // Multiplies the numbers by u and lets the command letters through: with u = 2, 'M', -36, 0
  // becomes 'M -72 0'. It scales every number, so an arc command would get its flags and angle
  // scaled as well; the paths here keep to commands that take nothing but coordinates.
  const d = (parts) => parts.map((part) => (typeof part === 'number' ? part * u : part)).join(' ');
  // Runs from the left of the waist up over the shoulder, along the neckline and down the mirrored
  // right side; up is negative. The neckline's control point at -28 pulls the curve halfway there
  // from its ends at -36, so the collar is lowest at -32.
  const shirt = d([
    ...['M', -36, 0, 'V', -17, 'C', -36, -29, -27, -33.5, -9, -36, 'Q', 0, -28, 9, -36],
    ...['C', 27, -33.5, 36, -29, 36, -17, 'V', 0, 'Z'],
  ]);
  // The neck comes first so that the shirt covers its lower end. Its rounded bottom reaches -29 in
  // the middle, 3 below the collar's -32, and this overlap keeps the wall from showing between the
  // two. The collar line is then stroked along the seam, and two faint lines at 23 on either side
  // part the arms from the body.
  return [
    path(d(['M', -9.5, -50, 'H', 9.5, 'V', -34, 'Q', 0, -24, -9.5, -34, 'Z']), {
      fill: linear(skin, 90),
    }),
    solid(shirt, linear(tone, 75), { depth: 3.2 * u, lit: 0.45 }),
    path(d(['M', -9.6, -36, 'Q', 0, -27, 9.6, -36]), {
      fill: 'none',
      stroke: tone[2],
      strokeWidth: 2.2 * u,
      strokeLinecap: 'round',
    }),
    path(d(['M', -23, 0, 'V', -13, 'M', 23, 0, 'V', -13]), {
      stroke: tone[2],
      strokeWidth: 1.4 * u,
      strokeLinecap: 'round',
      opacity: 0.6,
    }),
  ];
}

/** Somebody from the waist up, standing on 0 0. The emoji that are only a head get a body. */
const person = (name, size, i) =>
  heads.test(name)
    ? [
        torso(size, skins[name.match(/-medium(-light|-dark)?$/)[0]], clothes[i % 5]),
        at(0, -size * 0.66, emoji(name, size * 0.58)),
      ]
    : at(0, -size * 0.45, emoji(name, size * 0.94));

/** A row of people behind a table with what was given. */
function table(width, top, bottom, people, things) {
  // Height of the table strip, from which the sizes of people and things are derived. Indoors on a
  // picture 690 high, top is 483, bottom is 690 and deep is 207.
  const deep = bottom - top;
  // Splits the strip into the surface seen from above, the upper 74 percent, and the front panel
  // below it.
  const edge = top + deep * 0.74;
  // Middle of slot i when the width is cut into equal slots, one per entry. Three people on a
  // width of 1035 stand at 172.5, 517.5 and 862.5. People and things have slots of their own, so
  // the two rows need not line up.
  const place = (list, i) => (width * (i + 0.5)) / list.length;
  // The smaller of two limits, one from the table's height and one from the slot. With deep 207
  // the first is 372.6: three people on 1035 have 396.75 by slot and get 372.6, while four have
  // about 297.6 by slot and shrink to that. The factor 1.15 lets neighbours overlap a little.
  const size = Math.min(deep * 1.8, (width / people.length) * 1.15);
  // The same pair of limits for the things, but with 0.84 of a slot so that they stay apart. On a
  // width of 1035 five things still get the full 165.6; a sixth would bring them down to 144.9.
  const thing = Math.min(deep * 0.8, (width / things.length) * 0.84);
  // People come before the table and stand 0.07 of their size below its top, so the table hides
  // the cut at their waist. Things come last. Each is lifted by 0.48 of its own size from a shared
  // line at 0.6 of the depth, which lines up their feet whatever their size.
  return [
    people.map((name, i) => at(place(people, i), top + size * 0.07, person(name, size, i))),
    rect(0, top, width, deep, { fill: linear(['#E9BF8A', '#F7DDB2'], 90) }),
    rect(0, edge, width, bottom - edge, { fill: linear(['#C99663', '#A97345'], 90) }),
    rect(0, edge, width, deep * 0.035, { fill: '#FFF0D2' }),
    things.map((name, i) => [
      ground(place(things, i), top + deep * 0.56, thing, 0.45),
      at(place(things, i), top + deep * 0.6 - thing * 0.48, emoji(name, thing)),
    ]),
  ];
}

/**
 * The first call fixes the contents, the second receives the picture's size. The extra decoration
 * goes between the wall pattern and the table, so people stand in front of it; the default returns
 * an empty string and adds no shape. The pattern is given the same 0.7 of the height at which the
 * table begins.
 */
const indoors =
  (wall, people, things, extra = () => '') =>
  (w, h) => [
    backdrop(w, h, walls[wall], 90),
    lattice(w, h * 0.7, 92, { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.55 }),
    extra(w, h),
    table(w, h * 0.7, h, people, things),
  ];

/**
 * Colours by the name given to outdoors: far is the hill at the back, near the lawn, and sun
 * colours both the disc and its glow. The choice between clouds and a skyline is not stored here;
 * draw compares the name with 'day', so a third entry would get the skyline.
 */
const airs = {
  day: {
    sky: ['#6DBDF2', '#BFE6FB', '#F3FBFF'],
    sun: '#FFF8DC',
    far: ['#B5DDC0', '#9BCF9F'],
    near: ['#A9DB86', '#5FB061'],
  },
  evening: {
    sky: ['#F5A07F', '#FFCF9C', '#FFF0D2'],
    sun: '#FFF6D6',
    far: ['#F0B98C', '#DDA27F'],
    near: ['#D9C77C', '#8FA85C'],
  },
};

/**
 * People who stand before a building, as on a photo. Things are emoji with their middle and size in
 * parts of the picture; those of `behind` stand on the lawn, those of `things` before the people.
 */
const outdoors = (air, { behind, people, things }) =>
  function draw(w, h) {
    // Looked up when the picture is drawn, not when the scene is declared, so a misspelt air
    // passes outdoors and fails here.
    const { sky, sun, far, near } = airs[air];
    // Only x is measured in widths; y and size are parts of the height, so an emoji keeps its size
    // when the same scene gets a narrower picture. On 1020 by 690, 0.72, 0.87 and 0.3 become a
    // middle at 734.4, 600.3 and a size of 207.
    const put = ([name, x, y, size, rotate]) =>
      at(x * w, y * h, emoji(name, size * h), rotate ? { rotate } : {});
    // Painted from far to near: sky, sun, clouds or skyline, two hills, then the three lists. An
    // entry of behind gets a shadow near its foot if its middle lies below 0.4 of the height,
    // which spares the kite at 0.18. People have no y: their waist is put 0.06 of their size below
    // the lower edge, so the picture's edge crops them as a photo would.
    return [
      backdrop(w, h, sky, 90),
      halo(w * 0.86, h * 0.16, h * 0.3, sun, 0.8),
      circle(w * 0.86, h * 0.16, h * 0.075, { fill: sun }),
      air === 'day'
        ? [
            at(w * 0.52, h * 0.13, emoji('cloud', h * 0.2), { opacity: 0.85 }),
            at(w * 0.1, h * 0.09, emoji('cloud', h * 0.15), { opacity: 0.7 }),
          ]
        : skyline(w, h * 0.62, h * 0.34, '#FFFFFF38'),
      path(
        `M0 ${h * 0.6}Q${w * 0.22} ${h * 0.48} ${w * 0.48} ${h * 0.58}T${w} ${h * 0.54}V${h}H0Z`,
        { fill: linear(far, 90) },
      ),
      path(`M0 ${h * 0.69}Q${w * 0.4} ${h * 0.62} ${w} ${h * 0.7}V${h}H0Z`, {
        fill: linear(near, 90),
      }),
      behind.map(([name, x, y, size, rotate]) => [
        y > 0.4 ? ground(x * w, (y + size * 0.43) * h, size * h * 1.05, 0.4) : '',
        put([name, x, y, size, rotate]),
      ]),
      people.map(([name, x, size], i) =>
        at(x * w, h * (1 + size * 0.06), person(name, size * h, i)),
      ),
      things.map(put),
    ];
  };

/**
 * Sky in the panes of sunnyWindow, unrelated to the 'day' entry of airs.
 */
const day = ['#8FD0F5', '#E9F7FF'];
/**
 * One of the decorations that fit the extra argument of indoors, which is why it takes width and
 * height. The lanterns start at y 0 so that their chains come from the top edge, and near the
 * sides, clear of the middle.
 */
const hangLanterns = (w, h) => [
  at(w * 0.12, 0, lantern(h * 0.22, { chain: 4 })),
  at(w * 0.88, 0, lantern(h * 0.26, { chain: 4 })),
];
/**
 * Kept high on the wall: the lowest heart ends at 0.215 of the height, while the heads of people
 * at their largest size, 0.54 of the height, begin at about 0.225.
 */
const hearts = (w, h) => [
  at(w * 0.5, h * 0.12, emoji('red-heart', h * 0.14)),
  at(w * 0.12, h * 0.16, emoji('sparkling-heart', h * 0.11)),
  at(w * 0.88, h * 0.14, emoji('sparkling-heart', h * 0.12)),
];
/**
 * One emoji in three colours by turning its hue. The outer two reach down to 0.33 of the height,
 * which can be lower than the top of a head; indoors paints the people later, so a balloon is
 * covered and does not cover a face.
 */
const balloons = (w, h) => [
  at(w * 0.1, h * 0.2, emoji('balloon', h * 0.26)),
  at(w * 0.9, h * 0.2, emoji('balloon', h * 0.26, { hue: 210 })),
  at(w * 0.5, h * 0.11, emoji('balloon', h * 0.2, { hue: 130 })),
];
/**
 * Drawn around its own middle and measured in heights alone, so the window keeps its shape on any
 * width. The pane lies 0.02 of the height inside the frame on all sides. The post is a fixed 10
 * units wide, starting at -5 to sit in the centre.
 */
const sunnyWindow = (w, h) =>
  at(w * 0.5, h * 0.2, [
    path(box(-h * 0.3, -h * 0.14, h * 0.6, h * 0.3, 14), { fill: '#FFFFFF' }),
    path(box(-h * 0.28, -h * 0.12, h * 0.56, h * 0.26, 10), { fill: linear(day, 90) }),
    rect(-5, -h * 0.13, 10, h * 0.28, { fill: '#FFFFFF' }),
  ]);

/**
 * The three formats share a height of 690. Since scenes measure people and things in heights,
 * figures stay comparable from one picture to the next and only the room at their sides differs.
 */
const wide = (draw) => picture(1035, 690, draw);
/**
 * For the picture numbered 1 of each organisation, 15 units narrower than wide.
 */
const first = (draw) => picture(1020, 690, draw);
/**
 * Little more than half as wide, so its scenes have a single person and at most two things on the
 * table.
 */
const tall = (draw) => picture(570, 690, draw);

/** What was done with the money that each of the three organisations received. */
const deeds = {
  local_c_1: first(
    outdoors('evening', {
      behind: [
        ['delivery-truck', 0.25, 0.5, 0.56],
        ['package', 0.12, 0.86, 0.25],
        ['shopping-bags', 0.29, 0.87, 0.24],
      ],
      people: [
        ['woman-with-headscarf-medium-light', 0.84, 0.66],
        ['man-beard-medium', 0.59, 0.7],
      ],
      things: [['package', 0.72, 0.87, 0.3]],
    }),
  ),
  local_c_2: tall(
    indoors('green', ['woman-with-headscarf-medium'], ['package', 'bread'], hangLanterns),
  ),
  local_c_3: wide(
    indoors(
      'sand',
      ['man-cook-medium', 'man-cook-medium-dark', 'woman-cook-medium-light'],
      ['pot-of-food', 'cooked-rice', 'flatbread', 'green-salad'],
      hangLanterns,
    ),
  ),
  local_c_4: wide(
    indoors(
      'green',
      ['boy-medium', 'girl-medium-dark', 'boy-medium-light', 'girl-medium'],
      ['cooked-rice', 'glass-of-milk', 'watermelon', 'curry-rice', 'grapes'],
      hangLanterns,
    ),
  ),
  local_c_5: tall(
    outdoors('evening', {
      behind: [['mosque', 0.4, 0.42, 0.62]],
      people: [['old-man-medium', 0.62, 0.64]],
      things: [['package', 0.27, 0.87, 0.25]],
    }),
  ),
  local_c_6: tall(
    indoors('rose', ['old-woman-medium-light'], ['shopping-bags', 'canned-food'], hearts),
  ),
  local_c_7: wide(
    outdoors('day', {
      behind: [
        ['house', 0.23, 0.45, 0.62],
        ['package', 0.16, 0.86, 0.27],
        ['bread', 0.3, 0.9, 0.17],
      ],
      people: [
        ['woman-with-headscarf-medium', 0.84, 0.68],
        ['man-beard-medium', 0.57, 0.74],
        ['girl-medium', 0.71, 0.5],
      ],
      things: [],
    }),
  ),
  local_c_8: wide(
    indoors(
      'blue',
      ['woman-with-headscarf-medium-light', 'man-beard-medium', 'woman-with-headscarf-medium-dark'],
      ['package', 'red-heart', 'package', 'red-heart', 'package'],
      hearts,
    ),
  ),
  local_sa_1: first(
    outdoors('day', {
      behind: [
        ['school', 0.28, 0.42, 0.68],
        ['backpack', 0.12, 0.86, 0.26],
        ['books', 0.28, 0.89, 0.2],
      ],
      people: [
        ['boy-medium', 0.62, 0.68],
        ['girl-medium', 0.85, 0.64],
      ],
      things: [['soccer-ball', 0.735, 0.91, 0.15]],
    }),
  ),
  local_sa_2: tall(
    indoors('violet', ['girl-medium-light'], ['crayon', 'framed-picture'], balloons),
  ),
  local_sa_3: wide(
    indoors(
      'sand',
      ['boy-medium-light', 'woman-teacher-medium', 'girl-medium'],
      ['open-book', 'pencil', 'books', 'crayon', 'notebook'],
      sunnyWindow,
    ),
  ),
  local_sa_4: wide(
    outdoors('day', {
      behind: [
        ['playground-slide', 0.2, 0.46, 0.6],
        ['kite', 0.35, 0.18, 0.26],
        ['soccer-ball', 0.3, 0.89, 0.18],
        ['teddy-bear', 0.13, 0.87, 0.24],
      ],
      people: [
        ['boy-medium-dark', 0.46, 0.58],
        ['boy-medium-light', 0.87, 0.6],
        ['girl-medium', 0.665, 0.64],
      ],
      things: [],
    }),
  ),
  local_sa_5: wide(
    indoors(
      'blue',
      ['girl-medium', 'boy-medium', 'girl-medium-dark', 'boy-medium-light'],
      ['wrapped-gift', 'teddy-bear', 'wrapped-gift', 'yo-yo', 'wrapped-gift'],
      balloons,
    ),
  ),
  local_sa_6: wide(
    indoors(
      'green',
      ['boy-medium-light', 'girl-medium', 'boy-medium'],
      ['t-shirt', 'coat', 'running-shoe', 'socks', 'scarf'],
      hearts,
    ),
  ),
  local_sa_7: wide(
    indoors(
      'rose',
      ['girl-medium', 'boy-medium-dark', 'girl-medium-light', 'boy-medium'],
      ['birthday-cake', 'cupcake', 'watermelon', 'cookie', 'beverage-box'],
      balloons,
    ),
  ),
  local_ta_1: first(
    outdoors('day', {
      behind: [
        ['deciduous-tree', 0.46, 0.5, 0.4],
        ['hospital', 0.24, 0.42, 0.66],
        ['teddy-bear', 0.13, 0.86, 0.25],
        ['wrapped-gift', 0.29, 0.88, 0.2],
      ],
      people: [
        ['man-health-worker-medium', 0.85, 0.7],
        ['woman-health-worker-medium-light', 0.6, 0.72],
      ],
      things: [['red-heart', 0.725, 0.86, 0.19]],
    }),
  ),
  local_ta_2: wide(
    indoors(
      'blue',
      ['woman-health-worker-medium-light', 'boy-medium', 'man-health-worker-medium-dark'],
      ['stethoscope', 'teddy-bear', 'pill', 'thermometer'],
      sunnyWindow,
    ),
  ),
  local_ta_3: wide(
    indoors(
      'violet',
      ['girl-medium', 'woman-health-worker-medium-light'],
      ['crayon', 'framed-picture', 'artist-palette', 'paintbrush'],
      hearts,
    ),
  ),
  local_ta_4: wide(
    outdoors('evening', {
      behind: [
        ['ambulance', 0.25, 0.5, 0.56],
        ['package', 0.12, 0.86, 0.25],
        ['teddy-bear', 0.28, 0.87, 0.22],
      ],
      people: [
        ['woman-with-headscarf-medium', 0.84, 0.68],
        ['man-health-worker-medium', 0.58, 0.74],
      ],
      things: [['package', 0.71, 0.88, 0.27]],
    }),
  ),
  local_ta_5: wide(
    indoors(
      'sand',
      ['boy-medium-light', 'girl-medium-dark', 'boy-medium'],
      ['wrapped-gift', 'books', 'teddy-bear', 'wrapped-gift'],
      balloons,
    ),
  ),
  local_ta_6: wide(
    indoors(
      'green',
      [
        'man-health-worker-medium-light',
        'woman-health-worker-medium-dark',
        'man-health-worker-medium',
      ],
      ['microscope', 'test-tube', 'clipboard', 'pill'],
      sunnyWindow,
    ),
  ),
  local_ta_7: wide(
    outdoors('day', {
      behind: [
        ['house-with-garden', 0.24, 0.45, 0.64],
        ['sunflower', 0.1, 0.88, 0.2],
        ['tulip', 0.21, 0.9, 0.17],
      ],
      people: [
        ['woman-with-headscarf-medium', 0.57, 0.7],
        ['man-beard-medium', 0.86, 0.74],
        ['boy-medium', 0.72, 0.5],
      ],
      things: [['bouquet', 0.46, 0.87, 0.24]],
    }),
  ),
  local_ta_8: wide(
    indoors(
      'rose',
      ['girl-medium-light', 'woman-with-headscarf-medium', 'boy-medium-dark'],
      ['red-heart', 'bouquet', 'red-heart', 'cupcake', 'red-heart'],
      hearts,
    ),
  ),
};

/**
 * Drawn around 0 0 in the middle of the square. The coloured disc has a radius of 57 and the white
 * one 47, which leaves a ring of 10 and a margin of 3. The art lies on top without a clip, so it
 * has to fit the white disc by its own size.
 */
const emblem = (tone, art) =>
  picture(120, 120, () =>
    at(60, 60, [
      solid(disc(57), linear(tone, 50), { depth: 6 }),
      circle(0, 0, 47, { fill: '#FFFFFF' }),
      art,
    ]),
  );

/** Night over a town; the text stands in the lower start corner. */
const opportunity = (art) =>
  picture(1029, 420, (w, h) => [
    backdrop(w, h, night, 25),
    lattice(w, h, 130, { stroke: '#FFFFFF', strokeWidth: 2, opacity: 0.05 }),
    halo(820, 190, 300, '#3FB5A8', 0.5),
    art(w, h),
  ]);

/**
 * In ramadan_sheet_ill the pattern and the skyline are clipped to the same disc that is painted
 * beneath them, radius 255 around 300 300, and the two have to change together. The moon, lanterns
 * and gifts come after the clip because they may reach past its edge.
 */
export const ramadan = {
  nour_fe: emblem(metal.gold, at(0, -31, lantern(62))),
  ya_ya: emblem(metal.azure, [emoji('open-hands', 62), at(0, -22, emoji('red-heart', 28))]),
  kanker: emblem(metal.coral, emoji('reminder-ribbon', 68)),
  ramadan_sheet_ill: picture(600, 600, () => [
    circle(300, 300, 255, { fill: linear(night, 90) }),
    clip(path(disc(255, 300, 300)), [
      lattice(600, 600, 100, { stroke: '#FFFFFF', strokeWidth: 2, opacity: 0.07 }),
      skyline(600, 560, 210, '#042629'),
    ]),
    at(330, 210, crescent(210), { rotate: -20 }),
    stars([
      [420, 160, 22],
      [190, 190, 16],
      [440, 300, 14],
    ]),
    at(180, 60, lantern(230, { chain: 14 })),
    at(440, 300, lantern(170, { chain: 0 })),
    at(300, 480, emoji('wrapped-gift', 150)),
    at(200, 505, coin(90)),
    at(400, 512, coin(74)),
  ]),
  you_pic: picture(838, 390, (w, h) => [
    backdrop(w, h, ['#E6F5EF', '#9FD8C6'], 20),
    lattice(w, h, 110, { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.5 }),
    ground(w * 0.66, 372, 420),
    at(w * 0.64, 230, emoji('person-with-crown', 290)),
    at(w * 0.86, 280, emoji('trophy', 190)),
    at(w * 0.46, 300, coin(110)),
    at(w * 0.92, 0, lantern(120, { chain: 4 })),
  ]),
};

/**
 * The deeds are spread first, so an equal key further down would replace one. Positions in the
 * banners are plain units for the banner's fixed size, while a callback given to card receives the
 * card's own width and height: in local_ramadan_opportunity_1 that width is 330, which makes the
 * three bars 160, 134 and 108 long. In local_ramadan_final_main the man goes through person
 * because his emoji is a head; he is placed by his waist, the woman beside him by her middle.
 */
export const ramadanLocal = {
  ...deeds,
  local_ramadan_opportunity_1: opportunity(() => [
    at(
      800,
      205,
      card(
        330,
        250,
        (w) =>
          ['1', '2', '3'].map((place, i) => [
            at(46, 50 + i * 75, coin(54, { face: place, tone: ['gold', 'silver', 'bronze'][i] })),
            rect(92, 38 + i * 75, w - 170 - i * 26, 22, { r: 11, fill: '#D5D0C4' }),
            rect(w - 62, 38 + i * 75, 40, 22, { r: 11, fill: palette.mint }),
          ]),
        { r: 34 },
      ),
      { rotate: -5 },
    ),
    at(965, 0, lantern(150, { chain: 4 })),
    at(600, 60, crescent(80), { rotate: -20 }),
  ]),
  local_ramadan_opportunity_2: opportunity(() => [
    at(
      790,
      210,
      card(
        350,
        250,
        (w, h) =>
          at(20, 26, [
            grid(w - 40, h - 52),
            candles(
              candlesAlong([0.1, 0.45, 0.3, 0.7, 0.55, 0.95], 12, { seed: 5 }),
              w - 40,
              h - 52,
              { round: 4 },
            ),
          ]),
        { r: 34 },
      ),
      { rotate: 5 },
    ),
    at(590, 0, lantern(160, { chain: 4 })),
    at(960, 330, emoji('calendar', 130)),
  ]),
  local_ramadan_opportunity_3: opportunity(() => [
    at(700, 210, emoji('trophy', 250)),
    at(890, 230, present(230)),
    at(800, 350, noteFan(150, { count: 2 })),
    stars([
      [600, 70, 20],
      [980, 70, 26],
      [800, 60, 16],
    ]),
  ]),
  local_ramadan_item: picture(1029, 585, (w, h) => [
    backdrop(w, h, dusk, 90),
    halo(w / 2, h * 0.6, 420, '#FFE3A3', 0.6),
    stars([
      [200, 90, 18],
      [420, 60, 14],
      [640, 110, 20],
      [860, 70, 14],
    ]),
    at(w * 0.5, 150, crescent(150), { rotate: -24 }),
    skyline(w, h * 0.86, 330, linear(['#0E5457', '#042629'], 90)),
    rect(0, h * 0.85, w, h * 0.15, { fill: '#042629' }),
    at(110, 0, lantern(230, { chain: 10 })),
    at(250, 0, lantern(150, { chain: 6 })),
    at(920, 0, lantern(230, { chain: 10 })),
    at(780, 0, lantern(150, { chain: 6 })),
    at(w * 0.5, h * 0.8, present(190)),
    at(w * 0.36, h * 0.87, coinStack(90, 3)),
    at(w * 0.64, h * 0.86, coin(96)),
    at(w * 0.73, h * 0.9, coin(60)),
  ]),
  local_ramadan_final_main: picture(1029, 990, (w, h) => [
    stage(w / 2, h * 0.52, 440, ['#D5F0E5', '#8AD0B8']),
    clip(path(disc(440, w / 2, h * 0.52)), [
      lattice(w, h, 120, { stroke: '#FFFFFF', strokeWidth: 4, opacity: 0.4 }),
      skyline(w, h * 0.74, 420, '#FFFFFF90'),
    ]),
    ground(w / 2, h * 0.93, 820),
    at(w * 0.24, 30, lantern(270, { chain: 10 })),
    at(w * 0.79, 10, lantern(220, { chain: 10 })),
    at(w * 0.52, h * 0.22, crescent(170), { rotate: -20 }),
    at(w * 0.3, h * 0.66, emoji('woman-with-headscarf-medium-light', 360)),
    at(w * 0.7, h * 0.84, person('man-beard-medium', 390, 0)),
    at(w * 0.5, h * 0.78, emoji('package', 300)),
    at(w * 0.5, h * 0.64, emoji('red-heart', 150)),
    at(w * 0.2, h * 0.88, coinStack(130, 4)),
    at(w * 0.82, h * 0.85, emoji('teddy-bear', 190)),
  ]),
  local_ramadan_2025_p: picture(1029, 744, (w, h) => [
    ground(w / 2, h * 0.94, 860),
    at(w * 0.5, h * 0.42, emoji('globe-showing-europe-africa', 420)),
    at(w * 0.5, h * 0.47, emoji('red-heart', 190)),
    [
      ['wrapped-gift', 0.14, 0.72, 210],
      ['teddy-bear', 0.84, 0.72, 230],
      ['package', 0.33, 0.82, 210],
      ['backpack', 0.67, 0.83, 190],
      ['soccer-ball', 0.5, 0.88, 120],
    ].map(([name, x, y, size]) => at(w * x, h * y, emoji(name, size))),
    at(w * 0.16, 0, lantern(230, { chain: 6 })),
    at(w * 0.85, 0, lantern(230, { chain: 6 })),
  ]),
  local_ramanad_widget_1: picture(444, 210, () => [
    at(292, 116, emoji('mosque', 180)),
    at(160, 60, crescent(74), { rotate: -20 }),
    at(402, 0, lantern(120, { chain: 4 })),
    at(190, 158, noteFan(92, { count: 2 })),
    stars([
      [230, 34, 10],
      [344, 26, 9],
    ]),
  ]),
  local_ramanad_widget_2: picture(579, 210, () => [
    at(390, 110, emoji('trophy', 180)),
    at(530, 0, lantern(140, { chain: 4 })),
    at(262, 140, rosette(130, { face: '1' })),
    at(500, 174, coin(56)),
    stars([
      [300, 50, 14],
      [470, 40, 12],
    ]),
  ]),
  local_ramanad_widget_3: picture(1029, 540, () => [
    at(930, 0, lantern(250, { chain: 6 })),
    at(770, 0, lantern(180, { chain: 6 })),
    at(620, 100, crescent(120), { rotate: -20 }),
    spark(690, 180, 20, '#85D8B9'),
    spark(850, 230, 24, '#85D8B9'),
  ]),
  local_ramanad_widget_4: picture(686, 440, () => [
    halo(500, 250, 230, '#2A9C90', 0.75),
    at(500, 300, present(240)),
    at(620, 0, lantern(180, { chain: 4 })),
    at(360, 370, coinStack(90, 4)),
    at(630, 380, coin(96)),
    at(500, 120, crescent(110), { rotate: -20 }),
    stars([
      [400, 90, 16],
      [395, 215, 12],
      [570, 160, 14],
    ]),
  ]),
  local_ramadan_widget_5: picture(1003, 324, (w, h) => [
    backdrop(w, h, night, 15),
    lattice(w, h, 120, { stroke: '#FFFFFF', strokeWidth: 2, opacity: 0.06 }),
    at(760, 170, ticketFan(230, { tone: metal.mint, mark: 'glowing-star' })),
    at(925, 0, lantern(200, { chain: 4 })),
    at(610, 90, crescent(90), { rotate: -20 }),
  ]),
  local_ramadan_widget_5_2: picture(1029, 324, (w, h) => [
    backdrop(w, h, ['#E6F5EF', '#A5DCCB'], 15),
    lattice(w, h, 120, { stroke: '#FFFFFF', strokeWidth: 3, opacity: 0.6 }),
    at(770, 168, emoji('mosque', 250)),
    at(945, 0, lantern(200, { chain: 4 })),
    at(600, 90, crescent(90), { rotate: -20 }),
    at(640, 240, coin(90)),
  ]),
  local_ram_pattern: picture(1030, 2133, (w, h) => [
    rect(0, 0, w, h, { fill: '#F1FAF6' }),
    lattice(w, h, 206, { stroke: '#D3EEE3', strokeWidth: 5 }),
  ]),
};
