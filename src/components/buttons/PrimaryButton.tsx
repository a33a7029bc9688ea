import { useEffect, useMemo, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import { type IconName, IconView } from '@/icons/IconView';
import { haptic } from '@/platform/haptics';
import { taps } from '@/platform/taps';
import { AppText, appTheme, type ColorName, type FontName, ms, sizes, toRgba } from '@/theme';

export type PrimaryButtonType =
  'default' | 'secondary' | 'white' | 'destructive' | 'text' | 'bordered';

export interface PrimaryButtonProps {
  title?: string;
  type?: PrimaryButtonType;
  size?: 'big' | 'small' | 'tiny';
  disabled?: boolean;
  /** Shows a spinner and ignores presses. */
  isLoading?: boolean;
  /** Money goes out, or the broker is told something: it waits to be seen. */
  isWeighty?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  startIcon?: IconName;
  endIcon?: IconName;
  /** Colour of the start icon. */
  tintIcon?: ColorName;
  /** The start icon keeps its own colours. */
  doNotTintIcon?: boolean;
  titleColor?: ColorName;
  /** Name for screen readers of a button without a title. */
  accessibilityLabel?: string;
  testID?: string;
}

interface Look {
  fill: ColorName;
  pressed: ColorName;
  disabled?: ColorName;
  hasBorder?: boolean;
  content?: ColorName;
  disabledContent?: ColorName;
}

const primary: Look = { fill: 'primary500', pressed: 'primary600', disabled: 'primary300' };

const looks: Partial<Record<PrimaryButtonType, Look>> = {
  secondary: { fill: 'gray300', pressed: 'gray200' },
  white: { fill: 'backgroundPrimary', pressed: 'backgroundPrimary', hasBorder: true },
  destructive: {
    fill: 'fireOpal100',
    pressed: 'clear',
    content: 'fireOpal600',
    disabledContent: 'fireOpal600',
  },
  text: { fill: 'clear', pressed: 'clear', disabledContent: 'gray550' },
  bordered: { fill: 'clear', pressed: 'clear', hasBorder: true },
};

const sizeStyles: Record<'big' | 'small' | 'tiny', { height: number; font: FontName }> = {
  big: { height: sizes.primaryButtonHeight, font: 'f16w500' },
  small: { height: sizes.primaryButtonHeightSmall, font: 'f16w500' },
  tiny: { height: ms(36), font: 'f14w500' },
};

function fillOf(type: PrimaryButtonType, look: Look, isPressed: boolean, isDisabled: boolean) {
  if (isDisabled) return appTheme.color(look.disabled ?? look.fill);
  if (!isPressed) return appTheme.color(look.fill);
  return type === 'white'
    ? toRgba(appTheme.color(look.pressed), 0.8)
    : appTheme.color(look.pressed);
}

/** After so long without a tap the customer has seen the button. */
const seeingMs = 1000;

/** True while a finger may hit a new button unseen: it goes on tapping, or has no time to look yet. */
function useWait(isNeeded: boolean) {
  const [isWaiting, setWaiting] = useState(() => isNeeded && taps.quietMs() < Infinity);
  useEffect(() => {
    if (!isWaiting) return;
    const look = () => {
      const rest = seeingMs - taps.quietMs();
      if (rest > 0) timer = setTimeout(look, rest);
      else setWaiting(false);
    };
    let timer = setTimeout(look, seeingMs);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isWaiting;
}

export function PrimaryButton({
  title,
  type = 'default',
  size = 'big',
  disabled: isDisabled = false,
  isLoading = false,
  isWeighty = false,
  onPress,
  style,
  startIcon,
  endIcon,
  tintIcon,
  doNotTintIcon,
  titleColor = 'textPrimary',
  accessibilityLabel = title,
  testID,
}: PrimaryButtonProps) {
  const disabled = useWait(isWeighty) || isDisabled;
  const look = looks[type] ?? primary;
  const { height, font } = sizeStyles[size] ?? sizeStyles.small;
  const contentColor = disabled
    ? (look.disabledContent ?? 'textSecondary')
    : (look.content ?? titleColor);

  // "Repeat" stands where "Submit" did, and who is refused has something to read first.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them is another button
  const control = useMemo(() => ({}), [isLoading, title]);
  const press = () => {
    if (isLoading) return;
    haptic();
    onPress?.();
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={isLoading}
      testID={testID}
      disabled={disabled}
      onPress={taps.meant(press, control)}
      style={({ pressed }) => [
        styles.frame,
        { height, backgroundColor: fillOf(type, look, pressed, disabled) },
        look.hasBorder && { borderWidth: ms(1), borderColor: appTheme.color('gray300') },
        style,
      ]}
    >
      {isLoading ? (
        <Spinner color={appTheme.color('textPrimary')} />
      ) : (
        <>
          {startIcon && (
            <IconView
              icon={startIcon}
              size={ms(24)}
              color={doNotTintIcon ? undefined : appTheme.color(tintIcon ?? contentColor)}
              style={title ? styles.startIcon : undefined}
            />
          )}
          {title ? (
            <AppText fontFamily={font} color={contentColor} numberOfLines={1} style={styles.title}>
              {title}
            </AppText>
          ) : null}
          {endIcon && (
            <IconView
              icon={endIcon}
              size={ms(24)}
              color={appTheme.color(contentColor)}
              style={styles.endIcon}
            />
          )}
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: ms(8),
    borderRadius: sizes.primaryButtonBorderRadius,
  },
  title: { flexShrink: 1 },
  startIcon: { marginEnd: ms(8) },
  endIcon: { marginStart: ms(8) },
});
