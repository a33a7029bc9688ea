import { environment } from '@/settings';

/** The phone's locales in which the app can be shown. Indonesian goes by two codes. */
export const supportedNativeLanguages = [
  'en_US',
  'es_ES',
  'fr_FR',
  'id_ID',
  'in_ID',
  'ja_JP',
  'ms_MY',
  'pt_PT',
  ...(environment.isSwahiliEnabled ? ['sw_TZ'] : []),
  'th_TH',
  'uz_UZ',
  'vi_VN',
  ...(environment.isArabicEnabled ? ['ar_AE'] : []),
];

export const finNativeLanguageByCode = (code: string) =>
  supportedNativeLanguages.find((id) => id.startsWith(code));
