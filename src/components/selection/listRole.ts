import { Platform } from 'react-native';

/** Makes a list one choice of several options. Phones know no such role. */
export const listRole: object = Platform.OS === 'web' ? { role: 'listbox' } : {};
