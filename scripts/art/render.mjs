// Draws the pictures of the icon registry: `npm run art` for all of them, or with names for some.
import { mkdir, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { dirname } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { document } from './lib/svg.mjs';
import { folders } from './pictures/index.mjs';

const icons = new URL('../../src/icons/', import.meta.url);
const wanted = process.argv.slice(2);

/**
 * Large pictures are shown at a third of their size, so they bear more compression. Soft shadows on
 * a clear ground get rings with a lower `alphaQuality`.
 */
function compression(pixels) {
  const quality = pixels > 400000 ? 46 : pixels > 150000 ? 54 : pixels > 20000 ? 64 : 74;
  return { quality, alphaQuality: 78, effort: 6, smartSubsample: pixels < 60000 };
}

async function render({ folder, name, picture: { width, height, draw, format = 'webp' } }) {
  const svg = Buffer.from(document(width, height, draw(width, height)));
  // Drawn larger and made smaller: the emoji's own filters leave hard edges.
  const density = 72 * (width * height < 60000 ? 4 : 2);
  const large = await sharp(svg, { density, unlimited: true })
    .png({ compressionLevel: 0 })
    .toBuffer();
  const file = await sharp(large)
    .resize(width, height, { fit: 'fill' })
    .toFormat(format, format === 'webp' ? compression(width * height) : { palette: true })
    .toBuffer();
  const path = fileURLToPath(new URL(`${folder}/${name}.${format}`, icons));
  await mkdir(dirname(path), { recursive: true });
  await writeFile(path, file);
  return file.length;
}

const jobs = Object.entries(folders).flatMap(([folder, pictures]) =>
  Object.entries(pictures)
    .filter(([name]) => !wanted.length || wanted.some((part) => name.includes(part)))
    .map(([name, picture]) => ({ folder, name, picture })),
);
if (!jobs.length) throw new Error(`No picture is called ${wanted.join(' or ')}`);

const sizes = [];
const queue = jobs.values();
await Promise.all(
  Array.from({ length: availableParallelism() }, async () => {
    for (const job of queue) sizes.push(await render(job));
  }),
);
const total = sizes.reduce((sum, size) => sum + size, 0);
console.log(`${jobs.length} pictures, ${Math.round(total / 1024)} KB`);
