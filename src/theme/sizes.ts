import { Dimensions, useWindowDimensions } from 'react-native';
import { narrowestWindow, wholeHeight, widestApp } from '@/platform/windowInsets';
import { designWidth, ms } from './ms';
import { navigationBarHeight, safeArea } from './safeArea';

/** Sizes stay as the start has scaled them: what they fill must not get narrower. */
const narrowestApp = narrowestWindow && ms(designWidth);

const widthIn = (window: number) => Math.min(Math.max(window, narrowestApp), widestApp);

/** The app's width, also in a window that changes. */
export const useScreenWidth = () => widthIn(useWindowDimensions().width);

/** The app's height, with what a keyboard covers. */
export const useScreenHeight = () => wholeHeight(useWindowDimensions().height);

export const sizes = {
  narrowestApp,
  headerHeight: ms(60),
  modalHeaderHeight: ms(40),
  tabBarItemHeight: ms(48),
  primaryButtonHeight: ms(52),
  primaryButtonHeightSmall: ms(40),
  primaryButtonBorderRadius: ms(4),
  get tabBarHeight() {
    return this.tabBarItemHeight + ms(12) + navigationBarHeight();
  },
  get safeAreaBottom() {
    return safeArea.bottom;
  },
  get safeAreaTop() {
    return safeArea.top;
  },
  get bottomSheetMaxHeight() {
    return this.safeAreaTop > 0 ? this.screenHeight - this.safeAreaTop : this.screenHeight * 0.9;
  },
  get screenWidth() {
    return widthIn(Dimensions.get('window').width);
  },
  get screenHeight() {
    return wholeHeight(Dimensions.get('window').height);
  },
};
