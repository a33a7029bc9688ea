import type { RefObject } from 'react';
import type { View } from 'react-native';

/** As sharp as on the phones of those who will see it, whatever screen it is drawn on. */
const scale = 3;

/** A background would be drawn in the page's few pixels, an element with all of its own. */
function showElements(_: Document, copy: HTMLElement) {
  for (const image of copy.querySelectorAll('img')) {
    const size = { width: 'auto', height: 'auto', maxWidth: '100%', maxHeight: '100%' };
    Object.assign(image.style, { ...size, inset: '0', margin: 'auto', opacity: '1' });
    image.previousElementSibling?.remove();
  }
}

/** Draws a view as it stands, on screen or beside it. The address holds the picture itself. */
export async function takeViewPicture(view: RefObject<View | null>, format: 'jpg' | 'png') {
  const { default: html2canvas } = await import('html2canvas');
  const element = view.current as unknown as HTMLElement;
  const canvas = await html2canvas(element, { scale, useCORS: true, onclone: showElements });
  return canvas.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png');
}
