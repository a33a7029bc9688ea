import { AppState, Linking } from 'react-native';
import { settings } from '@/settings';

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
      link.remove();
      appState.remove();
      resolve(address);
    };
    const link = Linking.addEventListener('url', (event) => {
      if (event.url.startsWith(settings.social.returnPage)) end(event.url);
    });
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') grace = setTimeout(end, graceMs);
    });
    Linking.openURL(url).catch((error) => {
      end();
      reject(error);
    });
  });
}

/** For a page that asks nothing. A phone has no hidden browser: it shows for a moment. */
export const openAuthFrame = openAuthWindow;
