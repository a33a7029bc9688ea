import type { ScrollableRef, TextToMeasure } from './viewUtility.types';

const lineHeight = 100;

const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)');

type Scrollable = HTMLElement & { getScrollableNode?: () => HTMLElement };

export const viewUtility = {
  /** Lays the text out as the app's texts are. */
  measureText({ fontFamily, fontSize, maxWidth, text }: TextToMeasure) {
    const probe = document.createElement('div');
    Object.assign(probe.style, {
      position: 'absolute',
      visibility: 'hidden',
      width: `${maxWidth}px`,
      font: `${fontSize}px/${lineHeight}px ${fontFamily}`,
      whiteSpace: 'pre-wrap',
      overflowWrap: 'break-word',
    });
    probe.textContent = text;
    document.body.append(probe);
    const lineCount = Math.round(probe.offsetHeight / lineHeight);
    probe.remove();
    return { lineCount };
  },
  scrollElement(ref: ScrollableRef): Element | null {
    const view = ref.current as unknown as Scrollable | null;
    return view?.getScrollableNode?.() ?? view;
  },
  findById: (id: string, within?: Element): Element | null =>
    (within ?? document).querySelector(`[id="${CSS.escape(id)}"]`),
  scrollTo(element: Element, left: number, top: number) {
    // The toolkit puts a `scrollTo` of its own on its scroll views.
    element.scroll({ left, top, behavior: reducedMotion.matches ? 'instant' : 'smooth' });
  },
  /** A field that the keyboard has pushed out of its scroll view comes back into view. */
  revealFocus() {
    document.activeElement?.scrollIntoView({ block: 'nearest' });
  },
  /** The page is always at hand. */
  setRoot(_view: unknown) {},
};
