// npm run comeback: opens every screen, changes from a second phone whatever screens show, comes back to
// the app, and tells where it goes on showing what was.
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { openPhone, openScreen, serveScreens } from './screens.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { at: { type: 'string' }, help: { type: 'boolean' } },
});
if (values.help) {
  console.error(`npm run comeback -- [routes]
  --at http://…         a running server; else one is started`);
  process.exit(2);
}

const email = 'demo@velmora.test';

/** What a backend alone decides, before and after. */
const standings = {
  contest: [
    { contest: 'spring-cup', status: 'PACS_REGISTRATION', place: 0 },
    { contest: 'spring-cup', status: 'PACS_ACTIVE', place: 2 },
  ],
  'anniversary-contest': [
    { status: 'STATUS_ACTIVE', participant: 'STATUS_ACTIVE', place: 9, hasDeposited: false },
    { status: 'STATUS_ACTIVE', participant: 'STATUS_ACTIVE', place: 2, hasDeposited: true },
  ],
  raffle: [
    { campaign: 'newYear', stage: 'Running', participant: 'Participant', hasTree: true },
    { campaign: 'newYear', stage: 'Results', participant: 'Winner', hasTree: true },
  ],
  ramadan: [
    { stage: 'Trading day', participant: 'Joined' },
    { stage: 'Super Friday', participant: 'Participant' },
  ],
  bonus111: [{ status: 'ACTIVE' }, { status: 'CLOSED_HAS_PROFIT' }],
  bonus150: [{ stage: 'Day 1' }, { stage: 'Day 3' }],
  verification: [{ status: 'VERIFIED' }, { status: 'REJECTED' }],
};
const contestant = { participant: 'PAPS_ACTIVE', account: 'ACCOUNT_INFO_STATUS_ACTIVE' };

/** What customers do themselves. */
const orders = [
  [
    'POST /internal-transfers/v1/internal-transfer',
    {
      amount: '125',
      srcID: '7001201',
      srcIDType: 'PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_WALLET',
      dstID: '580214467',
      dstIDType: 'PUBLIC_API_INTERNAL_TRANSFER_ACCOUNT_ID_TYPE_ACCOUNT',
    },
  ],
  ['POST /gift-shop/v1/order-gift', { giftID: 'mug', orderForm: { address: 'Jl. Sunda 14' } }],
];

const { browser, address, close } = await serveScreens(values.at);

/**
 * Sends a request named like "POST /path" below /api. It goes through the context, so it carries
 * the same cookies as the page, and an answer that is not ok throws with its status and text.
 */
async function call(context, name, data, headers) {
  const [method, path] = name.split(' ');
  const url = new URL(`/api${path}`, address).href;
  const answer = await context.request.fetch(url, { method, data, headers });
  if (!answer.ok()) throw new Error(`${name}: ${answer.status()} ${await answer.text()}`);
  return answer.json();
}

/**
 * Puts the customer into the first (0) or second (1) standing of every campaign. Each list above
 * therefore needs both entries, in that order.
 */
async function bring(context, moment) {
  for (const [name, moments] of Object.entries(standings)) {
    const standing = { email, ...(name === 'contest' && contestant), ...moments[moment] };
    await call(context, `POST /sandbox/${name}`, standing);
  }
}

/**
 * Plays the second phone: it signs in by requests alone, with a token of its own, and leaves the
 * open page untouched. The orders come first, then the standings move on to their second moment.
 */
async function changeAll(context) {
  const Authorization = `Basic ${btoa(`${email}:Velmora2026`)}`;
  const login = await call(context, 'GET /auth/v1/login-by-email', undefined, { Authorization });
  const { accessToken } = login.identificationResult;
  for (const [name, order] of orders) {
    await call(context, name, order, { Authorization: `Bearer ${accessToken}` });
  }
  await bring(context, 1);
}

/** What stands on the screen once it has come to rest, but for what counts seconds. */
async function read({ page, fetching }) {
  let text = '';
  // Looks every 150 ms until four looks in a row bring the same text as the one before, not blank
  // and with nothing being fetched. After 80 looks, about 12 seconds, it takes what is there.
  for (let [quiet, tries] = [0, 0]; quiet < 4 && tries < 80; tries++) {
    await page.waitForTimeout(150);
    const next = await page.innerText('body');
    quiet = next.trim() && next === text && fetching.size === 0 ? quiet + 1 : 0;
    text = next;
  }
  const lines = text.split('\n').map((line) => line.trim());
  // Drops lines such as "42", "09:41" or "in 30", which differ between two looks by themselves;
  // "125" stays. A set ignores the order of lines and how often one stands there.
  return new Set(lines.filter((line) => line && !/^\d\d?$|\d:\d\d|in \d+$/.test(line)));
}

/**
 * Gives the lines of the first set that the second lacks, joined into one string. It is empty, and
 * so falsy, when there are none.
 */
const isOld = (seen, shown) => [...seen].filter((line) => !shown.has(line)).join(' | ');

/** What it shows after the second phone, against what it shows when it is opened anew. */
async function comeBackTo(route) {
  const phone = await openPhone(browser);
  const { context, page } = phone;
  try {
    // Each route gets a random value of its own, since several workers change the same customer at
    // the same time.
    const world = {
      name: 'sandbox-world',
      value: crypto.randomUUID(),
      url: new URL('/', address).href,
    };
    // The cookie has to be there before the first request, as both the calls and the page send it.
    await context.addCookies([world]);
    await bring(context, 0);
    await openScreen(page, address, { route });
    const before = await read(phone);
    await changeAll(context);
    // Only the event is sent; the page is neither hidden nor loaded again, so what changes now
    // comes from the app's own answer to it.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    const after = await read(phone);
    // Opening the screen again gives the measure for what it should have shown after the event.
    await openScreen(page, address, { route });
    const anew = await read(phone);
    const old = isOld(after, anew);
    const missing = isOld(anew, after);
    // If "Place 9" still stands where a new opening shows "Place 2", the first is old and the
    // second is missing.
    if (old || missing) return `old: ${old || 'nothing'}\n    missing: ${missing || 'nothing'}`;
    // Without a new line since the first look, the changes did not reach this screen, and its
    // agreement proves nothing.
    return isOld(anew, before) ? 'follows' : 'shows nothing that has changed';
  } catch (error) {
    // A failure becomes the outcome of this route, so that the worker goes on with the next.
    return `could not be tried: ${error.message}`;
  } finally {
    await context.close();
  }
}

async function findRoutes() {
  const { context, page } = await openPhone(browser);
  await openScreen(page, address, {});
  const names = await page.evaluate(() => {
    const { routeNames, showScreen } = window;
    // Tries each route in the page itself and keeps the names for which showScreen gives something
    // truthy.
    return Promise.all(routeNames.map(async (name) => (await showScreen(name)) && name));
  });
  await context.close();
  return names.filter(Boolean);
}

const routes = positionals.length > 0 ? positionals : await findRoutes();
/**
 * The workers empty this copy; `routes` stays whole for the count at the end.
 */
const waiting = [...routes];
let faults = 0;
async function work() {
  // Taking a route needs no lock: nothing is awaited between the check and the shift, so no two
  // workers get the same one.
  for (let route = waiting.shift(); route; route = waiting.shift()) {
    const outcome = await comeBackTo(route);
    // Matches the beginnings of the outcomes from comeBackTo, so their wording and this pattern
    // must change together.
    if (/^(old|could)/.test(outcome)) faults += 1;
    console.log(`${route}: ${outcome}`);
  }
}
await Promise.all(Array.from({ length: availableParallelism() }, work));
await close();
console.log(`${routes.length} screens, ${faults} with faults`);
process.exit(faults > 0 ? 1 : 0);
