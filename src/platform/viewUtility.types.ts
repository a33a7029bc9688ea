import type { RefObject } from 'react';

export interface TextToMeasure {
  fontFamily: string;
  fontSize: number;
  maxWidth: number;
  text: string;
}

/** A reference to a scroll view or a list. */
export type ScrollableRef = RefObject<unknown>;
