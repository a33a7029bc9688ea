/*
 * Lists, reads and writes the JSON dictionaries of the app's languages. Reading ends the whole
 * process if a file can't be parsed or has a key twice, so callers need no error handling. Writing
 * indents by two spaces, which the search for double keys relies on.
 */
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const folder = fileURLToPath(new URL('../src/localization/dictionaries/', import.meta.url));

export const fileNames = readdirSync(folder).filter((file) => file.endsWith('.json'));

export function readDictionary(file) {
  const source = readFileSync(folder + file, 'utf8');
  try {
    const dictionary = JSON.parse(source);
    // Merging two changes of one text may leave both lines, of which only the last would count.
    const keys = source.match(/^ {2}"(?:[^"\\]|\\.)*"(?=:)/gm) ?? [];
    // indexOf finds a key's first place, so a smaller number than its own marks a repeat.
    const twice = keys.find((key, index) => keys.indexOf(key) < index);
    if (twice) throw new Error(`${twice.trim()} stands twice`);
    return dictionary;
  } catch (error) {
    console.error(`${file}: ${error.message}`);
    process.exit(1);
  }
}

export const writeDictionary = (file, dictionary) =>
  writeFileSync(folder + file, `${JSON.stringify(dictionary, null, 2)}\n`);
