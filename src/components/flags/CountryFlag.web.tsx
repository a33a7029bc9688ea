import { Image } from 'react-native';
import type { Country } from '@/core/api/types';
import { ms } from '@/theme';

interface CountryFlagProps {
  country: Country;
  /** Design size of its sides. */
  size?: number;
}

/** A country's flag, drawn: many computers have no letters for it. */
export function CountryFlag({ country, size = 20 }: CountryFlagProps) {
  return (
    <Image
      accessible={false}
      source={{ uri: `/flags/${country.A2.toLowerCase()}.svg` }}
      style={{ width: ms(size), height: ms(size) }}
    />
  );
}
