import type { ScalePhoto } from './photo';

/** Draws the new size at once: Safari has no canvas for that of a large photo. */
export const scalePhoto: ScalePhoto = async (uri, { width, height }, { isPng, quality }) => {
  const image = new Image();
  image.src = uri;
  await image.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  canvas.getContext('2d')?.drawImage(image, 0, 0, width, height);
  const picture = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, isPng ? 'image/png' : 'image/jpeg', quality),
  );
  if (!picture) throw new Error('The picture could not be drawn');
  return URL.createObjectURL(picture);
};
