import { onLanguageLoaded } from '@/localization/i18n';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { defaultStore } from '@/platform/keyValueStore';
import { delay } from '@/utils/delay';
import { onSignOut } from '../session/signOut';
import { areNotificationsEnabled, didAskNotifications } from './notificationPermission';
import {
  addPushDiagnosticBreadcrumb,
  isProviderCode,
  isPushStage,
  type PushDiagnosticEventName,
  recordPushDiagnostic,
} from './pushDiagnostics';

type Trigger = 'foreground' | 'login' | 'manual' | 'network' | 'permission';

/** What the native part says; nothing of it can be relied on. */
type NativeAnswer = { status?: string; stage?: string; providerCode?: string } | undefined;

interface NativeCall {
  answer: Promise<NativeAnswer>;
  /** Somebody has given up waiting for it. It may still answer. */
  timedOut: boolean;
}

/** The customer whose pushes this device is to get. */
interface PushIdentity {
  userId: string;
  email?: string;
  identity: string;
}

const nativeLimitMs = 20_000;
const identityKey = 'pushWooshIdentity';
const cleanupKey = 'pushWooshCleanupPending';

/** Present from the first identity of a sign-in to the sign-out. */
let session: PushIdentity | undefined;
/** Grows with each new identity and each sign-out: what began under an earlier number is stale. */
let generation = 0;
/** The push service has still to be told of a sign-out. */
let cleanupPending = defaultStore.getString(cleanupKey) === 'true';

let identityQueue: Promise<unknown> = Promise.resolve();
/** The identity change queued last, until it has ended. */
let runningIdentity:
  | { identity: string; generation: number; outcome: Promise<boolean> }
  | undefined;
let runningRegistration: Promise<boolean> | undefined;
let nativeRegistration: NativeCall | undefined;
let nativeUnregistration: NativeCall | undefined;

function setPushCleanupPending(isPending: boolean) {
  cleanupPending = isPending;
  if (isPending) defaultStore.set(cleanupKey, 'true');
  else defaultStore.delete(cleanupKey);
}

const isIdentityConfirmed = () =>
  session !== undefined && defaultStore.getString(identityKey) === session.identity;

/** A call that throws at once counts as one that failed. */
function startNative(call: () => Promise<NativeAnswer>): NativeCall {
  return { answer: (async () => call())(), timedOut: false };
}

function waitForNativeOperation(call: NativeCall, code: string) {
  return new Promise<NativeAnswer>((resolve, reject) => {
    const timer = setTimeout(() => {
      call.timedOut = true;
      reject(Object.assign(new Error('Native push operation timed out'), { code }));
    }, nativeLimitMs);
    const stop = () => clearTimeout(timer);
    call.answer.then(resolve, reject).then(stop);
  });
}

/** Acts when a call succeeds after its waiting was given up. */
function onLateAnswer(call: NativeCall, status: string, action: () => void) {
  call.answer.then(
    (answer) => {
      if (call.timedOut && answer?.status === status) action();
    },
    () => {},
  );
}

// Identity

/** Identity changes and clean-ups after a sign-out reach the native part one after another. */
function enqueuePushIdentityOperation(operation: () => Promise<boolean>) {
  const outcome = identityQueue.then(operation);
  identityQueue = outcome.catch(() => {});
  return outcome;
}

function confirmIdentity(identity: string) {
  defaultStore.set(identityKey, identity);
  setPushCleanupPending(false);
}

async function bindIdentity({ userId, email, identity }: PushIdentity, startedIn: number) {
  const isCurrent = () => session?.identity === identity && generation === startedIn;
  const call = startNative(() => AppModuleManager.setPushWooshData({ userId, email }));
  onLateAnswer(call, 'synced', () => {
    if (isCurrent()) confirmIdentity(identity);
    else compensateLatePushIdentityChange();
  });
  try {
    const answer = await waitForNativeOperation(call, 'PUSH_IDENTITY_TIMEOUT');
    const isConfirmed = answer?.status === 'synced';
    if (isConfirmed && isCurrent()) confirmIdentity(identity);
    addPushDiagnosticBreadcrumb(
      'push.identity',
      isConfirmed ? 'Push identity synchronized' : 'Push identity synchronization failed',
    );
    return isConfirmed;
  } catch {
    addPushDiagnosticBreadcrumb(
      'push.identity',
      'Push identity synchronization failed',
      call.timedOut ? { errorCode: 'PUSH_IDENTITY_TIMEOUT' } : undefined,
    );
    return false;
  }
}

/**
 * Tells the push service whose device this is; true once it knows. Without a user nothing changes:
 * only a sign-out ends the pushes.
 */
export async function setPushWooshUser(userId?: string, email?: string): Promise<boolean> {
  recordPushDiagnostic('Identity requested', { identityPresent: Boolean(userId) });
  if (!userId) return false;
  const identity = `${userId}|${email ?? ''}`;
  if (session?.identity !== identity) {
    generation += 1;
    session = { userId, email, identity };
  }
  if (isIdentityConfirmed()) {
    recordPushDiagnostic('Identity cache hit');
    return true;
  }
  if (runningIdentity?.identity === identity && runningIdentity.generation === generation) {
    return runningIdentity.outcome;
  }
  // Until it is confirmed nobody knows which identity the push service holds.
  defaultStore.delete(identityKey);
  const [wanted, startedIn] = [session, generation];
  const outcome = enqueuePushIdentityOperation(() => bindIdentity(wanted, startedIn));
  const operation = { identity, generation, outcome };
  runningIdentity = operation;
  await outcome;
  if (runningIdentity === operation) runningIdentity = undefined;
  return outcome;
}

/** A late answer may have put another identity in place: binds the present one again, or none. */
async function compensateLatePushIdentityChange() {
  if (!session) {
    setPushCleanupPending(true);
    retryPendingPushCleanup();
    return;
  }
  const { userId, email, identity } = session;
  if (runningIdentity) {
    await runningIdentity.outcome;
    await delay(0);
  }
  if (session?.identity !== identity) return;
  defaultStore.delete(identityKey);
  setPushWooshUser(userId, email);
}

async function resetPushWooshUser() {
  const call = startNative(() => AppModuleManager.resetPushWooshUser());
  onLateAnswer(call, 'reset', () => {
    if (session) compensateLatePushIdentityChange();
    else retryPendingPushCleanup();
  });
  try {
    const answer = await waitForNativeOperation(call, 'PUSH_IDENTITY_RESET_TIMEOUT');
    if (answer?.status === 'reset') return true;
  } catch {}
  addPushDiagnosticBreadcrumb('push.identity', 'Push identity reset failed');
  return false;
}

// Sign-out

async function cleanLoggedOutPushState(startedIn: number) {
  const isOvertaken = () => generation !== startedIn || session !== undefined;
  const isUnregistered = await unregisterPushwoosh('logout');
  if (isOvertaken()) return true;
  const isReset = await resetPushWooshUser();
  if (!isOvertaken()) setPushCleanupPending(!isUnregistered || !isReset);
  return !cleanupPending;
}

function enqueueCleanup() {
  const startedIn = generation;
  return enqueuePushIdentityOperation(() => cleanLoggedOutPushState(startedIn));
}

/** Ends the customer's pushes on this device; true once the push service has let go. */
export async function logoutPushwoosh() {
  generation += 1;
  session = undefined;
  setPushCleanupPending(true);
  defaultStore.delete(identityKey);
  return enqueueCleanup();
}

/** Finishes what an earlier sign-out or identity left over; true when nothing is. */
export async function retryPendingPushCleanup(): Promise<boolean> {
  if (!session) return cleanupPending ? enqueueCleanup() : true;
  if (isIdentityConfirmed()) {
    setPushCleanupPending(false);
    return true;
  }
  if (!runningIdentity) setPushWooshUser(session.userId, session.email);
  await runningIdentity?.outcome;
  return isIdentityConfirmed() && !cleanupPending;
}

/** Shared by everybody who asks while the native part works on it. */
function getNativePushUnregistration() {
  if (nativeUnregistration) return nativeUnregistration;
  const call = startNative(() => AppModuleManager.unregisterPushes());
  nativeUnregistration = call;
  const free = () => {
    nativeUnregistration = undefined;
  };
  call.answer.then((answer) => {
    free();
    if (session && answer?.status === 'unregistered') renewRegistration();
  }, free);
  return call;
}

export async function unregisterPushwoosh(reason: 'logout' | 'stale_registration' = 'logout') {
  try {
    const call = getNativePushUnregistration();
    const answer = await waitForNativeOperation(call, 'PUSH_UNREGISTRATION_TIMEOUT');
    if (answer?.status === 'unregistered') return true;
  } catch {}
  addPushDiagnosticBreadcrumb('push.unregistration', 'Push unregistration failed', { reason });
  return false;
}

// Registration

/** Shared by everybody who asks while the native part works on it. */
function getNativePushRegistration(startedIn: number) {
  if (nativeRegistration) {
    const { timedOut } = nativeRegistration;
    recordPushDiagnostic('Native registration joined', { timedOut });
    return nativeRegistration;
  }
  const call = startNative(() => AppModuleManager.registerPushes());
  nativeRegistration = call;
  call.answer.then(
    (answer) => {
      nativeRegistration = undefined;
      const { timedOut } = call;
      recordPushDiagnostic('Native registration completed', { status: answer?.status, timedOut });
      const isAbandoned = generation !== startedIn && !session;
      if (timedOut && answer?.status === 'registered' && isAbandoned) {
        unregisterPushwoosh('stale_registration');
      }
    },
    () => {
      nativeRegistration = undefined;
      recordPushDiagnostic('Native registration rejected', { timedOut: call.timedOut });
    },
  );
  return call;
}

function errorCodeOf(error: unknown) {
  const code = (error as { code?: unknown } | undefined)?.code;
  return typeof code === 'string' && /^[A-Z0-9_]{3,64}$/.test(code)
    ? code
    : 'PUSH_REGISTRATION_BRIDGE_ERROR';
}

async function performPushwooshRegistration(trigger: Trigger): Promise<boolean> {
  const report = (message: PushDiagnosticEventName, data?: Record<string, string>) =>
    addPushDiagnosticBreadcrumb('push.registration', message, { trigger, ...data });
  const skip = (reason: string) => {
    report('Push registration skipped', { reason });
    return false;
  };
  const fail = (data: Record<string, string>) => {
    report('Push registration failed', data);
    return false;
  };
  try {
    if (!(await retryPendingPushCleanup())) return skip('logout_cleanup_pending');
    const startedIn = generation;
    const isAbandoned = () => generation !== startedIn && !session;
    if (!(await didAskNotifications())) return skip('permission_not_requested');
    if (!(await areNotificationsEnabled())) return skip('notifications_disabled');
    if (isAbandoned()) return false;
    report('Push registration started');
    const call = getNativePushRegistration(startedIn);
    const answer = await waitForNativeOperation(call, 'PUSH_REGISTRATION_TIMEOUT');
    if (!answer) return fail({ stage: 'unknown', errorCode: 'INVALID_NATIVE_RESULT' });
    if (answer.status !== 'registered') {
      const { stage, providerCode } = answer;
      return fail({
        stage: isPushStage(stage) ? stage : 'unknown',
        ...(isProviderCode(providerCode) && { providerCode }),
      });
    }
    if (isAbandoned()) {
      await unregisterPushwoosh('stale_registration');
      return false;
    }
    report('Push registration succeeded');
    return true;
  } catch (error) {
    return fail({ stage: 'unknown', errorCode: errorCodeOf(error) });
  }
}

/** Registers the device for pushes; true when it is registered. One run serves all who ask. */
export async function registerPushwoosh(trigger: Trigger = 'manual') {
  recordPushDiagnostic('Registration requested', {
    trigger,
    sessionActive: session !== undefined,
    cleanupPending,
    identityPresent: session !== undefined,
  });
  if (runningRegistration) {
    recordPushDiagnostic('Registration joined', { trigger });
    return runningRegistration;
  }
  const run = performPushwooshRegistration(trigger);
  runningRegistration = run;
  const isRegistered = await run;
  runningRegistration = undefined;
  return isRegistered;
}

/** An earlier customer's unregistration may have undone the registration for the present one. */
async function renewRegistration() {
  if (runningRegistration) {
    await runningRegistration;
    await delay(0);
  }
  if (session) registerPushwoosh('login');
}

/** The language in which the customer wants to be written to. */
export function setPushWooshLanguage(lang: string) {
  startNative(() => AppModuleManager.setPushWooshData({ lang })).answer.catch(() =>
    addPushDiagnosticBreadcrumb('push.language', 'Push language synchronization failed'),
  );
}

onLanguageLoaded(setPushWooshLanguage);
onSignOut(logoutPushwoosh);
