import type { ReactElement } from 'react';

/** How the row of pages follows the finger; distances in points. */
export interface PagerMotion {
  hold: () => void;
  drag: (distance: number) => void;
  /** Points a second. */
  release: (speed: number) => void;
}

export interface PagerDragProps {
  motion: PagerMotion;
  /** A page keeps the finger. */
  isHeld?: boolean;
  /** The pages' window. */
  children: ReactElement;
}
