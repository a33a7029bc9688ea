import './fonts.css';
import { currentLanguage, onLanguageChange } from '@/localization/i18n';
import { errorReporting } from '@/platform/errorReporting';
import { keys } from '@/utils/collections';
import { FONTS } from './fonts';

interface Letters extends Record<keyof typeof FONTS, string> {
  /** Addresses of the files that the style sheets name. */
  files: Record<string, string>;
}

/** Languages whose letters the app's own face lacks, with the style sheets of one that has them. */
const further: Partial<Record<string, () => Promise<Letters>>> = {
  ja: () => import('./letters/japanese').then(({ japanese }) => japanese),
  th: () => import('./letters/thai').then(({ thai }) => thai),
};

const added = new Set<string>();

/** Adds the letters to the app's families, behind the letters that these have already. */
async function addLetters(language: string) {
  const fetch = further[language];
  if (!fetch || added.has(language)) return;
  added.add(language);
  try {
    const letters = await fetch();
    const sheet = document.createElement('style');
    const addressOf = (name: string) =>
      Object.entries(letters.files).find(([path]) => path.endsWith(`/${name}`))?.[1];
    sheet.textContent = keys(FONTS)
      .map((face) =>
        letters[face]
          .replace(/font-family: [^;]+/g, `font-family: "${FONTS[face]}"`)
          .replace(
            /src: url\(\.\/files\/([^)]+)\)[^;]+/g,
            (_, name) => `src: url(${addressOf(name)})`,
          ),
      )
      .join('\n');
    // Of two faces with one letter the later counts.
    document.head.prepend(sheet);
  } catch (error) {
    added.delete(language);
    errorReporting.captureException(error);
  }
}

/** For the names of the languages, each in its own letters. */
export function loadEveryLetter() {
  keys(further).forEach(addLetters);
}

/** The browser fetches each face when a letter of it is drawn. */
export async function loadFonts(): Promise<void> {
  onLanguageChange(() => addLetters(currentLanguage()));
  addLetters(currentLanguage());
}
