import { openLink } from '@/utils/urls';

/** Opens the first address that something on this device opens; false when nothing does. */
export async function openFirst(...urls: string[]) {
  for (const url of urls) {
    if (await openLink(url)) return true;
  }
  return false;
}
