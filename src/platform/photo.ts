import { type Action, manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { files } from './files';
import { scalePhoto } from './scalePhoto';

/** A picture of the device. */
export interface Photo {
  uri: string;
  fileName?: string;
  mimeType?: string;
  /** In bytes. */
  fileSize?: number;
}

export interface PhotoBounds {
  /** Longest side in pixels. */
  maxSide: number;
  /** 1: as good as can be. */
  quality: number;
}

export type ScalePhoto = (
  uri: string,
  size: { width: number; height: number },
  file: { isPng: boolean; quality: number },
) => Promise<string>;

/** Scales a picked picture down to its bounds. */
export async function fitPhoto(
  { uri, fileName, mimeType, fileSize, width, height }: ImagePickerAsset,
  { maxSide, quality }: PhotoBounds,
): Promise<Photo> {
  const photo = { uri, fileName: fileName ?? undefined, mimeType, fileSize };
  const isTooLarge = Math.max(width, height) > maxSide;
  // A browser gives no size for a format that it can't read.
  if (width === 0 || (!isTooLarge && quality === 1)) return photo;

  const scale = Math.min(1, maxSide / Math.max(width, height));
  const size = { width: Math.round(width * scale), height: Math.round(height * scale) };
  const isPng = mimeType === 'image/png';
  const fitted = await scalePhoto(uri, size, { isPng, quality });
  return {
    ...photo,
    uri: fitted,
    mimeType: isPng ? 'image/png' : 'image/jpeg',
    fileSize: await files.size(fitted),
  };
}

export const photoEditor = {
  /** The picture as a JPEG file of full quality, after the given steps. */
  async toJpeg(uri: string, steps: Action[] = []) {
    const file = await manipulateAsync(uri, steps, { compress: 1, format: SaveFormat.JPEG });
    return { uri: file.uri, mimeType: 'image/jpeg' };
  },
};
