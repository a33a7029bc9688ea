// npm run spoil: puts odd entries into every list that the backend sends, and tells which screens can't
// be drawn then, or show what no customer can read.
import { parseArgs } from 'node:util';
import { openPhone, openScreen, serveScreens } from './screens.mjs';

const isRecord = (value) => typeof value === 'object' && value !== null;

/** The entry once for each of its texts, with this in place of it. */
const inEachText = (odd) =>
  function copies(entry) {
    if (!isRecord(entry)) return [odd];
    return Object.entries(entry).flatMap(([name, value]) =>
      Array.isArray(value) ? [] : copies(value).map((other) => ({ ...entry, [name]: other })),
    );
  };

/** What follows the first entry of a list, with which many screens are opened. */
const faults = {
  null: () => [null],
  number: () => [7],
  empty: () => [{}],
  'null for a text': inEachText(null),
  'number for a text': inEachText(7),
  'record for a text': inEachText({ msg: 'text' }),
};

function spoil(data, fault) {
  if (!isRecord(data)) return data;
  if (!Array.isArray(data)) {
    return Object.fromEntries(
      Object.entries(data).map(([name, value]) => [name, spoil(value, fault)]),
    );
  }
  const [first, ...others] = data.map((entry) => spoil(entry, fault));
  return first === undefined ? [] : [first, ...fault(first), ...others];
}

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    at: { type: 'string' },
    fault: { type: 'string', multiple: true, default: Object.keys(faults) },
    help: { type: 'boolean' },
  },
});
if (values.help) {
  console.error(`npm run spoil -- [routes]
  --fault null          may stand several times; else ${Object.keys(faults).join(', ')}
  --at http://…         a running server; else one is started`);
  process.exit(2);
}

const screens = await serveScreens(values.at);
/** Each fault with the places where it was seen. */
const found = new Map();

async function look(fault) {
  const { page, context, fetching } = await openPhone(screens.browser);
  const errors = new Set();
  page.on('pageerror', ({ message }) => errors.add(message));
  page.on('console', (line) => {
    const [error] = /\w*Error: .*/.exec(line.text()) ?? [];
    if (line.type() === 'error' && error) errors.add(error);
  });
  await context.route(/\/api\/(?!sandbox)/, async (call) => {
    const answer = await call.fetch();
    const text = await answer.text();
    const isAnswer = answer.ok() && text.startsWith('{');
    const body = isAnswer ? JSON.stringify(spoil(JSON.parse(text), faults[fault])) : text;
    await call.fulfill({ response: answer, body });
  });
  await openScreen(page, screens.address, { route: 'HomeTab' });
  const routes = positionals.length > 0 ? positionals : await page.evaluate(() => routeNames);
  for (const route of routes) {
    if (!(await page.evaluate((name) => showScreen(name).catch(() => false), route))) continue;
    let text = '';
    for (let [quiet, left] = [0, 40]; quiet < 3 && left > 0; left--) {
      await page.waitForTimeout(100);
      const next = await page.innerText('body');
      quiet = fetching.size === 0 && next.trim() && next === text ? quiet + 1 : 0;
      text = next;
    }
    const odd = text.match(/.*(went wrong|undefined|NaN|\{\{).*/g) ?? [];
    // A card that can't be drawn is left out, which is no fault.
    for (const line of odd.length > 0 ? [...odd, ...errors] : []) {
      found.set(line, (found.get(line) ?? new Set()).add(`${route} (${fault})`));
    }
    errors.clear();
  }
  await context.close();
}

try {
  await Promise.all(values.fault.map(look));
  for (const [line, places] of found) console.log(`${line}\n    ${[...places].join(', ')}`);
} finally {
  await screens.close();
}
process.exit(found.size > 0 ? 1 : 0);
