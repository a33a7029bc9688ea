import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, ms } from '@/theme';
import { ProfileSwitch } from './ProfileSwitch';

interface ProfileMenuItemViewProps {
  title: string;
  value?: string;
  onPress?: () => void;
  /** Brings a switch; the whole row is its control. */
  onToggleCheck?: () => void;
  isCheckEnabled?: boolean;
  hideArrow?: boolean;
  titleIcon?: IconName;
  /** The icon keeps its own colours. */
  skipTintTitleIcon?: boolean;
  danger?: boolean;
}

/** One row of a profile section. */
export const ProfileMenuItemView = memo(function ProfileMenuItemView({
  title,
  value,
  onPress,
  onToggleCheck,
  isCheckEnabled = false,
  hideArrow = false,
  titleIcon,
  skipTintTitleIcon = false,
  danger = false,
}: ProfileMenuItemViewProps) {
  const asSwitch = onToggleCheck && {
    accessibilityRole: 'switch' as const,
    'aria-checked': isCheckEnabled,
  };
  const iconColor = appTheme.color(danger ? 'textNegative' : 'textPrimary');

  return (
    <AppTouchable onPress={onPress ?? onToggleCheck} style={styles.row} {...asSwitch}>
      {titleIcon && (
        <IconView
          icon={titleIcon}
          size={ms(24)}
          color={skipTintTitleIcon ? undefined : iconColor}
        />
      )}
      <AppText
        color={danger ? 'textNegative' : 'gray600'}
        fontFamily="f16w400"
        numberOfLines={1}
        style={styles.title}
      >
        {title}
      </AppText>
      {!!value && (
        <AppText fontFamily="f16w500" numberOfLines={1} style={styles.value}>
          {value}
        </AppText>
      )}
      {onToggleCheck && <ProfileSwitch value={isCheckEnabled} />}
      {onPress && !onToggleCheck && !hideArrow && (
        <IconView
          icon="ic_arrow_right"
          size={ms(20)}
          color={appTheme.colors.gray500}
          style={styles.arrow}
        />
      )}
    </AppTouchable>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: ms(8), height: ms(60) },
  title: { flex: 1 },
  value: { maxWidth: '50%' },
  // The room inside its drawing hangs over, so that it ends where the switches end.
  arrow: { marginEnd: -ms(4) },
});
