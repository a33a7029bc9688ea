import { AppModuleManager } from '@/platform/AppModuleManager';
import { openLink } from '@/utils/urls';
import { isBonusTariff } from '../accounts/bonusTariffs';
import { appSharedUrls } from '../links/appSharedUrls';

export const META_TRADER_SERVER_REAL = 'Velmora-Real';
export const META_TRADER_SERVER_DEMO = 'Velmora-Demo';

export type MetaTraderKind = 'meta4' | 'meta5';

/** Bonus accounts trade on the real server, whatever their type. */
export const isRealServerAccount = ({ type, tariffName }: { type: string; tariffName?: string }) =>
  type === 'ACCOUNT_TYPE_REAL' || type === 'PAAT_REAL' || isBonusTariff(tariffName);

export const metaTraderServer = (account: Parameters<typeof isRealServerAccount>[0]) =>
  isRealServerAccount(account) ? META_TRADER_SERVER_REAL : META_TRADER_SERVER_DEMO;

type System = 'android' | 'ios';
type Store = typeof AppModuleManager.storeTarget;

export function getMetaTraderStoreLink(kind: MetaTraderKind, system: System, store: Store) {
  const shop = store === 'huawei' ? 'Huawei' : 'Android';
  return appSharedUrls[`${kind}${system === 'ios' ? 'Ios' : shop}Store` as const];
}

/** Opens the MetaTrader app on a server and login, or its store page where there is no such app. */
export async function openMetaTraderLink(
  kind: MetaTraderKind,
  server: string,
  login?: string,
  system: System = 'android',
  store: Store = AppModuleManager.storeTarget,
) {
  const isOpened = await openLink(appSharedUrls[`${kind}Deeplink`](server, login));
  if (!isOpened) await openLink(getMetaTraderStoreLink(kind, system, store));
}

export const openMeta4Link = (server: string, login?: string) =>
  openMetaTraderLink('meta4', server, login);

export const openMeta5Link = (server: string, login?: string) =>
  openMetaTraderLink('meta5', server, login);
