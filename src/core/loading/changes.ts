import { subscribeOnAppLifecycle } from '@/platform/lifecycle';

let count = 0;

/** What the customer sees may have changed, and nobody tells where. */
export function noteChange() {
  count += 1;
}

/** Grows with every such change: what was asked for at a lower count may be old. */
export const changesSoFar = () => count;

// Meanwhile another phone, a bank or the broker may have done something.
subscribeOnAppLifecycle(['active'], noteChange);
