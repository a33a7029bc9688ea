import { appState } from '@/core/session/appState';
import { log } from '@/platform/log';
import { type EndpointKey, environment, isProduction, settings } from '@/settings';

log('[Env.]', environment);

export interface EndpointRecord {
  /** Base of the backend's addresses; ends in "/api". */
  api: string;
  /** The web cabinet: a host without a path. */
  webView: string;
}

export const appEndpoints: Record<EndpointKey, EndpointRecord> = settings.endpoints;

/** The hosts of every backend. */
export const availableEndpoints = Object.values(appEndpoints).map(({ api }) =>
  api.replace(/\/api$/, ''),
);

/** Whether an address belongs to a backend of the app. */
export const isOurs = (url: string) =>
  availableEndpoints.some((host) => url === host || url.startsWith(`${host}/`));

const isEndpointKey = (key?: string): key is EndpointKey =>
  key !== undefined && Object.hasOwn(appEndpoints, key);

/** Store builds talk to production only; the others to the environment chosen last. */
export function currentEndpointKey(): EndpointKey {
  if (isProduction()) return 'prod';
  const stored = appState.getString('endpoint');
  return isEndpointKey(stored) ? stored : 'dev';
}

export const actualEndpoint = () => appEndpoints[currentEndpointKey()].api;
export const actualWebViewEndpoint = () => appEndpoints[currentEndpointKey()].webView;

/** As much of an HTTP client as a change of the environment touches. */
interface HttpInstance {
  defaults: { baseURL?: string };
}

const instances = new Set<HttpInstance>();
const listeners = new Set<(api: string) => void>();

/** Keeps the client's base address on the active environment. */
export function bindToEndpoint<Instance extends HttpInstance>(instance: Instance) {
  instance.defaults.baseURL = actualEndpoint();
  instances.add(instance);
  return instance;
}

/** Returns the end of the subscription. */
export function onEndpointChange(listener: (api: string) => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Switches the environment; false when there is nothing to switch. */
export function setEndpoint(key: string) {
  if (!isEndpointKey(key) || key === currentEndpointKey()) return false;
  appState.set('endpoint', key);
  const api = actualEndpoint();
  for (const instance of instances) instance.defaults.baseURL = api;
  for (const listener of listeners) listener(api);
  return true;
}
