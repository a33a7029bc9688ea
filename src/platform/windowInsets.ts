import { initialWindowMetrics } from 'react-native-safe-area-context';

/** Room that the system's bars take of the window at start. */
export const windowInsets = {
  top: (initialWindowMetrics?.insets.top ?? 0) - (initialWindowMetrics?.frame.y ?? 0),
  bottom: initialWindowMetrics?.insets.bottom ?? 0,
};
