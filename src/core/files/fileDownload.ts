import { AppModuleManager } from '@/platform/AppModuleManager';
import { files } from '@/platform/files';
import { decode } from '@/utils/urls';
import { customerFiles } from './customerFiles';

export interface DownloadRequest {
  url?: string;
  fileName?: string;
}

const FALLBACK_NAME = 'velmora-file';
const ANY_TYPE = 'application/octet-stream';

const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  m4v: 'video/x-m4v',
  webm: 'video/webm',
  pdf: 'application/pdf',
  zip: 'application/zip',
};

function extensionOfType(type: string) {
  if (type === 'image/jpg') return 'jpg';
  return Object.keys(types).find((extension) => types[extension] === type);
}

const lastSegment = (path: string) => path.slice(path.lastIndexOf('/') + 1);

const withoutQuery = (url: string) => url.replace(/[?#].*$/s, '');

function extensionFrom(text: string) {
  const name = lastSegment(withoutQuery(text));
  return name.includes('.') ? name.slice(name.lastIndexOf('.') + 1).toLowerCase() : undefined;
}

const withoutOddCharacters = (text: string) => text.replace(/[^A-Za-z0-9_.\-() ]+/g, '_');

/** A name that can stand in no other folder than its own. */
function sanitizeFileName(text: string) {
  const name = withoutOddCharacters(lastSegment(decode(text))).trim();
  return ['', '.', '..'].includes(name) ? FALLBACK_NAME : name;
}

function fileNameFrom(url: string, wanted?: string) {
  const name = sanitizeFileName(wanted || withoutQuery(url));
  const extension = name.includes('.') ? undefined : extensionFrom(url);
  return extension ? `${name}.${withoutOddCharacters(extension)}` : name;
}

function mimeTypeFor(headers: Record<string, string>, extension?: string) {
  const header = Object.keys(headers).find((name) => name.toLowerCase() === 'content-type');
  const sent = header && headers[header]?.split(';')[0]?.trim();
  return sent && sent !== ANY_TYPE ? sent : (types[extension ?? ''] ?? ANY_TYPE);
}

/**
 * Saves a file of the web on the device: pictures and videos in the gallery, others as downloads,
 * unless the customer leaves without choosing a place.
 */
export async function downloadFileToDevice({ url, fileName: wanted }: DownloadRequest) {
  if (!url) throw new Error('DOWNLOAD_FILE payload.url is required');
  if (!/^https?:\/\//i.test(url)) throw new Error('Only web addresses can be downloaded');

  let fileName = fileNameFrom(url, wanted);
  let extension = extensionFrom(fileName);
  const folder = `${customerFiles.downloads}/${Date.now()}`;
  await files.makeDirectory(folder);
  const { status, headers } = await files.download(url, `${folder}/${fileName}`);
  if (status < 200 || status >= 300) throw new Error(`Download failed with status ${status}`);

  const mimeType = mimeTypeFor(headers, extension);
  const missing = extension === undefined ? extensionOfType(mimeType) : undefined;
  if (missing) {
    await files.move(`${folder}/${fileName}`, `${folder}/${fileName}.${missing}`);
    fileName = `${fileName}.${missing}`;
    extension = missing;
  }

  if (!(await files.requestSavePermission())) throw new Error('Storage permission denied');
  const isMedia = /^(image|video)\//;
  return AppModuleManager.saveDownloadedFile({
    path: `${folder}/${fileName}`,
    fileName,
    mimeType,
    destination:
      isMedia.test(mimeType) || isMedia.test(types[extension ?? ''] ?? '')
        ? 'gallery'
        : 'downloads',
  });
}
