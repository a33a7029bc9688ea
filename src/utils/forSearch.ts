// Accents, and the hamzas and short vowels of Arabic
const marks = /[\u0300-\u036f\u064b-\u0655\u0670]/g;

/** A text as a search compares it: many type neither the marks of a letter nor its case. */
export const forSearch = (text: string) =>
  text.normalize('NFD').replace(marks, '').trim().toLowerCase();

/** Those numbers that begin with what is searched for. */
export const numbersFrom = (numbers: readonly number[], query: string) =>
  numbers.filter((number) => String(number).startsWith(forSearch(query)));
