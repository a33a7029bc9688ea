import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { ShareOutcome } from './share.types';
import { taps } from './taps';

/** Offers a web address to other apps. */
export async function shareLink(url: string): Promise<ShareOutcome> {
  taps.turn();
  const { action } = await Share.share({ message: url });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}

/** Offers a file of the device to other apps. */
export async function shareFile(
  path: string,
  { title, mimeType }: { title?: string; mimeType?: string },
): Promise<ShareOutcome> {
  taps.turn();
  await shareAsync(path, { dialogTitle: title, mimeType });
  return 'unknown';
}
