import type { BackendId } from './types';

/** Links and events bring as text what the backend may send as a number. */
export const isSameId = (a?: BackendId, b?: BackendId) => String(a) === String(b);
