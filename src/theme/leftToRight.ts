import { Platform, type ViewStyle } from 'react-native';
import { appDirection } from '@/localization/direction';

/** A row of digits, which run from left to right in every language. */
export const leftToRight = (): ViewStyle => ({
  flexDirection: appDirection() === 'rtl' ? 'row-reverse' : 'row',
});

/** For what is placed by left and right: a mirrored phone turns them over, a browser never does. */
export const unmirrored: ViewStyle | undefined =
  Platform.OS === 'web' ? undefined : { direction: 'ltr' };
