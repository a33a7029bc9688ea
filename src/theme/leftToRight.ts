import type { ViewStyle } from 'react-native';
import { appDirection } from '@/localization/direction';

/** A row of digits, which run from left to right in every language. */
export const leftToRight = (): ViewStyle => ({
  flexDirection: appDirection() === 'rtl' ? 'row-reverse' : 'row',
});
