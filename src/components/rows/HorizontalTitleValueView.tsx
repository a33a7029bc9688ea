import { memo, useState } from 'react';
import { type Insets, StyleSheet, View } from 'react-native';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { iconLabel } from '@/components/headers/iconLabel';
import { AppSwitch } from '@/components/selection/AppSwitch';
import { type IconName, IconView } from '@/icons/IconView';
import { textAlignEnd } from '@/localization/direction';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, type ColorName, ms } from '@/theme';

interface HorizontalTitleValueViewProps {
  title?: string;
  titleNumberOfLines?: number;
  value?: string;
  valueColor?: ColorName;
  /** The press of a pressable row, and always that of the switch and the edit icon. */
  onPress?: () => void;
  pressable?: boolean;
  /** As `pressable`: set while there is no password to show. */
  generate?: boolean;
  onInfoPress?: () => void;
  onCopyPress?: () => void;
  editable?: boolean;
  /** The value stays covered until the customer wants to see it. */
  secret?: boolean;
  /** Any value shows a switch. */
  switchEnabled?: boolean;
}

/** In place of a covered value. */
const SECURE_DOTS = '••••••••';

/** A caption with its value, and what can be done with it. */
export const HorizontalTitleValueView = memo(function HorizontalTitleValueView({
  title,
  titleNumberOfLines = 1,
  value,
  valueColor,
  onPress,
  pressable = false,
  generate = false,
  onInfoPress,
  onCopyPress,
  editable,
  secret = false,
  switchEnabled,
}: HorizontalTitleValueViewProps) {
  const t = useAppTranslation();
  const [isUncovered, setUncovered] = useState(false);
  const isCovered = secret && !isUncovered;
  const isAction = value === t('mt_password_generate_change');
  const isRowPressable = pressable || generate;
  const hasButtons = !!onInfoPress || !!onCopyPress || secret || switchEnabled !== undefined;
  // A button can't hold other buttons: a row that has some leaves its own press to the edit icon.
  const isButton = isRowPressable && !hasButtons;

  const iconButton = (
    icon: IconName,
    color: ColorName,
    press: (() => void) | undefined,
    hitSlop: Insets,
  ) => (
    <AppTouchable
      accessibilityLabel={icon.startsWith('ic_password') ? title : iconLabel(icon, title)}
      accessibilityRole={press && 'button'}
      onPress={press}
      rawHitSlop={hitSlop}
      style={styles.icon}
    >
      <IconView icon={icon} size={ms(20)} color={appTheme.color(color)} />
    </AppTouchable>
  );

  return (
    <AppTouchable
      accessibilityRole={isButton ? 'button' : 'none'}
      onPress={isRowPressable ? onPress : undefined}
      style={[styles.row, titleNumberOfLines === 1 && styles.centred]}
    >
      <AppText color="gray600" numberOfLines={titleNumberOfLines} style={styles.title}>
        {title}
      </AppText>
      {onInfoPress &&
        iconButton('ic_info', 'gray600', onInfoPress, { ...around(24), ...withinRow })}
      {!!value && (
        <AppText
          color={valueColor ?? (isAction ? 'brandDark' : 'gray700')}
          fontFamily="f14w500"
          selectable={!isAction && !isCovered}
          style={styles.value}
          textAlign={textAlignEnd()}
        >
          {isCovered ? SECURE_DOTS : value}
        </AppText>
      )}
      {secret &&
        iconButton(
          isCovered ? 'ic_password_show' : 'ic_password_hide',
          'gray600',
          () => setUncovered(isCovered),
          around(8),
        )}
      {switchEnabled !== undefined && (
        <View style={styles.switch}>
          <AppTouchable
            accessibilityLabel={title}
            accessibilityRole="switch"
            aria-checked={switchEnabled}
            onPress={onPress}
          >
            <AppSwitch value={switchEnabled} />
          </AppTouchable>
        </View>
      )}
      {onCopyPress && iconButton('ic_copy', 'brandDark', onCopyPress, around(8))}
      {editable === true &&
        iconButton('ic_edit', 'primary500', isButton ? undefined : () => onPress?.(), {
          ...around(8),
          left: 0,
        })}
    </AppTouchable>
  );
});

const around = (size: number) => ({ top: size, bottom: size, left: size, right: size });

/** Rows stand close together: more would take the presses of the next one's icons. */
const withinRow = { top: 6, bottom: 6 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: ms(24), gap: ms(8) },
  centred: { alignItems: 'center' },
  title: { flexShrink: 1 },
  // Keeps its room beside a long caption. A long password breaks; else it would push the icons out.
  value: { flex: 1, minWidth: ms(64) },
  switch: { flex: 1, alignItems: 'flex-end' },
  icon: { width: ms(24), height: ms(24), alignItems: 'center', justifyContent: 'center' },
});
