import { createContext } from 'react';

/** What the sheet around it is called. */
export const SheetTitle = createContext<string | undefined>(undefined);
