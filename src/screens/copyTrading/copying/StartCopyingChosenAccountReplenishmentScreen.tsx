import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SelectionAccount } from '@/components/accounts/selectionAccount';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AppRefreshControl } from '@/components/refresh/AppRefreshControl';
import { InformationView } from '@/components/rows/InformationView';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { accountTransferModel } from '@/core/accounts/transferModels';
import { showErrorToast } from '@/core/api/refuse';
import { useBusy } from '@/core/loading/useBusy';
import { whileCovered } from '@/core/loading/whileCovered';
import { emitter } from '@/core/navigation/emitter';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { toastPresenter } from '@/platform/toast';
import { AppText, ms } from '@/theme';
import { CopyingAccountSteps } from './CopyingAccountSteps';
import type { CopyTerms } from './CopyTerms';
import type { CopyingMode } from './copyingTypes';
import { CommissionForCopyingView, ReplenishmentChooseCommission } from './ReplenishmentCommission';
import { StartCopyingChosenAccountReplenishmentStore } from './StartCopyingChosenAccountReplenishmentStore';
import { StartCopyingChosenAccountView } from './StartCopyingChosenAccountView';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    StartCopyingChosenAccountReplenishmentScreen: {
      strategyID: string;
      item: SelectionAccount;
      copyingMode: CopyingMode;
      proportion: number;
      terms: CopyTerms;
    };
  }
}

/** The last of three steps to a copy: the commission, the money for it, and the start. */
export const StartCopyingChosenAccountReplenishmentScreen = observer(
  function StartCopyingChosenAccountReplenishmentScreen() {
    const t = useAppTranslation();
    const navigation = useAppNavigation();
    const params = useRouteParams<'StartCopyingChosenAccountReplenishmentScreen'>();
    const { strategyID, item } = params;
    const [store] = useState(() => new StartCopyingChosenAccountReplenishmentStore(params));
    const { isBusy, run } = useBusy();
    const { copyingItem, isAvailable } = store;
    const payment = store.payment.data;

    // Also for whoever comes back from a deposit or a transfer, by whichever way.
    useArrival(
      useCallback(() => {
        store.fetchInitial().then((isLoaded) => {
          if (!isLoaded && !store.payment.data && navigation.isFocused()) navigation.goBack();
        });
      }, [store, navigation]),
    );

    if (!payment || !copyingItem) return <LoadingScreen title={t('startCopying')} />;

    /** The transfer and the deposit lead back here. */
    const onSuccess = () =>
      navigation.navigate('StartCopyingChosenAccountReplenishmentScreen', params, { pop: true });

    const start = () =>
      run(async () => {
        const isCopying = await whileCovered(store.strategySubscription);
        if (isCopying === undefined || !navigation.isFocused()) return;
        if (!isCopying) {
          showErrorToast(t('failedCopy'));
          return;
        }
        navigation.popToTop();
        emitter.emit('didSubscribeOnStrategy', strategyID);
        toastPresenter({ props: { title: t('copyingStartedSuccessfully') } });
      });

    return (
      <FormScreen
        title={t('startCopying')}
        isSending={isBusy}
        refreshControl={
          <AppRefreshControl refreshing={store.isRefreshing} onRefresh={store.onRefresh} />
        }
        footer={
          <View style={styles.buttons}>
            <PrimaryButton
              onPress={navigation.goBack}
              startIcon="ic_arrow_left"
              title={t('changeDetails')}
              type="secondary"
            />
            <PrimaryButton
              disabled={!isAvailable}
              isLoading={isBusy}
              isWeighty
              onPress={start}
              title={t('startCopying')}
            />
          </View>
        }
      >
        <AppText color="gray600">{t('startCopyingAccountScreenDescription')}</AppText>
        <View style={styles.sections}>
          <CopyingAccountSteps step={3} completedStep={2} />
          <ReplenishmentChooseCommission store={store} payment={payment} />
          <CommissionForCopyingView store={store} payment={payment} />
          <StartCopyingChosenAccountView item={copyingItem} />
          {!isAvailable && (
            <InformationView icon="ic_triangel_warning" text={t('replenishError')} type="warning" />
          )}
          <View style={styles.funds}>
            <PrimaryButton
              onPress={() =>
                navigation.navigate('InternalTransferScreen', {
                  toAccount: accountTransferModel(item),
                  onSuccess,
                })
              }
              size="small"
              startIcon="ic_action_transfer"
              style={styles.fund}
              title={t('internalTransfer')}
              type="secondary"
            />
            <AppText color="gray600">{t('or')}</AppText>
            <PrimaryButton
              onPress={() =>
                navigation.navigate('DepositScreen', {
                  account: accountTransferModel(item),
                  onSuccess,
                })
              }
              size="small"
              startIcon="ic_arrow_down_on_square"
              style={styles.fund}
              title={t('deposit')}
            />
          </View>
        </View>
      </FormScreen>
    );
  },
);

const styles = StyleSheet.create({
  buttons: { gap: ms(12) },
  sections: { gap: ms(24), marginTop: ms(24) },
  // Long words take two lines.
  funds: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: ms(8) },
  fund: { flexGrow: 1 },
});
