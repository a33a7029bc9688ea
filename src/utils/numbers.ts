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
 * A typed or copied number with its point, as far as it is there: "1.234,50" is "1234.50". A mark that
 * comes twice parts thousands. So does the only one before three digits where a number has no decimals,
 * and behind a sign such as "$", as the app writes it; else it is the point.
 */
export function typedNumber(text: string, decimals = Infinity) {
  const typed = text.replace(/[^\d.,]/g, '');
  const [, whole = '', mark = '', others, rest = ''] =
    /^([1-9]\d*([.,])\d{3}(\2\d{3})*)([.,].*)?$/.exec(typed) ?? [];
  const isSigned = mark === ',' && /^\s*[^\s\d]/.test(text);
  const isGrouped = whole && (others || rest || isSigned || decimals <= 0);
  const number = isGrouped ? whole.replaceAll(mark, '') + rest : typed;
  const [units, ...fraction] = number.split(/[.,]/);
  if (fraction.length === 0) return number;
  // The point stays where no decimals do, or the next digit would join those before it.
  return `${units || 0}.${fraction.join('').slice(0, Math.max(decimals, 0))}`;
}

/** What is meant by it so far: "12." is "12". */
export const meantNumber = (typed: string) => typed.replace(/\.$/, '');

/**
 * Arabic, Persian, Thai and full-width digits as the ones that the app reckons with, and the marks
 * between them.
 */
export const toLatinDigits = (text: string) =>
  text
    .normalize('NFKC')
    .replace(/[\u0660-\u0669\u06f0-\u06f9\u0e50-\u0e59]/g, (digit) =>
      String(digit.charCodeAt(0) % 16),
    )
    .replaceAll('\u060c', ',')
    .replaceAll('\u066b', '.')
    .replaceAll('\u066c', '');
