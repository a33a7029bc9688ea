import { AppModuleManager } from '@/platform/AppModuleManager';
import { windowInsets } from '@/platform/windowInsets';
import { ms } from './ms';

const tallBar = 40;

let navigationBar: number | undefined;

/** Height of the system's navigation bar; 0 while the phone can't tell, which is then asked again. */
export function navigationBarHeight() {
  if (navigationBar === undefined) {
    const height = AppModuleManager.navType();
    if (height < 0) return 0;
    navigationBar = height;
  }
  return navigationBar;
}

export const safeArea = {
  top: windowInsets.top,
  get bottom() {
    const height = navigationBarHeight();
    return height >= tallBar ? height + ms(8) : height;
  },
};
