import { makeAutoObservable } from 'mobx';
import type { ViewStyle } from 'react-native';
import { type ColorName, colors, type ThemeName } from './colors';

class AppThemeStore {
  theme: ThemeName = 'light';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get colors() {
    return colors[this.theme];
  }

  get masterLayout() {
    return { flex: 1 };
  }

  get mainMasterLayout(): ViewStyle {
    return { ...this.masterLayout, backgroundColor: this.colors.gray100 };
  }

  setTheme(theme: ThemeName) {
    this.theme = theme;
  }

  color(name: ColorName): string;
  color(name?: string): string | undefined;
  color(name?: string) {
    return name === undefined ? undefined : this.colors[name as ColorName];
  }
}

export const appTheme = new AppThemeStore();
