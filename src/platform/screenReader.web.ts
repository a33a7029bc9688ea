import type { HostInstance } from 'react-native';

const isReachable = (element: Element | null) =>
  element !== document.body &&
  element?.checkVisibility() === true &&
  !element.closest('[aria-hidden=true], [inert]');

export const screenReader = {
  nameScreen(title?: string) {
    document.title = title ? `${title} – Velmora` : 'Velmora';
  },
  enterScreen(start: HostInstance | null) {
    const element = start as unknown as HTMLElement | null;
    // A field of the new screen or its layer has the focus already, and a pressed tab keeps it.
    if (!element || isReachable(document.activeElement)) return;
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  },
};
