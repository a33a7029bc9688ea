import { Networking } from 'react-native';

declare module 'react-native' {
  const Networking: { clearCookies: (onEnd: () => void) => void };
}

export const cookies = {
  /** The pages that the app has shown know nobody any more. */
  clear: () => Networking.clearCookies(() => {}),
};
