import { isSameId } from '@/core/accounts/isSameId';
import { emitter } from '@/core/navigation/emitter';
import { type AppNavigation, navigateToTab } from '@/core/navigation/navigation';
import { metaTraderServer } from '@/core/trading/metaTrader';
import type { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import type { ActiveTraderSession, TradeAccount } from '@/core/trading/types';
import { delay } from '@/utils/delay';
import { openTradingPlatformBottomSheet } from './openTradingPlatformBottomSheet';

/** Until the platform sheet has gone. */
const sheetClosingMs = 800;

/** The account of the web terminal that is open in the trade tab; nothing when none is. */
export function findActiveTraderSession() {
  let session: ActiveTraderSession | undefined;
  emitter.emit('checkActiveTraderSession', {
    onHandled: (account) => {
      session = account;
    },
  });
  return session;
}

/** Brings the web terminal up from outside the trade tab, and has it offer the account. */
async function openTraderWebViewWithAccount(
  account: TradeAccount,
  navigation: AppNavigation,
  store: TraderChooseAccountStore,
) {
  const session = findActiveTraderSession();
  if (!session) {
    store.selectActualAccount(account.accountID);
    navigateToTab(navigation, 'TradeTab', {
      screen: 'TraderWebViewScreen',
      params: { account, store },
      initial: false,
    });
    return;
  }
  navigateToTab(navigation, 'TradeTab');
  if (isSameId(session.accountID, account.accountID)) return;
  await delay(0);
  emitter.emit('showTraderAccountSelector', { selectedAccountId: account.accountID });
}

interface Options {
  /** For callers outside the trade tab: a terminal that is open there is used again. */
  useActiveTraderSession?: boolean;
}

/** Offers the places where an account can be traded. */
export function openTraderAccountOpenBottomSheet(
  account: TradeAccount,
  navigation: AppNavigation,
  store: TraderChooseAccountStore,
  { useActiveTraderSession = false }: Options = {},
) {
  async function tradeInApp() {
    await delay(sheetClosingMs);
    if (useActiveTraderSession) {
      await openTraderWebViewWithAccount(account, navigation, store);
      return;
    }
    store.selectActualAccount(account.accountID);
    navigation.navigate('TraderWebViewScreen', { account, store });
  }

  openTradingPlatformBottomSheet({
    name: account.name,
    login: account.login,
    platform: account.platform,
    server: metaTraderServer(account),
    onTradeInAppPress: account.platform === 'PAAP_MT5' ? tradeInApp : undefined,
  });
}
