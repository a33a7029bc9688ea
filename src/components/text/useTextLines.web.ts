import { type Ref, useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';

/** Reads the lines off the places of the letters: a browser doesn't report them. */
function linesOf(element: HTMLElement) {
  const lines: string[] = [];
  const range = document.createRange();
  const words = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  let bottom = Number.NEGATIVE_INFINITY;
  for (let node = words.nextNode(); node; node = words.nextNode()) {
    for (const { index, 0: word } of (node.textContent ?? '').matchAll(/\S+\s*|\s+/g)) {
      range.setStart(node, index);
      range.setEnd(node, index + 1);
      const place = range.getBoundingClientRect();
      if (place.top >= bottom) lines.push('');
      lines.push((lines.pop() ?? '') + word);
      bottom = place.bottom;
    }
  }
  return lines;
}

/** Gives what a text needs to report its lines once it is laid out. */
export function useTextLines(onLines: (lines: string[]) => void): { ref: Ref<Text> } {
  const ref = useRef<Text>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first layout counts
  useLayoutEffect(() => {
    if (ref.current) onLines(linesOf(ref.current as unknown as HTMLElement));
  }, []);
  return { ref };
}
