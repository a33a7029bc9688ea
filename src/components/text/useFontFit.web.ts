import { type Ref, useLayoutEffect, useRef } from 'react';
import type { Text, TextProps } from 'react-native';

/** To a fraction of a point, which is enough for the browser to put "…" in place of digits. */
function isCut(element: HTMLElement) {
  const text = document.createRange();
  text.selectNodeContents(element);
  return (
    text.getBoundingClientRect().width > element.getBoundingClientRect().width ||
    element.scrollHeight > element.clientHeight
  );
}

/** Gives what a text needs to get smaller before it would be cut: a browser doesn't do it by itself. */
export function useFontFit(size: number, least: number): TextProps & { ref: Ref<Text> } {
  const ref = useRef<Text>(null);
  function fit() {
    const element = ref.current as unknown as HTMLElement;
    let next = size;
    element.style.fontSize = `${next}px`;
    while (isCut(element) && next > size * least) {
      next -= 0.5;
      element.style.fontSize = `${next}px`;
    }
  }
  useLayoutEffect(fit);
  // The room changes with the window, and comes with a screen that was hidden.
  return { ref, onLayout: fit };
}
