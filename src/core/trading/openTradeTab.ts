import type { BackendId } from '../accounts/types';
import { emitter } from '../navigation/emitter';
import { type AppNavigation, isTabMounted, navigateToTab } from '../navigation/navigation';

/** Shows the trade tab with the account picked; a terminal that is open there offers it. */
export function openTradeTab(navigation: AppNavigation, accountID: BackendId) {
  if (isTabMounted('TradeTab')) {
    navigateToTab(navigation, 'TradeTab');
    emitter.emit('changeActiveTrader', accountID);
    return;
  }
  navigateToTab(navigation, 'TradeTab', {
    screen: 'TraderChooseAccountScreen',
    params: { selectedAccountId: accountID },
  });
}
