/**
 * Where no other app can be offered, a link is copied and a file saved. Phones don't tell what became
 * of a file.
 */
export type ShareOutcome = 'shared' | 'copied' | 'saved' | 'dismissed' | 'unknown';
