import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Draws a view as it stands, on screen or beside it, and gives the picture's address. */
export async function takeViewPicture(view: RefObject<View | null>, format: 'jpg' | 'png') {
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format, result: 'tmpfile' });
}
