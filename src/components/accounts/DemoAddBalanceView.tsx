import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { KeyboardSpacer } from '@/components/inputs/KeyboardSpacer';
import { NumberInput } from '@/components/inputs/NumberInput';
import { dismissAppPresentedSheet } from '@/components/sheets/AppAutoHeightBottomSheet';
import type { RealAccountDetailsStore } from '@/core/accounts/RealAccountDetailsStore';
import { useAppTranslation } from '@/localization/i18n';
import { ms, sizes } from '@/theme';

const largestDeposit = 100_000;

/** The form that adds play money to a demo account, for a sheet. */
export const DemoAddBalanceView = observer(function DemoAddBalanceView({
  store,
}: {
  store: RealAccountDetailsStore;
}) {
  const t = useAppTranslation();
  const [amount, setAmount] = useState('');
  const isAllowed = Number(amount) >= 1 && Number(amount) <= largestDeposit;
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
      store.clearError();
    };
  }, [store]);

  async function confirm() {
    if (!isAllowed || store.isAddingBalance) return;
    store.clearError();
    await store.demoDeposit(amount);
    // The customer may have closed this sheet meanwhile, and opened another.
    if (isShown.current && !store.error) dismissAppPresentedSheet();
  }

  return (
    <View style={styles.body}>
      <NumberInput
        autofocus
        decimals={0}
        errorText={amount && !isAllowed ? t('depositDemoLimit') : store.error?.amount}
        maxLength={6}
        onChange={(text) => {
          setAmount(text);
          store.clearError();
        }}
        onSubmitPress={confirm}
        placeholder={t('amount')}
        value={amount}
        withBottomText
      />
      <PrimaryButton
        disabled={!isAllowed}
        isLoading={store.isAddingBalance}
        onPress={confirm}
        title={t('confirm')}
      />
      <KeyboardSpacer
        defaultBottomSpacing={sizes.safeAreaBottom || ms(16)}
        openedSpacing={ms(16)}
      />
    </View>
  );
});

const styles = StyleSheet.create({ body: { paddingHorizontal: ms(16), gap: ms(8) } });
