// npm run bench: the built app against a blank app of the same libraries, in one run.
import { fileURLToPath } from 'node:url';
import { chromium } from 'playwright';
import { build, preview } from 'vite';
import { scrollHome, signInToHome } from './bench/home.mjs';
import { findBrowser } from './browser.mjs';

const root = fileURLToPath(new URL('..', import.meta.url));
const rounds = 7;

async function serve(outDir, input) {
  await build({
    root,
    logLevel: 'error',
    build: { outDir, emptyOutDir: true, ...(input && { rolldownOptions: { input } }) },
  });
  const server = await preview({
    root,
    logLevel: 'error',
    build: { outDir },
    preview: { port: 0 },
  });
  return { server, address: server.resolvedUrls.local[0] };
}

const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];

async function firstScreen(browser, address, text) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  await context.addCookies([
    { name: 'sandbox-world', value: `bench-${Math.random()}`, url: address },
  ]);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  let bytes = 0;
  session.on('Network.loadingFinished', (event) => {
    bytes += event.encodedDataLength;
  });
  // The page itself notes the first frame that holds the text: asking from outside comes in steps.
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.textContent.includes(wanted)) window.firstScreenAt = performance.now();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, text);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => window.firstScreenAt)).jsonValue();
  const seen = bytes;
  await context.close();
  return { time, bytes: seen };
}

const browser = await chromium.launch(findBrowser());
const app = await serve('dist/web');
const blank = await serve(
  'dist/blank',
  fileURLToPath(new URL('bench/blank.html', import.meta.url)),
);

const results = { app: [], blank: [] };
for (let round = 0; round < rounds; round += 1) {
  results.blank.push(
    await firstScreen(browser, `${blank.address}scripts/bench/blank.html`, 'Blank'),
  );
  results.app.push(await firstScreen(browser, app.address, 'Welcome to Velmora'));
}

const of = (name, field) => median(results[name].map((result) => result[field]));
const row = (label, field, unit, digits = 0) => {
  const ours = of('app', field);
  const theirs = of('blank', field);
  console.log(
    `${label.padEnd(28)} ${ours.toFixed(digits)} ${unit}, blank app ${theirs.toFixed(digits)} ${unit}, ratio ${(ours / theirs).toFixed(2)} (aim under 1.50)`,
  );
};
row('Bytes before first screen', 'bytes', 'bytes');
row('Time to first screen', 'time', 'ms');

const times = [];
for (let round = 0; round < rounds; round += 1) {
  times.push(await signInToHome(browser, app.address));
}
console.log(`Sign-in to a filled home tab ${median(times).toFixed(0)} ms`);
const frame = await scrollHome(browser, app.address);
console.log(`Longest frame while scrolling ${frame.toFixed(0)} ms (aim under 50 ms)`);

await browser.close();
for (const { server } of [app, blank]) await server.close();
