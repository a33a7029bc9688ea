import ar from './dictionaries/ar.json' with { type: 'json' };
import es from './dictionaries/es.json' with { type: 'json' };
import fr from './dictionaries/fr.json' with { type: 'json' };
import id from './dictionaries/id.json' with { type: 'json' };
import ja from './dictionaries/ja.json' with { type: 'json' };
import ms from './dictionaries/ms.json' with { type: 'json' };
import pt from './dictionaries/pt.json' with { type: 'json' };
import sw from './dictionaries/sw.json' with { type: 'json' };
import th from './dictionaries/th.json' with { type: 'json' };
import uz from './dictionaries/uz.json' with { type: 'json' };
import vi from './dictionaries/vi.json' with { type: 'json' };

/** What customers read of the backend. Texts that the app compares are left out. */
const dictionaries = new Map(
  Object.entries({ ar, es, fr, id, ja, ms, pt, sw, th, uz, vi }).map(([language, texts]) => [
    language,
    new Map(Object.entries(texts)),
  ]),
);

/** The texts with values in them. A value has no small letters. */
const forms = Object.keys(ar)
  .filter((text) => text.includes('{{'))
  .map((text) => {
    const pattern = text.replace(/[$.]/g, '\\$&').replace(/{{(\w+)}}/g, '(?<$1>[^a-z]+)');
    return { text, pattern: new RegExp(`^${pattern}$`) };
  });

function translate(text: string, language: string) {
  const form = forms.find(({ pattern }) => pattern.test(text));
  const values = form?.pattern.exec(text)?.groups;
  const translation = dictionaries.get(language)?.get(form?.text ?? text);
  return translation?.replace(/{{(\w+)}}/g, (_, name) => values?.[name] ?? '');
}

/** An answer in the language of the app that asked. */
export async function translated(answer: Response, language = 'en') {
  const isText = answer.headers.get('content-type')?.startsWith('application/json');
  if (language === 'en' || !isText) return answer;
  const json = await answer.text();
  const translation = json.replace(
    /"((?:[^"\\]|\\.)*)"/g,
    (quoted, text) => JSON.stringify(translate(text, language)) ?? quoted,
  );
  return new Response(translation, answer);
}
