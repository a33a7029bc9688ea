import { environment } from '@/settings';
import en from './dictionaries/en.json';

export type TranslationKey = keyof typeof en;
export type TranslationDictionary = Record<string, string>;

/** The reference: holds every key and answers for every other language. */
export const english: TranslationDictionary = en;

type Loader = () => Promise<TranslationDictionary>;

const loadEnglish: Loader = async () => english;

/** The languages that this build offers. One without a dictionary of its own shows English. */
export const supportedLocales: Record<string, Loader> = {
  ...(environment.isArabicEnabled && {
    ar: async () => (await import('./dictionaries/ar.json')).default,
  }),
  en: loadEnglish,
  es: loadEnglish,
  fr: loadEnglish,
  id: loadEnglish,
  in: loadEnglish,
  ja: loadEnglish,
  ms: loadEnglish,
  pt: loadEnglish,
  ...(environment.isSwahiliEnabled && { sw: loadEnglish }),
  th: loadEnglish,
  vi: loadEnglish,
  uz: loadEnglish,
};
