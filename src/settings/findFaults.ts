import app from '../../app.json' with { type: 'json' };
import type { Settings } from './settings.ts';

function isAddress(text: string) {
  try {
    return /^https?:$/.test(new URL(text).protocol);
  } catch {
    return false;
  }
}

/** What is wrong with the settings of a build; empty when they can work. */
export function findFaults(settings: Settings) {
  const faults: string[] = [];
  const address = (name: string, value: string) => {
    if (!value) faults.push(`${name} is missing`);
    else if (!isAddress(value)) faults.push(`${name} is no web address: "${value}"`);
  };
  const form = (name: string, value: string, pattern: RegExp, wanted: string) => {
    if (!pattern.test(value)) faults.push(`${name} must be ${wanted}: "${value}"`);
  };

  for (const [key, row] of Object.entries(settings.endpoints)) {
    address(`endpoints.${key}.api`, row.api);
    address(`endpoints.${key}.webView`, row.webView);
    if (isAddress(row.api) && !row.api.endsWith('/api')) {
      faults.push(`endpoints.${key}.api must end in "/api": "${row.api}"`);
    }
    if (isAddress(row.webView) && new URL(row.webView).origin !== row.webView) {
      faults.push(`endpoints.${key}.webView must be a host without a path: "${row.webView}"`);
    }
  }
  // Android brings the cabinet's links by the host that stands there.
  const linked = `https://${app.expo.android.intentFilters[0]?.data[0]?.host}`;
  if (settings.endpoints.prod.webView !== linked) {
    faults.push(`endpoints.prod.webView must have the host of app.json: "${linked}"`);
  }
  for (const name of [
    'referencePage',
    'webTerminalDemo',
    'webTerminalReal',
    'metaTraderDownloads',
    'analyticsCollector',
    'facebookGraph',
    'facebookWeb',
    'storeWebHost',
    'paymentPageOrigin',
    'defaultCardPicture',
    'ramadanPlaylist',
    'copyTradingVideo',
    'sentryDsn',
    'zephStorePage',
  ] as const) {
    address(name, settings[name]);
  }
  for (const video of settings.ramadanVideos) address('ramadanVideos', video);
  address('crowdinOta.cdn', settings.crowdinOta.cdn);
  address('amplitude.server', settings.amplitude.server);
  address('chat.zendeskUrl', settings.chat.zendeskUrl);
  const { google, facebook, apple } = settings.social;
  address('social.google.page', google.page);
  address('social.google.tokenPage', google.tokenPage);
  address('social.google.userInfo', google.userInfo);
  address('social.facebook.page', facebook.page);
  address('social.facebook.tokenPage', facebook.tokenPage);
  address('social.facebook.userInfo', facebook.userInfo);
  address('social.apple.page', apple.page);
  form('crowdinOta.hash', settings.crowdinOta.hash, /^([0-9a-f]{27})?$/, '27 hex digits or empty');
  form(
    'clarityProject',
    settings.clarityProject,
    /^[0-9a-z]{10}$/,
    '10 lower-case letters or digits',
  );
  form(
    'adjust.android',
    settings.adjust.android,
    /^[0-9a-z]{12}$/,
    '12 lower-case letters or digits',
  );
  form('adjust.ios', settings.adjust.ios, /^[0-9a-z]{12}$/, '12 lower-case letters or digits');
  form('chat.appId', settings.chat.appId, /^[0-9a-f]{48}$/, '48 hex digits');
  form('chat.clientId', settings.chat.clientId, /^[0-9a-zA-Z]{32}$/, '32 letters or digits');
  form('domains.publicSite', settings.domains.publicSite, /^[\w.-]+$/, 'a domain');
  form('domains.cabinet', settings.domains.cabinet, /^[\w.-]+$/, 'a domain');
  form('customerCareEmail', settings.customerCareEmail, /^\S+@\S+$/, 'an e-mail address');
  form('supportEmail', settings.supportEmail, /^\S+@\S+$/, 'an e-mail address');
  form('storeTarget', settings.storeTarget, /^(google|huawei)$/, '"google" or "huawei"');
  if (!settings.environment) faults.push('environment is missing');
  return faults;
}
