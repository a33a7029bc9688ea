import { shareAsync } from 'expo-sharing';
import { Share } from 'react-native';
import type { ShareOutcome } from './share.types';

/** Offers a web address to other apps. */
export async function shareLink(url: string): Promise<ShareOutcome> {
  const { action } = await Share.share({ message: url });
  return action === Share.dismissedAction ? 'dismissed' : 'shared';
}

/** Offers a file of the device to other apps. */
export async function shareFile(
  path: string,
  { title, mimeType }: { title?: string; mimeType?: string },
): Promise<ShareOutcome> {
  await shareAsync(path, { dialogTitle: title, mimeType });
  return 'unknown';
}
