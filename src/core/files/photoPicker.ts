import type { HttpError } from '@/core/api/apiErrors';
import { httpError } from '@/core/reporting/errors';
import { translate } from '@/localization/i18n';
import { alert } from '@/platform/alert';
import { camera } from '@/platform/camera';
import { cropper } from '@/platform/cropper';
import { documents } from '@/platform/documents';
import { log } from '@/platform/log';
import { notifications } from '@/platform/notifications';
import { type Photo, type PhotoBounds, photoEditor } from '@/platform/photo';
import { isPermissionMissing, photoLibrary } from '@/platform/photoLibrary';

export interface PhotoPickOptions {
  /** Refuses a picture over 10 MB. */
  checkMaxSize?: boolean;
  /** Turns what is neither JPEG nor PNG into JPEG. */
  convertFormat?: boolean;
}

export type PickedPhoto =
  | { type: 'success'; path: string; filename: string; mimeType: string; fileSize: number }
  | { type: 'error' };

export interface PickedFile {
  uri: string;
  filename?: string;
  mimeType?: string;
}

const MAX_SIZE = 10 * 1024 * 1024;

const extensions: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/jpg': 'jpg',
  'image/png': 'png',
};

const extensionOf = (mimeType: string) => extensions[mimeType.toLowerCase()];

const bounds = (isCompressed: boolean, maxSide = 1000): PhotoBounds => ({
  maxSide,
  quality: isCompressed ? 0.5 : 1,
});

/** The name to report for a picture, with the extension of its type. */
export function normalizeImageFileName(name: string | undefined, mimeType: string) {
  const extension = extensionOf(mimeType);
  const trimmed = name?.trim() || 'image';
  if (!extension) return trimmed;
  return trimmed.includes('.')
    ? trimmed.replace(/\.[^./]+$/, `.${extension}`)
    : `${trimmed}.${extension}`;
}

export async function convertImageToJpegIfNeeded(uri: string, mimeType: string) {
  if (extensionOf(mimeType)) return { uri, mimeType };
  try {
    return await photoEditor.toJpeg(uri);
  } catch (error) {
    log('[Photo.convertImageToJpegIfNeeded]', error);
    return undefined;
  }
}

/** The picture to use; nothing when it is refused. */
async function checkAndConvert(photo: Photo, options: PhotoPickOptions) {
  const { uri, mimeType = 'image/jpeg', fileName, fileSize = 0 } = photo;
  if (options.checkMaxSize && fileSize > MAX_SIZE) {
    await alert.alert({
      title: translate('chat_attach_too_large_title'),
      message: translate('chat_attach_too_large_message'),
      buttons: [{ text: translate('cancel'), style: 'cancel', id: 'ok' }],
    });
    return undefined;
  }
  const file = options.convertFormat
    ? await convertImageToJpegIfNeeded(uri, mimeType)
    : { uri, mimeType };
  return file && { ...file, filename: normalizeImageFileName(fileName, file.mimeType), fileSize };
}

async function askForPermission() {
  const pressed = await alert.alert({
    title: 'Warning',
    message: "You don't have permissions.",
    buttons: [
      { text: 'Ok', id: 'ok' },
      { text: 'Settings', id: 'settings' },
    ],
  });
  if (pressed !== 'settings') return;
  try {
    await notifications.openSettings('application');
  } catch (error) {
    log('[Photo.askForPermission]', error);
  }
}

/** One picture from the library; nothing when the customer leaves without one. */
export async function choosePhoto(
  isSmall = true,
  isCompressed = false,
  options: PhotoPickOptions = {},
): Promise<PickedPhoto | undefined> {
  try {
    const picked = await photoLibrary.pick(bounds(isCompressed, isSmall ? 500 : 1000));
    if (!picked) return undefined;
    const photo = await checkAndConvert(picked, options);
    if (!photo) return { type: 'error' };
    const { uri, ...rest } = photo;
    return { type: 'success', path: uri, ...rest };
  } catch (error) {
    if (!isPermissionMissing(error)) {
      httpError(error as HttpError);
      return undefined;
    }
    await askForPermission();
    return { type: 'error' };
  }
}

/** One photo by the camera; nothing when there is none, for whatever reason. */
export async function launchCamera(
  isCompressed = false,
  options: PhotoPickOptions = {},
): Promise<PickedFile | undefined> {
  try {
    const taken = await camera.take(bounds(isCompressed));
    const photo = taken && (await checkAndConvert(taken, options));
    return photo && { uri: photo.uri, filename: photo.filename, mimeType: photo.mimeType };
  } catch (error) {
    log('[Photo.launchCamera]', error);
    return undefined;
  }
}

/** One PDF; nothing when there is none, for whatever reason. */
export async function launchDocumentPicker(): Promise<PickedFile | undefined> {
  try {
    const file = await documents.pickPdf();
    return file && { uri: file.uri, filename: file.name, mimeType: file.mimeType };
  } catch {
    return undefined;
  }
}

/** Lets the customer cut a round picture out; without a result the uncropped one stays. */
export async function openCropper(path: string, _type?: string) {
  try {
    return await cropper.crop(path);
  } catch (error) {
    log('[Photo.openCropper]', error);
    return undefined;
  }
}
