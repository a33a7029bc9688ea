import type { Text } from 'react-native';

export const screenReader = {
  nameScreen(title?: string) {
    document.title = title ? `${title} – Velmora` : 'Velmora';
  },
  enterScreen(heading: Text | null) {
    const element = heading as unknown as HTMLElement | null;
    const current = document.activeElement;
    // A field of the new screen has the focus already, and a pressed tab keeps it.
    if (!element || (current !== document.body && current?.checkVisibility())) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  },
};
