import { useContext } from 'react';
import { Platform } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';

/** Makes a list one choice of several options, called as its sheet. Phones know no such role. */
export function useListRole(): object {
  const label = useContext(SheetTitle);
  return Platform.OS === 'web' ? { role: 'listbox', 'aria-label': label } : {};
}
