// npm run look -- <route>: opens any screen as a ready customer and writes a picture of it.
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, relative, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { openPhone, openScreen, serveScreens } from './screens.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    customer: { type: 'string' },
    language: { type: 'string' },
    params: { type: 'string' },
    press: { type: 'string', multiple: true, default: [] },
    out: { type: 'string' },
    at: { type: 'string' },
    size: { type: 'string', default: '390x844' },
  },
});
const [route] = positionals;
if (!route) {
  console.error(`npm run look -- <route>
  --customer amira      a ready customer of the sandbox; else the demo customer
  --language ar
  --params '{"id":1}'   the route's parameters
  --press "Deposit"     presses what has this name; may stand several times
  --size 320x568        the window; else 390x844
  --out file.png        else dist/look/<route>.png
  --at http://…         a running server, with the state that its sandbox has; else one is started`);
  process.exit(2);
}

const root = fileURLToPath(new URL('..', import.meta.url));
const { press, at, size, out = resolve(root, `dist/look/${route}.png`), ...wish } = values;

/** What moves without end would never give two equal pictures. */
const still = { animations: 'disabled' };

/** Writes the screen once nothing is being fetched and two pictures in a row are the same. */
async function writePicture({ page, fetching }) {
  const end = Date.now() + 15_000;
  let picture = await page.screenshot(still);
  for (;;) {
    await page.waitForTimeout(150);
    const next = await page.screenshot(still);
    const isDrawn = (await page.innerText('body')).trim() !== '';
    const isSettled = isDrawn && fetching.size === 0 && next.equals(picture);
    picture = next;
    if (isSettled || Date.now() > end) break;
  }
  mkdirSync(dirname(resolve(out)), { recursive: true });
  writeFileSync(out, picture);
}

/** Presses the first thing of this name that takes a press: what lies below a sheet takes none. */
async function pressOn(page, name) {
  const named = page
    .getByLabel(name, { exact: true })
    .or(page.getByText(name, { exact: true }))
    .filter({ visible: true });
  await named
    .first()
    .waitFor({ timeout: 5000 })
    .catch(() => {});
  // A form and its title are often called as the button that sends it.
  const buttons = page.getByRole('button', { name, exact: true });
  for (const item of [...(await buttons.all()), ...(await named.all())]) {
    const press = item.click({ timeout: 1000 });
    if (await press.then(() => true).catch(() => false)) return;
  }
  throw new Error(`Nothing on the screen takes a press on "${name}".`);
}

const screens = await serveScreens(at);
try {
  const phone = await openPhone(screens.browser, size);
  const { page } = phone;
  page.on('pageerror', (error) => console.error(error.stack));
  page.on('console', (line) => line.type() === 'error' && console.error(line.text()));
  await openScreen(page, screens.address, { route, ...wish });
  await writePicture(phone);
  for (const name of press) {
    await pressOn(page, name);
    await writePicture(phone);
  }
  console.log(relative(process.cwd(), resolve(out)));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  await screens.close();
}
