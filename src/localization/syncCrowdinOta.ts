import { openStore } from '@/platform/keyValueStore';
import { settings } from '@/settings';
import type { TranslationDictionary } from './supportedLocales';

interface Manifest {
  timestamp?: number;
  /** Files by content key, which is a language code or is explained by the mapping. */
  content?: Record<string, string[]>;
  language_mapping?: Record<string, { two_letters_code?: string }>;
}

const store = openStore('crowdin-ota');

const isEnabled = () => settings.crowdinOta.hash !== '';

export function normalizeLang(code: string) {
  const language = code.toLowerCase();
  return language === 'in' ? 'id' : language;
}

export const buildContentUrl = (hash: string, path: string, timestamp?: number) =>
  `${settings.crowdinOta.cdn}/${hash}${path}?timestamp=${timestamp ?? ''}`;

export function resolveContentKey(manifest: Manifest, code: string) {
  const language = normalizeLang(code);
  const { content = {}, language_mapping: mapping = {} } = manifest;
  if (content[language]) return language;
  return Object.keys(content).find((key) => mapping[key]?.two_letters_code === language);
}

/** The texts of a string file; nothing when it is no such file. */
function textsOf(file: unknown): TranslationDictionary | undefined {
  if (typeof file !== 'object' || file === null || Array.isArray(file)) return undefined;
  const texts: TranslationDictionary = Object.create(null);
  for (const [key, text] of Object.entries(file)) if (typeof text === 'string') texts[key] = text;
  return texts;
}

async function fetchJson(url: string): Promise<unknown> {
  try {
    const response = await fetch(url);
    return response.ok ? await response.json() : undefined;
  } catch {
    return undefined;
  }
}

async function fetchLangStrings(paths: string[], timestamp?: number) {
  const strings: TranslationDictionary = Object.create(null);
  let isComplete = true;
  for (const path of paths) {
    const url = buildContentUrl(settings.crowdinOta.hash, path, timestamp);
    const texts = textsOf(await fetchJson(url));
    if (texts) Object.assign(strings, texts);
    else isComplete = false;
  }
  return { strings, isComplete };
}

/** The corrected texts of a language that an earlier download left on this device. */
export function getCachedOtaTranslations(code: string) {
  const stored = isEnabled() && store.getString(`lang_${normalizeLang(code)}`);
  if (!stored) return undefined;
  try {
    return textsOf(JSON.parse(stored));
  } catch {
    return undefined;
  }
}

function keep(language: string, strings: TranslationDictionary, version?: number) {
  try {
    store.set(`lang_${language}`, JSON.stringify(strings));
    if (version === undefined) {
      store.delete(`ts_${language}`);
    } else {
      store.set(`ts_${language}`, version);
      store.set('manifest_ts', version);
    }
  } catch {
    // A full device shows the texts in this run and fetches them again in the next.
  }
}

/** Fetches texts that were corrected after the release, and hands over what is new. */
export async function syncCrowdinOta(
  code: string,
  receive?: (code: string, strings: TranslationDictionary) => void,
) {
  if (!isEnabled()) return;
  const { cdn, hash } = settings.crowdinOta;
  const manifest = (await fetchJson(`${cdn}/${hash}/manifest.json`)) as Manifest | undefined;
  const contentKey = manifest && resolveContentKey(manifest, code);
  if (!contentKey) return;

  const language = normalizeLang(code);
  const version = manifest.timestamp ?? 0;
  if (store.getNumber(`ts_${language}`) === version && getCachedOtaTranslations(code)) return;

  const paths = manifest.content?.[contentKey] ?? [];
  const { strings, isComplete } = await fetchLangStrings(paths, manifest.timestamp);
  if (Object.keys(strings).length === 0) return;
  // Without a version the next start asks again, and gets the file that was missing.
  keep(language, strings, isComplete ? version : undefined);
  receive?.(code, strings);
}
