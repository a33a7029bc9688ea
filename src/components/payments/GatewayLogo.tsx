import { Image } from 'expo-image';
import { useMemo } from 'react';
import { ms } from '@/theme';
import { textOf } from '@/utils/textOf';

interface GatewayLogoProps {
  /** Address of the picture; without one nothing is drawn. */
  uri?: string;
  size: number;
  isRound?: boolean;
}

export function GatewayLogo({ uri: address, size, isRound }: GatewayLogoProps) {
  const uri = textOf(address);
  // The same record for every drawing: a browser fetches the picture again for a new one.
  const source = useMemo(() => ({ uri }), [uri]);
  if (!uri) return null;
  return (
    <Image
      aria-hidden
      contentFit="contain"
      source={source}
      style={{ width: size, height: size, borderRadius: isRound ? size / 2 : ms(4) }}
    />
  );
}
