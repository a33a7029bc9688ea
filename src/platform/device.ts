import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export const device = {
  /** Code of the language that the device prefers. */
  language() {
    const code = getLocales()[0]?.languageCode ?? '';
    // Android's old code of Indonesian.
    return code === 'in' ? 'id' : code;
  },
  /** Two-letter country of the device. */
  country: () => getLocales()[0]?.regionCode ?? undefined,
  osVersion: () => String(Platform.Version),
};
