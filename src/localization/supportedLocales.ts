import { environment } from '@/settings';
import en from './dictionaries/en.json';

export type TranslationKey = keyof typeof en;
export type TranslationDictionary = Record<string, string>;

/** The reference: holds every key and answers for every other language. */
export const english: TranslationDictionary = en;

type Loader = () => Promise<TranslationDictionary>;

const indonesian: Loader = async () => (await import('./dictionaries/id.json')).default;

/** The languages that this build offers. Each is fetched when it is first chosen. */
export const supportedLocales: Record<string, Loader> = {
  ...(environment.isArabicEnabled && {
    ar: async () => (await import('./dictionaries/ar.json')).default,
  }),
  en: async () => english,
  es: async () => (await import('./dictionaries/es.json')).default,
  fr: async () => (await import('./dictionaries/fr.json')).default,
  id: indonesian,
  in: indonesian,
  ja: async () => (await import('./dictionaries/ja.json')).default,
  ms: async () => (await import('./dictionaries/ms.json')).default,
  pt: async () => (await import('./dictionaries/pt.json')).default,
  ...(environment.isSwahiliEnabled && {
    sw: async () => (await import('./dictionaries/sw.json')).default,
  }),
  th: async () => (await import('./dictionaries/th.json')).default,
  vi: async () => (await import('./dictionaries/vi.json')).default,
  uz: async () => (await import('./dictionaries/uz.json')).default,
};
