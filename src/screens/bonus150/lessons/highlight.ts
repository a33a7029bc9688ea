const marker = '%%bonus150_highlight%%';

/** Hand it to `translate` for a text whose marked words stand out. */
export const bonus150HighlightInterpolation = { highlight: marker };

/** The pieces of such a text: every other one stands out, beginning with the second. */
export function highlightPieces(text: string, fallback?: string) {
  // A text that has lost its word gets it back.
  const isBare = fallback !== undefined && text.startsWith('than expected');
  return (isBare ? `${marker}${fallback}${marker} ${text}` : text).split(marker);
}

export const hasHighlight = (text: string) => text.includes(marker);
