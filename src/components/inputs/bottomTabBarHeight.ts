/** Height of the tab bar below the screen that was drawn last; 0 outside the tabs. */
export let observedBottomTabBarHeight = 0;

export function observeBottomTabBarHeight(height: number) {
  observedBottomTabBarHeight = height;
}
