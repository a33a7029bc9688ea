/*
 * Draws the name of a status in the colour of its level, and on request with an icon before it.
 * List rows use the bare text, the detail sheet the larger one with the icon.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { Transaction } from '@/core/api/types';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, type ColorName, type FontName, ms } from '@/theme';

interface Look {
  color: ColorName;
  icon?: IconName;
  iconColor?: ColorName;
}

/**
 * For a level outside the table. It has no icon, so such a status stays plain text even with
 * hasIcon.
 */
const plain: Look = { color: 'orange600' };

const levels: Partial<Record<string, Look>> = {
  LEVEL_SUCCESS: { color: 'eucalyptus600', icon: 'ic_check_circle' },
  LEVEL_ERROR: { color: 'fireOpal500', icon: 'ic_info_circle_filled' },
  LEVEL_INFO: { color: 'azure600', icon: 'ic_clock_filled', iconColor: 'textLink' },
  LEVEL_WARNING: { color: 'orange700', icon: 'ic_triangel_warning' },
};

interface TransactionStatusProps {
  status?: Transaction['status'];
  fontFamily?: FontName;
  hasIcon?: boolean;
  /**
   * Goes to the text and not to the row around text and icon.
   */
  style?: StyleProp<TextStyle>;
}

export function TransactionStatus({
  status,
  fontFamily = 'f12w500',
  hasIcon,
  style,
}: TransactionStatusProps) {
  if (!status?.name) return null;
  // The icon takes the colour of the text unless its level names another: LEVEL_SUCCESS uses
  // eucalyptus600 for both, LEVEL_INFO has textLink for the icon. The default reads color, so
  // color has to come before it.
  const { color, icon, iconColor = color } = levels[status.level] ?? plain;
  const text = (
    <AppText color={color} fontFamily={fontFamily} numberOfLines={1} style={style}>
      {status.name}
    </AppText>
  );
  if (!hasIcon || !icon) return text;
  return (
    <View style={styles.row}>
      <IconView icon={icon} size={ms(20)} color={appTheme.color(iconColor)} />
      {text}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(6) },
});
