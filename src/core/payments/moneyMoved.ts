import { loadAccountsAndWallets } from '../accounts/loadAccountsAndWallets';
import { noteChange } from '../loading/changes';
import { emitter } from '../navigation/emitter';

declare module '../navigation/emitter' {
  interface AppEvents {
    moneyMoved: [];
  }
}

/** Money has moved, or may have: the balances follow, and the history that is on screen. */
export function moneyMoved() {
  noteChange();
  emitter.emit('moneyMoved');
  return loadAccountsAndWallets();
}
