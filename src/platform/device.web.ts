// The phone's kit would answer here too, but formats numbers and dates on the way: 15 ms a start.
// Linux may name a variant after an "@", which is no locale to the browser itself.
const locale = () => new Intl.Locale(navigator.language.replace(/@.*/, ''));

export const device = {
  /** Code of the language that the device prefers. */
  language: () => locale().language,
  /** Two-letter country of the device. */
  country: () => locale().region,
  osVersion: () => '',
};
