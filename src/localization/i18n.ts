import { createInstance, type i18n } from 'i18next';
import { useSyncExternalStore } from 'react';
import { AppModuleManager } from '@/platform/AppModuleManager';
import { firstScreen } from '@/platform/firstScreen';
import { defaultStore } from '@/platform/keyValueStore';
import { log } from '@/platform/log';
import { layout, restartApp } from '@/platform/restart';
import { isProduction, settings } from '@/settings';
import { isolateInterpolation, isRtlLanguage, keepSigns } from './direction';
import { finNativeLanguageByCode } from './nativeLanguages';
import {
  english,
  supportedLocales,
  type TranslationDictionary,
  type TranslationKey,
} from './supportedLocales';
import { getCachedOtaTranslations, normalizeLang, syncCrowdinOta } from './syncCrowdinOta';

export type { TranslationKey };
export type TranslationValues = Record<string, string | number>;

/** Absent until the start-up has chosen the language. */
let runtime: i18n | undefined;

const loadListeners: ((communicationLanguage: string) => void)[] = [];

/** Hears, each time a language is loaded, in which language the customer wants to be written to. */
export function onLanguageLoaded(listener: (communicationLanguage: string) => void) {
  loadListeners.push(listener);
}

/** Languages whose texts could not be fetched. Until their next choice they read English. */
const missing = new Set<string>();

async function loadLanguage(code: string): Promise<TranslationDictionary> {
  const load = supportedLocales[code];
  const fallBack = () => {
    missing.add(code);
    return english;
  };
  const dictionary = load ? await load().catch(fallBack) : english;
  const corrected = getCachedOtaTranslations(code);
  const communicationLanguage = defaultStore.getString('communicationLanguage') || code;
  for (const listener of loadListeners) listener(communicationLanguage);
  log('🍓[i18n.changeLocale]', code, finNativeLanguageByCode(code.toLowerCase()) ?? 'en_US');
  return corrected ? { ...dictionary, ...corrected } : dictionary;
}

async function startRuntime(language: string) {
  const next = createInstance();
  next.use({ type: 'backend', callbackApi: false, read: loadLanguage });
  next.use({
    type: 'formatter',
    init() {},
    add() {},
    addCached() {},
    format: (value: unknown, _format?: string, code?: string) => isolateInterpolation(value, code),
  });
  await next.init({
    lng: language,
    fallbackLng: 'en',
    initAsync: false,
    // Any character may stand in a key.
    keySeparator: false,
    nsSeparator: false,
    ignoreJSONStructure: false,
    returnEmptyString: false,
    interpolation: { escapeValue: false, alwaysFormat: true },
    missingInterpolationHandler: () => '',
  });
  next.on('languageChanged', redraw);
  runtime = next;
  redraw();
}

function hotApplyOtaInBackground(language: string) {
  syncCrowdinOta(language, (code, strings) => {
    runtime?.addResourceBundle(code, 'translation', strings, true, true);
    redraw();
  }).catch(() => {});
}

export function applyLayoutDirection(language: string) {
  layout.setRtl(isRtlLanguage(language));
}

async function deviceLanguage() {
  const { code } = await AppModuleManager.getCurrentLocale();
  return code in supportedLocales ? code : 'en';
}

/** Chooses the language of this run. Never resolves when the app has to restart for it. */
export async function setDefaultLanguage() {
  const stored = defaultStore.getString('language');
  const language = stored && stored in supportedLocales ? stored : await deviceLanguage();
  if (!defaultStore.getString('communicationLanguage')) {
    defaultStore.set('communicationLanguage', language);
  }
  log('🍓[Index.setDefaultLanguage]', language);
  defaultStore.set('language', language);
  const isRtl = stored ? isRtlLanguage(stored) : layout.isRtl();
  applyLayoutDirection(language);
  if (isRtl !== isRtlLanguage(language)) {
    restartApp();
    await new Promise(() => {});
  }
  await startRuntime(language);
  // Earlier corrections are in use already; newer ones must not hold the first screen up.
  firstScreen.after(() => hotApplyOtaInBackground(language));
}

/** False without a line to fetch the texts of a language by. */
export async function fetchTexts(language: string) {
  try {
    await supportedLocales[language]?.();
    return true;
  } catch {
    return false;
  }
}

export function changeLanguage(language: string) {
  runtime?.changeLanguage(language);
  if (missing.delete(language)) runtime?.reloadResources([language]).then(redraw);
  hotApplyOtaInBackground(language);
}

export const currentLanguage = () => normalizeLang(runtime?.language ?? 'en');

/** Whether a text that may be a key is one. */
export function hasTranslation(key: string): key is TranslationKey {
  return Object.hasOwn(english, key) && english[key] !== '';
}

type Lookup = (key: TranslationKey, values?: TranslationValues) => string;

/** How texts name the broker's public site. */
const site = 'https://velmora.test';

function textOf(key: string, values?: TranslationValues, missing?: string) {
  const text = runtime?.t(key, { replace: values, defaultValue: missing, nest: false });
  const known = text || (hasTranslation(key) && english[key]) || key;
  const filled = known.replaceAll(site, settings.endpoints.prod.webView);
  return isRtlLanguage(runtime?.language) ? keepSigns(filled) : filled;
}

export const translate: Lookup = (key, values) => textOf(key, values);

/** For what comes as data, or fails to: a backend's code, or a title that is a key or a finished text. */
export const translateText = (keyOrText = '') => textOf(keyOrText);

function createLookup(): Lookup {
  const find: Lookup = (key, values) => textOf(key, values, isProduction() ? key : `!!${key}`);
  // Each drawing asks for the same texts again, and finding one takes the runtime long.
  const found = new Map<TranslationKey, string>();
  return (key, values) => {
    if (values) return find(key, values);
    const text = found.get(key) ?? find(key);
    found.set(key, text);
    return text;
  };
}

let lookup = createLookup();
const views = new Set<() => void>();

/** A new lookup is what tells the views that hold the old one. */
function redraw() {
  layout.setLanguage(currentLanguage());
  lookup = createLookup();
  for (const view of views) view();
}

/** Returns the end of the subscription. */
export function onLanguageChange(view: () => void) {
  views.add(view);
  return () => views.delete(view);
}

/** `translate` for a view: it is drawn again when the language or its texts change. */
export const useAppTranslation = () => useSyncExternalStore(onLanguageChange, () => lookup);
