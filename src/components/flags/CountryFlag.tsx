import type { Country } from '@/core/api/types';
import { AppText } from '@/theme';

/** A country's flag; phones draw it from their emoji font. */
export function CountryFlag({ country }: { country: Country }) {
  return country.emoji ? <AppText fontFamily="f16w400">{country.emoji}</AppText> : null;
}
