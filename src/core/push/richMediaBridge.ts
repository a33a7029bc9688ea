/*
 * Connects pages shown as rich media to the app. Incoming text is parsed and checked in
 * `handleNativeMessage`, then splits: a request runs a handler from `methods` and is answered
 * under its own id, while an action is put on the emitter without an answer. A separate listener
 * takes actions from the emitter and looks them up in `actions`. Both paths read the notification
 * flags in `appState`, and the choice to allow pushes also writes them.
 */
import { AppModuleManager } from '@/platform/AppModuleManager';
import { warn } from '@/platform/log';
import { richMedia } from '@/platform/richMedia';
import { isResponseError } from '../api/apiErrors';
import { readError } from '../auth/readError';
import { emitter } from '../navigation/emitter';
import { appState } from '../session/appState';
import { customerStore } from '../session/signOut';
import { askNotifications } from './askNotifications';
import { getNotificationPermissionState, openNotificationSettings } from './notificationPermission';
import { type PushReminderStatus, pushDeliveryApi } from './pushDeliveryApi';
import { isRecord } from './pushDiagnostics';

type Fields = Record<string, unknown>;

const tag = '[PushwooshRichMediaBridge]';

/**
 * Anything but a string becomes empty, so one falsy check covers missing, blank and mistyped
 * fields.
 */
const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : '');
const fieldsOf = (value: unknown): Fields => (isRecord(value) ? value : {});

/**
 * The stored flag goes along because a status of `denied` alone does not tell whether asking is
 * still possible.
 */
const permissionState = () =>
  getNotificationPermissionState(appState.getBoolean('didRequestNotificationsSystemPermission'));

/** All that a page can ask of the app. */
const methods = new Map<string, (params: Fields) => Promise<unknown>>([
  [
    'notifications.getPermissionStatus',
    async () => ({
      ...(await permissionState()),
      didHandleAppPermissionFlow: appState.getBoolean('didAskNotifications'),
    }),
  ],
]);

function resolveRequest(
  requestId: string,
  answer: { ok: true; result: unknown } | { ok: false; error: { code: string; message: string } },
) {
  const response = JSON.stringify({ version: 1, requestId, ...answer });
  AppModuleManager.resolvePushwooshRichMediaRequest(requestId, response);
}

/**
 * Every request with a usable id gets an answer, also when its envelope or method is wrong or its
 * handler fails.
 */
async function handleRequest(message: Fields) {
  const requestId = trimmed(message.requestId);
  const method = trimmed(message.method);
  const refuse = (code: string, text: string) =>
    resolveRequest(requestId, { ok: false, error: { code, message: text } });
  if (message.version !== 1 || !requestId || !method) {
    warn(tag, 'Invalid request envelope', message);
    if (requestId) refuse('invalid_request', 'Invalid Rich Media request envelope');
    return;
  }
  // A `Map` holds just the entries put into it, so a page can not reach inherited names such as
  // `toString`.
  const handle = methods.get(method);
  if (!handle) {
    refuse('unknown_method', `Unsupported Rich Media request: ${method}`);
    return;
  }
  try {
    // Inside the `try` on purpose: a result that can not be turned into JSON also ends as
    // `request_failed`.
    resolveRequest(requestId, { ok: true, result: await handle(fieldsOf(message.params)) });
  } catch (error) {
    // Something thrown that is no `Error`, or one with an empty message, gives a falsy value here
    // and gets the general text.
    const text = error instanceof Error && error.message;
    refuse('request_failed', text || 'Unable to handle Rich Media request');
  }
}

function handleNativeMessage({ message: text }: { message: unknown }) {
  let message: unknown;
  try {
    message = JSON.parse(String(text));
  } catch {
    warn(tag, 'Invalid JSON message');
    return;
  }
  // Valid JSON that is no record, such as `null`, is dropped without a log line.
  if (!isRecord(message)) return;
  if (message.type === 'request') {
    // Not awaited, since failures of the handler are turned into an answer inside.
    handleRequest(message);
  } else if (message.type === 'action') {
    const action = trimmed(message.action);
    if (message.version !== 1 || !action) {
      warn(tag, 'Invalid action envelope', message);
      return;
    }
    // The event is built anew from checked values, so extra fields sent by the page go no further.
    emitter.emit('pushwooshRichMediaAction', {
      version: 1,
      type: 'action',
      action,
      payload: fieldsOf(message.payload),
    });
  } else {
    warn(tag, 'Unsupported message type', message);
  }
}

async function handleAllowNotifications() {
  const { enabled, canRequest, shouldOpenSettings } = await permissionState();
  if (enabled) return;
  if (canRequest) {
    await askNotifications();
    // Both flags wait until asking has ended; if it throws, they stay as they were and the next
    // choice may ask again. Once set, a status of `denied` leads to the settings instead.
    appState.set('didRequestNotificationsSystemPermission', true);
    appState.set('didAskNotifications', true);
  } else if (shouldOpenSettings) {
    await openNotificationSettings();
  }
}

async function remindLater(status: PushReminderStatus) {
  // The API hands back a refusal as a value. Throwing it lets the listener log it like any other
  // failure.
  const answer = await pushDeliveryApi.setPushReminder(status);
  if (isResponseError(answer)) throw answer;
}

const actions = new Map<string, () => Promise<void>>([
  ['allow_notifications', handleAllowNotifications],
  ['not_now', () => remindLater('STATUS_NOT_NOW')],
  ['never_ask_again', () => remindLater('STATUS_DONT_ASK')],
]);

/** Does what the customer chose on a page. */
export async function handlePushwooshRichMediaNotificationAction(action: string) {
  // An action without an entry does nothing and resolves.
  await actions.get(action)?.();
}

export const subscribeOnPushwooshRichMediaNotificationActions = () =>
  emitter.on('pushwooshRichMediaAction', ({ action }) => {
    // The emitter does not wait for this promise, so a failure must be caught here or it becomes
    // an unhandled rejection.
    handlePushwooshRichMediaNotificationAction(action).catch((error) =>
      warn('[PushwooshRichMediaNotificationActions] Action failed', readError(error).message),
    );
  });

export function subscribeOnPushwooshRichMediaBridge() {
  const subscription = richMedia.onMessage(handleNativeMessage);
  return () => {
    subscription.remove();
  };
}

customerStore(richMedia);

/** Lets the pages that pushes bring talk to the app. Returns the end of it. */
export function subscribeOnRichMedia() {
  // The action listener comes first, so it is in place before the bridge can emit anything.
  const ends = [
    subscribeOnPushwooshRichMediaNotificationActions(),
    subscribeOnPushwooshRichMediaBridge(),
  ];
  return () => {
    for (const end of ends) end();
  };
}
