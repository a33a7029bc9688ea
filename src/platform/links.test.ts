import { Linking } from 'react-native';
import { expect, test, vi } from 'vitest';
import { defaultStore } from './keyValueStore';

/** As the phone's `restartApp` leaves it. */
const restartApp = () => defaultStore.set('isRestarted', true);

let starts = 0;

/** The app's JavaScript as it starts anew. */
async function start() {
  starts += 1;
  const { links } = await import(/* @vite-ignore */ `./links.ts?start=${starts}`);
  return links as typeof import('./links.ts').links;
}

test('the link that started the app opens once, however often the app restarts itself', async () => {
  const link = 'https://velmora.test/user/deposit';
  vi.spyOn(Linking, 'getInitialURL').mockResolvedValue(link);
  // Before anything could be opened.
  await start();
  restartApp();
  expect(await (await start()).getInitial()).toBe(link);
  restartApp();
  await start();
  restartApp();
  const links = await start();
  expect(await links.getInitial()).toBeNull();
  // The same run with a new window, which another link has opened.
  expect(await links.getInitial()).toBe(link);
  expect(await (await start()).getInitial()).toBe(link);
});
