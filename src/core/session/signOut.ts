const resets: (() => void)[] = [];
let era = 0;

/** A store that holds a customer's data registers here, once, when its module loads. */
export function onSignOut(reset: () => void) {
  resets.push(reset);
}

/** Grows with every sign-out: an answer asked for in an earlier era belongs to nobody any more. */
export const signInEra = () => era;

/** A call's answer; nothing when the customer has signed out before it came. */
export async function whileSignedIn<Answer>(call: Promise<Answer>) {
  const era = signInEra();
  const answer = await call;
  return signInEra() === era ? answer : undefined;
}

/** Called by `appState.logout` alone. */
export function resetForSignOut() {
  era += 1;
  for (const reset of resets) reset();
}
