import { afterEach, beforeEach, expect, inject, vi } from 'vitest';
import { openProtectedStore } from '@/platform/protectedStore';
import { keepPresses } from './keepPresses';
import { lastTestEnded } from './lastTestEnded';
import { sandbox, useFreshWorld } from './sandbox';

declare module 'vitest' {
  interface ProvidedContext {
    patienceMs: number;
  }
}

// As patient as the polls of `expect`.
const { waitFor } = vi;
vi.waitFor = (callback, options) =>
  waitFor(callback, { timeout: inject('patienceMs'), ...(typeof options === 'object' && options) });

keepPresses();

// Else each signed-in test would fetch every screen ahead.
Object.defineProperty(Reflect.get(navigator, 'connection'), 'saveData', { value: true });

// An answer that a test holds back may take longer than the app would wait for it.
const timeout = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout') ?? {};
Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
  ...timeout,
  set(this: XMLHttpRequest, ms: number) {
    timeout.set?.call(this, ms < 15_000 ? ms : 0);
  },
});

// Else every poll would move a faked clock on, the further the slower the machine is.
vi.isFakeTimers = () => false;

// What the last file has left, its language for one, must not meet the first test of this one.
localStorage.clear();

beforeEach(async () => {
  await lastTestEnded();
  localStorage.clear();
  await openProtectedStore();
  await useFreshWorld();
});

afterEach(async () => {
  vi.useRealTimers();
  vi.restoreAllMocks();
  expect(await sandbox.missing(), 'calls that the sandbox does not answer').toEqual([]);
});
