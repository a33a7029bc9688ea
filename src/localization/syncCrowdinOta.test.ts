import { beforeEach, expect, test, vi } from 'vitest';
import { openStore } from '@/platform/keyValueStore';
import { settings } from '@/settings';
import { getCachedOtaTranslations, syncCrowdinOta } from './syncCrowdinOta';

let cdn: Record<string, unknown>;
let asked: string[];

beforeEach(() => {
  cdn = {};
  asked = [];
  vi.spyOn(window, 'fetch').mockImplementation(async (input) => {
    const path = String(input).replace(`${settings.crowdinOta.cdn}/`, '');
    const [, file = ''] = path.split(settings.crowdinOta.hash);
    asked.push(file);
    const body = cdn[file.replace(/\?.*/, '')];
    if (body === 'no line') throw new TypeError('Failed to fetch');
    return body === undefined
      ? new Response('', { status: 404 })
      : new Response(typeof body === 'string' ? body : JSON.stringify(body));
  });
});

const publish = (timestamp: number | undefined, content: Record<string, string[]>, more = {}) => {
  cdn['/manifest.json'] = { timestamp, content, ...more };
};

async function sync(code: string) {
  asked = [];
  const received: [string, object][] = [];
  await syncCrowdinOta(code, (language, strings) => received.push([language, { ...strings }]));
  return received;
}

test('fetches once a version, later files win, and keeps a copy', async () => {
  publish(7, { ar: ['/a.json', '/b.json'] });
  cdn['/a.json'] = { next: 'old', skip: 'تخطي' };
  cdn['/b.json'] = { next: 'التالي' };
  expect(await sync('ar')).toEqual([['ar', { next: 'التالي', skip: 'تخطي' }]]);
  expect(asked).toEqual(['/manifest.json', '/a.json?timestamp=7', '/b.json?timestamp=7']);
  expect(getCachedOtaTranslations('ar')).toEqual({ next: 'التالي', skip: 'تخطي' });

  expect(await sync('ar')).toEqual([]);
  expect(asked).toEqual(['/manifest.json']);
});

test('a language with an old copy is updated at its next use', async () => {
  publish(1, { ar: ['/ar.json'], es: ['/es.json'] });
  cdn['/ar.json'] = { next: 'first' };
  cdn['/es.json'] = { next: 'Siguiente' };
  await sync('ar');
  publish(2, { ar: ['/ar.json'], es: ['/es.json'] });
  cdn['/ar.json'] = { next: 'second' };
  await sync('es');
  expect(await sync('ar')).toEqual([['ar', { next: 'second' }]]);
});

test.each(['no line', '["a list"]', '<html>', 'null'])(
  'a file that arrives as %s is fetched again next time, the other is used',
  async (fault) => {
    publish(1, { ar: ['/a.json', '/b.json'] });
    cdn['/a.json'] = { next: 'a' };
    cdn['/b.json'] = fault;
    expect(await sync('ar')).toEqual([['ar', { next: 'a' }]]);
    expect(getCachedOtaTranslations('ar')).toEqual({ next: 'a' });
    cdn['/b.json'] = { skip: 'b' };
    expect(await sync('ar')).toEqual([['ar', { next: 'a', skip: 'b' }]]);
  },
);

test('takes only texts, and none reaches a prototype', async () => {
  publish(1, { en: ['/en.json'] });
  cdn['/en.json'] = '{"next":"Go on","skip":5,"start":{"a":"b"},"__proto__":"x"}';
  await sync('en');
  const cached = getCachedOtaTranslations('en');
  expect(Object.entries(cached ?? {})).toEqual([
    ['next', 'Go on'],
    ['__proto__', 'x'],
  ]);
  expect(Object.getPrototypeOf(cached)).toBe(null);
});

test('Indonesian goes by two codes, others by the mapping', async () => {
  publish(
    1,
    { id: ['/id.json'], 'sw-TZ': ['/sw.json'] },
    {
      language_mapping: { 'sw-TZ': { two_letters_code: 'sw' } },
    },
  );
  cdn['/id.json'] = { next: 'Lanjut' };
  cdn['/sw.json'] = { next: 'Endelea' };
  expect(await sync('in')).toEqual([['in', { next: 'Lanjut' }]]);
  expect(getCachedOtaTranslations('id')).toEqual({ next: 'Lanjut' });
  expect(await sync('sw')).toEqual([['sw', { next: 'Endelea' }]]);
  expect(await sync('th')).toEqual([]);
});

test('a manifest without a version is served once', async () => {
  publish(undefined, { en: ['/en.json'] });
  cdn['/en.json'] = { next: 'Go on' };
  expect(await sync('en')).toHaveLength(1);
  expect(asked[1]).toBe('/en.json?timestamp=');
  expect(await sync('en')).toHaveLength(0);
});

test('a stored copy that does not parse is fetched again', async () => {
  publish(1, { en: ['/en.json'] });
  cdn['/en.json'] = { next: 'Go on' };
  await sync('en');
  openStore('crowdin-ota').set('lang_en', '{"next":');
  expect(getCachedOtaTranslations('en')).toBeUndefined();
  expect(await sync('en')).toHaveLength(1);
});

test('without a distribution nothing is asked for and no copy is read', async () => {
  publish(1, { en: ['/en.json'] });
  cdn['/en.json'] = { next: 'Go on' };
  await sync('en');
  const { hash } = settings.crowdinOta;
  settings.crowdinOta.hash = '';
  try {
    expect(await sync('en')).toEqual([]);
    expect(asked).toEqual([]);
    expect(getCachedOtaTranslations('en')).toBeUndefined();
  } finally {
    settings.crowdinOta.hash = hash;
  }
});
