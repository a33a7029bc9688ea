import { memo, useCallback } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { haptic } from '@/platform/haptics';
import { appTheme, balanced, type ColorName, type FontName, fonts } from '@/theme';
import { openLink } from '@/utils/urls';
import { StyledText } from './StyledText';

interface AppMarkdownTextProps {
  /** In the markup of styled texts. */
  text: string;
  fontFamily?: FontName;
  textColor?: ColorName;
  linkColor?: ColorName;
  textAlign?: TextStyle['textAlign'];
  style?: StyleProp<TextStyle>;
  /** Receives the tapped target; without it the target is opened. */
  onLinkPress?: (target: string) => void;
}

/** A styled text in the app's look, centred unless told otherwise. */
export const AppMarkdownText = memo(function AppMarkdownText({
  text,
  fontFamily = 'f14w400',
  textColor = 'textPrimary',
  linkColor = 'textLink',
  textAlign = 'center',
  style,
  onLinkPress = openLink,
}: AppMarkdownTextProps) {
  const press = useCallback(
    (target: string) => {
      haptic();
      onLinkPress(target);
    },
    [onLinkPress],
  );
  return (
    <StyledText
      text={text}
      styles={[
        fonts[fontFamily],
        { color: appTheme.color(textColor), textAlign, alignSelf: 'center' },
        balanced(textAlign),
        style,
      ]}
      linkStyle={{ color: appTheme.color(linkColor) }}
      onLinkPress={press}
    />
  );
});
