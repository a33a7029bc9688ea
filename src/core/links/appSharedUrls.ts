import { storeAttribution } from '@/core/build/storeAdapter';
import { environment, settings } from '@/settings';

const withLogin = (url: string, login?: string) => (login ? `${url}&login=${login}` : url);

const download = (path: string) =>
  `${settings.metaTraderDownloads}/cdn/mobile/${path}?server=Velmora-Demo,Velmora-Real`;

/** Links that several features share. */
export const appSharedUrls = {
  meta5Demo: (login?: string) =>
    withLogin(`${settings.webTerminalDemo}/terminal?mode=connect`, login),
  meta5Real: (login?: string) =>
    withLogin(
      `${settings.webTerminalReal}/terminal?mode=connect&marketwatch=EURUSD,GBPUSD,USDJPY&utm_campaign=webterminal&utm_source=APP`,
      login,
    ),
  meta4AndroidStore: download('mt4/android'),
  meta4HuaweiStore: download('mt4/android/app-gallery'),
  meta4IosStore: download('mt4/ios'),
  meta5AndroidStore: download('mt5/android'),
  meta5HuaweiStore: download('mt5/android/app-gallery'),
  meta5IosStore: download('mt5/ios'),
  analyticsEndpoint: `${settings.analyticsCollector}/app`,
  meta4Deeplink: (server: string, login?: string) =>
    withLogin(`metatrader4://account?server=${server}`, login),
  meta5Deeplink: (server: string, login?: string) =>
    withLogin(`metatrader5://account?server=${server}`, login),
};

export const DEPOSIT_BONUS_TERMS_URL = `${settings.endpoints.prod.webView}/deposit-bonus-terms/`;
export const BONUS_111_PROMO_URL = `${settings.endpoints.prod.webView}/promo/bonus-111/`;
export const BONUS_150_TERMS_URL = `${settings.endpoints.prod.webView}/bonus150-terms/`;
export const FOREX_COURSE_URL = `${settings.endpoints.prod.webView}/courses/forex-for-beginners/`;
export const RAMADAN_TERMS = `${settings.endpoints.prod.webView}/ramadan2026-terms/`;
export const RAMADAN_IN_2025 = settings.ramadanPlaylist;

/** Install attribution. */
export const adjustToken = {
  adJustToken: storeAttribution.getAppToken('android'),
  adJustEnv: environment.isAnalyticsEnabled ? 'production' : 'sandbox',
};
