// Imports point one way: a layer may use itself and those listed before it.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';

const layers = [
  ['settings'],
  ['platform'],
  ['utils', 'localization'],
  ['core'],
  ['theme', 'icons', 'components'],
  ['screens'],
  ['core/app'],
];

function rankOf(path) {
  if (path.startsWith('core/app/')) return layers.length - 1;
  return layers.findIndex((names) => names.some((name) => path.startsWith(`${name}/`)));
}

let faults = 0;
for (const path of readdirSync('src', { recursive: true }).map((name) =>
  name.replaceAll('\\', '/'),
)) {
  if (!/\.tsx?$/.test(path) || /\.test\.tsx?$/.test(path) || path.startsWith('testing/')) continue;
  const source = readFileSync(join('src', path), 'utf8');
  for (const [, target] of source.matchAll(/(?:from|import)\s*\(?\s*'([^']+)'/g)) {
    const local = target.startsWith('@/')
      ? target.slice(2)
      : target.startsWith('.') && normalize(join(dirname(path), target)).replaceAll('\\', '/');
    if (!local || rankOf(`${local}/`) <= rankOf(path)) continue;
    console.error(`src/${path} imports ${target}, which stands on a higher layer`);
    faults += 1;
  }
}
process.exit(faults ? 1 : 0);
