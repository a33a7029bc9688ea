import { observer } from 'mobx-react-lite';
import { SelectorView } from '@/components/selection/SelectorView';
import { useAppNavigation } from '@/core/navigation/navigation';
import { useAppTranslation } from '@/localization/i18n';
import type { CreateAccountStore } from './CreateAccountStore';
import { HintedSection } from './HintedSection';
import { showCreateAccountUnavailableReason } from './showCreateAccountUnavailableReason';

export const TradingPlatformSection = observer(function TradingPlatformSection({
  store,
}: {
  store: CreateAccountStore;
}) {
  const t = useAppTranslation();
  const navigation = useAppNavigation();
  const items = store.tradingPlatformsList;

  function select(index: number) {
    if (items[index]?.disabled) {
      const reason = store.getTradingPlatformUnavailableReason(index);
      showCreateAccountUnavailableReason(reason, navigation);
    } else {
      store.setSelectedTradingPlatform(index);
    }
  }

  return (
    <HintedSection title={t('tradingPlatform')} hint="platform">
      <SelectorView
        accessibilityLabel={t('tradingPlatform')}
        items={items}
        selected={store.selectedTradingPlatform}
        onSelect={select}
      />
    </HintedSection>
  );
});
