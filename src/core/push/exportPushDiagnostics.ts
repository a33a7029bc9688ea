import { AppModuleManager } from '@/platform/AppModuleManager';
import {
  type FieldRules,
  isProviderCode,
  isPushDiagnosticsEnabled,
  isRecord,
  keepKnown,
  oneOf,
  readEvents,
  safeData,
} from './pushDiagnostics';

type Fields = Record<string, unknown>;
type Accepts = (value: unknown) => boolean;

const snapshotLimitMs = 3000;
const maxNativeEvents = 200;
const unavailable = { error: 'native_snapshot_unavailable' };

const isBoolean: Accepts = (value) => typeof value === 'boolean';
const isNumber: Accepts = (value) => Number.isFinite(value);
const isCount: Accepts = (value) => Number.isSafeInteger(value) && (value as number) >= 0;

const matches =
  (pattern: RegExp): Accepts =>
  (value) =>
    typeof value === 'string' && pattern.test(value);

const isWordOf = (words: string) => oneOf(...words.split(' '));

const rulesFor = (names: string, accepts: Accepts): FieldRules =>
  Object.fromEntries(names.split(' ').map((name) => [name, accepts]));

/** The accepted fields in the order of the rules. */
const pick = (record: Fields, rules: FieldRules): Fields =>
  Object.fromEntries(
    Object.entries(rules)
      .filter(([name, accepts]) => accepts(record[name]))
      .map(([name]) => [name, record[name]]),
  );

/** The first accepted items of a list. */
function pickList(record: Fields, name: string, accepts: Accepts, limit: number): Fields {
  const list = record[name];
  return Array.isArray(list) ? { [name]: list.filter(accepts).slice(0, limit) } : {};
}

const stateRules: FieldRules = {
  ...rulesFor(
    'tokenPresent userPresent userIsDeviceDefault huaweiProjectMatches serverCommunicationAllowed registeredOnServer notificationsEnabled networkAvailable networkValidated vpn proxyConfigured batteryRestricted snapshotIncomplete',
    isBoolean,
  ),
  lastRegistrationAt: isNumber,
};

// Details of a failure

const isCode = matches(/^(907\d{6}|600[2-6])$/);
const isReason = isWordOf(
  'certificate_fingerprint signature certificate dns tls timeout connection network permission service_disabled service_unavailable region storage_location token_request empty_token app_id_missing app_id_invalid service_binding initializing retry_later main_thread internal unknown context_missing register_device unauthorized forbidden rate_limit',
);
const isCauseType = isWordOf(
  'huawei pushwoosh dns tls timeout connection io security argument state other',
);
const isFrame = matches(
  /^(?=.{1,260}$)(com\.(huawei|pushwoosh|larkstone)|javax?\.net|okhttp3)\.[\w.$]+#[\w$<>]+:-?\d{1,8}$/,
);

const codesAndReasons = (record: Fields) => ({
  ...pickList(record, 'codes', isCode, 8),
  ...pickList(record, 'reasons', isReason, 32),
});

const isChainCut: FieldRules = { causeChainTruncated: isBoolean };

function safeCause(cause: unknown): Fields {
  if (!isRecord(cause)) return {};
  return {
    ...codesAndReasons(cause),
    ...pick(cause, { ...isChainCut, type: isCauseType }),
    ...pickList(cause, 'frames', isFrame, 8),
  };
}

function safeDetails(details: unknown): Fields {
  if (!isRecord(details)) return {};
  const { causes } = details;
  return {
    ...codesAndReasons(details),
    ...(Array.isArray(causes) && { causes: causes.slice(0, 8).map(safeCause) }),
    ...pick(details, isChainCut),
  };
}

// Events of the native part

const isNativeEvent = isWordOf(
  'process_started hms_worker_log hms_sdk_log register_device_started register_device_log sdk_network_error register_called register_callback register_error identity_called identity_callback identity_error identity_reset_called identity_reset_callback unregister_called unregister_callback',
);
const isHmsSource = isWordOf('response_error mapped_status callback_internal empty_token');

const hmsRules: FieldRules = {
  source: isHmsSource,
  code: (value) => matches(/^-?\d{1,10}$/)(value) && Number(value) === (Number(value) | 0),
};

const eventRules: FieldRules = {
  ...rulesFor('elapsedMs appVersionCode', isNumber),
  ...rulesFor('onMainThread minifyEnabled', isBoolean),
};

const outcomeRules: FieldRules = {
  result: isWordOf(
    'failed registered empty_token synced reset unregistered dns tls timeout unknown NONE FATAL ERROR WARN INFO DEBUG NOISE INTERNAL',
  ),
  providerCode: isProviderCode,
};

function safeNativeEvent(record: unknown): Fields[] {
  if (!isRecord(record)) return [];
  const { time, event, state, hms, details } = record;
  if (!isNativeEvent(event) || !isNumber(time)) return [];
  const hasHms = event === 'hms_sdk_log' && isRecord(hms) && isHmsSource(hms.source);
  return [
    {
      time,
      event,
      state: keepKnown(state, stateRules),
      ...pick(record, eventRules),
      ...(hasHms && { hms: pick(hms, hmsRules) }),
      ...(details !== undefined && { details: safeDetails(details) }),
      ...pick(record, outcomeRules),
    },
  ];
}

// The snapshot

const isStatus = oneOf('available', 'unavailable', 'unsupported');

const environmentRules: FieldRules = {
  ...rulesFor(
    'agconnectAppIdMatches agconnectProjectIdPresent agconnectPackageMatches agconnectApiKeyPresent manifestHmsAppIdMatches huaweiMessageServiceDeclared huaweiMessageServiceEnabled huaweiMessageServiceExported appDebuggable hmsEnabled networkMetered networkCaptivePortal networkValidated networkProxyConfigured networkVpn powerSave deviceIdle backgroundRestricted appForeground privateDnsActive',
    isBoolean,
  ),
  ...rulesFor(
    'targetSdk signingCertCount hmsVersionCode hmsAvailabilityCode restrictBackgroundStatus elapsedRealtime',
    isNumber,
  ),
  networkTransport: oneOf('wifi', 'cellular', 'ethernet', 'other', 'none'),
  agconnectRoutePolicy: oneOf('CN', 'DE', 'RU', 'SG', 'UNKNOWN'),
  ...rulesFor(
    'appStatus signingStatus hmsPackageStatus hmsAvailabilityStatus agconnectStatus agconnectRouteStatus manifestStatus huaweiMessageServiceStatus networkStatus dataSaverStatus privateDnsStatus powerStatus foregroundStatus backgroundRestrictionStatus',
    isStatus,
  ),
};

function safeEnvironment(value: unknown): Fields {
  if (!isRecord(value)) return {};
  return {
    ...pick(value, { packageName: oneOf('com.larkstone') }),
    ...pickList(value, 'signatureSha256', matches(/^[\da-f]{64}$/i), 4),
    ...pick(value, environmentRules),
  };
}

const deviceRules: FieldRules = {
  error: oneOf(unavailable.error),
  ...rulesFor(
    'model manufacturer androidVersion versionName hmsVersion pushwooshVersion',
    matches(/^[\w .()-]{1,80}$/),
  ),
  ...rulesFor('sdkInt versionCode', isNumber),
};

function safeSnapshot(snapshot: Fields): Fields {
  const { state, hmsProtocol, hmsLogger, environment, events } = snapshot;
  return {
    state: keepKnown(state, stateRules),
    ...pick(snapshot, { minifyEnabled: isBoolean }),
    ...(isRecord(hmsProtocol) && {
      hmsProtocol: pick(hmsProtocol, rulesFor('jsonHeader aidlHeader coreRequest', isBoolean)),
    }),
    ...(isRecord(hmsLogger) && {
      hmsLogger: pick(hmsLogger, {
        ...rulesFor('installed selfTestPassed', isBoolean),
        ...rulesFor('droppedEvents queuedEvents', isCount),
      }),
    }),
    ...(environment !== undefined && { environment: safeEnvironment(environment) }),
    ...pick(snapshot, deviceRules),
    events: Array.isArray(events) ? events.slice(-maxNativeEvents).flatMap(safeNativeEvent) : [],
  };
}

/** The native part's answer; nothing when it takes too long. */
function askNative() {
  return new Promise<unknown>((resolve, reject) => {
    const timer = setTimeout(resolve, snapshotLimitMs);
    const stop = () => clearTimeout(timer);
    AppModuleManager.getPushDiagnostics().then(resolve, reject).then(stop);
  });
}

async function readSnapshot(): Promise<Fields> {
  try {
    const answer = await askNative();
    const snapshot: unknown = typeof answer === 'string' ? JSON.parse(answer) : answer;
    return isRecord(snapshot) ? safeSnapshot(snapshot) : unavailable;
  } catch {
    return unavailable;
  }
}

/** The log with a snapshot of the native part, as a text to hand on; empty while it is off. */
export async function exportPushDiagnostics(context: Fields) {
  if (!isPushDiagnosticsEnabled()) return '';
  const native = await readSnapshot();
  const record = {
    format: 'Velmora push diagnostics v3',
    exportedAt: Date.now(),
    context: safeData(context),
    native,
    events: readEvents(),
  };
  return JSON.stringify(record, null, 2);
}
