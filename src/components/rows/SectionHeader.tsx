import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { type IconName, IconView } from '@/icons/IconView';
import { AppText, appTheme, type ColorName, type FontName, ms } from '@/theme';

interface SectionHeaderProps {
  title?: string;
  titleFontFamily?: FontName;
  onTitlePress?: () => void;
  /** An icon button, or a view of the caller's. */
  rightIcon?: IconName | (() => ReactNode);
  iconTint?: ColorName;
  iconStyle?: StyleProp<ViewStyle>;
  rightButtonTitle?: string;
  rightButtonColor?: ColorName;
  /** The press of the icon button and of the text button. */
  onPress?: () => void;
  paddingHorizontal?: number;
  /** Changes nothing. */
  rightButtonTutorial?: string;
}

export const SectionHeader = memo(function SectionHeader({
  title,
  titleFontFamily = 'f20w500',
  onTitlePress,
  rightIcon,
  iconTint = 'primary400',
  iconStyle,
  rightButtonTitle,
  rightButtonColor = 'textLink',
  onPress,
  paddingHorizontal = 0,
}: SectionHeaderProps) {
  return (
    <View style={[styles.row, { paddingHorizontal }]}>
      <AppTouchable onPress={onTitlePress} style={styles.title}>
        <AppText accessibilityRole="header" fontFamily={titleFontFamily} numberOfLines={1}>
          {title}
        </AppText>
      </AppTouchable>
      {typeof rightIcon === 'function' && rightIcon()}
      {typeof rightIcon === 'string' && (
        <AppTouchable
          accessibilityLabel={iconLabel(rightIcon, title)}
          accessibilityRole="button"
          onPress={onPress}
          style={styles.icon}
        >
          <IconView icon={rightIcon} color={appTheme.color(iconTint)} style={iconStyle} />
        </AppTouchable>
      )}
      {!!rightButtonTitle && (
        <AppTouchable accessibilityRole="button" hitSlop={ms(8)} onPress={onPress}>
          <AppText color={rightButtonColor} fontFamily="f16w500" numberOfLines={1}>
            {rightButtonTitle}
          </AppText>
        </AppTouchable>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ms(8),
    height: ms(36),
    marginTop: ms(20),
  },
  title: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  icon: { width: ms(36), height: ms(36), alignItems: 'center', justifyContent: 'center' },
});
