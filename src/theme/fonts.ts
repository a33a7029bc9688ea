import type { TextStyle } from 'react-native';
import { ms } from './ms';

/** The face carries the weight: no style sets a numeric one. */
export const FONTS = {
  regular: 'Satoshi-Regular',
  medium: 'Satoshi-Medium',
  bold: 'Satoshi-Bold',
} as const;

interface FontStyle {
  fontSize: number;
  fontFamily: (typeof FONTS)[keyof typeof FONTS];
  lineHeight?: TextStyle['lineHeight'];
}

const font = (size: number, face: keyof typeof FONTS): FontStyle => ({
  fontSize: ms(size),
  fontFamily: FONTS[face],
});

export const fonts = {
  f32w500: font(32, 'medium'),
  f28w500: font(28, 'medium'),
  f24w500: font(24, 'medium'),
  f22w700: font(22, 'bold'),
  f22w500: font(22, 'medium'),
  f20w700: font(20, 'bold'),
  f20w500: font(20, 'medium'),
  f18w500: font(18, 'medium'),
  f16w400: font(16, 'regular'),
  f16w500: font(16, 'medium'),
  f16w700: font(16, 'bold'),
  f14w400: font(14, 'regular'),
  f14w500: font(14, 'medium'),
  f12w500: font(12, 'medium'),
  f10w500: font(10, 'medium'),
  f10w400: font(10, 'regular'),
  f12w400: font(12, 'regular'),
};

export type FontName = keyof typeof fonts;
