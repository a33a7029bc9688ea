/*
 * Draws the general artwork of the program as one exported table of pictures, from large square
 * scenes down to small icons. Most scenes begin with a soft blob or stage, add a ground shadow,
 * then place objects, badges and sparks over it, since later shapes cover earlier ones. The
 * helpers above the table are of two kinds: some return shapes to be placed with at, others take
 * colours or data and return the (w, h) callback that picture expects. Screens, cards and sheets
 * take callbacks of their own, which draw in the local measurements handed to them and not in
 * those of the whole picture.
 */
import { mark } from '../lib/brand.mjs';
import { metal, palette } from '../lib/palette.mjs';
import { picture } from '../lib/picture.mjs';
import { blob, confetti, ground, halo, rays, spark, stage } from '../lib/scenery.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import { at, circle, clip, emoji, glyph, linear, path, rect, text } from '../lib/svg.mjs';
import {
  arrow,
  candles,
  candlesAlong,
  card,
  grid,
  ringArrow,
  tradingScreen,
  trend,
} from '../objects/charts.mjs';
import { laptop, phone } from '../objects/devices.mjs';
import { bankCard, coin, coinStack, noteFan, rosette } from '../objects/money.mjs';
import {
  badge,
  clock,
  codeBoxes,
  lock,
  notice,
  openEnvelope,
  shield,
  tile,
} from '../objects/signs.mjs';

/**
 * A light and a darker colour, handed to either stage or blob as the backing of a scene. Pictures
 * that want the backing's own colours leave the argument out or pass undefined.
 */
const azureStage = ['#EEF2FF', '#CFDBFF'];
/**
 * Backs scenes of success, growth or a settled state, such as the green tick, the trading phone
 * and the fixed rate.
 */
const mintStage = ['#EAF8F2', '#C2EBDB'];
/**
 * Backs the scenes of failure and warning: both disqualified pictures, the two-factor alert, the
 * failed deposit and the error sign. Keeping it to these lets the colour itself carry the meaning.
 */
const coralStage = ['#FDEEED', '#F9D2CF'];
/**
 * Backs the empty or closed states: no strategies, a closed account and an empty archive.
 */
const greyStage = ['#F6F5F3', '#E4E1DB'];

/** Grey lines that stand for writing. */
const writing = (width, rows, { gap = 26, fill = '#DAD5CA' } = {}) =>
  rows.map((part, i) => rect(0, i * gap, width * part, gap * 0.42, { r: gap * 0.21, fill }));

/**
 * The sheet is centred on the caller's origin, yet draw works from its top left corner, because
 * the whole group is shifted by half the width and height. Content is painted after the sheet and
 * nothing here clips it, so draw has to keep within the width and height it receives. Without draw
 * the sheet stays blank. Corners and thickness follow the width: 280 wide gives a radius of 19.6
 * and a depth of 7.
 */
const paper = (width, height, draw = () => '') =>
  at(-width / 2, -height / 2, [
    solid(box(0, 0, width, height, width * 0.07), linear(['#FFFFFF', '#F4EFE4'], 70), {
      depth: width * 0.025,
      dark: 0.2,
    }),
    draw(width, height),
  ]);

/**
 * Has the signature paper expects of draw, so it can be passed by name. The side margins are 14%
 * each, which leaves 72% for the longest line. Spacing follows the height: on a sheet 220 high the
 * rows are 18.7 apart, the first block starts at 28.6 and the second at 110.
 */
const statement = (w, h) => [
  at(w * 0.14, h * 0.13, writing(w * 0.72, [0.6, 1, 0.85], { gap: h * 0.085 })),
  at(w * 0.14, h * 0.5, writing(w * 0.72, [1, 0.7], { gap: h * 0.085 })),
];

/**
 * Centred on the origin across, but reaching from -0.28 to 0.34 of size down. The stitching keeps
 * 0.05 inside the body on all sides, and the strap runs from 0.2 to 0.5, so it stands 0.04 out
 * past the right edge. The gold stud sits at the strap's mid height, -0.07 + 0.1 = 0.03. The
 * transaction picture draws two wallets 30 units apart with banknotes between them in the list,
 * which makes the notes look tucked inside; keep that order.
 */
const wallet = (size, tone = ['#C98F4E', '#8A5A2B']) => [
  solid(box(-size * 0.46, -size * 0.28, size * 0.92, size * 0.62, size * 0.1), linear(tone, 60), {
    depth: size * 0.035,
  }),
  path(box(-size * 0.41, -size * 0.23, size * 0.82, size * 0.52, size * 0.07), {
    fill: 'none',
    stroke: '#FFE3B8',
    strokeWidth: size * 0.008,
    strokeDasharray: `${size * 0.025} ${size * 0.018}`,
    opacity: 0.7,
  }),
  solid(
    box(size * 0.2, -size * 0.07, size * 0.3, size * 0.2, [
      size * 0.1,
      size * 0.03,
      size * 0.03,
      size * 0.1,
    ]),
    linear([tone[0], tone[1]], 90),
    { depth: size * 0.02 },
  ),
  solid(disc(size * 0.045, size * 0.3, size * 0.03), linear(metal.gold, 45), { depth: 4 }),
];

/**
 * Drawn at one fixed size and scaled as a whole at the end, so the numbers inside are independent
 * of the size argument. A size of 150 means a scale of 1; contestOver asks for 0.58 of 361, about
 * 209, which scales by 1.4.
 */
const flag = (size) => {
  // Holds the dark squares only. The light ones are the white cloth showing through, so changing
  // the cloth's fill changes them too.
  const cells = [];
  // Six columns of 20 make the 120 width of the cloth path and four rows make its height of 80;
  // change the path and these counts together.
  for (let x = 0; x < 6; x++) {
    // Rows start at the cloth's top line, y 0, before the wave is taken into account; the clip
    // later cuts the squares to the curved outline.
    for (let y = 0; y < 4; y++) {
      // An odd sum picks every other square, 12 of the 24. Dark squares touch only at their
      // corners, and the extra half unit makes those corners overlap: column 1, row 0 ends at
      // (40.5, 20.5), while column 2, row 1 starts at (40, 20). What sticks out past the cloth is
      // removed by the clip.
      if ((x + y) % 2) cells.push(rect(x * 20, y * 20, 20.5, 20.5, { fill: '#262119' }));
    }
  }
  // One outline serves as the white base, the clip for the squares and the shape of the shading,
  // so the three always agree. Each T mirrors the previous control point, which turns a rise into
  // a dip: the top edge reaches -7 at x 30 and 7 at x 90. The bottom edge runs back from right to
  // left with the same offsets, 87 at x 90 and 73 at x 30, so the cloth stays 80 high throughout.
  const cloth = 'M0 0Q30 -14 60 0T120 0V80Q90 94 60 80T0 80Z';
  // The cloth starts at x -57, exactly the right edge of the pole (-66 + 9). Inside it the order
  // matters: white base, clipped squares, then a see-through gradient. The last two hex digits of
  // its colours are opacity, so 30 is about 19% and 00 is fully clear; painted over the squares,
  // the dark and light bands read as folds.
  return at(
    0,
    0,
    [
      solid(box(-66, -66, 9, 140, 4.5), linear(metal.gold, 0), { depth: 3 }),
      at(-57, -56, [
        path(cloth, { fill: '#FFFFFF' }),
        clip(path(cloth), at(0, 0, cells.join(''))),
        path(cloth, { fill: linear(['#FFFFFF00', '#26211930', '#FFFFFF20', '#26211930'], 0) }),
      ]),
    ],
    { scale: size / 150 },
  );
};

/**
 * Takes the colours and clock settings first and returns the callback for picture, so two entries
 * can share one layout. The flag and clock are sized from the width: 361 gives a clock of about
 * 152. The clock comes after the flag and overlaps it, and the confetti gets only the upper half
 * of the height. The face object goes to clock unchanged, so a rim colour can travel with the
 * hands.
 */
const contestOver = (tone, face) => (w, h) => [
  stage(w / 2, h / 2, w * 0.46, tone),
  ground(w / 2, h * 0.84, w * 0.62),
  at(w * 0.36, h * 0.46, flag(w * 0.58), { rotate: -8 }),
  at(w * 0.66, h * 0.62, clock(w * 0.42, face)),
  confetti(w, h * 0.5, { seed: 5, count: 16, size: 13 }),
];

/**
 * Returns a callback for picture. The extra function must always be given, since it is called
 * without a check; the plain variant passes one that returns an empty string. Its shapes come
 * last, above the phone and the pointing hand. The coins of the event variant use fixed positions
 * suited to 205 by 204, while the rest scales with the picture.
 */
const joinContest = (tone, extra) => (w, h) => [
  stage(w / 2, h / 2, w * 0.47, tone),
  at(
    w * 0.5,
    h * 0.46,
    phone(h * 0.82, {
      light: true,
      // Works in the screen's own width and height, and the tilt of the phone is applied outside
      // it. The white fill has to come first or it would cover the trophy. The gold button leaves
      // 12% free at either side (0.12 + 0.76 + 0.12), and its radius is half its height, which
      // gives round ends.
      screen: (sw, sh) => [
        rect(0, 0, sw, sh, { fill: '#FFFFFF' }),
        at(sw / 2, sh * 0.34, emoji('trophy', sw * 0.7)),
        rect(sw * 0.12, sh * 0.66, sw * 0.76, sh * 0.13, { r: sh * 0.065, fill: palette.gold }),
      ],
    }),
    { rotate: -6 },
  ),
  at(w * 0.68, h * 0.74, emoji('backhand-index-pointing-up', w * 0.36), { rotate: -20 }),
  extra(w, h),
];

/**
 * The stage is measured from the height because these pictures are wider than tall: at 205 by 186
 * a radius of 93 fits, whereas half the width, 102.5, would be cut off above and below. Grid and
 * candles receive the same 88% by 80% area, so they line up, and the offsets of 6% and 10% centre
 * that area in the card. The grid goes first to lie behind the candles.
 */
const contestTrade = (tone, list) => (w, h) => [
  stage(w / 2, h / 2, h * 0.5, tone),
  at(
    w / 2,
    h * 0.5,
    card(
      w * 0.74,
      h * 0.66,
      (cw, ch) =>
        at(cw * 0.06, ch * 0.1, [
          grid(cw * 0.88, ch * 0.8),
          candles(list, cw * 0.88, ch * 0.8, { round: 2 }),
        ]),
      { r: 14 },
    ),
    { rotate: -4 },
  ),
];

/**
 * Runs around the origin, from -82 to 82 in height. The checked_mark picture draws it twice, a
 * dark green copy 10 units lower and then the white one, so the green shows as a lower edge; both
 * must use this same path.
 */
const tick = 'M-105 5L-30 82L118 -82';
/**
 * Everything but the colour, which each copy adds as stroke. An SVG path is filled black by
 * default, so fill none is needed to keep the open tick a line. Round caps add half the stroke, 27
 * units, beyond each end.
 */
const tickPaint = {
  fill: 'none',
  strokeWidth: 54,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
};

/**
 * Unlike contestOver this is called inside a callback, with the w and h of that picture, and
 * returns the two bottom layers as a nested list. It has to stand first there, or the stage would
 * cover the objects.
 */
const disqualified = (w, h) => [
  stage(w / 2, h / 2, w * 0.46, coralStage),
  ground(w * 0.5, h * 0.84, w * 0.5),
];

/**
 * Entries whose callback takes no arguments use absolute positions, so changing their width or
 * height means moving the contents by hand; in the 1029 squares the middle is written as 515.
 * Helpers such as contestOver, joinContest and contestTrade are called while this literal is
 * evaluated and have to be declared above it. The key named shield does not hide the imported
 * shield function: property names create no variable, so calls inside the callbacks still reach
 * the import.
 */
export const general = {
  checked_mark: picture(1029, 1029, () => [
    blob(515, 515, 400, mintStage, 20),
    confetti(1029, 1029, {
      seed: 11,
      count: 46,
      size: 30,
      // True closer than 300 to (515, 505), the centre shared by the rosette and the white tick;
      // move all three together. A point at (515, 205) is exactly 300 away and fails. The confetti
      // comes before the ground and the rosette, so both paint over any piece they meet.
      keep: (x, y) => Math.hypot(x - 515, y - 505) < 300,
    }),
    ground(515, 815, 460),
    at(515, 505, rosette(640, { tone: metal.mint, tails: false })),
    at(515, 515, path(tick, { ...tickPaint, stroke: '#1F7A5C' })),
    at(515, 505, path(tick, { ...tickPaint, stroke: '#FFFFFF' })),
  ]),

  email: picture(1029, 1029, () => [
    blob(515, 515, 400, undefined, -30),
    ground(515, 830, 620),
    at(
      515,
      600,
      openEnvelope(600, (w) => [
        at(0, -70, codeBoxes(w * 0.88, '••••••')),
        at(-w * 0.28, 22, writing(w * 0.56, [1, 0.6], { gap: 34 })),
      ]),
    ),
    at(800, 300, badge(150, 'at-sign', metal.azure, 2.4)),
    spark(220, 310, 42),
    spark(280, 220, 22),
    spark(840, 760, 30),
  ]),

  enable_notification: picture(1029, 1029, () => [
    blob(515, 515, 400, azureStage, 60),
    at(
      515,
      530,
      phone(760, {
        light: true,
        // Fills the screen and puts the time near the top. The three notices are not part of it:
        // they are placed afterwards in the picture's coordinates, at y 495, 655 and 795, so
        // moving or resizing the phone does not carry them along.
        screen: (w, h) => [
          rect(0, 0, w, h, { fill: linear(['#7FA4FF', '#C9D8FF', '#FFF4D8'], 80) }),
          at(w / 2, h * 0.17, text('10:09', w * 0.26, { fill: '#FFFFFF', weight: 700 })),
        ],
      }),
    ),
    at(515, 495, notice(560, 'trending-up', metal.mint)),
    at(515, 655, notice(500, 'wallet', metal.gold)),
    at(515, 795, notice(430, 'gift', metal.violet)),
    at(768, 300, emoji('bell', 300), { rotate: 16 }),
    at(878, 205, coin(104, { face: '3', tone: 'coral' })),
  ]),

  face_id: picture(1029, 1029, () => [
    blob(515, 515, 400, mintStage, 120),
    at(
      515,
      515,
      phone(800, {
        light: true,
        // Positions down the screen follow its height and sizes follow its width, so the drawing
        // adapts to the phone. The face and the scan frame share one origin, and at 0.5 and 0.96
        // of the width the frame surrounds the face. The dark fill and then the halo must precede
        // them to stay behind.
        screen: (w, h) => [
          rect(0, 0, w, h, { fill: linear(['#2F3B66', '#151A33'], 90) }),
          halo(w / 2, h * 0.42, w * 0.6, '#4ECEA4', 0.35),
          at(w / 2, h * 0.42, [
            emoji('smiling-face', w * 0.5),
            glyph('scan', w * 0.96, { width: 1.1, stroke: '#7BF0C8' }),
          ]),
          at(w / 2, h * 0.8, glyph('fingerprint', w * 0.3, { width: 1.6, stroke: '#7BF0C8' })),
        ],
      }),
    ),
    at(760, 740, badge(200, 'check', metal.mint)),
    at(250, 360, lock(190), { rotate: -14 }),
    spark(800, 270, 36),
    spark(260, 700, 26),
  ]),

  velmora: picture(1029, 1029, () => [
    blob(515, 515, 400, undefined, 80),
    ground(515, 845, 640),
    at(
      190,
      230,
      candles(
        [
          { open: 0.2, close: 0.5, low: 0.1, high: 0.62 },
          { open: 0.5, close: 0.36, low: 0.28, high: 0.6 },
          { open: 0.36, close: 0.66, low: 0.3, high: 0.74 },
          { open: 0.66, close: 0.56, low: 0.46, high: 0.8 },
          { open: 0.56, close: 0.94, low: 0.5, high: 1 },
        ],
        650,
        560,
        { round: 14, up: '#8FDDC2', down: '#F8B8B2' },
      ),
    ),
    at(515, 560, mark(400)),
    at(765, 715, coin(220, { face: '$1' })),
    at(255, 735, emoji('globe-showing-europe-africa', 190)),
    spark(300, 330, 38),
    spark(775, 300, 46),
    spark(840, 400, 22),
  ]),

  permission: picture(1029, 1029, () => [
    blob(515, 515, 400, azureStage, 10),
    at(
      500,
      520,
      card(
        560,
        560,
        (w) =>
          [
            ['sparkles', metal.gold, true],
            ['chart-line', metal.azure, true],
            ['map-pin', metal.coral, false],
          ].map(([sign, tone, on], i) =>
            at(0, 100 + i * 180, [
              at(90, 0, tile(104, sign, tone)),
              at(170, -22, writing(170, [1, 0.6], { gap: 34 })),
              rect(w - 156, -32, 112, 64, { r: 32, fill: on ? palette.mint : '#D8D5CF' }),
              circle(on ? w - 76 : w - 124, 0, 25, { fill: '#FFFFFF' }),
            ]),
          ),
        { r: 48 },
      ),
      { rotate: -4 },
    ),
    at(775, 745, shield(270, { sign: 'lock-keyhole', width: 2.4 })),
  ]),

  safety: picture(1029, 1029, () => [
    blob(515, 515, 400, azureStage, 140),
    ground(515, 860, 620),
    at(515, 480, shield(660, { sign: null })),
    at(515, 470, lock(290)),
    at(800, 840, coinStack(170, 4)),
    at(240, 840, coinStack(170, 6)),
    at(370, 848, coinStack(140, 2)),
    spark(830, 250, 40),
    spark(215, 300, 30),
  ]),

  time: picture(1029, 1029, () => [
    blob(515, 515, 400, undefined, 200),
    ground(515, 860, 560),
    at(515, 500, ringArrow(370, '#E9D298', 26)),
    at(515, 500, clock(560, { hour: 305, minute: 90 })),
    at(790, 745, emoji('hourglass-not-done', 250), { rotate: 8 }),
  ]),

  trading: picture(1029, 1029, () => [
    blob(515, 515, 400, mintStage, 0),
    at(515, 515, phone(820, { light: true, screen: (w, h) => tradingScreen(w, h, {}) }), {
      rotate: -5,
    }),
    at(
      800,
      360,
      card(
        250,
        170,
        (w, h) => at(24, 34, trend([0.15, 0.4, 0.3, 0.7, 0.6, 0.95], w - 70, h - 70, { thick: 9 })),
        { r: 34 },
      ),
      { rotate: 7 },
    ),
    at(235, 620, badge(180, 'trending-up', metal.mint, 2.6), { rotate: -6 }),
    at(790, 720, coin(190)),
  ]),

  transaction: picture(1029, 1029, () => [
    blob(515, 515, 400, undefined, 45),
    ground(515, 860, 640),
    at(430, 380, bankCard(500, { tone: metal.azure }), { rotate: -10 }),
    at(600, 660, wallet(500)),
    at(590, 510, noteFan(240, { value: '50', count: 2 }), { rotate: -4 }),
    at(600, 690, wallet(500)),
    at(255, 640, arrow(170, metal.mint), { rotate: 180 }),
    at(795, 340, arrow(170, metal.gold)),
    at(850, 850, clock(170, { hour: 0, minute: 90 })),
  ]),

  currency: picture(762, 660, () => [
    stage(381, 330, 290),
    at(270, 215, coin(200, { face: '$' })),
    at(510, 230, coin(170, { face: '€', tone: 'azure' })),
    at(245, 445, coin(170, { face: '£', tone: 'mint' })),
    at(490, 430, coin(200, { face: '¥', tone: 'coral' })),
    at(375, 325, badge(96, 'arrow-right-left', metal.graphite, 2.4)),
  ]),

  empty_strategies: picture(762, 660, () => [
    stage(381, 330, 290, greyStage),
    ground(381, 588, 420),
    at(
      381,
      330,
      card(
        400,
        400,
        (w, h) => [
          at(40, 40, [
            circle(42, 42, 42, { fill: '#ECE8DF' }),
            at(42, 42, glyph('user-round', 48, { stroke: '#B9B2A3' })),
            at(106, 22, writing(190, [1, 0.55], { gap: 32 })),
          ]),
          at(
            40,
            160,
            path('M0 130C60 120 80 60 140 80S240 30 320 20', {
              fill: 'none',
              stroke: '#CFC8B8',
              strokeWidth: 8,
              strokeDasharray: '2 20',
              strokeLinecap: 'round',
            }),
          ),
          rect(40, h - 76, w - 80, 40, { r: 20, fill: '#ECE8DF' }),
        ],
        { r: 36 },
      ),
      { rotate: -4 },
    ),
    at(560, 470, badge(150, 'plus', metal.gold)),
  ]),

  ic_twofa_verify: picture(762, 660, () => [
    stage(381, 330, 290, azureStage),
    at(
      330,
      330,
      phone(560, {
        light: true,
        // The gap between rows and the button's radius are fixed numbers here, unlike the other
        // measurements, so check them when the phone's size changes. The card with the code is a
        // separate shape drawn over the phone later, wider than the space a screen callback could
        // give it room for in the layout.
        screen: (w, h) => [
          rect(0, 0, w, h, { fill: '#FFFFFF' }),
          at(w / 2, h * 0.26, tile(w * 0.36, 'key-round', metal.gold)),
          at(w * 0.2, h * 0.42, writing(w * 0.6, [1, 0.7], { gap: 22 })),
          rect(w * 0.12, h * 0.76, w * 0.76, h * 0.09, { r: 24, fill: palette.gold }),
        ],
      }),
    ),
    at(
      381,
      395,
      card(470, 116, (w, h) => at(w / 2, h / 2, codeBoxes(w * 0.88, '482•••')), { r: 34 }),
    ),
    at(560, 230, shield(200)),
  ]),

  initial_fund: picture(762, 660, () => [
    stage(381, 330, 290),
    ground(381, 560, 480),
    at(381, 340, emoji('money-bag', 400)),
    at(190, 552, coinStack(130, 5)),
    at(575, 552, coinStack(130, 3)),
    at(575, 420, coin(130)),
    at(530, 190, badge(120, 'plus', metal.mint)),
  ]),

  leverage: picture(762, 660, () => [
    stage(381, 330, 290, azureStage),
    ground(381, 570, 460),
    solid('M381 380L470 560Q474 572 460 572H302Q288 572 292 560Z', linear(metal.azure, 70), {
      depth: 12,
    }),
    at(
      381,
      378,
      [
        solid(box(-290, -14, 580, 28, 14), linear(metal.graphite, 90), { depth: 6 }),
        at(215, -14, coinStack(130, 7)),
        at(215, -190, coin(110)),
        at(-215, -62, coin(94)),
      ],
      { rotate: -9 },
    ),
    at(
      381,
      130,
      card(
        230,
        84,
        (w, h) => at(w / 2, h / 2, text('1:1000', 44, { fill: palette.azure, weight: 800 })),
        { r: 42 },
      ),
    ),
  ]),

  shield: picture(762, 660, () => [
    rays(381, 320, 300, { colour: '#F5E6C2', fade: false, opacity: 1, count: 16 }),
    stage(381, 330, 245),
    ground(381, 605, 340),
    at(381, 325, shield(480, { tone: metal.mint })),
    spark(165, 190, 32),
    spark(600, 165, 38),
    spark(620, 450, 22),
  ]),

  // Asks before the second factor goes, and tells that it has gone.
  shield_bump: picture(762, 660, () => [
    stage(381, 330, 290),
    ground(381, 600, 340),
    at(381, 325, shield(470, { sign: null, tone: metal.azure })),
    at(540, 470, badge(170, 'triangle-alert', metal.orange, 2.4)),
  ]),

  empty_search: picture(600, 600, () => [
    stage(300, 300, 255, azureStage),
    ground(300, 520, 330),
    at(
      270,
      280,
      paper(280, 350, (w, h) => statement(w, h)),
      { rotate: -6 },
    ),
    at(385, 375, emoji('magnifying-glass-tilted-left', 290)),
  ]),

  filter_noresult: picture(600, 600, () => [
    stage(300, 300, 255),
    ground(300, 525, 260),
    at(300, 290, [
      solid(
        'M-190 -150Q-190 -172 -168 -172H168Q190 -172 190 -150Q190 -138 180 -126L52 30V190Q52 206 38 200L-38 160Q-52 152 -52 138V30L-180 -126Q-190 -138 -190 -150Z',
        linear(metal.gold, 45),
        { depth: 20 },
      ),
      solid(box(-178, -176, 356, 36, 18), linear(['#FFF0C2', '#E3B95A'], 90), { depth: 8 }),
    ]),
    at(430, 415, badge(140, 'x', metal.coral)),
  ]),

  gear_update: picture(600, 600, () => [
    stage(300, 300, 255, azureStage),
    at(260, 265, emoji('gear', 330, { hue: -40, saturation: 2.2 })),
    at(425, 415, emoji('gear', 200), { rotate: 20 }),
    at(260, 265, badge(128, 'user-round', metal.gold, 2.6)),
    at(420, 170, badge(110, 'refresh-cw', metal.mint, 2.6)),
  ]),

  questionmark: picture(600, 600, () => [
    stage(300, 300, 255),
    ground(290, 530, 250),
    at(292, 290, emoji('red-question-mark', 400, { hue: 55, saturation: 0.8 })),
    at(460, 180, circle(0, 0, 26, { fill: '#E9D298' })),
    circle(140, 400, 18, { fill: '#E9D298' }),
    circle(505, 240, 11, { fill: '#D0AB50' }),
  ]),

  success_brand: picture(600, 600, () => [
    rays(300, 290, 290, { colour: '#F5E6C2', fade: false, opacity: 1, count: 14 }),
    stage(300, 290, 215),
    ground(300, 540, 280),
    at(300, 285, rosette(430, { tails: true })),
    at(300, 258, glyph('check', 190, { width: 4 })),
    confetti(600, 600, {
      seed: 21,
      count: 26,
      size: 18,
      // Uses the same centre and radius as the stage above, (300, 290) and 215, so the disc and
      // the stage have to change together. Confetti is last in the list and any piece that
      // overlaps the rosette lies over it.
      keep: (x, y) => Math.hypot(x - 300, y - 290) < 215,
    }),
  ]),

  success_green: picture(600, 600, () => [
    stage(300, 300, 255, mintStage),
    ground(300, 525, 360),
    at(300, 290, badge(330, 'check', metal.mint, 3.2)),
    at(165, 515, coinStack(110, 4)),
    at(440, 515, coinStack(110, 2)),
    at(447, 420, coin(100)),
    spark(120, 200, 26),
    spark(470, 150, 32),
  ]),

  investor_board_top_tip_1: picture(144, 144, () =>
    at(72, 72, tile(132, 'chart-column-big', metal.azure)),
  ),
  investor_board_top_tip_2: picture(144, 144, () =>
    at(72, 72, tile(132, 'copy-check', metal.mint)),
  ),
  investor_board_top_tip_3: picture(144, 144, () =>
    at(72, 72, tile(132, 'hand-coins', metal.gold)),
  ),

  contest_over: picture(
    361,
    360,
    contestOver(azureStage, { rim: metal.azure, hour: 0, minute: 0 }),
  ),
  contest_over_regular: picture(361, 360, contestOver(undefined, { hour: 0, minute: 0 })),
  ic_contst_winner_regular: picture(361, 360, (w, h) => [
    rays(w / 2, h * 0.48, 178, { colour: '#F5E6C2', fade: false, opacity: 1 }),
    stage(w / 2, h * 0.48, 135),
    ground(w / 2, h * 0.86, 200),
    at(w / 2, h * 0.5, emoji('trophy', 250)),
    confetti(w, h, {
      seed: 8,
      count: 34,
      size: 14,
      // Centred on the middle of the picture, (180.5, 180), like the trophy, and not on the stage,
      // which sits higher at 360 * 0.48 = 172.8. The point (180.5, 60) is 120 away and fails the
      // test.
      keep: (x, y) => Math.hypot(x - w / 2, y - h / 2) < 110,
    }),
  ]),

  ic_contest_trade: picture(
    205,
    186,
    contestTrade(undefined, candlesAlong([0.15, 0.45, 0.35, 0.9], 8, { seed: 2 })),
  ),
  ic_contest_trade_event: picture(
    205,
    186,
    contestTrade(azureStage, candlesAlong([0.3, 0.7, 0.4, 0.85], 8, { seed: 6 })),
  ),
  ic_join_contest: picture(
    205,
    204,
    joinContest(undefined, () => ''),
  ),
  ic_join_contest_event: picture(
    205,
    204,
    joinContest(azureStage, () => [
      at(34, 60, coin(44, { face: '1', tone: 'azure' })),
      at(170, 56, coin(44, { face: '2', tone: 'coral' })),
    ]),
  ),
  ic_contest_win_prize: picture(205, 205, () => [
    stage(102, 102, 96),
    ground(102, 176, 130),
    at(102, 106, emoji('wrapped-gift', 130)),
    at(160, 150, coin(58)),
    spark(40, 50, 14),
    spark(160, 46, 18),
  ]),
  ic_contest_win_prize_event: picture(205, 205, () => [
    stage(102, 102, 96, azureStage),
    ground(102, 176, 130),
    at(102, 100, emoji('trophy', 138)),
    at(52, 160, noteFan(70, { value: '100', count: 2 })),
    spark(44, 50, 14),
    spark(162, 56, 18),
  ]),

  ic_env_sad: picture(360, 360, () => [
    stage(180, 180, 160, azureStage),
    ground(180, 306, 230),
    at(180, 190, emoji('envelope', 280, { light: 1.02 })),
    at(180, 205, [
      circle(-38, 0, 11, { fill: '#4A3F6B' }),
      circle(38, 0, 11, { fill: '#4A3F6B' }),
      path('M-30 48Q0 22 30 48', {
        fill: 'none',
        stroke: '#4A3F6B',
        strokeWidth: 9,
        strokeLinecap: 'round',
      }),
    ]),
    at(246, 236, emoji('droplet', 42)),
  ]),
  illustration_docs: picture(360, 360, () => [
    stage(180, 180, 160),
    ground(180, 310, 220),
    at(205, 165, paper(170, 220, statement), { rotate: 10 }),
    at(160, 175, paper(170, 220, statement), { rotate: -8 }),
    at(225, 250, emoji('left-speech-bubble', 130, { hue: -45, saturation: 2.4 })),
    at(225, 246, [
      circle(-24, 0, 7, { fill: '#FFFFFF' }),
      circle(0, 0, 7, { fill: '#FFFFFF' }),
      circle(24, 0, 7, { fill: '#FFFFFF' }),
    ]),
  ]),

  ic_closed_account: picture(391, 390, () => [
    stage(195, 195, 175, greyStage),
    ground(195, 335, 260),
    at(195, 190, emoji('file-folder', 280)),
    at(195, 215, lock(120, { tone: metal.graphite })),
  ]),
  ic_metatrader_prepare: picture(391, 390, () => [
    stage(195, 195, 175),
    at(195, 195, laptop(330, { screen: (w, h) => tradingScreen(w, h, { dark: true }) })),
    at(285, 270, emoji('gear', 120)),
    at(290, 110, emoji('hourglass-not-done', 100), { rotate: 10 }),
  ]),

  ic_cards_front: picture(421, 273, () => at(210, 136, bankCard(408, { tone: metal.azure }))),
  ic_cards_back: picture(421, 273, () =>
    at(210, 136, bankCard(408, { side: 'back', tone: metal.azure })),
  ),

  illustration_bonus_sheet: picture(763, 660, () => [
    stage(381, 330, 290),
    ground(381, 585, 460),
    at(381, 380, emoji('wrapped-gift', 370, { hue: 170 })),
    at(250, 180, coin(130)),
    at(535, 170, coin(150, { face: '+%', tone: 'mint' })),
    at(385, 110, noteFan(150, { value: '100', count: 2 })),
    at(585, 578, coinStack(130, 4)),
    at(180, 578, coinStack(130, 2)),
    spark(150, 290, 26),
    spark(640, 330, 32),
  ]),
  illustration_fix_rate: picture(763, 660, () => [
    stage(381, 330, 290, mintStage),
    ground(381, 560, 460),
    at(381, 250, trend([0.5, 0.5], 430, 2, { area: false, dot: false, thick: 0.01 })),
    at(225, 330, coin(230)),
    at(540, 330, coin(230, { face: '₹', tone: 'azure' })),
    at(381, 300, text('=', 120, { fill: '#318267', weight: 800 })),
    at(381, 480, lock(190)),
  ]),

  meta_trader_logo: picture(96, 96, () =>
    at(48, 48, [
      solid(box(-45, -45, 90, 90, 24), linear(metal.azure, 50), { depth: 5 }),
      at(
        -32,
        -30,
        candles(
          [
            { open: 0.2, close: 0.55, low: 0.05, high: 0.7 },
            { open: 0.65, close: 0.35, low: 0.2, high: 0.8 },
            { open: 0.4, close: 0.9, low: 0.3, high: 1 },
          ],
          64,
          60,
          { up: '#FFFFFF', down: '#BFE0FF', round: 3 },
        ),
      ),
    ]),
  ),
  ic_coin: picture(97, 96, () => at(48, 47, coin(92, { face: 'crown' }))),
  ic_medal: picture(144, 143, () =>
    at(72, 71, rosette(164, { tone: ['#5B9BF5', '#2B7BEA', '#1450A8'], tails: false })),
  ),
  ic_medal_regular: picture(193, 190, () =>
    at(96, 95, rosette(220, { tone: ['#DDB155', '#B98530', '#8A5C1C'], tails: false })),
  ),

  ic_disqualified: picture(283, 282, (w, h) => [
    disqualified(w, h),
    at(
      w * 0.42,
      h * 0.46,
      solid(box(-52, -74, 104, 148, 16), linear(metal.coral, 50), { depth: 8 }),
      { rotate: -12 },
    ),
    at(w * 0.66, h * 0.62, badge(104, 'ban', metal.graphite, 2.6)),
  ]),
  ic_disqualified_2: picture(282, 282, (w, h) => [
    disqualified(w, h),
    at(w * 0.5, h * 0.49, emoji('trophy', 170, { saturation: 0.12 })),
    at(w * 0.68, h * 0.68, badge(92, 'x', metal.coral)),
  ]),
  ic_empty_archive_accounts: picture(384, 384, () => [
    stage(192, 192, 170, greyStage),
    ground(192, 322, 250),
    at(192, 205, [
      solid(box(-110, -40, 220, 150, 18), linear(['#E7BE7A', '#BD8842'], 80), { depth: 10 }),
      solid(box(-128, -96, 256, 66, 16), linear(['#F5D49A', '#D6A35A'], 80), { depth: 9 }),
      rect(-36, -6, 72, 26, { r: 13, fill: '#8A6534' }),
    ]),
    path('M150 86q10 -20 0 -38M192 80q12 -22 0 -44M234 86q10 -20 0 -38', {
      fill: 'none',
      stroke: '#CFC8B8',
      strokeWidth: 8,
      strokeLinecap: 'round',
    }),
  ]),

  illustration_all_contests_widget: picture(414, 459, () => [
    stage(212, 270, 190),
    at(212, 420, [
      solid(box(-75, -110, 150, 180, 12), linear(metal.gold, 80), { depth: 8 }),
      solid(box(-195, -60, 120, 130, 12), linear(metal.silver, 80), { depth: 8 }),
      solid(box(75, -40, 120, 110, 12), linear(metal.bronze, 80), { depth: 8 }),
      at(0, -30, text('1', 84, { fill: '#FFFFFF', weight: 800 })),
      at(-135, 0, text('2', 64, { fill: '#FFFFFF', weight: 800 })),
      at(134, 10, text('3', 56, { fill: '#FFFFFF', weight: 800 })),
    ]),
    at(212, 195, emoji('trophy', 240)),
    at(60, 308, coin(92)),
    confetti(414, 240, {
      seed: 3,
      count: 22,
      size: 15,
      // The disc shares its centre with the trophy, and 110 is just under half the trophy's 240.
      // Its lower part reaches y 305, but the confetti is given a height of only 240, so the test
      // has no bearing below that. The podium further down stays out of the confetti's area.
      keep: (x, y) => Math.hypot(x - 212, y - 195) < 110,
    }),
  ]),
  illustration_bonus_111: picture(432, 476, () => [
    stage(250, 300, 180),
    at(245, 355, emoji('wrapped-gift', 270, { hue: 175 })),
    at(230, 160, noteFan(210, { value: '111', count: 3 }), { rotate: -6 }),
    at(90, 300, coin(96)),
    at(375, 250, coin(78)),
    at(100, 440, coinStack(110, 3)),
    spark(70, 190, 22),
    spark(385, 100, 26),
  ]),
  // Without letters or numerals: it is turned over in Arabic.
  illustration_deposit_bonus: picture(480, 282, () => [
    stage(300, 170, 150),
    at(300, 130, noteFan(190)),
    at(300, 210, wallet(290)),
    at(110, 210, coin(92, { face: 'crown' })),
    at(66, 120, coin(56, { face: 'crown' })),
    at(430, 70, coin(64, { face: 'crown', tone: 'mint' })),
    spark(140, 90, 20),
  ]),
  ic_twofa_alert: picture(519, 519, () => [
    stage(259, 259, 225, coralStage),
    ground(259, 470, 260),
    at(
      259,
      255,
      shield(380, { sign: 'triangle-alert', tone: metal.orange, rim: metal.silver, width: 2.2 }),
    ),
  ]),
  deposit_fail: picture(541, 540, () => [
    stage(270, 270, 235, coralStage),
    ground(270, 455, 350),
    at(255, 250, bankCard(360, { tone: metal.graphite }), { rotate: -9 }),
    at(380, 370, badge(170, 'x', metal.coral)),
  ]),
  deposite_pending: picture(544, 540, () => [
    stage(272, 270, 235),
    ground(272, 460, 350),
    at(250, 235, bankCard(350, { tone: metal.gold }), { rotate: -9 }),
    at(370, 365, clock(200, { hour: 300, minute: 90 })),
    at(120, 400, emoji('gear', 100)),
    spark(430, 140, 24),
  ]),
  // The buttons of its card reach into the lower left corner.
  illustration_gift_widget: picture(570, 510, () => [
    stage(378, 266, 186, ['#E2D2FF', '#CFE4FF']),
    ground(390, 478, 330),
    at(372, 326, emoji('wrapped-gift', 284, { hue: 218, saturation: 0.85 })),
    at(372, 124, emoji('crown', 164), { rotate: -8 }),
    at(502, 402, emoji('wrapped-gift', 146)),
    at(216, 268, coin(92, { face: 'crown' })),
    at(508, 214, coin(82, { face: 'crown' })),
    at(236, 150, coin(60, { face: 'crown' })),
    spark(270, 84, 22),
    spark(528, 120, 20),
  ]),
  illustration_post_deposit: picture(601, 601, () => [
    stage(300, 300, 255, mintStage),
    ground(300, 530, 330),
    at(
      270,
      285,
      paper(290, 370, (w, h) => [
        at(w / 2, h * 0.2, coin(96)),
        at(w * 0.14, h * 0.4, writing(w * 0.72, [1, 0.8, 0.9], { gap: 36 })),
        at(w / 2, h * 0.83, text('$100', 52, { fill: '#318267', weight: 800 })),
      ]),
      { rotate: -5 },
    ),
    at(420, 420, emoji('hourglass-not-done', 190), { rotate: 6 }),
  ]),
  illustration_error: picture(762, 762, () => [
    blob(381, 381, 300, coralStage, 40),
    ground(381, 650, 380),
    at(381, 365, [
      solid(
        'M-28 -200Q0 -248 28 -200L232 168Q256 214 204 214H-204Q-256 214 -232 168Z',
        linear(['#FFD98A', '#FFA425', '#E2740A'], 60),
        { depth: 24 },
      ),
      solid(box(-24, -90, 48, 170, 24), linear(['#FFFFFF', '#FFF1DA'], 90), { depth: 6 }),
      solid(disc(28, 0, 138), linear(['#FFFFFF', '#FFF1DA'], 90), { depth: 6 }),
    ]),
    spark(150, 220, 30, '#F6AFAD'),
    spark(620, 240, 38, '#F6AFAD'),
    circle(625, 520, 16, { fill: '#F38B88' }),
  ]),
  illustration_deposit_bonus_75: picture(806, 395, () => [
    stage(520, 240, 215),
    at(500, 240, emoji('money-bag', 270)),
    at(690, 290, emoji('wrapped-gift', 190, { hue: 170 })),
    at(300, 300, noteFan(210, { value: '100', count: 3 })),
    at(640, 110, coin(130, { face: '+%', tone: 'mint' })),
    at(370, 120, coin(84)),
    at(760, 130, coin(60)),
    at(180, 220, coin(58)),
    spark(250, 150, 22),
    spark(560, 50, 20),
  ]),
  illustration_zuziziro_banner: picture(1029, 600, () => [
    blob(515, 300, 275, ['#F3EAFF', '#DCE9FF'], 10),
    ground(515, 545, 820),
    at(515, 350, emoji('wrapped-gift', 350, { hue: 218, saturation: 0.85 })),
    at(515, 110, emoji('crown', 200), { rotate: -6 }),
    at(250, 400, emoji('shopping-bags', 250)),
    at(785, 410, emoji('headphone', 220)),
    at(130, 240, coin(110, { face: 'crown' })),
    at(880, 200, coin(130, { face: 'crown' })),
    at(330, 180, coin(80, { face: 'crown' })),
    at(720, 240, coin(60, { face: 'crown' })),
    spark(240, 110, 26),
    spark(780, 90, 30),
  ]),
};
