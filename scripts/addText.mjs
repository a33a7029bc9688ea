// npm run text: puts an English text into every dictionary. Where it waits for its translation it is
// empty, and the app shows the English.
import { parseArgs } from 'node:util';
import { fileNames, readDictionary, writeDictionary } from './dictionaries.mjs';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { after: { type: 'string' } },
});
const [key, text] = positionals;
const { after } = values;

function fail(message) {
  console.error(message);
  process.exit(1);
}

if (!key || !text || !after) fail('npm run text -- <key> "<English text>" --after <its neighbour>');
const english = readDictionary('en.json');
if (key in english) fail(`"${key}" exists`);
if (!(after in english)) fail(`"${after}" doesn't exist`);

for (const file of fileNames) {
  const texts = Object.entries(readDictionary(file));
  const place = texts.findIndex(([name]) => name === after) + 1;
  texts.splice(place, 0, [key, file === 'en.json' ? text.replaceAll('\\n', '\n') : '']);
  writeDictionary(file, Object.fromEntries(texts));
}
