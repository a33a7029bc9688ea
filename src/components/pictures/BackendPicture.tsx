import { Image, type ImageProps } from 'expo-image';
import { useMemo } from 'react';
import { isOurs } from '@/core/api/endpoints';
import { provideAuthorizationHeaders } from '@/core/api/headers';
import { textOf } from '@/utils/textOf';

interface BackendPictureProps extends Omit<ImageProps, 'source'> {
  /** Of the backend, of another host that it names, or of a file on the device. */
  address?: string;
}

/** A picture that the backend may keep for its customer. No other host learns who asks for it. */
export function BackendPicture({ address: given, ...look }: BackendPictureProps) {
  const address = textOf(given);
  // The same record for every drawing: a browser fetches the picture again for a new one.
  const source = useMemo(() => {
    if (!address) return undefined;
    const headers = isOurs(address) ? provideAuthorizationHeaders().headers : undefined;
    return { uri: address, headers };
  }, [address]);
  return <Image {...look} source={source} />;
}
