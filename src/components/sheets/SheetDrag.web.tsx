import { useEffect } from 'react';
import { type Drag, followFinger, followMouse } from '@/platform/drag';
import type { SheetDragProps, SheetMotion } from './useSheetMotion';
import './SheetDrag.css';

/** Whether the finger lies on something that scrolls, and all of that stands at its top. */
function readScrollers(pressed: Element, panel: Element) {
  let isScroller = false;
  let isAtTop = true;
  for (let item: Element | null = pressed; item && item !== panel; item = item.parentElement) {
    const canScroll = /auto|scroll/.test(getComputedStyle(item).overflowY);
    if (!canScroll || item.scrollHeight <= item.clientHeight) continue;
    isScroller = true;
    isAtTop &&= item.scrollTop <= 0;
  }
  return { isScroller, isAtTop };
}

function dragOf(panel: Element, motion: SheetMotion): Drag {
  let start = 0;
  return {
    // A drag belongs to the panel when the content can't use it itself.
    begins({ x, y }, pressed) {
      start = y;
      if (Math.abs(x) > Math.abs(y)) return false;
      const { isScroller, isAtTop } = readScrollers(pressed, panel);
      return !isScroller || (y > 0 && isAtTop);
    },
    moves: ({ y }) => motion.drag(y - start),
    ends: ({ y }) => motion.release(y),
  };
}

/** Keeps a mark on the panel while anything in it is scrolled down; the style sheet reads it. */
function markScrolled(panel: HTMLElement) {
  const scrolled = new Set<EventTarget>();
  const mark = ({ target }: Event) => {
    if ((target as Element).scrollTop > 0) scrolled.add(target as Element);
    else scrolled.delete(target as Element);
    panel.dataset.drag = scrolled.size > 0 ? 'scrolled' : 'top';
  };
  panel.dataset.drag = 'top';
  panel.addEventListener('scroll', mark, true);
  return () => {
    panel.removeEventListener('scroll', mark, true);
    delete panel.dataset.drag;
  };
}

/** Lets the finger and the mouse pull the panel, unless its content can scroll that way. */
export function SheetDrag({ panel, isEnabled, motion, children }: SheetDragProps) {
  useEffect(() => {
    const element = panel.current as unknown as HTMLElement | null;
    if (!isEnabled || !element) return;
    const drag = dragOf(element, motion);
    const ends = [followFinger(element, drag), followMouse(element, drag), markScrolled(element)];
    return () => {
      for (const end of ends) end();
    };
  }, [panel, isEnabled, motion]);
  return children;
}
