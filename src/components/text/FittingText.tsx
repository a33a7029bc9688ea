import { AppText, type AppTextProps, fonts } from '@/theme';
import { useFontFit } from './useFontFit';

interface FittingTextProps extends Omit<AppTextProps, 'ref' | 'fontSize'> {
  /** The smallest share of its size that can still be read. */
  minimumFontScale?: number;
}

/** A line that gets smaller before it would be cut. */
export function FittingText({
  fontFamily = 'f14w400',
  minimumFontScale = 0.5,
  numberOfLines = 1,
  ...rest
}: FittingTextProps) {
  const fit = useFontFit(fonts[fontFamily].fontSize, minimumFontScale);
  return <AppText {...rest} {...fit} fontFamily={fontFamily} numberOfLines={numberOfLines} />;
}
