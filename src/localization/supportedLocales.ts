import { environment, settings } from '@/settings';
import en from './dictionaries/en.json';

export type TranslationKey = keyof typeof en;
export type TranslationDictionary = Record<string, string>;

const site = 'https://velmora.test';

/** Texts name the broker's public site by its own address; this puts the configured one there. */
export function withConfiguredSite(texts: TranslationDictionary) {
  const configured = settings.endpoints.prod.webView;
  const result: TranslationDictionary = Object.create(null);
  for (const [key, text] of Object.entries(texts)) result[key] = text.replaceAll(site, configured);
  return result;
}

/** The reference: holds every key and answers for every other language. */
export const english = withConfiguredSite(en);

type Loader = () => Promise<TranslationDictionary>;

const load = (dictionary: Promise<{ default: TranslationDictionary }>) =>
  dictionary.then((module) => withConfiguredSite(module.default));

const loadEnglish: Loader = async () => english;

/** The languages that this build offers. One without a dictionary of its own shows English. */
export const supportedLocales: Record<string, Loader> = {
  ...(environment.isArabicEnabled && { ar: () => load(import('./dictionaries/ar.json')) }),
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
