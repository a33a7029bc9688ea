// Compares every dictionary with the English one: keys and their order, placeholders, markup, links.
// Lists what waits for its translation.
import { fileNames, readDictionary } from './dictionaries.mjs';

/** What a text shares with its translations. What one form has taken is gone for the next. */
const forms = [
  [/{{\s*(.+?)\s*}}/g, (_, name) => `{{${name}}}`],
  [/%\w+%/g, (whole) => whole],
  [
    /_\((.*?)\)\[[^\]]*\](?:\((.*?)\))?/g,
    (_, style, link) => `_(${style})[…]${link ? `(${link})` : ''}`,
  ],
  [/\[[^\]]*\]\((.*?)\)/g, (_, link) => `[…](${link})`],
  [/\[[^\]]*\]/g, () => '[…]'],
  [/\*\*.+?\*\*/gs, () => '**…**'],
];

/**
 * Takes the forms in their order, so marks come grouped by form and not by their place in the
 * text: "[{{ a }}] {{ b }}" gives "{{a}}", "{{b}}" and then "[…]".
 */
function marksOf(text) {
  const marks = [];
  let rest = text;
  for (const [form, mark] of forms) {
    rest = rest.replace(form, (...match) => {
      marks.push(mark(...match));
      // The space keeps something between the asterisks of "**{{ sum }}**": with nothing left
      // there, the bold form would no longer match.
      return ' ';
    });
  }
  return marks;
}

/**
 * Each mark in `others` cancels one equal mark and is then used up, so counts matter: two
 * "{{sum}}" against one leave one. The copy keeps the caller's list whole for the comparison the
 * other way round.
 */
function without(marks, others) {
  const left = [...others];
  return marks.filter((mark) => {
    const at = left.indexOf(mark);
    if (at >= 0) left.splice(at, 1);
    return at < 0;
  });
}

function faultsOf(dictionary, english) {
  const faults = [];
  const keys = Object.keys(dictionary);
  const wanted = Object.keys(english);
  const missing = wanted.filter((key) => !(key in dictionary));
  for (const key of missing) faults.push(`"${key}" is missing`);
  // Keys of its own may follow after the English ones.
  const at = missing.length > 0 ? -1 : wanted.findIndex((key, index) => key !== keys[index]);
  // Tells only the first key out of place, and only if none is missing, since a gap would shift
  // every key after it.
  if (at >= 0) faults.push(`"${keys[at]}" stands where English has "${wanted[at]}"`);

  for (const key of wanted) {
    const text = dictionary[key];
    if (text === undefined) continue;
    if (typeof text !== 'string') {
      faults.push(`"${key}" is no text`);
      continue;
    }
    // An empty text is no fault here: it waits for its translation and is listed at the end.
    if (!text) continue;
    const [own, reference] = [marksOf(text), marksOf(english[key])];
    const lacks = without(reference, own);
    const adds = without(own, reference);
    if (lacks.length > 0) faults.push(`"${key}" lacks ${lacks.join(' ')}`);
    if (adds.length > 0) faults.push(`"${key}" has ${adds.join(' ')}, English has not`);
  }
  return faults;
}

const english = readDictionary('en.json');
const untranslated = new Map();
for (const file of fileNames) {
  const dictionary = readDictionary(file);
  for (const fault of faultsOf(dictionary, english)) {
    console.error(`${file}: ${fault}`);
    // Sets the code without leaving, so that the faults of the remaining dictionaries are still
    // printed.
    process.exitCode = 1;
  }
  for (const [key, text] of Object.entries(english)) {
    // Where English itself is empty, there is nothing to translate.
    if (!text || dictionary[key] !== '') continue;
    untranslated.set(key, [...(untranslated.get(key) ?? []), file.replace('.json', '')]);
  }
}

if (!process.exitCode)
  console.log(`${fileNames.length} dictionaries agree on ${Object.keys(english).length} keys`);
if (untranslated.size > 0) console.log(`${untranslated.size} texts are untranslated:`);
for (const [key, languages] of untranslated)
  console.log(`  ${key} (${languages.join(' ')}): ${JSON.stringify(english[key])}`);
