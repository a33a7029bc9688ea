/** "DEMO pro-cent" as "Demo Pro-Cent". */
export const toTitleCase = (text: string) =>
  text.toLowerCase().replace(/(^|[\s-])\S/g, (start) => start.toUpperCase());
