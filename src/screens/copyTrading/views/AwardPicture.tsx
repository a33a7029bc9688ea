import { Image } from 'expo-image';
import { useMemo } from 'react';
import { appTheme, ms } from '@/theme';
import { textOf } from '@/utils/textOf';

/** The round picture of an award, in a green ring. */
export function AwardPicture({ link, size = ms(24) }: { link: string; size?: number }) {
  const source = useMemo(() => ({ uri: textOf(link) }), [link]);
  return (
    <Image
      aria-hidden
      source={source}
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        borderWidth: size > ms(40) ? ms(2) : 1,
        borderColor: appTheme.colors.eucalyptus500,
      }}
    />
  );
}
