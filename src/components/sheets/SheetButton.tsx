/*
 * Lays an icon and a translated label side by side as one pressable row.
 */
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import { translateText } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

interface SheetButtonProps {
  /** A translation key. */
  title: string;
  icon: IconName;
  /**
   * Left out, it becomes primary700; the label does not follow it.
   */
  iconTint?: ColorName;
  onPress: () => void;
}

/** One action of a sheet. */
export function SheetButton({ title, icon, iconTint = 'primary700', onPress }: SheetButtonProps) {
  // The touch area reaches ms(12) beyond the row on each side. With the ms(24) margin below, the
  // areas of two stacked rows meet about halfway.
  return (
    <AppTouchable accessibilityRole="button" hitSlop={ms(12)} onPress={onPress} style={styles.row}>
      <IconView icon={icon} size={ms(24)} color={appTheme.color(iconTint)} />
      <AppText fontFamily="f16w400">{translateText(title)}</AppText>
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(8),
    height: ms(22),
    marginBottom: ms(24),
  },
});
