import type { KeyboardHandlers } from './keyboard.types';

// Browser bars that come and go are lower than any keyboard.
const lowestKeyboard = 120;

/** A browser says nothing of its keyboard, but what it covers is missing from the visible part. */
export function onKeyboard({ shown, hidden }: KeyboardHandlers) {
  const viewport = window.visualViewport;
  if (!viewport) return () => {};
  let lastTop: number | undefined;

  const compare = () => {
    // A page zoomed in by two fingers is no sign of a keyboard.
    const top = viewport.scale > 1 ? window.innerHeight : viewport.offsetTop + viewport.height;
    const isOpen = window.innerHeight - top > lowestKeyboard;
    if (isOpen && top !== lastTop) shown({ top, screenHeight: window.innerHeight });
    if (!isOpen && lastTop !== undefined) hidden();
    lastTop = isOpen ? top : undefined;
  };
  viewport.addEventListener('resize', compare);
  // A field that has taken the focus from another one keeps the keyboard open, and no event follows.
  const timer = setTimeout(() => {
    if (document.activeElement?.matches('input, textarea')) compare();
  });
  return () => {
    clearTimeout(timer);
    viewport.removeEventListener('resize', compare);
  };
}
