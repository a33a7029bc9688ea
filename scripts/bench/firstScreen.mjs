// What a new customer fetches and waits for, against a blank app of the same libraries.
import { frameWith, median, openPhone } from './phone.mjs';

const rounds = 15;

async function start(browser, address, text) {
  const { page, session, close } = await openPhone(browser, address);
  await session.send('Network.enable');
  let bytes = 0;
  session.on('Network.loadingFinished', (event) => {
    bytes += event.encodedDataLength;
  });
  // The page itself tells of the frame that brings the text: to ask from outside, the browser would
  // first load a large script into the page, which costs it more than a tenth of the start.
  await session.send('Runtime.enable');
  await session.send('Runtime.addBinding', { name: 'tellFirstScreen' });
  const shown = new Promise((resolve) => session.on('Runtime.bindingCalled', resolve));
  const wanted = JSON.stringify(text);
  await page.addInitScript(
    `(${frameWith})(${wanted}).then((time) => tellFirstScreen(String(time)))`,
  );
  await page.goto(address, { waitUntil: 'commit' });
  const time = Number((await shown).payload);
  const seen = bytes;
  await close();
  return { time, bytes: seen };
}

export async function firstScreen({ browser, app, blank }) {
  const starts = [];
  for (let round = 0; round < rounds; round += 1) {
    const theirs = await start(browser, blank, 'Blank');
    starts.push({ theirs, ours: await start(browser, app, 'Welcome to Velmora') });
  }
  // Each pair shares what else the machine is busy with.
  const compare = (name, field, unit) => ({
    name,
    value: median(starts.map(({ ours, theirs }) => ours[field] / theirs[field])),
    unit: 'times the blank app',
    aim: 1.25,
    note: ['ours', 'theirs']
      .map((side) => median(starts.map((pair) => pair[side][field])).toFixed(0))
      .join(` to `)
      .concat(` ${unit}`),
  });
  return [
    compare('Fetched before the first screen', 'bytes', 'bytes'),
    compare('Time to the first screen', 'time', 'ms'),
  ];
}
