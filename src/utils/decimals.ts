/** Sign, digits before and digits after the point of a decimal text; nothing for any other text. */
function read(text = '') {
  const parts = /^([+-]?)(?=\.?\d)(\d*)\.?(\d*)$/.exec(text.trim());
  if (!parts) return undefined;
  const [, sign, whole = '', fraction = ''] = parts;
  return { isNegative: sign === '-', whole, fraction };
}

/** Whether one decimal text is the greater number, to the last digit; false when either is no number. */
export function isGreater(a?: string, b?: string) {
  const numbers = [read(a), read(b)];
  const digits = Math.max(...numbers.map((number) => number?.fraction.length ?? 0));
  const [left, right] = numbers.map((number) => {
    if (!number) return undefined;
    const units = BigInt(number.whole + number.fraction.padEnd(digits, '0') || '0');
    return number.isNegative ? -units : units;
  });
  return left !== undefined && right !== undefined && left > right;
}
