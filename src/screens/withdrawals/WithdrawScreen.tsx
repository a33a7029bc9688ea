import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FailedView } from '@/components/loading/FailedView';
import { FeatureBadges } from '@/components/payments/FeatureBadges';
import { GatewaysList } from '@/components/payments/GatewaysList';
import { PaymentTags } from '@/components/payments/PaymentTags';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import type { TransferModel } from '@/core/accounts/types';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { logEvent } from '@/core/reporting/analytics';
import { currentUserStore } from '@/core/session/currentUserStore';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import { useCreateWithdraw } from './useCreateWithdraw';
import { InsufficientFundsForWithdrawView } from './views/InsufficientFundsForWithdrawView';
import { WithdrawVerificationAlert } from './views/WithdrawVerificationAlert';
import { WithdrawStore } from './WithdrawStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawScreen: { account?: TransferModel } | undefined;
  }
}

/** Every withdrawal begins here: where the money comes from, and by which gateway it goes. */
export const WithdrawScreen = observer(function WithdrawScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { account } = useRouteParams<'WithdrawScreen'>() ?? {};
  const [store] = useState(() => new WithdrawStore(account));
  const createWithdraw = useCreateWithdraw(store);
  const { places, gateways, from } = store;

  useEffect(() => {
    logEvent('WithdrawScreen');
    store.places.fetch();
    store.gateways.load.load();
  }, [store]);
  useArrival(store.places.lookAgain);

  async function proceed() {
    Keyboard.dismiss();
    const { paymentMethodType, processingProvider } = store.selectedGateway ?? {};
    if (paymentMethodType === 'PMT_CREDIT_CARD') {
      store.card.reset();
      navigation.navigate('WithdrawCartScreen', { store });
    } else if (processingProvider === 'PPP_PRAXIS') {
      store.confirmHosted();
      await createWithdraw();
    } else {
      await store.fetchForm();
      if (store.form && navigation.isFocused())
        navigation.navigate('WithdrawFormScreen', { store });
    }
  }

  if (places.isLoading) return <LoadingScreen title={t('withdraw')} />;
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('withdraw')} titleAlign="left" />
      <AppDivider />
      {places.hasFailed ? (
        <FailedView onRetry={places.fetch} />
      ) : (
        <>
          <View style={styles.list}>
            <GatewaysList
              choice={gateways}
              onSelect={store.chooseGateway}
              disabled={!from || !currentUserStore.isVerified}
              header={
                <View style={styles.header}>
                  <View style={styles.side}>
                    {!currentUserStore.isVerified && <WithdrawVerificationAlert />}
                    {store.hasAnyAccountsOrWallets ? (
                      <InternalTransferAccountSelection
                        {...places.sources}
                        isHeld={store.isCreating}
                        onSelect={store.chooseFrom}
                        reserveBalanceSpace={false}
                        selected={from}
                        title={t('from')}
                        type="from"
                      />
                    ) : (
                      <InsufficientFundsForWithdrawView account={account} />
                    )}
                    <FeatureBadges features={[['ic_check_circle', 'zeroCommission']]} />
                  </View>
                  <PaymentTags store={gateways} paddingHorizontal={ms(16)} />
                </View>
              }
            />
          </View>
          <PrimaryButton
            disabled={!store.isEnabled}
            isLoading={store.isCreating}
            onPress={proceed}
            style={styles.button}
            title={t('continue')}
          />
        </>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  header: { gap: ms(16), marginBottom: ms(16) },
  side: { gap: ms(16), marginHorizontal: ms(16) },
  button: {
    marginHorizontal: ms(16),
    marginTop: ms(8),
    marginBottom: ms(16) + sizes.safeAreaBottom,
  },
});
