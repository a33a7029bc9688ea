import { mark } from '../lib/brand.mjs';
import { metal } from '../lib/palette.mjs';
import { picture } from '../lib/picture.mjs';
import { backdrop, ground, halo, rays, spark } from '../lib/scenery.mjs';
import { box, solid } from '../lib/solid.mjs';
import { at, ellipse, emoji, linear, path, rect } from '../lib/svg.mjs';
import { desktop, phone, phonePair, roundWatch, squareWatch } from '../objects/devices.mjs';
import { coin, noteFan } from '../objects/money.mjs';

/** The price stands above it and the name below; a low wide tile shows its middle only. */
function gift(colours, art) {
  const [w, h] = [686, 740];
  const scene = [
    backdrop(w, h, colours, 60),
    rays(w / 2, h * 0.46, 560, { count: 18, opacity: 0.5 }),
    halo(w / 2, h * 0.46, 330, '#FFFFFF', 0.75),
    ground(w / 2, h * 0.78, 420),
    at(w / 2, h * 0.46, art),
    spark(w * 0.14, h * 0.38, 22, '#FFFFFF'),
    spark(w * 0.87, h * 0.27, 28, '#FFFFFF'),
    spark(w * 0.84, h * 0.7, 16, '#FFFFFF'),
  ];
  // As wide as the sharpest phones show it.
  const scale = 1.5;
  return picture(w * scale, h * scale, () => at(0, 0, scene, { scale }));
}

const steam = (x) =>
  path(`M${x} -150q-26 -34 0 -64t0 -64`, {
    fill: 'none',
    stroke: '#FFFFFF',
    strokeWidth: 15,
    strokeLinecap: 'round',
    opacity: 0.85,
  });

const mug = [
  steam(-62),
  steam(0),
  steam(62),
  path('M128 -44h42a64 64 0 0 1 64 64v28a64 64 0 0 1 -64 64h-52', {
    fill: 'none',
    stroke: linear(['#FFFFFF', '#D9DCE8', '#A9AEC0'], 60),
    strokeWidth: 34,
  }),
  solid(
    box(-148, -110, 296, 316, [26, 26, 76, 76]),
    linear(['#FFFFFF', '#F1F2F8', '#C9CDDC'], 25),
    {
      depth: 14,
    },
  ),
  ellipse(0, -104, 146, 30, { fill: linear(['#D5D9E3', '#FFFFFF'], 90) }),
  ellipse(0, -101, 126, 22, { fill: linear(['#5F3A20', '#8C5A34'], 90) }),
  at(-6, 60, mark(132)),
];

const seam = (d) =>
  path(d, {
    fill: 'none',
    stroke: '#FFFFFF',
    strokeWidth: 4,
    strokeLinecap: 'round',
    opacity: 0.16,
  });

const shirt = [
  path('M-84 -214C-50 -232 50 -232 84 -214C66 -150 -66 -150 -84 -214Z', { fill: '#15151B' }),
  solid(
    'M-84 -216C-62 -152 62 -152 84 -216C118 -208 146 -196 166 -176L246 -70C254 -58 252 -48 242 -40L186 2C176 8 168 6 160 -4L136 -36V190C136 206 128 214 112 216C40 224 -40 224 -112 216C-128 214 -136 206 -136 190V-36L-160 -4C-168 6 -176 8 -186 2L-242 -40C-252 -48 -254 -58 -246 -70L-166 -176C-146 -196 -118 -208 -84 -216Z',
    linear(['#5A5B6B', '#34353F', '#1F2027'], 55),
    { depth: 14, lit: 0.4 },
  ),
  seam('M-98 -212C-72 -136 72 -136 98 -212'),
  seam('M-228 -48L-176 -10'),
  seam('M228 -48L176 -10'),
  seam('M-120 198C-40 206 40 206 120 198'),
  seam('M-134 -40C-128 -66 -128 -90 -136 -116'),
  seam('M134 -40C128 -66 128 -90 136 -116'),
  at(0, -10, mark(112, { flat: true })),
];

const review = [
  solid(
    'M-176 -150H176C206 -150 226 -130 226 -100V60C226 90 206 110 176 110H-40L-128 184V110H-176C-206 110 -226 90 -226 60V-100C-226 -130 -206 -150 -176 -150Z',
    linear(['#FFFFFF', '#F6F2FF', '#D8CDF3'], 50),
    { depth: 14 },
  ),
  [0, 1, 2, 3, 4].map((i) => at(-152 + i * 76, -48, emoji('star', 74))),
  rect(-150, 16, 230, 18, { r: 9, fill: '#D9D0EE' }),
  rect(-150, 52, 150, 18, { r: 9, fill: '#D9D0EE' }),
];

export const gifts = {
  shirt: gift(['#FFF3CF', '#F2C75E'], at(0, 0, shirt, { scale: 0.9 })),
  mug: gift(['#E4EAFF', '#9DB6F8'], at(-24, 30, mug)),
  phone: gift(['#FDEBDD', '#F3B084'], phonePair(440, { body: metal.orange })),
  watch: gift(
    ['#E6F5EF', '#84D6B8'],
    [
      at(-110, 8, roundWatch(390, { body: metal.gold }), { rotate: -12 }),
      at(110, 0, squareWatch(410, { body: metal.silver, band: metal.azure }), { rotate: 10 }),
    ],
  ),
  topUp: gift(
    ['#EDE7FF', '#B29DF5'],
    [
      at(-30, 0, phone(430, { body: metal.violet }), { rotate: -8 }),
      at(110, 110, coin(190, { face: '5' })),
    ],
  ),
  cash: gift(
    ['#E6F5EF', '#8FE0C2'],
    [
      at(10, -20, noteFan(370, { value: '5' })),
      at(-120, 130, coin(160, { face: 'crown' })),
      at(30, 150, coin(130, { face: 'crown' })),
    ],
  ),
  course: gift(
    ['#FCE7E7', '#F4A59E'],
    [at(0, 90, emoji('books', 330)), at(0, -80, emoji('graduation-cap', 330))],
  ),
  review: gift(
    ['#FFF3CF', '#FFC978'],
    [
      at(0, -20, review),
      at(150, 130, coin(140, { face: 'crown' })),
      at(40, 160, coin(120, { face: 'crown' })),
    ],
  ),
  wallpaper: gift(
    ['#E4EAFF', '#A9C0FF'],
    [at(-40, -10, desktop(430)), at(160, 60, phone(300, { body: metal.silver }), { rotate: 6 })],
  ),
};
