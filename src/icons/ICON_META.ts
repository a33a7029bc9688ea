import { type PictureSize, readSizes, registryName } from './localImages';
import type { IconName } from './names';
import { drawings, localPictureSizes, pictureSizes } from './tables';

export type { IconName } from './names';

export interface IconMetaEntry {
  kind: 'svg' | 'image';
  /** Which paint of a drawing takes the caller's colour. */
  svgType?: 'fill' | 'stroke' | 'both';
  width: number;
  height: number;
}

function readDrawing(text: string): IconMetaEntry {
  const [svgType, width, height] = text.slice(0, text.indexOf(',')).split(' ');
  return {
    kind: 'svg',
    svgType: svgType as IconMetaEntry['svgType'],
    width: Number(width),
    height: Number(height),
  };
}

/** Every icon and picture by name, with its size in points (drawings) or pixels (pictures). */
export const ICON_META = {} as Record<IconName, IconMetaEntry>;

const addPicture = (name: string, size: PictureSize) => {
  ICON_META[name as IconName] = { kind: 'image', ...size };
};

for (const name in drawings) ICON_META[name as IconName] = readDrawing(drawings[name] ?? '');
readSizes(pictureSizes, addPicture);
readSizes(localPictureSizes, (name, size) => addPicture(registryName(name), size));
