import { LocalImageSizes, readSizes, registryName } from './localImages';
import type { IconName } from './names';
import { drawings, pictureSizes } from './tables';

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

const pictures = [
  ...readSizes(pictureSizes),
  ...Object.entries(LocalImageSizes).map(([name, size]) => [registryName(name), size] as const),
];

/** Every icon and picture by name, with its size in points (drawings) or pixels (pictures). */
export const ICON_META = Object.fromEntries<IconMetaEntry>([
  ...Object.entries(drawings).map(([name, text]) => [name, readDrawing(text)] as const),
  ...pictures.map(([name, size]) => [name, { kind: 'image', ...size }] as const),
]) as Record<IconName, IconMetaEntry>;
