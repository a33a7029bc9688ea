import { clipboard } from './clipboard';
import { readFile, saveDownloadedFile } from './files';
import type { ShareOutcome } from './share.types';

async function offer(data: ShareData): Promise<ShareOutcome> {
  try {
    await navigator.share(data);
    return 'shared';
  } catch (error) {
    if ((error as Error).name === 'AbortError') return 'dismissed';
    throw error;
  }
}

/** Offers a web address to other apps; a browser without them copies it. */
export async function shareLink(url: string): Promise<ShareOutcome> {
  if (navigator.canShare?.({ url })) return offer({ url });
  await clipboard.set(url);
  return 'copied';
}

/** Offers a file to other apps; a browser without them saves it. */
export async function shareFile(
  path: string,
  { title, mimeType }: { title?: string; mimeType?: string },
): Promise<ShareOutcome> {
  const name = path.startsWith('/') ? path.slice(path.lastIndexOf('/') + 1) : (title ?? 'file');
  const file = new File([await readFile(path)], name, { type: mimeType });
  // A browser offers other apps only soon after a press, and a picture may take longer to draw.
  const isLate = navigator.userActivation?.isActive === false;
  if (!isLate && navigator.canShare?.({ files: [file] })) return offer({ title, files: [file] });
  return saveDownloadedFile({ path, fileName: name });
}
