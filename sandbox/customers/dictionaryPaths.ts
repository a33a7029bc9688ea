/*
 * Tells the app, without a customer's sign-in being read, which countries and languages there are.
 */
import type { CountriesAnswer, ProductLanguagesAnswer } from '../../src/core/api/types.ts';
import { openFamily } from '../families.ts';
import { countriesIn } from './countries.ts';

export const dictionary = openFamily('/dictionary/v1');

const languages = ['en', 'ar', 'es', 'fr', 'id', 'ja', 'ms', 'pt', 'sw', 'th', 'vi', 'uz'];

dictionary.get('/countries', (context) => {
  const { forbiddenCountries } = context.get('world').switches;
  // A missing or unlisted language falls back to English.
  const asked = context.req.header('x-user-language') ?? 'en';
  // Pairs keyed by alpha-3 code; the object made from them keeps the order of the names that
  // countriesIn sorted by.
  const countries = countriesIn(languages.includes(asked) ? asked : 'en').map((country) => [
    country.A3,
    { ...country, isForbidden: forbiddenCountries.includes(country.A3) },
  ]);
  return context.json<CountriesAnswer>({ countries: Object.fromEntries(countries) });
});

dictionary.get('/languages-by-products', (context) =>
  context.json<ProductLanguagesAnswer>({ items: [{ product: 'velmora', languages }] }),
);
