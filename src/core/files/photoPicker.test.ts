import { expect, it, vi } from 'vitest';
import { notifications } from '@/platform/notifications';
import { photoLibrary } from '@/platform/photoLibrary';
import { pressAlert, shownAlert } from '@/testing/alerts';
import { chooseFile, picture } from '@/testing/chooseFile';
import { testCalls } from '@/testing/functions';
import {
  choosePhoto,
  launchCamera,
  launchDocumentPicker,
  normalizeImageFileName,
} from './photoPicker';

const limit = 10 * 1024 * 1024;

async function sizeOf(path: string) {
  const { width, height } = await createImageBitmap(await (await fetch(path)).blob());
  return [width, height];
}

testCalls([
  [normalizeImageFileName, ['IMG_1.HEIC', 'image/jpeg'], 'IMG_1.jpg'],
  [normalizeImageFileName, ['photo', 'image/PNG'], 'photo.png'],
  [normalizeImageFileName, [undefined, 'image/jpeg'], 'image.jpg'],
  [normalizeImageFileName, [undefined, 'image/heic'], 'image'],
  [normalizeImageFileName, ['scan.heic', 'image/heic'], 'scan.heic'],
  [normalizeImageFileName, ['x.', 'image/png'], 'x.'],
]);

it('scales a large photo down and keeps a small one as it is', async () => {
  const large = choosePhoto(false, true);
  await chooseFile(await picture('IMG_1.JPEG', { width: 2000, height: 1000 }));
  const photo = await large;
  if (photo?.type !== 'success') throw new Error('No photo');
  expect(photo).toMatchObject({ filename: 'IMG_1.jpg', mimeType: 'image/jpeg' });
  expect(await sizeOf(photo.path)).toEqual([1000, 500]);

  const file = await picture('small.png', { type: 'image/png' });
  const small = choosePhoto(false);
  await chooseFile(file);
  expect(await small).toMatchObject({
    type: 'success',
    filename: 'small.png',
    mimeType: 'image/png',
    fileSize: file.size,
  });
});

it('gives nothing when the customer leaves', async () => {
  for (const pick of [choosePhoto, launchCamera, launchDocumentPicker]) {
    const picked = pick();
    await chooseFile();
    expect(await picked).toBeUndefined();
  }
});

it('refuses more than 10 MB when asked to', async () => {
  const { size } = await picture('a.jpg');
  const fits = await picture('a.jpg', { padding: limit - size });
  const tooLarge = await picture('a.jpg', { padding: limit - size + 1 });

  let picked = choosePhoto(false, false, { checkMaxSize: true });
  await chooseFile(fits);
  expect(await picked).toMatchObject({ type: 'success', fileSize: limit });

  picked = choosePhoto(false, false, { checkMaxSize: true });
  await chooseFile(tooLarge);
  expect((await shownAlert()).title).toBe('File too large');
  await pressAlert('ok');
  expect(await picked).toEqual({ type: 'error' });

  const taken = launchCamera(false, { checkMaxSize: true });
  await chooseFile(tooLarge);
  await pressAlert('ok');
  expect(await taken).toBeUndefined();
});

it('turns other formats into JPEG when asked to', async () => {
  const webp = await picture('a.webp', { type: 'image/webp' });
  let picked = choosePhoto(false);
  await chooseFile(webp);
  expect(await picked).toMatchObject({ filename: 'a.webp', mimeType: 'image/webp' });

  picked = choosePhoto(false, false, { convertFormat: true });
  await chooseFile(webp);
  expect(await picked).toMatchObject({ filename: 'a.jpg', mimeType: 'image/jpeg' });

  picked = choosePhoto(false, false, { convertFormat: true });
  await chooseFile(new File(['not a picture'], 'a.heic', { type: 'image/heic' }));
  expect(await picked).toEqual({ type: 'error' });
});

it('leads to the settings when the photos are forbidden', async () => {
  const openSettings = vi
    .spyOn(notifications, 'openSettings')
    .mockResolvedValue(undefined as never);
  vi.spyOn(photoLibrary, 'pick').mockRejectedValue({ code: 'ERR_USER_REJECTED_PERMISSIONS' });
  const picked = choosePhoto();
  expect((await shownAlert()).message).toBe("You don't have permissions.");
  await pressAlert('settings');
  expect(await picked).toEqual({ type: 'error' });
  expect(openSettings).toHaveBeenCalledWith('application');
});
