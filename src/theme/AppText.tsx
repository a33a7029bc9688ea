import { isValidElement, memo, type ReactNode, type Ref } from 'react';
import { Platform, Text, type TextProps, type TextStyle } from 'react-native';
import { appDirection, inputTextAlign } from '@/localization/direction';
import { appTheme } from './appTheme';
import type { ColorName } from './colors';
import { type FontName, fonts } from './fonts';
import { ms } from './ms';

export interface AppTextProps extends Omit<TextProps, 'allowFontScaling'> {
  ref?: Ref<Text>;
  /** Name of a text style, not of a font family. */
  fontFamily?: FontName;
  color?: ColorName;
  /** Design size, scaled here. */
  fontSize?: number;
  /** In points, not scaled. */
  lineHeight?: number;
  letterSpacing?: number;
  textAlign?: TextStyle['textAlign'];
  fontWeight?: TextStyle['fontWeight'];
}

/**
 * A browser aligns a text by its own letters unless told. Phones go by the layout, and when it runs
 * right to left they turn left and right over.
 */
function alignByLayout(textAlign: TextStyle['textAlign']) {
  if (Platform.OS === 'web') return textAlign ?? inputTextAlign();
  if (appDirection() === 'ltr') return textAlign;
  if (textAlign === 'left') return 'right';
  return textAlign === 'right' ? 'left' : textAlign;
}

/** A browser gives centred lines much the same length; a phone doesn't know of it. */
export const balanced = (textAlign: TextStyle['textAlign']) =>
  textAlign === 'center' && ({ textWrapStyle: 'balance' } as TextStyle);

/** Without the records that a backend may send in place of a text: they would end the whole screen. */
const drawable = (child: ReactNode): ReactNode => {
  if (Array.isArray(child)) return child.map(drawable);
  return typeof child === 'object' && !isValidElement(child) ? null : child;
};

/** For runs of text inside another text; it is drawn again with its parent. */
export function ReactText({
  fontFamily = 'f14w400',
  color = 'textPrimary',
  fontSize,
  lineHeight,
  letterSpacing,
  textAlign,
  fontWeight,
  style,
  children,
  ...rest
}: AppTextProps) {
  const font = fonts[fontFamily];
  const textStyle: TextStyle = {
    lineHeight: lineHeight ?? font.lineHeight,
    fontFamily: font.fontFamily,
    letterSpacing,
    fontSize: fontSize ? ms(fontSize) : font.fontSize,
    textAlign: alignByLayout(textAlign),
    fontWeight,
    color: appTheme.color(color),
  };
  return (
    <Text {...rest} allowFontScaling={false} style={[textStyle, balanced(textAlign), style]}>
      {drawable(children)}
    </Text>
  );
}

const leftToRightMark = '\u200e';

/**
 * A phone has a text without letters run the way of the layout: in Arabic "-$250" would read "$250-".
 * An invisible letter at its end has it run as in a browser, and changes nothing behind other letters.
 * What can be copied, a password say, goes without.
 */
function runAsInBrowser({ children, selectable }: AppTextProps) {
  if (Platform.OS === 'web' || appDirection() === 'ltr' || selectable) return children;
  return (
    <>
      {drawable(children)}
      {leftToRightMark}
    </>
  );
}

export const AppText = memo(function AppText({ color = 'gray700', ...rest }: AppTextProps) {
  return ReactText({ color, ...rest, children: runAsInBrowser(rest) });
});
