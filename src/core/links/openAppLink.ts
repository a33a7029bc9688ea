import { emitter } from '@/core/navigation/emitter';
import { settings } from '@/settings';
import { openLink } from '@/utils/urls';

/** Addresses that the app may open itself: its web cabinet, and its own scheme. */
function isAppLink(url: string) {
  const link = url.toLowerCase();
  return [settings.endpoints.prod.webView.toLowerCase(), 'vltrade://user'].some(
    (start) => link === start || link.startsWith(`${start}/`),
  );
}

/** Opens a link within the app where it leads there, else outside. False when nothing opens it. */
export async function openAppLink(url?: string) {
  if (!url) return false;
  if (!isAppLink(url)) return openLink(url);
  const answers: Promise<boolean>[] = [];
  emitter.emit('openAppLink', { url, onHandling: (isHandled) => answers.push(isHandled) });
  try {
    return (await answers[0]) || openLink(url);
  } catch {
    return false;
  }
}
