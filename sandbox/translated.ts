import { arabic } from './arabic.ts';
import { paymentText } from './payments/translations.ts';

function translate(text: string, language: string): string | undefined {
  // A wallet is named after its currency, a card after its last digits.
  const [, currency = 'USD'] = /^Wallet ([A-Z]+)$/.exec(text) ?? [];
  if (currency !== 'USD') return translate('Wallet USD', language)?.replace('USD', currency);
  const [, digits] = /^Bank card( .+)$/.exec(text) ?? [];
  if (digits) return translate('Bank card', language)?.concat(digits);
  return language === 'ar' ? arabic[text] : paymentText(text, language);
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
