import { codegenNativeCommands, type HostInstance } from 'react-native';
import type { ScrollableRef, TextToMeasure } from './viewUtility.types';

const averageLetter = 0.55;
/** Letters as wide as they are high, which also need no blank to break a line. */
const wideLetters = /[\u2e80-\u9fff\uac00-\ud7af\uff00-\uff60]/g;

const commands = codegenNativeCommands<{
  scrollTo(view: unknown, left: number, top: number, isAnimated: boolean): void;
}>({ supportedCommands: ['scrollTo'] });

type Scrollable = HostInstance & { getNativeScrollRef?: () => HostInstance | null };

let root: HostInstance | null = null;

/** A covered screen may hold a view of the same name, and comes first in the document. */
function findWithin(element: Element, id: string): Element | undefined {
  for (const child of element.children) {
    const found = child.id === id ? child : findWithin(child, id);
    if (found) return found;
  }
  return undefined;
}

export const viewUtility = {
  /** Estimated from the letters: the phone lays a text out only after it was drawn. */
  measureText({ fontSize, maxWidth, text }: TextToMeasure) {
    const lettersPerLine = Math.max(1, Math.floor(maxWidth / (fontSize * averageLetter)));
    let lineCount = 0;
    for (const paragraph of text.split('\n')) {
      lineCount += 1;
      let used = 0;
      for (const word of paragraph.split(' ')) {
        const wide = word.match(wideLetters)?.length ?? 0;
        const length = word.length - wide + wide / averageLetter;
        if (used > 0 && used + length > lettersPerLine) {
          lineCount += 1;
          used = 0;
        }
        used += length + 1;
        while (used > lettersPerLine + 1) {
          lineCount += 1;
          used -= lettersPerLine;
        }
      }
    }
    return { lineCount };
  },
  scrollElement(ref: ScrollableRef) {
    const view = ref.current as Scrollable | null;
    return (view?.getNativeScrollRef?.() ?? view) as Element | null;
  },
  findById: (id: string, within?: Element) =>
    ((within ? findWithin(within, id) : root?.ownerDocument?.getElementById(id)) ??
      null) as Element | null,
  scrollTo(element: Element, left: number, top: number) {
    commands.scrollTo(element, left, top, true);
  },
  /** A phone's scroll views do it themselves. */
  revealFocus() {},
  /** Any view that stays as long as the app: the others are found from it. */
  setRoot(view: HostInstance | null) {
    root = view;
  },
};
