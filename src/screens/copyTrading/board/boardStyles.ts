import { StyleSheet } from 'react-native';
import { tabScreenContentPaddingBottom } from '@/components/screen/tabScreenInsets';
import { ms } from '@/theme';

/** Every list of the board. */
export const boardStyles = StyleSheet.create({
  content: {
    gap: ms(12),
    paddingHorizontal: ms(16),
    paddingTop: ms(16),
    paddingBottom: ms(16) + tabScreenContentPaddingBottom,
  },
});
