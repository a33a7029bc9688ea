/** Where no other app can be offered, a link is copied and a file saved. */
export type ShareOutcome = 'shared' | 'copied' | 'saved' | 'dismissed';
