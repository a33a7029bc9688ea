import type {} from '@vitest/browser-playwright';
import { onTestFinished } from 'vitest';
import { cdp } from 'vitest/browser';

const block = (urls: string[]) => cdp().send('Network.setBlockedURLs', { urls });

/** Cuts the line to the backend and to the internet. Gives what mends it; the test's end does too. */
export async function cutLine() {
  await cdp().send('Network.enable');
  await block(['*/api/*']);
  const mend = () => block([]);
  onTestFinished(() => mend() as Promise<never>);
  return mend;
}
