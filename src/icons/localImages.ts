import type { LocalImageName, PictureName } from './names';
import { localPictureSizes } from './tables';

interface PictureSize {
  width: number;
  height: number;
}

/** Reads `24x24 one two;60x60 three`. */
export function readSizes(text: string): [name: string, size: PictureSize][] {
  return text.split(';').flatMap((group) => {
    const [size = '', ...names] = group.split(' ');
    const [width = 0, height = 0] = size.split('x').map(Number);
    return names.map((name): [string, PictureSize] => [name, { width, height }]);
  });
}

/** Size in pixels of each local picture. */
export const LocalImageSizes = Object.fromEntries(readSizes(localPictureSizes)) as Record<
  LocalImageName,
  PictureSize
>;

/** The name under which the icon registry knows a local picture. */
export const registryName = (local: string) =>
  `local_${local.replace(/([a-z\d])([A-Z])/g, '$1_$2').toLowerCase()}` as PictureName;
