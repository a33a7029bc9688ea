import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, type StyleProp, View, type ViewStyle } from 'react-native';
import { onKeyboard } from '@/platform/keyboard';
import type { KeyboardFrame } from '@/platform/keyboard.types';
import { log } from '@/platform/log';
import { viewUtility } from '@/platform/viewUtility';
import { observedBottomTabBarHeight } from './bottomTabBarHeight';

interface KeyboardSpacerProps {
  /** Height while the keyboard is hidden. */
  defaultBottomSpacing?: number;
  /** Room between the keyboard and what stands above it. */
  openedSpacing?: number;
  handleAndroid?: boolean;
  topSpacing?: number;
  /** The spacer stands above the bottom tab bar. */
  isBottomTabBarPresent?: boolean;
  onToggle?: (height: number) => void;
  toggleVisible?: (isVisible: boolean) => void;
  /** False: takes no room and only reports. */
  isEnabledView?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What the spacers last saw of the keyboard. */
export const keyboardState = { value: { isPresent: false, height: 0 } };

/**
 * Tells whether there was a keyboard to close. Without one a browser would only take the focus from the
 * field.
 */
export function dismissKeyboard() {
  const { isPresent } = keyboardState.value;
  if (isPresent) Keyboard.dismiss();
  return isPresent;
}

/** Ends the layout of a form and keeps what stands above it over the keyboard. */
export function KeyboardSpacer({
  defaultBottomSpacing = 0,
  openedSpacing = 0,
  handleAndroid = true,
  topSpacing = 0,
  isBottomTabBarPresent,
  onToggle,
  toggleVisible,
  isEnabledView = true,
  style,
}: KeyboardSpacerProps) {
  const navigation = use(NavigationContext);
  const [space, setSpace] = useState(0);

  const change = (height: number) => {
    setSpace(height);
    onToggle?.(height);
  };
  const show = useEffectEvent(({ top, screenHeight }: KeyboardFrame) => {
    if (handleAndroid) log('[KeyboardSpacer.updateKeyboardSpace]', screenHeight, top);
    const tabBar = isBottomTabBarPresent ? observedBottomTabBarHeight : 0;
    const height = (handleAndroid ? screenHeight - top : 0) + topSpacing - tabBar;
    keyboardState.value = { isPresent: true, height };
    change(height);
    toggleVisible?.(true);
  });
  const hide = useEffectEvent(() => {
    keyboardState.value = { isPresent: false, height: 0 };
    change(0);
    toggleVisible?.(false);
  });
  const blur = useEffectEvent(() => change(0));

  useEffect(() => {
    const follow = () => onKeyboard({ shown: (frame) => show(frame), hidden: () => hide() });
    let stop = follow();
    const ends = [
      navigation?.addListener('focus', () => {
        stop();
        // It may have closed on another screen.
        hide();
        stop = follow();
      }),
      navigation?.addListener('blur', () => {
        stop();
        blur();
      }),
    ];
    return () => {
      stop();
      for (const end of ends) end?.();
    };
  }, [navigation]);

  useEffect(() => {
    if (space > 0) viewUtility.revealFocus();
  }, [space]);

  if (!isEnabledView) return null;
  return (
    <View style={[{ height: space > 0 ? space + openedSpacing : defaultBottomSpacing }, style]} />
  );
}
