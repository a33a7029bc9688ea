/*
 * Takes picture uploads and serves the pictures of strategies and awards. An upload is kept for
 * its world under a fresh name, and asking for that name gives the same file back. A name with no
 * upload is taken for a lucide icon, which drawPicture sets in white on a coloured ground. Awards
 * are drawn the same way, with the icon and colour of their kind.
 */
import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { refuse, refuseField } from '../answers.ts';
import { family, openFamily } from '../families.ts';
import { worldState } from '../world.ts';
import { awardKinds } from './strategies.ts';

const icons = join(
  dirname(createRequire(import.meta.url).resolve('lucide-static/package.json')),
  'icons',
);

/** A line icon in white on a round ground. */
async function drawPicture(icon: string, from: string, to: string) {
  const drawing = await readFile(join(icons, `${icon}.svg`), 'utf8').catch(() => undefined);
  // Cuts off the icon's opening svg tag with its own size and stroke, but keeps its closing tag,
  // which the replace below turns into the end of both the group and the new picture.
  const lines = drawing?.slice(drawing.indexOf('>', drawing.indexOf('<svg')) + 1);
  if (!lines) return refuse(404, 'This picture does not exist.');
  // Lucide icons are 24 units wide, so scaled by 2.25 they take 54, and the shift of 21 centres
  // them in 96.
  return new Response(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96">
      <defs><linearGradient id="ground" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
      <rect width="96" height="96" fill="url(#ground)"/>
      <g transform="translate(21 21) scale(2.25)" fill="none" stroke="#fff" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round">${lines}
    `.replace('</svg>', '</g></svg>'),
    { headers: { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' } },
  );
}

const grounds: [string, string][] = [
  ['#e6b955', '#a8741a'],
  ['#5d8df0', '#2746a8'],
  ['#4cc3a0', '#1c7a63'],
  ['#f08a6b', '#b8402c'],
  ['#9a7be8', '#5a38ab'],
  ['#55b7d9', '#1d6c96'],
  ['#6b7a90', '#2b3648'],
];

/** What strategies show of themselves, for signed-in customers. */
export const strategyPictures = family('/vuzeduvoz-files/v1');

const uploadsOf = worldState(() => new Map<string, File>());

strategyPictures.post('/upload', async (context) => {
  const { file } = await context.req.parseBody();
  if (!(file instanceof File) || !file.type.startsWith('image/')) {
    return refuseField('file', 'Please choose a picture.');
  }
  const fileName = `${crypto.randomUUID()}.jpg`;
  uploadsOf(context.var.world).set(fileName, file);
  return context.json({ fileName });
});

strategyPictures.get('/pictures/vuzeduvoz/default.jpg', () =>
  drawPicture('chart-candlestick', '#c9c6bf', '#8f8b82'),
);

strategyPictures.get('/pictures/:name', (context) => {
  const icon = context.req.param('name');
  const file = uploadsOf(context.var.world).get(icon);
  if (file) return new Response(file, { headers: { 'Content-Type': file.type } });
  // Without dots or slashes the name can't lead out of the icons folder.
  if (!/^[a-z0-9-]+$/.test(icon)) return refuse(404, 'This picture does not exist.');
  // The same name gets the same ground each time: "star" gives 442 plus its length 4, and 446 % 7
  // picks index 5.
  const sum = [...icon].reduce((total, letter) => total + letter.charCodeAt(0), icon.length);
  const [from, to] = grounds[sum % grounds.length] ?? ['#e6b955', '#a8741a'];
  return drawPicture(icon, from, to);
});

/** Pictures of awards, which their address alone opens. */
export const awardPictures = openFamily('/awards');

awardPictures.get('/:kind', (context) => {
  // Looks through the entries instead of indexing, so inherited keys such as "constructor" find no
  // award.
  const award = Object.entries(awardKinds).find(
    ([kind]) => kind === context.req.param('kind'),
  )?.[1];
  if (!award) return refuse(404, 'This picture does not exist.');
  return drawPicture(award.icon, award.color, award.color);
});
