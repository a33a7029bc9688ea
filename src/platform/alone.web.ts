/** Other tabs can read by then what this one has stored. */
const settleMs = 500;

/** Locks that this tab still holds after its run, so that other tabs read what it has stored. */
const done = new Map<string, { release: () => void; isFree: Promise<unknown> }>();

export async function alone<Result>(name: string, run: (isLate: boolean) => Promise<Result>) {
  const { locks } = navigator;
  // Only secure pages have them.
  if (!locks) return run(false);
  const own = done.get(name);
  own?.release();
  await own?.isFree;
  return new Promise<Result>((resolve, reject) => {
    async function hold(isLate: boolean) {
      await run(isLate).then(resolve, reject);
      await new Promise<void>((release) => {
        done.set(name, { release, isFree });
        setTimeout(release, settleMs);
      });
      done.delete(name);
    }
    const isFree: Promise<unknown> = locks.request(name, { ifAvailable: true }, async (lock) =>
      lock ? hold(false) : locks.request(name, () => hold(true)),
    );
  });
}
