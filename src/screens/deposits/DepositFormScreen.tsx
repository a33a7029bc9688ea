/*
 * Draws the form of the chosen gateway and sends the customer on once a deposit has been made. The
 * outer component builds one form store from the flow and loads it, or goes back when the flow
 * lacks a choice. The inner one reads the form and the bonus from that store and hands the press
 * of the button to createDeposit(). What comes back is a route to navigate to, or nothing, in
 * which case the customer stays and the form scrolls to the error. The flow's store outlives the
 * form and is shared with the other deposit screens.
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
import { InformationView } from '@/components/rows/InformationView';
import { FormScreen } from '@/components/screen/FormScreen';
import { LoadingScreen } from '@/components/screen/LoadingScreen';
import { TabsView } from '@/components/tabs/TabsView';
import type { TransferModel } from '@/core/accounts/types';
import { bannerStore } from '@/core/banners/bannerStore';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useArrival } from '@/core/navigation/useArrival';
import { useAppTranslation } from '@/localization/i18n';
import { ms } from '@/theme';
import { DepositFormStore } from './DepositFormStore';
import type { DepositFlow } from './depositFlow';
import { AdditionalClientInfo } from './views/AdditionalClientInfo';
import { AddToGetDepositBonus } from './views/AddToGetDepositBonus';
import { DepositBonusBlock } from './views/DepositBonusBlock';
import { DepositChips } from './views/DepositChips';
import { DepositWillReceive } from './views/DepositWillReceive';
import { FinanceRegBonusWidget } from './views/FinanceRegBonusWidget';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    DepositFormScreen: DepositFlow;
  }
}

/**
 * Gateway, destination and form description are all needed; if one is missing there is no store,
 * and the screen goes back.
 */
function createFormStore({ selectedGateway, to, depositForm }: DepositFlow['store']) {
  if (!selectedGateway || !to || !depositForm) return undefined;
  return new DepositFormStore(selectedGateway.gatewayID, to, depositForm);
}

/** Asks what the chosen gateway wants to know, and makes the deposit. */
export const DepositFormScreen = observer(function DepositFormScreen() {
  const navigation = useAppNavigation();
  const flow = useRouteParams<'DepositFormScreen'>();
  // Built once per mount from the choices of that moment. A later change in the flow's store does
  // not rebuild it, so what was typed is kept.
  const [formStore] = useState(() => createFormStore(flow.store));

  useEffect(() => {
    if (formStore) formStore.load();
    else navigation.goBack();
  }, [formStore, navigation]);

  // Keeping the form in a component of its own lets it count on a store, without checks for
  // undefined in its hooks.
  return formStore ? <DepositForm flow={flow} formStore={formStore} /> : null;
});

interface DepositFormProps {
  flow: DepositFlow;
  formStore: DepositFormStore;
}

const DepositForm = observer(function DepositForm({ flow, formStore }: DepositFormProps) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const scrollID = useId();
  const { store } = flow;
  useArrival(store.destinations.lookAgain);
  useArrival(formStore.form.lookAgain);
  const { form } = formStore;
  const { saved, isMaintenance } = form;
  const { maintenanceInfo, additionalClientInfo, commissionString, processingTime } = form.record;

  // Two stores hold the destination: the flow's, which the screen behind shows, and the form's,
  // which calculates with it. Updating just one would let them drift apart.
  function chooseDestination(to: TransferModel) {
    store.destinations.choose(to);
    formStore.setTo(to);
  }

  async function deposit() {
    // isFocused is handed over as a function and not as a value, because the customer may leave
    // while the order is under way.
    const screen = await formStore.createDeposit(flow, navigation.isFocused);
    // Whoever has left must not be pulled to another screen, even if the order did yield one.
    if (!navigation.isFocused()) return;
    // Invalid fields and a refusal both give no screen, and both may have left an error in the
    // form to scroll to.
    if (!screen) {
      scrollToError(scrollID, form);
      return;
    }
    const [name, params] = screen;
    // Taking the pair apart loses the link between a route's name and its params, so TypeScript
    // needs the cast.
    navigation.navigate(name, params as never);
  }

  // Placed after the hooks, which have to run in the same order on each render.
  if (form.amount.isInitialLoading) return <LoadingScreen title={t('deposit')} />;
  return (
    <FormScreen
      footer={
        <PrimaryButton
          disabled={isMaintenance}
          isLoading={formStore.isCreating}
          onPress={deposit}
          title={t('deposit')}
        />
      }
      scrollNativeID={scrollID}
      isSending={formStore.isCreating}
      title={t('deposit')}
    >
      <View style={styles.column}>
        {isMaintenance && !!maintenanceInfo?.maintenanceMessage && (
          <InformationView
            icon="ic_clock_filled"
            text={maintenanceInfo.maintenanceMessage}
            type="info"
          />
        )}
        <AdditionalClientInfo text={additionalClientInfo} />
        <GatewayHeading form={form.record} />
        {bannerStore.regBonusFull && <FinanceRegBonusWidget banner={bannerStore.regBonusFull} />}
        <InternalTransferAccountSelection
          {...store.destinations.sources}
          onSelect={chooseDestination}
          reserveBalanceSpace={false}
          selected={form.amount.place}
          title={t('depositTo')}
          type="to"
        />
        {form.amountInputField.map((field) => (
          <View key={field.name} style={styles.amount}>
            <AmountInput
              field={field}
              form={form}
              isCrypto={store.gateways.selectedPaymentMethodType === 'PMT_CRYPTO'}
            />
            <AddToGetDepositBonus store={formStore} />
            <DepositChips field={field} store={formStore} />
          </View>
        ))}
        {saved.shouldShowPrefillUi && <TabsView store={saved} />}
        {saved.isSavedPrefillTabActive ? (
          <SavedDataView form={form} />
        ) : (
          <PaymentFormFields form={form} numberKeyboard="number-pad" scrollID={scrollID} />
        )}
        <DepositBonusBlock store={formStore} />
        <CommissionTimeBlock commissionString={commissionString} processingTime={processingTime} />
        <DepositWillReceive store={formStore} />
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({ column: { gap: ms(16) }, amount: { gap: ms(8) } });
