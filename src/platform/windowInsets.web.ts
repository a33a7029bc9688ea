/** A browser window has no system bars: what stands at its edges still gets air to breathe. */
export const windowInsets = { top: 12, bottom: 16 };

/** The page keeps the app to this width in a wider window. */
export const widestApp = 480;
