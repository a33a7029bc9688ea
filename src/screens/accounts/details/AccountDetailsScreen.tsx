import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AccountPlatformLabel, AccountTypeLabel } from '@/components/accounts/AccountTypeLabel';
import { DemoAddBalanceView } from '@/components/accounts/DemoAddBalanceView';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import {
  AppAutoHeightBottomSheet,
  type AppSheetHandle,
} from '@/components/sheets/AppAutoHeightBottomSheet';
import { TabsView } from '@/components/tabs/TabsView';
import { FittingText } from '@/components/text/FittingText';
import { RealAccountDetailsMetaTraderSettings } from '@/components/trading/RealAccountDetailsMetaTraderSettings';
import { openMoneyScreen } from '@/components/transactions/openMoneyScreen';
import { type TradeAction, TradeActionButtons } from '@/components/transactions/TradeActionButtons';
import { TransactionsListView } from '@/components/transactions/TransactionsListView';
import { RealAccountDetailsStore } from '@/core/accounts/RealAccountDetailsStore';
import { accountTransferModel } from '@/core/accounts/transferModels';
import type { TradingAccount } from '@/core/accounts/types';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { logEvent } from '@/core/reporting/analytics';
import { showError } from '@/core/reporting/errors';
import { openTradeTab } from '@/core/trading/openTradeTab';
import { TransactionsStore } from '@/core/transactions/TransactionsStore';
import { useAppTranslation } from '@/localization/i18n';
import { log } from '@/platform/log';
import { appTheme, ms, sizes } from '@/theme';
import { fixTariffName, platformToUI, toCurrency } from '@/utils/money';
import { AccountDetailsDepositBonus } from './AccountDetailsDepositBonus';
import { AccountDetailsVuzeduvozSection } from './AccountDetailsVuzeduvozSection';
import { AccountLeverageStore } from './AccountLeverageStore';
import { ArchiveAccountSection } from './ArchiveAccountSection';
import { RealAccountDetails } from './RealAccountDetails';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    AccountDetailsScreen: { account: TradingAccount };
  }
}

const detailsTab = 0;

export const AccountDetailsScreen = observer(function AccountDetailsScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { account: given } = useRouteParams<'AccountDetailsScreen'>();
  const [store] = useState(() => new RealAccountDetailsStore(given));
  const [leverageStore] = useState(() => new AccountLeverageStore(store));
  const [transactions] = useState(() => new TransactionsStore(accountTransferModel(given)));
  const scrollView = useRef<ScrollView>(null);
  const topUp = useRef<AppSheetHandle>(null);
  const { fullAccountModel: account, activeTab } = store;
  const isDemo = given.type === 'PAAT_DEMO';

  const begin = useEffectEvent(() => {
    log('[AccountDetailsScreen.]', given.accountID);
    if (given.type) return;
    showError('Type unspecified');
    navigation.goBack();
  });
  useEffect(() => begin(), []);
  useArrival(store.fetchAccountDetails);
  useEffect(
    () => logEvent(activeTab === detailsTab ? 'AccountDetailsScreen' : 'TransactionsTab'),
    [activeTab],
  );

  function leave() {
    if (navigation.isFocused()) navigation.goBack();
  }

  function act(action: TradeAction) {
    if (action === 'trade') openTradeTab(navigation, given.accountID);
    else if (action === 'addBalance') topUp.current?.present();
    else openMoneyScreen(navigation, action, accountTransferModel(account ?? given));
  }

  const header = <AppNavigationHeader title={given.name} titleAlign="left" />;
  if (!account) {
    return (
      <View style={appTheme.mainMasterLayout}>
        {header}
        {store.hasFailed ? <FailedView onRetry={store.fetchAccountDetails} /> : <LoadingView />}
      </View>
    );
  }
  return (
    <View style={appTheme.mainMasterLayout}>
      {header}
      <View style={styles.top}>
        <View style={styles.balance}>
          <FittingText fontFamily="f28w500" style={styles.amount}>
            {toCurrency(account.balance, account.currency)}
          </FittingText>
          <AccountTypeLabel type={fixTariffName(account.tariffName)} uppercase />
          <AccountPlatformLabel type={platformToUI(account.platform)} />
        </View>
        <TradeActionButtons visibleTypes={isDemo ? demoActions : realActions} onActionPress={act} />
        <TabsView store={store} />
      </View>
      {activeTab === detailsTab ? (
        <ScrollView
          ref={scrollView}
          contentContainerStyle={styles.details}
          showsVerticalScrollIndicator={false}
        >
          <AccountDetailsDepositBonus store={store} />
          <RealAccountDetailsMetaTraderSettings store={store} />
          {!isDemo && <AccountDetailsVuzeduvozSection accountID={given.accountID} />}
          <RealAccountDetails store={store} leverageStore={leverageStore} scrollView={scrollView} />
          {given.type === 'PAAT_REAL' && <ArchiveAccountSection store={store} onArchived={leave} />}
        </ScrollView>
      ) : (
        <TransactionsListView
          store={transactions}
          placeType={isDemo ? 'demoAccount' : 'account'}
          onPress={() =>
            navigation.navigate('TransactionsScreen', { account: accountTransferModel(given) })
          }
          onDepositPress={() => act('deposit')}
          onRefresh={store.fetchAccountDetails}
        />
      )}
      {isDemo && (
        <AppAutoHeightBottomSheet
          ref={topUp}
          title={t('addBalance')}
          maxHeight={sizes.bottomSheetMaxHeight}
        >
          <DemoAddBalanceView store={store} />
        </AppAutoHeightBottomSheet>
      )}
    </View>
  );
});

const realActions: TradeAction[] = ['deposit', 'withdraw', 'transfer', 'trade'];
const demoActions: TradeAction[] = ['addBalance', 'trade'];

const styles = StyleSheet.create({
  top: { gap: ms(16), paddingHorizontal: ms(16), paddingBottom: ms(8) },
  balance: { flexDirection: 'row', alignItems: 'center', gap: ms(6) },
  amount: { flex: 1, writingDirection: 'ltr' },
  details: { paddingHorizontal: ms(16), paddingBottom: sizes.safeAreaBottom || ms(16) },
});
