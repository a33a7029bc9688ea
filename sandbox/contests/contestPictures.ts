/*
 * Draws the pictures of contests as SVG on request, from a shape, a ground and an emoji named in
 * the address. The shape gives the size and the place of the emoji, the ground gives a gradient
 * with candles on it, and the emoji is read from a file beside this code. A name that fits no
 * table or file ends in a 404.
 */
import { readFile } from 'node:fs/promises';
import { refuse } from '../answers.ts';
import { openFamily } from '../families.ts';

/** Ground of a picture, from its start to its end. */
const grounds = {
  pink: ['#ffe3ec', '#f6a6c1'],
  gold: ['#fff3cf', '#eebd4d'],
  blue: ['#dfe9ff', '#8fb0f2'],
  violet: ['#ece2ff', '#a98be6'],
  green: ['#dcf5ea', '#7fd0ae'],
  red: ['#ffd9cf', '#e58266'],
  night: ['#3a4a7a', '#141c3a'],
  grey: ['#eceff3', '#a9b4c2'],
  dark: ['#5a4a2a', '#1f1a12'],
} satisfies Record<string, [string, string]>;

/**
 * Taken from the keys of the table, so a new ground needs only a new entry there.
 */
export type Ground = keyof typeof grounds;

const isGround = (name: string): name is Ground => Object.hasOwn(grounds, name);

/** Width and height, and where an emoji stands on it and how large. */
const shapes = {
  card: [686, 357, 470, 195, 250],
  tile: [300, 450, 150, 190, 240],
  icon: [96, 96, 48, 48, 72],
  tall: [686, 686, 430, 355, 380],
  start: [686, 320, 40, 270, 170],
  end: [686, 320, 646, 270, 170],
  corner: [686, 288, 343, 212, 130],
  plain: [686, 357, 0, 0, 0],
} satisfies Record<string, [number, number, number, number, number]>;

export type Shape = keyof typeof shapes;

const isShape = (name: string): name is Shape => Object.hasOwn(shapes, name);

/** Candles that climb, faint behind what the picture is about. */
function candles(width: number, height: number) {
  // SVG counts y downwards, so the shrinking share of the height makes the row climb, from about
  // 0.78 to 0.285 before the sine moves it. Sine and cosine stand in for chance, so the same size
  // gives the same candles. Each has a thin wick twice as long as its thick body.
  return Array.from({ length: 12 }, (_, index) => {
    const x = ((index + 0.5) * width) / 12;
    const y = height * (0.78 - index * 0.045 + 0.07 * Math.sin(index * 2.1));
    const length = height * (0.1 + 0.05 * Math.cos(index * 1.7));
    return `<path d="M${x} ${y - length}V${y + length}" stroke-width="3"/><path d="M${x} ${y - length / 2}V${y + length / 2}" stroke-width="${width / 34}"/>`;
  }).join('');
}

/** Pictures of contests, which their address alone opens. A ground named "clear" is none. */
export const contestPictures = openFamily('/contest-pictures');

contestPictures.get('/:shape/:ground/:emoji', async (context) => {
  const { shape, ground, emoji } = context.req.param();
  const file = new URL(`emoji/${emoji}.svg`, import.meta.url);
  // Only small letters and hyphens pass, so no dot or slash of a request reaches the path that is
  // read.
  const isName = /^[a-z-]+$/.test(emoji);
  const drawing = isName ? await readFile(file, 'utf8').catch(() => undefined) : undefined;
  if (!isShape(shape) || (!isGround(ground) && ground !== 'clear') || !drawing) {
    return refuse(404, 'This picture does not exist.');
  }
  const [width, height, x, y, size] = shapes[shape];
  // A clear ground leaves both colours undefined, and then the whole back stays empty.
  const [from, to] = isGround(ground) ? grounds[ground] : [];
  const back = from
    ? `<defs><linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
      <rect width="${width}" height="${height}" fill="url(#ground)"/>
      <g stroke="#fff" stroke-opacity=".35" stroke-linecap="round">${shape === 'icon' || shape === 'plain' ? '' : candles(width, height)}</g>`
    : '';
  // The shape gives the centre of the emoji, an SVG its top left corner: a card has 470 - 250 / 2
  // = 345 and 195 - 250 / 2 = 70. The text replaces the opening of the emoji's own svg tag, so it
  // must end with a space.
  const place = `<svg x="${x - size / 2}" y="${y - size / 2}" width="${size}" height="${size}" `;
  return new Response(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${back}${drawing.replace('<svg ', place)}</svg>`,
    { headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' } },
  );
});
