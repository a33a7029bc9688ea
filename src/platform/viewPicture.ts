import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';

/** Draws a view as it stands, on screen or beside it, and gives the picture's address. */
export async function takeViewPicture(view: RefObject<View | null>, format: 'jpg' | 'png') {
  const { captureRef } = await import('react-native-view-shot');
  // A browser has no temporary files: there the address holds the picture itself.
  return captureRef(view, { format, result: Platform.OS === 'web' ? 'data-uri' : 'tmpfile' });
}
