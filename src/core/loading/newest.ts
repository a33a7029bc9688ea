import { signInEra } from '@/core/session/signOut';

/**
 * Guards what lands in a store. A call counts while no newer one of its kind has begun and the
 * customer of its start is still signed in; the answer of any other changes nothing, loading flags
 * included.
 */
export function createNewest() {
  const counts = new Map<string, number>();

  /** For work of several steps: tells, before each write, whether the work still counts. */
  function begin(kind = '') {
    const era = signInEra();
    const count = (counts.get(kind) ?? 0) + 1;
    counts.set(kind, count);
    return () => counts.get(kind) === count && signInEra() === era;
  }

  /** Resolves with the call's outcome, or with undefined when it no longer counts. */
  async function run<Outcome>(
    kind: string,
    call: () => Promise<Outcome>,
  ): Promise<Outcome | undefined> {
    const isNewest = begin(kind);
    const outcome = await call();
    return isNewest() ? outcome : undefined;
  }

  return { begin, run };
}
