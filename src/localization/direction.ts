import { defaultStore } from '@/platform/keyValueStore';
import { layout } from '@/platform/restart';

export function isRtlLanguage(code?: string) {
  return code === 'ar';
}

let directionOfRun: 'rtl' | 'ltr' | undefined;

/** Whether the interface runs right to left, by the stored language, else by the system. */
export function isRtlLayout() {
  if (directionOfRun && layout.isChangedElsewhere()) return directionOfRun === 'rtl';
  const language = defaultStore.getString('language');
  return language ? isRtlLanguage(language) : layout.isRtl();
}

/** Where texts and numbers at the end of a row are aligned. */
export const textAlignEnd = () => (isRtlLayout() ? 'left' : 'right');

/** The direction this run is laid out in; another one needs a restart. */
export function appDirection() {
  directionOfRun ??= isRtlLayout() ? 'rtl' : 'ltr';
  return directionOfRun;
}

export const inputTextAlign = () => (appDirection() === 'rtl' ? 'right' : 'left');

const isolate = (text: string) => `\u2066${text}\u2069`;

const firstLetter =
  /(?<rtl>[\u0590-\u08ff\ufb1d-\ufdff\ufe70-\ufeff])|[A-Za-z\u00c0-\u02af\u0370-\u052f\u0e00-\u0e7f\u1e00-\u1fff\u3040-\u30ff\u3400-\u9fff\uac00-\ud7af]/;

export const startsRtl = (text: string) => Boolean(firstLetter.exec(text)?.groups?.rtl);

/** Keeps an amount, a percentage or a code readable inside right-to-left text. */
export function ltrIsolate(text: string): string;
export function ltrIsolate(text?: string): string | undefined;
export function ltrIsolate(text?: string) {
  return text ? isolate(text) : text;
}

/** An end that is empty is open. */
export const formatLtrRange = (from: string | number, to: string | number) =>
  isolate([from, to].filter((end) => end !== '').join(' - '));

// Safari before 16.4 can't look behind: the letter before is taken along.
const amount = /(^|[^\u2066\d.,$+-])([+-]?(?:\$\d|\d[\d.,]*%))/g;

/**
 * After Arabic letters a sign would change to the other side of its number: "$5" would read "5$". A
 * number that has been filled in takes its sign along.
 */
export function keepSigns(text: string) {
  const kept = text
    .replace(/([+-]?\$)\u2066/g, '\u2066$1')
    .replaceAll('\u2069%', '%\u2069')
    .replace(amount, '$1\u200e$2');
  // An amount at the beginning must not turn the whole line round.
  return startsRtl(kept) ? kept.replace(/^\u200e/, '\u200f\u200e') : kept;
}

/** Has a line that begins with a name run the way of the layout, whatever letters the name has. */
export const runByLayout = (text: string) => (isRtlLayout() ? `\u200f${text}` : text);

export function isolateUnlessRtl(text: string): string;
export function isolateUnlessRtl(text?: string): string | undefined;
export function isolateUnlessRtl(text?: string) {
  return text && !startsRtl(text) ? isolate(text) : text;
}

/** What goes into a translated text of the given language in place of a value: no record. */
export function isolateInterpolation(value: unknown, language?: string) {
  if (typeof value === 'object') return '';
  if (!isRtlLanguage(language)) return value;
  if (typeof value === 'number') return isolate(String(value));
  return typeof value === 'string' ? isolateUnlessRtl(value) : value;
}
