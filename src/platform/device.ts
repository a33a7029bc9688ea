import { getLocales } from 'expo-localization';
import { Platform } from 'react-native';

export const device = {
  /** Language codes of the device, preferred first. */
  languages: () => getLocales().map((locale) => locale.languageCode ?? ''),
  /** Two-letter country of the device. */
  country: () => getLocales()[0]?.regionCode ?? undefined,
  osVersion: () => String(Platform.Version ?? ''),
};
