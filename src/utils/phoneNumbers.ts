import { parsePhoneNumberFromString } from 'libphonenumber-js/min';

/** "+62 812-3456-7890" as "+6281234567890"; nothing for what no country's numbering plan knows. */
export function toE164(text: string) {
  const number = parsePhoneNumberFromString(text, { extract: false });
  return number?.isValid() ? number.number : undefined;
}
