import { metal } from '../lib/palette.mjs';
import { at, emoji } from '../lib/svg.mjs';
import { tradingScreen } from '../objects/charts.mjs';
import {
  desktop,
  earbuds,
  laptop,
  laptopFromAbove,
  phonePair,
  roundWatch,
  squareWatch,
} from '../objects/devices.mjs';
import { bauble, pine } from '../objects/festive.mjs';
import { coin, goldBar, goldPile, noteBundle, noteFan, sealedBar } from '../objects/money.mjs';
import { pickup, scooter } from '../objects/vehicles.mjs';

const leather = ['#B98458', '#8C5A34', '#5F3A20'];
const darkScreen = (w, h) => tradingScreen(w, h, { dark: true });

/** Every prize around 0 0, made to fit into a field of `w` by `h`. */
export const prizes = {
  phoneOrange: (w, h) => phonePair(Math.min(h * 0.94, w * 1.06), { body: metal.orange }),
  phoneSilver: (w, h) => phonePair(Math.min(h * 0.94, w * 1.06), { body: metal.silver }),
  phoneGraphite: (w, h) =>
    phonePair(Math.min(h * 0.94, w * 1.06), { body: metal.graphite, camera: 'column' }),
  phoneViolet: (w, h) =>
    phonePair(Math.min(h * 0.94, w * 1.06), { body: metal.violet, camera: 'column' }),
  phoneAzure: (w, h) =>
    phonePair(Math.min(h * 0.94, w * 1.06), { body: metal.azure, camera: 'column' }),
  phoneMint: (w, h) =>
    phonePair(Math.min(h * 0.94, w * 1.06), { body: metal.mint, camera: 'column' }),
  squareWatch: (w, h) => at(0, 0, squareWatch(Math.min(h * 0.96, w * 1.8)), { rotate: 8 }),
  roundWatch: (w, h) => at(0, 0, roundWatch(Math.min(h * 0.96, w * 1.5)), { rotate: -8 }),
  squareWatchAzure: (w, h) =>
    at(0, 0, squareWatch(Math.min(h * 0.96, w * 1.8), { body: metal.silver, band: metal.azure }), {
      rotate: 8,
    }),
  roundWatchGold: (w, h) =>
    at(0, 0, roundWatch(Math.min(h * 0.96, w * 1.5), { body: metal.gold, band: leather }), {
      rotate: -8,
    }),
  /** Watches that lie across a wide field. */
  squareWatches: (w, h) => [
    at(-w * 0.22, 0, squareWatch(h * 0.98, { body: metal.silver, band: metal.azure }), {
      rotate: -14,
    }),
    at(w * 0.22, 0, squareWatch(h * 0.98), { rotate: 12 }),
  ],
  roundWatches: (w, h) => {
    const [size, apart] = [h * 0.93, Math.max(w * 0.2, h * 0.29)];
    return [
      at(-apart, 0, roundWatch(size, { body: metal.gold, band: leather }), { rotate: -12 }),
      at(apart, 0, roundWatch(size), { rotate: 12 }),
    ];
  },
  bothWatches: (w, h) => [
    at(-w * 0.2, 0, squareWatch(h * 0.93, { body: metal.silver, band: metal.mint }), {
      rotate: -14,
    }),
    at(w * 0.2, 0, roundWatch(h * 0.93, { body: metal.gold, band: metal.graphite }), {
      rotate: 12,
    }),
  ],
  laptop: (w, h) => laptop(Math.min(w * 0.97, h * 1.7)),
  /** For a field that is taller than wide. */
  tallLaptop: (w, h) => at(0, 0, laptopFromAbove(Math.min(w * 0.9, h)), { rotate: -7 }),
  darkLaptop: (w, h) =>
    laptop(Math.min(w * 0.97, h * 1.7), { body: metal.graphite, screen: darkScreen }),
  goldLaptop: (w, h) =>
    laptop(Math.min(w * 0.97, h * 1.7), { body: metal.gold, screen: darkScreen }),
  desktop: (w, h) => desktop(Math.min(w * 0.94, h * 1.1)),
  earbuds: (w, h) => earbuds(Math.min(w * 1.2, h * 1.16)),
  bar: (value) => (w, h) => sealedBar(Math.min(h * 0.96, w * 1.36), { value }),
  gold: (w, h) => goldPile(Math.min(w * 0.96, h * 1.9), {}),
  bigBar: (value) => (w, h) => at(0, 0, goldBar(Math.min(w * 0.94, h * 2.1), { value })),
  notes: (value) => (w, h) => noteFan(Math.min(w * 0.74, h * 1.2), { value }),
  bundles: (value) => (w, h) => {
    const width = Math.min(w * 0.7, h * 1.05);
    return [
      at(-width * 0.2, -width * 0.3, noteBundle(width * 0.82, { value }), { rotate: -7 }),
      at(width * 0.16, width * 0.02, noteBundle(width * 0.9, { value }), { rotate: 4 }),
      at(-width * 0.5, width * 0.24, coin(width * 0.3)),
    ];
  },
  crowns: (count) => (w, h) => {
    const size = Math.min(w * 0.5, h * 0.56);
    return [
      at(-size * 0.55, size * 0.28, coin(size * 0.62, { face: 'crown' })),
      at(size * 0.55, size * 0.28, coin(size * 0.62, { face: 'crown' })),
      at(0, -size * 0.3, emoji('crown', size * 1.05)),
      at(0, size * 0.42, coin(size * 0.78, { face: count })),
    ];
  },
  tree: (w, h) => {
    const height = Math.min(h * 0.85, w * 1.2);
    return [
      at(0, h * 0.46, pine(height, 2)),
      at(-height * 0.28, h * 0.46 - height * 0.08, emoji('wrapped-gift', height * 0.19)),
      at(
        height * 0.27,
        h * 0.46 - height * 0.08,
        bauble(height * 0.18, { tone: metal.gold, pattern: 'stripes' }),
      ),
    ];
  },
  pickup: (w, h) => pickup(Math.min(w * 0.98, h * 2.35)),
  scooter: (w, h) => scooter(Math.min(w * 0.96, h * 1.5)),
  gifts: (w, h) => {
    const size = Math.min(w * 0.7, h * 0.9);
    return [
      at(size * 0.1, -size * 0.03, emoji('wrapped-gift', size)),
      at(-size * 0.48, size * 0.22, emoji('wrapped-gift', size * 0.52, { hue: 170 })),
    ];
  },
};
