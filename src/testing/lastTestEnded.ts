import axios from 'axios';
import { vi } from 'vitest';
import { sandbox } from './sandbox';

/** What the app has asked and not heard of yet. */
const calls = new Set<unknown>();

const { send } = XMLHttpRequest.prototype;
XMLHttpRequest.prototype.send = function (this: XMLHttpRequest, body) {
  calls.add(this);
  this.addEventListener('loadend', () => calls.delete(this));
  send.call(this, body);
};

const { getAdapter } = axios;
axios.getAdapter = (...names) => {
  const adapter = getAdapter(...names);
  return (config) => {
    // An answer that a test holds back may take longer than the app would wait for it.
    const isPatient = names[0] === 'fetch' && (config.timeout ?? 0) >= 15_000;
    const call = adapter(isPatient ? Object.assign(config, { timeout: 0 }) : config);
    const forget = () => calls.delete(call);
    calls.add(call);
    call.then(forget, forget);
    return call;
  };
};

/**
 * Returns once nothing more comes of the last test: a store goes on when its screen has gone, and
 * would take the next answer from the backend of the next test.
 */
export async function lastTestEnded() {
  if (calls.size > 0) await sandbox.releaseAll();
  do await vi.dynamicImportSettled();
  while (calls.size > 0);
}
