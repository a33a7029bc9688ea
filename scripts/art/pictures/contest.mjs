/*
 * Draws the contest artwork as two exported tables that give one picture per key. An entry pairs a
 * width and height with a drawing callback, which returns one shape or a list of them placed with
 * at. Later shapes in an SVG cover earlier ones, so the lists run from backdrop to foreground.
 * Medals, prize cards and podiums share helpers, while the other scenes are laid out by hand in
 * their picture's own units.
 */
import { metal } from '../lib/palette.mjs';
import { picture } from '../lib/picture.mjs';
import { backdrop, confetti, ground, halo, rays, spark, stage } from '../lib/scenery.mjs';
import { box, solid } from '../lib/solid.mjs';
import { at, emoji, linear } from '../lib/svg.mjs';
import { tradingScreen } from '../objects/charts.mjs';
import { desktop, laptop, phone, phonePair } from '../objects/devices.mjs';
import {
  coin,
  coinStack,
  goldPile,
  medal,
  noteFan,
  rosette,
  ticketFan,
} from '../objects/money.mjs';
import { clock } from '../objects/signs.mjs';

/**
 * Places 1 to 3 index the list through place - 1; from place 4 the lookup is undefined and ??
 * takes over, giving azure for 4 and 5 and mint from 6 on.
 */
const toneOfPlace = (place) =>
  ['gold', 'silver', 'bronze'][place - 1] ?? (place < 6 ? 'azure' : 'mint');

/**
 * The size pair is spread into width and height, and the height alone sets the medal: 111 gives
 * 108.78, centred at (56, 55.5). The ribbon changes after place 3, where the named metals end too.
 */
const medalOfPlace = (place, size) =>
  picture(...size, (w, h) =>
    at(
      w / 2,
      h * 0.5,
      medal(h * 0.98, {
        place,
        tone: toneOfPlace(place),
        ribbon: place < 4 ? metal.coral : metal.gold,
      }),
    ),
  );

/** Card whose text stands at the start: the prize keeps to the end. */
const prizeCard = (colours, prize) =>
  picture(320, 210, (w, h) => [
    backdrop(w, h, colours, 30),
    halo(w * 0.76, h * 0.58, 110, '#FFFFFF', 0.8),
    ground(w * 0.76, h * 0.9, 130),
    at(w * 0.75, h * 0.6, prize),
    spark(w * 0.53, h * 0.3, 8, '#FFFFFF'),
    spark(w * 0.93, h * 0.2, 11, '#FFFFFF'),
  ]);

/**
 * Built around the middle of its floor line, so callers give the point where the steps stand.
 * Widths and heights follow size, but the 20 units below the floor do not.
 */
const podium = (size) => {
  // Y grows downwards, so a step starts at -height and runs height + 20, ending 20 under the
  // floor. At y 270 in a picture 260 high, that hides the foot past the edge.
  const step = (x, height, tone) =>
    solid(box(x, -height, size * 0.32, height + 20, size * 0.03), linear(tone, 80), {
      depth: size * 0.02,
    });
  // Each step is 0.32 of size wide and they meet at -0.16 and 0.16. Gold comes last so that it
  // paints over its neighbours at the joins.
  return [
    step(-size * 0.48, size * 0.27, metal.silver),
    step(size * 0.16, size * 0.2, metal.bronze),
    step(-size * 0.16, size * 0.4, metal.gold),
  ];
};

/**
 * Shared by the confetti of the two header pictures, so a change here recolours both.
 */
const leafy = ['#FFE480', '#FFC35C', '#4ECEA4', '#F15A54', '#7DC0FF'];

/**
 * medalOfPlace and prizeCard run while this literal is evaluated, so as const functions they must
 * stay declared above it.
 */
export const contest = {
  medal_1: medalOfPlace(1, [112, 111]),
  medal_2: medalOfPlace(2, [112, 111]),
  medal_3: medalOfPlace(3, [112, 111]),
  medal_4: medalOfPlace(4, [112, 111]),
  medal_5: medalOfPlace(5, [112, 111]),
  medal_6: medalOfPlace(6, [120, 119]),
  medal_7: medalOfPlace(7, [120, 119]),
  medal_8: medalOfPlace(8, [120, 119]),
  medal_9: medalOfPlace(9, [120, 119]),
  medal_10: medalOfPlace(10, [120, 119]),

  illustration_contest_prize_1: prizeCard(['#FFF3CF', '#FFD976'], desktop(142)),
  illustration_contest_prize_2: prizeCard(['#EEF1F8', '#CBD3E6'], laptop(150)),
  illustration_contest_prize_3: prizeCard(
    ['#FDEBDD', '#F5C9A6'],
    laptop(146, { body: metal.azure, screen: (w, h) => tradingScreen(w, h, { dark: true }) }),
  ),
  illustration_contest_prize_4: prizeCard(
    ['#E4EAFF', '#A9C0FF'],
    phonePair(136, { body: metal.silver }),
  ),
  illustration_contest_prize_5: prizeCard(
    ['#EDE7FF', '#C4B3FA'],
    phonePair(136, { body: metal.graphite, camera: 'column' }),
  ),
  illustration_contest_prize_6: picture(343, 142, (w, h) => [
    backdrop(w, h, ['#E6F5EF', '#9FDFC7'], 20),
    halo(270, 70, 90, '#FFFFFF', 0.7),
    ground(266, 127, 150),
    at(256, 72, emoji('wrapped-gift', 106)),
    at(304, 101, emoji('wrapped-gift', 54, { hue: 170 })),
    at(205, 109, coin(36)),
    spark(206, 36, 9, '#FFFFFF'),
    spark(316, 44, 8, '#FFFFFF'),
  ]),
  illustration_contest_prize_banner: picture(343, 142, (w, h) => [
    backdrop(w, h, ['#FCE7E7', '#F7B4AE'], 20),
    halo(270, 70, 90, '#FFFFFF', 0.7),
    at(272, 74, ticketFan(112, { tone: metal.gold })),
    at(214, 36, coin(34)),
    at(325, 116, coin(40)),
    confetti(w, h, { seed: 9, count: 26, size: 8, keep: (x) => x < 190 }),
  ]),

  // Arabic turns these over: figures would read backwards.
  illustration_contest_widget_1: picture(686, 292, (w, h) => [
    backdrop(w, h, ['#FFF6DC', '#FFDF8A'], 15),
    rays(560, 170, 420, { opacity: 0.8, count: 18 }),
    ground(560, 270, 240),
    at(588, 150, phonePair(220, { body: metal.gold })),
    at(476, 226, noteFan(110)),
    at(655, 246, coin(64)),
    at(486, 92, coin(46)),
  ]),
  illustration_contest_widget_2: picture(686, 260, (w, h) => [
    backdrop(w, h, ['#E6F5EF', '#8FE0C2'], 15),
    rays(570, 150, 400, { opacity: 0.8, count: 18 }),
    ground(570, 240, 220),
    at(570, 130, emoji('trophy', 210)),
    at(458, 204, coinStack(66, 4)),
    at(660, 204, emoji('wrapped-gift', 84)),
    at(470, 84, emoji('balloon', 76)),
  ]),
  illustration_contest_widget_3: picture(686, 260, (w, h) => [
    backdrop(w, h, ['#E4EAFF', '#A9C0FF'], 15),
    rays(565, 150, 400, { opacity: 0.8, count: 18 }),
    at(565, 270, podium(240)),
    at(565, 118, emoji('trophy', 106)),
    confetti(w, h, { seed: 12, count: 40, size: 12, keep: (x, y) => x < 400 || y > 120 }),
  ]),

  point: picture(28, 27, () => at(14, 13, coin(26, { face: 'crown' }))),
  first: picture(128, 128, () => at(64, 66, rosette(122, { face: '1' }))),
  finish: picture(349, 370, (w) => [
    stage(w / 2, 190, 160, ['#FFFFFF', '#E6F5EF']),
    ground(w / 2, 330, 220),
    at(w / 2 - 8, 180, emoji('bullseye', 250)),
    at(260, 270, clock(130, { hour: 0, minute: 0 })),
    confetti(w, 370, {
      seed: 4,
      count: 26,
      size: 14,
      // True within 150 of (175, 190), nearly the stage's centre: (175, 60) is 130 away and
      // passes, (20, 190) is 155 away and fails. The numbers are fixed, so move them with the
      // stage.
      keep: (x, y) => Math.hypot(x - 175, y - 190) < 150,
    }),
  ]),
  prize: picture(415, 371, (w) => [
    stage(w / 2, 190, 165, ['#FFFFFF', '#E6F5EF']),
    ground(w / 2, 340, 260),
    at(w / 2, 190, emoji('trophy', 280)),
    at(95, 280, emoji('wrapped-gift', 120)),
    at(325, 288, emoji('wrapped-gift', 104, { hue: 170 })),
    confetti(w, 371, {
      seed: 14,
      count: 34,
      size: 15,
      // This disc sits 2.5 left of the stage's centre and 10 below it, with radius 160 against the
      // stage's 165.
      keep: (x, y) => Math.hypot(x - 205, y - 200) < 160,
    }),
  ]),

  illustration_contest_congrats_back: picture(343, 245, (w, h) =>
    confetti(w, h, {
      seed: 31,
      count: 70,
      size: 11,
      colours: ['#FFFFFF', '#FFC35C', '#4ECEA4', '#F15A54', '#2B8EFF'],
      // True under an inverted V with its peak at (171.5, 60). At the left edge the limit has sunk
      // to 60 + 171.5 * 0.95, about 223 of the 245 height.
      keep: (x, y) => y > 60 + Math.abs(x - w / 2) * 0.95,
    }),
  ),
  illustration_contest_money_banner: picture(686, 140, (w, h) => [
    backdrop(w, h, ['#FFD45E', '#FFC02E'], 90),
    at(62, 84, noteFan(104, { value: '100', count: 3 })),
    at(24, 124, coin(54)),
    at(128, 26, coin(36)),
    at(628, 84, coinStack(0.1, 0)),
    at(634, 156, coinStack(84, 7)),
    at(566, 118, coin(52)),
    at(664, 30, coin(44)),
    at(578, 36, coin(30)),
  ]),
  illustration_contest_header: picture(686, 320, (w, h) => [
    backdrop(w, h, ['#FEFCF2', '#FDF0CB'], 90),
    at(88, 250, emoji('wrapped-gift', 140), { rotate: -8 }),
    at(600, 246, emoji('trophy', 150), { rotate: 8 }),
    at(70, 84, coin(70)),
    at(620, 78, coin(62)),
    at(186, 292, coin(54)),
    at(500, 300, coin(46)),
    confetti(w, h, {
      seed: 17,
      count: 60,
      size: 12,
      colours: leafy,
      // Only x counts here: the band lies between the gift centred at 88 and the trophy centred at
      // 600.
      keep: (x) => x > 180 && x < 510,
    }),
  ]),
  illustration_contest_join_header: picture(686, 600, (w, h) => [
    backdrop(w, h, ['#FEFCF2', '#FBE7B2'], 90),
    rays(w / 2, h * 0.42, 520, { colour: '#FFFFFF', opacity: 0.9, count: 20 }),
    at(82, 520, emoji('wrapped-gift', 150), { rotate: -8 }),
    at(610, 520, emoji('wrapped-gift', 140, { hue: 170 }), { rotate: 8 }),
    at(346, 560, goldPile(190)),
    at(70, 92, emoji('balloon', 110), { rotate: -12 }),
    at(618, 92, emoji('balloon', 110, { hue: 210 }), { rotate: 12 }),
    at(206, 566, coin(64)),
    at(486, 566, coin(64)),
    confetti(w, 200, {
      seed: 19,
      count: 50,
      size: 13,
      colours: leafy,
      // The confetti is given a height of 200, not 600, so this test matters only from y 46 to
      // 200, between the two balloons.
      keep: (x, y) => x > 150 && x < 540 && y > 46,
    }),
  ]),
  illustration_contest_deposit_banner: picture(1029, 252, (w, h) => [
    backdrop(w, h, ['#FFF6DC', '#FFD976'], 10),
    rays(850, 150, 520, { opacity: 0.8, count: 18 }),
    ground(850, 236, 300),
    at(850, 128, emoji('money-bag', 200)),
    at(720, 176, noteFan(120, { count: 3 })),
    at(974, 170, phone(180, {}), { rotate: 8 }),
    at(700, 70, coin(52)),
    at(930, 44, coin(44)),
  ]),
};

/**
 * The scene centres on x 240, not on the middle at 210, leaving the left to a coin. With size 330
 * the gold step tops out at 352 - 132 = 220, and the handshake, drawn later, overlaps it.
 */
export const partnerContest = {
  partner_contest_banner: picture(420, 360, () => [
    halo(240, 200, 178, '#D0AB50', 0.55),
    at(240, 352, podium(330)),
    at(240, 150, emoji('handshake', 190)),
    at(72, 190, coin(66)),
    at(380, 158, coin(56)),
    spark(110, 90, 18),
    spark(352, 62, 22),
  ]),
};
