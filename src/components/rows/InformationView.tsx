import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

type InformationType = 'warning' | 'simple' | 'error' | 'info';

export interface InformationViewProps {
  type: InformationType;
  text?: string;
  /** The kind whose text colour the message takes. */
  textType?: InformationType;
  /** Any content after the text. */
  element?: ReactNode;
  icon?: IconName;
  iconSize?: number;
  hideBG?: boolean;
  onClosePress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const looks: Record<InformationType, Record<'background' | 'icon' | 'text', ColorName>> = {
  warning: { background: 'primary100', icon: 'primary500', text: 'textAttention' },
  simple: { background: 'backgroundCard', icon: 'backgroundCard', text: 'textSecondary' },
  error: { background: 'fireOpal100', icon: 'fireOpal500', text: 'gray700' },
  info: { background: 'azure100', icon: 'azure500', text: 'gray700' },
};

/** A message box inside a screen. */
export const InformationView = memo(function InformationView({
  type,
  text,
  textType = type,
  element,
  icon,
  iconSize,
  hideBG = false,
  onClosePress,
  style,
}: InformationViewProps) {
  const look = looks[type];
  const hasIcon = icon !== undefined || type === 'warning' || type === 'error';

  return (
    <View
      style={[styles.box, !hideBG && { backgroundColor: appTheme.color(look.background) }, style]}
    >
      {hasIcon && (
        <IconView icon={icon ?? 'ic_warning'} size={iconSize} color={appTheme.color(look.icon)} />
      )}
      {!!text && (
        <AppText color={looks[textType].text} style={styles.text}>
          {text}
        </AppText>
      )}
      {element}
      {onClosePress && <CloseButton hitSlop={ms(32)} onPress={onClosePress} style={styles.close} />}
    </View>
  );
});

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: ms(8), padding: ms(12), borderRadius: ms(8) },
  text: { flex: 1 },
  close: { height: ms(12), justifyContent: 'center' },
});
