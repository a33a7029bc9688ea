interface Distance {
  x: number;
  y: number;
}

export interface MouseDrag {
  /** The first movement; false when it means something else. */
  begins: (moved: Distance) => boolean;
  moves: (moved: Distance) => void;
  /** Points a second to the right. */
  ends: (speed: number) => void;
}
