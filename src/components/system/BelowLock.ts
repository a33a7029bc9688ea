import { createContext } from 'react';

/** True for what lies below the PIN lock or another cover: it gets neither the focus nor the back button. */
export const BelowLock = createContext(false);
