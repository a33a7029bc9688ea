/*
 * Plays sign-ins, sign-outs and restarts against a simulated push service and checks whom the
 * device belongs to in the end. Mocked native calls answer after a delay on fake timers and change
 * `device` only then, while `troubles` makes the next one fail, hang or come late. Tests mostly
 * start an operation without awaiting it, move the clock with `seconds`, and then look at the
 * promise, `device`, the store or the log. Awaiting first would hang, since nothing else moves the
 * clock.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { errorReporting } from '@/platform/errorReporting';
import { defaultStore } from '@/platform/keyValueStore';
import { notifications } from '@/platform/notifications';
import { readEvents } from './pushDiagnostics';

type Push = typeof import('./pushRegistration');

let starts = 0;

/** The push code as after a start of the app. */
async function start(): Promise<Push> {
  // A new query string makes the import a new module instance, so session, generation and running
  // calls begin empty. The key-value store is not reloaded, which is what lets a test see what
  // survives a restart.
  starts += 1;
  return import(/* @vite-ignore */ `./pushRegistration.ts?start=${starts}`);
}

/** What the push service holds for this device. */
let device: { registered: boolean; user?: string };

/**
 * For each native call, the status that means success and the change it makes to `device`.
 */
const calls = {
  registerPushes: { status: 'registered', apply: () => ({ registered: true }) },
  unregisterPushes: { status: 'unregistered', apply: () => ({ registered: false }) },
  resetPushWooshUser: { status: 'reset', apply: () => ({ user: undefined }) },
  setPushWooshData: {
    status: 'synced',
    apply: (data: { userId?: string; email?: string }) => ({
      user: `${data.userId} ${data.email}`,
    }),
  },
} as const;

type Call = keyof typeof calls;
type Trouble = 'fails' | 'never' | number;

/** The next answer to a call fails, never comes, or takes so many seconds; then all is well. */
const troubles: Partial<Record<Call, Trouble>> = {};

const spyOn = (call: Call) =>
  vi.spyOn(AppModuleManager, call).mockImplementation((data) => {
    const trouble = troubles[call];
    // A trouble is used up by the first call that meets it, so a retry of the same call goes well.
    delete troubles[call];
    const { status, apply } = calls[call];
    return new Promise<{ status: string }>((resolve, reject) => {
      if (trouble === 'never') return;
      setTimeout(
        () => {
          if (trouble === 'fails') return reject(new Error('No service'));
          // The change happens when the answer comes, not when the call is made. A call whose
          // caller has given up after 20 seconds can therefore still alter the device, and a
          // failed one leaves it alone.
          Object.assign(device, apply(data as { userId: string }));
          resolve({ status });
        },
        typeof trouble === 'number' ? trouble * 1000 : 100,
      );
    });
  });

const seconds = (count: number) => vi.advanceTimersByTimeAsync(count * 1000);

let native: Record<Call, ReturnType<typeof spyOn>>;

beforeEach(() => {
  vi.useFakeTimers();
  device = { registered: false };
  native = Object.fromEntries(
    Object.keys(calls).map((call) => [call, spyOn(call as Call)]),
  ) as typeof native;
  vi.spyOn(notifications, 'status').mockResolvedValue('granted');
  AppModuleManager.pushDiagnosticsEnabled = true;
  return () => {
    AppModuleManager.pushDiagnosticsEnabled = false;
  };
});

/**
 * The identity is not awaited: the registration itself waits for it through
 * `retryPendingPushCleanup`, and this order is part of what is tested.
 */
const signIn = (push: Push, id: string) => {
  push.setPushWooshUser(id, `${id}@velmora.test`);
  return push.registerPushwoosh('login');
};

describe('after a sign-out and another sign-in the device belongs to the second customer', () => {
  // Four calls with three troubles each give twelve cases, and each runs with three pauses. An
  // answer after 35 seconds comes later than the 20-second limit, so it counts as timed out and
  // still takes effect.
  const cases = (Object.keys(calls) as Call[]).flatMap((call) =>
    ([35, 'fails', 'never'] as const).map((trouble) => [call, trouble] as const),
  );

  test.each(cases)('%s: %s', async (call, trouble) => {
    for (const pause of [0, 5, 30]) {
      const push = await start();
      // The trouble meets the first customer's calls.
      troubles[call] = trouble;
      signIn(push, 'ann');
      // Ordinary calls take 100 ms, so one second lets a whole sign-in finish unless it meets the
      // trouble.
      await seconds(1);
      push.logoutPushwoosh();
      await seconds(pause);
      signIn(push, 'bob');
      // Leaves room for the 20-second limits, the 35-second answer and the repairs that start
      // after them.
      await seconds(120);
      // Nobody can register while the native part is stuck in it.
      const isStuck = call === 'registerPushes' && trouble === 'never';
      expect(device, `${pause} s between`).toEqual({
        user: 'bob bob@velmora.test',
        registered: !isStuck,
      });
    }
  });
});

test("a sign-out that takes effect after the next customer's registration is made good", async () => {
  const push = await start();
  // The first registration starts after the identity, at 0.1 s, and lands at 3.1 s. The
  // unregistration starts at 1 s and lands at 9 s, when the second customer has been signed in
  // since 2 s, and switches the device off. `renewRegistration` then has to register once more.
  Object.assign(troubles, { registerPushes: 3, unregisterPushes: 8 });
  signIn(push, 'ann');
  await seconds(1);
  push.logoutPushwoosh();
  await seconds(1);
  signIn(push, 'bob');
  await seconds(30);
  expect(device).toEqual({ registered: true, user: 'bob bob@velmora.test' });
});

describe('a sign-out', () => {
  test.each(['unregisterPushes', 'resetPushWooshUser'] as const)(
    'is finished after a restart when %s failed',
    async (call) => {
      const push = await start();
      signIn(push, 'ann');
      await seconds(1);
      // Set only after the sign-in, so that it meets the sign-out. The clean-up goes on to the
      // reset even when unregistering fails, but the pending mark stays in the store.
      troubles[call] = 'fails';
      const isClean = push.logoutPushwoosh();
      await seconds(1);
      expect(await isClean).toBe(false);

      const next = await start();
      // The new instance has no session and finds the pending mark in the store, so this runs the
      // whole clean-up again, including the half that had worked.
      const isRetried = next.retryPendingPushCleanup();
      await seconds(1);
      expect(await isRetried).toBe(true);
      expect(device).toEqual({ registered: false, user: undefined });
      expect(defaultStore.has('pushWooshCleanupPending')).toBe(false);
    },
  );

  test('undoes a registration that comes after it', async () => {
    const push = await start();
    push.setPushWooshUser('ann');
    await seconds(1);
    // The registration starts at 1 s, is given up at 21 s and succeeds at 36 s. By then the
    // sign-out's own unregistration is long over, so the late answer has to trigger another.
    troubles.registerPushes = 35;
    const isRegistered = push.registerPushwoosh();
    await seconds(1);
    push.logoutPushwoosh();
    await seconds(60);
    expect(await isRegistered).toBe(false);
    expect(device.registered).toBe(false);
  });
});

describe('an identity', () => {
  test('is told once, also across a restart', async () => {
    const push = await start();
    // The second call finds the first one still running for the same identity and generation, and
    // shares its outcome.
    const both = Promise.all([push.setPushWooshUser('7'), push.setPushWooshUser('7')]);
    await seconds(1);
    expect(await both).toEqual([true, true]);
    // The stored form is user, bar and email, with nothing after the bar when there is no email.
    // The next start compares against it and needs no native call.
    expect(defaultStore.getString('pushWooshIdentity')).toBe('7|');
    const next = await start();
    expect(await next.setPushWooshUser('7')).toBe(true);
    expect(native.setPushWooshData).toHaveBeenCalledTimes(1);
    expect(await next.setPushWooshUser()).toBe(false);
  });

  test('that changes and changes back ends as it was', async () => {
    const push = await start();
    push.setPushWooshUser('7', 'old');
    await seconds(1);
    // The first change deletes the confirmed identity. Without that, going back to 'old' would
    // look like a cache hit, and the queued 'new' would be the last thing the service hears.
    push.setPushWooshUser('7', 'new');
    push.setPushWooshUser('7', 'old');
    await seconds(1);
    expect(device.user).toBe('7 old');
  });
});

describe('a registration', () => {
  test('serves everybody who asks meanwhile', async () => {
    const push = await start();
    const all = [
      push.registerPushwoosh(),
      push.registerPushwoosh('network'),
      push.registerPushwoosh(),
    ];
    await seconds(1);
    expect(await Promise.all(all)).toEqual([true, true, true]);
    expect(native.registerPushes).toHaveBeenCalledTimes(1);
    const names = readEvents().map(({ event }) => event);
    // Joining does not hide a request: all three are logged as requested, and the two that came
    // later also as joined.
    expect(names.filter((name) => name === 'Registration requested')).toHaveLength(3);
    expect(names.filter((name) => name === 'Registration joined')).toHaveLength(2);
  });

  test.each([
    ['denied', 'permission_not_requested'],
    ['blocked', 'notifications_disabled'],
    ['unavailable', 'notifications_disabled'],
  ] as const)('is left out while the permission is %s', async (status, reason) => {
    vi.spyOn(notifications, 'status').mockResolvedValue(status);
    const push = await start();
    expect(await push.registerPushwoosh('network')).toBe(false);
    expect(native.registerPushes).not.toHaveBeenCalled();
    expect(readEvents().at(-1)).toMatchObject({
      event: 'Push registration skipped',
      data: { trigger: 'network', reason },
    });
  });

  // Returns a function, so the rejected promise comes into being only when the mock is called and
  // does not go unhandled before.
  const failing = (code?: unknown) => () => Promise.reject(Object.assign(new Error('x'), { code }));
  const bridgeError = { stage: 'unknown', errorCode: 'PUSH_REGISTRATION_BRIDGE_ERROR' };

  // An unfit `providerCode` is left out and an unlisted stage becomes 'unknown'. An error code is
  // passed on only if it has 3 to 64 capitals, digits or underscores, so 'service_missing' and
  // 'AB' give way to the general bridge error.
  test.each([
    [
      async () => ({ status: 'failed', stage: 'token', providerCode: '-14' }),
      { stage: 'token', providerCode: '-14' },
    ],
    [async () => ({ status: 'failed', stage: 'radio', providerCode: '12a' }), { stage: 'unknown' }],
    [async () => ({ status: 'failed', providerCode: '1234567890123' }), { stage: 'unknown' }],
    [async () => undefined, { stage: 'unknown', errorCode: 'INVALID_NATIVE_RESULT' }],
    [() => new Promise(() => {}), { stage: 'unknown', errorCode: 'PUSH_REGISTRATION_TIMEOUT' }],
    [failing('SERVICE_MISSING_9'), { stage: 'unknown', errorCode: 'SERVICE_MISSING_9' }],
    [failing('service_missing'), bridgeError],
    [failing('AB'), bridgeError],
    [failing(), bridgeError],
    [
      () => {
        // Thrown before there is any promise; `startNative` turns it into a rejection like the
        // others.
        throw new Error('No module');
      },
      bridgeError,
    ],
  ])('that fails is reported (%#)', async (answer, data) => {
    native.registerPushes.mockImplementation(answer as typeof AppModuleManager.registerPushes);
    const addBreadcrumb = vi.spyOn(errorReporting, 'addBreadcrumb');
    const push = await start();
    const isRegistered = push.registerPushwoosh('network');
    // One second past the native limit, which only the answer that never comes needs.
    await seconds(21);
    expect(await isRegistered).toBe(false);
    expect(addBreadcrumb.mock.lastCall?.[0]).toEqual({
      category: 'push.registration',
      message: 'Push registration failed',
      level: 'info',
      data: { trigger: 'network', ...data },
    });
  });
});
