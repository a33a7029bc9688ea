import { expect, it } from 'vitest';
import { bonus150HighlightInterpolation, highlightPieces } from './highlight';

const marker = bonus150HighlightInterpolation.highlight;

it('marked words stand out, and a lost one comes back', () => {
  expect(highlightPieces(`${marker}Better${marker} than`)).toEqual(['', 'Better', ' than']);
  expect(highlightPieces('than expected', 'Better')).toEqual(['', 'Better', ' than expected']);
  expect(highlightPieces('than expected')).toEqual(['than expected']);
});
