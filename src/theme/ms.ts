import { Dimensions } from 'react-native';
import { narrowestWindow } from '@/platform/windowInsets';

/** The narrowest screen that anything here is drawn for. */
export const designWidth = 375;
const widestScaled = 412;

const { width, height } = Dimensions.get('window');
const shortSide = Math.max(Math.min(width, height), narrowestWindow);
const scale = shortSide <= widestScaled ? shortSide / designWidth : 1;

/** Scales a design size to this device; `factor` 0 leaves it as it is. */
export function ms(size: number, factor = 1) {
  return size + (scale * size - size) * factor;
}
