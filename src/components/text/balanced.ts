import type { TextStyle } from 'react-native';

/** Lines of much the same length, for centred texts; only browsers know it. */
export const balanced = { textWrap: 'balance' } as TextStyle;
