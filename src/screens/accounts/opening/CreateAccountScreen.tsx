import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FailedView } from '@/components/loading/FailedView';
import { LoadingView } from '@/components/loading/LoadingView';
import { InformationView } from '@/components/rows/InformationView';
import { FormScreen } from '@/components/screen/FormScreen';
import type { AccountKind, TradingAccount } from '@/core/accounts/types';
import { showErrorToast } from '@/core/api/refuse';
import { useAppNavigation, useRouteParams } from '@/core/navigation/navigation';
import { logEvent } from '@/core/reporting/analytics';
import { AccountPasswordRequirementsStore } from '@/core/trading/AccountPasswordRequirementsStore';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, commonStyles } from '@/theme';
import { AccountCurrencySection } from './AccountCurrencySection';
import { AccountKindSection } from './AccountKindSection';
import { AccountLeverageSection } from './AccountLeverageSection';
import { AccountTariffSection, CreateAccountInfoView } from './AccountTariffSection';
import { CreateAccountPasswordView } from './CreateAccountPasswordView';
import { CreateAccountStore } from './CreateAccountStore';
import { FixRateSection } from './FixRateSection';
import { InitialFundsAmountSection } from './InitialFundsAmountSection';
import { SwapFreeSection } from './SwapFreeSection';
import { TradingPlatformSection } from './TradingPlatformSection';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    CreateAccountScreen: {
      type: AccountKind;
      /** Only accounts of this type may be opened. */
      isKindLocked?: boolean;
      /** Takes the new account, whose details show otherwise. */
      onNewAccountCreated?: (account: TradingAccount) => void;
    };
  }
}

export const CreateAccountScreen = observer(function CreateAccountScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const { type, isKindLocked, onNewAccountCreated } = useRouteParams<'CreateAccountScreen'>();
  const [store] = useState(() => new CreateAccountStore(type, isKindLocked));
  const [rules] = useState(() => new AccountPasswordRequirementsStore());
  const platform = store.getSelectedTradingPlatform;

  async function load() {
    const isAvailable = await store.fetchInitial();
    if (isAvailable || store.hasFailed || !navigation.isFocused()) return;
    showErrorToast(t('accountsLimitReached'));
    navigation.goBack();
  }
  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    logEvent('CreateAccountScreen');
    loadFirst();
  }, []);
  useEffect(() => {
    rules.fetch(platform);
  }, [rules, platform]);

  async function create() {
    const account = await store.createAccount();
    // Whoever has gone on meanwhile finds it in the lists.
    if (!account || !navigation.isFocused()) return;
    if (!onNewAccountCreated) {
      navigation.replace('AccountDetailsScreen', { account });
      return;
    }
    navigation.goBack();
    onNewAccountCreated(account);
  }

  const title = t('openAccount');
  if (store.isInitialLoading || store.accountTypes.length === 0) {
    return (
      <FormScreen title={title}>
        {store.isInitialLoading && <LoadingView />}
        {!store.isInitialLoading && store.hasFailed && <FailedView onRetry={load} />}
        {!store.isInitialLoading && !store.hasFailed && (
          <AppText textAlign="center">{t('accountsLimitReached')}</AppText>
        )}
      </FormScreen>
    );
  }
  return (
    <FormScreen
      title={title}
      isSending={store.isCreating}
      footer={
        <PrimaryButton
          disabled={!store.isCreateAccountButtonEnabled || !rules.isValid}
          isLoading={store.isCreating}
          onPress={create}
          title={t('createAccount')}
        />
      }
    >
      <AccountKindSection store={store} />
      {store.hasSomeUnavailable && (
        <InformationView
          type="warning"
          icon="ic_triangel_warning"
          text={t('hasUnavailableDataInCreateAccount')}
          onClosePress={store.setUnavailableWarningHidden}
          style={commonStyles.mt16}
        />
      )}
      <AccountTariffSection store={store} />
      <CreateAccountInfoView store={store} />
      <TradingPlatformSection store={store} />
      <AccountCurrencySection store={store} />
      <AccountLeverageSection store={store} />
      {store.type === 'PAAT_DEMO' && <InitialFundsAmountSection store={store} />}
      {store.isFixRateAvailable && <FixRateSection store={store} />}
      {store.isSwapFreeAvailable && <SwapFreeSection store={store} />}
      <CreateAccountPasswordView store={store} passwordStore={rules} />
    </FormScreen>
  );
});
