import type { MouseDrag } from './mouseDrag.types';

const slop = 6;

/** Reports drags of the mouse, which scroll nothing by themselves. Returns the end of it. */
export function followMouse(view: unknown, { begins, moves, ends }: MouseDrag) {
  const element = view as HTMLElement;
  const stop = new AbortController();
  const { signal } = stop;
  let start: { x: number; y: number } | undefined;
  let isDragging = false;
  let last = { x: 0, time: 0, speed: 0 };

  const onDown = (event: MouseEvent) => {
    const isTyping = (event.target as Element).closest('input, textarea, select');
    if (event.button !== 0 || isTyping) return;
    start = { x: event.clientX, y: event.clientY };
    isDragging = false;
  };
  const onMove = (event: MouseEvent) => {
    if (!start) return;
    const moved = { x: event.clientX - start.x, y: event.clientY - start.y };
    if (!isDragging) {
      if (Math.hypot(moved.x, moved.y) < slop) return;
      isDragging = begins(moved);
      if (!isDragging) {
        start = undefined;
        return;
      }
      last = { x: event.clientX, time: event.timeStamp, speed: 0 };
      // The pressed control hears that the finger is scrolling, and lets go.
      element.dispatchEvent(new Event('scroll'));
    }
    getSelection()?.removeAllRanges();
    const time = event.timeStamp - last.time;
    if (time > 0) {
      const speed = ((event.clientX - last.x) / time) * 1000;
      last = { x: event.clientX, time: event.timeStamp, speed };
    }
    moves(moved);
  };
  const onUp = (event: MouseEvent) => {
    start = undefined;
    if (!isDragging) return;
    isDragging = false;
    ends(event.timeStamp - last.time > 80 ? 0 : last.speed);
    // What lies under the mouse at the end of a drag was not clicked.
    const swallow = (click: Event) => click.stopPropagation();
    addEventListener('click', swallow, { capture: true, once: true });
    setTimeout(() => removeEventListener('click', swallow, true), 0);
  };
  element.addEventListener('mousedown', onDown, { signal });
  addEventListener('mousemove', onMove, { signal });
  addEventListener('mouseup', onUp, { signal });
  return () => stop.abort();
}
