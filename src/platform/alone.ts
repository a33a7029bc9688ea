/**
 * Runs what another tab may do at the same time. `isLate` tells that one has just done it, and was
 * waited for. A phone has no tabs.
 */
export const alone = <Result>(_name: string, run: (isLate: boolean) => Promise<Result>) =>
  run(false);
