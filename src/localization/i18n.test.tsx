import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { firstScreen } from '@/platform/firstScreen';
import { defaultStore } from '@/platform/keyValueStore';
import { layout, restartApp } from '@/platform/restart';
import { environment, settings } from '@/settings';
import {
  changeLanguage,
  currentLanguage,
  hasTranslation,
  onLanguageLoaded,
  setDefaultLanguage,
  translate,
  translateText,
  useAppTranslation,
} from './i18n';
import { supportedLocales } from './supportedLocales';

vi.mock('@/platform/restart', { spy: true });

const correct = (language: string, key: string, text: string) =>
  fetch('/api/sandbox/outside/texts', {
    method: 'POST',
    body: new URLSearchParams({ language, key, text }),
  });

const restart = vi.mocked(restartApp);

beforeEach(() => {
  restart.mockClear().mockImplementation(() => {});
});

test('before the start-up has chosen a language the texts are English, unfilled', () => {
  expect(translate('helloUser', { name: 'Ann' })).toBe('Hello, {{name}}');
  expect(translateText('no key')).toBe('no key');
});

describe('start', () => {
  const start = async (device: string, isRtl = false) => {
    vi.spyOn(AppModuleManager, 'getCurrentLocale').mockResolvedValue({ code: device });
    vi.spyOn(layout, 'isRtl').mockReturnValue(isRtl);
    const setRtl = vi.spyOn(layout, 'setRtl');
    const ready = setDefaultLanguage().then(() => 'ready');
    const restarted = new Promise((resolve) => {
      restart.mockImplementation(() => resolve('restarted'));
    });
    const outcome = await Promise.race([ready, restarted]);
    return { outcome, direction: setRtl.mock.lastCall?.[0] ? 'rtl' : 'ltr' };
  };

  test.each([
    { device: 'pt', language: 'pt' },
    { device: 'in', language: 'in' },
    { device: 'de', language: 'en' },
    { device: '', language: 'en' },
    { device: 'he', isRtl: true, language: 'en', outcome: 'restarted' },
    { device: 'ar', isRtl: true, language: 'ar' },
    { device: 'ar', isRtl: false, language: 'ar', outcome: 'restarted' },
    { stored: 'es', device: 'ar', isRtl: true, language: 'es' },
    { stored: 'xx', device: 'fr', language: 'fr' },
    { stored: 'xx', device: 'ar', language: 'ar', outcome: 'restarted' },
  ])('stored "$stored", device "$device", mirrored $isRtl', async (given) => {
    const { stored, device, isRtl, language, outcome = 'ready' } = given;
    if (stored) defaultStore.set('language', stored);
    const direction = language === 'ar' ? 'rtl' : 'ltr';
    expect(await start(device, isRtl)).toEqual({ outcome, direction });
    expect(defaultStore.getString('language')).toBe(language);
    expect(defaultStore.getString('communicationLanguage')).toBe(language);

    restart.mockClear();
    expect(await start(device, direction === 'rtl')).toEqual({ outcome: 'ready', direction });
    expect(currentLanguage()).toBe(language === 'in' ? 'id' : language);
    expect(document.documentElement.lang).toBe(currentLanguage());
  });

  test('the chosen communication language stays and is told at each load', async () => {
    defaultStore.set('communicationLanguage', 'es');
    const told = vi.fn();
    onLanguageLoaded(told);
    await start('en');
    changeLanguage('th');
    await expect.poll(currentLanguage).toBe('th');
    expect(defaultStore.getString('communicationLanguage')).toBe('es');
    expect(told.mock.calls).toEqual([['es'], ['es']]);
  });
});

/** The letters of a line as they stand from left to right. */
function asSeen(text: string) {
  const line = document.createElement('p');
  line.dir = 'auto';
  line.style.whiteSpace = 'nowrap';
  const letters = document.createTextNode(text);
  line.append(letters);
  document.body.append(line);
  const range = document.createRange();
  const places = Array.from(text, (letter, index) => {
    range.setStart(letters, index);
    range.setEnd(letters, index + 1);
    return { letter, left: range.getBoundingClientRect().left };
  });
  line.remove();
  places.sort((one, other) => one.left - other.left);
  return places
    .map(({ letter }) => letter)
    .join('')
    .replace(/[\u200e\u200f\u2066\u2069]/g, '');
}

describe('lookup', () => {
  const startIn = async (language: string) => {
    defaultStore.set('language', language);
    await setDefaultLanguage();
  };

  test('fills in values as they are', async () => {
    await startIn('en');
    const name = `{{name}} $& $t(next) <b>&'`;
    expect(translate('helloUser', { name })).toBe(`Hello, ${name}`);
    expect(translate('tradedLots', { count: 1 })).toBe('1 lots');
    expect(translate('pushDiagnostics.copyLog')).toBe('Copy push diagnostics');
    expect(translateText('Deposits: all, $t(next)')).toBe('Deposits: all, $t(next)');
  });

  test('keeps values readable inside Arabic', async () => {
    await startIn('ar');
    expect(translate('helloUser', { name: 'Ann' })).toBe('مرحبًا، \u2066Ann\u2069');
    expect(translate('helloUser', { name: 'محمد' })).toBe('مرحبًا، محمد');
  });

  test.each([
    ['getBonus111Button', '$111'],
    ['bonusDepositUpTo75', '75%'],
    ['bonus111Title', 'Bonus $111'],
    ['bonus150_boosters_description', '$50'],
    ['getBonusWithPercent', '50%'],
  ] as const)('%s shows "%s" inside Arabic', async (key, amount) => {
    await startIn('ar');
    expect(asSeen(translate(key, { amount: '50', percent: 50 }))).toContain(amount);
  });

  test('an Arabic line that begins with an amount runs from right to left', async () => {
    await startIn('ar');
    expect(asSeen(translate('percentCommissionMinPlaceholder'))).toMatch(/1%$/);
  });

  test('a corrected text takes the place of its own only', async () => {
    await correct('vi', 'skip', 'Để sau');
    await startIn('vi');
    firstScreen.stands();
    await expect.poll(() => translate('skip')).toBe('Để sau');
    expect(translate('next')).toBe('Tiếp theo');
  });

  test('what waits for its translation is English', async () => {
    vi.spyOn(supportedLocales, 'vi').mockResolvedValue({ helloUser: '', next: 'Tiếp theo' });
    await startIn('vi');
    expect(translate('helloUser', { name: 'Ann' })).toBe('Hello, Ann');
    expect(translate('next')).toBe('Tiếp theo');
  });

  test('links lead to the configured site', async () => {
    await startIn('en');
    expect(translate('agreeWithTerms')).toContain(
      `(${settings.endpoints.prod.webView}/vuzeduvoz-social-trading-terms/)`,
    );
  });

  test('knows its keys', () => {
    expect(hasTranslation('next')).toBe(true);
    expect(hasTranslation('My own title')).toBe(false);
    expect(hasTranslation('constructor')).toBe(false);
    expect(hasTranslation('// synthetic')).toBe(false);
    // @ts-expect-error a key that the dictionary lacks must not compile
    expect(translate('nxet')).toBe('nxet');
  });
});

function View({ label }: { label: string }) {
  const t = useAppTranslation();
  return `${t('next')} ${t(label as 'next')}`;
}

describe('views', () => {
  const page = document.createElement('div');
  const root = createRoot(page);
  afterEach(() => root.render(null));

  test('show a corrected text and another language at once', async () => {
    defaultStore.set('language', 'en');
    await setDefaultLanguage();
    root.render(<View label="skip" />);
    await expect.poll(() => page.textContent).toBe('Next Skip');

    await correct('fr', 'next', 'Continuer');
    changeLanguage('fr');
    await expect.poll(() => page.textContent).toBe('Continuer Passer');

    await correct('en', 'next', 'Go on');
    changeLanguage('en');
    await expect.poll(() => page.textContent).toBe('Go on Skip');
  });

  test('show a language that could not be fetched at its next choice', async () => {
    defaultStore.set('language', 'es');
    await setDefaultLanguage();
    root.render(<View label="skip" />);
    await expect.poll(() => page.textContent).toMatch(/^Siguiente/);
    vi.spyOn(supportedLocales, 'pt').mockRejectedValueOnce(new TypeError('Failed to fetch'));
    changeLanguage('pt');
    await expect.poll(() => page.textContent).toBe('Next Skip');
    changeLanguage('pt');
    await expect.poll(() => page.textContent).toMatch(/^Seguinte/);
  });

  test('mark a missing key, except in production', async () => {
    defaultStore.set('language', 'en');
    await setDefaultLanguage();
    environment.environment = 'development';
    root.render(<View label="no key" />);
    await expect.poll(() => page.textContent).toMatch(/ !!no key$/);
    environment.environment = 'production';
    root.render(<View label="other" />);
    await expect.poll(() => page.textContent).toMatch(/ other$/);
  });
});
