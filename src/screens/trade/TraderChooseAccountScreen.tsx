import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { LoadingView } from '@/components/loading/LoadingView';
import { openTraderAccountOpenBottomSheet } from '@/components/trading/openTraderAccountOpenBottomSheet';
import type { BackendId } from '@/core/accounts/types';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { TraderChooseAccountStore } from '@/core/trading/TraderChooseAccountStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, appTheme, ms } from '@/theme';
import { FloatingButton } from './FloatingButton';
import { TraderChooseAccountsView } from './TraderChooseAccountsView';
import { tradeAccountActions } from './tradeAccountActions';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    TraderChooseAccountScreen: { selectedAccountId?: BackendId } | undefined;
  }
}

/** The first screen of the trade tab: with which account, and where. */
export const TraderChooseAccountScreen = observer(function TraderChooseAccountScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { selectedAccountId } = useRouteParams<'TraderChooseAccountScreen'>() ?? {};
  const [store] = useState(() => new TraderChooseAccountStore());

  useArrival(store.fetchAccounts);
  useEffect(() => {
    const select = (accountID: BackendId) =>
      store.selectAccount(accountID, { syncActiveTab: true });
    if (selectedAccountId) select(selectedAccountId);
    return emitter.on('changeActiveTrader', select);
  }, [store, selectedAccountId]);

  function trade() {
    const account = store.selectedAccount;
    if (account) openTraderAccountOpenBottomSheet(account, navigation, store);
  }

  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('trade')} titleAlign="left" hideBack />
      {store.isInitialLoading ? (
        <LoadingView />
      ) : (
        <>
          <TraderChooseAccountsView
            {...tradeAccountActions(navigation)}
            store={store}
            onOpenAccountPress={() =>
              navigation.navigate('CreateAccountScreen', { type: 'PAAT_REAL' })
            }
            header={
              <View style={styles.header}>
                <AppText role="heading" fontFamily="f20w500">
                  {t('selectMetaTraderAccount')}
                </AppText>
                <AppText color="textSecondary">{t('selectMetaTraderAccountDescription')}</AppText>
              </View>
            }
            style={styles.list}
          />
          <FloatingButton
            disabled={store.isContinueButtonDisabled}
            onPress={trade}
            title={t('continue')}
          />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  header: { gap: ms(8), paddingHorizontal: ms(16) },
  list: { flex: 1 },
});
