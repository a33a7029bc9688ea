import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  type TranslationKey,
  type TranslationValues,
  useAppTranslation,
} from '@/localization/i18n';
import { AppText, appTheme, type ColorName, type FontName, ms } from '@/theme';

interface PanelProps extends PropsWithChildren {
  /** Light grey without one. */
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** What most blocks of a campaign's pages stand on. */
export const Panel = ({ color = appTheme.colors.gray200, style, children }: PanelProps) => (
  <View style={[styles.panel, { backgroundColor: color }, style]}>{children}</View>
);

interface HeadingProps {
  title: TranslationKey;
  values?: TranslationValues;
  font?: FontName;
  color?: ColorName;
  isAtStart?: boolean;
}

export function Heading({ title, values, font = 'f22w500', color, isAtStart }: HeadingProps) {
  const t = useAppTranslation();
  return (
    <AppText
      role="heading"
      color={color}
      fontFamily={font}
      textAlign={isAtStart ? undefined : 'center'}
    >
      {t(title, values)}
    </AppText>
  );
}

const styles = StyleSheet.create({
  panel: { gap: ms(12), padding: ms(16), borderRadius: ms(8), overflow: 'hidden' },
});
