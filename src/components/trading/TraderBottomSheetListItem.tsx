/*
 * Draws one row that can be pressed: an optional icon, then a title that takes the rest of the
 * width.
 */
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, ms } from '@/theme';

interface TraderBottomSheetListItemProps {
  /**
   * Without it nothing is drawn in its place, and the title starts at the row's edge.
   */
  icon?: IconName;
  /**
   * Reaches only the icon, so it does nothing without one.
   */
  scale?: number;
  title: string;
  onPress: () => void;
}

export const TraderBottomSheetListItem = ({
  icon,
  scale,
  title,
  onPress,
}: TraderBottomSheetListItemProps) => (
  <AppTouchable onPress={onPress} style={styles.row}>
    {icon && <IconView icon={icon} scale={scale} />}
    <AppText fontFamily="f16w500" style={styles.title}>
      {title}
    </AppText>
  </AppTouchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(12), minHeight: ms(56) },
  title: { flex: 1 },
});
