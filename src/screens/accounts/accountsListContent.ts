import type { ViewStyle } from 'react-native';
import { ms, sizes } from '@/theme';

/** The content of a list of account or wallet cards. */
export const accountsListContent: ViewStyle = {
  flexGrow: 1,
  gap: ms(16),
  padding: ms(16),
  paddingBottom: sizes.safeAreaBottom || ms(16),
};
