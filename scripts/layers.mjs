// Holds the source to its order: imports point one way, and a feature knows no other feature.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, normalize } from 'node:path';

/** A layer may use itself and those listed before it. */
const layers = [
  ['settings'],
  ['platform'],
  ['utils', 'localization'],
  ['theme', 'icons'],
  ['core'],
  ['components'],
  ['screens'],
  ['app'],
];

/** May look at everything, since they only show it. */
const onlooker = /^(testing|screens\/gallery)\//;

const rankOf = (path) =>
  layers.findIndex((names) => names.some((name) => path.startsWith(`${name}/`)));

/** The folder below `screens` in which a file lies. */
const featureOf = (path) => /^screens\/([^/]+)\//.exec(path)?.[1];

const rules = [
  [(path, target) => rankOf(target) > rankOf(path), 'which stands on a higher layer'],
  [
    (path, target) => featureOf(path) && featureOf(target) && featureOf(path) !== featureOf(target),
    'which is another feature: move what both need down to components or core',
  ],
];

/** A store that outlives its screen keeps a customer's data: `customerStore` makes it forget. */
const bareStore = /^(?:export )?const \w+ = new \w+Store\(/m;

let faults = 0;
for (const path of readdirSync('src', { recursive: true }).map((name) =>
  name.replaceAll('\\', '/'),
)) {
  if (!/\.tsx?$/.test(path) || /\.test\.tsx?$/.test(path) || onlooker.test(path)) continue;
  const source = readFileSync(join('src', path), 'utf8');
  if (featureOf(path) && bareStore.test(source)) {
    console.error(
      `src/${path} shares a store that no sign-out empties: wrap it in customerStore()`,
    );
    faults += 1;
  }
  if (source.includes('.toSorted(')) {
    console.error(`src/${path} calls toSorted(), which the phones' engine lacks`);
    faults += 1;
  }
  for (const [, name] of source.matchAll(/(?:from|import)\s*\(?\s*'([^']+)'/g)) {
    const target = name.startsWith('@/')
      ? name.slice(2)
      : name.startsWith('.') && normalize(join(dirname(path), name)).replaceAll('\\', '/');
    const broken = target && rules.find(([isBroken]) => isBroken(path, `${target}/`));
    if (!broken) continue;
    console.error(`src/${path} imports ${name}, ${broken[1]}`);
    faults += 1;
  }
}
process.exit(faults ? 1 : 0);
