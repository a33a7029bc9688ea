import { AppState } from 'react-native';
import { settings } from '@/settings';
import { links } from './links';

/** Time for the link back to arrive once the app is in front again. */
const graceMs = 1000;

/**
 * Shows a sign-in page in the phone's browser. Resolves with the address it returned to, or with
 * nothing when the customer came back without one.
 */
export function openAuthWindow(url: string) {
  return new Promise<string | undefined>((resolve, reject) => {
    let grace: ReturnType<typeof setTimeout> | undefined;
    const end = (address?: string) => {
      clearTimeout(grace);
      stopLinks();
      appState.remove();
      resolve(address);
    };
    const stopLinks = links.onLink((link) => {
      if (link.startsWith(settings.social.returnPage)) end(link);
    });
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') grace = setTimeout(end, graceMs);
    });
    links.open(url).catch((error) => {
      end();
      reject(error);
    });
  });
}

/** For a page that asks nothing. A phone has no hidden browser: it shows for a moment. */
export const openAuthFrame = openAuthWindow;
