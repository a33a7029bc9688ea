import { Image, type ImageStyle } from 'expo-image';
import { useMemo } from 'react';
import type { StyleProp } from 'react-native';
import { textOf } from '@/utils/textOf';
import type { ContestPictureRecord } from './contestsApi';

interface ContestPictureProps {
  picture?: ContestPictureRecord;
  style?: StyleProp<ImageStyle>;
}

/** A picture that the backend names; its ground alone until it is there. */
export function ContestPicture({ picture, style }: ContestPictureProps) {
  const uri = textOf(picture?.mob);
  // The same record for every drawing: a browser fetches the picture again for a new one.
  const source = useMemo(() => (uri ? { uri } : undefined), [uri]);
  return <Image aria-hidden contentFit="cover" source={source} style={style} />;
}
