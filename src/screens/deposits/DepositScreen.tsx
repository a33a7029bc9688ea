import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppDivider } from '@/components/headers/AppDivider';
import { AppNavigationHeader } from '@/components/headers/AppNavigationHeader';
import { FeatureBadges } from '@/components/payments/FeatureBadges';
import { GatewaysList } from '@/components/payments/GatewaysList';
import { PaymentTags } from '@/components/payments/PaymentTags';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import type { TransferModel } from '@/core/accounts/types';
import { showErrorToast } from '@/core/api/refuse';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { appTheme, ms, sizes } from '@/theme';
import { DepositStore } from './DepositStore';
import { DepositBanner } from './views/DepositBanner';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    DepositScreen: { account?: TransferModel; onSuccess?: () => void } | undefined;
  }
}

const features: ComponentProps<typeof FeatureBadges>['features'] = [
  ['ic_check_circle', 'zeroCommission'],
  ['ic_currency_dollar', 'bonusDepositUpTo75'],
  ['ic_clock_filled', 'fastProcessingTime'],
];

/** Every deposit begins here: where it goes, and by which gateway it comes. */
export const DepositScreen = observer(function DepositScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { account, onSuccess } = useRouteParams<'DepositScreen'>() ?? {};
  const [store] = useState(() => new DepositStore(account));
  const { destinations, gateways, to } = store;
  const hasNowhereToGo = !destinations.isLoading && !to;

  useEffect(() => {
    logEvent('DepositScreen');
    store.destinations.fetch();
    store.gateways.load.load();
  }, [store]);
  useArrival(store.destinations.lookAgain);

  useEffect(() => {
    if (hasNowhereToGo) navigation.goBack();
  }, [hasNowhereToGo, navigation]);

  async function proceed() {
    const provider = store.selectedGateway?.processingProvider;
    await store.createDeposit();
    if (!navigation.isFocused()) return;
    const flow = { store, onSuccess };
    if (provider === 'PPP_PRAXIS') {
      if (store.depositUrl) navigation.navigate('DepositWebViewScreen', flow);
    } else if (provider === 'PPP_MANUAL') {
      navigation.navigate('DepositExchangeScreen', flow);
    } else if (store.depositForm) {
      if (provider === 'PPP_UNKNOWN') showErrorToast();
      else navigation.navigate('DepositFormScreen', flow);
    }
  }

  if (destinations.isLoading) return <LoadingScreen title={t('deposit')} />;
  if (!to) return null;
  return (
    <View style={appTheme.mainMasterLayout}>
      <AppNavigationHeader title={t('deposit')} titleAlign="left" />
      <AppDivider />
      <View style={styles.list}>
        <GatewaysList
          choice={gateways}
          onSelect={store.chooseGateway}
          header={
            <View style={styles.header}>
              <View style={styles.side}>
                <InternalTransferAccountSelection
                  {...destinations.sources}
                  isHeld={store.isCreating}
                  onSelect={store.chooseTo}
                  selected={to}
                  title={t('depositTo')}
                  type="to"
                />
                <FeatureBadges features={features} />
              </View>
              <PaymentTags store={gateways} paddingHorizontal={ms(16)} />
              <DepositBanner />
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
    </View>
  );
});

const styles = StyleSheet.create({
  list: { flex: 1 },
  header: { gap: ms(16), marginBottom: ms(16) },
  side: { marginHorizontal: ms(16) },
  button: {
    marginHorizontal: ms(16),
    marginTop: ms(8),
    marginBottom: ms(16) + sizes.safeAreaBottom,
  },
});
