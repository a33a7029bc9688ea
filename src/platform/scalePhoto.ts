import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import type { ScalePhoto } from './photo';

/** Gives the address of the picture in another size. */
export const scalePhoto: ScalePhoto = async (uri, resize, { isPng, quality }) => {
  const format = isPng ? SaveFormat.PNG : SaveFormat.JPEG;
  return (await manipulateAsync(uri, [{ resize }], { compress: quality, format })).uri;
};
