import { moneyActions, openMoneyScreen } from '@/components/transactions/openMoneyScreen';
import { TradeActionButtons } from '@/components/transactions/TradeActionButtons';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { walletTransferModel } from '@/core/accounts/transferModels';
import { useAppNavigation } from '@/core/navigation/navigation';

/** Begins with the first wallet; without one the next screen asks. */
export function PaymentsTabHeader() {
  const navigation = useAppNavigation();
  return (
    <TradeActionButtons
      visibleTypes={moneyActions}
      onActionPress={(action) => {
        const [wallet] = accountsWalletsStore.wallets;
        openMoneyScreen(navigation, action, wallet && walletTransferModel(wallet));
      }}
    />
  );
}
