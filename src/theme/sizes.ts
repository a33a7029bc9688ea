import { Dimensions } from 'react-native';
import { widestApp } from '@/platform/windowInsets';
import { ms } from './ms';
import { navigationBarHeight, safeArea } from './safeArea';

export const sizes = {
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
    return Math.min(Dimensions.get('window').width, widestApp);
  },
  get screenHeight() {
    return Dimensions.get('window').height;
  },
};
