/*
 * Shows one wallet: its balance, the buttons for moving money and its transactions. The wallet
 * from the route identifies it and fills the screen at once, while the shared store supplies the
 * newer state as soon as it has it. The transactions have a store of their own, bound to this
 * wallet. Arriving and refreshing both fetch the wallets, and the observer then redraws the
 * balance.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import {
  type MoneyAction,
  moneyActions,
  openMoneyScreen,
} from '@/components/transactions/openMoneyScreen';
import { TradeActionButtons } from '@/components/transactions/TradeActionButtons';
import { TransactionsListView } from '@/components/transactions/TransactionsListView';
import { accountsWalletsStore } from '@/core/accounts/accountsWalletsStore';
import { walletTransferModel } from '@/core/accounts/transferModels';
import type { Wallet } from '@/core/accounts/types';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { logEvent } from '@/core/reporting/analytics';
import { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { walletBalance } from '@/utils/money';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WalletDetailScreen: { wallet: Wallet };
  }
}

export const WalletDetailScreen = observer(function WalletDetailScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { wallet: given } = useRouteParams<'WalletDetailScreen'>();
  // Made once from the wallet of the route. Later balances do not matter to it, as it stays with
  // the same wallet.
  const [store] = useState(() => new TransactionsStore(walletTransferModel(given)));
  // Looked up on each render, so the balance follows every fetch. While the store does not know
  // the id, the copy from the route stands in and the screen is never without a wallet.
  const wallet = accountsWalletsStore.findWalletById(given.walletID) ?? given;
  useEffect(() => logEvent('WalletDetailScreen'), []);
  // Passed without its object, here and to the list as `onRefresh`, so `fetchWallets` must not
  // depend on the caller for its `this`.
  useArrival(accountsWalletsStore.fetchWallets);

  // Uses the looked-up wallet and not the one from the route, so that the next screen starts from
  // the state shown here. The buttons and the deposit offer of the list both go through it.
  const open = (action: MoneyAction) =>
    openMoneyScreen(navigation, action, walletTransferModel(wallet));

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader
        title={t('walletName', { currency: given.currency })}
        titleAlign="left"
      />
      <View style={styles.top}>
        <AppText fontFamily="f20w700" style={styles.balance}>
          {walletBalance(wallet)}
        </AppText>
        <TradeActionButtons visibleTypes={moneyActions} onActionPress={open} />
      </View>
      <TransactionsListView
        store={store}
        placeType="wallet"
        onPress={() =>
          navigation.navigate('TransactionsScreen', { account: walletTransferModel(given) })
        }
        onDepositPress={() => open('deposit')}
        onRefresh={accountsWalletsStore.fetchWallets}
      />
    </View>
  );
});

/**
 * The balance keeps its left-to-right order in right-to-left languages too, where its sign, digits
 * and currency could otherwise change places.
 */
const styles = StyleSheet.create({
  top: { gap: ms(16), paddingHorizontal: ms(16) },
  balance: { writingDirection: 'ltr' },
});
