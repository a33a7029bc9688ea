import { IBMPlexSansArabic_400Regular } from '@expo-google-fonts/ibm-plex-sans-arabic/400Regular';
import { IBMPlexSansArabic_500Medium } from '@expo-google-fonts/ibm-plex-sans-arabic/500Medium';
import { IBMPlexSansArabic_700Bold } from '@expo-google-fonts/ibm-plex-sans-arabic/700Bold';
import { Manrope_400Regular } from '@expo-google-fonts/manrope/400Regular';
import { Manrope_500Medium } from '@expo-google-fonts/manrope/500Medium';
import { Manrope_700Bold } from '@expo-google-fonts/manrope/700Bold';
import { loadAsync } from 'expo-font';
import { isRtlLayout } from '@/localization/direction';
import { FONTS } from './fonts';

const latin = {
  [FONTS.regular]: Manrope_400Regular,
  [FONTS.medium]: Manrope_500Medium,
  [FONTS.bold]: Manrope_700Bold,
};

// A phone takes one file a family, and Manrope has no Arabic letters.
const arabic = {
  [FONTS.regular]: IBMPlexSansArabic_400Regular,
  [FONTS.medium]: IBMPlexSansArabic_500Medium,
  [FONTS.bold]: IBMPlexSansArabic_700Bold,
};

/** A phone has the letters of every language. */
export function loadEveryLetter() {}

export function loadFonts(): Promise<void> {
  return loadAsync(isRtlLayout() ? arabic : latin);
}
