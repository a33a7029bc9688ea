// Compares every dictionary with the English one: keys and their order, placeholders, markup, links.
import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const folder = fileURLToPath(new URL('../src/localization/dictionaries/', import.meta.url));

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

function marksOf(text) {
  const marks = [];
  let rest = text;
  for (const [form, mark] of forms) {
    rest = rest.replace(form, (...match) => {
      marks.push(mark(...match));
      return ' ';
    });
  }
  return marks;
}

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
  if (at >= 0) faults.push(`"${keys[at]}" stands where English has "${wanted[at]}"`);

  for (const key of wanted) {
    const text = dictionary[key];
    if (text === undefined) continue;
    if (typeof text !== 'string') {
      faults.push(`"${key}" is no text`);
      continue;
    }
    if (!text && english[key]) faults.push(`"${key}" is empty`);
    const [own, reference] = [marksOf(text), marksOf(english[key])];
    const lacks = without(reference, own);
    const adds = without(own, reference);
    if (lacks.length > 0) faults.push(`"${key}" lacks ${lacks.join(' ')}`);
    if (adds.length > 0) faults.push(`"${key}" has ${adds.join(' ')}, English has not`);
  }
  return faults;
}

const read = (file) => {
  try {
    return JSON.parse(readFileSync(folder + file, 'utf8'));
  } catch (error) {
    console.error(`${file}: ${error.message}`);
    process.exit(1);
  }
};

const english = read('en.json');
const files = readdirSync(folder).filter((file) => file.endsWith('.json'));
for (const file of files) {
  for (const fault of faultsOf(read(file), english)) {
    console.error(`${file}: ${fault}`);
    process.exitCode = 1;
  }
}
if (!process.exitCode)
  console.log(`${files.length} dictionaries agree on ${Object.keys(english).length} keys`);
