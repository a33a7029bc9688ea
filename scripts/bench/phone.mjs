// A slow phone for the measures: the app's page with a backend of its own.
const slowdown = 4;
const password = 'Velmora2026';

export const median = (numbers) => numbers.toSorted((a, b) => a - b)[numbers.length >> 1];

export const setSlowdown = (session, rate = slowdown) =>
  session.send('Emulation.setCPUThrottlingRate', { rate });

/** Opens a new phone on an empty page. `session` speaks to its browser. */
export async function openPhone(browser, address) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
  });
  const world = { name: 'sandbox-world', value: `bench-${Math.random()}`, url: address };
  await context.addCookies([world]);
  await context.addInitScript(() => {
    // A new phone has not been asked yet; some browsers refuse before anybody asks.
    Object.defineProperty(Notification, 'permission', { value: 'default' });
    // Only here does somebody read the device log, which costs the page time.
    console.log = () => {};
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await setSlowdown(session);
  return { page, session, close: () => context.close() };
}

/** In the page: the time of the frame that brings the text. */
export const frameWith = (text) =>
  new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.body?.textContent.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => resolve(performance.now()));
    });
    observer.observe(document, { childList: true, subtree: true, characterData: true });
  });

/** In the page: the time of the next press. */
const nextPress = () =>
  new Promise((resolve) => {
    const hear = ({ timeStamp }) => resolve(timeStamp);
    addEventListener('click', hear, { capture: true, once: true });
  });

/** Signs in and gives the milliseconds in which the customer waited for the app. */
export async function signIn(page, { email, balance }) {
  let waited = 0;
  const tap = (name) => page.getByRole('button', { name, exact: true }).tap();
  const tapFor = async (name, text) => {
    const times = [page.evaluate(nextPress), page.evaluate(frameWith, text)];
    await tap(name);
    const [pressedAt, shownAt] = await Promise.all(times);
    waited += shownAt - pressedAt;
  };
  const enterPin = async (title) => {
    await page.getByRole('heading', { name: title }).waitFor();
    await page.getByRole('textbox', { name: title }).pressSequentially('2580');
  };
  await tap('Skip');
  await page.getByRole('link', { name: 'Log in' }).tap();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByLabel('Password', { exact: true }).first().fill(password);
  // Nobody types that fast: the app would take the next tap for the end of an impatient series.
  await page.waitForTimeout(500);
  await tapFor('Continue', 'Create a PIN');
  await enterPin('Create a PIN');
  await enterPin('Confirm the PIN');
  await tapFor('Not now', balance);
  return waited;
}
