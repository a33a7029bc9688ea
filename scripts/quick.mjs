// npm run quick: presses as quickly as somebody who knows the app, by finger and mouse, on a fast and a
// slow phone, and tells where a press was ignored.
import { parseArgs } from 'node:util';
import { openPhone, openScreen, serveScreens } from './screens.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    at: { type: 'string' },
    help: { type: 'boolean' },
    times: { type: 'string', default: '3' },
  },
});
if (values.help) {
  console.error(`npm run quick -- [hands]   those whose name begins so; else all
  --times 3             how often each is tried
  --at http://…         a running server; else one is started`);
  process.exit(2);
}

/** How long a quick finger stays down. */
const restMs = 60;

const later = (ms) => new Promise((resolve) => setTimeout(resolve, ms));
const repeat = (count, name) => Array(count).fill(name);

/** Whatever is pressed by this name. */
const controls = (page, name, state) =>
  ['checkbox', 'radio']
    .map((role) => page.getByRole(role, { name, exact: true, ...state }))
    .reduce((all, more) => all.or(more), page.getByRole('button', { name, exact: true }));

/** Presses by the clock, whether or not the page has heard of the last press. */
class Hand {
  constructor(page, cdp, kind) {
    Object.assign(this, { page, cdp, kind });
  }

  placeOf = (name) =>
    controls(this.page, name)
      .last()
      .evaluate((item) => {
        item.scrollIntoView({ block: 'nearest' });
        const { x, y, width, height } = item.getBoundingClientRect();
        // A link may stand in the middle.
        return { x: x + Math.min(width / 2, 12), y: y + height / 2 };
      });

  async press({ x, y }, at = Date.now()) {
    const isFinger = this.kind === 'finger';
    // The system counts the clicks at one place.
    const { last } = this;
    const isAgain = last && at - last.at < 500 && last.x === x && last.y === y;
    const clickCount = isAgain ? last.clickCount + 1 : 1;
    this.last = { x, y, at, clickCount };
    const send = (type, ms) => {
      const timestamp = (at + ms) / 1000;
      return isFinger
        ? this.cdp.send('Input.dispatchTouchEvent', {
            type: `touch${type}`,
            timestamp,
            touchPoints: type === 'Start' ? [{ x, y }] : [],
          })
        : this.cdp.send('Input.dispatchMouseEvent', {
            type: type === 'Start' ? 'mousePressed' : 'mouseReleased',
            timestamp,
            button: 'left',
            clickCount,
            x,
            y,
          });
    };
    const start = send('Start', 0);
    await later(restMs);
    await Promise.all([start, send('End', restMs)]);
  }

  /** One after the other, this many milliseconds apart. */
  async pressAll(gap, names) {
    const places = new Map();
    // Each may scroll the others on.
    for (const name of [...names, ...names]) places.set(name, await this.placeOf(name));
    const start = Date.now() + 100;
    const presses = [];
    for (const [index, name] of names.entries()) {
      const at = start + index * gap;
      await later(at - Date.now());
      presses.push(this.press(places.get(name), at));
    }
    await Promise.all(presses);
  }

  /** Waits until it shows, and has been seen. */
  async look(name) {
    await controls(this.page, name).last().waitFor();
    await later(600);
  }

  /** Without hurry. */
  async follow(...names) {
    for (const name of names) {
      await this.look(name);
      await this.press(await this.placeOf(name));
    }
  }
}

const terms = 'I agree to the terms and conditions.';

const areChosen = (...names) => ({
  async end(page) {
    for (const name of names) await controls(page, name, { checked: true }).waitFor();
  },
});

/** Whether these routes lie on each other. */
const isOn = (routes) => ({
  end: (page) => page.waitForFunction((wanted) => openRoutes() === wanted, routes),
});

/** What somebody who knows the app does, on which screen, and what must show in the end. */
const hands = {
  'PIN, 80 ms apart': {
    route: 'EnterCurrentPinScreen',
    press: (hand) => hand.pressAll(80, [...'2580']),
    ...isOn('AppTabs(HomeTab) ChangePinScreen'),
  },
  'code, 80 ms apart': {
    route: 'CreatePinScreen',
    press: ({ page }) => page.keyboard.type('2580', { delay: 80 }),
    end: (page) => page.getByText('Confirm the PIN').waitFor(),
  },
  'account, 100 ms apart': {
    route: 'CreateAccountScreen',
    press: (hand) => hand.pressAll(100, ['Pro', 'MT4', 'EUR']),
    ...areChosen('Pro', 'MT4', 'EUR'),
  },
  'copy, 100 ms apart': {
    route: 'StartCopyingChosenAccountScreen',
    press: (hand) => hand.pressAll(100, ['2.0', 'Copy new orders only', terms]),
    ...areChosen('2.0', 'Copy new orders only', terms),
  },
  'calendar, 120 ms apart': {
    route: 'TransactionsFiltersScreen',
    async press(hand) {
      await hand.follow('From 2027.01.01');
      await hand.look('Next');
      await hand.pressAll(120, repeat(5, 'Next'));
    },
    end: (page) => page.getByRole('button', { name: 'June' }).waitFor(),
  },
  'pages, 120 ms apart': {
    route: 'Onboarding',
    press: (hand) => hand.pressAll(120, repeat(3, 'Next')),
    end: (page) => page.getByRole('button', { name: 'Start' }).waitFor(),
  },
  'currencies, 200 ms apart': {
    route: 'DepositFormScreen',
    async press(hand) {
      await hand.page.getByLabel('Amount', { exact: true }).fill('100');
      await controls(hand.page, 'Swap currencies').waitFor();
      await hand.pressAll(200, repeat(2, 'Swap currencies'));
    },
    end: (page) => page.getByText(/^IDR [1-9]/).waitFor(),
  },
  'Back, 300 ms apart': {
    route: 'StrategyDetailScreen',
    async press(hand) {
      await hand.follow('Start copying', 'Duplicate strategy account', 'Set details');
      await hand.look('Back');
      await hand.pressAll(300, repeat(3, 'Back'));
    },
    ...isOn('AppTabs(HomeTab)'),
  },
  'Back below a toast': {
    route: 'CreateAccountScreen',
    async press(hand) {
      await hand.follow('Generate password', 'Copy text');
      await hand.page.getByText('Copied').waitFor();
      await hand.pressAll(0, ['Back']);
    },
    ...isOn('AppTabs(HomeTab)'),
  },
  'row in the moment in which it appears': {
    route: 'HomeTab',
    async press(hand) {
      await hand.follow('Profile');
      await controls(hand.page, 'PIN code').waitFor();
      await hand.pressAll(0, ['PIN code']);
    },
    ...isOn('AppTabs(HomeTab) ProfileScreen(_ProfileTabScreen) EnterCurrentPinScreen'),
  },
};

const screens = await serveScreens(values.at);
const slowdowns = { 'fast phone': 1, 'slow phone': 4 };
let ignored = 0;

async function attempt({ route, press, end }, kind, rate) {
  const { context, page, fetching } = await openPhone(screens.browser);
  context.setDefaultTimeout(20_000);
  try {
    await openScreen(page, screens.address, { route });
    for (let quiet = 0; quiet < 5; quiet = fetching.size > 0 ? 0 : quiet + 1) await later(100);
    const cdp = await context.newCDPSession(page);
    await cdp.send('Emulation.setCPUThrottlingRate', { rate });
    await press(new Hand(page, cdp, kind));
    context.setDefaultTimeout(5000);
    await end(page);
    return true;
  } catch (error) {
    console.error(error.message.split('\n')[0]);
    return false;
  } finally {
    await context.close();
  }
}

try {
  for (const [name, hand] of Object.entries(hands)) {
    if (positionals.length > 0 && !positionals.some((start) => name.startsWith(start))) continue;
    for (const kind of ['finger', 'mouse']) {
      for (const [phone, rate] of Object.entries(slowdowns)) {
        const tries = Array.from({ length: Number(values.times) });
        const outcomes = [];
        for (const _ of tries) outcomes.push(await attempt(hand, kind, rate));
        const counted = outcomes.filter(Boolean).length;
        ignored += outcomes.length - counted;
        console.log(`${name}, ${kind}, ${phone}: ${counted} of ${outcomes.length}`);
      }
    }
  }
  console.log(ignored > 0 ? `Presses were ignored ${ignored} times.` : 'Every press counted.');
  process.exitCode = ignored > 0 ? 1 : 0;
} finally {
  await screens.close();
}
