/*
 * Shows what the chosen gateway says about itself, with a button that opens the link of the
 * gateway's form. What it shows comes from the deposit form in the route's store, and the screen
 * sends no deposit request itself. A bonus block with its own store joins in when both a gateway
 * and a destination are known. Without a submit button there is nothing to open, so the screen
 * draws nothing and goes back.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { GatewayHeading } from '@/components/payments/GatewayHeading';
import { InformationView } from '@/components/rows/InformationView';
import { FormScreen } from '@/components/screen/FormScreen';
import { useOutside } from '@/core/loading/useOutside';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { openLink } from '@/utils/urls';
import type { DepositFlow } from './depositFlow';
import { ExchangerBonusStore } from './ExchangerBonusStore';
import { AdditionalClientInfo } from './views/AdditionalClientInfo';
import { ExchangerDepositBonusBlock } from './views/ExchangerDepositBonusBlock';

/**
 * Merged into the shared AppRoutes, so that useRouteParams() knows that this route carries a
 * DepositFlow.
 */
declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    DepositExchangeScreen: DepositFlow;
  }
}

/** Leads to an exchanger, who takes the money on a page of their own. */
export const DepositExchangeScreen = observer(function DepositExchangeScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { store } = useRouteParams<'DepositExchangeScreen'>();
  const { depositForm: form, selectedGateway, to } = store;
  // The initializer runs once per mount, so the bonus store keeps the gateway and the destination
  // of that moment.
  const [bonusStore] = useState(
    () => selectedGateway && to && new ExchangerBonusStore(selectedGateway.gatewayID, to),
  );
  const submitButton = form?.submitButton;
  useOutside();

  useEffect(() => {
    if (!submitButton) navigation.goBack();
  }, [navigation, submitButton]);

  // Also narrows the type: a submit button implies a form, so the destructuring below cannot meet
  // undefined.
  if (!submitButton) return null;
  const { additionalClientInfo, gatewayNameLink, limits, description, warningMessage } = form;
  return (
    <FormScreen
      footer={
        <>
          {!!warningMessage && <InformationView hideBG text={warningMessage} type="error" />}
          <PrimaryButton
            endIcon="arrow_top_right_on_square"
            onPress={() => openLink(submitButton.url)}
            title={submitButton.text}
          />
        </>
      }
      title={t('deposit')}
    >
      <View style={styles.column}>
        <AdditionalClientInfo text={additionalClientInfo} />
        <GatewayHeading form={form} link={gatewayNameLink} />
        {!!limits && (
          <AppText color="textSecondary" fontFamily="f12w400" textAlign="center">
            {t('limitsWithValue', { limits })}
          </AppText>
        )}
        {!!description && <AppText textAlign="center">{description}</AppText>}
        {bonusStore && <ExchangerDepositBonusBlock store={bonusStore} />}
      </View>
    </FormScreen>
  );
});

const styles = StyleSheet.create({ column: { gap: ms(16) } });
