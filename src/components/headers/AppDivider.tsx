import { type StyleProp, View, type ViewStyle } from 'react-native';
import { appTheme, type ColorName, ms } from '@/theme';

interface AppDividerProps {
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
}

export function AppDivider({ color = 'gray200', style }: AppDividerProps) {
  return (
    <View
      style={[{ width: '100%', height: ms(1), backgroundColor: appTheme.color(color) }, style]}
    />
  );
}
