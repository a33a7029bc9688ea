import { StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { AppText, ms } from '@/theme';
import { ProfileSwitch } from '../views/ProfileSwitch';
import type { EmailSubscription } from './emailsApi';

interface SettingsEmailNotificationMenuItemProps {
  item: EmailSubscription;
  onToggle: () => void;
}

/** One kind of letters; the whole row is its switch. */
export function SettingsEmailNotificationMenuItem({
  item: { title, description, isActive, canBeSwitched },
  onToggle,
}: SettingsEmailNotificationMenuItemProps) {
  return (
    <AppTouchable
      accessibilityRole="switch"
      aria-checked={isActive}
      aria-disabled={!canBeSwitched}
      onPress={canBeSwitched ? onToggle : undefined}
      style={styles.row}
    >
      <View style={styles.texts}>
        <AppText fontFamily="f16w500">{title}</AppText>
        {!!description && (
          <AppText color="gray600" fontFamily="f12w400">
            {description}
          </AppText>
        )}
      </View>
      <View style={!canBeSwitched && styles.fixed}>
        <ProfileSwitch value={isActive} />
      </View>
    </AppTouchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(16), paddingVertical: ms(12) },
  texts: { flex: 1, gap: ms(4) },
  fixed: { opacity: 0.5 },
});
