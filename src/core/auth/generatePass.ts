import { getRandomValues } from 'expo-crypto';

const lowerCase = 'abcdefghijklmnopqrstuvwxyz';
const upperCase = lowerCase.toUpperCase();
const digits = '0123456789';
const alphabet = `${lowerCase}${upperCase}${digits}!@$%_#()`;

/** A whole number below `limit` (256 at most), each as likely as the others. */
function draw(limit: number) {
  const usable = 256 - (256 % limit);
  const byte = new Uint8Array(1);
  do getRandomValues(byte);
  while ((byte[0] ?? 0) >= usable);
  return (byte[0] ?? 0) % limit;
}

const pick = (characters: string) => characters.charAt(draw(characters.length));

/** A password of 8 to 32 characters that meets every rule. */
export function generatePass() {
  const rest = Array.from({ length: 5 + draw(25) }, () => pick(alphabet));
  return [pick(lowerCase), pick(upperCase), pick(digits), ...rest].join('');
}
