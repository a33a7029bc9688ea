// The vector drawings, by the paint that takes the caller's colour and by size in points.
// Line icons name a Lucide icon; the rest is drawn here.
import { box, cut, cutCross, disc, dot, line, lucide, ring, solid, white } from './shapes.mjs';

const gold = '#DBB454';
const deepGold = '#AF9043';
const paleGold = '#F8F0DD';
const softGold = '#F1E1BB';
const green = '#4ECEA4';
const red = '#F15A54';
const orange = '#FB8901';
const amber = '#FFA425';
const grey = '#B3B3B3';

const tick = [
  [7.6, 12.4],
  [10.7, 15.4],
  [16.4, 9],
];
const exclamation =
  cut([
    [12, 7.2],
    [12, 12.6],
  ]) + dot(12, 16.6, 2.6);
const letterI =
  dot(12, 7.6, 2.6) +
  cut([
    [12, 11.6],
    [12, 16.8],
  ]);
const clockHands = cut(
  [
    [12, 6.6],
    [12, 12],
    [15.6, 13.9],
  ],
  2,
);
const badge = lucide('badge');
const triangle = 'M10.26 4a2 2 0 0 1 3.48 0l8 14A2 2 0 0 1 20 21H4a2 2 0 0 1-1.73-3z';

const arrowInBox = 'M16 8h2a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2h2';
const exchange = 'M3.5 12.5l9-9M7 3.5h5.5V9M20.5 11.5l-9 9M17 20.5h-5.5V15';
const candles = `M7 3.5v3.5M7 16v3.5M17 4.5V8M17 14v5.5${box(4.5, 7, 5, 9, 1)}${box(14.5, 8, 5, 6, 1)}`;
const appleShape =
  'M21.6 14.2A15 15 0 0 1 18.2 21 3 3 0 0 1 14.6 21.6a5.5 5.5 0 0 0-5.2 0A3 3 0 0 1 5.8 21 15 15 0 0 1 2.6 11.4C2.6 8.2 5.2 6 8 6c1.5 0 2.7.7 4 .7S14.5 6 16.2 6c1.8 0 3.3.8 4.3 2.2a4 4 0 0 0 1.1 6zM12.3 4.9c-.1-2.4 1.7-4.3 4-4.4.2 2.4-1.7 4.5-4 4.4z';
const apple = solid(appleShape);

const checkedBox = [
  solid(box(4.5, 4.5, 15, 15, 3), white),
  solid(box(3, 3, 18, 18, 4) + cut(tick, 2), { color: gold }),
  line(box(3, 3, 18, 18, 4), { color: gold }),
];
const uncheckedBox = line(box(3, 3, 18, 18, 4), { color: grey });

const toast = (color, mark) => [solid(disc(9), { color }), line(mark, { ...white, width: 2 })];

const ticketShape = (width, height, r, notch) =>
  `M${r} 0H${width - r}a${r} ${r} 0 0 1 ${r} ${r}V${height / 2 - notch}a${notch} ${notch} 0 0 0 0 ${2 * notch}V${height - r}a${r} ${r} 0 0 1-${r} ${r}H${r}a${r} ${r} 0 0 1-${r}-${r}V${height / 2 + notch}a${notch} ${notch} 0 0 0 0-${2 * notch}V${r}a${r} ${r} 0 0 1 ${r}-${r}z`;

const smallTicket = (color) => ({
  view: [0, 0, 30, 20],
  layers: [
    solid(ticketShape(30, 20, 3.5, 2.75), { color }),
    line('M20.5 4v1.5M20.5 9.2v1.6M20.5 14.5V16', { ...white, width: 1.5 }),
    solid('M11.5 5.2l1.5 3 3.3.5-2.4 2.3.6 3.3-3-1.6-3 1.6.6-3.3L6.7 8.7l3.3-.5z', {
      ...white,
      soft: 0.8,
    }),
  ],
});

/** A drawing in the middle of a pale disc, for cards. */
const onDisc = (...layers) => ({
  grid: 44,
  layers: [solid(disc(22), { color: paleGold, fixed: true }), ...layers],
});

const person = (disc1, body) => ({
  grid: 32,
  layers: [
    solid(disc(16), { color: disc1, fixed: true }),
    solid(`${disc(5.2, 12, 8.6)}M2.1 24.6a11 11 0 0 1 19.8 0 16 16 0 0 1-19.8 0z`, {
      color: body,
    }),
  ],
});

const googleG = [
  solid(ring(214, 318, 10.5, 6.3), { color: '#EA4335' }),
  solid(ring(148, 214, 10.5, 6.3), { color: '#FBBC05' }),
  solid(ring(50, 148, 10.5, 6.3), { color: '#34A853' }),
  solid('M12 10h10.3a10.5 10.5 0 0 1-3.55 10.05l-2.75-3.2A6.3 6.3 0 0 0 17.85 14H12z', {
    color: '#4285F4',
  }),
];

/** Kind of paint, then width and height, then the drawings. */
export const drawings = {
  fill: {
    '20x20': {
      arrow_top_right_on_square: line('external-link'),
      ic_add: line('plus'),
      ic_apple: apple,
      ic_arrows_diagonal_2: line(exchange),
      ic_check_circle: solid(disc(10) + cut(tick)),
      ic_clock_filled: solid(disc(10) + clockHands),
      ic_cloud_arrow_up: line('cloud-upload'),
      ic_currency_dollar: [
        solid(disc(10)),
        line(
          'M15 9.2a2.6 2.2 0 0 0-2.6-1.7h-1a2.3 2.25 0 0 0 0 4.5h1.2a2.3 2.25 0 0 1 0 4.5h-1A2.6 2.2 0 0 1 9 14.8M12 5.7v1.8M12 16.5v1.8',
          white,
        ),
      ],
      ic_down2: line('chevron-down'),
      ic_edit: line('square-pen'),
      ic_ellipsis_vertical: solid(disc(1.7) + disc(1.7, 12, 5) + disc(1.7, 12, 19)),
      ic_expired: solid(disc(10) + exclamation, { color: orange }),
      ic_facebook: [
        solid(disc(11), { color: '#1877F2' }),
        solid(
          'M10.7 22.9v-8.5H7.9v-3.4h2.8V8.7c0-2.9 1.7-4.5 4.3-4.5 1.3 0 2.4.2 2.4.2v2.8H16c-1.4 0-1.8.8-1.8 1.7V11h3.1l-.5 3.4h-2.6v8.5q-1.75.3-3.5 0z',
          white,
        ),
      ],
      ic_google: googleG,
      ic_in_progress: solid(disc(10) + clockHands, { color: gold }),
      ic_mail: line('mail'),
      ic_not_verified: solid(badge + exclamation, { color: grey }),
      ic_paper_clip: line('paperclip'),
      ic_password_hide: line('eye-off'),
      ic_password_show: line('eye'),
      ic_rejected: solid(disc(10) + cutCross(4.8), { color: red }),
      ic_right: line('chevron-right'),
      ic_search: line('search'),
      ic_star: solid('star', { soft: 1.5 }),
      ic_transaction_status_pending: solid(disc(10) + clockHands, { color: amber }),
      ic_verified: solid(badge + cut(tick), { color: green }),
      ic_warning: line('circle-exclamation-point'),
    },
    '24x24': {
      ic_arrow_down: line('chevron-down'),
      ic_arrow_right: line('chevron-right'),
      ic_arrow_small_right: line('arrow-right'),
      ic_arrow_up: line('chevron-up'),
      ic_back: line('arrow-left'),
      ic_calendar: line('calendar'),
      ic_copy: line('copy'),
      ic_exclamation_triangle: line('triangle-exclamation-point'),
      ic_filter: line('funnel'),
      ic_fire: [
        solid('flame', { color: orange, soft: 1.5 }),
        solid(
          'M12 21.2a3.6 3.6 0 0 1-3.6-3.6c0-2 2.2-2.6 3-5 1.9 1 4.2 2.7 4.2 5A3.6 3.6 0 0 1 12 21.2z',
          { color: '#FFDFB1', fixed: true },
        ),
      ],
      ic_hand_thumb_up_filled: solid(lucide('thumbs-up', 0), { soft: 1.5 }),
      ic_icon_ia_area: line('handshake'),
      ic_lock_closed: line('lock'),
      ic_menu_meatballs: solid(disc(1.7) + disc(1.7, 5) + disc(1.7, 19)),
      ic_message: line('message-circle-more'),
      ic_open_account: line('circle-plus'),
      ic_paper_airplane: line('send'),
      ic_pencil_short: line('pencil'),
      ic_pin: line('pin'),
      ic_profile: line('circle-user-round'),
      ic_radio_button_selected: [line(disc(9)), solid(disc(4.75))],
      ic_radio_button_unselected: line(disc(9)),
      ic_tab_main: line('house'),
      ic_tab_payments: line('credit-card'),
      ic_tab_trade: line(candles),
      ic_wallet: line('wallet'),
    },
    '16x17': {
      ic_arrow_down_2: line('arrow-down', { width: 2 }),
      ic_arrow_up_2: line('arrow-up', { width: 2 }),
      icon_android: [
        solid(`M2 18a10 10 0 0 1 20 0z${dot(7.7, 13.7, 2.2)}${dot(16.3, 13.7, 2.2)}`),
        line('M5 5.5l2.3 3.9M19 5.5l-2.3 3.9'),
      ],
      icon_apple: apple,
    },
    '21x20': {
      birthday_stream_watch: line('tv-minimal-play'),
      golden_may_stream_watch: line('tv-minimal-play'),
      ic_arrow_left: line('arrow-left'),
      ic_play: solid('play', { soft: 1.5 }),
    },
    '64x64': {
      ic_avatar: person('#F5F5F5', grey),
      ic_empty_profile_avatar: person(softGold, deepGold),
      ic_ios_face_id: line('scan-face', { width: 1.25 }),
      ic_ios_fingerprint: line('fingerprint-pattern', { width: 1.25 }),
    },
    '16x16': {
      ic_calendar_2: line('calendar', { width: 2 }),
      ic_chevron_down_mini: line('chevron-down', { width: 2 }),
      ic_transaction_status_error: solid(disc(10) + exclamation, { color: red }),
    },
    '18x18': {
      ic_alert_close: line('x'),
      ic_help: line('circle-question-mark'),
      ic_info: line('info'),
    },
    '8x8': {
      ic_trophy: [
        solid('M6.5 2.5h11V9a5.5 5.5 0 0 1-11 0z', { color: '#3C9F7F', soft: 1.5 }),
        line(
          'M6 5H3.2v1.5A3.5 3.5 0 0 0 6.7 10M18 5h2.8v1.5a3.5 3.5 0 0 1-3.5 3.5M12 15v5.5M7.5 21h9',
          {
            color: '#3C9F7F',
            width: 2.5,
          },
        ),
      ],
      ic_x_mark: line('x', { color: '#FFFFFF', width: 3 }),
    },
    '18x19': {
      ic_info_circle_filled: solid(disc(10) + letterI),
      ic_transaction_status_warning: solid(disc(10) + exclamation, { color: amber }),
    },
    '25x24': {
      ic_action_trade: line(candles),
      ic_check_mark: line('check'),
    },
    '30x20': {
      birthday_ticket: smallTicket(gold),
      golden_may_ticket: smallTicket(amber),
    },
    '40x40': {
      ic_success_toast: toast(green, 'M8.2 12.3l2.6 2.6 5-5.6'),
      ic_warning_toast: toast(amber, 'M12 7.8v4.8M12 16.1h.01'),
    },
    '12x12': {
      ic_coin_mini: [
        solid(disc(11.5), { color: amber }),
        solid(disc(8), { color: '#FFDFB1', fixed: true }),
        solid('M12 7.5l1.4 2.9 3.1.4-2.3 2.2.6 3.1-2.8-1.5-2.8 1.5.6-3.1-2.3-2.2 3.1-.4z', {
          color: amber,
          soft: 1,
        }),
      ],
    },
    '16x15': {
      ic_subtract: solid(
        disc(10) +
          cut([
            [8, 12],
            [16, 12],
          ]),
      ),
    },
    '17x16': { ic_arrows_diagonal: line(exchange) },
    '17x18': { ic_user_2: line('user-round', { width: 2 }) },
    '19x18': { ic_transaction_status_approved: solid(disc(10) + cut(tick), { color: green }) },
    '20x22': {
      ic_triangel_warning: solid(
        triangle +
          cut([
            [12, 9],
            [12, 13],
          ]) +
          dot(12, 16.8, 2.5),
      ),
    },
    '22x22': { ic_new_chat: line('message-square-plus') },
    '28x28': {
      ic_foogle_play: [
        solid('M5 3.3v17.4L13.2 12z', { color: '#4285F4', soft: 1.2 }),
        solid('M5 3.3L16.6 9l-3.4 3z', { color: '#34A853', soft: 1.2 }),
        solid('M5 20.7L16.6 15l-3.4-3z', { color: '#EA4335', soft: 1.2 }),
        solid('M16.6 9l4.6 3-4.6 3-3.4-3z', { color: '#FBBC05', soft: 1.2 }),
      ],
    },
    '32x32': { ic_strategy_action_favorite: solid('star', { color: gold, soft: 1.75 }) },
    '56x56': { ic_android_face_id: line('scan-face', { width: 1.25 }) },
    '57x57': {
      ic_document: [
        solid(lucide('file', 0), { color: deepGold, faint: true }),
        line('file-text', { color: deepGold, width: 1.25 }),
      ],
    },
    '70x28': {
      ticket: {
        view: [0, 0, 70, 28],
        layers: [
          solid(ticketShape(70, 28, 5, 3.5), { color: softGold }),
          line('M51 5v2M51 10.7v2M51 16v2M51 21.5v1.5', { ...white, width: 1.75 }),
          solid('M60.5 9.3l1.5 3 3.3.5-2.4 2.3.6 3.3-3-1.6-3 1.6.6-3.3-2.4-2.3 3.3-.5z', {
            color: gold,
            fixed: true,
            soft: 0.8,
          }),
        ],
      },
    },
    '265x48': {
      ic_logo: {
        view: [0, 0, 265, 48],
        layers: [
          solid(box(0, 0, 48, 48, 14), { color: gold, fixed: true }),
          solid('M10.5 17h8L24 27.5V38z', { color: softGold, fixed: true, soft: 2 }),
          solid('M37.5 10h-7.5L24 27.5V38z', { ...white, soft: 2 }),
          solid(
            'M87.1 42.8L77.9 42.8L66 5.2L72.5 5.2L82.4 36.7L92.5 5.2L98.9 5.2L87.1 42.8M112 43.6Q107.7 43.6 104.5 41.7Q101.3 39.9 99.4 36.6Q97.6 33.3 97.6 29Q97.6 24.4 99.4 21Q101.2 17.6 104.3 15.7Q107.5 13.8 111.7 13.8Q116.1 13.8 119.1 15.9Q122.2 17.9 123.7 21.6Q125.2 25.4 124.8 30.5L118.6 30.5L118.6 28.2Q118.5 23.6 116.9 21.4Q115.3 19.3 111.9 19.3Q108.1 19.3 106.2 21.7Q104.3 24.1 104.3 28.7Q104.3 33 106.2 35.3Q108.1 37.7 111.7 37.7Q114 37.7 115.7 36.7Q117.4 35.6 118.3 33.7L124.5 35.5Q122.9 39.4 119.5 41.5Q116.1 43.6 112 43.6M121.7 30.5L102.3 30.5L102.3 25.7L121.7 25.7L121.7 30.5M136.9 42.8L130.7 42.8L130.7 4.4L136.9 4.4L136.9 42.8M184.4 42.8L178.1 42.8L178.1 25.7Q178.1 22.8 176.7 21.1Q175.3 19.5 172.8 19.5Q171.3 19.5 170.1 20.2Q168.9 20.9 168.2 22.2Q167.5 23.6 167.5 25.4L164.7 23.8Q164.7 20.9 166 18.6Q167.4 16.4 169.7 15.1Q172 13.9 174.8 13.9Q179.4 13.9 181.9 16.7Q184.4 19.5 184.4 24.1L184.4 42.8M150.6 42.8L144.2 42.8L144.2 14.6L149.8 14.6L149.8 23.3L150.6 23.3L150.6 42.8M167.5 42.8L161.2 42.8L161.2 25.8Q161.2 22.8 159.8 21.2Q158.3 19.5 155.9 19.5Q153.5 19.5 152 21.2Q150.6 22.8 150.6 25.4L147.7 23.6Q147.7 20.8 149.1 18.6Q150.5 16.4 152.8 15.2Q155.1 13.9 158 13.9Q161.1 13.9 163.2 15.2Q165.4 16.6 166.4 18.9Q167.5 21.2 167.5 24.1L167.5 42.8M202.7 43.6Q198.5 43.6 195.3 41.7Q192.2 39.8 190.4 36.4Q188.7 33.1 188.7 28.7Q188.7 24.3 190.5 20.9Q192.2 17.6 195.4 15.7Q198.6 13.8 202.7 13.8Q207 13.8 210.1 15.7Q213.3 17.6 215.1 21Q216.8 24.3 216.8 28.7Q216.8 33.1 215 36.4Q213.3 39.8 210.1 41.7Q207 43.6 202.7 43.6M202.7 37.7Q206.5 37.7 208.3 35.2Q210.1 32.7 210.1 28.7Q210.1 24.6 208.3 22.2Q206.4 19.7 202.7 19.7Q200.2 19.7 198.6 20.9Q196.9 22 196.1 24Q195.4 26 195.4 28.7Q195.4 32.8 197.2 35.2Q199.1 37.7 202.7 37.7M228.4 42.8L222 42.8L222 14.6L227.6 14.6L227.6 21.5L226.9 20.6Q227.4 19.2 228.3 18Q229.2 16.8 230.4 16.1Q231.5 15.4 232.7 15Q234 14.6 235.3 14.5Q236.7 14.4 237.9 14.6L237.9 20.5Q236.7 20.1 235 20.2Q233.4 20.4 232.1 21.2Q230.8 21.9 230 23Q229.1 24.1 228.7 25.4Q228.4 26.8 228.4 28.5L228.4 42.8M249.6 43.6Q246.5 43.6 244.4 42.4Q242.3 41.3 241.2 39.3Q240.1 37.4 240.1 35.1Q240.1 33 240.8 31.4Q241.5 29.8 242.9 28.6Q244.3 27.4 246.6 26.6Q248.3 26.1 250.5 25.6Q252.8 25.2 255.5 24.8Q258.2 24.4 261.1 24L258.9 25.3Q258.9 22.4 257.6 21Q256.2 19.6 253.1 19.6Q251.2 19.6 249.4 20.5Q247.6 21.4 246.9 23.5L241.2 21.7Q242.2 18.1 245.1 16Q248.1 13.8 253.1 13.8Q256.8 13.8 259.7 15Q262.5 16.3 263.9 19.1Q264.7 20.6 264.8 22.1Q265 23.7 265 25.5L265 42.8L259.5 42.8L259.5 36.7L260.4 37.7Q258.5 40.7 255.9 42.2Q253.4 43.6 249.6 43.6M250.8 38.6Q253 38.6 254.5 37.8Q256 37.1 256.9 36Q257.8 34.9 258.1 33.9Q258.6 32.7 258.7 31.1Q258.8 29.6 258.8 28.6L260.7 29.2Q257.8 29.6 255.8 30Q253.8 30.3 252.3 30.6Q250.8 30.9 249.7 31.3Q248.6 31.7 247.9 32.2Q247.1 32.7 246.7 33.4Q246.3 34.1 246.3 35Q246.3 36 246.8 36.8Q247.3 37.6 248.3 38.1Q249.4 38.6 250.8 38.6',
          ),
        ],
      },
    },
  },
  stroke: {
    '20x20': {
      arrows_up_down: line('arrow-up-down'),
      ic_action_deposit: line('arrow-down-to-line'),
      ic_action_transfer: line('arrow-left-right'),
      ic_action_withdraw: line('arrow-up-from-line'),
      ic_arrow_down_on_square: line(`${arrowInBox}M12 2.5v12.5M8.5 11.5l3.5 3.5 3.5-3.5`),
      ic_arrow_long_right: line('move-right'),
      ic_arrow_path: line('refresh-cw'),
      ic_book_open: line('book-open'),
      ic_camera: line('camera'),
      ic_document_text: line('file-text'),
      ic_file: line('file'),
      ic_invalid: line('ban', { color: red }),
      ic_photo: line('image'),
      ic_play_circle: line('circle-play'),
    },
    '24x24': {
      ic_adjustments_horizontal: line('sliders-horizontal'),
      ic_arrow_right_on_rectangle: line('log-out'),
      ic_arrow_top_right_on_square: line('external-link'),
      ic_bars_arrow_down: line('arrow-down-wide-narrow'),
      ic_chat: line('message-square-text'),
      ic_checkbox_unchecked_1: uncheckedBox,
      ic_clock: line('clock'),
      ic_hand_thumb_down: line('thumbs-down'),
      ic_hand_thumb_up: line('thumbs-up'),
      ic_pencil_short_2: line('pencil'),
      ic_power: line('power'),
      ic_question_mark_circle: line('circle-question-mark'),
      ic_share: line('share-2'),
      ic_square_2_stack: line('copy'),
    },
    '21x20': {
      ic_arrow_long_up: line('move-up'),
      ic_arrow_trending_up: line('trending-up'),
      ic_arrow_up_on_square: line(`${arrowInBox}M12 15V2.5M8.5 6l3.5-3.5L15.5 6`),
      ic_stop_circle: line('circle-stop'),
      ic_trash: line('trash'),
      ic_x_circle: line('circle-x'),
    },
    '32x32': {
      ic_strategy_action_not_copiable: line('copy-slash', { color: grey }),
      ic_strategy_action_not_favorite: line('star', { color: grey }),
    },
    '36x36': {
      ic_checkbox_unchecked: uncheckedBox,
      ic_ram_2: line('moon-star', { color: gold, width: 1.5 }),
    },
    '22x22': { ic_history: line('rotate-ccw-clock') },
    '25x24': { ic_arrow_right2: line('arrow-right') },
    '25x25': { ic_arrow_down_tray: line('download') },
    '36x20': {
      ic_ram: {
        view: [-9.6, 0, 43.2, 24],
        layers: line(`${lucide('moon')}M-8 12h6M26 12h6`, { color: gold }),
      },
    },
    '65x65': { ic_gift: line('gift', { color: gold, width: 1.25 }) },
  },
  both: {
    '40x40': {
      birth_task_1: onDisc(
        solid(box(5.5, 1, 13, 22, 2.5), white),
        line(`${box(5.5, 1, 13, 22, 2.5)}M8.7 12l2.3 2.3 4.3-4.6`, { color: deepGold, width: 2 }),
      ),
      ic_android_fingerprint: line('fingerprint-pattern', { width: 1.5 }),
      ic_error_toast: toast(red, 'M8.8 8.8l6.4 6.4M15.2 8.8l-6.4 6.4'),
    },
    '54x54': {
      ic_make_deposit: onDisc(
        solid('M3 5v14a2 2 0 0 0 2 2h15a1 1 0 0 0 1-1V8a1 1 0 0 0-1-1H5a2 2 0 0 1-2-2z', {
          color: deepGold,
          faint: true,
        }),
        line('wallet', { color: deepGold }),
      ),
      ic_make_order_easy: onDisc(
        solid(box(4.5, 7, 5, 9, 1) + box(14.5, 8, 5, 6, 1), { color: deepGold, faint: true }),
        line(candles, { color: deepGold }),
      ),
      ic_open_trading_platform: onDisc(
        solid(box(2, 3, 20, 14, 2), { color: deepGold, faint: true }),
        line(`${box(2, 3, 20, 14, 2)}M8 21h8M12 17v4M6.5 12l3-3 2.5 2.5 5-5`, { color: deepGold }),
      ),
    },
    '25x24': {
      ic_ramadan_check: line(disc(9), { color: grey }),
      ic_ramadan_check_2: [
        solid(disc(9), { color: gold }),
        line('M8.2 12.3l2.6 2.6 5-5.6', { ...white, width: 2 }),
      ],
    },
    '32x32': {
      ic_strategy_action_copiable: [
        solid(box(8, 8, 14, 14, 2), { color: deepGold, faint: true }),
        line('copy-check', { color: deepGold }),
      ],
      ic_target: [
        solid(disc(12), white),
        line(disc(8.5) + disc(4.5), { color: deepGold }),
        solid(disc(1.5), { color: deepGold }),
      ],
    },
    '20x20': { icver_check: line('check', { color: '#FFFFFF', width: 3 }) },
    '24x24': { ic_checkbox_checked_1: checkedBox },
    '36x36': { ic_checkbox_checked: checkedBox },
    '49x49': {
      ic_upload_document: [
        solid(lucide('file-up', 0), { color: gold, faint: true }),
        line('file-up', { color: gold, width: 1.25 }),
      ],
    },
  },
};
