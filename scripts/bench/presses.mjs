import { median, openPhone, signIn } from './phone.mjs';

const rounds = 5;

/** In the page: notes for each press how long the next frame took, by the pressed control's name. */
function watchPresses() {
  const names = new Map();
  const presses = [];
  Object.assign(window, { presses });
  addEventListener(
    'click',
    ({ timeStamp, target }) => {
      const control = target.closest('[role], button, a') ?? target;
      const name = control.getAttribute('aria-label') || control.textContent;
      names.set(timeStamp, `${name.trim().slice(0, 40)}`);
    },
    true,
  );
  new PerformanceObserver((list) => {
    for (const { name, startTime, duration } of list.getEntries()) {
      if (name === 'click' && names.has(startTime)) presses.push([names.get(startTime), duration]);
    }
  }).observe({ type: 'event', durationThreshold: 16 });
}

/** A walk through the built screens. Whoever builds one lets the walk press what is heavy there. */
async function walk(page) {
  // What a press set off comes to rest, so that the next one is measured alone.
  const rest = () => page.waitForTimeout(400);
  const press = async (role, name) => {
    await page.getByRole(role, { name }).first().tap();
    await rest();
  };
  const closeSheet = async () => {
    await page.keyboard.press('Escape');
    await rest();
  };

  await page.getByRole('button', { name: 'Next' }).waitFor();
  // Whoever reads the first page leaves time for what comes after it.
  await page.waitForTimeout(2000);
  await press('button', 'Next');
  await signIn(page, { email: 'demo@velmora.test', balance: '$12,480.55' });
  await page.getByText('Velmora Partner Contest').waitFor();
  await rest();
  for (const name of ['Wallets', 'Accounts', 'Payments', 'Home']) await press('tab', name);
  await press('button', 'Add balance');
  await closeSheet();
  await press('button', 'Profile');
  await press('button', 'App language');
  await closeSheet();
  await press('button', 'Password');
  await press('button', 'Back');
  await press('button', 'Log out');
}

/** The press that is answered last, by the next frame after it. */
export async function presses({ browser, app }) {
  const times = {};
  for (let round = 0; round < rounds; round += 1) {
    const { page, close } = await openPhone(browser, app);
    await page.addInitScript(watchPresses);
    await page.goto(app);
    await walk(page);
    for (const [name, time] of await page.evaluate(() => window.presses)) {
      times[name] ??= [];
      times[name].push(time);
    }
    await close();
  }
  const [slowest, ...others] = Object.entries(times)
    .map(([name, list]) => ({ name, time: median(list) }))
    .toSorted((a, b) => b.time - a.time);
  const next = others.slice(0, 3).map(({ name, time }) => `"${name}" ${time}`);
  return {
    name: `Slowest press, "${slowest.name}"`,
    value: slowest.time,
    unit: 'ms',
    aim: 100,
    note: `then ${next.join(', ')}`,
  };
}
