export const cookies = {
  /** Those of other sites are the browser's own. */
  clear() {},
};
