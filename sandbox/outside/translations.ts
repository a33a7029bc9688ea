/*
 * Keeps corrected texts for each world and serves them from two sides: a form at the root
 * publishes one text at a time, and a manifest with its content files hands them out by language.
 * Both sides read the same Distribution, so a published text is in the next answer. The hash in
 * the paths is not looked at.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { refuse } from '../answers.ts';
import type { Env } from '../families.ts';
import { worldState } from '../world.ts';

interface Distribution {
  timestamp: number;
  /** Corrected texts by language, then by key. */
  languages: Map<string, Record<string, string>>;
}

const distributionOf = worldState(
  (): Distribution => ({ timestamp: Date.now(), languages: new Map() }),
);

/** Texts corrected after a release. The app fetches them at its start and on a change of language. */
export const translations = new Hono<Env>();

translations.get('/', (context) => {
  const { languages } = distributionOf(context.get('world'));
  return context.html(html`<!doctype html>
    <title>Corrected texts</title>
    <form method="post">
      <p><label>Language <input name="language" value="en" required></label></p>
      <p><label>Key <input name="key" required></label></p>
      <p><label>Text <textarea name="text" required></textarea></label></p>
      <button>Publish</button>
    </form>
    <pre>${JSON.stringify(Object.fromEntries(languages), null, 2)}</pre>`);
});

translations.post('/', async (context) => {
  const { language, key, text } = await context.req.parseBody<Record<string, string>>();
  if (!language || !key || !text) return context.text('Give language, key and text.', 400);
  const distribution = distributionOf(context.get('world'));
  // Merges into what the language already has: other keys stay, and a repeated key takes the newer
  // text. Browsers submit the line breaks of a textarea as \r\n, hence the replacement.
  distribution.languages.set(language, {
    ...distribution.languages.get(language),
    [key]: text.replaceAll('\r\n', '\n'),
  });
  // Adding one gives each publication a new timestamp, even two within the same millisecond.
  distribution.timestamp += 1;
  // A 303 makes the browser load the form with GET, so a reload doesn't publish again.
  return context.redirect(context.req.path, 303);
});

translations.get('/:hash/manifest.json', (context) => {
  const { timestamp, languages } = distributionOf(context.get('world'));
  // Each language gets a list with one file: 'ar' gives ['/content/ar.json'], whose name the route
  // below turns back into 'ar'.
  const content = [...languages.keys()].map((language) => [
    language,
    [`/content/${language}.json`],
  ]);
  return context.json({ timestamp, content: Object.fromEntries(content), language_mapping: {} });
});

translations.get('/:hash/content/:file', (context) => {
  const language = context.req.param('file').replace(/\.json$/, '');
  const texts = distributionOf(context.get('world')).languages.get(language);
  return texts ? context.json(texts) : refuse(404, 'No texts of this language were corrected.');
});
