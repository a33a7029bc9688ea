import { openUrl } from '@/platform/links';

/** Opens the first address that something on this device opens; false when nothing does. */
export async function openFirst(...urls: string[]) {
  for (const url of urls) {
    try {
      await openUrl(url);
      return true;
    } catch {}
  }
  return false;
}
