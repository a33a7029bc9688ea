import { Image } from 'react-native';
import type { Country } from '@/core/api/types';
import { ms } from '@/theme';

const size = { width: ms(20), height: ms(20) };

/** A country's flag, drawn: many computers have no letters for it. */
export function CountryFlag({ country }: { country: Country }) {
  return (
    <Image
      accessible={false}
      source={{ uri: `/flags/${country.A2.toLowerCase()}.svg` }}
      style={size}
    />
  );
}
