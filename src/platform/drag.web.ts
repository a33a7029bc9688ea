const slop = 6;
/** A finger that rests this long before it lifts throws nothing. */
const restingTime = 80;

interface Distance {
  x: number;
  y: number;
}

export interface Drag {
  /** The first movement; false when it means something else. */
  begins: (moved: Distance, pressed: Element) => boolean;
  moves: (moved: Distance) => void;
  /** Points a second. */
  ends: (speed: Distance) => void;
}

/** One drag after the other, told from where the pointer is. */
function createTracker(element: HTMLElement, { begins, moves, ends }: Drag) {
  let pressed: Element | undefined;
  let isDragging = false;
  let start = { x: 0, y: 0 };
  let last = { x: 0, y: 0, time: 0 };
  let speed = { x: 0, y: 0 };

  return {
    press(target: EventTarget | null, { clientX: x, clientY: y }: Touch | MouseEvent) {
      pressed = target as Element;
      isDragging = false;
      start = { x, y };
    },
    /** True once the movement belongs to the drag. */
    move({ clientX: x, clientY: y }: Touch | MouseEvent, time: number) {
      if (!pressed) return false;
      const moved = { x: x - start.x, y: y - start.y };
      if (!isDragging) {
        if (Math.hypot(moved.x, moved.y) < slop) return false;
        isDragging = begins(moved, pressed);
        if (!isDragging) {
          pressed = undefined;
          return false;
        }
        last = { x, y, time };
        speed = { x: 0, y: 0 };
        // The pressed control hears that something scrolls, and lets go.
        element.dispatchEvent(new Event('scroll'));
      }
      const passed = (time - last.time) / 1000;
      if (passed > 0) {
        speed = {
          x: speed.x * 0.3 + ((x - last.x) / passed) * 0.7,
          y: speed.y * 0.3 + ((y - last.y) / passed) * 0.7,
        };
        last = { x, y, time };
      }
      moves(moved);
      return true;
    },
    /** True when a drag has ended. */
    lift(time: number) {
      const wasDragging = isDragging;
      pressed = undefined;
      isDragging = false;
      if (wasDragging) ends(time - last.time > restingTime ? { x: 0, y: 0 } : speed);
      return wasDragging;
    },
  };
}

/** Reports drags of the mouse, which scroll nothing by themselves. Returns the end of it. */
export function followMouse(element: HTMLElement, drag: Drag) {
  const tracker = createTracker(element, drag);
  const stop = new AbortController();
  const { signal } = stop;

  const onDown = (event: MouseEvent) => {
    const isTyping = (event.target as Element).closest('input, textarea, select');
    if (event.button === 0 && !isTyping) tracker.press(event.target, event);
  };
  const onMove = (event: MouseEvent) => {
    if (tracker.move(event, event.timeStamp)) getSelection()?.removeAllRanges();
  };
  const onUp = (event: MouseEvent) => {
    if (!tracker.lift(event.timeStamp)) return;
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

/**
 * Reports drags of a finger. Unless `passive`, the browser scrolls nothing during a drag, but asks
 * before it scrolls at any other time. Returns the end of it.
 */
export function followFinger(element: HTMLElement, drag: Drag, { passive = false } = {}) {
  const tracker = createTracker(element, drag);
  const stop = new AbortController();
  const { signal } = stop;

  const onStart = ({ target, touches }: TouchEvent) => {
    const [touch] = touches;
    if (touch && touches.length === 1) tracker.press(target, touch);
  };
  const onMove = (event: TouchEvent) => {
    const [touch] = event.touches;
    const isDrag = touch && tracker.move(touch, event.timeStamp);
    // Unless told at the first movement, the browser scrolls and takes the touch away.
    if (isDrag && !passive && event.cancelable) event.preventDefault();
  };
  const onEnd = (event: TouchEvent) => {
    tracker.lift(event.timeStamp);
  };
  element.addEventListener('touchstart', onStart, { signal, passive: true });
  element.addEventListener('touchmove', onMove, { signal, passive });
  element.addEventListener('touchend', onEnd, { signal });
  element.addEventListener('touchcancel', onEnd, { signal });
  return () => stop.abort();
}
