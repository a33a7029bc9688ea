const formats: Record<string, Intl.NumberFormat> = {};

/** The en-US number format of these options. Kept, since making one is slow on phones. */
export function numberFormat(options: Intl.NumberFormatOptions) {
  const key = JSON.stringify(options);
  formats[key] ??= new Intl.NumberFormat('en-US', options);
  return formats[key];
}

/** A number, or the one that a text begins with, as "1,234.5"; a text without one as it is. */
export function formatNumber(value: number | string = 0, maximumFractionDigits = 0, suffix = '') {
  const number = typeof value === 'number' ? value : Number.parseFloat(value);
  if (!Number.isFinite(number)) return typeof value === 'string' ? value : '';
  const text = numberFormat({ maximumFractionDigits }).format(number);
  return (text === '-0' ? '0' : text) + suffix;
}

/** The number, or the end of the range that it lies beyond. */
export const between = (value: number, low: number, high: number) => {
  'worklet';
  return Math.min(Math.max(value, low), high);
};

/** A typed amount with points for commas and at most two characters after the first point. */
export const sanitizeNumber = (text: string) =>
  text.replaceAll(',', '.').replace(/(\..{0,2}).*/s, '$1');

/** Arabic and Persian digits as the ones that the app reckons with, their decimal sign as a point. */
export const toLatinDigits = (text: string) =>
  text
    .replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) % 16))
    .replaceAll('\u066b', '.')
    .replaceAll('\u066c', '');
