import { AppText, type AppTextProps, type FontName, fonts } from '@/theme';
import { useFontFit } from './useFontFit';

interface FittingTextProps extends Omit<AppTextProps, 'ref' | 'fontSize'> {
  fontFamily: FontName;
}

const smallest = fonts.f10w400.fontSize;

/** A line that gets smaller before it would be cut, as long as it can be read. */
export function FittingText({
  fontFamily,
  minimumFontScale = smallest / fonts[fontFamily].fontSize,
  numberOfLines = 1,
  ...rest
}: FittingTextProps) {
  const fit = useFontFit(fonts[fontFamily].fontSize, minimumFontScale);
  return <AppText {...rest} {...fit} fontFamily={fontFamily} numberOfLines={numberOfLines} />;
}
