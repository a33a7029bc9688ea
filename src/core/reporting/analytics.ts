import { plainHttp } from '@/core/api/httpClient';
import type { User } from '@/core/api/types';
import { storeAdvertising, storeAnalytics } from '@/core/build/storeAdapter';
import { adjustToken, appSharedUrls } from '@/core/links/appSharedUrls';
import { emitter } from '@/core/navigation/emitter';
import { shouldShowAppTransparency } from '@/core/reporting/trackingPermission';
import { appState } from '@/core/session/appState';
import { onSignOut } from '@/core/session/signOut';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { amplitude } from '@/platform/amplitude';
import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';
import { facebook } from '@/platform/facebook';
import { log } from '@/platform/log';
import { environment } from '@/settings';

export type RegistrationMethod = 'Email' | 'Google' | 'Facebook' | 'AppleID';

const mayTrack = async () => environment.isAnalyticsEnabled && !(await shouldShowAppTransparency());

/** Lets the advertising service know that the customer may be counted. */
export async function enableAnalytics() {
  try {
    if (await mayTrack()) facebook.setAdvertiserTrackingEnabled(true);
  } catch {
    // Counting is no reason to trouble anybody.
  }
}

/** Counts a screen, a sheet or an action by its name. */
export function logEvent(name: string) {
  if (!environment.isAnalyticsEnabled) return;
  const screen = { screen_name: name, screen_class: name };
  storeAnalytics.logScreenView(screen).catch(() => {});
  facebook.logEvent('screen_view', screen);
  amplitude.track(name);
}

export function logCompleteRegistration(method: RegistrationMethod) {
  if (!environment.isAnalyticsEnabled) {
    log('[Analytics.logSimpleEvent]', 'userRegistered');
    return;
  }
  storeAnalytics.logEvent('userRegistered').catch(() => {});
  facebook.logEvent('fb_mobile_complete_registration', { fb_registration_method: method });
  amplitude.track('userRegistered');
}

/** Names the customer to every service, and the device to the broker's own collector. */
export async function setAnalyticsUserId(user: User) {
  try {
    if (!(await mayTrack())) return;
    const { userID, firstName, lastName, email, country, phone } = user;
    amplitude.setUserId(userID);
    await storeAnalytics.setUserId(userID);
    facebook.setUserId(userID);
    facebook.setUserData({ firstName, lastName, email, country, phone });
    const record = {
      os: 'android',
      os_version: device.osVersion(),
      uid: userID,
      cid: await storeAnalytics.getAppInstanceId(),
      adid: await storeAdvertising.getId(),
      storeid: AppModuleManager.packageName,
      adjust_id: appState.getAdjustId(),
    };
    plainHttp.post(appSharedUrls.analyticsEndpoint, record).catch(() => log('[analytics error]'));
  } catch {
    // Counted again after the next fetch of the user.
  }
}

function forgetCustomer() {
  if (!environment.isAnalyticsEnabled) return;
  amplitude.reset();
  storeAnalytics.setUserId(undefined).catch(() => {});
  facebook.setUserId(undefined);
  facebook.setUserData({});
}

onSignOut(forgetCustomer);

/** Tells the attribution service of a link that opened the app. One-time secrets stay here. */
export function processAdjustDeeplink(url: string) {
  attribution.openLink(url.replace(/([?&](?:token|code)=)[^&]*/g, '$1'));
}

/** Starts install attribution, whatever the analytics switch says. Returns the end of it. */
export function startAttribution() {
  return attribution.start({
    appToken: adjustToken.adJustToken,
    environment: adjustToken.adJustEnv,
    onSession: ({ adid }) => appState.setAdjustId(adid),
    onDeferredLink(url) {
      log('[Analytics.deferredLink]');
      emitter.emit('adjustDeferredDeeplink', { url });
    },
  });
}
