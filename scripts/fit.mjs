// npm run fit: opens every screen on small and usual phones, in English and Arabic, and tells what does
// not fit: cut texts, texts on the edge of a picture or under one, controls that nobody can reach.
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';
import { openPhone, openScreen, serveScreens } from './screens.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    at: { type: 'string' },
    customer: { type: 'string' },
    help: { type: 'boolean' },
    language: { type: 'string', multiple: true, default: ['en', 'ar'] },
    size: { type: 'string', multiple: true, default: ['320x568', '390x844'] },
  },
});
if (values.help) {
  console.error(`npm run fit -- [routes]
  --customer amira      a ready customer of the sandbox; else the demo customer
  --language ar         may stand several times; else en and ar
  --size 320x568        the window; may stand several times; else 320x568 and 390x844
  --at http://…         a running server, with the state that its sandbox has; else one is started`);
  process.exit(2);
}

/** Runs in the page: gives what doesn't fit, a line each. */
async function findMisfits() {
  const found = new Set();
  const wordsOf = (text) => `"${text.trim().replace(/\s+/g, ' ').slice(0, 60)}"`;
  const isShown = (element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true });

  /** What cuts the element off or lets it be scrolled to, from the nearest on. */
  function* framesOf(element) {
    for (let frame = element; frame; frame = frame.parentElement) {
      const { overflowX, overflowY } = getComputedStyle(frame);
      if (overflowX !== 'visible' || overflowY !== 'visible') yield { frame, overflowX, overflowY };
    }
  }

  /** How much of the box stands out of where it can be seen or scrolled to, at its worst side. */
  function lostPart(element, { left, right, top, bottom, width, height }) {
    let [isWide, isHigh] = [false, false];
    for (const { frame, overflowX, overflowY } of framesOf(element)) {
      const view = frame.getBoundingClientRect();
      isWide ||= overflowX === 'auto' || overflowX === 'scroll';
      isHigh ||= overflowY === 'auto' || overflowY === 'scroll';
      const x = isWide ? 0 : Math.max(view.left - left, right - view.right);
      const y = isHigh ? 0 : Math.max(view.top - top, bottom - view.bottom);
      // A blank at the end of a line may stand out.
      if (x > 6 || y > 2) return Math.max(x / width, y / height);
    }
    return 0;
  }

  const addressOf = (element) =>
    /^url\("(.*)"\)/.exec(getComputedStyle(element).backgroundImage)?.[1];

  /** The pixels of every picture, by its address; kept for the next screens. */
  window.pixels ??= new Map();
  const { pixels } = window;
  for (const address of new Set([...document.querySelectorAll('div')].map(addressOf))) {
    if (!address || pixels.has(address)) continue;
    const picture = new Image();
    picture.src = address;
    await picture.decode();
    const { naturalWidth: width, naturalHeight: height } = picture;
    const canvas = new OffscreenCanvas(width, height).getContext('2d');
    canvas.drawImage(picture, 0, 0);
    pixels.set(address, canvas.getImageData(0, 0, width, height));
  }

  /** Whether the element has a picture that is not transparent at this place. */
  function isPainted(element, x, y) {
    if (element instanceof SVGGeometryElement) return true;
    const picture = pixels.get(addressOf(element));
    if (!picture) return false;
    const box = element.getBoundingClientRect();
    const { backgroundSize } = getComputedStyle(element);
    const scales = [box.width / picture.width, box.height / picture.height];
    if (backgroundSize === 'contain') scales.fill(Math.min(...scales));
    if (backgroundSize === 'cover') scales.fill(Math.max(...scales));
    for (let frame = element; frame; frame = frame.parentElement) {
      if (getComputedStyle(frame).transform.startsWith('matrix(-1')) scales[0] *= -1;
    }
    const column = Math.round((x - box.left - box.width / 2) / scales[0] + picture.width / 2);
    const row = Math.round((y - box.top - box.height / 2) / scales[1] + picture.height / 2);
    return picture.data[(row * picture.width + column) * 4 + 3] > 60;
  }

  const isSolid = (element) => /^rgb\(/.test(getComputedStyle(element).backgroundColor);

  const style = document.createElement('style');
  // Else layers that take no touches would not be found above a text.
  style.textContent = '* { pointer-events: auto !important }';
  document.head.append(style);

  const walker = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  while (walker.nextNode()) {
    const text = walker.currentNode;
    const element = text.parentElement;
    if (!text.data.trim() || !isShown(element)) continue;
    range.selectNodeContents(text);
    const { top = 0, bottom = 0 } = range.getClientRects()[0] ?? {};
    if (top < 0 || bottom > innerHeight) element.scrollIntoView({ block: 'center' });
    const lines = [...range.getClientRects()].filter(({ width }) => width > 1);
    const words = wordsOf(text.data);

    const { textOverflow, webkitLineClamp } = getComputedStyle(element);
    const isEnded =
      (textOverflow === 'ellipsis' && element.scrollWidth > element.clientWidth + 1) ||
      (webkitLineClamp !== 'none' && element.scrollHeight > element.clientHeight + 3);
    if (isEnded) found.add(`ends in "…": ${wordsOf(element.textContent)}`);
    else if (lines.map((line) => lostPart(element, line)).some((part) => part > 0 && part < 1)) {
      found.add(`cut off: ${words}`);
    }

    const isBroken = new Set(lines.map(({ top }) => Math.round(top))).size > 1;
    const isOneLine = !/\p{L}/u.test(text.data) || element.closest('[role=tab]');
    if (isBroken && isOneLine) found.add(`breaks: ${words}`);

    for (const { left, width, top, height } of lines) {
      const marks = Array.from({ length: 20 }, (_, place) => {
        const [x, y] = [left + (width * (place + 0.5)) / 20, top + height / 2];
        const stack = document.elementsFromPoint(x, y);
        const layer = stack.indexOf(element);
        if (layer < 0) return undefined;
        const above = stack.slice(0, layer);
        // Another screen lies over it.
        if (above.some(isSolid)) return undefined;
        if (above.some((item) => isPainted(item, x, y))) return 'above';
        const ground = stack.slice(layer).find((item) => isSolid(item) || isPainted(item, x, y));
        return ground && isPainted(ground, x, y) ? 'below' : 'none';
      });
      if (marks.includes('above')) found.add(`under a picture: ${words}`);
      if (marks.includes('below') && marks.includes('none'))
        found.add(`half on a picture: ${words}`);
    }
  }

  for (const control of document.querySelectorAll('button, a[href], [role=button], input')) {
    if (isShown(control) && lostPart(control, control.getBoundingClientRect()) > 0.1) {
      found.add(`out of reach: ${wordsOf(control.ariaLabel || control.textContent)}`);
    }
  }
  style.remove();
  return [...found];
}

/** The screen stands still: nothing is being fetched, and what it shows stays the same. */
async function settle({ page, fetching }) {
  let last = '';
  for (let quiet = 0, left = 60; quiet < 3 && left > 0; left--) {
    await page.waitForTimeout(80);
    const next = await page.innerText('body');
    quiet = fetching.size === 0 && next.trim() && next === last ? quiet + 1 : 0;
    last = next;
  }
}

/** What the broker runs for a while brings cards and screens of its own, other ones after its end. */
const seasons = [
  {
    registrationBonus: 'active',
    anniversaryContest: 'active',
    yearResults: 'active',
    newYear: 'active',
    anniversary: 'active',
    ramadan: 'active',
  },
  { yearResults: 'over', newYear: 'ended', anniversary: 'ended', ramadan: 'ended' },
  { newYear: 'results', anniversary: 'results' },
];
const seasonal = [
  'HomeTab',
  'NewYearScreen',
  'BirthdayContestScreen',
  'GoldenMayScreen',
  'RamadanFinalStageScreen',
];

const { at, customer } = values;
const screens = await serveScreens(at);
const misfits = new Map();

/** Looks at the routes that can be reached from the first one, and gives those that can't. */
async function look({ language, size }, routes) {
  const phone = await openPhone(screens.browser, size);
  const [start] = routes;
  await openScreen(phone.page, screens.address, {
    route: start,
    language,
    ...(customer && { customer }),
  });
  const rest = [];
  for (const route of routes) {
    if (route !== start && !(await phone.page.evaluate((name) => showScreen(name), route))) {
      rest.push(route);
      continue;
    }
    await settle(phone);
    const first = await phone.page.evaluate(findMisfits);
    if (first.length > 0) await phone.page.waitForTimeout(500);
    // What was only on its way into place is there now.
    const last = first.length > 0 ? await phone.page.evaluate(findMisfits) : [];
    for (const line of last.filter((item) => first.includes(item))) {
      const places = misfits.get(line) ?? new Map();
      misfits.set(line, places.set(`${language} ${size}`, route));
    }
  }
  await phone.context.close();
  return rest;
}

/** Several phones of each kind share the routes. */
async function lookAtAll(routes) {
  const wishes = values.language.flatMap((language) =>
    values.size.map((size) => ({ language, size })),
  );
  const share = Math.ceil(availableParallelism() / wishes.length);
  const jobs = wishes.flatMap((wish) =>
    Array.from({ length: share }, async (_, part) => {
      let left = routes.filter((_, place) => place % share === part);
      while (left.length > 0) left = await look(wish, left);
    }),
  );
  await Promise.all(jobs);
}

async function listRoutes() {
  const { page, context } = await openPhone(screens.browser);
  await openScreen(page, screens.address, { route: 'HomeTab' });
  const names = await page.evaluate(() => routeNames);
  await context.close();
  return names;
}

const setSeason = (campaigns) =>
  fetch(new URL('/api/sandbox/switches', screens.address), {
    method: 'PATCH',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ campaigns }),
  });

try {
  const routes = positionals.length > 0 ? positionals : await listRoutes();
  for (const [place, season] of seasons.entries()) {
    // A server that was there before keeps its state.
    if (!at) await setSeason(season);
    else if (place > 0) break;
    await lookAtAll(place === 0 ? routes : routes.filter((route) => seasonal.includes(route)));
  }
  for (const [line, places] of [...misfits].sort()) {
    const [route] = places.values();
    console.log(`${route}: ${line} (${[...places.keys()].sort().join(', ')})`);
  }
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  await screens.close();
}
