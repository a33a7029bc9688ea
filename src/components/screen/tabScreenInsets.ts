import type { ScrollViewProps } from 'react-native';
import { sizes } from '@/theme';

/** False: the app draws its own tab bar. */
export const isNativeTabBar = false;
/** Between a tab's content and a tab bar of the platform. */
export const TAB_BAR_CONTENT_GAP = 12;

/** For the scroll view of every tab screen. */
export const tabScreenScrollInsetProps: ScrollViewProps = isNativeTabBar
  ? {
      contentInsetAdjustmentBehavior: 'automatic',
      contentInset: { bottom: TAB_BAR_CONTENT_GAP },
    }
  : {};

/** Ends the content of every tab screen. */
export const tabScreenContentPaddingBottom = isNativeTabBar ? 0 : sizes.safeAreaBottom;
