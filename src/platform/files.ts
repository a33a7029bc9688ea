import {
  cacheDirectory,
  copyAsync,
  deleteAsync,
  downloadAsync,
  EncodingType,
  FileSystemSessionType,
  getInfoAsync,
  makeDirectoryAsync,
  moveAsync,
  readAsStringAsync,
  StorageAccessFramework,
  writeAsStringAsync,
} from 'expo-file-system/legacy';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { Platform } from 'react-native';
import type { DownloadAnswer, SavedFile } from './files.types';
import { shareFile } from './share';
import type { ShareOutcome } from './share.types';

/** The app's own folders. Paths are "file://" addresses. */
export const files = {
  cacheDirectory: cacheDirectory?.replace(/\/$/, '') ?? '',
  makeDirectory: (path: string) => makeDirectoryAsync(path, { intermediates: true }),
  write: (path: string, text: string) => writeAsStringAsync(path, text),
  async move(from: string, to: string) {
    try {
      await moveAsync({ from, to });
    } catch {
      // Between two storages nothing can be moved.
      await copyAsync({ from, to });
      await deleteAsync(from, { idempotent: true });
    }
  },
  remove: (path: string) => deleteAsync(path, { idempotent: true }),
  /** In bytes; 0 when nothing is there. */
  async size(path: string) {
    const info = await getInfoAsync(path);
    return info.exists ? info.size : 0;
  },
  async download(url: string, path: string): Promise<DownloadAnswer> {
    const { status, headers } = await downloadAsync(url, path, {
      sessionType: FileSystemSessionType.FOREGROUND,
    });
    return { status, headers };
  },
  /** Android before 10 asks the customer; later versions save without a question. */
  async requestSavePermission() {
    if (Platform.OS !== 'android' || Platform.Version >= 29) return true;
    return (await requestPermissionsAsync(true)).granted;
  },
};

/** Pictures and videos go to the gallery; for other files the customer chooses the place. */
export async function saveDownloadedFile({
  path,
  fileName,
  mimeType,
  destination,
}: SavedFile): Promise<ShareOutcome> {
  if (destination === 'downloads') {
    if (Platform.OS === 'ios') return shareFile(path, { title: fileName, mimeType });
    // The system opens here: of the folder "Download" it would only allow the folders within.
    const documents = StorageAccessFramework.getUriForDirectoryInRoot('Documents');
    const folder = await StorageAccessFramework.requestDirectoryPermissionsAsync(documents);
    if (!folder.granted) return 'dismissed';
    const encoding = EncodingType.Base64;
    const content = await readAsStringAsync(path, { encoding });
    // A name that is taken gets a number.
    const { createFileAsync } = StorageAccessFramework;
    const target = await createFileAsync(folder.directoryUri, fileName, mimeType);
    await writeAsStringAsync(target, content, { encoding });
    return 'saved';
  }
  // iPhones add nothing unasked; on Android 10 the library still needs the old permission.
  if (Platform.OS === 'ios' || Platform.Version === 29) await requestPermissionsAsync(true);
  // It reads the type from the address, where a blank would hide it.
  await Asset.create(encodeURI(path));
  return 'saved';
}
