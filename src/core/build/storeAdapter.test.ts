import { expect, it, vi } from 'vitest';
import { appSharedUrls } from '@/core/links/appSharedUrls';
import { links } from '@/platform/links';
import { settings } from '@/settings';
import { googleAuth, storeAttribution, storeLinks } from './storeAdapter';
import { huaweiAdapter } from './storeAdapter.huawei';

const store = settings.storeWebHost;

it.each([
  [[], ['market://details?id=com.a'], true],
  [['market:'], ['market://details?id=com.a', `${store}/store/apps/details?id=com.a`], true],
  [
    ['market:', 'http'],
    ['market://details?id=com.a', `${store}/store/apps/details?id=com.a`],
    false,
  ],
])('opens a store page where %j leads nowhere', async (broken, tried, isOpened) => {
  const open = vi.spyOn(links, 'open').mockImplementation(async (url) => {
    if (broken.some((scheme) => url.startsWith(scheme))) throw new Error('nothing opens it');
  });
  expect(await storeLinks.openDetails('com.a')).toBe(isOpened);
  expect(open.mock.calls.flat()).toEqual(tried);
});

it.each([
  [Object.assign(new Error('x'), { code: 12502 }), true],
  ['NETWORK_ERROR', true],
  [new Error('GoogleSignIn: user canceled'), true],
  [new Error(`POST https://${settings.google.tokenEndpoint} failed`), true],
  [new Error('com.x.ApiException: NETWORK_ERROR'), true],
  [new Error('Something about NETWORK_ERROR'), false],
  [{ message: 'Sign-in in progress' }, true],
  [{ message: 'Broken' }, false],
  [null, false],
])('knows ordinary outcomes of a Google sign-in: %s', (error, isExpected) => {
  expect(googleAuth.isExpectedError(error)).toBe(isExpected);
});

it('offers no Google sign-in in the other store', () => {
  expect(huaweiAdapter.googleAuth).toMatchObject({ isAvailable: false, apiExceptionClassName: '' });
});

it('gives tokens by platform and MetaTrader links as they are', () => {
  expect(['ios', 'android', 'web', undefined].map(storeAttribution.getAppToken)).toEqual(
    ['ios', 'android', 'android', 'android'].map((name) => settings.adjust[name as 'ios']),
  );
  expect(appSharedUrls.meta4Deeplink('Velmora-Real')).toBe(
    'metatrader4://account?server=Velmora-Real',
  );
  expect(appSharedUrls.meta5Deeplink('Velmora-Real', '123')).toBe(
    'metatrader5://account?server=Velmora-Real&login=123',
  );
});
