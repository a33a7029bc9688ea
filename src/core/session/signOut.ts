import { cookies } from '@/platform/cookies';
import { errorReporting } from '@/platform/errorReporting';

const resets: (() => void)[] = [];
/** A sign-out calls these, to end what is being waited for. */
const waits = new Set<() => void>();
let era = 0;

/** For what a sign-out ends besides stores. Registered once, when the module loads. */
export function onSignOut(reset: () => void) {
  resets.push(reset);
}

/** Every shared store of a customer's data. */
export const customerStores: { clear(): void }[] = [];

/** Every shared store of a customer's data begins here: a sign-out empties it. */
export function customerStore<Store extends { clear(): void }>(store: Store) {
  customerStores.push(store);
  onSignOut(() => store.clear());
  return store;
}

/** Grows with every sign-out: an answer that was asked for in an earlier era is dropped. */
export const signInEra = () => era;

/** A call's answer; nothing as soon as the customer signs out, however long the call goes on. */
export function whileSignedIn<Answer>(call: Promise<Answer>) {
  return new Promise<Answer | undefined>((resolve, reject) => {
    const end = () => resolve(undefined);
    waits.add(end);
    call.then(resolve, reject).finally(() => waits.delete(end));
  });
}

/** Called by `appState.logout` alone. */
export function resetForSignOut() {
  era += 1;
  for (const end of waits) end();
  waits.clear();
  for (const reset of resets) {
    try {
      reset();
    } catch (error) {
      errorReporting.captureException(error);
    }
  }
}

onSignOut(cookies.clear);
