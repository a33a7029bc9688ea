import { observer } from 'mobx-react-lite';
import { NumberInput } from '@/components/inputs/NumberInput';
import { useAppTranslation } from '@/localization/i18n';
import type { CreateAccountStore } from './CreateAccountStore';
import { HintedSection } from './HintedSection';

/** With how much play money a demo account begins. */
export const InitialFundsAmountSection = observer(function InitialFundsAmountSection({
  store,
}: {
  store: CreateAccountStore;
}) {
  const t = useAppTranslation();
  return (
    <HintedSection title={t('initialFundsAmount')} hint="initialFunds">
      <NumberInput
        decimals={0}
        onChange={store.setInitialFundsAmount}
        placeholder={t('enterAmount')}
        value={store.initialFundsAmount}
      />
    </HintedSection>
  );
});
