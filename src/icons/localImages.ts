import type { LocalImageName, PictureName } from './names';
import { localPictureSizes } from './tables';

export interface PictureSize {
  width: number;
  height: number;
}

/** Reads `24x24 one two;60x60 three`: in plain loops, since every start waits for it. */
export function readSizes(text: string, take: (name: string, size: PictureSize) => void) {
  for (const group of text.split(';')) {
    const [size = '', ...names] = group.split(' ');
    const [width, height] = size.split('x');
    for (const name of names) take(name, { width: Number(width), height: Number(height) });
  }
}

/** Size in pixels of each local picture. */
export const LocalImageSizes = {} as Record<LocalImageName, PictureSize>;

readSizes(localPictureSizes, (name, size) => {
  LocalImageSizes[name as LocalImageName] = size;
});

/** The name under which the icon registry knows a local picture. */
export function registryName(local: string) {
  const small = local.toLowerCase();
  const name = small === local ? local : local.replace(/([a-z\d])([A-Z])/g, '$1_$2').toLowerCase();
  return `local_${name}` as PictureName;
}
