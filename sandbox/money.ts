const parts = (amount: string) => {
  const [whole = '0', fraction = ''] = amount.replace('-', '').split('.');
  return { whole, fraction, sign: amount.startsWith('-') ? -1n : 1n };
};

/** Adds two decimal texts exactly; the sum has the digits of the longer fraction. */
export function addMoney(a: string, b: string) {
  const digits = Math.max(parts(a).fraction.length, parts(b).fraction.length);
  const units = [a, b].map((amount) => {
    const { whole, fraction, sign } = parts(amount);
    return sign * BigInt(whole + fraction.padEnd(digits, '0'));
  });
  const sum = units.reduce((total, next) => total + next, 0n);
  const text = String(sum < 0n ? -sum : sum).padStart(digits + 1, '0');
  const split = text.length - digits;
  const fraction = digits ? `.${text.slice(split)}` : '';
  return `${sum < 0n ? '-' : ''}${text.slice(0, split)}${fraction}`;
}

/** True for "0", "0.00" and kin. */
export const isZero = (amount: string) => /^-?[0.]*$/.test(amount);
