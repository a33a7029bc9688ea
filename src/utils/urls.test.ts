import { expect, it, vi } from 'vitest';
import { links } from '@/platform/links';
import { settings } from '@/settings';
import { inTimeZones, testCalls } from '@/testing/functions';
import {
  buildStrategyShareLink,
  getIbAreaPathFromUrl,
  getMoneyStatus,
  getQueryParams,
  getStrategyIdFromUrl,
  normalizeIbAreaPath,
  openLink,
  sendEmail,
} from './urls';

const { publicSite, cabinet } = settings.domains;
const strategies = '/user/social-trading/vuzeduvoz/';
const shared = `${strategies}all-strategies/strategy/`;
const result = 'https://x.test/money/status/';

inTimeZones(() => {
  testCalls([
    [
      getQueryParams,
      ['https://x.test/?id=42&currency=USD&amount=1050'],
      { id: '42', currency: 'USD', amount: '1050' },
    ],
    [getQueryParams, ['?note=a%20b&q=a+b&ref=abc=def'], { note: 'a b', q: 'a+b', ref: 'abc' }],
    [getQueryParams, ['?a=1&a=2&empty=&none'], { a: '2', empty: '' }],
    [getQueryParams, ['?status=ok#top'], { status: 'ok#top' }],
    [getQueryParams, ['?sale=50%&bad=%ff'], { sale: '50%', bad: '%ff' }],

    [getMoneyStatus, [`${result}deposit?status=ok#top`], { type: 'deposit', status: 'ok' }],
    [
      getMoneyStatus,
      [`${result}withdrawal?id=5&status=requested`],
      { type: 'withdrawal', status: 'requested' },
    ],
    [getMoneyStatus, [`${result}deposit?id=5`], { type: 'deposit', status: undefined }],
    [getMoneyStatus, [`${result}deposit`], undefined],
    [getMoneyStatus, [`https://pay.test/?back=${result}deposit?status=ok`], undefined],
    [getMoneyStatus, [`https://pay.test/#${result}deposit?status=ok`], undefined],

    [getStrategyIdFromUrl, [`https://x.test${strategies}strategy/abc123?x=1`], 'abc123'],
    [getStrategyIdFromUrl, [`https://x.test${shared}abc123/`], 'abc123'],
    [getStrategyIdFromUrl, [`https://x.test${strategies}`], undefined],

    [
      buildStrategyShareLink,
      [`https://${publicSite}/en/strategy/77?ref=1`],
      `https://${cabinet}${shared}77?ref=1`,
    ],
    [
      buildStrategyShareLink,
      ['http://other.test/strategy/77/x#y'],
      `http://other.test${shared}77/x#y`,
    ],
    [buildStrategyShareLink, [`${publicSite}/en/strategy/77`], `${publicSite}/en/strategy/77`],
    [buildStrategyShareLink, ['https://x.test/strategy/'], 'https://x.test/strategy/'],
  ]);

  it('takes no key of an address for a property of objects', () => {
    expect(getQueryParams('?id=1').constructor).toBeUndefined();
    expect(getQueryParams('?__proto__=x&id=1').id).toBe('1');
  });
});

it.each([
  ['payouts/?a=1', '/user/partner/payouts'],
  ['a..b/...', '/user/partner/a..b/...'],
  ['../../api/sandbox', undefined],
  ['%2E%2e/%2e./api', undefined],
  ['..%2f../api', undefined],
  ['..\\..\\api', undefined],
  ['.\t./api', undefined],
  ['a/..', undefined],
])('the partner area at %s leads nowhere else', (path, page) => {
  expect(getIbAreaPathFromUrl(`https://x.test/en/user/partner/${path}`)).toBe(page);
  expect(normalizeIbAreaPath(`/user/partner/${path}`)).toBe(page ?? '/user/partner');
});

it.each([
  ['https://velmora.test/a', true],
  ['verifyNow', false],
  ['care@velmora.test', false],
  ['metatrader5://account', false],
])('opens %s: %s', async (url, isOpened) => {
  const open = vi.spyOn(window, 'open').mockReturnValue(window);
  expect(await openLink(url)).toBe(isOpened);
  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0);
});

it('opens the mail app on a prepared message and says whether it did', async () => {
  const open = vi.spyOn(links, 'open').mockResolvedValueOnce().mockRejectedValueOnce(new Error());
  const mail = { to: 'care@x.test', subject: 'Hello world & more', body: '' };
  expect(await sendEmail(mail)).toBe(true);
  expect(open).toHaveBeenCalledWith('mailto:care@x.test?subject=Hello%20world%20%26%20more&body=');
  expect(await sendEmail(mail)).toBe(false);
  expect(await openLink('')).toBe(false);
  expect(open).toHaveBeenCalledTimes(2);
});
