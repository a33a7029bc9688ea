// npm run bench: how fast the built app is. Names behind it run only those measures.
import { availableParallelism, constants, loadavg, setPriority } from 'node:os';
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright';
import { build, preview } from 'vite';
import { firstScreen } from './bench/firstScreen.mjs';
import { history } from './bench/history.mjs';
import { homeTab } from './bench/homeTab.mjs';
import { presses } from './bench/presses.mjs';
import { scrolling } from './bench/scrolling.mjs';
import { findBrowser } from './browser.mjs';

/**
 * Each gets the browser and the addresses, and gives one line or several: what was measured, its
 * value and unit, and, where there is one, the aim that the value must not exceed.
 */
const measures = { firstScreen, presses, homeTab, scrolling, history };

const root = fileURLToPath(new URL('..', import.meta.url));

async function serve(outDir, input) {
  const options = { root, logLevel: 'error', build: { outDir, emptyOutDir: true } };
  await build({ ...options, build: { ...options.build, rolldownOptions: input && { input } } });
  const server = await preview({ ...options, preview: { port: 0 } });
  return { address: server.resolvedUrls.local[0], close: () => server.close() };
}

function print({ name, value, unit, aim, note }) {
  const isMissed = aim !== undefined && !(value <= aim);
  const state = aim === undefined ? '' : isMissed ? 'MISSED' : 'ok';
  const shown = `${Number(value.toFixed(value < 10 ? 2 : 0))} ${unit}`;
  const details = [aim !== undefined && `aim: at most ${aim}`, note].filter(Boolean).join('; ');
  console.log(`${state.padEnd(7)}${name}: ${shown}${details && ` (${details})`}`);
  return isMissed;
}

const wanted = process.argv.slice(2);
const unknown = wanted.find((name) => !(name in measures));
if (unknown) {
  console.error(`There is no measure ${unknown}, only ${Object.keys(measures).join(', ')}`);
  process.exit(1);
}

// What else the machine is busy with should count little. Not everybody may ask for it.
try {
  setPriority(constants.priority.PRIORITY_HIGHEST);
} catch {}

const app = await serve('dist/web');
const blank = await serve(
  'dist/blank',
  fileURLToPath(new URL('bench/blank.html', import.meta.url)),
);
const browser = await chromium.launch(findBrowser());
const stage = {
  browser,
  app: app.address,
  blank: `${blank.address}scripts/bench/blank.html`,
};

let missed = 0;
for (const [name, measure] of Object.entries(measures)) {
  if (wanted.length > 0 && !wanted.includes(name)) continue;
  for (const line of [await measure(stage)].flat()) if (print(line)) missed += 1;
}

const [load] = loadavg();
if (load > availableParallelism()) {
  console.log(`The machine was busy (load ${load.toFixed(0)}): quiet, it is faster than this.`);
}

await browser.close();
await app.close();
await blank.close();
process.exit(missed ? 1 : 0);
