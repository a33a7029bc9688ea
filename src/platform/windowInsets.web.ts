/** A browser window has no system bars: what stands at its edges still gets air to breathe. */
export const windowInsets = { top: 12, bottom: 16 };

/** A page that is zoomed to less than a small phone's width keeps its letters, and scrolls. */
export const narrowestWindow = 320;

/** The page keeps the app to this width in a wider window. */
export const widestApp = 480;

/**
 * The toolkit takes what a keyboard covers off the window; the app reaches on behind it, and makes room by
 * itself.
 */
export const wholeHeight = (_seen: number) => window.innerHeight;

const { offsetWidth, offsetHeight } = document.documentElement;

/** What the window will answer, so that nothing waits for it. */
export const initialMetrics = {
  frame: { x: 0, y: 0, width: offsetWidth, height: offsetHeight },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
