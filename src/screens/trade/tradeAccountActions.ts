import { accountTransferModel } from '@/core/accounts/transferModels';
import { emitter } from '@/core/navigation/emitter';
import { type AppNavigation, navigateToTab } from '@/core/navigation/navigation';
import type { TradeAccount } from '@/core/trading/types';
import { delay } from '@/utils/delay';

/** Until the home tab has come up. */
const tabChangeMs = 500;

/** Where an account of the trade tab leads to, beside trading. */
export interface TradeAccountActions {
  onDepositPress: (account: TradeAccount) => void;
  onGoToDashboardPress: (account: TradeAccount) => void;
  onGoToContestPress: (account: TradeAccount) => void;
}

/** `leave` runs what leads away once the present screen is ready for it. */
export const tradeAccountActions = (
  navigation: AppNavigation,
  leave: (go: () => void) => void = (go) => go(),
): TradeAccountActions => ({
  onDepositPress: (account) =>
    leave(() => navigation.navigate('DepositScreen', { account: accountTransferModel(account) })),

  onGoToDashboardPress: ({ tariffName }) =>
    leave(async () => {
      navigateToTab(navigation, 'HomeTab');
      await delay(tabChangeMs);
      emitter.emit('scrollToBonusOnHomePage', { tariffName });
    }),

  onGoToContestPress({ demoContestInfo }) {
    if (!demoContestInfo) return;
    const contest = { contestName: demoContestInfo.name };
    leave(() => navigation.navigate('ContestDetailsScreen', { contest }));
  },
});
