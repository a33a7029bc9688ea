import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { IconView } from '@/icons/IconView';
import { translate } from '@/localization/i18n';
import { appTheme, ms } from '@/theme';

interface UploadedDocumentCloseButtonProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  /** What it removes, for screen readers. */
  name?: string;
}

/** Removes a file; stands over the corner of its tile. */
export function UploadedDocumentCloseButton({
  onPress,
  style,
  name,
}: UploadedDocumentCloseButtonProps) {
  const { width } = StyleSheet.flatten([styles.button, style]);
  return (
    <AppTouchable
      accessibilityLabel={[translate('delete'), name].filter(Boolean).join(': ')}
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.button, style]}
    >
      <IconView
        icon="ic_alert_close"
        size={Number(width) / 2}
        color={appTheme.colors.backgroundPrimary}
      />
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: ms(-10),
    end: ms(-10),
    width: ms(40),
    height: ms(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ms(20),
    backgroundColor: appTheme.colors.textPrimary,
  },
});
