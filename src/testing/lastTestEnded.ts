import { vi } from 'vitest';
import { sandbox } from './sandbox';

/** What the app has asked and not heard of yet. */
const calls = new Set<XMLHttpRequest>();

const { send } = XMLHttpRequest.prototype;
XMLHttpRequest.prototype.send = function (this: XMLHttpRequest, body) {
  calls.add(this);
  this.addEventListener('loadend', () => calls.delete(this));
  send.call(this, body);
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
