import { subscribeOnAppLifecycle } from '@/platform/lifecycle';

let count = 0;

/** Call it when something may have changed: every load then counts as old. */
export function noteChange() {
  count += 1;
}

/** Prices and contests also change without the customer. */
const freshForMs = 60_000;

/** Tells whether asking once more may bring something else: also while nothing has been asked for. */
export class Age {
  private askedAt = 0;
  private askedAfter = 0;

  /** Now it is asked for. */
  begin() {
    this.askedAt = Date.now();
    this.askedAfter = count;
  }

  clear() {
    this.askedAt = 0;
  }

  isOld() {
    // The clock may have been set back.
    return Math.abs(Date.now() - this.askedAt) > freshForMs || this.askedAfter !== count;
  }
}

// Meanwhile another phone, a bank or the broker may have done something.
subscribeOnAppLifecycle(['active'], noteChange);
