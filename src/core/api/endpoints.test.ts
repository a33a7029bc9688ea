/*
 * Checks which environment the app talks to for a given build and stored key, and what a switch
 * reaches. The tests write to the shared `environment` and `appEndpoints` objects, so the hooks
 * put test values in before each test and the kept records back after it.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { appState } from '@/core/session/appState';
import { environment } from '@/settings';
import {
  actualWebViewEndpoint,
  appEndpoints,
  availableEndpoints,
  currentEndpointKey,
  onEndpointChange,
  setEndpoint,
} from './endpoints';
import { httpV1 } from './httpV1';

const { bill2, prod } = appEndpoints;

beforeEach(() => {
  environment.environment = 'development';
  appEndpoints.bill2 = { api: 'https://bill2.test/api', webView: 'https://bill2.test' };
});

afterEach(() => {
  setEndpoint('dev');
  appEndpoints.bill2 = bill2;
  environment.environment = 'production';
});

// 'toString' is found on any object through its prototype; `Object.hasOwn` refuses it, so the key
// falls back to 'dev'.
it.each([
  ['production', 'dev', 'prod'],
  ['development', 'bill2', 'bill2'],
  ['development', 'toString', 'dev'],
  ['development', undefined, 'dev'],
])('in %s with %s stored talks to %s', (name, stored, key) => {
  environment.environment = name;
  if (stored) appState.set('endpoint', stored);
  expect(currentEndpointKey()).toBe(key);
  expect(actualWebViewEndpoint()).toBe(appEndpoints[key as 'prod'].webView);
});

it('switches every client at once and tells who listens', () => {
  const [stays, leaves] = [vi.fn(), vi.fn()];
  const end = onEndpointChange(stays);
  onEndpointChange(leaves)();
  expect(setEndpoint('bill2')).toBe(true);
  expect(httpV1.defaults.baseURL).toBe('https://bill2.test/api');
  expect(stays.mock.calls).toEqual([['https://bill2.test/api']]);
  expect(leaves).not.toHaveBeenCalled();
  expect(currentEndpointKey()).toBe('bill2');
  // Both the active key and an unknown one return before the listeners run, so `stays` keeps its
  // single call.
  expect([setEndpoint('bill2'), setEndpoint('nowhere')]).toEqual([false, false]);
  expect(stays).toHaveBeenCalledOnce();
  end();
});

it('lists the hosts of all backends', () => {
  expect(availableEndpoints).toHaveLength(9);
  expect(availableEndpoints).toContain(prod.api.slice(0, -'/api'.length));
});
