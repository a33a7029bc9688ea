import { emitter } from '../navigation/emitter';
import { type AppNavigation, navigateToTab } from '../navigation/navigation';

declare module '../navigation/emitter' {
  interface AppEvents {
    checkTransaction: [];
  }
}

/** To the payments, for a customer who looks for the latest one: no filter may hide it there. */
export function checkTransaction(navigation: Pick<AppNavigation, 'navigate'>) {
  emitter.emit('checkTransaction');
  navigateToTab(navigation, 'PaymentsTab');
}
