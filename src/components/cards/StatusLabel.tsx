import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText, appTheme, type ColorName, type FontName, ms } from '@/theme';

interface StatusLabelProps {
  text: string;
  ground: ColorName;
  color: ColorName;
  font?: FontName;
  style?: StyleProp<ViewStyle>;
}

/** How something stands, on a ground of its own colour. */
export const StatusLabel = ({ text, ground, color, font = 'f14w500', style }: StatusLabelProps) => (
  <View style={[styles.label, { backgroundColor: appTheme.color(ground) }, style]}>
    <AppText color={color} fontFamily={font}>
      {text}
    </AppText>
  </View>
);

const styles = StyleSheet.create({
  label: { paddingHorizontal: ms(8), paddingVertical: ms(2), borderRadius: ms(4) },
});
