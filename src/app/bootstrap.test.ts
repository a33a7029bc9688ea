/*
 * Runs the real bootstrap against the sandbox backend and checks on which login state it ends and
 * which stage it reached last. Each test first prepares a session, a PIN or a fault, then calls
 * start, which resets the stores in memory, runs the start-up and returns its stages. Where an
 * alert holds the start-up, the test keeps the promise, presses the button and only then awaits
 * it.
 */
import { expect, test, vi } from 'vitest';
import { api } from '@/core/api/Api';
import { appState } from '@/core/session/appState';
import { currentUserStore } from '@/core/session/currentUserStore';
import { type LoginState, localAuthStore } from '@/core/session/localAuthStore';
import { errorReporting } from '@/platform/errorReporting';
import { network } from '@/platform/network';
import { sessionRecording } from '@/platform/sessionRecording';
import { pressAlert } from '@/testing/alerts';
import { sandbox } from '@/testing/sandbox';
import { demo, signIn } from '@/testing/session';
import { bootstrap } from './bootstrap';

async function start() {
  const stages: string[] = [];
  // Replaces the reporting call, so the stages are collected here in their order and other tags
  // are dropped.
  vi.spyOn(errorReporting, 'setTag').mockImplementation((name, value) => {
    if (name === 'app.bootstrap_stage') stages.push(value);
  });
  // As a new process finds them.
  localAuthStore.setLoginState('init');
  currentUserStore.clear();
  const onEnd = vi.fn();
  await bootstrap({ onEnd, onLocalAuthRestored: () => {} });
  // bootstrap calls onEnd in its finally block, so this must hold for failed and stopped starts
  // too.
  expect(onEnd).toHaveBeenCalledOnce();
  return stages;
}

const withPin = async (email = demo.email) => {
  await signIn(email);
  appState.setAppPin('1234');
};

async function leaveToReadMail() {
  await signIn('unconfirmed@velmora.test');
  await currentUserStore.fetchUser();
  await api.resendEmailConfirmationRequest();
}

const userFails = (status: number) =>
  sandbox.script({ method: 'GET', path: '/user/v1/user', status, body: {} });

test.each<{ on: string; given: () => Promise<unknown>; state: LoginState }>([
  { on: 'a fresh install', given: async () => {}, state: 'unauthorized' },
  { on: 'a session with a PIN', given: () => withPin(), state: 'askPermissions' },
  { on: 'a session without a PIN', given: () => signIn(demo.email), state: 'unauthorized' },
  {
    on: 'a session without a PIN whose customer has changed the language',
    // The flag excuses the missing PIN, which would otherwise sign the customer out as in the case
    // before. bootstrap deletes it, so it serves for one start.
    given: async () => {
      await signIn(demo.email);
      appState.set('restartsItself', true);
    },
    state: 'createPin',
  },
  {
    on: 'an e-mail that waits for its code',
    given: leaveToReadMail,
    state: 'emailCode',
  },
  {
    on: 'an e-mail whose link was opened meanwhile',
    // Confirms the address with a plain fetch, past the app's own api, as a browser would. The app
    // can learn of it only from the start that follows.
    given: async () => {
      await leaveToReadMail();
      const [mail] = await sandbox.mails();
      const token = new URL(mail?.link ?? '').searchParams.get('token');
      await fetch('/api/auth/v1/confirm-email', {
        method: 'POST',
        body: JSON.stringify({ token }),
      });
    },
    state: 'createPin',
  },
  {
    on: 'a backend that fails',
    given: async () => {
      await withPin();
      await userFails(500);
    },
    state: 'serverUnavailable',
  },
  {
    on: 'a backend under maintenance',
    given: async () => {
      await withPin();
      await sandbox.maintenance(true);
    },
    state: 'maintenance',
  },
])('$on starts in "$state"', async ({ given, state }) => {
  await given();
  const stages = await start();
  expect(localAuthStore.loginState).toBe(state);
  // A fault also ends in serverUnavailable, by way of the catch block. The last stage tells the
  // two apart.
  expect(stages.at(-1)).toBe('bootstrap_finished');
});

// The first three calls set out before the app knows that the backend is silent. The user request
// is held as well, but must be missing from the list: bootstrap skips it once a call got no
// answer.
test('a backend that does not answer is waited for once', async () => {
  await withPin();
  const paths = ['/auth/v1/login/refresh', '/auth/v1/version', '/dictionary/v1/countries'];
  for (const path of [...paths, '/user/v1/user']) await sandbox.script({ path, held: path });
  const before = (await sandbox.requests()).length;
  // Read before the spy takes its place; afterwards this would be the mock, calling itself without
  // end.
  const { set } = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout') ?? {};
  vi.spyOn(XMLHttpRequest.prototype, 'timeout', 'set').mockImplementation(function (
    this: XMLHttpRequest,
  ) {
    // Whatever timeout the app sets becomes two seconds, so the held calls fail soon.
    set?.call(this, 2000);
  });
  await start();
  expect(localAuthStore.loginState).toBe('serverUnavailable');
  const asked = (await sandbox.requests()).slice(before).map(({ path }) => path);
  // Leaves out the test's own calls to the sandbox. The order is free, but a repeated request
  // would make the lists differ.
  expect(asked.filter((path) => !path.startsWith('/sandbox/')).sort()).toEqual(paths.sort());
});

test('a session that the backend has ended takes its PIN and flags along', async () => {
  await withPin();
  appState.setUseBiometric(true);
  appState.delete('password');
  await sandbox.endSessions();
  await start();
  expect(localAuthStore.loginState).toBe('unauthorized');
  expect(appState.hasAppPin).toBe(false);
  expect(appState.isUseBiometric).toBe(false);
});

test('a failing step leads to a screen that goes on, with the PIN lock armed', async () => {
  await withPin();
  const report = vi.spyOn(errorReporting, 'captureException').mockImplementation(() => {});
  const failure = new Error('broken');
  // This step comes after the token refresh and inside the try block, so the error is reported and
  // the signed-in customer lands on serverUnavailable.
  vi.spyOn(sessionRecording, 'init').mockImplementation(() => {
    throw failure;
  });
  await start();
  expect(report).toHaveBeenCalledWith(failure);
  expect(localAuthStore.loginState).toBe('serverUnavailable');
  expect(localAuthStore.hasPasscode).toBe(true);
});

test('a forced update stops the start at the store page, with the PIN lock armed', async () => {
  await signIn(demo.email);
  // Restored before the PIN is written, so the store knows of none. The forced update returns
  // ahead of the usual restore, which leaves the one in the finally block to arm the lock.
  localAuthStore.restore();
  appState.set('appPin', '1234');
  vi.spyOn(window, 'open').mockReturnValue(window);
  await sandbox.set({ appVersion: '4.0.0' });
  const running = start();
  await pressAlert('update');
  expect((await running).at(-1)).toBe('app_version_checked');
  expect(localAuthStore.loginState).toBe('init');
  expect(localAuthStore.hasPasscode).toBe(true);
});

test('what was asked of the version without a line is asked again', async () => {
  // Offline for the first look only, so the start has to wait and offers to try again. After such
  // a wait bootstrap passes no earlier version answer on, and the checker must ask anew. The
  // script drops just one version request, so the second gets through and brings the update alert.
  vi.spyOn(network, 'fetch').mockResolvedValueOnce({
    isConnected: false,
    isInternetReachable: false,
  });
  vi.spyOn(network, 'onChange').mockReturnValue(() => {});
  vi.spyOn(window, 'open').mockReturnValue(window);
  await sandbox.set({ appVersion: '4.0.0' });
  await sandbox.script({ method: 'GET', path: '/auth/v1/version', drop: 'before', times: 1 });
  const running = start();
  await pressAlert('try');
  await pressAlert('update');
  expect((await running).at(-1)).toBe('app_version_checked');
});
