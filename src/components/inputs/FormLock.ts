import { createContext } from 'react';

/** True for the fields of a form that is being sent. */
export const FormLock = createContext(false);
