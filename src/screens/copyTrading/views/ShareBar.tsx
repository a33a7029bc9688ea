import { StyleSheet, View } from 'react-native';
import { appTheme, type ColorName, ms } from '@/theme';

interface ShareBarProps {
  /** From 0 to 1. */
  share: number;
  color: ColorName;
  restColor: ColorName;
}

/** How two parts share a whole. */
export const ShareBar = ({ share, color, restColor }: ShareBarProps) => (
  <View style={[styles.bar, { backgroundColor: appTheme.color(restColor) }]}>
    <View style={{ width: `${share * 100}%`, backgroundColor: appTheme.color(color) }} />
  </View>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: ms(12), borderRadius: ms(4), overflow: 'hidden' },
});
