/** Whoever calls while the operation runs gets its outcome in place of starting another. */
export function shareRunning<Outcome>(start: () => Promise<Outcome>) {
  let running: Promise<Outcome> | undefined;
  return () => {
    running ??= start().finally(() => {
      running = undefined;
    });
    return running;
  };
}
