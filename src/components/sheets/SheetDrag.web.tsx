import { useEffect } from 'react';
import type { SheetDragProps, SheetMotion } from './useSheetMotion';
import './SheetDrag.css';

const slop = 6;

interface Point {
  x: number;
  y: number;
  time: number;
}

interface Drag {
  start: Point;
  last: Point;
  speed: number;
  /** What scrolls under the finger. */
  scrollers: Element[];
  /** Undecided at first; false when the touch means something else. */
  isDragging?: boolean;
}

function scrollersUnder(target: Element, panel: Element) {
  const found: Element[] = [];
  for (let item: Element | null = target; item && item !== panel; item = item.parentElement) {
    const canScroll = /auto|scroll/.test(getComputedStyle(item).overflowY);
    if (canScroll && item.scrollHeight > item.clientHeight) found.push(item);
  }
  return found;
}

/** A drag belongs to the panel when the content can't use it itself. */
function isMeantForPanel({ start, scrollers }: Drag, { x, y }: Point) {
  if (Math.abs(x - start.x) > Math.abs(y - start.y)) return false;
  return scrollers.length === 0 || (y > start.y && scrollers.every((item) => item.scrollTop <= 0));
}

/** Keeps a mark on the panel while anything in it is scrolled down; the style sheet reads it. */
function markScrolled(panel: HTMLElement, signal: AbortSignal) {
  const scrolled = new Set<EventTarget>();
  const mark = ({ target }: Event) => {
    if ((target as Element).scrollTop > 0) scrolled.add(target as Element);
    else scrolled.delete(target as Element);
    panel.dataset.drag = scrolled.size > 0 ? 'scrolled' : 'top';
  };
  panel.dataset.drag = 'top';
  panel.addEventListener('scroll', mark, { signal, capture: true, passive: true });
  signal.addEventListener('abort', () => delete panel.dataset.drag);
}

function followFinger(panel: HTMLElement, motion: SheetMotion) {
  let drag: Drag | undefined;

  const begin = (target: EventTarget | null, point: Point) => {
    const scrollers = scrollersUnder(target as Element, panel);
    drag = { start: point, last: point, speed: 0, scrollers };
  };

  /** True once the movement belongs to the panel. */
  const move = (point: Point) => {
    if (!drag) return false;
    if (drag.isDragging === undefined) {
      const { start } = drag;
      if (Math.hypot(point.x - start.x, point.y - start.y) < slop) return false;
      drag.isDragging = isMeantForPanel(drag, point);
      drag.start = point;
      drag.last = point;
      // The pressed control hears that the finger is scrolling, and lets go.
      if (drag.isDragging) panel.dispatchEvent(new Event('scroll'));
    }
    if (!drag.isDragging) return false;
    const time = point.time - drag.last.time;
    if (time > 0) {
      const speed = ((point.y - drag.last.y) / time) * 1000;
      drag.speed = drag.speed * 0.3 + speed * 0.7;
      drag.last = point;
    }
    motion.drag(point.y - drag.start.y);
    return true;
  };

  const end = (time: number) => {
    const ended = drag;
    drag = undefined;
    if (!ended?.isDragging) return false;
    // A finger that rests before it lifts throws nothing.
    motion.release(time - ended.last.time > 80 ? 0 : ended.speed);
    return true;
  };

  const pointOf = ({ clientX, clientY }: Touch | MouseEvent, { timeStamp }: Event) => ({
    x: clientX,
    y: clientY,
    time: timeStamp,
  });

  const stop = new AbortController();
  const { signal } = stop;
  markScrolled(panel, signal);

  const onTouch = (event: TouchEvent) => {
    const [touch, second] = event.touches;
    if (touch && !second) begin(event.target, pointOf(touch, event));
  };
  const onTouchMove = (event: TouchEvent) => {
    const [touch] = event.touches;
    // Unless told at the first movement, the browser scrolls and takes the touch away.
    if (touch && move(pointOf(touch, event)) && event.cancelable) event.preventDefault();
  };
  panel.addEventListener('touchstart', onTouch, { signal, passive: true });
  panel.addEventListener('touchmove', onTouchMove, { signal, passive: false });
  for (const name of ['touchend', 'touchcancel'] as const) {
    panel.addEventListener(name, (event) => end(event.timeStamp), { signal });
  }

  const onMouseDown = (event: MouseEvent) => {
    const isTyping = (event.target as Element).closest('input, textarea, select');
    if (event.button === 0 && !isTyping) begin(event.target, pointOf(event, event));
  };
  const onMouseMove = (event: MouseEvent) => {
    if (move(pointOf(event, event))) getSelection()?.removeAllRanges();
  };
  const onMouseUp = (event: MouseEvent) => {
    if (!end(event.timeStamp)) return;
    // What lies under the mouse at the end of a drag was not clicked.
    const swallow = (click: Event) => click.stopPropagation();
    addEventListener('click', swallow, { capture: true, once: true });
    setTimeout(() => removeEventListener('click', swallow, true), 0);
  };
  panel.addEventListener('mousedown', onMouseDown, { signal });
  addEventListener('mousemove', onMouseMove, { signal });
  addEventListener('mouseup', onMouseUp, { signal });

  return () => stop.abort();
}

export function SheetDrag({ panel, isEnabled, motion, children }: SheetDragProps) {
  useEffect(() => {
    const element = panel.current as unknown as HTMLElement | null;
    if (isEnabled && element) return followFinger(element, motion);
  }, [panel, isEnabled, motion]);
  return children;
}
