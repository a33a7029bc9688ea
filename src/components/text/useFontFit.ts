import type { TextProps } from 'react-native';

/** Gives what a text needs to get smaller before it would be cut, down to a share of its size. */
export const useFontFit = (_size: number, least: number): TextProps => ({
  adjustsFontSizeToFit: true,
  minimumFontScale: least,
});
