import { type PropsWithChildren, useRef } from 'react';
import { type AccessibilityProps, Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { haptic } from '@/platform/haptics';
import { taps } from '@/platform/taps';
import { appTheme } from '@/theme';

interface FeedbackTouchableProps extends AccessibilityProps, PropsWithChildren {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

// The browser's toolkit would wait before it shows the press.
const atOnce = { delayPressIn: 0 };

/** A key that turns grey under the finger. */
export function FeedbackTouchable({ onPress, style, ...rest }: FeedbackTouchableProps) {
  const control = useRef(null);
  const press =
    onPress &&
    taps.meant(() => {
      haptic();
      onPress();
    }, control);
  return (
    <Pressable
      accessibilityRole="button"
      {...atOnce}
      {...rest}
      onPress={press}
      style={({ pressed }) => [style, pressed && { backgroundColor: appTheme.color('gray300') }]}
    />
  );
}
