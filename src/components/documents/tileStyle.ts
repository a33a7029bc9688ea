import type { ViewStyle } from 'react-native';
import { ms, sizes } from '@/theme';

/** Two tiles to a row. */
export function tileStyle(): ViewStyle {
  const side = (sizes.screenWidth - ms(48)) / 2;
  return {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: ms(16),
    borderRadius: ms(4),
  };
}
