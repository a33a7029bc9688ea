import type { MouseDrag } from './mouseDrag.types';

/** Phones have no mouse. */
export function followMouse(_view: unknown, _drag: MouseDrag) {
  return () => {};
}
