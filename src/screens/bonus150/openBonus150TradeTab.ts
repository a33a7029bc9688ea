import { findActiveTraderSession } from '@/components/trading/openTraderAccountOpenBottomSheet';
import { isBonus150Tariff } from '@/core/accounts/bonusTariffs';
import { isSameId } from '@/core/accounts/isSameId';
import { emitter } from '@/core/navigation/emitter';
import { type AppNavigation, navigateToTab } from '@/core/navigation/navigation';
import { openTradeTab } from '@/core/trading/openTradeTab';
import { delay } from '@/utils/delay';
import { bonus150Store } from './Bonus150Store';

/** Shows the trade tab with the bonus account. */
export async function openBonus150TradeTab(navigation: AppNavigation) {
  const { accountID } = bonus150Store;
  const session = findActiveTraderSession();
  if (!session && accountID !== undefined) {
    openTradeTab(navigation, accountID);
    return;
  }
  navigateToTab(navigation, 'TradeTab');
  if (!session) return;
  const isShown =
    accountID === undefined
      ? isBonus150Tariff(session.tariffName)
      : isSameId(session.accountID, accountID);
  if (isShown) return;
  await delay(0);
  emitter.emit('showTraderAccountSelector', { selectedAccountId: accountID });
}
