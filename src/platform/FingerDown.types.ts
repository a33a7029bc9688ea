import type { ReactElement } from 'react';
import type { Press } from './taps';

export interface FingerDownProps {
  onDown: (press: Press) => void;
  onUp: () => void;
  children: ReactElement;
}
