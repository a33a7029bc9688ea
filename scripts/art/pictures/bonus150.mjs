/*
 * Composes the artwork for a bonus programme out of shared drawing helpers and exports it as three
 * maps from key to picture: lesson illustrations, bonus pictures and assorted icons. A picture is
 * given a width, a height and a function that returns nested lists of shapes; later shapes are
 * painted over earlier ones, so list order is layer order. Helpers near the top build parts such
 * as phone screens, trades and coin rows. The maps are evaluated as the module loads, so a helper
 * they call directly must be declared above them. The figures printed on the screens are plain
 * text that must be kept in agreement by hand.
 */
import { mark } from '../lib/brand.mjs';
import { metal, palette } from '../lib/palette.mjs';
import { picture } from '../lib/picture.mjs';
import { backdrop, confetti, ground, halo, rays, spark, stage } from '../lib/scenery.mjs';
import { box, disc, solid } from '../lib/solid.mjs';
import {
  at,
  circle,
  ellipse,
  emoji,
  flag,
  glyph,
  linear,
  modelled,
  path,
  radial,
  rect,
  text,
} from '../lib/svg.mjs';
import {
  arrow,
  candles,
  candlesAlong,
  card,
  grid,
  market,
  tradingScreen,
} from '../objects/charts.mjs';
import { laptop, phone } from '../objects/devices.mjs';
import {
  bars,
  calendar,
  field,
  instrument,
  lessonChart,
  pair,
  quote,
  sign,
  stepMark,
  terminal,
} from '../objects/lessons.mjs';
import { coin, coinStack, goldBar, goldPile, noteFan, rosette } from '../objects/money.mjs';
import { badge, lock } from '../objects/signs.mjs';

/**
 * Dark pair of tones shared by the disqualified banner and the solid $150 banner, so a change here
 * alters both.
 */
const night = ['#3A3226', '#262119'];

/**
 * The outline is centred on the origin and scales with size: it is exactly size tall and 0.6 of
 * size wide. bolt(108) therefore spans -54 to 54 down and -32.4 to 32.4 across, which just fits
 * the 70 by 114 flash picture when placed at 35, 57. A caller can pass three other tones, as the
 * greyed bolt of the disqualified mark does.
 */
const bolt = (size, tone = ['#FFF0B5', '#FFC93C', '#F08A12']) =>
  solid(
    `M${size * 0.1} ${-size * 0.5}L${-size * 0.3} ${size * 0.07}H${-size * 0.04}L${-size * 0.12} ${size * 0.5}L${size * 0.3} ${-size * 0.1}H${size * 0.03}Z`,
    linear(tone, 75),
    { depth: size * 0.035 },
  );

/**
 * Each entry is x, y, size, face and an optional tone, with x and y naming the coin's centre. List
 * order decides overlap: in the strip of seven coins the 150 coin covers its left neighbour, while
 * the next coin, listed after it, covers part of its right edge.
 */
const coinsInRow = (list) =>
  list.map(([x, y, size, face, tone]) => at(x, y, coin(size, { face, tone })));

/** Drums of a slot machine with the given signs. */
const drums = (width, signs) => {
  // The height follows from the width, so the caller must pick a width whose 0.49 fits the canvas:
  // 286 gives about 140 in a picture 144 high, and 236 gives about 116 in one 120 high.
  const h = width * 0.49;
  // The drums share the middle 78% of the width, however many signs there are. With width 286 and
  // three signs a step is 74.36.
  const step = (width * 0.78) / signs.length;
  // The gold cabinet has to come first, since the drums are painted on top of it.
  return [
    solid(box(-width / 2, -h / 2, width, h, h * 0.22), linear(metal.gold, 80), {
      depth: h * 0.06,
    }),
    signs.map((value, i) => {
      // Starts at minus half of that 78%, which keeps the row centred. For width 286 the middle
      // drum begins at -111.54 + 74.36 = -37.18, and half a step further its sign lands on 0.
      const x = -width * 0.39 + step * i;
      // A drum fills 90% of its step and leaves 5% free on either side, so neighbours stand a
      // tenth of a step apart. The grey ends of the vertical gradient make the flat rectangle look
      // round.
      return [
        rect(x + step * 0.05, -h * 0.32, step * 0.9, h * 0.64, {
          r: h * 0.1,
          fill: linear(['#B9B2A3', '#FFFFFF 0.25', '#FFFFFF 0.75', '#B9B2A3'], 90),
        }),
        at(x + step / 2, 0, text(value, h * 0.42, { weight: 800 })),
      ];
    }),
  ];
};

/**
 * The art is placed in the coordinates of the 540 square, whose middle is 270, 270, and is painted
 * over the round stage. Passing undefined for the colours leaves them to stage.
 */
const sheetPicture = (colours, art) =>
  picture(540, 540, () => [stage(270, 270, 235, colours), art]);

/**
 * Lays the background, rays and ground before the art, as the backdrop would otherwise cover it.
 * The art is a ready list in coordinates of the 1125 by 540 canvas, not a function of the size, so
 * changing the canvas means moving the art in each lesson that uses it.
 */
const heroOfLesson = (colours, art) =>
  picture(1125, 540, (w, h) => [
    backdrop(w, h, colours, 40),
    rays(w / 2, h / 2, 680, { count: 22, opacity: 0.55 }),
    ground(w / 2, h * 0.93, 760),
    art,
  ]);

/**
 * Takes the icon first and returns a function of the width, the form in which the terminal screens
 * here hand over their titles. The icon stays at a fixed place while the bar beside it scales with
 * the width.
 */
const head = (icon) => (w) => [
  at(190, 182, icon),
  bars(w * 0.27, 172, w * 0.4, [1], { fill: '#4A4A4A', thick: 24 }),
];

/**
 * Returns a drawing function for picture, so one layout serves both systems: 'keys' for the
 * Android pictures and 'bar' for the iOS ones. Those pictures differ in height, 2193 against 2142,
 * yet the content keeps the same vertical positions.
 */
const loginScreen = (system) => (w, h) =>
  terminal(w, h, {
    system,
    title: head(mark(76)),
    // Widths derive from sw, the width passed in for the content, while vertical places are fixed
    // numbers. Shapes inside a field are measured from that field's own top left corner. The last
    // argument of field is its step number: the search, user and key fields carry 1 to 3, and the
    // log-in button, being a plain rectangle, gets its 4 from stepMark, painted after it.
    content: (sw) => [
      field(
        50,
        60,
        sw - 100,
        150,
        [
          at(80, 75, glyph('search', 60, { stroke: '#8D93A5' })),
          bars(150, 64, 360, [1], { fill: '#4A4A4A', thick: 24 }),
        ],
        1,
      ),
      at(sw / 2, 450, mark(250)),
      bars(sw / 2 - 190, 610, 380, [1], { fill: '#D5D8E2', thick: 22 }),
      field(
        50,
        720,
        sw - 100,
        190,
        [
          at(90, 95, glyph('user-round', 70, { stroke: palette.azure })),
          at(170, 96, text('50012345', 62, { anchor: 'start' })),
        ],
        2,
      ),
      field(
        50,
        960,
        sw - 100,
        190,
        [
          at(90, 95, glyph('key-round', 70, { stroke: palette.azure })),
          [0, 1, 2, 3, 4, 5, 6, 7].map((i) => circle(190 + i * 46, 95, 14, { fill: palette.ink })),
          at(sw - 220, 95, glyph('eye', 66, { stroke: '#8D93A5' })),
        ],
        3,
      ),
      bars(60, 1218, 440, [1], { thick: 20 }),
      rect(sw - 180, 1196, 124, 66, { r: 33, fill: palette.mint }),
      circle(sw - 90, 1229, 26, { fill: '#FFFFFF' }),
      rect(50, 1350, sw - 100, 160, { r: 80, fill: linear(metal.azure, 60) }),
      at(sw / 2, 1430, glyph('log-in', 84)),
      at(sw - 70, 1356, stepMark(4)),
    ],
  });

/**
 * Each row holds an icon, two prices with the lower first, and whether the price is rising. The
 * first row feeds the story told by the next screen: its 1.0842 and 1.0844 reappear on the two
 * buttons of the order screen, so they must be changed together.
 */
const quotes = [
  [pair('eu', 'us', 86), ['1.0842', '1.0844'], true],
  [pair('gb', 'us', 86), ['1.2715', '1.2718'], true],
  [pair('us', 'jp', 86), ['148.21', '148.24'], false],
  [sign('bitcoin', metal.orange), ['97,240', '97,310'], true],
  [at(0, 0, goldBar(92)), ['2,641.5', '2,641.9'], true],
  [sign('droplet', metal.graphite), ['71.08', '71.12'], false],
  [pair('au', 'us', 86), ['0.6520', '0.6522'], true],
];

/**
 * Both systems draw the same shared rows; just the terminal's system setting differs between them.
 */
const quotesScreen = (system) => (w, h) =>
  terminal(w, h, {
    system,
    tab: 0,
    // The title is a function because the bars scale with the width and the plus is held 90 from
    // the right edge.
    title: (sw) => [
      bars(sw * 0.16, 172, sw * 0.3, [1], { fill: '#4A4A4A', thick: 24 }),
      at(sw - 90, 182, glyph('plus', 66, { stroke: palette.azure, width: 2.6 })),
    ],
    // Rows are 172 high and start 196 apart, which leaves a gap of 24. The seventh row starts at
    // 240 + 6 * 196 = 1416 and ends at 1588, so another row would reach 1784. Just the first row
    // is given a step number, the one the reader is to tap after the search; the others pass
    // undefined. The value i + 3 gives each row a number of its own.
    content: (sw) => [
      field(
        50,
        50,
        sw - 100,
        140,
        [
          at(80, 70, glyph('search', 60, { stroke: '#8D93A5' })),
          bars(150, 60, 300, [1], { thick: 22 }),
        ],
        1,
      ),
      quotes.map(([icon, prices, rising], i) =>
        field(
          50,
          240 + i * 196,
          sw - 100,
          172,
          quote(sw - 100, icon, prices, rising, i + 3),
          i === 0 ? 2 : undefined,
        ),
      ),
    ],
  });

/**
 * Placed by the field's own coordinates, though sw is the width of the whole screen: the field is
 * sw - 100 wide, so its middle is (sw - 100) / 2, and the plus at sw - 250 stands 150 from its
 * right edge.
 */
const stepper = (sw, value) => [
  at(120, 95, glyph('minus', 66, { stroke: palette.azure, width: 2.8 })),
  at((sw - 100) / 2, 96, text(value, 76, { weight: 800 })),
  at(sw - 250, 95, glyph('plus', 66, { stroke: palette.azure, width: 2.8 })),
];

/**
 * Shows one order whose numbers belong together: the price in the title, the lower and upper
 * limits in the two small fields, and the lines drawn for them in the chart. Changing one of them
 * means working out the chart's last point again.
 */
const orderScreen = (system) => (w, h) =>
  terminal(w, h, {
    system,
    // The price equals the lower one in the first row of the quotes, so the reader meets the same
    // figure after tapping that row.
    title: (sw) => [
      at(210, 182, pair('eu', 'us', 100)),
      at(310, 182, text('1.0842', 60, { anchor: 'start', weight: 800 })),
      at(sw - 160, 182, text('+0.4%', 42, { fill: market.up })),
    ],
    // The chart is 540 high and starts at 40; its lines at 160 and 480 stand for 1.0920 and
    // 1.0790. The title's 1.0842 is 0.0052 / 0.0130 = 0.4 of the way up between them, at 480 - 0.4
    // * 320 = 352, and 1 - (352 - 40) / 540 gives the last course value, 0.42. Paired boxes are
    // (sw - 130) / 2 wide: margins of 50 at both sides plus a gap of 30 make the 130, so the right
    // box starts 80 beyond the left box's width.
    content: (sw) => [
      field(50, 50, sw - 100, 190, stepper(sw, '0.01'), 1),
      field(50, 290, sw - 100, 620, [
        at(30, 40, [
          grid(sw - 160, 540, { columns: 6, rows: 5 }),
          // Ends at the price in the title, as the prices of the two lines have it.
          candles(candlesAlong([0.3, 0.52, 0.4, 0.6, 0.34, 0.42], 20, { seed: 5 }), sw - 160, 540, {
            round: 4,
          }),
        ]),
        rect(30, 160, sw - 160, 5, { fill: market.up }),
        rect(30, 480, sw - 160, 5, { fill: market.down }),
      ]),
      field(
        50,
        960,
        (sw - 130) / 2,
        180,
        [
          at(70, 90, badge(80, 'shield', metal.coral, 2.4)),
          at(140, 90, text('1.0790', 54, { anchor: 'start', fill: market.down })),
        ],
        2,
      ),
      field(
        80 + (sw - 130) / 2,
        960,
        (sw - 130) / 2,
        180,
        [
          at(70, 90, badge(80, 'flag', metal.mint, 2.4)),
          at(140, 90, text('1.0920', 54, { anchor: 'start', fill: market.up })),
        ],
        3,
      ),
      rect(50, 1240, (sw - 130) / 2, 230, { r: 40, fill: linear(metal.coral, 60) }),
      at(50 + (sw - 130) / 4, 1310, glyph('trending-down', 84, { width: 2.6 })),
      at(50 + (sw - 130) / 4, 1406, text('1.0842', 58, { fill: '#FFFFFF' })),
      rect(80 + (sw - 130) / 2, 1240, (sw - 130) / 2, 230, {
        r: 40,
        fill: linear(metal.mint, 60),
      }),
      at(80 + ((sw - 130) * 3) / 4, 1310, glyph('trending-up', 84, { width: 2.6 })),
      at(80 + ((sw - 130) * 3) / 4, 1406, text('1.0844', 58, { fill: '#FFFFFF' })),
      at(sw - 66, 1244, stepMark(4)),
    ],
  });

/**
 * The three amounts must add up: 150.00 + 1.24 = 151.24. The same +$1.24 is written again in the
 * titles and position rows of the two screens that use this block. Rows lie 100 apart, and the
 * placeholder bars shorten by a fifth of full length per row, to 1, 0.8 and 0.6.
 */
const balance = (sw) =>
  field(
    50,
    50,
    sw - 100,
    330,
    [
      ['wallet', '$150.00', palette.ink],
      ['chart-pie', '$151.24', palette.ink],
      ['trending-up', '+$1.24', market.up],
    ].map(([name, value, tone], i) => [
      at(80, 66 + i * 100, glyph(name, 56, { stroke: '#8D93A5' })),
      bars(136, 54 + i * 100, 240, [1 - i * 0.2], { thick: 22 }),
      at(sw - 140, 66 + i * 100, text(value, 50, { anchor: 'end', fill: tone })),
    ]),
  );

/**
 * Draws one open trade at height y. The tone depends on the first character of the profit text:
 * '+$1.24' is shown in the rising tone, and a text without a leading plus, even a zero, in the
 * falling one. The step may be left out, as the closing screen does when the row is mere
 * background.
 */
const position = (sw, y, icon, volume, profit, step) =>
  field(
    50,
    y,
    sw - 100,
    200,
    [
      at(96, 100, icon),
      at(180, 70, text(volume, 46, { anchor: 'start' })),
      bars(180, 118, 300, [1], { thick: 20 }),
      at(
        sw - 150,
        100,
        text(profit, 56, {
          anchor: 'end',
          fill: profit.startsWith('+') ? market.up : market.down,
          weight: 800,
        }),
      ),
    ],
    step,
  );

/**
 * Takes the size directly instead of a system, since the lesson has this step for iOS alone; the
 * same holds for the closing screen after it.
 */
const positionsScreen = (w, h) =>
  terminal(w, h, {
    system: 'bar',
    tab: 2,
    // The total repeats the profit of the single position below, as there is no other trade to add
    // to it.
    title: (sw) => at(sw / 2, 182, text('+$1.24', 66, { fill: market.up, weight: 800 })),
    // The position ends at 640, and the hand centred at 750 points up at it. In the chart the
    // entry line lies at 370, which is 1 - (370 - 40) / 480, or about 0.31 of the height. The
    // course ends at 0.85, well above it, in keeping with the profit shown. Moving the line above
    // the last candle would contradict the plus sign.
    content: (sw) => [
      balance(sw),
      position(sw, 440, pair('eu', 'us', 100), '0.01', '+$1.24', 1),
      at(sw * 0.62, 750, emoji('backhand-index-pointing-up', 240), { rotate: -12 }),
      field(50, 920, sw - 100, 560, [
        at(30, 40, [
          grid(sw - 160, 480, { columns: 6, rows: 4 }),
          candles(
            candlesAlong([0.2, 0.35, 0.3, 0.62, 0.55, 0.85], 20, { seed: 8 }),
            sw - 160,
            480,
            { round: 4 },
          ),
        ]),
        rect(30, 370, sw - 160, 5, { fill: palette.azure }),
        at(90, 372, badge(66, 'log-in', metal.azure, 2.6)),
      ]),
    ],
  });

/**
 * Continues the positions screen: the same balance and trade lie beneath a sheet that closes the
 * trade, and the button's step number is 2 because tapping the position was step 1.
 */
const closingScreen = (w, h) =>
  terminal(w, h, {
    system: 'bar',
    tab: 2,
    // Must match the title of the positions screen, as the reader sees the two one after the
    // other.
    title: (sw) => at(sw / 2, 182, text('+$1.24', 66, { fill: market.up, weight: 800 })),
    // The order makes the effect: first the old screen, then a translucent dark rectangle that
    // dims it, then the white sheet and its content at full brightness. The sheet begins at 720,
    // below the position's end at 640, so the dimmed trade stays visible above it.
    content: (sw) => [
      balance(sw),
      position(sw, 440, pair('eu', 'us', 100), '0.01', '+$1.24'),
      rect(0, 0, sw, 1700, { fill: '#262119', opacity: 0.35 }),
      path(box(0, 720, sw, 1500, [64, 64, 0, 0]), { fill: '#FFFFFF' }),
      rect(sw / 2 - 60, 752, 120, 12, { r: 6, fill: '#D5D8E2' }),
      at(sw / 2, 890, pair('eu', 'us', 130)),
      at(sw / 2, 1040, text('+$1.24', 100, { fill: market.up, weight: 800 })),
      bars(sw / 2 - 170, 1120, 340, [1], { thick: 24 }),
      rect(50, 1220, sw - 100, 170, { r: 85, fill: linear(metal.gold, 60) }),
      at(sw / 2, 1305, glyph('x', 96, { width: 3 })),
      at(sw - 74, 1226, stepMark(2)),
    ],
  });

/**
 * One picture for both systems: 'keys' and any other value choose between two body metals, button
 * colours and download icons, and the canvas is 975 or 978 high. The step mark and the pointing
 * hand come after the phone, so they lie over it.
 */
const installPicture = (system) =>
  picture(1029, system === 'keys' ? 975 : 978, (w, h) => [
    rect(0, 0, w, h, { r: 48, fill: linear(['#E4EAFF', '#C5D4FF'], 80) }),
    halo(w / 2, h * 0.5, 420, '#FFFFFF', 0.7),
    at(
      w / 2,
      h / 2 + 40,
      phone(1130, {
        light: true,
        body: system === 'keys' ? metal.graphite : metal.silver,
        // Most places are fractions of the screen's size, so the layout follows the phone when it
        // is resized. The chart in the app icon is drawn from its top left corner, and so the 132
        // by 124 candles are moved by -66 and -62 to sit in the middle. The two cards are 0.36 of
        // the width and centred at 0.28 and 0.72; they cover 0.10 to 0.46 and 0.54 to 0.90,
        // leaving equal margins.
        screen: (sw, sh) => [
          rect(0, 0, sw, sh, { fill: '#FFFFFF' }),
          at(sw / 2, sh * 0.26, [
            solid(box(-95, -95, 190, 190, 48), linear(metal.azure, 50), { depth: 10 }),
            at(
              -66,
              -62,
              candles(
                [
                  { open: 0.2, close: 0.55, low: 0.05, high: 0.7 },
                  { open: 0.65, close: 0.35, low: 0.2, high: 0.8 },
                  { open: 0.4, close: 0.9, low: 0.3, high: 1 },
                ],
                132,
                124,
                { up: '#FFFFFF', down: '#BFE0FF', round: 6 },
              ),
            ),
          ]),
          bars(sw / 2 - 130, sh * 0.39, 260, [1], { fill: '#4A4A4A', thick: 24 }),
          [0, 1, 2, 3, 4].map((i) => at(sw / 2 - 88 + i * 44, sh * 0.455, emoji('star', 44))),
          rect(sw * 0.12, sh * 0.52, sw * 0.76, 96, {
            r: 48,
            fill: linear(system === 'keys' ? metal.mint : metal.azure, 60),
          }),
          at(
            sw / 2,
            sh * 0.52 + 48,
            glyph(system === 'keys' ? 'download' : 'cloud-download', 62, { width: 2.6 }),
          ),
          [0, 1].map((i) =>
            at(
              sw * (0.28 + i * 0.44),
              sh * 0.75,
              card(
                sw * 0.36,
                sh * 0.2,
                (cw, ch) =>
                  at(
                    14,
                    18,
                    candles(
                      candlesAlong(i ? [0.8, 0.4, 0.6, 0.2] : [0.2, 0.6, 0.4, 0.9], 8, {
                        seed: i + 2,
                      }),
                      cw - 28,
                      ch - 36,
                      { round: 3 },
                    ),
                  ),
                { r: 24, fill: '#F4F6FA' },
              ),
            ),
          ),
        ],
      }),
    ),
    at(170, 300, stepMark(1, 150)),
    at(870, 640, emoji('backhand-index-pointing-left', 210)),
  ]);

/**
 * Shared by the calendar and the trade of the gold lesson, so the reader recognises the same
 * instrument in both.
 */
const goldIcon = at(0, 6, goldBar(88));
/**
 * Used at this size in the oil calendar and oil trade; the instruments picture scales it by 1.5 to
 * 126 instead of building a second one.
 */
const barrel = emoji('oil-drum', 84);

/**
 * A trade as the text beside it tells it: bought at one price, closed at another, with a stop loss. All
 * prices are those of the instrument.
 */
const trade =
  ({ icon, change, range: [low, high], course, bought, closed, stop, digits = 0, ...chart }) =>
  (w, h) => {
    // Equal minimum and maximum keep the number of decimals constant: with four digits 1.1 reads
    // 1.1000, and with none 100000 reads 100,000. A price finer than the given digits is rounded
    // in the label but not in its position.
    const shown = (price) =>
      price.toLocaleString('en', { minimumFractionDigits: digits, maximumFractionDigits: digits });
    // Turns a price into a share of the chart's height, 0 at low and 1 at high. In the gold trade,
    // with a range of 2985 to 3025, the purchase at 3000 becomes 15 / 40 = 0.375. The two ends of
    // the range must differ, or this divides by zero.
    const place = (price) => (price - low) / (high - low);
    // Position and label come from the same price, so a line cannot drift away from the number
    // written beside it.
    const level = (price, tone) => ({ value: place(price), tone, price: shown(price) });
    // Finds when the purchase happens, as a share of the course. The bought price must be in the
    // course exactly; otherwise the index is -1 and the mark falls before the start. The last
    // match counts: in the pullback lesson 18070 occurs at 2 and 6, and 6 / 8 = 0.75 puts the mark
    // on the recovery, not on the first climb.
    const entry = course.lastIndexOf(bought) / (course.length - 1);
    // The remaining options are spread last, so a lesson's own times or noise replace the
    // defaults. Without an icon, as in the pullback lesson, head is undefined and the change text
    // is not used. The five axis labels run from high down to low in quarters; 18000 to 18120
    // gives steps of 30. The closing line and its check mark have fixed tones, which suits a
    // purchase closed at a profit, and that mark stands at 0.96, so the course should end at the
    // closed price.
    return lessonChart(w, h, {
      head: icon && instrument(icon, shown(closed), change),
      course: course.map(place),
      prices: [0, 1, 2, 3, 4].map((i) => shown(high - ((high - low) * i) / 4)),
      times: ['13:00', '14:00', '15:00', '16:00', '17:00'],
      noise: 0.035,
      levels: [level(closed, market.up), level(bought, palette.azure), level(stop, market.down)],
      marks: [
        { time: entry, value: place(bought), sign: 'log-in', tone: metal.azure },
        { time: 0.96, value: place(closed), sign: 'check', tone: metal.mint },
      ],
      ...chart,
    });
  };

/**
 * Where a lesson has both an _android and an _ios key, the same builder is called with 'keys' or
 * 'bar'. In the trade lessons bought must be one of the course values and closed the last of them.
 * The news share, where given, lies a little before the purchase: 0.42 against 4 / 8 = 0.5 in the
 * gold trade.
 */
export const lessons = {
  local_bonus_150_lesson_day_one_1: heroOfLesson(
    ['#E4EAFF', '#A1BAFF'],
    [
      at(500, 275, phone(470, { light: true, screen: (w, h) => tradingScreen(w, h) }), {
        rotate: -7,
      }),
      at(700, 330, lock(230)),
      at(300, 350, mark(190), { rotate: -8 }),
      at(830, 160, coin(110)),
      at(250, 140, emoji('key', 130)),
      spark(900, 330, 30, '#FFFFFF'),
    ],
  ),
  local_bonus_150_lesson_day_one_4: heroOfLesson(
    ['#E6F5EF', '#85D8B9'],
    [
      at(560, 280, laptop(600, { screen: (w, h) => tradingScreen(w, h, { dark: true }) })),
      at(250, 350, arrow(190, metal.coral), { rotate: 180 }),
      at(875, 330, arrow(190, metal.mint)),
      at(900, 130, coin(100)),
      at(240, 150, rosette(150, { face: '1' })),
    ],
  ),
  local_bonus_150_lesson_day_one_2_android: installPicture('keys'),
  local_bonus_150_lesson_day_one_2_ios: installPicture('bar'),
  local_bonus_150_lesson_day_one_3_android: picture(1029, 2193, loginScreen('keys')),
  local_bonus_150_lesson_day_one_3_ios: picture(1029, 2142, loginScreen('bar')),
  local_bonus_150_lesson_day_one_5_android: picture(1029, 2193, quotesScreen('keys')),
  local_bonus_150_lesson_day_one_5_ios: picture(1029, 2193, quotesScreen('bar')),
  local_bonus_150_lesson_day_one_6_android: picture(1029, 2193, orderScreen('keys')),
  local_bonus_150_lesson_day_one_6_ios: picture(1029, 2115, orderScreen('bar')),
  local_bonus_150_lesson_day_one_7_ios: picture(1029, 2286, positionsScreen),
  local_bonus_150_lesson_day_one_8_ios: picture(1029, 2298, closingScreen),

  local_bonus_150_lesson_day_forex_1: picture(1029, 540, (w, h) => [
    backdrop(w, h, ['#E4EAFF', '#C5D4FF'], 40),
    ground(w / 2, 490, 720),
    at(330, 250, flag('eu', 290)),
    at(700, 250, flag('us', 290)),
    at(515, 250, badge(130, 'arrow-right-left', metal.gold, 2.6)),
    at(
      w / 2,
      462,
      card(330, 92, (cw, ch) => at(cw / 2, ch / 2, text('1.0842', 56, { weight: 800 })), {
        r: 46,
      }),
    ),
  ]),
  local_bonus_150_lesson_day_forex_2: picture(1029, 444, (w, h) =>
    calendar(w, h, [
      { time: '14:30', icon: flag('us', 72), forecast: '180', actual: '256', better: true },
      {
        time: '15:00',
        icon: flag('eu', 72),
        forecast: '2.1%',
        actual: '1.7%',
        better: false,
        weight: 2,
      },
      {
        time: '16:45',
        icon: flag('gb', 72),
        forecast: '50.2',
        actual: '51.9',
        better: true,
        weight: 2,
      },
    ]),
  ),
  local_bonus_150_lesson_day_forex_3: picture(1029, 165, (w, h) =>
    calendar(w, h, [
      { time: '12:00', icon: flag('eu', 80), forecast: '0.2%', actual: '0.5%', better: true },
    ]),
  ),
  local_bonus_150_lesson_day_forex_4: picture(
    1029,
    885,
    trade({
      icon: pair('eu', 'us', 92),
      change: '+0.3%',
      digits: 4,
      range: [1.096, 1.104],
      course: [1.0987, 1.0991, 1.0985, 1.099, 1.1, 1.1014, 1.1009, 1.1021, 1.103],
      bought: 1.1,
      closed: 1.103,
      stop: 1.097,
      news: 0.4,
      times: ['11:00', '12:00', '13:00', '14:00', '15:00'],
      seed: 4,
    }),
  ),
  local_bonus_150_lesson_day_two_forex_2: picture(1029, 735, (w, h) =>
    lessonChart(w, h, {
      course: [0.5, 0.86, 0.8, 0.45, 0.14, 0.2, 0.55, 0.85, 0.6, 0.16, 0.45],
      seed: 6,
      count: 34,
      noise: 0.04,
      zones: [
        { from: 0.78, to: 0.94, tone: market.down },
        { from: 0.06, to: 0.22, tone: market.up },
      ],
      prices: ['1.0900', '1.0875', '1.0850', '1.0825', '1.0800'],
      times: ['9:00', '11:00', '13:00', '15:00', '17:00'],
      marks: [
        { time: 0.705, value: 0.86, sign: 'arrow-down', tone: metal.coral },
        { time: 0.42, value: 0.12, sign: 'arrow-up', tone: metal.mint },
        { time: 0.905, value: 0.12, sign: 'arrow-up', tone: metal.mint },
      ],
    }),
  ),
  // Many small profits, and one move that takes them all.
  local_bonus_150_lesson_day_two_forex_3: picture(1029, 696, (w, h) =>
    lessonChart(w, h, {
      course: [0.4, 0.5, 0.46, 0.6, 0.56, 0.7, 0.66, 0.8, 0.78, 0.12, 0.18],
      seed: 9,
      count: 33,
      noise: 0.04,
      prices: ['1.1040', '1.1020', '1.1000', '1.0980', '1.0960'],
      times: ['9:00', '11:00', '13:00', '15:00', '17:00'],
      marks: [
        { time: 0.1, value: 0.66, sign: 'check', tone: metal.mint },
        { time: 0.3, value: 0.76, sign: 'check', tone: metal.mint },
        { time: 0.5, value: 0.86, sign: 'check', tone: metal.mint },
        { time: 0.9, value: 0.42, sign: 'x', tone: metal.coral },
      ],
    }),
  ),
  local_bonus_150_lesson_day_stocks_1: picture(1029, 321, (w, h) =>
    calendar(w, h, [
      {
        time: '16:30',
        icon: sign('building-2', metal.azure, 76),
        forecast: '$1.20',
        actual: '$1.40',
        better: true,
      },
      {
        time: '17:30',
        icon: sign('chart-candlestick', metal.mint, 76),
        forecast: '$100',
        actual: '$103',
        better: true,
      },
    ]),
  ),
  local_bonus_150_lesson_stocks_day_two_1: picture(1023, 645, (w, h) => [
    rect(2, 2, w - 4, h - 4, { r: 36, fill: '#FFFFFF', stroke: '#E3E6EE', strokeWidth: 4 }),
    at(50, 60, grid(w - 100, h - 160, { columns: 12, rows: 1, stroke: '#EEF0F5' })),
    [0, 4, 8, 12, 16, 20, 24].map((hour) =>
      at(
        50 + ((w - 100) * hour) / 24,
        h - 56,
        text(`${hour}:00`, 26, { fill: '#8D93A5', weight: 500 }),
      ),
    ),
    [
      ['jp', 2, 8, metal.coral],
      ['eu', 10, 18.5, metal.azure],
      ['us', 16.5, 23, metal.mint],
    ].map(([country, from, to, tone], i) => {
      // Maps hours to pixels with the same formula as the hour labels, 24 hours over the width
      // less two margins of 50. At w = 1023, the bar from 2 to 8 starts at 50 + 923 * 2 / 24,
      // about 127, and is about 231 wide. The gold strip below repeats 16.5 and a length of 2 by
      // hand, for the overlap of the second and third bars, 16.5 to 18.5; if those hours change,
      // it has to follow.
      const [x, width] = [50 + ((w - 100) * from) / 24, ((w - 100) * (to - from)) / 24];
      // The bars are 104 high and 145 apart. The flag sits 52 in from the left and 52 down, the
      // bar's corner radius, so it is centred in the round end.
      return [
        rect(x, 90 + i * 145, width, 104, { r: 52, fill: linear([tone[0], tone[1]], 0) }),
        at(x + 52, 142 + i * 145, flag(country, 84)),
      ];
    }),
    rect(50 + ((w - 100) * 16.5) / 24, 60, ((w - 100) * 2) / 24, h - 160, {
      fill: palette.gold,
      opacity: 0.22,
    }),
  ]),
  local_bonus_150_lesson_stocks_day_two_2: picture(1029, 573, (w, h) =>
    lessonChart(w, h, {
      course: [0.3, 0.34, 0.3, 0.62, 0.58, 0.8, 0.76, 0.92],
      seed: 3,
      prices: ['260', '250', '240', '230', '220'],
      times: ['16:30', '17:30', '18:30', '19:30'],
      levels: [{ value: 0.42, tone: palette.azure, price: '232' }],
      marks: [{ time: 0.42, value: 0.3, sign: 'log-in', tone: metal.azure }],
    }),
  ),
  local_bonus_150_lesson_stocks_indices_pullback: picture(
    1026,
    675,
    trade({
      range: [18000, 18120],
      course: [18004, 18040, 18070, 18100, 18084, 18062, 18070, 18092, 18110],
      bought: 18070,
      closed: 18110,
      stop: 18050,
      times: ['16:30', '17:00', '17:30', '18:00', '18:30'],
      seed: 5,
      count: 28,
    }),
  ),
  local_bonus_150_lesson_metals_oils_day_one_1: picture(1029, 348, (w, h) =>
    calendar(w, h, [
      { time: '15:30', icon: flag('us', 76), forecast: '4.1%', actual: '4.4%', better: false },
      { time: '15:31', icon: goldIcon, forecast: '2,993', actual: '3,000', better: true },
    ]),
  ),
  local_bonus_150_lesson_metals_oils_day_one_2: picture(
    1029,
    885,
    trade({
      icon: goldIcon,
      change: '+0.7%',
      range: [2985, 3025],
      course: [2994, 2997, 2993, 2996, 3000, 3009, 3006, 3014, 3020],
      bought: 3000,
      closed: 3020,
      stop: 2990,
      news: 0.42,
      seed: 7,
    }),
  ),
  local_bonus_150_lesson_metals_oils_day_two_1: picture(1029, 240, (w, h) =>
    calendar(w, h, [{ time: '17:30', icon: barrel, forecast: '-1M', actual: '-5M', better: true }]),
  ),
  local_bonus_150_lesson_metals_oils_day_two_2: picture(
    1029,
    885,
    trade({
      icon: barrel,
      change: '+1.1%',
      digits: 2,
      range: [74.4, 76],
      course: [74.84, 74.92, 74.8, 74.88, 75, 75.36, 75.24, 75.56, 75.8],
      bought: 75,
      closed: 75.8,
      stop: 74.6,
      news: 0.42,
      times: ['16:00', '17:00', '18:00', '19:00', '20:00'],
      seed: 12,
    }),
  ),
  local_bonus_150_lesson_metals_crypto_day_one_1: picture(
    1029,
    885,
    trade({
      icon: coin(88, { face: '₿', tone: 'orange' }),
      change: '+2.0%',
      range: [98500, 102500],
      course: [99500, 99800, 99400, 100000, 100900, 100500, 101500, 101200, 102000],
      bought: 100000,
      closed: 102000,
      stop: 99000,
      news: 0.35,
      noise: 0.06,
      seed: 10,
    }),
  ),
  local_bonus_150_lesson_metals_crypto_day_two_1: picture(
    1029,
    792,
    trade({
      icon: sign('activity', metal.violet, 88),
      change: '+0.5%',
      range: [992, 1008],
      course: [1001, 999, 1002, 1000, 998.5, 1001, 999.5, 1003, 1005],
      bought: 1000,
      closed: 1005,
      stop: 995,
      noise: 0.06,
      seed: 14,
    }),
  ),
};

/**
 * Moves the origin to the middle of a square picture, so the art must be drawn around 0, 0. That
 * is why the disqualified mark places its stage at 0, 0, where sheetPicture uses 270, 270. A 58
 * badge in a 60 square leaves a margin of 1 on each side.
 */
const dayMark = (size, art) => picture(size, size, () => at(size / 2, size / 2, art));
/**
 * Greyish stand for a metal, listed light to dark, which makes the closed lock look inactive
 * beside the gold open one.
 */
const dull = ['#E2DED4', '#C4BFB2', '#A09A8C'];

/**
 * Two coordinate systems are in use here: entries made with dayMark measure from the centre, those
 * made with picture or sheetPicture from the top left corner. The coin strips are 981 by 240, and
 * the keep test of the final one holds confetti between x 180 and 800, away from the outer coins.
 * In the banners the backdrop comes first and the coins late, so that they overlap the prize.
 */
export const bonus150 = {
  local_bonus_150_day_completed: dayMark(60, badge(58, 'check', metal.mint, 3.4)),
  local_bonus_150_day_not_completed: dayMark(60, badge(58, 'x', metal.coral, 3.4)),
  local_ic_widget_lock: dayMark(60, badge(58, 'lock', dull, 2.6)),
  local_ic_widget_lock_active: dayMark(78, badge(76, 'lock-open', metal.gold, 2.6)),
  local_bonus_150_type_forex: dayMark(72, pair('eu', 'us', 76)),
  local_bonus_150_type_stocks: dayMark(72, sign('building-2', metal.azure, 68)),
  local_bonus_150_type_metals: dayMark(72, at(0, 4, goldPile(76, {}))),
  local_bonus_150_type_crypto: dayMark(72, coin(68, { face: '₿', tone: 'orange' })),
  local_bonus_150_bg_steps: dayMark(
    144,
    solid(box(-66, -66, 132, 132, 40), linear(['#F0CD7C', '#D0A244', '#A87A2C'], 50), { depth: 9 }),
  ),
  local_bonus_150_flash: picture(70, 114, () => at(35, 57, bolt(108))),
  local_boost_img: dayMark(180, emoji('rocket', 168)),
  local_boosters_coin: dayMark(84, coin(80)),
  local_check_circle: picture(73, 72, () => at(36, 36, badge(70, 'check', metal.mint, 3.2))),

  local_bonus_150_claim_funds: sheetPicture(undefined, [
    ground(270, 458, 330),
    at(270, 280, emoji('money-bag', 310)),
    at(420, 400, badge(130, 'arrow-down-to-line', metal.mint, 2.6)),
    at(130, 440, coinStack(100, 4)),
  ]),
  local_bonus_150_sheet_cup: sheetPicture(undefined, [
    ground(270, 462, 330),
    at(270, 260, emoji('trophy', 330)),
    at(130, 420, coin(110)),
    at(415, 420, noteFan(130, { value: '150', count: 3 })),
  ]),
  local_bonus_150_sheet_fireworks: sheetPicture(
    ['#EEF2FF', '#C5D4FF'],
    [
      at(240, 300, emoji('party-popper', 330)),
      at(400, 400, coin(130, { face: '+15' })),
      confetti(540, 300, { seed: 4, count: 34, size: 20 }),
    ],
  ),
  local_bonus_150_sheet_gift: sheetPicture(
    ['#FDEEED', '#F9D2CF'],
    [
      ground(270, 462, 330),
      at(270, 280, emoji('wrapped-gift', 310)),
      at(425, 170, coin(120, { face: '%', tone: 'mint' })),
      at(110, 170, coin(74)),
      spark(160, 110, 24),
    ],
  ),
  local_bonus_150_sheet_thumbs_up: sheetPicture(
    ['#EAF8F2', '#C2EBDB'],
    [
      at(262, 270, emoji('thumbs-up', 320)),
      spark(120, 170, 28),
      spark(420, 130, 36),
      at(410, 420, badge(120, 'trending-up', metal.mint, 2.6)),
    ],
  ),

  local_bonus_150_coins: picture(981, 240, () =>
    coinsInRow([
      [110, 160, 90, '$'],
      [230, 130, 130, '$'],
      [370, 120, 160, '$'],
      [490, 116, 210, '150'],
      [615, 120, 160, '$'],
      [752, 130, 130, '$'],
      [872, 160, 90, '$'],
    ]),
  ),
  local_bonus_150_coin_image_final: picture(981, 240, () => [
    rays(490, 120, 330, { colour: '#F5E6C2', fade: false, opacity: 1, count: 18 }),
    coinsInRow([
      [215, 150, 120, '$'],
      [766, 150, 120, '$'],
      [340, 122, 170, '$'],
      [640, 122, 170, '$'],
    ]),
    at(490, 120, badge(206, 'check', metal.mint, 3)),
    spark(120, 90, 24),
    spark(862, 84, 28),
  ]),
  local_bonus_150_final: picture(981, 240, () => [
    at(490, 120, noteFan(250, { value: '150', count: 3 })),
    coinsInRow([
      [250, 150, 130, '$'],
      [735, 150, 130, '$'],
      [140, 176, 80, '$'],
      [846, 176, 80, '$'],
    ]),
    confetti(981, 240, { seed: 9, count: 50, size: 18, keep: (x) => x > 180 && x < 800 }),
  ]),

  local_bonus_150_disqualified: dayMark(300, [
    stage(0, 0, 135, ['#FDEEED', '#F9D2CF']),
    at(-10, -6, bolt(190, ['#E2DED4', '#B9B4A6', '#8E887A'])),
    at(64, 66, badge(92, 'ban', metal.coral, 2.6)),
  ]),
  local_bonus_disqualified: picture(1125, 540, (w, h) => [
    backdrop(w, h, night, 90),
    halo(w / 2, 280, 330, '#F15A54', 0.35),
    ground(w / 2, 480, 460, 0.6),
    at(
      w / 2 - 10,
      265,
      solid(box(-110, -160, 220, 320, 34), linear(metal.coral, 50), { depth: 16 }),
      { rotate: -10 },
    ),
    at(w / 2 + 130, 370, badge(160, 'ban', metal.graphite, 2.6)),
    at(300, 360, coin(110, { tone: 'graphite' })),
    at(830, 200, coin(90, { tone: 'graphite' })),
  ]),
  local_bonus_150_solid_image: picture(1125, 390, (w, h) => [
    backdrop(w, h, night, 90),
    rays(w / 2, 200, 620, { count: 22, colour: '#D0AB50', opacity: 0.35 }),
    halo(w / 2, 210, 330, '#D0AB50', 0.55),
    at(w / 2, 200, text('$150', 210, { fill: linear(metal.gold, 80), weight: 800 })),
    coinsInRow([
      [190, 260, 120, '$'],
      [330, 110, 76, '$'],
      [930, 260, 130, '$'],
      [800, 104, 80, '$'],
      [70, 120, 60, '$'],
      [1050, 110, 66, '$'],
    ]),
  ]),
  local_bonus_150_main_image: picture(1053, 660, (w, h) => [
    backdrop(w, h, ['#5A4320', '#2E2418'], 80),
    rays(w / 2, 330, 620, { count: 24, colour: '#FFD976', opacity: 0.45 }),
    halo(w / 2, 320, 420, '#FFC93C', 0.45),
    ground(w / 2, 620, 820, 0.7),
    at(w / 2, 180, text('$150', 230, { fill: linear(metal.gold, 80), weight: 800 })),
    at(w / 2, 460, emoji('wrapped-gift', 320)),
    at(250, 510, noteFan(250, { value: '150', count: 3 })),
    at(810, 500, phone(320, {}), { rotate: 10 }),
    coinsInRow([
      [130, 330, 110, '$'],
      [930, 300, 120, '$'],
      [370, 590, 90, '$'],
      [690, 596, 84, '$'],
    ]),
  ]),
  local_bonus_150_banner_bg: picture(1029, 870, () => [
    at(530, 550, circle(0, 0, 360, { fill: linear(['#FFF3CF', '#F5D98F'], 90) })),
    at(530, 590, emoji('wrapped-gift', 440)),
    at(510, 284, noteFan(290, { value: '150', count: 3 })),
    at(222, 720, coinStack(160, 5)),
    coinsInRow([
      [250, 460, 130, '$'],
      [784, 370, 140, '$'],
      [790, 770, 160, '$'],
      [110, 800, 92, '$'],
    ]),
    spark(916, 590, 32),
    spark(730, 186, 38),
  ]),
  local_bonus_150_instruments: picture(1005, 480, () =>
    [
      [metal.azure, pair('eu', 'us', 178)],
      [
        metal.mint,
        at(
          -78,
          -78,
          candles(
            [
              { open: 0.12, close: 0.42, low: 0, high: 0.52 },
              { open: 0.46, close: 0.28, low: 0.18, high: 0.6 },
              { open: 0.3, close: 0.66, low: 0.22, high: 0.76 },
              { open: 0.6, close: 0.94, low: 0.5, high: 1 },
            ],
            156,
            156,
            { up: '#FFFFFF', down: '#BDF3DF', round: 8 },
          ),
        ),
      ],
      [metal.graphite, [at(34, -36, barrel, { scale: 1.5 }), at(-8, 42, goldPile(172, {}))]],
      [metal.violet, coin(176, { face: '₿', tone: 'orange' })],
    ].map(([tone, art], i) => {
      // Centres lie 247 apart, at 132, 379, 626 and 873, which leaves 23 between tiles 224 wide
      // before they are tilted. Odd tiles sit 48 higher and lean the other way, so the row looks
      // loosely scattered.
      const [x, y] = [132 + i * 247, i % 2 ? 200 : 248];
      // The ground is placed outside the rotated group and so stays level, while the art turns
      // together with its tile. The art must be centred on 0, 0, which is why the 156 wide candles
      // are shifted by -78.
      return [
        ground(x, y + 150, 210, 0.3),
        at(x, y, [solid(box(-112, -112, 224, 224, 58), linear(tone, 50), { depth: 10 }), art], {
          rotate: i % 2 ? 5 : -5,
        }),
      ];
    }),
  ),
  local_bonus_150_learn: picture(360, 621, () => [
    at(150, 520, emoji('books', 270)),
    at(160, 320, emoji('graduation-cap', 230), { rotate: -6 }),
    at(262, 180, emoji('light-bulb', 130), { rotate: 12 }),
    at(60, 190, coin(80)),
    spark(170, 110, 26),
    spark(310, 320, 20),
  ]),
  local_bonuse_150_boosters: picture(360, 600, () => [
    halo(200, 330, 190, '#D0AB50', 0.5),
    at(200, 250, emoji('rocket', 290), { rotate: -18 }),
    at(80, 470, bolt(150)),
    at(230, 540, coinStack(150, 5)),
    at(320, 110, coin(70)),
    at(60, 150, coin(54)),
    at(300, 430, bolt(90)),
  ]),

  local_counter_frame: picture(2647, 1296, (w, h) => {
    // The reel's window is 230 by 122 points of the frame's 353 by 174, in its middle.
    const hole = [1725, 915, 60];
    // Centres a rounded box of any size on the canvas, so the frame's nested outlines share one
    // middle.
    const outline = (width, height, r) => box((w - width) / 2, (h - height) / 2, width, height, r);
    // Joins two outlines into one path. Drawn with the evenodd fill rule, the area inside the
    // inner outline counts as crossed twice and stays empty, which leaves the window see-through.
    // Without that rule the inner box would be filled as well.
    const ring = (width, height, r, [iw, ih, ir]) =>
      outline(width, height, r) + outline(iw, ih, ir);
    // Width, height and corner radius of the line the lamps sit on. It runs within the red band,
    // which spans 1860 by 1030 to 2130 by 1196: 36 remain outside it at the top and 47 inside,
    // enough for a bulb of radius 25.
    const [lw, lh, lr] = [2024, 1124, 130];
    // Lengths of the straight parts alone, without the bends: 2024 - 260 = 1764 and 1124 - 260 =
    // 864.
    const sides = [lw - lr * 2, lh - lr * 2];
    // Length of one quarter circle at a corner, about 204.2 for radius 130.
    const bend = (Math.PI * lr) / 2;
    // The whole way round: 2 * (1764 + 864) + 4 * 204.2, about 6073. Spacing by this length, and
    // not by angle, keeps the lamps evenly apart on straights and bends alike.
    const round = 2 * (sides[0] + sides[1]) + 4 * bend;
    // Place on the line of lamps, from its top left bend on clockwise.
    const place = (way, side = 0) => {
      // Sides count clockwise from the top, so even ones are the long straights and odd ones the
      // short.
      const long = sides[side % 2];
      // A distance beyond this straight and its bend is passed on to the next side. For 2500, the
      // top uses up 1968.2, and the remaining 531.8 lies on the right side. The way must be from 0
      // up to the full round; then the recursion ends by side 3.
      if (way > long + bend) return place(way - long - bend, side + 1);
      // Each side is worked out as if it were the top one and then turned by a quarter circle per
      // side, so one formula serves four sides.
      const turn = (side * Math.PI) / 2;
      // The second value is the distance from the centre to this side: 864 / 2 + 130 = 562 for the
      // top and 1764 / 2 + 130 = 1012 for the right, half the height and half the width of the
      // line.
      const [halfLong, halfWide] = [long / 2, sides[(side + 1) % 2] / 2 + lr];
      // Stays 0 along the straight and grows to a quarter turn over the bend, as arc length
      // divided by radius is the angle in radians.
      const angle = Math.max(0, way - long) / lr;
      // The straight part stops growing at its end, and from there the sine carries the point
      // around the corner.
      const x = Math.min(way, long) - halfLong + Math.sin(angle) * lr;
      // Negative is up in SVG, so the point starts on the upper edge and sinks as the bend turns.
      // At the end of the top bend it is at 1012, -432, exactly where the right side begins, so
      // the line has no jump.
      const y = -halfWide + (1 - Math.cos(angle)) * lr;
      // Rotates the point about the centre and then moves it to the middle of the canvas. With y
      // pointing down, a positive angle turns clockwise.
      return [
        w / 2 + x * Math.cos(turn) - y * Math.sin(turn),
        h / 2 + x * Math.sin(turn) + y * Math.cos(turn),
      ];
    };
    // The count must stay even: the lamps alternate, and an odd number would put two of the same
    // kind side by side where the ring closes. It is also the divisor in the spacing below, so
    // both change together.
    const lamps = Array.from({ length: 48 }, (_, i) => {
      // The added half step places the first lamp about 63 along the top and the last equally far
      // before the starting point, so the gap where the ring closes is as wide as the others.
      const [x, y] = place(((i + 0.5) * round) / 48);
      const lit = i % 2;
      // The wide glow goes under the bulb and fades out, as the last two hex digits of its outer
      // colour set the alpha to zero.
      return [
        circle(x, y, 46, { fill: radial([lit ? '#FFE9A8A0' : '#FF8E82A0', '#FFE9A800']) }),
        circle(x, y, 25, {
          fill: radial(lit ? ['#FFFFFF', '#FFE9A8', '#F0B93C'] : ['#FFE0DC', '#F15A54', '#B83A3E']),
        }),
      ];
    });
    // The right edge of the gold cabinet, 2230 wide and centred: 2438.5. The lever hangs on this
    // value; its knob reaches 2438.5 + 91 + 98 = 2627.5, just inside the 2647 canvas.
    const side = (w + 2230) / 2;
    // The lever comes first so that the cabinet covers the 60 by which its socket reaches inward.
    // The lamps follow the red band they sit on, and the inner gold rim comes last, over any glow
    // that reaches it. The outer gold ring and the rim share one hole, and a change to just one of
    // them would narrow or unevenly frame the window.
    return [
      // The lever: a socket on the cabinet's side, its arm and its knob.
      solid(box(side - 60, 560, 150, 250, 50), linear(metal.gold, 80), { depth: 16 }),
      solid(box(side + 64, 260, 54, 450, 27), linear(metal.silver, 0), { depth: 12 }),
      solid(box(side + 36, 620, 110, 130, 44), linear(metal.graphite, 50), { depth: 12 }),
      at(side + 91, 236, solid(disc(98), linear(metal.coral, 45), { depth: 20 })),
      path(ring(2230, h - 16, 210, hole), {
        fill: linear(metal.gold, 80),
        fillRule: 'evenodd',
        filter: modelled({ depth: 18 }),
      }),
      path(ring(2130, 1196, 170, [1860, 1030, 110]), {
        fill: linear(['#9C3B34', '#5C1B1B'], 90),
        fillRule: 'evenodd',
      }),
      lamps,
      path(ring(1850, 1020, 110, hole), {
        fill: linear(['#FFF3C4', '#E8BC5A', '#B9822B'], 90),
        fillRule: 'evenodd',
      }),
    ];
  }),
  local_ic_slot_machine_counter: picture(294, 144, () => at(147, 72, drums(286, ['?', '?', '?']))),
  local_ic_slot_machine_small: picture(243, 120, () => at(121, 60, drums(236, ['7', '7', '7']))),
};

/**
 * Mixed sizes and origins, as in the bonus pictures: dayMark icons are drawn around 0, 0. The
 * confetti of the prize background is kept between x 210 and 820, clear of the gifts and coins at
 * the sides. In the engraved sheen each of the 24 ellipses is larger and fainter than the one
 * before, from opacity 0.55 down to 0.09; beyond 27 rings that formula would go below zero.
 */
export const misc = {
  local_ai_tab_icon: picture(168, 168, () =>
    at(84, 84, [
      circle(0, 4, 78, { fill: radial(['#D0AB5060 0.8', '#D0AB5000']) }),
      solid(disc(70), linear(['#F8DF9C', '#DBB454', '#A87A2C'], 50), { depth: 9 }),
      at(0, 2, glyph('sparkles', 82, { width: 1.9, fill: '#FFFFFF' })),
    ]),
  ),
  local_ic_coin: dayMark(63, coin(60, { face: 'crown' })),
  local_ic_plus: dayMark(60, [
    circle(0, 0, 28, { fill: palette.cream }),
    glyph('plus', 36, { stroke: palette.goldDark, width: 2.6 }),
  ]),
  local_ic_minus: dayMark(60, [
    circle(0, 0, 28, { fill: palette.cream }),
    glyph('minus', 36, { stroke: palette.goldDark, width: 2.6 }),
  ]),
  local_background_prizes: picture(1028, 414, (w, h) => [
    at(96, 300, emoji('wrapped-gift', 170), { rotate: -8 }),
    at(930, 300, emoji('wrapped-gift', 170, { hue: 170 }), { rotate: 8 }),
    at(110, 90, coin(90)),
    at(920, 84, coin(84, { face: '%', tone: 'mint' })),
    confetti(w, h, { seed: 22, count: 90, size: 20, keep: (x) => x > 210 && x < 820 }),
  ]),
  local_investor_area_top: picture(1029, 540, (w, h) => [
    backdrop(w, h, ['#E4EAFF', '#A9C0FF'], 50),
    rays(w / 2, 280, 640, { count: 22, opacity: 0.5 }),
    ground(w / 2, 505, 800),
    at(
      515,
      265,
      card(
        480,
        350,
        (cw, ch) =>
          at(30, 40, [
            grid(cw - 60, ch - 80),
            candles(
              candlesAlong([0.1, 0.4, 0.3, 0.65, 0.55, 0.92], 14, { seed: 4 }),
              cw - 60,
              ch - 80,
              { round: 5 },
            ),
          ]),
        { r: 44 },
      ),
    ),
    at(165, 402, emoji('woman-office-worker', 310)),
    at(868, 402, emoji('man-technologist', 310)),
    at(300, 130, badge(110, 'copy', metal.gold, 2.4)),
    at(735, 120, badge(110, 'trending-up', metal.mint, 2.6)),
    at(520, 465, emoji('handshake', 130)),
  ]),
  // Behind the cards of accounts and wallets, which wash it out: a sheen as of engraved gold.
  local_lines_bg: picture(1200, 800, (w, h) => [
    rect(0, 0, w, h, {
      fill: radial(['#CF8F10', '#EBBB4E', '#FFE8BA', '#FFFFFF'], { x: 1, y: 1.1, r: 1.05 }),
    }),
    Array.from({ length: 24 }, (_, i) =>
      ellipse(w - i * 14, h * 1.1 + i * 10, 90 + i * 46, 70 + i * 44, {
        fill: 'none',
        stroke: '#8A5A0C',
        strokeWidth: 3,
        opacity: 0.55 - i * 0.02,
      }),
    ),
  ]),
};
