import { openAuthSessionAsync } from 'expo-web-browser';
import { settings } from '@/settings';
import { taps } from './taps';

/**
 * Shows a sign-in page over the app. Resolves with the address it returned to, or with nothing when
 * the customer closed it.
 */
export async function openAuthWindow(url: Promise<string>, _isUnasked?: boolean) {
  taps.turn();
  const result = await openAuthSessionAsync(await url, settings.social.returnPage);
  return result.type === 'success' ? result.url : undefined;
}

/** For a page that asks nothing. A phone has no hidden browser: it shows for a moment. */
export const openAuthFrame = openAuthWindow;
