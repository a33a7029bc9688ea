// Writes the tables of src/icons from the drawings and the picture files: `npm run icons`.
import { execFileSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import sharp from 'sharp';
import { drawings } from './drawings.mjs';
import { iconsFolder, pictureFiles } from './pictureFiles.mjs';

// Screens know these local pictures by names with capitals, which a file name doesn't keep.
const localNames = [
  'PACTT_CACTUS_lvl_1',
  'PACTT_CACTUS_lvl_2',
  'PACTT_CACTUS_lvl_3',
  'PACTT_MANGO_lvl_1',
  'PACTT_MANGO_lvl_2',
  'PACTT_MANGO_lvl_3',
  'PACTT_MODERN_lvl_1',
  'PACTT_MODERN_lvl_2',
  'PACTT_MODERN_lvl_3',
  'PACTT_PALM_lvl_1',
  'PACTT_PALM_lvl_2',
  'PACTT_PALM_lvl_3',
  'PACTT_PINE_lvl_1',
  'PACTT_PINE_lvl_2',
  'PACTT_PINE_lvl_3',
  'golden_may_banner_anniversary2026Active',
  'golden_may_banner_anniversary2026Ended',
  'golden_may_banner_anniversary2026Results',
  'linesBg',
];

const registryName = (local) =>
  `local_${local.replace(/([a-z\d])([A-Z])/g, '$1_$2').toLowerCase()}`;
const capitals = new Map(localNames.map((name) => [registryName(name), name]));
const localName = (name) => capitals.get(name) ?? name.slice('local_'.length);

/**
 * `F` or `S` (the caller's fill or stroke; `f` a thin fill) with the drawing's own colour, or a
 * fixed colour.
 */
const paint = (slot, { color, fixed, faint }) =>
  fixed ? color : (faint ? slot.toLowerCase() : slot) + color;

function layer(kind, { d, solid, line, width }) {
  const fill = solid ? paint('F', solid) : '';
  const edge = width ? paint(kind === 'fill' || solid ? 'F' : 'S', line ?? solid) : '';
  const path = d.replace(/\s*,\s*|\s+/g, ' ').replace(/ (?=-)/g, '');
  return [fill, edge, width || '', path].join(',');
}

function drawing(kind, size, entry) {
  const [width, height] = size.split('x').map(Number);
  const { grid = 24, layers = entry, view } = entry;
  const scale = grid / Math.min(width, height);
  const [w, h] = [width * scale, height * scale];
  const box = view ?? [12 - w / 2, 12 - h / 2, w, h].map((value) => Math.round(value * 100) / 100);
  const shapes = [layers].flat().map((shape) => layer(kind, shape));
  return `${kind} ${width} ${height},${box.join(' ')};${shapes.join(';')}`;
}

const vectors = Object.entries(drawings).flatMap(([kind, sizes]) =>
  Object.entries(sizes).flatMap(([size, entries]) =>
    Object.entries(entries).map(([name, entry]) => [name, drawing(kind, size, entry)]),
  ),
);

const pictures = await Promise.all(
  pictureFiles().map(async (file) => {
    const { width, height } = await sharp(file.path).metadata();
    return { ...file, size: `${width}x${height}` };
  }),
);

const names = [...vectors.map(([name]) => name), ...pictures.map(({ name }) => name)];
const twice = names.filter((name, i) => names.indexOf(name) !== i);
if (twice.length) throw new Error(`Two pictures have the same name: ${twice.join(', ')}`);

/** Names by size, such as `24x24 one two;60x60 three`. */
function bySize(list, nameOf) {
  const sizes = {};
  for (const picture of list) {
    sizes[picture.size] ??= [picture.size];
    sizes[picture.size].push(nameOf(picture));
  }
  return Object.values(sizes)
    .map((group) => group.join(' '))
    .join(';');
}

const isLocal = ({ name }) => name.startsWith('local_');
const quoted = (list) => list.map((name) => `'${name}'`).join(' | ');
const heading = '// Written by `npm run icons`.\n\n';

const files = {
  'names.ts': `export type DrawingName = ${quoted(vectors.map(([name]) => name))};

export type PictureName = ${quoted(pictures.map(({ name }) => name))};

export type LocalImageName = ${quoted(pictures.filter(isLocal).map(({ name }) => localName(name)))};

export type IconName = DrawingName | PictureName;
`,
  'tables.ts': `/** Kind of paint, width and height; view box; then each layer's fill, stroke, line width, path. */
export const drawings: Record<string, string> = {
${vectors.map(([name, text]) => `${name}: '${text}',`).join('\n')}
};

/** Pictures by their size in pixels. */
export const pictureSizes =
  '${bySize(
    pictures.filter((picture) => !isLocal(picture)),
    ({ name }) => name,
  )}';

/** Local pictures, by the names that screens give them. */
export const localPictureSizes =
  '${bySize(pictures.filter(isLocal), ({ name }) => localName(name))}';
`,
  'pictures.ts': `import type { ImageSourcePropType } from 'react-native';

// A picture is looked up when it is first drawn.
const pictures: Record<string, () => number> = {
${pictures.map(({ name, from }) => `${name}: () => require('${from}'),`).join('\n')}
};

export function pictureSource(name: string): ImageSourcePropType | undefined {
  return pictures[name]?.();
}
`,
};

for (const [name, text] of Object.entries(files)) writeFileSync(iconsFolder + name, heading + text);
const written = Object.keys(files).map((name) => iconsFolder + name);
execFileSync('npx', ['biome', 'format', '--write', ...written], {
  stdio: ['ignore', 'ignore', 'inherit'],
});
console.log(`${vectors.length} drawings, ${pictures.length} pictures`);
