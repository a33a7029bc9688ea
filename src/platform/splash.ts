import * as SplashScreen from 'expo-splash-screen';

export const splash = {
  /** Hides the system's launch screen. */
  hide: () => SplashScreen.hideAsync(),
};
