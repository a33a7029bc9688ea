import type { DownloadAnswer, SavedFile } from './files.types';
import type { ShareOutcome } from './share.types';

const contents = new Map<string, Blob>();

/** What stands at a path of `files` or at an address that the page can read. */
export async function readFile(path: string) {
  return contents.get(path) ?? (await (await fetch(path)).blob());
}

/** The app's own folders, kept in memory while the page is open. */
export const files = {
  cacheDirectory: '/cache',
  async makeDirectory(_path: string) {},
  async write(path: string, text: string) {
    contents.set(path, new Blob([text], { type: 'text/plain' }));
  },
  async move(from: string, to: string) {
    contents.set(to, await readFile(from));
    contents.delete(from);
  },
  /** A file, or a folder with all that lies in it. */
  async remove(path: string) {
    for (const name of contents.keys()) {
      if (name === path || name.startsWith(`${path}/`)) contents.delete(name);
    }
  },
  /** In bytes; 0 when nothing is there. */
  size: async (path: string) => (await readFile(path)).size,
  async download(url: string, path: string): Promise<DownloadAnswer> {
    const response = await fetch(url, { credentials: 'omit' });
    contents.set(path, await response.blob());
    return { status: response.status, headers: Object.fromEntries(response.headers) };
  },
  requestSavePermission: async () => true,
};

/** Hands a file to the browser's downloads. */
export async function saveDownloadedFile({
  path,
  fileName,
}: Pick<SavedFile, 'path' | 'fileName'>): Promise<ShareOutcome> {
  const address = URL.createObjectURL(await readFile(path));
  const link = document.createElement('a');
  link.href = address;
  link.download = fileName;
  link.click();
  // The browser reads the address after the click.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return 'saved';
}
