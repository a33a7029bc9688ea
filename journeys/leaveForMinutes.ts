import type { Page } from 'playwright';

/** Puts the app into the background for a while, so that the PIN lock asks again. */
export const leaveForMinutes = (page: Page, minutes: number) =>
  page.evaluate((away) => {
    const turn = (visibilityState: string) => {
      Object.defineProperty(document, 'visibilityState', {
        value: visibilityState,
        configurable: true,
      });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    turn('hidden');
    const { now } = Date;
    Date.now = () => now() + away;
    turn('visible');
  }, minutes * 60_000);
