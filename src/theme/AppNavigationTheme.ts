import { DefaultTheme, type Theme } from '@react-navigation/native';
import { light } from './colors';

export const AppNavigationTheme: Theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: light.backgroundPrimary, primary: light.black },
};
