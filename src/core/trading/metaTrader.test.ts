import { expect, it, test, vi } from 'vitest';
import { links } from '@/platform/links';
import { settings } from '@/settings';
import { metaTraderServer, openMetaTraderLink } from './metaTrader';

const pages = `${settings.metaTraderDownloads}/cdn/mobile`;
const servers = '?server=Velmora-Demo,Velmora-Real';

test.each([
  ['PAAT_DEMO', 'Bonus 111', 'Velmora-Real'],
  ['ACCOUNT_TYPE_DEMO', 'BONUS_150', 'Velmora-Real'],
  ['ACCOUNT_TYPE_REAL', 'standard', 'Velmora-Real'],
  ['PAAT_REAL', undefined, 'Velmora-Real'],
  ['ACCOUNT_TYPE_DEMO_CONTEST', 'standard', 'Velmora-Demo'],
  ['PAAT_DEMO', 'bonus1500', 'Velmora-Demo'],
])('a %s account on the tariff %s trades on %s', (type, tariffName, server) => {
  expect(metaTraderServer({ type, tariffName })).toBe(server);
});

it.each([
  ['meta5', '123', 'android', 'google', 'metatrader5://account?server=S&login=123', 'mt5/android'],
  ['meta4', '', 'android', 'huawei', 'metatrader4://account?server=S', 'mt4/android/app-gallery'],
  ['meta5', undefined, 'ios', 'huawei', 'metatrader5://account?server=S', 'mt5/ios'],
] as const)(
  'opens %s on login %s, or its page of the store (%s, %s)',
  async (kind, login, system, store, link, path) => {
    const open = vi.spyOn(links, 'open').mockResolvedValueOnce();
    await openMetaTraderLink(kind, 'S', login, system, store);
    expect(open.mock.calls).toEqual([[link]]);
    open.mockRejectedValueOnce(new Error('not installed')).mockResolvedValueOnce();
    await openMetaTraderLink(kind, 'S', login, system, store);
    expect(open).toHaveBeenLastCalledWith(`${pages}/${path}${servers}`);
  },
);
