import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { type NetworkState, network } from '@/platform/network';
import { settings } from '@/settings';
import { shareRunning } from '../loading/shareRunning';
import type { HttpError } from './apiErrors';
import { actualEndpoint } from './endpoints';

const noCache = { 'Cache-Control': 'no-cache, no-store, max-age=0', Pragma: 'no-cache' };
const pageLimitMs = 3000;
/** The backend may be slow: as long as it answers, the line works. */
const backendLimitMs = 10_000;

/** What the system can't tell counts as usable. */
export const isNetworkUsable = ({ isConnected }: NetworkState) => isConnected !== false;

export const isNetworkReachable = ({ isConnected, isInternetReachable }: NetworkState) =>
  isInternetReachable ?? isConnected ?? false;

export const didNetworkBecomeReachable = (wasReachable: boolean, state: NetworkState) =>
  !wasReachable && isNetworkReachable(state);

export function configureNetworkReachability() {
  network.configure({
    url: settings.referencePage,
    headers: noCache,
    isReachable: ({ status }) => status > 0,
    timeoutMs: 10_000,
    onlineEveryMs: 300_000,
    offlineEveryMs: 10_000,
  });
}

const observers: ((state: NetworkState) => void)[] = [];

/** Hears of every change while the app listens to the network. */
export function onNetworkChange(observer: (state: NetworkState) => void) {
  observers.push(observer);
}

let unsubscribe: (() => void) | undefined;

/** The last known state of the network. */
export const connection = {
  isNetworkAvailable: true,
  wasInternetReachable: true,
  /** The last call to the backend got no answer in time: the next would wait as long. */
  isBackendSilent: false,
  /** The customer reads that there is no internet, and has not tried again yet. */
  isRetryAwaited: false,
  /** When the backend answered last, by the clock of `performance`. */
  heardAt: Number.NEGATIVE_INFINITY,

  /** `onReachable` runs each time the internet comes back. */
  async startListenNetwork(onReachable?: () => void) {
    connection.stopListenNetwork();
    configureNetworkReachability();
    try {
      const state = await network.fetch();
      connection.isNetworkAvailable = isNetworkUsable(state);
      connection.wasInternetReachable = isNetworkReachable(state);
    } catch {
      // Nothing known: the calls find out.
    }
    connection.stopListenNetwork();
    unsubscribe = network.onChange((state) => {
      for (const observer of observers) observer(state);
      connection.isNetworkAvailable = isNetworkUsable(state);
      if (didNetworkBecomeReachable(connection.wasInternetReachable, state)) onReachable?.();
      connection.wasInternetReachable = isNetworkReachable(state);
    });
  },

  async refreshNetwork() {
    try {
      connection.isNetworkAvailable = isNetworkUsable(await network.fetch());
    } catch {
      connection.isNetworkAvailable = true;
    }
    return connection.isNetworkAvailable;
  },

  stopListenNetwork() {
    unsubscribe?.();
    unsubscribe = undefined;
  },
};

export async function alertNoNetworkConnection() {
  await alert.alert({
    title: translate('offlineAlertTitle'),
    message: translate('offlineAlertMessage'),
    buttons: [{ text: translate('tryAgainButton'), style: 'default', id: 'try' }],
  });
}

/** However many calls wait, the customer sees one alert, and one press releases them all. */
const awaitOfflineRetry = shareRunning(async () => {
  connection.isRetryAwaited = true;
  await alertNoNetworkConnection();
  connection.isRetryAwaited = false;
});

let probeCount = 0;

/** Whether an address answers in time with what only it would say: a hotel's network has a page of its own. */
async function probe(address: string, limitMs: number, isRight: (text: string) => boolean) {
  probeCount += 1;
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), limitMs);
  try {
    const response = await fetch(`${address}?t=${Date.now()}-${probeCount}`, {
      headers: noCache,
      signal: controller.signal,
    });
    return isRight(await response.text());
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

export const hasInternetAccess = shareRunning(() =>
  probe(settings.referencePage, pageLimitMs, (text) => text.includes('Success')),
);

/** Any record will do, a refusal too. */
const hasBackendAccess = shareRunning(() =>
  probe(`${actualEndpoint()}/auth/v1/version`, backendLimitMs, (text) => Boolean(JSON.parse(text))),
);

/** Whether anything outside answers. */
export const isAnswering = async () => (await hasInternetAccess()) || hasBackendAccess();

export const hasWorkingInternet = async () =>
  (await connection.refreshNetwork()) && (await isAnswering());

/** Returns once the network is usable; tells whether the customer had to wait for it. */
export async function waitInternet() {
  let hadToWait = false;
  while (!connection.isNetworkAvailable) {
    hadToWait = true;
    await awaitOfflineRetry();
    await connection.refreshNetwork();
  }
  return hadToWait;
}

/** An answer so recent shows that the line works. */
const freshMs = 500;

/** Whether the backend answers, or at least the internet does. */
async function isLineWorking() {
  if (!(await connection.refreshNetwork())) return false;
  if (performance.now() - connection.heardAt < freshMs) return true;
  const probes = [hasBackendAccess(), hasInternetAccess()];
  return (await Promise.race(probes)) || (await Promise.all(probes)).includes(true);
}

/** What may be sent once only waits here until it can arrive. */
export async function waitForLine() {
  while (!(await isLineWorking())) await awaitOfflineRetry();
}

/**
 * Returns once the internet itself answers, or the backend does; tells whether the customer had to
 * wait for it. The start has only just asked the system about the network, and may have asked outside too.
 */
export async function waitInternetAtStartup(firstAnswer = isAnswering()) {
  if (connection.isNetworkAvailable && (await firstAnswer)) return false;
  do await awaitOfflineRetry();
  while (!(await hasWorkingInternet()));
  return true;
}

/** True when there was no internet and the customer has asked to try again. */
export async function shouldReplayWhenOffline(error?: HttpError) {
  if (error?.response?.status || (await hasWorkingInternet())) return false;
  await awaitOfflineRetry();
  await connection.refreshNetwork();
  return true;
}
