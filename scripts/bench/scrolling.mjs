import { openPhone, signIn } from './phone.mjs';

/** A finger that moves with every frame, and lifts while it moves. */
export async function swipe({ page, session }, x, y, xDistance, yDistance) {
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

/** In the page: notes how long each frame took. */
export function watchFrames() {
  const frames = [];
  Object.assign(window, { frames });
  let last = performance.now();
  const next = (now) => {
    frames.push(now - last);
    last = now;
    requestAnimationFrame(next);
  };
  requestAnimationFrame(next);
}

/** The longest frame while a finger scrolls the home tab and its carousels, with many accounts. */
export async function scrolling({ browser, app }) {
  const phone = await openPhone(browser, app);
  const { page, close } = phone;
  await page.goto(app);
  await signIn(page, { email: 'busy@velmora.test', balance: '€173' });
  await page.waitForTimeout(1000);

  await page.evaluate(watchFrames);
  for (let round = 0; round < 2; round += 1) {
    for (let card = 0; card < 6; card += 1) await swipe(phone, 340, 300, -250, 0);
    await swipe(phone, 200, 600, 0, -500);
    await swipe(phone, 200, 200, 0, 500);
  }
  const { frames, hasMoved } = await page.evaluate(() => ({
    frames: window.frames,
    hasMoved: [...document.querySelectorAll('#HomeScrollView *')].some((row) => row.scrollLeft > 0),
  }));
  await close();
  if (!hasMoved) throw new Error('The carousels of the home tab did not scroll');
  return { name: 'Longest frame while scrolling', value: Math.max(...frames), unit: 'ms' };
}
