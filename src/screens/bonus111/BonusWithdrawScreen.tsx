import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { AppTouchable } from '@/components/buttons/AppTouchable';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { NumberInput } from '@/components/inputs/NumberInput';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import type { TransferModel } from '@/core/accounts/types';
import { showErrorToast } from '@/core/api/refuse';
import { withStepUp } from '@/core/api/stepUp';
import type { Bonus111TransferRequest } from '@/core/bonuses/bonusApi';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { tellWhoLeft } from '@/core/payments/tellWhoLeft';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { BonusWithdrawStore } from './BonusWithdrawStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    BonusWithdrawScreen: {
      /** Where the money goes unless the customer wants otherwise. */
      account?: TransferModel;
      /** The most that can be taken out. */
      maxAmount: number;
    };
  }
}

/** Takes the profit of the bonus out, to one of the customer's wallets or accounts. */
export const BonusWithdrawScreen = observer(function BonusWithdrawScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { account, maxAmount } = useRouteParams<'BonusWithdrawScreen'>();
  const [store] = useState(() => new BonusWithdrawStore(account, maxAmount));
  const { destinations, to } = store;
  const hasNoPlace = destinations.data !== undefined && !to;

  useEffect(() => {
    logEvent('BonusWithdrawScreen');
    store.destinations.load();
  }, [store]);
  useArrival(store.destinations.lookAgain);

  useFocusEffect(
    useCallback(() => {
      if (hasNoPlace) navigation.goBack();
    }, [hasNoPlace, navigation]),
  );

  async function transfer(order: Bonus111TransferRequest) {
    const outcome = await store.sendTransfer(order);
    if (navigation.isFocused()) {
      if (outcome === true) navigation.goBack();
    } else if (outcome === true) {
      tellWhoLeft('withdrawal', 'success');
    } else if (store.error?.amount) {
      showErrorToast(store.error.amount);
    }
    return outcome;
  }

  function confirm() {
    Keyboard.dismiss();
    const { order } = store;
    if (order) withStepUp(() => transfer(order));
  }

  if (store.isDestinationLoading || !to) {
    return (
      <LoadingScreen title={t('withdraw')} onRetry={destinations.failure && destinations.load} />
    );
  }
  return (
    <FormScreen
      footer={
        <PrimaryButton
          disabled={!store.isValidTransfer}
          isLoading={store.isTransferring}
          onPress={confirm}
          title={t('confirm')}
        />
      }
      isSending={store.isTransferring}
      title={t('withdraw')}
    >
      <View style={styles.column}>
        <InternalTransferAccountSelection
          {...store.sources}
          onSelect={store.setTo}
          selected={to}
          title={t('to')}
          type="to"
        />
        <NumberInput
          decimals={2}
          endComponents={[
            <AppTouchable
              accessibilityRole="button"
              hitSlop={ms(32)}
              key="max"
              onPress={store.setMax}
            >
              <AppText color="primary500" fontFamily="f16w500">
                {t('maxButton')}
              </AppText>
            </AppTouchable>,
          ]}
          errorText={
            store.isEnteredAmountGreaterFromBalance
              ? t('insufficientFundsInTheAccount')
              : store.error?.amount
          }
          onChange={store.setAmount}
          placeholder={t('amount')}
          value={store.amount}
        />
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({ column: { gap: ms(16) } });
