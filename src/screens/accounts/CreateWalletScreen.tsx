import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { InformationView } from '@/components/rows/InformationView';
import { FormScreen } from '@/components/screen/FormScreen';
import { useAppNavigation } from '@/core/navigation/navigation';
import { logEvent } from '@/core/reporting/analytics';
import { useAppTranslation } from '@/localization/i18n';
import { AppText, ms } from '@/theme';
import { CreateWalletStore } from './CreateWalletStore';
import { WalletCurrencySelection } from './WalletCurrencySelection';

declare module '@/core/navigation/navigation' {
  interface AppRoutes {
    CreateWalletScreen: undefined;
  }
}

export const CreateWalletScreen = observer(function CreateWalletScreen() {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const [store] = useState(() => new CreateWalletStore());
  useEffect(() => logEvent('CreateWalletScreen'), []);

  async function create() {
    const wallet = await store.createWallet();
    // Whoever has gone on meanwhile finds it in the lists.
    if (wallet && navigation.isFocused()) navigation.replace('WalletDetailScreen', { wallet });
  }

  return (
    <FormScreen
      title={t('newWalletTitle')}
      isSending={store.isCreating}
      footer={
        <PrimaryButton
          disabled={!store.selectedCurrency}
          isLoading={store.isCreating}
          onPress={create}
          title={t('createWallet')}
        />
      }
    >
      <InformationView type="simple" text={t('createWalletDescriptionInfo')} />
      <AppText fontFamily="f14w500" style={{ marginTop: ms(24), marginBottom: ms(8) }}>
        {t('walletCurrency')}
      </AppText>
      <WalletCurrencySelection selected={store.selectedCurrency} onSelect={store.setCurrency} />
    </FormScreen>
  );
});
