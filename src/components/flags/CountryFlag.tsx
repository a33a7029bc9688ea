import type { Country } from '@/core/api/types';
import { AppText } from '@/theme';

interface CountryFlagProps {
  country: Country;
  /** Design size of its sides. */
  size?: number;
}

/** A country's flag; phones draw it from their emoji font. */
export function CountryFlag({ country, size = 20 }: CountryFlagProps) {
  return country.emoji ? <AppText fontSize={size * 0.8}>{country.emoji}</AppText> : null;
}
