/*
 * Checks both sheets that lead to a trading platform: the app-wide one, shown by an event, and the
 * one opened by a direct call for an account. Both appear in the same viewer, so one helper reads
 * the buttons of either. Opening is repeated until the sheet answers, since the listeners may not
 * be ready right after the render.
 */
import { beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { BaseBottomSheetViewer } from '@/components/sheets/BaseBottomSheetViewer';
import { SheetProvider } from '@/components/sheets/SheetProvider';
import { type AppEvents, emitter } from '@/core/navigation/emitter';
import { setDefaultLanguage } from '@/localization/i18n';
import { defaultStore } from '@/platform/keyValueStore';
import { links } from '@/platform/links';
import { render } from '@/testing/render';
import { openTradingPlatformBottomSheet } from './openTradingPlatformBottomSheet';
import { TradeBottomSheet } from './TradeBottomSheet';

/**
 * Keeps the order on the screen, and drops buttons without text.
 */
const names = () =>
  page
    .getByRole('dialog')
    .getByRole('button')
    .elements()
    .map((button) => button.textContent)
    .filter(Boolean);

beforeAll(setDefaultLanguage);

const draw = () =>
  render(
    <SheetProvider>
      <TradeBottomSheet />
      <BaseBottomSheetViewer />
    </SheetProvider>,
  );

const mt4 = 'Download MetaTrader 4 app';
const mt5 = 'Download MetaTrader 5 app';

// Without a platform both apps are offered, unless MetaTrader 4 is hidden; a named platform leaves
// only its own app.
test.each<[Partial<AppEvents['openMetaTrader'][0]>, string[]]>([
  [{}, [mt4, mt5, 'Close']],
  [{ hideMT4: true }, [mt5, 'Close']],
  [{ platformType: 'PAAP_MT4' }, [mt4, 'Close']],
  [{ platformType: 'PAAP_MT5' }, [mt5, 'Close']],
])('the app-wide sheet for %j offers %j', async (wish, offered) => {
  const open = vi.spyOn(links, 'open').mockResolvedValue();
  draw();
  // The event may be sent several times before the names match. That does not disturb the count
  // below, as only a press opens a link.
  await vi.waitFor(() => {
    emitter.emit('openMetaTrader', { server: 'S', login: '7', ...wish });
    expect(names()).toEqual(offered);
  });
  await page.getByRole('button', { name: offered[0] }).click();
  const scheme = offered[0] === mt4 ? 'metatrader4' : 'metatrader5';
  expect(open).toHaveBeenCalledExactlyOnceWith(`${scheme}://account?server=S&login=7`);
});

test('an account of an unknown platform can be traded nowhere', async () => {
  draw();
  await vi.waitFor(() => {
    openTradingPlatformBottomSheet({ server: 'S', platform: 'PAAP_INVALID' });
    // The in-app button is listed although no handler was given: for an unknown platform both ways
    // are shown, and both are disabled.
    expect(names()).toEqual(['Go to MT5', 'Trade in app']);
  });
  for (const name of names()) {
    await expect.element(page.getByRole('button', { name: name ?? '' })).toBeDisabled();
  }
});

test('in Arabic its text runs right to left, whatever letters the name of the account has', async () => {
  defaultStore.set('language', 'ar');
  // The language is kept in a store that outlives the test, so it is set back even when a check
  // fails.
  onTestFinished(() => defaultStore.set('language', 'en'));
  draw();
  const text = page.getByText(/Main/);
  await vi.waitFor(() => {
    // 'Main' comes first and has Latin letters, so a direction guessed from the first letter would
    // be left to right.
    openTradingPlatformBottomSheet({ name: 'Main', server: 'S', platform: 'PAAP_MT5' });
    expect(getComputedStyle(text.element()).direction).toBe('rtl');
  });
});
