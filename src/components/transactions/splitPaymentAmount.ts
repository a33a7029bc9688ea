/**
 * Parts an amount so that it can be shortened: "-1,234.5 IDR" as "-1,234.", "5" and " IDR". A text
 * that isn't an amount is all prefix.
 */
export function splitPaymentAmount(amount: string) {
  const [, head, fraction = '', suffix = ''] =
    /^(.*?\d[\d,]*)(?:\.(\d+))?(\D*)$/s.exec(amount) ?? [];
  if (head === undefined) return { prefix: amount, fraction, suffix };
  return { prefix: fraction ? `${head}.` : head, fraction, suffix };
}
