import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { type IconName, IconView } from '@/icons/IconView';
import { appTheme, type ColorName, ms } from '@/theme';

interface InputIconButtonProps {
  icon: IconName;
  tint?: ColorName;
  /** Greys the icon only: a press still arrives. */
  disabled?: boolean;
  onPress?: () => void;
  accessibilityLabel?: string;
  /** For a button that switches something: whether it is on now. */
  isOn?: boolean;
}

/** Stands at the end of a field. */
export function InputIconButton({
  icon,
  tint = 'textPrimary',
  disabled,
  onPress,
  accessibilityLabel = iconLabel(icon),
  isOn,
}: InputIconButtonProps) {
  return (
    <AppTouchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
      onPress={onPress}
      style={styles.button}
    >
      <IconView icon={icon} size={ms(24)} color={appTheme.color(disabled ? 'gray500' : tint)} />
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  button: { width: ms(40), height: ms(40), alignItems: 'center', justifyContent: 'center' },
});
