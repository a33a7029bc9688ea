/** "night-owl TRADER" as "Night-Owl Trader". */
export const toTitleCase = (text: string) =>
  text.toLowerCase().replace(/(^|[\s-])\S/g, (start) => start.toUpperCase());
