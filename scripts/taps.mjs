// npm run taps: taps every control of every screen once, twice and five times, and tells where the
// further taps did what one tap doesn't.
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { openPhone, openScreen, serveScreens } from './screens.mjs';

/**
 * An option that isn't listed makes parseArgs throw. The default of phones is a text, as its type
 * demands, and becomes a number only where the workers are started.
 */
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    at: { type: 'string' },
    control: { type: 'string' },
    help: { type: 'boolean' },
    quick: { type: 'boolean' },
    phones: { type: 'string', default: String(availableParallelism() * 2) },
  },
});
// Stands before the server is started, so help costs nothing. Status 2 keeps it apart from 0 and
// 1, which tell whether a series did more than one tap.
if (values.help) {
  console.error(`npm run taps -- [routes]
  --control "Deposit"   only controls of this name
  --quick               only the longest series
  --phones 16           how many pages work at the same time
  --at http://…         a running server; else one is started`);
  process.exit(2);
}

/** When the further taps come, in ms after the first. */
const series = {
  'twice, 120 ms apart': [120],
  'twice, 350 ms apart': [350],
  'five times in 1.5 s': [375, 750, 1125, 1500],
};
/**
 * With --quick only the last entry is left, so the longest series must stay last in the record.
 */
const wanted = Object.entries(series).slice(values.quick ? -1 : 0);

/** How far presses are followed within one screen: a sheet's button may open the next sheet. */
const depth = 3;

/** Runs in the page. */
function watch() {
  const kinds = ['button', 'link', 'tab', 'switch', 'radio', 'checkbox', 'option', 'menuitem'];
  const pressable = `button, a[href], ${kinds.map((kind) => `[role=${kind}]`).join()}`;
  // Makes texts comparable between two readings: a countdown "Ends in 12:34:56" becomes "Ends in
  // 0:00", so its ticking is no change. Texts that differ only after 60 characters count as the
  // same.
  const clean = (text = '') =>
    text
      .replace(/\s+/g, ' ')
      .replace(/\d+(:\d\d)+/g, '0:00')
      .trim()
      .slice(0, 60);
  const labelOf = (item) =>
    document.getElementById(item.getAttribute('aria-labelledby') ?? '')?.textContent;
  const nameOf = (item) => clean(item.ariaLabel || labelOf(item) || item.textContent);
  // An element behind an open sheet counts as hidden when it, or anything around it, is inert or
  // aria-hidden.
  const isShown = (item) =>
    item.checkVisibility({ visibilityProperty: true, opacityProperty: true }) &&
    !item.closest('[inert], [aria-hidden=true]');
  const shown = (selector) => [...document.querySelectorAll(selector)].filter(isShown);
  // A button that pays is disabled for a moment.
  const states = ['checked', 'selected', 'pressed', 'expanded', 'current', 'busy'];

  /** Where a finger reaches it. */
  function placeOf(item) {
    // Tries the middle, then near the top and the bottom edge, as something may lie over a part.
    // For a control 40 high at top 100 that is y 120, 104 and 136. Gives undefined when it is
    // covered at all three or outside the window, where elementFromPoint finds nothing.
    const { left, top, width, height } = item.getBoundingClientRect();
    for (const share of [0.5, 0.1, 0.9]) {
      const [x, y] = [left + width / 2, top + height * share];
      if (item.contains(document.elementFromPoint(x, y))) return { x, y };
    }
  }

  // Gives texts like "button Deposit". The patterns in differences and isMeant rely on the role
  // standing first.
  const describe = (item) => `${item.role || item.localName} ${nameOf(item) || '?'}`;

  // Elements can't leave the page and don't outlive a reload, so a control is known by its name
  // and its number among those of the same name: the second "button Buy" in document order gets 2.
  function controls() {
    const counts = new Map();
    return shown(pressable).map((item) => {
      const name = describe(item);
      counts.set(name, (counts.get(name) ?? 0) + 1);
      return { item, name, number: counts.get(name) };
    });
  }

  let first;
  let hits = [];
  let programs = [];
  const openPage = window.open;
  // Notes addresses opened in the same window, which bring no new page that the script outside
  // could notice, and still lets the browser open them.
  window.open = (address, target) => {
    // A mail program comes up over the app.
    if (target === '_self') programs.push(address);
    return openPage.call(window, address, target);
  };
  // Each click is kept with the control it met. The first one sets the measure: a later click is
  // another's when it meets a different pressable element, such as a button that came up under the
  // finger.
  const hear = (event) => {
    const item = event.target.closest?.(pressable) ?? event.target;
    first ??= item;
    hits.push({ name: describe(item), isOther: item !== first && item.matches(pressable), event });
  };
  // Capturing on the window hears a click even if a handler further in stops it.
  addEventListener('click', hear, true);

  window.watched = {
    /** What the customer sees, but for what changes by itself. */
    read: () => ({
      // Absent while the app restarts.
      routes: window.openRoutes?.() ?? '',
      language: document.documentElement.lang,
      sheets: shown('[role=dialog], [role=alertdialog]').map(nameOf),
      state: [
        ...shown('[role=heading]').map((item) => clean(item.textContent)),
        ...controls().map(({ item, name }) =>
          [
            name,
            ...states.filter((state) => /true|page/.test(item.getAttribute(`aria-${state}`))),
          ].join(' '),
        ),
        // A generated password is another one each time.
        ...shown('input, textarea').map(({ ariaLabel, placeholder, value }) =>
          /password/i.test(`${ariaLabel} ${placeholder}`) ? value.length : value,
        ),
      ],
    }),
    /** The controls that a finger can reach; of a long row of alike the first and last. */
    list() {
      // A control outside any list is its own key and so makes a row of one. Of a row of 12 only 1
      // and 12 are left, of a row of 7 all.
      const rows = Map.groupBy(
        controls(),
        ({ item }) => item.closest('[role=listbox], [role=radiogroup], [role=list]') ?? item,
      );
      return [...rows.values()]
        .flatMap((row) => (row.length < 8 ? row : [row[0], row.at(-1)]))
        .filter(({ item }) => {
          if (item.ariaDisabled === 'true' || item.disabled) return false;
          // Must come before placeOf, which finds only what is inside the window.
          item.scrollIntoView({ block: 'nearest' });
          return placeOf(item);
        })
        .map(({ name, number }) => ({ name, number }));
    },
    find({ name, number }) {
      // Searches anew at each call, since the app may have drawn the element again. Gives
      // undefined when the control is gone or can't be reached.
      const control = controls().find((other) => other.name === name && other.number === number);
      control?.item.scrollIntoView({ block: 'nearest' });
      return control && placeOf(control.item);
    },
    begin() {
      first = undefined;
      hits = [];
      programs = [];
    },
    outcome: () => ({
      // The app cancels the clicks that it ignores.
      hits: hits.map(({ event, ...hit }) => ({ ...hit, isIgnored: event.defaultPrevented })),
      programs,
      controls: controls().map(({ name, number }) => `${name} ${number}`),
    }),
  };
}

/** What a form is filled with, by the names of its fields. */
const entries = [
  [/search/i, undefined],
  [/e-?mail/i, 'demo@velmora.test'],
  [/password/i, 'Velmora2026'],
  [/code/i, '123456'],
  [/phone/i, '2025550123'],
  [/amount|sum|number|usd|balance/i, '50'],
  [/./, 'Demo'],
];

const screens = await serveScreens(values.at);
/**
 * Tells the app's own requests from those to other servers, and is where the sandbox's cookie
 * belongs.
 */
const { origin } = new URL(screens.address);
let reports = 0;
/**
 * What showed at each place on the first arrival, by its title. Later arrivals must look the same,
 * or the place is opened anew.
 */
const starts = new Map();
/**
 * By route, what its first listing showed, with the names of the controls that already have a job.
 */
const known = new Map();
/**
 * Shared by all workers. A job with a control tries it; one without lists the controls of its
 * place, which brings further jobs.
 */
const jobs = [];

const textOf = (thing) => JSON.stringify(thing);
const titleOf = ({ route, path }) => [route, ...path.map(({ name }) => name)].join(' > ');

/**
 * One browser page with what it needs to be led to a place and tapped there. start comes first.
 * isUsable is unset at the beginning, after an order and after an error, and then the next reach
 * opens a new world instead of going on in the old one.
 */
class Phone {
  orders = [];
  pages = [];

  async start() {
    // Page, context and fetching, the requests still under way, become fields of the phone.
    Object.assign(this, await openPhone(screens.browser));
    const { context, page } = this;
    context.setDefaultTimeout(20_000);
    // Runs again in each document before the app's own scripts, so watched is back after every
    // reload. It must be set before the first screen opens.
    await context.addInitScript(watch);
    this.cdp = await context.newCDPSession(page);
    page.on('request', (request) => {
      const url = new URL(request.url());
      // An order is whatever isn't a GET and goes to the app's own server, except for the paths in
      // the pattern. It is noted without "/api": POST /api/cards becomes "POST /cards".
      const isOrder =
        request.method() !== 'GET' &&
        url.origin === origin &&
        !/^.api.(sandbox|\d+.envelope)|calculate|v1.transactions$/.test(url.pathname);
      if (isOrder) this.orders.push(`${request.method()} ${url.pathname.replace('/api', '')}`);
    });
    // An open dialog would halt the page, and every later evaluate would wait for it.
    page.on('dialog', (dialog) => dialog.dismiss());
    context.on('page', (other) => {
      if (other === page) return;
      this.pages.push(other.url());
      other.close().catch(() => {});
    });
  }

  /** Nothing while the app restarts. */
  read = () => this.page.evaluate(() => watched.read()).catch(() => ({ routes: '', sheets: [] }));

  /** Waits until nothing has changed for a while. */
  async settle(quietMs) {
    // Gives the last reading even when the ten seconds are over and the screen still changes, so a
    // restless screen can't hold up a worker.
    const end = Date.now() + 10_000;
    let seen = await this.read();
    let since = Date.now();
    while (Date.now() < end && Date.now() - since < quietMs) {
      await this.page.waitForTimeout(100);
      const next = await this.read();
      // The quiet time begins anew with any change, but also while the app restarts or a request
      // is under way: the screen may stand still then and yet not be ready.
      if (!next.routes || this.fetching.size > 0 || textOf(next) !== textOf(seen))
        since = Date.now();
      seen = next;
    }
    return seen;
  }

  async fill() {
    for (const field of await this.page.locator('input:enabled, textarea:enabled').all()) {
      // A field that went away meanwhile counts as a search field, which stays empty.
      const [name, value] = await field
        .evaluate(
          (item) => [
            `${item.type} ${item.ariaLabel} ${item.placeholder} ${item.inputMode}`,
            item.value,
          ],
          null,
          { timeout: 500 },
        )
        .catch(() => ['search', '']);
      // The first pattern that fits wins, so the order of entries counts; the last one fits
      // anything. Fields that already hold something are left alone.
      const [, entry] = entries.find(([pattern]) => pattern.test(name));
      if (!value && entry) await field.fill(entry, { timeout: 500 }).catch(() => {});
    }
  }

  /** Opens the screen in a new world. */
  async openAnew(route) {
    // Goes out with the cookie of the world so far, so it must come before that cookie is
    // replaced. The random name then gives this phone a world that no other worker changes.
    await this.page.request.delete(`${origin}/api/sandbox/world`);
    const world = { name: 'sandbox-world', value: crypto.randomUUID(), url: origin };
    await this.context.addCookies([world]);
    await openScreen(this.page, screens.address, { route });
  }

  async show(route) {
    if (!this.isUsable) return false;
    // Sheets may lie on top of each other, so up to three are closed one by one before the app is
    // led to the route.
    for (let left = 3; left > 0 && (await this.read()).sheets.length > 0; left--) {
      await this.page.keyboard.press('Escape');
      await this.page.waitForTimeout(300);
    }
    return this.page.evaluate((name) => showScreen(name), route);
  }

  /** Leads to a place within a screen; gives what shows there. */
  async reach(place, isAnew = false) {
    const key = titleOf(place);
    // The first round goes on in the open app if it can. If the place then looks different from
    // its first arrival, the second round opens it anew and takes what it finds. With isAnew the
    // first round already does so.
    for (const again of [isAnew, true]) {
      if (again || !starts.has(key) || !(await this.show(place.route).catch(() => false))) {
        await this.openAnew(place.route);
      }
      this.isUsable = true;
      await this.settle(300);
      await this.fill();
      // Repeats the presses that lead to the place. A control that isn't found is passed over, and
      // the comparison below tells whether that mattered.
      for (const control of place.path) {
        const point = await this.page.evaluate((item) => watched.find(item), control);
        if (point) await this.tap(point);
        await this.settle(1000);
      }
      const seen = await this.settle(300);
      if (!starts.has(key)) starts.set(key, textOf(seen));
      if (again || starts.get(key) === textOf(seen)) return seen;
    }
  }

  /** Nobody waits for the page to have heard of it: a busy one hears late. */
  async tap({ x, y }, at = Date.now()) {
    // The timestamp, in seconds, is the planned moment, not the one of sending: a tap due 120 ms
    // after the first is dated so even if it goes out late.
    const send = (type, touchPoints) =>
      this.cdp.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp: at / 1000 });
    await Promise.all([send('touchStart', [{ x, y }]), send('touchEnd', [])]);
  }

  /** Taps at the control's place and tells what came of it. */
  async attempt(place, control, moments, isAnew) {
    const start = await this.reach(place, isAnew);
    const point = await this.page.evaluate((item) => watched.find(item), control);
    if (!point) return undefined;
    // Only now, since reach may itself have tapped and sent something.
    this.orders = [];
    this.pages = [];
    await this.page.evaluate(() => watched.begin());
    const begin = Date.now();
    const all = [];
    for (const moment of [0, ...moments]) {
      // Counted from the first tap, not from the one before, so delays don't add up. The point
      // stays the same as well: later taps meet whatever has come to lie there.
      await new Promise((resolve) => setTimeout(resolve, begin + moment - Date.now()));
      all.push(this.tap(point, begin + moment));
    }
    await Promise.all(all);
    const seen = await this.settle(600);
    const outcome = await this.page.evaluate(() => watched.outcome());
    const orders = [...this.orders];
    // The order changed the sandbox's world, and the next attempt would start from other data.
    if (orders.length > 0) this.isUsable = false;
    const pages = [...this.pages, ...outcome.programs];
    return { ...seen, start, orders, pages, ...outcome };
  }
}

/** What the further taps did that one doesn't. */
function differences(one, more) {
  const found = [];
  if (more.routes !== one.routes) found.push(`opens ${more.routes} in place of ${one.routes}`);
  if (textOf(more.sheets) !== textOf(one.sheets)) {
    found.push(`shows ${textOf(more.sheets)} in place of ${textOf(one.sheets)}`);
  }
  // Each further tap on a switch rightly sends another order, so its orders aren't compared.
  const isSwitch = /^(switch|checkbox) /.test(more.hits[0]?.name);
  // Takes each order of the single tap away once: of two "POST /cards" against one, one is left
  // and reported.
  const rest = isSwitch ? [] : [...more.orders];
  for (const order of one.orders) {
    if (rest.includes(order)) rest.splice(rest.indexOf(order), 1);
  }
  if (rest.length > 0) found.push(`sends ${rest.join(', ')}`);
  if (more.pages.length > one.pages.length) found.push(`opens ${more.pages.join(', ')}`);
  // A change of the state alone is told only if a further tap met another control, the app didn't
  // ignore it, and nothing weightier was found.
  const isElsewhere = more.hits.some(({ isOther, isIgnored }) => isOther && !isIgnored);
  if (isElsewhere && found.length === 0 && textOf(more.state) !== textOf(one.state)) {
    const changed = more.state.filter((line) => !one.state.includes(line));
    found.push(`changes ${changed.slice(0, 4).join(' | ')}`);
  }
  return found;
}

/**
 * Without closing brackets an outer path is the beginning of an inner one: "A(B(C))" becomes
 * "A(B(C", which starts with "A(B".
 */
const outermost = (routes) => routes.replaceAll(')', '');

/** Who presses Back or X again after a moment means the next one: it only leads further back. */
function isMeant(control, [gap], one, more) {
  // A gap of 120 ms is still taken for an accidental double tap; 350 and 375 ms may be meant.
  if (!/^button (Back|Close)/.test(control.name) || gap < 250) return false;
  return more.routes === one.routes
    ? more.state.every((line) => one.state.includes(line))
    : outermost(one.routes).startsWith(outermost(more.routes));
}

function report(place, control, name, found, { hits }) {
  reports += 1;
  console.log(`${titleOf(place)}: "${control.name}" ${name}: ${found.join('; ')}`);
  console.log(`    tapped ${hits.map((hit) => hit.name).join(', ')}`);
}

async function tryControl(phone, place, control) {
  // The first comparison is cheap, as it may go on in an open app. Only if it shows a difference
  // are both attempts repeated in new worlds, and only what is left then is reported.
  const once = await phone.attempt(place, control, []);
  if (!once) return;
  followUp(place, control, once);
  for (const [name, moments] of wanted) {
    const tried = await phone.attempt(place, control, moments);
    if (!tried) return;
    if (differences(once, tried).length === 0) continue;
    const one = await phone.attempt(place, control, [], true);
    const more = await phone.attempt(place, control, moments, true);
    if (!one || !more || isMeant(control, moments, one, more)) continue;
    const found = differences(one, more);
    if (found.length > 0) report(place, control, name, found, more);
  }
}

/** A press may bring more controls to the same screen. */
function followUp(place, control, seen) {
  const before = known.get(place.route);
  const isNew = seen.controls.some((name) => !before.names.has(name));
  // With a depth of 3 a path holds at most two presses, and the tried control is the third.
  if (!isNew || place.path.length >= depth - 1) return;
  // What opened another route or changed the language no longer belongs to this screen.
  if (seen.routes !== before.routes || seen.language !== before.language) return;
  jobs.push({ place: { ...place, path: [...place.path, control] } });
}

async function listControls(phone, place) {
  const seen = await phone.reach(place);
  // The names are shared by all places of a route, so a control that also shows after a press
  // isn't tried twice.
  const before = known.get(place.route) ?? { ...seen, names: new Set() };
  known.set(place.route, before);
  const controls = await phone.page.evaluate(() => watched.list());
  for (const control of controls) {
    const name = `${control.name} ${control.number}`;
    if (before.names.has(name) || (values.control && !control.name.includes(values.control)))
      continue;
    before.names.add(name);
    jobs.push({ place, control });
  }
}

let working = 0;
let done = 0;
async function work() {
  const phone = new Phone();
  await phone.start();
  // An empty list isn't the end while another worker is busy, for its job may bring new ones.
  while (jobs.length > 0 || working > 0) {
    // The same screen again needs no new start.
    const next = jobs.findLastIndex(({ place }) => place.route === phone.route);
    // If no job has the phone's route, next is -1, and splice takes the last job of the list.
    const [job] = jobs.splice(next, 1);
    if (!job) {
      await new Promise((resolve) => setTimeout(resolve, 200));
      continue;
    }
    // No await stands between taking the job and this count, so no other worker can see an empty
    // list with nobody working.
    working += 1;
    phone.route = job.place.route;
    try {
      await (job.control
        ? tryControl(phone, job.place, job.control)
        : listControls(phone, job.place));
    } catch (error) {
      // Nobody knows what the page shows after an error. The run goes on, and the next job starts
      // in a new world.
      phone.isUsable = false;
      console.error(
        `${titleOf(job.place)} ${job.control?.name ?? ''}: ${error.message.split('\n')[0]}`,
      );
    }
    if (job.control) done += 1;
    working -= 1;
  }
}

try {
  // This phone only asks the app for its routes, and is closed before the workers open theirs.
  const phone = new Phone();
  await phone.start();
  await phone.openAnew('HomeTab');
  const routes = positionals.length > 0 ? positionals : await phone.page.evaluate(() => routeNames);
  await phone.context.close();
  jobs.push(...routes.map((route) => ({ place: { route, path: [] } })));
  await Promise.all(Array.from({ length: Number(values.phones) }, work));
  console.log(`${done} controls, ${reports} series did more than one tap.`);
  // Sets the status without ending the process, so that the server is still closed below.
  process.exitCode = reports > 0 ? 1 : 0;
} finally {
  await screens.close();
}
