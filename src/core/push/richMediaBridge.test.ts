/*
 * Drives the rich media bridge from the outside: each test hands JSON text to `richMedia.receive`,
 * as a page would, and looks at what comes out on the other side. Requests are checked by the
 * answer given to `AppModuleManager`, actions by the event on the emitter, by calls to
 * `notifications` or by posts to the sandbox backend. Most of these effects come after a promise,
 * so the tests wait before they look.
 */
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { notifications, type PermissionStatus } from '@/platform/notifications';
import { richMedia } from '@/platform/richMedia';
import { sandbox } from '@/testing/sandbox';
import { signInDemo } from '@/testing/session';
import { type AppEvents, emitter } from '../navigation/emitter';
import { appState } from '../session/appState';
import { subscribeOnRichMedia } from './richMediaBridge';

// The arrow returns the unsubscribe function, and Vitest runs what `beforeEach` returns as
// cleanup. With braces and no `return`, listeners would pile up and the call counts below would be
// wrong.
beforeEach(() => subscribeOnRichMedia());

const tell = (message: unknown) => richMedia.receive(JSON.stringify(message));

describe('a request', () => {
  // The spaces around `r1` are deliberate: answers must carry the trimmed id.
  const request = { version: 1, type: 'request', requestId: ' r1 ', method: 'x' };
  const status = 'notifications.getPermissionStatus';

  // `toString` exists on every plain object, so it would be found if methods were looked up on
  // one; the bridge must call it unknown. A version of `'1'` fails the strict comparison with the
  // number 1. Without a usable `requestId` there is nobody to answer, so `undefined` stands for no
  // call at all.
  test.each([
    [{ ...request, method: ` ${status} `, params: [] }, { ok: true }],
    [{ ...request, method: 'toString' }, { error: { code: 'unknown_method' } }],
    [{ ...request, method: 'getPermissionStatus' }, { error: { code: 'unknown_method' } }],
    [{ ...request, method: ' ' }, { error: { code: 'invalid_request' } }],
    [{ ...request, version: '1' }, { error: { code: 'invalid_request' } }],
    [{ ...request, requestId: ' ' }, undefined],
    [{ ...request, requestId: 7 }, undefined],
  ])('%j', async (message, answer) => {
    const resolve = vi.spyOn(AppModuleManager, 'resolvePushwooshRichMediaRequest');
    tell(message);
    // A fixed pause, because the cases without an answer offer no call to wait for.
    await new Promise((done) => setTimeout(done, 10));
    const [id, text] = resolve.mock.lastCall ?? [];
    // With no answer expected, both sides are `undefined`: the missing call falls back to an empty
    // array.
    expect(id).toBe(answer && 'r1');
    if (answer) {
      expect(JSON.parse(text ?? '')).toMatchObject({ version: 1, requestId: 'r1', ...answer });
    }
  });

  test('for the permission tells what the app can do about it', async () => {
    const resolve = vi.spyOn(AppModuleManager, 'resolvePushwooshRichMediaRequest');
    // Denied but never asked still gives `canRequest: true`, since the system dialog has not been
    // used up.
    const check = vi.spyOn(notifications, 'status').mockResolvedValue('denied');
    tell({ ...request, method: status });
    await vi.waitFor(() => expect(resolve).toHaveBeenCalledOnce());
    expect(JSON.parse(resolve.mock.lastCall?.[1] ?? '').result).toEqual({
      status: 'denied',
      settings: {},
      enabled: false,
      canRequest: true,
      shouldOpenSettings: false,
      didRequestSystemPermission: false,
      didHandleAppPermissionFlow: false,
    });

    // The spy on `resolve` keeps counting, so the second answer is call number two.
    check.mockRejectedValue(new Error('No permission service'));
    tell({ ...request, method: status });
    await vi.waitFor(() => expect(resolve).toHaveBeenCalledTimes(2));
    expect(JSON.parse(resolve.mock.lastCall?.[1] ?? '').error).toEqual({
      code: 'request_failed',
      message: 'No permission service',
    });
  });
});

test('only valid actions reach the app', () => {
  const heard: AppEvents['pushwooshRichMediaAction'][0][] = [];
  onTestFinished(emitter.on('pushwooshRichMediaAction', (event) => heard.push(event)));
  // The array in `payload` is no record and must arrive as `{}`, while the action itself still
  // goes through.
  const action = { version: 1, type: 'action', action: ' hello ', payload: ['x'] };
  for (const message of [
    action,
    { ...action, action: ' ' },
    { ...action, version: 2 },
    { ...action, type: 'other' },
    [action],
    null,
  ]) {
    tell(message);
  }
  // Broken JSON has to bypass `tell`, which would turn it into a valid string.
  richMedia.receive('{');
  expect(heard).toEqual([{ version: 1, type: 'action', action: 'hello', payload: {} }]);
});

describe('the choice', () => {
  const choose = (action: string) => tell({ version: 1, type: 'action', action });

  // Denied appears twice because the stored flag decides: not asked before leads to the dialog,
  // asked before leads to the settings.
  test.each([
    { status: 'granted', wasAsked: false, does: 'nothing' },
    { status: 'denied', wasAsked: false, does: 'asks' },
    { status: 'denied', wasAsked: true, does: 'opens the settings' },
    { status: 'blocked', wasAsked: false, does: 'opens the settings' },
    { status: 'unavailable', wasAsked: false, does: 'nothing' },
  ])('to allow pushes $does when $status, asked before: $wasAsked', async (given) => {
    const { status, wasAsked, does } = given;
    vi.spyOn(notifications, 'status').mockResolvedValue(status as PermissionStatus);
    const ask = vi.spyOn(notifications, 'request').mockResolvedValue('denied');
    const openSettings = vi
      .spyOn(notifications, 'openSettings')
      .mockResolvedValue(undefined as never);
    if (wasAsked) appState.set('didRequestNotificationsSystemPermission', true);
    choose('allow_notifications');
    await new Promise((done) => setTimeout(done, 10));
    expect(ask).toHaveBeenCalledTimes(does === 'asks' ? 1 : 0);
    expect(openSettings.mock.calls).toEqual(
      does === 'opens the settings' ? [['notifications']] : [],
    );
    // The flag is set after asking even though the mocked dialog ends in `denied`; opening the
    // settings does not count as asking.
    expect(appState.getBoolean('didAskNotifications')).toBe(does === 'asks');
  });

  test('to wait or to refuse is told to the backend', async () => {
    await signInDemo();
    // Four choices but two posts: names are matched by exact case, and `toString` must not find an
    // inherited function.
    for (const action of ['not_now', 'NOT_NOW', 'never_ask_again', 'toString']) choose(action);
    const path = '/push-delivery/v1/vl/set-push-reminder';
    await vi.waitFor(async () => expect(await sandbox.requests(path)).toHaveLength(2));
    const bodies = (await sandbox.requests(path)).map(({ body }) => body);
    // The two posts are started without waiting for each other, so their order is left open.
    expect(bodies).toContainEqual({ status: 'STATUS_NOT_NOW' });
    expect(bodies).toContainEqual({ status: 'STATUS_DONT_ASK' });
  });
});
