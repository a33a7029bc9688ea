import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme } from '@/theme';

/** Turns while something is on its way, and tells so those who don't see it. */
export function Spinner({ color = appTheme.colors.primary500, ...rest }: ActivityIndicatorProps) {
  const t = useAppTranslation();
  return <ActivityIndicator accessibilityLabel={t('loading')} color={color} {...rest} />;
}
