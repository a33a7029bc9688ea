import { median, openPhone, setSlowdown, signIn } from './phone.mjs';
import { swipe, watchFrames } from './scrolling.mjs';

const some = 1000;
const all = 10_000;
const rounds = 5;

/** In the page: goes to the end of the list again and again until it holds so many transactions. */
async function loadMore(heading, count) {
  // What a row takes on this phone, without the captions of the days.
  const rowHeight = 89;
  let list = heading;
  while (!/auto|scroll/.test(getComputedStyle(list).overflowY)) list = list.parentElement;
  while (list.scrollHeight < count * rowHeight) {
    list.scrollTop = list.scrollHeight;
    await new Promise((next) => setTimeout(next, 50));
  }
}

/** What the page holds once everything is gone that could be let go. */
async function readMemory({ session }) {
  await session.send('Performance.enable');
  await session.send('HeapProfiler.collectGarbage');
  const { metrics } = await session.send('Performance.getMetrics');
  const read = (wanted) => metrics.find(({ name }) => name === wanted).value;
  return { elements: read('Nodes'), bytes: read('JSHeapUsedSize') };
}

/** The longest frame of some quick swipes; the middle one of several rounds. */
async function fling(phone, distance) {
  const longest = [];
  for (let round = 0; round < rounds; round += 1) {
    await phone.page.evaluate(watchFrames);
    for (let count = 0; count < 4; count += 1) await swipe(phone, 200, 500, 0, distance);
    longest.push(await phone.page.evaluate(() => Math.max(...window.frames)));
  }
  return median(longest);
}

/** A finger in a history of 10,000 transactions, at its beginning and at its end. */
export async function history({ browser, app }) {
  const phone = await openPhone(browser, app);
  const { page, session, close } = phone;
  await page.goto(app);
  await signIn(page, { email: 'demo@velmora.test', balance: '$12,480.55' });
  await page.evaluate(() => fetch('/api/sandbox/long-history', { method: 'POST' }));
  await page.getByRole('tab', { name: 'Payments' }).tap();
  await page
    .getByRole('button', { name: /^Deposit.*Completed/ })
    .first()
    .waitFor();
  await page.waitForTimeout(1000);
  const atFirst = await fling(phone, -250);

  const heading = page.getByRole('heading', { name: 'Transactions' });
  await setSlowdown(session, 1);
  await heading.evaluate(loadMore, some);
  const before = await readMemory(phone);
  await heading.evaluate(loadMore, all);
  const after = await readMemory(phone);
  await setSlowdown(session);
  const atLast = await fling(phone, 250);
  await close();

  return [
    {
      name: 'Longest frame in a long history',
      // Frames come in steps of 16.7 ms, and three of them must not count as 50.1.
      value: Math.round(Math.max(atFirst, atLast)),
      unit: 'ms',
      aim: 50,
    },
    {
      name: 'Elements on the page after 10,000 transactions',
      value: after.elements / before.elements,
      unit: 'times those after 1,000',
      aim: 1.25,
    },
    {
      name: 'Memory for each transaction passed',
      value: (after.bytes - before.bytes) / (all - some) / 1024,
      unit: 'KB',
      aim: 1,
      note: 'the record itself',
    },
  ];
}
