/*
 * Keeps a bounded log of push events in the key-value store, limited to listed names and to fields
 * whose values pass a rule. Entries go through `safeData` both when written and when read, so text
 * stored under other rules is held to the present ones. While the native flag is off nothing is
 * added, but breadcrumbs for error reports still go out. Importing the module also subscribes it
 * to network changes.
 */
import { AppModuleManager } from '@/platform/AppModuleManager';
import { openStore } from '@/platform/keyValueStore';
import { onNetworkChange } from '../api/network';
import { addSentryDiagnosticBreadcrumb } from '../reporting/errors';

type Fields = Record<string, unknown>;
export type FieldRules = Record<string, (value: unknown) => boolean>;

/** One entry of the log of what the push code did. */
export interface PushDiagnosticEvent {
  time: number;
  event: string;
  data: Fields;
}

const store = openStore('push-diagnostics');
const logKey = 'pushDiagnostics.v1';
const maxEvents = 300;
const maxLength = 150_000;

/**
 * One list serves as the type below and as the check at run time. Taking a name out also hides
 * stored entries that carry it.
 */
const knownEvents = [
  'App started',
  'App state changed',
  'Network changed',
  'Identity requested',
  'Identity cache hit',
  'Registration requested',
  'Registration joined',
  'Native registration joined',
  'Native registration completed',
  'Native registration rejected',
  'Permission checked',
  'Push identity reset failed',
  'Push identity synchronization failed',
  'Push identity synchronized',
  'Push language synchronization failed',
  'Push registration failed',
  'Push registration skipped',
  'Push registration started',
  'Push registration succeeded',
  'Push unregistration failed',
] as const;

export type PushDiagnosticEventName = (typeof knownEvents)[number];

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const oneOf =
  (...values: string[]) =>
  (value: unknown) =>
    values.includes(value as string);

/**
 * Text of one to twelve digits with an optional minus: '-14' passes, while '12a', a thirteen-digit
 * code and the number -14 do not.
 */
export const isProviderCode = (value: unknown): value is string =>
  typeof value === 'string' && /^-?\d{1,12}$/.test(value);

export const isPushStage = (value: unknown): value is string =>
  value === 'token' || value === 'pushwoosh' || value === 'unknown';

/**
 * null passes as a value that is not known; undefined does not, so such a field is left out of the
 * entry.
 */
const isFlag = (value: unknown) => typeof value === 'boolean' || value === null;

/**
 * A field without a rule here is dropped silently, so a new one has to be added before it can show
 * up in the log.
 */
const dataRules: FieldRules = {
  isLoggedIn: isFlag,
  isConnected: isFlag,
  isInternetReachable: isFlag,
  sessionActive: isFlag,
  identityPresent: isFlag,
  identityCached: isFlag,
  cleanupPending: isFlag,
  timedOut: isFlag,
  trigger: oneOf('foreground', 'login', 'manual', 'network', 'permission'),
  reason: oneOf(
    'logout_cleanup_pending',
    'permission_not_requested',
    'notifications_disabled',
    'logout',
    'stale_registration',
  ),
  stage: isPushStage,
  status: oneOf('granted', 'limited', 'denied', 'blocked', 'unavailable', 'failed', 'registered'),
  appState: oneOf('active', 'background', 'inactive', 'unknown', 'extension'),
  endpoint: oneOf('prod', 'dev', 'dev2', 'devStage', 'test', 'test2', 'bill', 'bill2', 'bill3'),
  errorCode: oneOf(
    'PUSH_REGISTRATION_TIMEOUT',
    'PUSH_REGISTRATION_BRIDGE_ERROR',
    'INVALID_NATIVE_RESULT',
    'PUSH_IDENTITY_TIMEOUT',
    'PUSH_UNREGISTRATION_TIMEOUT',
    'PUSH_IDENTITY_RESET_TIMEOUT',
  ),
  providerCode: isProviderCode,
};

/** The fields that the rules know and accept, in the order in which they came. */
export function keepKnown(value: unknown, rules: FieldRules): Fields {
  if (!isRecord(value)) return {};
  // Without `Object.hasOwn` a field called 'constructor' would find the inherited `Object`
  // function in `rules`, and calling that gives a truthy result.
  return Object.fromEntries(
    Object.entries(value).filter(
      ([name, field]) => Object.hasOwn(rules, name) && rules[name]?.(field),
    ),
  );
}

/** Free text never enters the log, nor what is exported of it. */
export const safeData = (data: unknown) => keepKnown(data, dataRules);

/** The native part may switch diagnostics on or off at any time. */
export function isPushDiagnosticsEnabled() {
  try {
    return AppModuleManager.pushDiagnosticsEnabled === true;
  } catch {
    return false;
  }
}

const isKnownEvent = (value: unknown) => knownEvents.includes(value as PushDiagnosticEventName);

export function readEvents(): PushDiagnosticEvent[] {
  try {
    const text = store.getString(logKey);
    // The length is checked before parsing, so an oversized log costs no parse. An empty result
    // also means that the next entry replaces the stored text, which is how an unreadable log
    // begins anew.
    if (!text || text.length > maxLength) return [];
    const list: unknown = JSON.parse(text);
    if (!Array.isArray(list)) return [];
    // The cut comes before the filter: unfit entries among the last 300 make the result shorter
    // and do not bring older ones back. Rebuilding each entry from three fields drops whatever
    // else it held.
    return list
      .slice(-maxEvents)
      .filter((item) => isRecord(item) && isKnownEvent(item.event) && Number.isFinite(item.time))
      .map(({ time, event, data }) => ({ time, event, data: safeData(data) }));
  } catch {
    return [];
  }
}

/** Adds an entry to the log while diagnostics are on. Names that nobody listed are left out. */
export function recordPushDiagnostic(event: PushDiagnosticEventName, data?: Fields) {
  if (!isPushDiagnosticsEnabled() || !isKnownEvent(event)) return;
  try {
    // The whole log is read, extended and written back. With 300 entries held, the new one makes
    // 301 and the slice drops the oldest.
    const events = [...readEvents(), { time: Date.now(), event, data: safeData(data) }];
    store.set(logKey, JSON.stringify(events.slice(-maxEvents)));
  } catch {
    // A full store costs the entry, never the push itself.
  }
}

/** Records what happened here and, in every build, for error reports. */
export function addPushDiagnosticBreadcrumb(
  category: string,
  message: PushDiagnosticEventName,
  data?: Fields,
) {
  recordPushDiagnostic(message, data);
  addSentryDiagnosticBreadcrumb(category, message, data);
}

onNetworkChange(({ isConnected, isInternetReachable }) =>
  recordPushDiagnostic('Network changed', { isConnected, isInternetReachable }),
);
