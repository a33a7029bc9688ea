import { mark } from '../lib/brand.mjs';
import { metal, palette } from '../lib/palette.mjs';
import { picture } from '../lib/picture.mjs';
import {
  backdrop,
  blob,
  confetti,
  ground,
  halo,
  lights,
  rays,
  snow,
  spark,
  stage,
} from '../lib/scenery.mjs';
import { box } from '../lib/solid.mjs';
import { at, emoji, glyph, linear, path, rect } from '../lib/svg.mjs';
import { candles, candlesAlong, card, grid, tradingScreen } from '../objects/charts.mjs';
import { phone } from '../objects/devices.mjs';
import { bauble, pine } from '../objects/festive.mjs';
import { coin, goldPile, rosette, ticket, ticketFan } from '../objects/money.mjs';
import { badge, clock, tile } from '../objects/signs.mjs';
import { prizes } from './prizes.mjs';

// Two raffles with the same set of pictures: the one at New Year in winter colours, the one in May in gold.
const winter = {
  ground: ['#EEF2FF', '#C5D4FF'],
  sky: ['#F4F2FF', '#BFCBFF'],
  tickets: metal.azure,
  tones: [metal.azure, metal.violet, metal.mint],
  mark: 'snowflake',
  lucky: 'glowing-star',
  hue: 170,
  garnish: (w, h, seed) => snow(w, h, { seed, count: Math.round(w / 14), size: w / 90 + 2 }),
  toy: (size) => bauble(size, { tone: metal.coral, pattern: 'snowflake' }),
};
const may = {
  ground: ['#FFF6DC', '#FFE08A'],
  sky: ['#FFF6DC', '#FFD45E'],
  tickets: metal.gold,
  tones: [metal.gold, metal.orange, metal.coral],
  mark: 'star',
  lucky: 'glowing-star',
  hue: 0,
  garnish: (w, h, seed) => confetti(w, h, { seed, count: Math.round(w / 14), size: w / 50 + 4 }),
  toy: (size) => emoji('balloon', size * 1.2),
};

/** Prize on a tile of its campaign's colours. */
const prizeTile = (look, prize) =>
  picture(180, 180, (w, h) => [
    path(box(0, 0, w, h, 36), { fill: linear(look.ground, 60) }),
    ground(w / 2, h * 0.86, w * 0.66),
    at(w / 2, h * 0.49, prize(w * 0.84, h * 0.8)),
  ]);

const loose = (width, height, prize) =>
  picture(width, height, (w, h) => at(w / 2, h / 2, prize(w, h)));

const smallTask = (look, sign, i) =>
  picture(96, 96, () => at(48, 48, tile(92, sign, look.tones[i % 3])));

const task = (look, draw) => picture(120, 120, () => [stage(60, 60, 58, look.ground), draw]);

const step = (look, draw) =>
  picture(241, 240, () => [stage(120, 120, 112, look.ground), ground(120, 204, 140), draw]);

const checklist = (w, h, done) =>
  [0, 1, 2].map((i) => {
    const y = h * (0.22 + i * 0.28);
    return [
      at(
        w * 0.2,
        y,
        badge(h * 0.19, 'check', i < done ? metal.mint : ['#E9E5DB', '#D8D3C6', '#C3BDAD'], 3),
      ),
      rect(w * 0.36, y - h * 0.03, w * (0.5 - i * 0.07), h * 0.06, {
        r: h * 0.03,
        fill: i < done ? '#BDB6A6' : '#DED9CE',
      }),
    ];
  });

/** The pictures that both raffles have, by the ending of their names. */
const campaign = (look) => ({
  task_1: smallTask(look, 'smartphone', 0),
  task_2: smallTask(look, 'star', 1),
  task_3: smallTask(look, 'megaphone', 2),
  task_4: smallTask(look, 'message-square-heart', 0),
  task_5: smallTask(look, 'copy', 1),
  task_6: smallTask(look, 'coins', 2),
  task_11: task(look, [
    at(56, 56, badge(84, 'users', look.tones[0], 2.2)),
    at(88, 88, badge(40, 'copy', metal.mint, 2.6)),
  ]),
  task_12: task(look, [
    at(60, 60, coin(88, { face: '1', tone: 'violet' })),
    at(90, 86, badge(38, 'plus', metal.mint)),
  ]),
  task_13: task(look, [
    at(56, 56, emoji('left-speech-bubble', 92, { hue: 60, saturation: 1.6 })),
    [0, 1, 2].map((i) => at(36 + i * 21, 52, emoji('star', 22))),
    at(90, 88, badge(36, 'check', metal.mint)),
  ]),
  task_14: task(look, [
    at(
      60,
      62,
      phone(106, {
        light: true,
        screen: (w, h) => [
          rect(0, 0, w, h, { fill: '#FFFFFF' }),
          at(w / 2, h * 0.4, emoji('star', w * 0.8)),
        ],
      }),
    ),
    at(88, 88, badge(38, 'pen', look.tones[1], 2.4)),
  ]),
  task_15: task(
    look,
    look === may
      ? [
          at(60, 60, emoji('t-shirt', 100, { saturation: 0, light: 1.12 })),
          at(60, 62, mark(26, { flat: true })),
          at(92, 90, badge(40, 'camera', metal.coral, 2.4)),
        ]
      : [at(58, 58, emoji('megaphone', 88)), at(88, 88, badge(40, 'thumbs-up', metal.azure, 2.4))],
  ),

  join_contest: step(look, [
    at(112, 112, ticket(170, { tone: look.tickets, mark: look.lucky }), { rotate: -10 }),
    at(164, 168, emoji('backhand-index-pointing-up', 84), { rotate: -16 }),
  ]),
  trade_lots: step(look, [
    at(
      120,
      112,
      card(
        160,
        130,
        (w, h) =>
          at(12, 14, [
            grid(w - 24, h - 28),
            candles(candlesAlong([0.15, 0.5, 0.35, 0.9], 8, { seed: 2 }), w - 24, h - 28, {
              round: 3,
            }),
          ]),
        { r: 20 },
      ),
      { rotate: -5 },
    ),
    at(180, 178, ticket(92, { tone: look.tickets, mark: look.lucky }), { rotate: 10 }),
  ]),
  complete: step(look, [
    at(
      120,
      116,
      card(150, 160, (w, h) => checklist(w, h, 3), { r: 22 }),
      { rotate: 4 },
    ),
    at(186, 180, ticket(88, { tone: look.tickets, mark: look.lucky }), { rotate: -8 }),
  ]),
  win: step(look, [
    at(120, 112, emoji('wrapped-gift', 156, { hue: look.hue })),
    at(56, 176, coin(58)),
    spark(50, 66, 18),
    spark(192, 70, 22),
  ]),

  complete_tasks: picture(360, 270, () => [
    blob(180, 140, 122, look.ground, 30),
    ground(180, 244, 220),
    at(
      150,
      130,
      card(170, 200, (w, h) => checklist(w, h, 2), { r: 26 }),
      { rotate: -5 },
    ),
    at(262, 168, ticketFan(130, { tone: look.tickets, mark: look.lucky })),
  ]),
  trade_and_get_tickets: picture(360, 270, () => [
    blob(180, 140, 122, look.ground, 200),
    at(140, 138, phone(240, { light: true, screen: (w, h) => tradingScreen(w, h) }), {
      rotate: -8,
    }),
    at(252, 160, ticketFan(140, { tone: look.tickets, mark: look.lucky })),
  ]),
  link: picture(60, 60, () =>
    at(
      30,
      30,
      glyph('link', 48, { stroke: look === may ? palette.goldDark : palette.azure, width: 2.2 }),
    ),
  ),
  content: picture(1029, 585, (w, h) => [
    backdrop(w, h, look.sky, 70),
    rays(w / 2, h * 0.5, 640, { count: 24, opacity: 0.9 }),
    look.garnish(w, h, 4),
    ground(w / 2, h * 0.93, 860),
    at(w * 0.5, h * 0.52, emoji('wrapped-gift', 400, { hue: look.hue })),
    at(w * 0.2, h * 0.62, prizes.phoneOrange(230, 300)),
    at(w * 0.81, h * 0.68, prizes.laptop(330, 230)),
    at(w * 0.33, h * 0.84, coin(110)),
    at(w * 0.68, h * 0.88, ticketFan(150, { tone: look.tickets, mark: look.lucky })),
    at(w * 0.1, h * 0.2, look.toy(100)),
    at(w * 0.9, h * 0.2, look.toy(110)),
  ]),

  watch_2: loose(174, 276, look === may ? prizes.roundWatch : prizes.squareWatch),
  phone: loose(225, 228, look === may ? prizes.phoneOrange : prizes.phoneSilver),
  s25: loose(228, 225, look === may ? prizes.phoneGraphite : prizes.phoneAzure),
  mac_book: loose(234, 291, prizes.tallLaptop),
  golder_10g: loose(
    273,
    282,
    look === may
      ? prizes.bar('10')
      : (w, h) => [
          at(-w * 0.12, 0, prizes.bar('10')(w, h * 0.9)),
          at(w * 0.27, h * 0.36, goldPile(w * 0.42, {})),
        ],
  ),
  galaxy_book: loose(276, 204, look === may ? prizes.goldLaptop : prizes.darkLaptop),
  super_price: picture(309, 384, (w, h) => [
    rays(w / 2, h * 0.42, 190, {
      colour: look === may ? '#FFE9A8' : '#D9E3FF',
      fade: false,
      opacity: 1,
    }),
    ground(w / 2, h * 0.9, 230),
    at(w / 2, h * 0.44, emoji('trophy', 280)),
    at(w * 0.22, h * 0.8, emoji('wrapped-gift', 96, { hue: look.hue })),
    at(w * 0.8, h * 0.82, coin(84)),
  ]),
  gift_box: loose(342, 270, (w, h) => [
    at(0, 0, emoji('wrapped-gift', 250, { hue: look.hue })),
    at(-w * 0.36, h * 0.24, look.toy(80)),
    at(w * 0.36, h * 0.26, coin(80)),
  ]),
  crown: picture(345, 288, () => [
    ground(172, 262, 240),
    at(172, 128, emoji('crown', 250)),
    at(70, 228, coin(80, { face: 'crown' })),
    at(276, 232, coin(92, { face: 'crown' })),
    look === may ? spark(60, 60, 22) : look.garnish(345, 120, 3),
  ]),
  '5_usd': loose(360, 360, (w, h) => [
    prizes.notes('5')(w, h),
    at(-w * 0.3, h * 0.3, coin(look === may ? 100 : 80)),
    look === may ? at(w * 0.32, h * 0.28, coin(74)) : '',
  ]),
  pods: loose(363, 327, (w, h) => [
    prizes.earbuds(w, h),
    look === may ? at(w * 0.38, h * 0.34, coin(70)) : at(-w * 0.4, h * 0.34, look.toy(64)),
  ]),
  watch: loose(504, 270, look === may ? prizes.squareWatches : prizes.bothWatches),
});

const cardPrizes = [
  prizes.gifts,
  prizes.phoneOrange,
  prizes.phoneGraphite,
  prizes.laptop,
  prizes.darkLaptop,
  prizes.squareWatch,
  prizes.roundWatch,
  prizes.earbuds,
  prizes.bar('10'),
  prizes.notes('5'),
  prizes.crowns('5'),
];

const named = (prefix, pictures) =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [`${prefix}${name}`, picture]),
  );

const cards = (name, look) =>
  Object.fromEntries(
    cardPrizes.map((prize, i) => [i ? `${name}_${i + 1}` : name, prizeTile(look, prize)]),
  );

const winterField = (w, h) => [
  backdrop(w, h, ['#F4F2FF', '#CBD5FF'], 15),
  halo(w * 0.8, h * 0.5, w * 0.3, '#FFFFFF', 0.8),
];

export const birthday = {
  ...cards('_prizes__cards', winter),
  ...named('birthday_', campaign(winter)),
  _b_g__prizes: picture(324, 300, (w, h) => [
    backdrop(w, h, winter.sky, 60),
    rays(w / 2, h / 2, 230, { opacity: 0.9 }),
    snow(w, h, { seed: 2, count: 30, size: 5 }),
  ]),
  home_widget: picture(1029, 210, (w, h) => [
    winterField(w, h),
    snow(w, h, { seed: 4, count: 50, size: 5 }),
    at(850, 208, pine(182, 2)),
    at(720, 148, emoji('wrapped-gift', 112, { hue: 170 })),
    at(966, 146, emoji('trophy', 120)),
    at(640, 160, coin(70)),
  ]),
  home_widget_bg: picture(1029, 210, (w, h) => [
    winterField(w, h),
    snow(w, h, { seed: 7, count: 70, size: 6 }),
    lights(w, h, { seed: 2, count: 9, size: 40, colours: ['#FFFFFF'] }),
  ]),
  home_widget_raffle: picture(318, 210, () => [
    at(196, 208, pine(182, 2)),
    at(86, 156, emoji('wrapped-gift', 104)),
    at(284, 168, emoji('wrapped-gift', 70, { hue: 170 })),
    at(110, 50, coin(50)),
  ]),
  ended: picture(606, 210, () => [
    at(500, 118, clock(160, { rim: metal.azure, hour: 330, minute: 0 })),
    at(360, 138, ticketFan(170, { tone: metal.azure, mark: 'star' })),
    at(572, 180, emoji('wrapped-gift', 60)),
    at(242, 176, coin(54)),
  ]),
  results: picture(489, 210, () => [
    at(360, 110, emoji('trophy', 190)),
    at(240, 150, ticketFan(110, { tone: metal.azure, mark: 'star' })),
    at(452, 168, emoji('wrapped-gift', 72, { hue: 170 })),
    spark(270, 50, 16),
    spark(452, 60, 20),
  ]),
  winner_cup: picture(450, 450, () => [
    rays(225, 215, 222, { colour: '#F7F9FF', opacity: 1, fade: false, count: 16 }),
    ground(225, 420, 280),
    at(225, 218, emoji('trophy', 380)),
    at(225, 158, emoji('star', 96)),
  ]),
  winner_stars: picture(1029, 555, (w, h) => [
    [
      [120, 150, 70],
      [300, 70, 44],
      [520, 50, 34],
      [740, 84, 50],
      [910, 170, 76],
      [70, 360, 40],
      [220, 300, 52],
      [820, 330, 46],
      [965, 390, 54],
      [170, 470, 30],
      [880, 490, 32],
    ].map(([x, y, size], i) => at(x, y, emoji('star', size), { rotate: ((i * 37) % 50) - 25 })),
    confetti(w, h, {
      seed: 15,
      count: 56,
      size: 22,
      colours: ['#A1BAFF', '#729DFF', '#FFD25E', '#FFFFFF'],
      keep: (x) => x > 330 && x < 700,
    }),
  ]),
  empty_tickets: picture(601, 600, () => [
    stage(300, 300, 255, winter.ground),
    ground(300, 500, 330),
    at(300, 290, ticket(380, { tone: ['#FFFFFF', '#DDE4FA', '#B5C3EE'], mark: 'thinking-face' }), {
      rotate: -10,
    }),
    at(440, 420, emoji('magnifying-glass-tilted-left', 170)),
  ]),
};

export const goldenMay = {
  ...cards('golden_may_prizes_cards', may),
  ...named('golden_may_', campaign(may)),
  golden_may_bg_prizes: picture(324, 300, (w, h) => [
    backdrop(w, h, may.sky, 60),
    rays(w / 2, h / 2, 230, { opacity: 0.9 }),
    confetti(w, h, { seed: 2, count: 22, size: 10 }),
  ]),
};

const prizePair = (code, [bw, bh, big], [sw, sh, small]) => ({
  [`_p_a_p_t_${code}__b_i_g`]: loose(bw, bh, big),
  [`_p_a_p_t_${code}__s_m_a_l_l`]: loose(sw, sh, small ?? big),
});

/** Prizes of the raffle at New Year; the first of a pair is the big picture. */
export const prizesBig = {
  ...prizePair('_a_i_r__p_o_d_s', [363, 327, prizes.earbuds], [180, 180]),
  ...prizePair(
    '_a_p_p_l_e__w_a_t_c_h',
    [354, 270, prizes.squareWatches],
    [180, 180, prizes.squareWatch],
  ),
  ...prizePair('_g_o_l_d_e_n__b_a_r_1_g', [255, 282, prizes.bar('1')], [180, 180]),
  ...prizePair('_i_p_h_o_n_e_17', [417, 360, prizes.phoneOrange], [180, 180]),
  ...prizePair(
    '_s_a_m_s_u_n_g__g_a_l_a_x_y__b_o_o_k2__p_r_o',
    [276, 204, prizes.darkLaptop],
    [180, 180],
  ),
  ...prizePair(
    '_s_a_m_s_u_n_g__g_a_l_a_x_y__w_a_t_c_h',
    [504, 270, prizes.roundWatches],
    [180, 180, prizes.roundWatch],
  ),
  ...prizePair('_s_a_m_s_u_n_g__s25__u_l_t_r_a', [360, 360, prizes.phoneGraphite], [180, 180]),
  ...prizePair('_s_m_a_r_t_p_h_o_n_e', [270, 294, prizes.phoneMint], [180, 180]),
  ...prizePair('_u_s_d_5', [288, 300, prizes.notes('5')], [180, 180]),
  ...prizePair('_i_m_a_c__p_r_o', [309, 384, prizes.desktop], [324, 300]),
  ...prizePair('_u_s_d_10000', [636, 420, prizes.bundles('10000')], [324, 300]),
  ...prizePair('_m_a_c_b_o_o_k__p_r_o', [234, 291, prizes.tallLaptop], [180, 167, prizes.laptop]),
  ...prizePair('_c_h_r_i_s_t_m_a_s__t_r_e_e', [293, 420, prizes.tree], [234, 300]),
};

/** Banner whose text stands at the start. */
const mayBanner = (colours, art) =>
  picture(1029, 210, (w, h) => [
    backdrop(w, h, colours, 10),
    rays(850, 110, 460, { count: 20, opacity: 0.9 }),
    art(w, h),
  ]);
const homeBanner = (art) => picture(1372, 280, (w, h) => art(w, h));
const how = (size, draw) => picture(size, size, (w) => at(w / 2, w / 2, draw, { scale: w / 240 }));

export const goldenMayLocal = {
  local_golden_may_banner: mayBanner(['#FFF3CF', '#FFD45E'], () => [
    at(860, 112, prizes.pickup(290, 170)),
    at(680, 150, coin(70)),
    at(990, 160, emoji('wrapped-gift', 84)),
  ]),
  local_golden_may_banner_anniversary2026_active: mayBanner(['#FFF0BF', '#FFC93C'], () => [
    at(840, 112, emoji('wrapped-gift', 180)),
    at(710, 140, ticketFan(120, { mark: 'star' })),
    at(965, 140, emoji('balloon', 130)),
    confetti(1029, 210, { seed: 3, count: 30, size: 16, keep: (x) => x < 620 }),
  ]),
  local_golden_may_banner_anniversary2026_ended: mayBanner(['#E4EAFF', '#A9C0FF'], () => [
    at(860, 108, clock(170, { hour: 330, minute: 0 })),
    at(718, 130, ticketFan(140, { mark: 'star' })),
    at(978, 160, coin(74)),
  ]),
  local_golden_may_banner_anniversary2026_results: mayBanner(['#E6F5EF', '#85D8B9'], () => [
    at(850, 106, emoji('trophy', 186)),
    at(706, 160, coin(80)),
    at(974, 146, emoji('wrapped-gift', 104)),
    confetti(1029, 210, { seed: 6, count: 30, size: 16, keep: (x) => x < 620 }),
  ]),
  local_golden_may_active: homeBanner(() => [
    at(1190, 148, prizes.pickup(400, 220)),
    at(985, 200, coin(90)),
    at(1340, 60, coin(66)),
    at(1020, 76, coin(56)),
    confetti(1372, 130, { seed: 8, count: 44, size: 20, keep: (x) => x < 950 }),
  ]),
  local_golden_may_raffle: homeBanner(() => [
    at(1240, 142, clock(220, { rim: metal.azure, hour: 330, minute: 0 })),
    at(1050, 170, ticketFan(210, { mark: 'star' })),
    at(1335, 230, coin(76)),
  ]),
  local_golden_may_result: homeBanner(() => [
    at(1200, 140, emoji('trophy', 250)),
    at(1040, 196, emoji('wrapped-gift', 130, { hue: 170 })),
    at(1330, 200, emoji('wrapped-gift', 120)),
    spark(1060, 70, 26, '#FFFFFF'),
    spark(1330, 70, 30, '#FFFFFF'),
  ]),
  local_golden_may_contest_card: picture(1029, 585, (w, h) => [
    backdrop(w, h, ['#FFE48A', '#FFC02E'], 80),
    rays(w / 2, h * 0.55, 640, { count: 26, opacity: 0.8 }),
    confetti(w, h * 0.6, { seed: 12, count: 60, size: 20 }),
    ground(w / 2, h * 0.86, 900, 0.4),
    at(w / 2, h * 0.58, prizes.pickup(720, 400)),
    at(120, 470, goldPile(210, {})),
    at(920, 480, emoji('wrapped-gift', 150)),
    at(110, 130, emoji('balloon', 150), { rotate: -10 }),
    at(920, 130, emoji('balloon', 150, { hue: 210 }), { rotate: 10 }),
  ]),
  local_golden_may_waiting: picture(360, 360, () => [
    stage(180, 180, 162, may.ground),
    ground(180, 312, 220),
    at(170, 190, emoji('television', 240)),
    at(168, 196, glyph('play', 70, { fill: '#FFFFFF' })),
    at(270, 270, emoji('hourglass-not-done', 110), { rotate: 8 }),
  ]),
  local_golden_empty_ticket: picture(600, 600, () => [
    stage(300, 300, 255, may.ground),
    ground(300, 500, 330),
    at(300, 290, ticket(390, { tone: ['#FFFDF5', '#F6E7BE', '#DDC48A'], mark: 'thinking-face' }), {
      rotate: -10,
    }),
    at(440, 420, emoji('magnifying-glass-tilted-left', 170)),
  ]),
  local_golden_may_complete: picture(420, 210, () => [
    blob(300, 105, 104, may.ground, 30),
    ground(300, 192, 170),
    at(
      308,
      102,
      card(142, 164, (w, h) => checklist(w, h, 3), { r: 22 }),
      { rotate: 5 },
    ),
    at(196, 124, ticketFan(130, { mark: 'star' })),
    at(388, 162, coin(54)),
    spark(206, 40, 15),
    spark(398, 50, 12),
  ]),
  local_golden_may_trade: picture(420, 210, () => [
    blob(300, 105, 104, may.ground, 200),
    ground(300, 192, 170),
    at(
      304,
      104,
      card(
        172,
        136,
        (w, h) =>
          at(14, 16, [
            grid(w - 28, h - 32),
            candles(candlesAlong([0.15, 0.5, 0.35, 0.9], 9, { seed: 2 }), w - 28, h - 32, {
              round: 3,
            }),
          ]),
        { r: 22 },
      ),
      { rotate: -4 },
    ),
    at(196, 146, ticket(126, { mark: 'star' }), { rotate: -12 }),
    at(390, 44, coin(50)),
    spark(200, 62, 14),
  ]),
  local_golden_how_it_1: how(240, [
    stage(0, 0, 112, may.ground),
    at(0, -6, rosette(190)),
    at(0, -20, glyph('hand', 74)),
  ]),
  local_golden_how_it_2: how(240, [
    stage(0, 0, 112, may.ground),
    at(-14, 4, phone(200, { light: true, screen: (w, h) => tradingScreen(w, h) }), {
      rotate: -8,
    }),
    at(52, 54, ticket(110, { mark: 'star' }), { rotate: 10 }),
  ]),
  local_golden_how_it_3: how(213, [
    stage(0, 0, 112, may.ground),
    at(0, 2, emoji('clipboard', 180)),
    at(54, 56, badge(80, 'check', metal.mint)),
  ]),
  local_golden_how_it_4: how(240, [
    stage(0, 0, 112, may.ground),
    at(0, -4, emoji('trophy', 170)),
    at(64, 62, emoji('wrapped-gift', 78)),
  ]),
  local_golden_may_prizes_bg: picture(645, 360, (w, h) => [
    backdrop(w, h, ['#FFF8E4', '#FFE08A'], 20),
    halo(500, 220, 220, '#FFFFFF', 0.8),
    lights(w, h, { seed: 5, count: 10, size: 40, colours: ['#FFFFFF'] }),
  ]),
  local_golden_may_prizes_2_bg: picture(360, 360, (w, h) => [
    backdrop(w, h, ['#FDEBDD', '#F9C9A0'], 40),
    halo(230, 240, 180, '#FFFFFF', 0.7),
    lights(w, h, { seed: 9, count: 8, size: 34, colours: ['#FFFFFF'] }),
  ]),

  local_golden_may_toyota_big: loose(1029, 480, (w, h) => [
    ground(0, h * 0.37, 900, 0.35),
    prizes.pickup(w, h),
  ]),
  local_golden_may_toyota_small: loose(342, 300, (w, h) => [
    ground(0, h * 0.21, 300, 0.35),
    prizes.pickup(w, h),
  ]),
  local_golden_may_yamaha_big: loose(600, 360, (w, h) => [
    ground(0, h * 0.45, 480, 0.35),
    prizes.scooter(w, h),
  ]),
  local_golden_may_yamaha_small: loose(180, 180, prizes.scooter),
  local_golden_may_gold_100: loose(600, 360, (w, h) => [
    ground(0, h * 0.33, 520, 0.35),
    prizes.bigBar('100')(w * 0.94, h),
  ]),
  local_golden_may_gold_100_small: loose(180, 180, prizes.bigBar('100')),
  local_golden_apple_watch: loose(600, 360, prizes.squareWatches),
  local_golden_apple_watch_small: loose(180, 180, prizes.squareWatchAzure),
  local_golden_samsung_watch: loose(360, 300, prizes.roundWatches),
  local_golden_may_galaxy_watch_small: loose(163, 163, prizes.roundWatchGold),
  local_golden_may_iphone_17: loose(360, 300, prizes.phoneSilver),
  local_golden_may_iphone_17_small: loose(180, 180, prizes.phoneSilver),
  local_golden_may_s26: loose(360, 300, prizes.phoneViolet),
  local_golden_may_s26_small: loose(180, 180, prizes.phoneViolet),
  local_golden_samsung_a55: loose(360, 300, prizes.phoneAzure),
  local_golden_samsung_a55_small: loose(180, 180, prizes.phoneAzure),
  local_golden_usd_5: loose(360, 300, prizes.notes('5')),
  local_golden_usd_5_small: loose(180, 180, (w, h) => [
    prizes.notes('5')(w, h * 0.9),
    at(-w * 0.3, h * 0.3, coin(52)),
  ]),
  local_golden_usd_33: loose(600, 300, (w, h) => [
    at(0, 0, prizes.notes('33')(w, h * 1.1)),
    at(-w * 0.34, h * 0.24, coin(110)),
    at(w * 0.36, h * 0.3, coin(80)),
  ]),
  local_golden_usd_33_small: loose(180, 180, prizes.notes('33')),
  local_golden_usd_333: loose(600, 300, prizes.bundles('333')),
  local_golden_usd_333_small: loose(180, 180, prizes.bundles('333')),
  local_golden_crowns_5: loose(360, 300, prizes.crowns('5')),
  local_golden_crowns_5_small: loose(180, 180, prizes.crowns('5')),
};
