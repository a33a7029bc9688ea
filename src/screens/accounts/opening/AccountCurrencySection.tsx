import { observer } from 'mobx-react-lite';
import { SelectorView } from '@/components/selection/SelectorView';
import { useAppTranslation } from '@/localization/i18n';
import type { CreateAccountStore } from './CreateAccountStore';
import { HintedSection } from './HintedSection';

export const AccountCurrencySection = observer(function AccountCurrencySection({
  store,
}: {
  store: CreateAccountStore;
}) {
  const t = useAppTranslation();
  if (store.currencies.length === 0) return null;
  return (
    <HintedSection title={t('accountCurrency')} hint="currency">
      <SelectorView
        accessibilityLabel={t('accountCurrency')}
        items={store.currencies.map((title) => ({ title }))}
        selected={store.selectedCurrency}
        onSelect={store.setSelectedCurrency}
      />
    </HintedSection>
  );
});
