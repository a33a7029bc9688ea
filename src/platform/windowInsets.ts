import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Room that the system's bars take of the window at start. */
export const windowInsets = {
  top: (initialWindowMetrics?.insets.top ?? 0) - (initialWindowMetrics?.frame.y ?? 0),
  bottom: initialWindowMetrics?.insets.bottom ?? 0,
};

export const narrowestWindow = 0;

/** The app takes the whole width of any phone. */
export const widestApp = Number.POSITIVE_INFINITY;

export const wholeHeight = (seen: number) => seen;

export const initialMetrics = initialWindowMetrics;
