import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export const device = {
  /** Code of the language that the device prefers. */
  language: () => getLocales()[0]?.languageCode ?? '',
  /** Two-letter country of the device. */
  country: () => getLocales()[0]?.regionCode ?? undefined,
  osVersion: () => String(Platform.Version),
};
