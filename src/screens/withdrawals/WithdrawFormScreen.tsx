/*
 * Shows the form of the chosen payment gateway and carries the withdrawal through to its status
 * screen. The outer component builds one `WithdrawFormStore` from the shared `WithdrawStore` and
 * goes back when the choice is incomplete; the inner one renders the fields and reacts to them.
 * Confirming runs the store's own check first, then the creation steps, which end in a status
 * screen or in a refusal shown by the form.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { InternalTransferAccountSelection } from '@/components/accounts/InternalTransferAccountSelection';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { AmountInput } from '@/components/payments/AmountInput';
import { CommissionTimeBlock } from '@/components/payments/CommissionTimeBlock';
import { scrollToError } from '@/components/payments/formScroll';
import { GatewayHeading } from '@/components/payments/GatewayHeading';
import { PaymentFormFields } from '@/components/payments/PaymentFormFields';
import { SavedDataView } from '@/components/payments/SavedDataView';
import { WillReceiveBlock } from '@/components/payments/WillReceiveBlock';
import { InformationView } from '@/components/rows/InformationView';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { TabsView } from '@/components/tabs/TabsView';
import type { TransferModel } from '@/core/accounts/types';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { useWithdrawalSteps } from './useWithdrawalSteps';
import { AvailableBalanceFailure } from './views/AvailableBalanceFailure';
import { WithdrawFormStore } from './WithdrawFormStore';
import type { WithdrawStore } from './WithdrawStore';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    WithdrawFormScreen: { store: WithdrawStore };
  }
}

/**
 * Gateway, form and source are all needed; when one is missing there is nothing to fill in, and
 * the screen closes itself.
 */
function createFormStore(store: WithdrawStore) {
  const { selectedGateway, form, from } = store;
  if (!selectedGateway || !form || !from) return undefined;
  return new WithdrawFormStore(selectedGateway, form, from, store);
}

/** Asks what the chosen gateway wants to know, and makes the withdrawal. */
export const WithdrawFormScreen = observer(function WithdrawFormScreen() {
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'WithdrawFormScreen'>();
  // Built once per visit. Rebuilding it when the shared store changes would throw away what was
  // typed, so a new source is passed on through `chooseSource` instead.
  const [formStore] = useState(() => createFormStore(store));

  // Going back is a side effect and must not happen during rendering, so the screen renders
  // nothing until this has run.
  useEffect(() => {
    if (formStore) formStore.form.amount.load();
    else navigation.goBack();
  }, [formStore, navigation]);

  return formStore ? <WithdrawForm store={store} formStore={formStore} /> : null;
});

interface WithdrawFormProps {
  store: WithdrawStore;
  formStore: WithdrawFormStore;
}

/**
 * A component of its own because its hooks need a form store, and hooks cannot be called
 * conditionally.
 */
const WithdrawForm = observer(function WithdrawForm({ store, formStore }: WithdrawFormProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const scrollID = useId();
  useArrival(store.places.lookAgain);
  useArrival(formStore.available.lookAgain);
  useArrival(formStore.form.lookAgain);
  const { form, available, withdrawal, isExchanger } = formStore;
  const { record, saved, isMaintenance } = form;
  const { maintenanceMessage } = record.maintenanceInfo ?? {};
  // The first currency is the one shown; with an empty list it is `undefined` and the block with
  // the amount to receive is left out.
  const [currency] = record.currencies;

  const createWithdraw = useWithdrawalSteps(withdrawal, {
    onCreated() {
      // Read when the callback runs, because the created transaction and its status do not exist
      // yet when the form is rendered.
      const { receipt, created, status } = withdrawal;
      const result = { ...receipt, transactionId: created?.id };
      // Only a withdrawal still in progress at an exchanger asks the customer to act there. Any
      // other status, even from an exchanger, goes to the general screen, which gets the status as
      // well.
      if (isExchanger && status === 'inProgress') {
        navigation.navigate('WithdrawFormExchangerTransactionStatusScreen', {
          ...result,
          exchangerLink: record.gatewayNameLink,
        });
      } else navigation.navigate('WithdrawFormTransactionStatusScreen', { ...result, status });
    },
    onRefused: form.showRefusal,
  });

  // Both have to hear of it: `places` is shared with the rest of the withdrawal, while the form's
  // amount keeps its own place, which is the one the selection shows as chosen.
  function chooseSource(from: TransferModel) {
    store.places.choose(from);
    form.amount.setPlace(from);
  }

  async function withdraw() {
    // Nothing is created unless `confirm` agrees. It is awaited, so the customer may have left by
    // then, and a withdrawal must not start from a screen that is no longer in front.
    if ((await formStore.confirm()) && navigation.isFocused()) await createWithdraw();
    // Comes after both steps, so that errors from the check and from a refused creation are both
    // scrolled into view.
    if (form.hasErrors) scrollToError(scrollID, form);
  }

  // Stays below the hooks, since React needs the same hooks on each render, whether the amount is
  // still loading or not.
  if (form.amount.isInitialLoading) return <LoadingScreen title={t('withdraw')} />;
  return (
    <FormScreen
      footer={
        <>
          {!!record.warningMessage && (
            <InformationView hideBG text={record.warningMessage} type="error" />
          )}
          <PrimaryButton
            disabled={!formStore.isEnabled}
            isLoading={formStore.isCreating}
            onPress={withdraw}
            title={t('confirmWithdrawal')}
          />
        </>
      }
      scrollNativeID={scrollID}
      isSending={formStore.isCreating}
      title={t('withdrawal')}
    >
      <View style={styles.column}>
        {isMaintenance && !!maintenanceMessage && (
          <InformationView icon="ic_clock_filled" text={maintenanceMessage} type="info" />
        )}
        <GatewayHeading form={record} link={record.gatewayNameLink} />
        <InternalTransferAccountSelection
          {...store.places.sources}
          onSelect={chooseSource}
          reserveBalanceSpace={false}
          selected={form.amount.place}
          title={t('from')}
          type="from"
        />
        {form.amountInputField.map((field) => (
          <AmountInput key={field.name} errorText={available.error} field={field} form={form} />
        ))}
        <AvailableBalanceFailure available={available} />
        {saved.shouldShowPrefillUi && <TabsView store={saved} />}
        {saved.isSavedPrefillTabActive ? (
          <SavedDataView form={form} />
        ) : (
          <PaymentFormFields form={form} scrollID={scrollID} />
        )}
        <CommissionTimeBlock
          commissionString={record.commissionString}
          processingTime={record.processingTime}
        />
        {currency && (
          <WillReceiveBlock
            amount={formStore.willReceive}
            currency={currency.currencyCode}
            title={
              store.selectedGateway?.paymentMethodType === 'PMT_EXCHANGER'
                ? 'youWillSend'
                : 'youWillReceive'
            }
          />
        )}
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({ column: { gap: ms(16) } });
