import { type Action, manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import type { ImagePickerAsset } from 'expo-image-picker';
import { files } from './files';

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

/** Scales a picked picture down to its bounds. */
export async function fitPhoto(
  { uri, fileName, mimeType, fileSize, width, height }: ImagePickerAsset,
  { maxSide, quality }: PhotoBounds,
): Promise<Photo> {
  const photo = { uri, fileName: fileName ?? undefined, mimeType, fileSize };
  const isTooLarge = Math.max(width, height) > maxSide;
  // A browser gives no size for a format that it can't read.
  if (width === 0 || (!isTooLarge && quality === 1)) return photo;

  const resize = width > height ? { width: maxSide } : { height: maxSide };
  const isPng = mimeType === 'image/png';
  const fitted = await manipulateAsync(uri, isTooLarge ? [{ resize }] : [], {
    compress: quality,
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
  });
  return {
    ...photo,
    uri: fitted.uri,
    mimeType: isPng ? 'image/png' : 'image/jpeg',
    fileSize: await files.size(fitted.uri),
  };
}

export const photoEditor = {
  /** The picture as a JPEG file of full quality, after the given steps. */
  async toJpeg(uri: string, steps: Action[] = []) {
    const file = await manipulateAsync(uri, steps, { compress: 1, format: SaveFormat.JPEG });
    return { uri: file.uri, mimeType: 'image/jpeg' };
  },
};
