import type { Insets, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import { appTheme, type ColorName, ms } from '@/theme';
import { iconLabel } from './iconLabel';

interface NavigationHeaderIconButtonProps {
  icon: IconName;
  tint?: ColorName;
  backgroundColor?: ColorName;
  buttonSize?: number;
  rawHitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  kind?: 'back';
  /** What a screen reader says; the usual icons have a name of their own. */
  accessibilityLabel?: string;
}

export function NavigationHeaderIconButton({
  icon,
  tint,
  backgroundColor,
  buttonSize,
  rawHitSlop,
  style,
  onPress,
  kind,
  accessibilityLabel = iconLabel(icon),
}: NavigationHeaderIconButtonProps) {
  return (
    <AppTouchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      kind={kind}
      onPress={onPress}
      rawHitSlop={rawHitSlop}
      style={[
        styles.button,
        {
          width: buttonSize,
          height: buttonSize,
          borderRadius: buttonSize ? buttonSize / 2 : 0,
          backgroundColor: appTheme.color(backgroundColor),
        },
        style,
      ]}
    >
      <IconView
        icon={icon}
        size={buttonSize ? buttonSize * 0.7 : ms(24)}
        color={appTheme.color(tint)}
      />
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center' },
});
