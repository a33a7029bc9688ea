import { View } from 'react-native';
import { sizes } from './sizes';

/** Takes sizes that are already scaled. */
export function Spacer({ horizontal, vertical }: { horizontal?: number; vertical?: number }) {
  return <View style={{ width: horizontal, height: vertical }} />;
}

export function FlexSpace({ minHeight }: { minHeight?: number }) {
  return <View style={{ flex: 1, minHeight }} />;
}

export function SafeAreaSpacer({ type }: { type: 'top' | 'bottom' }) {
  return <View style={{ height: type === 'top' ? sizes.safeAreaTop : sizes.safeAreaBottom }} />;
}
