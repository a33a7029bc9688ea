import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { use, useEffect } from 'react';
import { observeBottomTabBarHeight } from './bottomTabBarHeight';

/** For a screen of the tabs whose keyboard spacer stands above the tab bar. */
export function useUpdateObservedBottomTabBarHeight() {
  const height = use(BottomTabBarHeightContext) ?? 0;
  // Not only when it changes: another screen may have stored its own meanwhile.
  useEffect(() => observeBottomTabBarHeight(height));
}
