/** "DEMO pro-cent" as "Demo Pro-Cent". */
export const toTitleCase = (text = '') =>
  text.toLowerCase().replace(/(^|[\s-])\S/g, (start) => start.toUpperCase());
