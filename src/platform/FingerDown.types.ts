import type { ReactElement } from 'react';

export interface FingerDownProps {
  onDown: () => void;
  onUp: () => void;
  children: ReactElement;
}
