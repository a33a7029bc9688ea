import { Dimensions } from 'react-native';

const designWidth = 375;
const widestScaled = 412;

const { width, height } = Dimensions.get('window');
const shortSide = Math.min(width, height);
const scale = shortSide <= widestScaled ? shortSide / designWidth : 1;

/** Scales a design size to this device; `factor` 0 leaves it as it is. */
export function ms(size: number, factor = 1) {
  return size + (scale * size - size) * factor;
}
