export interface ReelColumnConfig {
  /** The value in the middle of the window. */
  center: number;
  /** The column shows the values below it, and begins again. */
  modulo: number;
  padLength: number;
}

const highestWhole = 10;

function digit(text = '0') {
  const number = Number(text);
  return Number.isFinite(number) ? number % 10 : 0;
}

/** The columns that show a number such as "1.57": its whole part and two decimals. */
export function buildReelColumnConfigs(coefficient: string): ReelColumnConfig[] {
  const [whole = '0', decimals = '00'] = coefficient.split('.');
  const number = Number(whole);
  const shown = Number.isFinite(number) ? Math.min(Math.max(number, 0), highestWhole) : 0;
  return [
    { center: shown, modulo: highestWhole + 1, padLength: 2 },
    { center: digit(decimals[0]), modulo: 10, padLength: 1 },
    { center: digit(decimals[1]), modulo: 10, padLength: 1 },
  ];
}

/** The text that stands so many places below the middle; a negative number counts upwards. */
export function reelValue({ center, modulo, padLength }: ReelColumnConfig, places = 0) {
  const value = (((center + places) % modulo) + modulo) % modulo;
  return String(value).padStart(padLength, '0');
}

/** How far a column turns from one number to another, over at least so many values. */
export function stepsBetween(from: ReelColumnConfig, to: ReelColumnConfig, least: number) {
  const ahead = to.center - from.center - least;
  return least + (((ahead % from.modulo) + from.modulo) % from.modulo);
}
