// What a new customer fetches and waits for, against a blank app of the same libraries.
import { median, openPhone } from './phone.mjs';

const rounds = 9;

async function start(browser, address, text) {
  const { page, session, close } = await openPhone(browser, address);
  await session.send('Network.enable');
  let bytes = 0;
  session.on('Network.loadingFinished', (event) => {
    bytes += event.encodedDataLength;
  });
  // The page itself notes the first frame that holds the text: asking from outside comes in steps.
  await page.addInitScript((wanted) => {
    const look = () => {
      if (document.body?.textContent.includes(wanted)) window.firstScreenAt = performance.now();
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  }, text);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => window.firstScreenAt)).jsonValue();
  const seen = bytes;
  await close();
  return { time, bytes: seen };
}

export async function firstScreen({ browser, app, blank }) {
  const starts = { app: [], blank: [] };
  for (let round = 0; round < rounds; round += 1) {
    starts.blank.push(await start(browser, blank, 'Blank'));
    starts.app.push(await start(browser, app, 'Welcome to Velmora'));
  }
  const compare = (name, field, unit) => {
    const [ours, theirs] = [starts.app, starts.blank].map((list) =>
      median(list.map((entry) => entry[field])),
    );
    return {
      name,
      value: ours / theirs,
      unit: 'times the blank app',
      aim: 1.3,
      note: `${ours.toFixed(0)} to ${theirs.toFixed(0)} ${unit}`,
    };
  };
  return [
    compare('Fetched before the first screen', 'bytes', 'bytes'),
    compare('Time to the first screen', 'time', 'ms'),
  ];
}
