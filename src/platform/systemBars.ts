import { NavigationBar } from 'expo-navigation-bar';
import { processColor, StatusBar } from 'react-native';

function isLight(color: string) {
  const packed = Number(processColor(color));
  const [red, green, blue] = [16, 8, 0].map((shift) => (packed >> shift) & 255);
  return 0.299 * Number(red) + 0.587 * Number(green) + 0.114 * Number(blue) > 150;
}

/** The system's own bars above and below the app. */
export const Sbnb = {
  /** Phones that let the app shine through their bars keep only the colour of the buttons. */
  setSystemUIColor(statusBar: string, navigationBar: string) {
    StatusBar.setBackgroundColor(statusBar);
    NavigationBar.setStyle(isLight(navigationBar) ? 'dark' : 'light');
  },
  /** True for dark icons and text. */
  setStatusBarStyle(isDark: boolean) {
    StatusBar.setBarStyle(isDark ? 'dark-content' : 'light-content');
  },
};
