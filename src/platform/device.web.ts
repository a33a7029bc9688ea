// The phone's kit would answer here too, but formats numbers and dates on the way: 15 ms a start.
function locale() {
  // A browser that runs without a language names one that is none, such as "en-US@posix".
  const [tag = 'en'] = /^[a-z]{2,3}(-[a-z\d]+)*/i.exec(navigator.language) ?? [];
  return new Intl.Locale(tag);
}

export const device = {
  /** Code of the language that the device prefers. */
  language: () => locale().language,
  /** Two-letter country of the device. */
  country: () => locale().region,
  osVersion: () => '',
};
