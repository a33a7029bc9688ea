import { observer } from 'mobx-react-lite';
import { InformationView } from '@/components/rows/InformationView';
import { SelectorView } from '@/components/selection/SelectorView';
import { useAppNavigation } from '@/core/navigation/navigation';
import { type TranslationKey, useAppTranslation } from '@/localization/i18n';
import { commonStyles } from '@/theme';
import { fixTariffName } from '@/utils/money';
import type { CreateAccountStore } from './CreateAccountStore';
import { HintedSection } from './HintedSection';
import { showCreateAccountUnavailableReason } from './showCreateAccountUnavailableReason';

const descriptions: Partial<Record<string, TranslationKey>> = {
  standard: 'createStandardAccountInfo',
  pro: 'createProAccountInfo',
  cent: 'createCentAccountInfo',
};

/** The conditions of the chosen tariff in a few words. */
export const CreateAccountInfoView = observer(function CreateAccountInfoView({
  store,
}: {
  store: CreateAccountStore;
}) {
  const t = useAppTranslation();
  const text = descriptions[fixTariffName(store.selectedTariffName).toLowerCase()];
  return text ? <InformationView type="simple" text={t(text)} style={commonStyles.mt12} /> : null;
});

export const AccountTariffSection = observer(function AccountTariffSection({
  store,
}: {
  store: CreateAccountStore;
}) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const items = store.accountTypesList;

  function select(index: number) {
    if (items[index]?.disabled) {
      const reason = store.getAccountTypeUnavailableReason(index);
      showCreateAccountUnavailableReason(reason, navigation);
    } else {
      store.setSelectedAccountType(index);
    }
  }

  return (
    <HintedSection title={t('accountType')} hint="accountType">
      <SelectorView
        accessibilityLabel={t('accountType')}
        items={items}
        selected={store.selectedAccountType}
        onSelect={select}
      />
    </HintedSection>
  );
});
