import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import { ms } from '@/theme';
import { iconLabel } from './iconLabel';

interface HeaderButtonProps {
  icon: IconName;
  onPress?: () => void;
  kind?: 'close';
}

export function HeaderButton({ icon, onPress, kind }: HeaderButtonProps) {
  return (
    <AppTouchable
      accessibilityLabel={iconLabel(icon)}
      accessibilityRole="button"
      kind={kind}
      onPress={onPress}
      style={styles.button}
    >
      <IconView icon={icon} />
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  button: { width: ms(36), height: ms(36), alignItems: 'center', justifyContent: 'center' },
});
