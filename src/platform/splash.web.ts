export const splash = {
  /** A browser has no launch screen. */
  async hide() {},
};
