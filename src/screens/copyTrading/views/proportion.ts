import { translate } from '@/localization/i18n';

const [least, most] = [0.1, 1000];

/** The number that a typed proportion begins with; a comma is its decimal point. */
export const readProportion = (text: string) => Number.parseFloat(text.replaceAll(',', '.'));

/** What is wrong with a typed proportion; nothing when it can be used. */
export function validateProportion(text: string) {
  const digits = text.replaceAll(',', '.').replace(/[^\d.]/g, '');
  const decimals = digits.slice(digits.indexOf('.') + 1).replaceAll('.', '');
  const hasManyDecimals = digits.includes('.') && decimals.length > 1;
  const value = readProportion(text);
  // A text without a number compares with nothing.
  const isWithin = value >= least && value <= most;
  return hasManyDecimals || !isWithin ? translate('proportionError') : undefined;
}
