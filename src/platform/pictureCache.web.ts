export const pictureCache = {
  /** The browser's own; the backend says what it may keep. */
  clear() {},
};
