/*
 * Exercises the push log and its export with the native side mocked. The log tests write through
 * `recordPushDiagnostic` and read back with `readEvents`, and some plant broken text straight in
 * the store. The export tests replace `getPushDiagnostics` and look at the resulting JSON, to pin
 * down which fields, values and list lengths get out.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { errorReporting } from '@/platform/errorReporting';
import { openStore } from '@/platform/keyValueStore';
import { exportPushDiagnostics } from './exportPushDiagnostics';
import {
  addPushDiagnosticBreadcrumb,
  type PushDiagnosticEventName,
  readEvents,
  recordPushDiagnostic,
} from './pushDiagnostics';

const store = openStore('push-diagnostics');
const key = 'pushDiagnostics.v1';

// Vitest runs the returned function after the test, so the flag is off again even when the test
// has failed.
beforeEach(() => {
  AppModuleManager.pushDiagnosticsEnabled = true;
  return () => {
    AppModuleManager.pushDiagnosticsEnabled = false;
  };
});

describe('the log', () => {
  test('keeps known names and values only', () => {
    // The refused fields fail for different reasons: `email` and `elapsedMs` have no rule,
    // `trigger` has one but holds a value outside its list, and `constructor` would be found in
    // the rules only by inheritance.
    recordPushDiagnostic('Permission checked', {
      status: 'registered',
      isLoggedIn: null,
      email: 'ann@velmora.test',
      elapsedMs: 4,
      trigger: 'by ann@velmora.test',
      constructor: true,
    });
    // The cast gets a forbidden name past the type, so that the check at run time has to stop it.
    recordPushDiagnostic('Ann signed in' as PushDiagnosticEventName);
    expect(readEvents()).toEqual([
      {
        time: expect.any(Number),
        event: 'Permission checked',
        data: { status: 'registered', isLoggedIn: null },
      },
    ]);
  });

  test('drops the oldest of more than 300 entries', () => {
    recordPushDiagnostic('Identity requested');
    // One entry and 300 more make 301, so the first, the only 'Identity requested', has to go.
    for (let count = 0; count < 300; count += 1) recordPushDiagnostic('Identity cache hit');
    expect(readEvents()).toHaveLength(300);
    expect(readEvents()[0]?.event).toBe('Identity cache hit');
  });

  // Text that does not parse, valid JSON that is no list, and text one character over the limit of
  // 150,000.
  test.each(['not JSON', '{"event":"Identity cache hit"}', ' '.repeat(150_001)])(
    'begins anew when it can not be read (%#)',
    (text) => {
      store.set(key, text);
      expect(readEvents()).toEqual([]);
      recordPushDiagnostic('Identity cache hit');
      expect(readEvents()).toHaveLength(1);
    },
  );

  test('is empty while it is off; error reports hear of it all the same', async () => {
    // Switching off does not erase a log, so the `has` check below needs a store in which no
    // earlier one is left.
    AppModuleManager.pushDiagnosticsEnabled = false;
    const addBreadcrumb = vi.spyOn(errorReporting, 'addBreadcrumb');
    addPushDiagnosticBreadcrumb('push.identity', 'Push identity synchronized');
    expect(addBreadcrumb).toHaveBeenCalledOnce();
    expect(store.has(key)).toBe(false);
    expect(await exportPushDiagnostics({})).toBe('');
  });
});

describe('the export', () => {
  // The cast lets a test answer with something other than text, such as a list, nothing or a ready
  // object.
  const nativeOf = async (snapshot: unknown) => {
    vi.spyOn(AppModuleManager, 'getPushDiagnostics').mockResolvedValue(snapshot as string);
    return JSON.parse(await exportPushDiagnostics({})).native;
  };

  test('holds context, native part and log', async () => {
    recordPushDiagnostic('Identity cache hit');
    vi.spyOn(AppModuleManager, 'getPushDiagnostics').mockResolvedValue('{"sdkInt":34,"ip":"1.2"}');
    const text = await exportPushDiagnostics({ endpoint: 'prod', isLoggedIn: true, user: 'Ann' });
    expect(text).toMatch(/^{\n {2}"format": "Velmora push diagnostics v3",\n {2}"exportedAt"/);
    expect(JSON.parse(text)).toMatchObject({
      context: { endpoint: 'prod', isLoggedIn: true },
      native: { state: {}, sdkInt: 34, events: [] },
      events: [{ event: 'Identity cache hit' }],
    });
    expect(text).not.toContain('Ann');
    expect(text).not.toContain('1.2');
  });

  test.each([
    ['text', 'not JSON'],
    ['list', []],
    ['nothing', undefined],
  ])('says so when the native part gives %s', async (_, answer) => {
    expect(await nativeOf(answer)).toEqual({ error: 'native_snapshot_unavailable' });
  });

  test('waits 3 seconds for the native part', async () => {
    vi.useFakeTimers();
    // This promise never settles, so only a time limit in the export can end the wait. The fake
    // clock has to be in place before the export starts its timer.
    vi.spyOn(AppModuleManager, 'getPushDiagnostics').mockReturnValue(new Promise(() => {}));
    const text = exportPushDiagnostics({});
    await vi.advanceTimersByTimeAsync(3000);
    expect(JSON.parse(await text).native).toEqual({ error: 'native_snapshot_unavailable' });
  });

  test('lets only known facts of the device out', async () => {
    // Six of these 64-digit values and an 'x' go in below; four come out.
    const digest = 'a1'.repeat(32);
    expect(
      await nativeOf({
        state: { userPresent: true, token: 'secret', lastRegistrationAt: 5, vpn: 'yes' },
        hmsLogger: { installed: true, droppedEvents: -1, queuedEvents: 2 },
        environment: {
          packageName: 'com.other',
          signatureSha256: [...Array(6).fill(digest), 'x'],
          networkTransport: 'wifi',
          appStatus: 'fine',
        },
        model: 'Phone 7 (2026)',
        manufacturer: 'Ann’s',
        versionCode: 1866,
      }),
    ).toEqual({
      state: { userPresent: true, lastRegistrationAt: 5 },
      hmsLogger: { installed: true, queuedEvents: 2 },
      environment: { signatureSha256: Array(4).fill(digest), networkTransport: 'wifi' },
      model: 'Phone 7 (2026)',
      versionCode: 1866,
      events: [],
    });
  });

  test('lets only known facts of native events out', async () => {
    const frame = 'com.pushwoosh.Registrar#register:14';
    // Ten of the 13 frames are acceptable and eight come out. The unfit ones must therefore go
    // before the list is cut: the first eight alone hold only five good ones. The nested `causes`
    // is dropped.
    const cause = {
      type: 'pushwoosh',
      frames: [
        frame,
        'com.pushwoosh.Registrar#register',
        'org.other.Thing#run:1',
        `com.pushwoosh.${'a'.repeat(260)}#run:1`,
        ...Array(9).fill(frame),
      ],
      causes: [{}],
    };
    // The first two entries vanish whole, for an unlisted name and for a time given as text. Later
    // ones lose only the unfit part: `hms` on an event that is not 'hms_sdk_log', or the code
    // '2147483648', one more than a signed 32-bit integer can hold, while '-2147483648' just fits.
    const { events } = await nativeOf({
      events: [
        { time: 1, event: 'ann_called' },
        { time: '1', event: 'register_called' },
        { time: 1, event: 'register_called', hms: { source: 'empty_token' }, providerCode: '-7' },
        { time: 2, event: 'hms_sdk_log', hms: { source: 'empty_token', code: '2147483648' } },
        { time: 3, event: 'hms_sdk_log', hms: { source: 'empty_token', code: '-2147483648' } },
        {
          time: 4,
          event: 'register_error',
          result: 'ann',
          details: {
            codes: ['907135000', '6002', '6001'],
            reasons: ['dns', 'ann'],
            causes: [...Array(9).fill(cause), 'x'],
          },
        },
      ],
    });
    expect(events).toEqual([
      { time: 1, event: 'register_called', state: {}, providerCode: '-7' },
      { time: 2, event: 'hms_sdk_log', state: {}, hms: { source: 'empty_token' } },
      {
        time: 3,
        event: 'hms_sdk_log',
        state: {},
        hms: { source: 'empty_token', code: '-2147483648' },
      },
      {
        time: 4,
        event: 'register_error',
        state: {},
        details: {
          codes: ['907135000', '6002'],
          reasons: ['dns'],
          causes: Array(8).fill({ type: 'pushwoosh', frames: Array(8).fill(frame) }),
        },
      },
    ]);
  });
});
