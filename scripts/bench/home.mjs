// The signed-in part: from the sign-in to a filled home tab, and frames while the tab scrolls.
const password = 'Velmora2026';

/** A phone with a backend of its own, at the filled sign-in form. */
async function fillSignIn(browser, address, email) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  });
  const world = { name: 'sandbox-world', value: `bench-${Math.random()}`, url: address };
  await context.addCookies([world]);
  const page = await context.newPage();
  await page.goto(address);
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByRole('link', { name: 'Log in' }).click();
  await page.getByRole('textbox', { name: 'Email' }).fill(email);
  await page.getByLabel('Password', { exact: true }).first().fill(password);
  return page;
}

/** Signs in, and counts the time in which the customer waits for the app. */
async function enter(page, balance) {
  let waited = 0;
  const wait = async (act, sight) => {
    const startedAt = performance.now();
    await act();
    await sight.waitFor();
    waited += performance.now() - startedAt;
  };
  const press = (name) => () => page.getByRole('button', { name }).click();
  await wait(press('Continue'), page.getByText('Create a PIN'));
  await page.keyboard.type('2580');
  await page.getByText('Confirm the PIN').first().waitFor();
  await page.keyboard.type('2580');
  await page.getByRole('button', { name: 'Not now' }).waitFor();
  await wait(press('Not now'), page.getByText(balance, { exact: true }));
  return waited;
}

export async function signInToHome(browser, address) {
  const page = await fillSignIn(browser, address, 'demo@velmora.test');
  const time = await enter(page, '$12,480.55');
  await page.context().close();
  return time;
}

/** The longest frame while a finger scrolls the tab and its carousels, with many accounts. */
export async function scrollHome(browser, address) {
  const page = await fillSignIn(browser, address, 'busy@velmora.test');
  await enter(page, '€173');
  await page.waitForTimeout(1000);
  const session = await page.context().newCDPSession(page);
  /** A finger moves with every frame, and lifts while it moves. */
  async function swipe(x, y, xDistance, yDistance) {
    const steps = 10;
    const touch = (type, touchPoints) =>
      session.send('Input.dispatchTouchEvent', { type, touchPoints });
    await touch('touchStart', [{ x, y }]);
    for (let step = 1; step <= steps; step += 1) {
      const way = step / steps;
      await touch('touchMove', [{ x: x + xDistance * way, y: y + yDistance * way }]);
      await page.waitForTimeout(16);
    }
    await touch('touchEnd', []);
    await page.waitForTimeout(400);
  }

  await page.evaluate(() => {
    globalThis.frames = [];
    let last = performance.now();
    const next = (now) => {
      globalThis.frames.push(now - last);
      last = now;
      requestAnimationFrame(next);
    };
    requestAnimationFrame(next);
  });
  for (let round = 0; round < 2; round += 1) {
    for (let page = 0; page < 6; page += 1) await swipe(340, 300, -250, 0);
    await swipe(200, 600, 0, -500);
    await swipe(200, 200, 0, 500);
  }
  await page.getByRole('tab', { name: 'Wallets' }).click();
  await page.getByText('Wallet USD').waitFor();
  for (let page = 0; page < 6; page += 1) await swipe(340, 400, -250, 0);
  const { frames, hasMoved } = await page.evaluate(() => ({
    frames: globalThis.frames,
    hasMoved: [...document.querySelectorAll('#HomeScrollView *')].some((row) => row.scrollLeft > 0),
  }));
  if (!hasMoved) throw new Error('The carousels of the home tab did not scroll');
  await page.context().close();
  return Math.max(...frames);
}
