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

/**
 * A typed text as far as it is a number of so many decimals, of any for less than none. A comma is its
 * point, which stays where no decimals do, or the next digit would join those before it.
 */
export function typedNumber(text: string, decimals = -1) {
  const typed = text.replace(',', '.').replace(/[^\d.]/g, '');
  const [whole = '', ...fraction] = typed.split('.');
  if (fraction.length === 0) return whole;
  return `${whole || 0}.${fraction.join('').slice(0, decimals < 0 ? undefined : decimals)}`;
}

/**
 * A copied amount without the marks of its thousands: "1,234.50" and "1.234,50" alike. The only comma
 * of "1,234" is such a mark behind the currency, as the app writes it; else it is a point, unless only
 * a whole number can be meant.
 */
export function ungroupNumber(text: string, isWhole = false) {
  const number = text.replace(/[^\d.,]/g, '');
  if (isWhole && /^[1-9]\d*[.,]\d{3}$/.test(number)) return number.replace(/[.,]/, '');
  const groups = /^[1-9]\d{0,2}([.,])\d{3}((?:\1\d{3})*(?:(?!\1)[.,]\d+)?)$/.exec(number);
  const [, mark = '', rest] = groups ?? [];
  const isGrouped = rest || (mark === ',' && /^\s*[^\s\d]/.test(text));
  return isGrouped ? number.replaceAll(mark, '') : text;
}

/** What is meant by it so far: "12." is "12". */
export const meantNumber = (typed: string) => typed.replace(/\.$/, '');

/**
 * Arabic, Persian, Thai and full-width digits as the ones that the app reckons with, their decimal
 * sign as a point.
 */
export const toLatinDigits = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/[\u0660-\u0669\u06f0-\u06f9\u0e50-\u0e59]/g, (digit) =>
      String(digit.charCodeAt(0) % 16),
    )
    .replaceAll('\u066b', '.')
    .replaceAll('\u066c', '');
