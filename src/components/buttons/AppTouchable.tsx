import { memo, type PropsWithChildren, type Ref, useRef } from 'react';
import {
  type AccessibilityProps,
  type Insets,
  Platform,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { pressByEnter } from '@/components/text/pressByEnter';
import { haptic } from '@/platform/haptics';
import { taps } from '@/platform/taps';
import { controlKeys } from './controlKeys';

interface AppTouchableProps extends AccessibilityProps, PropsWithChildren {
  onPress?: () => void;
  onLongPress?: () => void;
  /** Only browsers know these two; phones hear of them as "selected". */
  'aria-pressed'?: boolean;
  'aria-current'?: boolean | 'page';
  activeOpacity?: number;
  isHapticEnabled?: boolean;
  /** Extra touch margin on all sides. */
  hitSlop?: number;
  rawHitSlop?: Insets;
  /** How far the finger may slide off before the press is cancelled. */
  pressRetentionOffset?: number;
  /** False where a control within it does the same: the keyboard needs only one. */
  focusable?: boolean;
  rawPressRetentionOffset?: Insets;
  /** A button within does the same: only that one is for keyboards and screen readers. */
  hasOwnButton?: boolean;
  /** Pressed again and again, each press counts: it closes the next screen or notice. */
  kind?: 'back' | 'close';
  nativeID?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

const onAllSides = (size?: number): Insets | undefined =>
  size === undefined ? undefined : { top: size, bottom: size, left: size, right: size };

const grown = (slop: Insets): ViewStyle => ({
  top: -(slop.top ?? 0),
  bottom: -(slop.bottom ?? 0),
  left: -(slop.left ?? 0),
  right: -(slop.right ?? 0),
});

const controls = new Set<string | undefined>(['checkbox', 'option', 'radio', 'switch', 'tab']);

const behindButton = { accessible: false, role: 'none', tabIndex: -1 } as const;

const isChosen = (state: AppTouchableProps) =>
  state['aria-selected'] || state['aria-pressed'] || !!state['aria-current'];

/** Every tappable row, card and icon. Without a handler it is a plain view. */
export const AppTouchable = memo(function AppTouchable({
  onPress,
  onLongPress,
  activeOpacity = 0.8,
  isHapticEnabled = true,
  hitSlop,
  rawHitSlop = onAllSides(hitSlop),
  pressRetentionOffset,
  rawPressRetentionOffset = onAllSides(pressRetentionOffset),
  hasOwnButton,
  kind,
  children,
  ...rest
}: AppTouchableProps) {
  const control = useRef(null);
  const press = () => {
    if (isHapticEnabled) haptic();
    onPress?.();
  };

  if (!onPress && !onLongPress) return <View {...rest}>{children}</View>;
  const role = rest.role ?? rest.accessibilityRole;

  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...(role === 'link' && pressByEnter(press))}
      {...(controls.has(role) && controlKeys(onPress && press))}
      {...(hasOwnButton && behindButton)}
      {...rest}
      {...(Platform.OS !== 'web' && { 'aria-selected': isChosen(rest) })}
      activeOpacity={onPress ? activeOpacity : 1}
      onPress={onPress && taps.meant(press, kind ?? control)}
      onLongPress={onLongPress && taps.meant(onLongPress, kind ?? control)}
      hitSlop={rawHitSlop}
      pressRetentionOffset={rawPressRetentionOffset}
    >
      {/* The browser's toolkit has no touch margin. */}
      {Platform.OS === 'web' && rawHitSlop && (
        <View style={[styles.touchMargin, grown(rawHitSlop)]} />
      )}
      {children}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({ touchMargin: { position: 'absolute' } });
