import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { appTheme, ms, sizes } from '@/theme';

/** Stays under a long page, with the button that it is about. */
export const BottomBar = ({ children }: PropsWithChildren) => (
  <View style={styles.bar}>{children}</View>
);

const styles = StyleSheet.create({
  bar: {
    gap: ms(12),
    minHeight: ms(68) + sizes.safeAreaBottom,
    paddingTop: ms(12),
    paddingHorizontal: ms(16),
    paddingBottom: ms(12) + sizes.safeAreaBottom,
    borderWidth: 1,
    borderBottomWidth: 0,
    borderColor: appTheme.colors.gray400,
    borderTopStartRadius: ms(16),
    borderTopEndRadius: ms(16),
    backgroundColor: appTheme.colors.white,
  },
});
