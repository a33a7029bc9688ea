import type { HostInstance } from 'react-native';

const isReachable = (element?: Element | null) =>
  element !== document.body &&
  element?.checkVisibility() === true &&
  !element.closest('[aria-hidden=true], [inert]');

let lastPressed: HTMLElement | undefined;
addEventListener(
  'keydown',
  ({ target }) => {
    lastPressed = target as HTMLElement;
  },
  true,
);

export const screenReader = {
  nameScreen(title?: string) {
    document.title = title ? `${title} – Velmora` : 'Velmora';
  },
  /** The control that was pressed last by keyboard: `enterScreen` gives it the focus again. */
  leaveScreen: () => lastPressed as HostInstance | undefined,
  enterScreen(start: HostInstance | null, left?: HostInstance) {
    const element = start as unknown as HTMLElement | null;
    const opener = left as unknown as HTMLElement | undefined;
    // A field of the new screen or its layer has the focus already, and a pressed tab keeps it.
    if (!element || isReachable(document.activeElement)) return;
    if (isReachable(opener)) return opener?.focus({ preventScroll: true });
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.focus({ preventScroll: true });
  },
};
